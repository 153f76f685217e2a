const NUTRIENTS = {
  cal: 'calories calories-from-fat',
  g: 'fat saturated-fat trans-fat saturatedfat transfat weight salt carbohydrates fibre sugar proteins fiber',
  mg: 'cholesterol sodium',
  '%DV': 'vitamin-a vitamin-c calcium iron',
  Mg: 'caffeine',
  'Y/N':
    'wheat milk eggs soy fish peanuts nuts sesame mustard sulphites vegetarian low-in-fat source-of-fiber source-of-calcium',
};

/** By nutrient, in lower case. */
export const units: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(NUTRIENTS).flatMap(([unit, names]) =>
    names.split(' ').map((name) => [name, unit]),
  ),
);

/** Takes "saturatedFat" as well as "Saturated Fat". */
export function getUnitForNutrient(name: string): string | undefined {
  const unit = units[name.toLowerCase().replaceAll(/\s/g, '')];
  return unit === 'cal' ? 'Cal' : unit;
}
