/*
 * Passes a model's mesh to the shapes to be drawn, with its pose, tint and haze, or nothing while
 * it has no mesh; a layout tag builds that mesh from shape elements.
 */
#include "engine/world/model.hpp"

#include "engine/scene/layout_tag.hpp"
#include "engine/world/recipe.hpp"
#include "engine/world/shapes.hpp"

void Model::AddTo(Shapes& shapes, const Pose& pose) const {
  if (shape_) shapes.Add(*shape_, pose, colour_, haze_);
}

// <model tint="FFFFFF" haze="1">shapes</model>; the shapes are told in recipe.hpp.
static const LayoutTag model_tag("model", [](Object& object, Attributes& given) {
  auto& model = Add<Model>(object);
  model.SetColour(given.Colour("tint", {}));
  model.SetHaze(given.Number("haze", 1));
  given.Elements(ShapeNames());
  model.SetShape(MakeMesh(given.File(), given.Element()));
});
