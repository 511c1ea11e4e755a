#pragma once

#include "Scripts/Level/BaseLevel.h"

// The maker's logo, with which the program starts.
class CompanyLogoLevel : public BaseLevel
{
protected:
    void OnEnterTree() override;
};
