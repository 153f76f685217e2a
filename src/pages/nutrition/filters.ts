import type { Category, ExplorerMenuObject, ExplorerProduct } from './products';

export enum ConditionType {
  Allergen = 'conditionAllergen',
  Nutrition = 'conditionNutrition',
  ParentCategory = 'conditionParentCategory',
  ItemOneOf = 'conditionItemOneOf',
}

export enum ComparisonOperator {
  LessThan = 'lessThan',
  GreaterThan = 'greaterThan',
  EqualTo = 'equalTo',
}

type Maybe<T> = T | null | undefined;
type Described = { _type?: string; description?: Maybe<{ locale?: string | null }> };

/** One thing that editors ask of a product; its kind says which fields there are. */
interface Condition {
  _type?: string;
  allergenIdentifier?: string | null;
  nutritionIdentifier?: string | null;
  comparisonOperator?: string | null;
  comparisonValue?: number | null;
  parentCategory?: Maybe<{ _id?: string }>;
  items?: Maybe<readonly Maybe<{ _id?: string }>[]>;
}

interface Filter extends Described {
  conditions?: Maybe<readonly Maybe<Condition>[]>;
}

export interface FilterGroup extends Described {
  filters?: Maybe<readonly Maybe<Filter>[]>;
}

/** Its id is made of its words: two filters that say the same are one. */
export interface IdentifiedFilter extends Filter {
  _id: string;
}

export interface IdentifiedFilterGroup extends Described {
  _id: string;
  filters: IdentifiedFilter[];
}

const getId = ({ _type, description }: Described) => `${_type}-${description?.locale ?? ''}`;

export const getFilter = (filter: Filter): IdentifiedFilter => ({ ...filter, _id: getId(filter) });

export const getFilterGroup = (group: FilterGroup): IdentifiedFilterGroup => ({
  ...group,
  _id: getId(group),
  filters: (group.filters ?? []).filter((filter) => filter != null).map(getFilter),
});

function compare(value: unknown, { comparisonOperator, comparisonValue }: Condition): boolean {
  if (typeof value !== 'number' || typeof comparisonValue !== 'number') return false;
  switch (comparisonOperator) {
    case ComparisonOperator.LessThan:
      return value < comparisonValue;
    case ComparisonOperator.GreaterThan:
      return value > comparisonValue;
    case ComparisonOperator.EqualTo:
      return value === comparisonValue;
    default:
      return false;
  }
}

const read = (record: object | null | undefined, name: string | null | undefined): unknown =>
  (record as Record<string, unknown> | null | undefined)?.[name ?? ''];

function holds(condition: Condition, product: ExplorerProduct, parent: ExplorerMenuObject) {
  switch (condition._type) {
    case ConditionType.ParentCategory:
      return parent._id !== undefined && parent._id === condition.parentCategory?._id;
    case ConditionType.Nutrition:
      return compare(
        read(product.nutritionWithModifiers, condition.nutritionIdentifier),
        condition,
      );
    case ConditionType.Allergen:
      return compare(read(product.allergens, condition.allergenIdentifier), condition);
    case ConditionType.ItemOneOf:
      return condition.items?.some((item) => item?._id === product._id) ?? false;
    default:
      return false;
  }
}

export const evaluateFilter = (
  { conditions }: Filter,
  product: ExplorerProduct,
  parentMenuObject: ExplorerMenuObject,
): boolean =>
  (conditions ?? []).every(
    (condition) => condition != null && holds(condition, product, parentMenuObject),
  );

/** Leaves in each category what passes all filters, each product once. */
export const filterData = (
  categories: readonly Category[],
  filters: readonly Filter[],
): Category[] =>
  categories.map(({ parentMenuObject, products }) => {
    const kept = new Map<string, ExplorerProduct>();
    for (const product of products) {
      const passes = filters.every((one) => evaluateFilter(one, product, parentMenuObject));
      if (passes && !kept.has(product._id)) kept.set(product._id, product);
    }
    return { parentMenuObject, products: [...kept.values()] };
  });
