/**
 * Which types stand behind the content service's abstract types, so that a fragment on one of these
 * matches what comes.
 */
const possibleTypes: Record<string, string[]> = {
  BlockOrBlockContentImage: ['Block', 'BlockContentImage'],
  BlockOrBlockContentImageOrPlaceholderField: ['Block', 'BlockContentImage', 'PlaceholderField'],
  ComboOrItem: ['Combo', 'Item'],
  ComboOrItemOrOfferActivationOrOfferDiscountOrOfferItemDiscountOrOfferLoyaltyActionOrPicker: [
    'Combo',
    'Item',
    'OfferActivation',
    'OfferDiscount',
    'OfferItemDiscount',
    'OfferLoyaltyAction',
    'Picker',
  ],
  ComboOrItemOrPicker: ['Combo', 'Item', 'Picker'],
  ConditionAllergenOrConditionItemOneOfOrConditionNutritionOrConditionParentCategory: [
    'ConditionAllergen',
    'ConditionItemOneOf',
    'ConditionNutrition',
    'ConditionParentCategory',
  ],
  ConfigOfferOrConfigRewardOrRewardOrSystemwideOffer: [
    'ConfigOffer',
    'ConfigReward',
    'Reward',
    'SystemwideOffer',
  ],
  ItemOrNutritionalSection: ['Item', 'NutritionalSection'],
  ItemOrPickerOrSection: ['Item', 'Picker', 'Section'],
  MarketingTileOrMarketingTileBasic: ['MarketingTile', 'MarketingTileBasic'],
  NavigationSectionOrStaticPage: ['NavigationSection', 'StaticPage'],
  NutritionItemOrNutritionItemGroup: ['NutritionItem', 'NutritionItemGroup'],
  OfferGroupOrSystemwideOfferOrSystemwideTierGroup: [
    'OfferGroup',
    'SystemwideOffer',
    'SystemwideTierGroup',
  ],
  PickerOrSection: ['Picker', 'Section'],
  RewardOrSystemwideOfferOrSystemwidePromotion: [
    'Reward',
    'SystemwideOffer',
    'SystemwidePromotion',
  ],
};
export default possibleTypes;
