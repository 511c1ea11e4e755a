/*
 * Builds two rectangles that each leave their work to one created node, a fill or a clip.
 */
#include "Scripts/Components/RectComponents.h"

ColoredRectComponent::ColoredRectComponent(const std::string& ID) : BaseComponent("ColoredRectNode_", ID), Filling(Create<ColourFill>()) {}

RectContainerComponent::RectContainerComponent(const std::string& ID) : BaseComponent("ContainerNode_", ID), Clipping(Create<ClipBox>()) {}
