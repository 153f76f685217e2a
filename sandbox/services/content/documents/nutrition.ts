/*
 * Holds two documents: the table of nutrition values for one serving, and the page where guests
 * filter the menu by what they want or avoid. The filters are plain data, each a description with
 * a condition that names a field, an operator and a value, or points to a section or an item. The
 * names of nutrients and allergens are those that menu.ts writes into its items, and the ids are
 * those of its documents, so a change there has to be made here too.
 */
import type { Text } from '../../../brand/text';

import { keyed, ref, same, t, type Stored } from './write';

/**
 * nutritionKey must be a field of nutritionOf in menu.ts. Values passed as parts hang below this
 * one, as weight does below protein.
 */
const value = (nutritionKey: string, name: Text, unit: string, parts: object[] = []) => ({
  _type: 'nutritionItem',
  nutritionKey,
  name,
  unit: same(unit),
  additionalItems: parts,
});

/**
 * Takes a single condition and wraps it, as the document holds a list.
 */
const filter = (description: Text, condition: object) => ({
  _type: 'filter',
  description,
  conditions: [condition],
});

/**
 * The limit itself is out: with 500, an item of 499 calories fits and one of 500 doesn't.
 */
const below = (nutritionIdentifier: string, comparisonValue: number) => ({
  _type: 'conditionNutrition',
  nutritionIdentifier,
  comparisonOperator: 'lessThan',
  comparisonValue,
});

/**
 * Asks for level 0, so a trace of 1 or 2 rules an item out as much as a listed allergen at 3. Milk
 * and gluten have no traces in menu.ts and are either 0 or 3.
 */
const freeFrom = (allergenIdentifier: string) => ({
  _type: 'conditionAllergen',
  allergenIdentifier,
  comparisonOperator: 'equalTo',
  comparisonValue: 0,
});

/**
 * References here are written by hand and nothing checks them against the menu, so a renamed
 * section or item has to be renamed here as well. The page's English path appears twice, in path
 * and in localePath.
 */
export const nutritionDocuments: readonly Stored[] = [
  {
    _id: 'feature-nutrition-singleton',
    _type: 'featureNutrition',
    roundingRules: { enabled: true, decimalPlaces: 0, roundingType: 'round' },
    nutritionTables: keyed([
      {
        _type: 'nutritionTable',
        title: t('One serving', 'Une portion'),
        items: keyed([
          value('calories', t('Calories', 'Calories'), ''),
          {
            _type: 'nutritionItemGroup',
            mainItem: value('fat', t('Fat', 'Lipides'), 'g'),
            lineItems: [
              value('saturatedFat', t('Saturated fat', 'Gras saturés'), 'g'),
              value('transFat', t('Trans fat', 'Gras trans'), 'g'),
            ],
          },
          value('sodium', t('Sodium', 'Sodium'), 'mg'),
          value('proteins', t('Protein', 'Protéines'), 'g', [
            value('weight', t('Weight', 'Poids'), 'g'),
          ]),
        ]),
      },
    ]),
  },
  {
    _id: 'page-nutrition',
    _type: 'staticPage',
    title: 'Nutrition explorer',
    path: { _type: 'slug', current: 'nutrition-explorer' },
    localeTitle: t('Nutrition explorer', 'Explorateur nutritionnel'),
    localePath: {
      en: { _type: 'slug', current: 'nutrition-explorer' },
      fr: { _type: 'slug', current: 'explorateur-nutritionnel' },
    },
    displayIndex: 2,
    pageVariables: [],
    widgets: [
      {
        _type: 'nutritionExplorerWidget',
        _key: 'explorer',
        menu: ref('menu', 'menu-default'),
        viewMenuButtonText: t('See the menu', 'Voir le menu'),
        moreOptionsButtonText: t('More filters', 'Plus de filtres'),
        madLibFilterGroup: {
          _type: 'filterGroup',
          description: t('I would like', 'J’aimerais'),
          filters: [
            filter(t('something light', 'quelque chose de léger'), below('calories', 500)),
            filter(t('something sweet', 'quelque chose de sucré'), {
              _type: 'conditionParentCategory',
              parentCategory: ref('section', 'section-sweets'),
            }),
            filter(t('a classic', 'un classique'), {
              _type: 'conditionItemOneOf',
              items: [ref('item', 'item-flame-classic')],
            }),
          ],
        },
        modalFilterGroups: [
          {
            _type: 'filterGroup',
            description: t('What you avoid', 'Ce que vous évitez'),
            filters: [
              filter(t('No milk', 'Pas de lait'), freeFrom('milk')),
              filter(t('No gluten', 'Pas de gluten'), freeFrom('gluten')),
            ],
          },
        ],
        categoryWhitelist: ['section-burgers', 'section-sides', 'section-sweets'].map((id) =>
          ref('section', id),
        ),
      },
    ],
  },
];
