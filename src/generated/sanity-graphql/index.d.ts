// Written by `npm run codegen` from schema/. Changes here are lost.
import type * as Hooks from '@/remote/content/query-hooks';
import type { TypedDocument } from '@/utils/graphql/documents';

import type * as Types from './types';

export type * from './types';

export const AboutContentFragmentDoc: TypedDocument<Types.AboutContentFragment, never>;
export const ActiveCampaignFragmentDoc: TypedDocument<Types.ActiveCampaignFragment, never>;
export const AddOnSectionOptionFragmentDoc: TypedDocument<Types.AddOnSectionOptionFragment, never>;
export const AddOnSectionFragmentDoc: TypedDocument<Types.AddOnSectionFragment, never>;
export const AlertFrangmentFragmentDoc: TypedDocument<Types.AlertFrangmentFragment, never>;
export const AllergensFragmentDoc: TypedDocument<Types.AllergensFragment, never>;
export const AppDownloadFragmentDoc: TypedDocument<Types.AppDownloadFragment, never>;
export const BaseComboSlotFragmentDoc: TypedDocument<Types.BaseComboSlotFragment, never>;
export const ColorFragmentDoc: TypedDocument<Types.ColorFragment, never>;
export const ComboAvailabilityFragmentDoc: TypedDocument<Types.ComboAvailabilityFragment, never>;
export const ComboPlusFragmentDoc: TypedDocument<Types.ComboPlusFragment, never>;
export const ComboSlotOptionFragmentDoc: TypedDocument<Types.ComboSlotOptionFragment, never>;
export const ComboSlotFragmentDoc: TypedDocument<Types.ComboSlotFragment, never>;
export const BaseComboFragmentDoc: TypedDocument<Types.BaseComboFragment, never>;
export const ComboFragmentDoc: TypedDocument<Types.ComboFragment, never>;
export const ComboSlotPlusFragmentDoc: TypedDocument<Types.ComboSlotPlusFragment, never>;
export const ConditionAllergenFragmentDoc: TypedDocument<Types.ConditionAllergenFragment, never>;
export const ConditionItemOneOfFragmentDoc: TypedDocument<Types.ConditionItemOneOfFragment, never>;
export const ConditionNutritionFragmentDoc: TypedDocument<Types.ConditionNutritionFragment, never>;
export const ConditionParentCategoryFragmentDoc: TypedDocument<Types.ConditionParentCategoryFragment, never>;
export const ConfigOfferFragmentDoc: TypedDocument<Types.ConfigOfferFragment, never>;
export const ContentOptionsFragmentDoc: TypedDocument<Types.ContentOptionsFragment, never>;
export const CopyrightAndLanguageSelectorFragmentDoc: TypedDocument<Types.CopyrightAndLanguageSelectorFragment, never>;
export const EmptyStateFragmentDoc: TypedDocument<Types.EmptyStateFragment, never>;
export const FilterFragmentDoc: TypedDocument<Types.FilterFragment, never>;
export const FilterGroupFragmentDoc: TypedDocument<Types.FilterGroupFragment, never>;
export const GoogleAdSlotFragmentDoc: TypedDocument<Types.GoogleAdSlotFragment, never>;
export const HighlightedLinkWidgetFragmentDoc: TypedDocument<Types.HighlightedLinkWidgetFragment, never>;
export const HighlightedVerticalLinkListWidgetFragmentDoc: TypedDocument<Types.HighlightedVerticalLinkListWidgetFragment, never>;
export const HomePageConfigurationFragmentDoc: TypedDocument<Types.HomePageConfigurationFragment, never>;
export const HorizontalLinkListWidgetFragmentDoc: TypedDocument<Types.HorizontalLinkListWidgetFragment, never>;
export const HoursFragmentDoc: TypedDocument<Types.HoursFragment, never>;
export const ImageAssetFragmentDoc: TypedDocument<Types.ImageAssetFragment, never>;
export const ImageWidgetFragmentDoc: TypedDocument<Types.ImageWidgetFragment, never>;
export const ItemUnavailableModalFragmentDoc: TypedDocument<Types.ItemUnavailableModalFragment, never>;
export const LocaleVideoFileFragmentDoc: TypedDocument<Types.LocaleVideoFileFragment, never>;
export const LoyaltyOfferTemplateFragmentDoc: TypedDocument<Types.LoyaltyOfferTemplateFragment, never>;
export const LoyaltyQuestsUiDetailFragmentDoc: TypedDocument<Types.LoyaltyQuestsUiDetailFragment, never>;
export const MarketingCardFragmentDoc: TypedDocument<Types.MarketingCardFragment, never>;
export const MarketingCardGroupFragmentDoc: TypedDocument<Types.MarketingCardGroupFragment, never>;
export const NavigationSectionFragmentDoc: TypedDocument<Types.NavigationSectionFragment, never>;
export const NavigationMobileFragmentDoc: TypedDocument<Types.NavigationMobileFragment, never>;
export const AboutMenuEntriesMobileFragmentDoc: TypedDocument<Types.AboutMenuEntriesMobileFragment, never>;
export const NutritionExplorerComboFragmentDoc: TypedDocument<Types.NutritionExplorerComboFragment, never>;
export const NutritionExplorerItemFragmentDoc: TypedDocument<Types.NutritionExplorerItemFragment, never>;
export const NutritionExplorerMenuFragmentDoc: TypedDocument<Types.NutritionExplorerMenuFragment, never>;
export const NutritionExplorerPickerFragmentDoc: TypedDocument<Types.NutritionExplorerPickerFragment, never>;
export const NutritionExplorerSectionFragmentDoc: TypedDocument<Types.NutritionExplorerSectionFragment, never>;
export const NutritionExplorerWidgetFragmentDoc: TypedDocument<Types.NutritionExplorerWidgetFragment, never>;
export const NutritionItemFragmentDoc: TypedDocument<Types.NutritionItemFragment, never>;
export const NutritionItemGroupFragmentDoc: TypedDocument<Types.NutritionItemGroupFragment, never>;
export const NutritionTableFragmentDoc: TypedDocument<Types.NutritionTableFragment, never>;
export const OfferGroupFragmentDoc: TypedDocument<Types.OfferGroupFragment, never>;
export const OffersFragmentDoc: TypedDocument<Types.OffersFragment, never>;
export const OffersPageMarketingTileFragmentDoc: TypedDocument<Types.OffersPageMarketingTileFragment, never>;
export const OffersSelectRestaurantCtaFragmentDoc: TypedDocument<Types.OffersSelectRestaurantCtaFragment, never>;
export const OnboardingScreenFragmentDoc: TypedDocument<Types.OnboardingScreenFragment, never>;
export const OptInPrivacyPreferencesFragmentDoc: TypedDocument<Types.OptInPrivacyPreferencesFragment, never>;
export const OptInSettingBooleanFragmentDoc: TypedDocument<Types.OptInSettingBooleanFragment, never>;
export const OptInSettingEmailAndPushFragmentDoc: TypedDocument<Types.OptInSettingEmailAndPushFragment, never>;
export const OptInSettingEmailFragmentDoc: TypedDocument<Types.OptInSettingEmailFragment, never>;
export const OptInSettingEnumFragmentDoc: TypedDocument<Types.OptInSettingEnumFragment, never>;
export const OptInSettingPushFragmentDoc: TypedDocument<Types.OptInSettingPushFragment, never>;
export const OrderHistoryFragmentDoc: TypedDocument<Types.OrderHistoryFragment, never>;
export const PickerPlusFragmentDoc: TypedDocument<Types.PickerPlusFragment, never>;
export const PlaceholderFieldFragmentDoc: TypedDocument<Types.PlaceholderFieldFragment, never>;
export const ProductListSectionFragmentDoc: TypedDocument<Types.ProductListSectionFragment, never>;
export const QuickConfigFragmentDoc: TypedDocument<Types.QuickConfigFragment, never>;
export const RefFragmentDoc: TypedDocument<Types.RefFragment, never>;
export const RestaurantFragmentDoc: TypedDocument<Types.RestaurantFragment, never>;
export const RoundingRulesFragmentDoc: TypedDocument<Types.RoundingRulesFragment, never>;
export const SimpleHomePageFragmentDoc: TypedDocument<Types.SimpleHomePageFragment, never>;
export const SkillsTestFragmentDoc: TypedDocument<Types.SkillsTestFragment, never>;
export const SocialIconsWithHeaderWidgetFragmentDoc: TypedDocument<Types.SocialIconsWithHeaderWidgetFragment, never>;
export const SocialIconsWidgetFragmentDoc: TypedDocument<Types.SocialIconsWidgetFragment, never>;
export const SystemwideTierGroupFragmentDoc: TypedDocument<Types.SystemwideTierGroupFragment, never>;
export const TabDetailContentFragmentDoc: TypedDocument<Types.TabDetailContentFragment, never>;
export const TextWidgetFragmentDoc: TypedDocument<Types.TextWidgetFragment, never>;
export const TitleAndBodyFragmentDoc: TypedDocument<Types.TitleAndBodyFragment, never>;
export const TrendingFragmentDoc: TypedDocument<Types.TrendingFragment, never>;
export const VerticalLinkListWithHeaderWidgetFragmentDoc: TypedDocument<Types.VerticalLinkListWithHeaderWidgetFragment, never>;
export const VerticalLinkListWidgetFragmentDoc: TypedDocument<Types.VerticalLinkListWidgetFragment, never>;
export const VideoFileFragmentDoc: TypedDocument<Types.VideoFileFragment, never>;
export const WordmarkAndSocialIconsFragmentDoc: TypedDocument<Types.WordmarkAndSocialIconsFragment, never>;
export const ImageFragmentDoc: TypedDocument<Types.ImageFragment, never>;
export const ImagesFragmentDoc: TypedDocument<Types.ImagesFragment, never>;
export const IngredientsItemsFragmentDoc: TypedDocument<Types.IngredientsItemsFragment, never>;
export const ItemAvailabilityFragmentDoc: TypedDocument<Types.ItemAvailabilityFragment, never>;
export const ItemOptionAvailabilityFragmentDoc: TypedDocument<Types.ItemOptionAvailabilityFragment, never>;
export const PickerAvailabilityFragmentDoc: TypedDocument<Types.PickerAvailabilityFragment, never>;
export const BaseItemOptionModifierFragmentDoc: TypedDocument<Types.BaseItemOptionModifierFragment, never>;
export const ItemOptionModifierFragmentDoc: TypedDocument<Types.ItemOptionModifierFragment, never>;
export const ItemOptionModifierPlusFragmentDoc: TypedDocument<Types.ItemOptionModifierPlusFragment, never>;
export const BaseItemOptionFragmentDoc: TypedDocument<Types.BaseItemOptionFragment, never>;
export const ItemOptionFragmentDoc: TypedDocument<Types.ItemOptionFragment, never>;
export const ItemOptionPlusFragmentDoc: TypedDocument<Types.ItemOptionPlusFragment, never>;
export const BaseItemFragmentDoc: TypedDocument<Types.BaseItemFragment, never>;
export const ItemFragmentDoc: TypedDocument<Types.ItemFragment, never>;
export const ItemPlusFragmentDoc: TypedDocument<Types.ItemPlusFragment, never>;
export const LinkWidgetFragmentDoc: TypedDocument<Types.LinkWidgetFragment, never>;
export const ClaimPointsScreenContentFragmentDoc: TypedDocument<Types.ClaimPointsScreenContentFragment, never>;
export const ClaimPointsSurveyContentFragmentDoc: TypedDocument<Types.ClaimPointsSurveyContentFragment, never>;
export const ClaimPointsQrCodeContentFragmentDoc: TypedDocument<Types.ClaimPointsQrCodeContentFragment, never>;
export const ClaimPointsFailedSubmissionContentFragmentDoc: TypedDocument<Types.ClaimPointsFailedSubmissionContentFragment, never>;
export const LoadingGraphicsFragmentDoc: TypedDocument<Types.LoadingGraphicsFragment, never>;
export const LocaleImageFragmentDoc: TypedDocument<Types.LocaleImageFragment, never>;
export const LocaleStringFragmentDoc: TypedDocument<Types.LocaleStringFragment, never>;
export const ConfigQuestCardFragmentDoc: TypedDocument<Types.ConfigQuestCardFragment, never>;
export const LoyaltyButtonWidgetFragmentDoc: TypedDocument<Types.LoyaltyButtonWidgetFragment, never>;
export const LoyaltyImageWidgetFragmentDoc: TypedDocument<Types.LoyaltyImageWidgetFragment, never>;
export const LoyaltyTextWidgetFragmentDoc: TypedDocument<Types.LoyaltyTextWidgetFragment, never>;
export const LoyaltyTitleWidgetFragmentDoc: TypedDocument<Types.LoyaltyTitleWidgetFragment, never>;
export const LoyaltyPaymentMethodWidgetFragmentDoc: TypedDocument<Types.LoyaltyPaymentMethodWidgetFragment, never>;
export const LoyaltyCartWidgetFragmentDoc: TypedDocument<Types.LoyaltyCartWidgetFragment, never>;
export const LoyaltyShortCodeWidgetFragmentDoc: TypedDocument<Types.LoyaltyShortCodeWidgetFragment, never>;
export const LoyaltyQrCodeWidgetFragmentDoc: TypedDocument<Types.LoyaltyQrCodeWidgetFragment, never>;
export const LoyaltyQrCodeLoyaltyIdWidgetFragmentDoc: TypedDocument<Types.LoyaltyQrCodeLoyaltyIdWidgetFragment, never>;
export const LoyaltyBasicCardWidgetFragmentDoc: TypedDocument<Types.LoyaltyBasicCardWidgetFragment, never>;
export const LoyaltyButtonLinkTextWidgetFragmentDoc: TypedDocument<Types.LoyaltyButtonLinkTextWidgetFragment, never>;
export const LoyaltyButtonArrayWidgetFragmentDoc: TypedDocument<Types.LoyaltyButtonArrayWidgetFragment, never>;
export const LoyaltyQrAndShortCodeModalContentFragmentDoc: TypedDocument<Types.LoyaltyQrAndShortCodeModalContentFragment, never>;
export const LoyaltyQrAndShortCodeWidgetFragmentDoc: TypedDocument<Types.LoyaltyQrAndShortCodeWidgetFragment, never>;
export const MarketingTileGroupFragmentDoc: TypedDocument<Types.MarketingTileGroupFragment, never>;
export const MarketingTileFragmentDoc: TypedDocument<Types.MarketingTileFragment, never>;
export const MarketingTileBasicFragmentDoc: TypedDocument<Types.MarketingTileBasicFragment, never>;
export const MarketingTileListFragmentDoc: TypedDocument<Types.MarketingTileListFragment, never>;
export const NotificationDetailsFragmentDoc: TypedDocument<Types.NotificationDetailsFragment, never>;
export const OptInModalFragmentDoc: TypedDocument<Types.OptInModalFragment, never>;
export const OptInModalLoadingFragmentDoc: TypedDocument<Types.OptInModalLoadingFragment, never>;
export const QuestIncentiveOfferFragmentDoc: TypedDocument<Types.QuestIncentiveOfferFragment, never>;
export const QuestIncentiveRewardFragmentDoc: TypedDocument<Types.QuestIncentiveRewardFragment, never>;
export const ShortCodeConfirmationModalFragmentDoc: TypedDocument<Types.ShortCodeConfirmationModalFragment, never>;
export const ShortCodePaymentErrorModalFragmentDoc: TypedDocument<Types.ShortCodePaymentErrorModalFragment, never>;
export const ShortCodePaymentSuccessModalFragmentDoc: TypedDocument<Types.ShortCodePaymentSuccessModalFragment, never>;
export const SystemwideQuestCardFragmentDoc: TypedDocument<Types.SystemwideQuestCardFragment, never>;
export const LoyaltyQuestsUiCardFragmentDoc: TypedDocument<Types.LoyaltyQuestsUiCardFragment, never>;
export const SortedQuestListUiFragmentDoc: TypedDocument<Types.SortedQuestListUiFragment, never>;
export const SystemwideQuestDetailFragmentDoc: TypedDocument<Types.SystemwideQuestDetailFragment, never>;
export const QuestRequirementComboFragmentDoc: TypedDocument<Types.QuestRequirementComboFragment, never>;
export const QuestRequirementItemFragmentDoc: TypedDocument<Types.QuestRequirementItemFragment, never>;
export const MenuImageFragmentDoc: TypedDocument<Types.MenuImageFragment, never>;
export const CmsConfigRewardFragmentDoc: TypedDocument<Types.CmsConfigRewardFragment, never>;
export const AllowRedemptionWithoutLoginFragmentDoc: TypedDocument<Types.AllowRedemptionWithoutLoginFragment, never>;
export const BaseModifierMultiplierFragmentDoc: TypedDocument<Types.BaseModifierMultiplierFragment, never>;
export const BetweenDatesFragmentDoc: TypedDocument<Types.BetweenDatesFragment, never>;
export const BetweenTimesFragmentDoc: TypedDocument<Types.BetweenTimesFragment, never>;
export const CartPropertyFragmentDoc: TypedDocument<Types.CartPropertyFragment, never>;
export const CoolDownFragmentDoc: TypedDocument<Types.CoolDownFragment, never>;
export const DayOfWeekBandFragmentDoc: TypedDocument<Types.DayOfWeekBandFragment, never>;
export const FirstOrderOnlyFragmentDoc: TypedDocument<Types.FirstOrderOnlyFragment, never>;
export const LimitFragmentDoc: TypedDocument<Types.LimitFragment, never>;
export const MenuImagesFragmentDoc: TypedDocument<Types.MenuImagesFragment, never>;
export const ItemOfferIncentiveFragmentDoc: TypedDocument<Types.ItemOfferIncentiveFragment, never>;
export const ComboOfferIncentiveFragmentDoc: TypedDocument<Types.ComboOfferIncentiveFragment, never>;
export const ModifierMultiplierFragmentDoc: TypedDocument<Types.ModifierMultiplierFragment, never>;
export const ModifierMultiplierPlusFragmentDoc: TypedDocument<Types.ModifierMultiplierPlusFragment, never>;
export const BaseModifierFragmentDoc: TypedDocument<Types.BaseModifierFragment, never>;
export const ModifierFragmentDoc: TypedDocument<Types.ModifierFragment, never>;
export const ModifierPlusFragmentDoc: TypedDocument<Types.ModifierPlusFragment, never>;
export const NutritionFragmentDoc: TypedDocument<Types.NutritionFragment, never>;
export const BasePickerFragmentDoc: TypedDocument<Types.BasePickerFragment, never>;
export const PaymentCardTypeFragmentDoc: TypedDocument<Types.PaymentCardTypeFragment, never>;
export const PickerOfferIncentiveFragmentDoc: TypedDocument<Types.PickerOfferIncentiveFragment, never>;
export const PickerOptionFragmentDoc: TypedDocument<Types.PickerOptionFragment, never>;
export const PickerFragmentDoc: TypedDocument<Types.PickerFragment, never>;
export const PurchaseFragmentDoc: TypedDocument<Types.PurchaseFragment, never>;
export const RequiresAssignmentFragmentDoc: TypedDocument<Types.RequiresAssignmentFragment, never>;
export const RestaurantGroupRestrictionListFragmentDoc: TypedDocument<Types.RestaurantGroupRestrictionListFragment, never>;
export const ItemMetaFragmentDoc: TypedDocument<Types.ItemMetaFragment, never>;
export const ComboMetaFragmentDoc: TypedDocument<Types.ComboMetaFragment, never>;
export const PickerMetaFragmentDoc: TypedDocument<Types.PickerMetaFragment, never>;
export const ActivateOfferMetaFragmentDoc: TypedDocument<Types.ActivateOfferMetaFragment, never>;
export const DiscountOfferMetaFragmentDoc: TypedDocument<Types.DiscountOfferMetaFragment, never>;
export const ProductCategoryFragmentDoc: TypedDocument<Types.ProductCategoryFragment, never>;
export const RewardFragmentDoc: TypedDocument<Types.RewardFragment, never>;
export const RewardsSectionFragmentDoc: TypedDocument<Types.RewardsSectionFragment, never>;
export const SectionAvailabilityFragmentDoc: TypedDocument<Types.SectionAvailabilityFragment, never>;
export const SectionFragmentDoc: TypedDocument<Types.SectionFragment, never>;
export const SystemwideOffersFragmentDoc: TypedDocument<Types.SystemwideOffersFragment, never>;
export const VcFragmentDoc: TypedDocument<Types.VcFragment, never>;
export const PlusFragmentDoc: TypedDocument<Types.PlusFragment, never>;

export const FeatureLoyaltyClaimPointsContentDocument: TypedDocument<Types.FeatureLoyaltyClaimPointsContentQuery, Types.FeatureLoyaltyClaimPointsContentQueryVariables>;
export const useFeatureLoyaltyClaimPointsContentQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyClaimPointsContentQuery, Types.FeatureLoyaltyClaimPointsContentQueryVariables>>;
export const useFeatureLoyaltyClaimPointsContentLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyClaimPointsContentQuery, Types.FeatureLoyaltyClaimPointsContentQueryVariables>>;

export const FeatureLoyaltyUiOptInModalDocument: TypedDocument<Types.FeatureLoyaltyUiOptInModalQuery, Types.FeatureLoyaltyUiOptInModalQueryVariables>;
export const useFeatureLoyaltyUiOptInModalQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyUiOptInModalQuery, Types.FeatureLoyaltyUiOptInModalQueryVariables>>;
export const useFeatureLoyaltyUiOptInModalLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyUiOptInModalQuery, Types.FeatureLoyaltyUiOptInModalQueryVariables>>;

export const FeatureLoyaltyShortCodeConfirmationModalDocument: TypedDocument<Types.FeatureLoyaltyShortCodeConfirmationModalQuery, Types.FeatureLoyaltyShortCodeConfirmationModalQueryVariables>;
export const useFeatureLoyaltyShortCodeConfirmationModalQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyShortCodeConfirmationModalQuery, Types.FeatureLoyaltyShortCodeConfirmationModalQueryVariables>>;
export const useFeatureLoyaltyShortCodeConfirmationModalLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyShortCodeConfirmationModalQuery, Types.FeatureLoyaltyShortCodeConfirmationModalQueryVariables>>;

export const FeatureLoyaltyShortCodePaymentErrorModalDocument: TypedDocument<Types.FeatureLoyaltyShortCodePaymentErrorModalQuery, Types.FeatureLoyaltyShortCodePaymentErrorModalQueryVariables>;
export const useFeatureLoyaltyShortCodePaymentErrorModalQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyShortCodePaymentErrorModalQuery, Types.FeatureLoyaltyShortCodePaymentErrorModalQueryVariables>>;
export const useFeatureLoyaltyShortCodePaymentErrorModalLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyShortCodePaymentErrorModalQuery, Types.FeatureLoyaltyShortCodePaymentErrorModalQueryVariables>>;

export const FeatureLoyaltyShortCodePaymentSuccessModalDocument: TypedDocument<Types.FeatureLoyaltyShortCodePaymentSuccessModalQuery, Types.FeatureLoyaltyShortCodePaymentSuccessModalQueryVariables>;
export const useFeatureLoyaltyShortCodePaymentSuccessModalQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyShortCodePaymentSuccessModalQuery, Types.FeatureLoyaltyShortCodePaymentSuccessModalQueryVariables>>;
export const useFeatureLoyaltyShortCodePaymentSuccessModalLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyShortCodePaymentSuccessModalQuery, Types.FeatureLoyaltyShortCodePaymentSuccessModalQueryVariables>>;

export const FeatureLoyaltyOverrideShortCodeModalContentDocument: TypedDocument<Types.FeatureLoyaltyOverrideShortCodeModalContentQuery, Types.FeatureLoyaltyOverrideShortCodeModalContentQueryVariables>;
export const useFeatureLoyaltyOverrideShortCodeModalContentQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyOverrideShortCodeModalContentQuery, Types.FeatureLoyaltyOverrideShortCodeModalContentQueryVariables>>;
export const useFeatureLoyaltyOverrideShortCodeModalContentLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyOverrideShortCodeModalContentQuery, Types.FeatureLoyaltyOverrideShortCodeModalContentQueryVariables>>;

export const FeatureLoyaltyInRestaurantRedemptionDocument: TypedDocument<Types.FeatureLoyaltyInRestaurantRedemptionQuery, Types.FeatureLoyaltyInRestaurantRedemptionQueryVariables>;
export const useFeatureLoyaltyInRestaurantRedemptionQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyInRestaurantRedemptionQuery, Types.FeatureLoyaltyInRestaurantRedemptionQueryVariables>>;
export const useFeatureLoyaltyInRestaurantRedemptionLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyInRestaurantRedemptionQuery, Types.FeatureLoyaltyInRestaurantRedemptionQueryVariables>>;

export const FeatureLoyaltyMyCodeContentDocument: TypedDocument<Types.FeatureLoyaltyMyCodeContentQuery, Types.FeatureLoyaltyMyCodeContentQueryVariables>;
export const useFeatureLoyaltyMyCodeContentQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyMyCodeContentQuery, Types.FeatureLoyaltyMyCodeContentQueryVariables>>;
export const useFeatureLoyaltyMyCodeContentLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyMyCodeContentQuery, Types.FeatureLoyaltyMyCodeContentQueryVariables>>;

export const GetRestaurantLoyaltyEnabledDocument: TypedDocument<Types.GetRestaurantLoyaltyEnabledQuery, Types.GetRestaurantLoyaltyEnabledQueryVariables>;
export const useGetRestaurantLoyaltyEnabledQuery: ReturnType<typeof Hooks.queryHook<Types.GetRestaurantLoyaltyEnabledQuery, Types.GetRestaurantLoyaltyEnabledQueryVariables>>;
export const useGetRestaurantLoyaltyEnabledLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetRestaurantLoyaltyEnabledQuery, Types.GetRestaurantLoyaltyEnabledQueryVariables>>;

export const GetSortedQuestListUiDocument: TypedDocument<Types.GetSortedQuestListUiQuery, Types.GetSortedQuestListUiQueryVariables>;
export const useGetSortedQuestListUiQuery: ReturnType<typeof Hooks.queryHook<Types.GetSortedQuestListUiQuery, Types.GetSortedQuestListUiQueryVariables>>;
export const useGetSortedQuestListUiLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetSortedQuestListUiQuery, Types.GetSortedQuestListUiQueryVariables>>;

export const GetLoyaltyQuestUiCardDocument: TypedDocument<Types.GetLoyaltyQuestUiCardQuery, Types.GetLoyaltyQuestUiCardQueryVariables>;
export const useGetLoyaltyQuestUiCardQuery: ReturnType<typeof Hooks.queryHook<Types.GetLoyaltyQuestUiCardQuery, Types.GetLoyaltyQuestUiCardQueryVariables>>;
export const useGetLoyaltyQuestUiCardLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetLoyaltyQuestUiCardQuery, Types.GetLoyaltyQuestUiCardQueryVariables>>;

export const GetLoyaltyQuestUiDetailDocument: TypedDocument<Types.GetLoyaltyQuestUiDetailQuery, Types.GetLoyaltyQuestUiDetailQueryVariables>;
export const useGetLoyaltyQuestUiDetailQuery: ReturnType<typeof Hooks.queryHook<Types.GetLoyaltyQuestUiDetailQuery, Types.GetLoyaltyQuestUiDetailQueryVariables>>;
export const useGetLoyaltyQuestUiDetailLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetLoyaltyQuestUiDetailQuery, Types.GetLoyaltyQuestUiDetailQueryVariables>>;

export const GetLoyaltyQuestConfigUiDocument: TypedDocument<Types.GetLoyaltyQuestConfigUiQuery, Types.GetLoyaltyQuestConfigUiQueryVariables>;
export const useGetLoyaltyQuestConfigUiQuery: ReturnType<typeof Hooks.queryHook<Types.GetLoyaltyQuestConfigUiQuery, Types.GetLoyaltyQuestConfigUiQueryVariables>>;
export const useGetLoyaltyQuestConfigUiLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetLoyaltyQuestConfigUiQuery, Types.GetLoyaltyQuestConfigUiQueryVariables>>;

export const GetCmsQuestsCardByIdsDocument: TypedDocument<Types.GetCmsQuestsCardByIdsQuery, Types.GetCmsQuestsCardByIdsQueryVariables>;
export const useGetCmsQuestsCardByIdsQuery: ReturnType<typeof Hooks.queryHook<Types.GetCmsQuestsCardByIdsQuery, Types.GetCmsQuestsCardByIdsQueryVariables>>;
export const useGetCmsQuestsCardByIdsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetCmsQuestsCardByIdsQuery, Types.GetCmsQuestsCardByIdsQueryVariables>>;

export const GetCmsQuestDetailByIdDocument: TypedDocument<Types.GetCmsQuestDetailByIdQuery, Types.GetCmsQuestDetailByIdQueryVariables>;
export const useGetCmsQuestDetailByIdQuery: ReturnType<typeof Hooks.queryHook<Types.GetCmsQuestDetailByIdQuery, Types.GetCmsQuestDetailByIdQueryVariables>>;
export const useGetCmsQuestDetailByIdLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetCmsQuestDetailByIdQuery, Types.GetCmsQuestDetailByIdQueryVariables>>;

export const LoyaltyRewardsDocument: TypedDocument<Types.LoyaltyRewardsQuery, Types.LoyaltyRewardsQueryVariables>;
export const useLoyaltyRewardsQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyRewardsQuery, Types.LoyaltyRewardsQueryVariables>>;
export const useLoyaltyRewardsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyRewardsQuery, Types.LoyaltyRewardsQueryVariables>>;

export const LoyaltyRewardsByEngineIdDocument: TypedDocument<Types.LoyaltyRewardsByEngineIdQuery, Types.LoyaltyRewardsByEngineIdQueryVariables>;
export const useLoyaltyRewardsByEngineIdQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyRewardsByEngineIdQuery, Types.LoyaltyRewardsByEngineIdQueryVariables>>;
export const useLoyaltyRewardsByEngineIdLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyRewardsByEngineIdQuery, Types.LoyaltyRewardsByEngineIdQueryVariables>>;

export const CmsConfigRewardsDocument: TypedDocument<Types.CmsConfigRewardsQuery, Types.CmsConfigRewardsQueryVariables>;
export const useCmsConfigRewardsQuery: ReturnType<typeof Hooks.queryHook<Types.CmsConfigRewardsQuery, Types.CmsConfigRewardsQueryVariables>>;
export const useCmsConfigRewardsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.CmsConfigRewardsQuery, Types.CmsConfigRewardsQueryVariables>>;

export const LoyaltyFeaturedRewardsDocument: TypedDocument<Types.LoyaltyFeaturedRewardsQuery, Types.LoyaltyFeaturedRewardsQueryVariables>;
export const useLoyaltyFeaturedRewardsQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyFeaturedRewardsQuery, Types.LoyaltyFeaturedRewardsQueryVariables>>;
export const useLoyaltyFeaturedRewardsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyFeaturedRewardsQuery, Types.LoyaltyFeaturedRewardsQueryVariables>>;

export const RewardsSectionDocument: TypedDocument<Types.RewardsSectionQuery, Types.RewardsSectionQueryVariables>;
export const useRewardsSectionQuery: ReturnType<typeof Hooks.queryHook<Types.RewardsSectionQuery, Types.RewardsSectionQueryVariables>>;
export const useRewardsSectionLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.RewardsSectionQuery, Types.RewardsSectionQueryVariables>>;

export const FeatureLoyaltyFeaturedRewardsDocument: TypedDocument<Types.FeatureLoyaltyFeaturedRewardsQuery, Types.FeatureLoyaltyFeaturedRewardsQueryVariables>;
export const useFeatureLoyaltyFeaturedRewardsQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyFeaturedRewardsQuery, Types.FeatureLoyaltyFeaturedRewardsQueryVariables>>;
export const useFeatureLoyaltyFeaturedRewardsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyFeaturedRewardsQuery, Types.FeatureLoyaltyFeaturedRewardsQueryVariables>>;

export const FeatureLoyaltyRewardListCategoriesDocument: TypedDocument<Types.FeatureLoyaltyRewardListCategoriesQuery, Types.FeatureLoyaltyRewardListCategoriesQueryVariables>;
export const useFeatureLoyaltyRewardListCategoriesQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyRewardListCategoriesQuery, Types.FeatureLoyaltyRewardListCategoriesQueryVariables>>;
export const useFeatureLoyaltyRewardListCategoriesLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyRewardListCategoriesQuery, Types.FeatureLoyaltyRewardListCategoriesQueryVariables>>;

export const FeatureLoyaltyRewardListCategoriesOnlyDocument: TypedDocument<Types.FeatureLoyaltyRewardListCategoriesOnlyQuery, Types.FeatureLoyaltyRewardListCategoriesOnlyQueryVariables>;
export const useFeatureLoyaltyRewardListCategoriesOnlyQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyRewardListCategoriesOnlyQuery, Types.FeatureLoyaltyRewardListCategoriesOnlyQueryVariables>>;
export const useFeatureLoyaltyRewardListCategoriesOnlyLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyRewardListCategoriesOnlyQuery, Types.FeatureLoyaltyRewardListCategoriesOnlyQueryVariables>>;

export const FeatureLoyaltyUiDocument: TypedDocument<Types.FeatureLoyaltyUiQuery, Types.FeatureLoyaltyUiQueryVariables>;
export const useFeatureLoyaltyUiQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyUiQuery, Types.FeatureLoyaltyUiQueryVariables>>;
export const useFeatureLoyaltyUiLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyUiQuery, Types.FeatureLoyaltyUiQueryVariables>>;

export const FeatureLoyaltyBackgroundDocument: TypedDocument<Types.FeatureLoyaltyBackgroundQuery, Types.FeatureLoyaltyBackgroundQueryVariables>;
export const useFeatureLoyaltyBackgroundQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyBackgroundQuery, Types.FeatureLoyaltyBackgroundQueryVariables>>;
export const useFeatureLoyaltyBackgroundLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyBackgroundQuery, Types.FeatureLoyaltyBackgroundQueryVariables>>;

export const FeatureLoyaltyHowItWorksDocument: TypedDocument<Types.FeatureLoyaltyHowItWorksQuery, Types.FeatureLoyaltyHowItWorksQueryVariables>;
export const useFeatureLoyaltyHowItWorksQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyHowItWorksQuery, Types.FeatureLoyaltyHowItWorksQueryVariables>>;
export const useFeatureLoyaltyHowItWorksLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyHowItWorksQuery, Types.FeatureLoyaltyHowItWorksQueryVariables>>;

export const FeatureLoyaltyUiNoRewardDocument: TypedDocument<Types.FeatureLoyaltyUiNoRewardQuery, Types.FeatureLoyaltyUiNoRewardQueryVariables>;
export const useFeatureLoyaltyUiNoRewardQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyUiNoRewardQuery, Types.FeatureLoyaltyUiNoRewardQueryVariables>>;
export const useFeatureLoyaltyUiNoRewardLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyUiNoRewardQuery, Types.FeatureLoyaltyUiNoRewardQueryVariables>>;

export const FeatureLoyaltyUiNotEnrolledDocument: TypedDocument<Types.FeatureLoyaltyUiNotEnrolledQuery, Types.FeatureLoyaltyUiNotEnrolledQueryVariables>;
export const useFeatureLoyaltyUiNotEnrolledQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyUiNotEnrolledQuery, Types.FeatureLoyaltyUiNotEnrolledQueryVariables>>;
export const useFeatureLoyaltyUiNotEnrolledLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyUiNotEnrolledQuery, Types.FeatureLoyaltyUiNotEnrolledQueryVariables>>;

export const FeatureLoyaltyNotAvailableAtDeliveryModeDocument: TypedDocument<Types.FeatureLoyaltyNotAvailableAtDeliveryModeQuery, Types.FeatureLoyaltyNotAvailableAtDeliveryModeQueryVariables>;
export const useFeatureLoyaltyNotAvailableAtDeliveryModeQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyNotAvailableAtDeliveryModeQuery, Types.FeatureLoyaltyNotAvailableAtDeliveryModeQueryVariables>>;
export const useFeatureLoyaltyNotAvailableAtDeliveryModeLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyNotAvailableAtDeliveryModeQuery, Types.FeatureLoyaltyNotAvailableAtDeliveryModeQueryVariables>>;

export const FeatureLoyaltyNotAvailableAtThisRestaurantDocument: TypedDocument<Types.FeatureLoyaltyNotAvailableAtThisRestaurantQuery, Types.FeatureLoyaltyNotAvailableAtThisRestaurantQueryVariables>;
export const useFeatureLoyaltyNotAvailableAtThisRestaurantQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyNotAvailableAtThisRestaurantQuery, Types.FeatureLoyaltyNotAvailableAtThisRestaurantQueryVariables>>;
export const useFeatureLoyaltyNotAvailableAtThisRestaurantLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyNotAvailableAtThisRestaurantQuery, Types.FeatureLoyaltyNotAvailableAtThisRestaurantQueryVariables>>;

export const FeatureLoyaltyDashboardDocument: TypedDocument<Types.FeatureLoyaltyDashboardQuery, Types.FeatureLoyaltyDashboardQueryVariables>;
export const useFeatureLoyaltyDashboardQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyDashboardQuery, Types.FeatureLoyaltyDashboardQueryVariables>>;
export const useFeatureLoyaltyDashboardLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyDashboardQuery, Types.FeatureLoyaltyDashboardQueryVariables>>;

export const SingleLoyaltyContentDocument: TypedDocument<Types.SingleLoyaltyContentQuery, Types.SingleLoyaltyContentQueryVariables>;
export const useSingleLoyaltyContentQuery: ReturnType<typeof Hooks.queryHook<Types.SingleLoyaltyContentQuery, Types.SingleLoyaltyContentQueryVariables>>;
export const useSingleLoyaltyContentLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.SingleLoyaltyContentQuery, Types.SingleLoyaltyContentQueryVariables>>;

export const BirthdayLegalTextDocument: TypedDocument<Types.BirthdayLegalTextQuery, Types.BirthdayLegalTextQueryVariables>;
export const useBirthdayLegalTextQuery: ReturnType<typeof Hooks.queryHook<Types.BirthdayLegalTextQuery, Types.BirthdayLegalTextQueryVariables>>;
export const useBirthdayLegalTextLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.BirthdayLegalTextQuery, Types.BirthdayLegalTextQueryVariables>>;

export const GetFeatureExternalCampaignBySlugDocument: TypedDocument<Types.GetFeatureExternalCampaignBySlugQuery, Types.GetFeatureExternalCampaignBySlugQueryVariables>;
export const useGetFeatureExternalCampaignBySlugQuery: ReturnType<typeof Hooks.queryHook<Types.GetFeatureExternalCampaignBySlugQuery, Types.GetFeatureExternalCampaignBySlugQueryVariables>>;
export const useGetFeatureExternalCampaignBySlugLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetFeatureExternalCampaignBySlugQuery, Types.GetFeatureExternalCampaignBySlugQueryVariables>>;

export const MarketingCardGroupsDocument: TypedDocument<Types.MarketingCardGroupsQuery, Types.MarketingCardGroupsQueryVariables>;
export const useMarketingCardGroupsQuery: ReturnType<typeof Hooks.queryHook<Types.MarketingCardGroupsQuery, Types.MarketingCardGroupsQueryVariables>>;
export const useMarketingCardGroupsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.MarketingCardGroupsQuery, Types.MarketingCardGroupsQueryVariables>>;

export const FeatureAppHomePageDocument: TypedDocument<Types.FeatureAppHomePageQuery, Types.FeatureAppHomePageQueryVariables>;
export const useFeatureAppHomePageQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureAppHomePageQuery, Types.FeatureAppHomePageQueryVariables>>;
export const useFeatureAppHomePageLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureAppHomePageQuery, Types.FeatureAppHomePageQueryVariables>>;

export const FeatureWebHomePageDocument: TypedDocument<Types.FeatureWebHomePageQuery, Types.FeatureWebHomePageQueryVariables>;
export const useFeatureWebHomePageQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureWebHomePageQuery, Types.FeatureWebHomePageQueryVariables>>;
export const useFeatureWebHomePageLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureWebHomePageQuery, Types.FeatureWebHomePageQueryVariables>>;

export const SimpleHomePagesDocument: TypedDocument<Types.SimpleHomePagesQuery, Types.SimpleHomePagesQueryVariables>;
export const useSimpleHomePagesQuery: ReturnType<typeof Hooks.queryHook<Types.SimpleHomePagesQuery, Types.SimpleHomePagesQueryVariables>>;
export const useSimpleHomePagesLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.SimpleHomePagesQuery, Types.SimpleHomePagesQueryVariables>>;

export const SimpleHomePageDocument: TypedDocument<Types.SimpleHomePageQuery, Types.SimpleHomePageQueryVariables>;
export const useSimpleHomePageQuery: ReturnType<typeof Hooks.queryHook<Types.SimpleHomePageQuery, Types.SimpleHomePageQueryVariables>>;
export const useSimpleHomePageLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.SimpleHomePageQuery, Types.SimpleHomePageQueryVariables>>;

export const AlertDocument: TypedDocument<Types.AlertQuery, Types.AlertQueryVariables>;
export const useAlertQuery: ReturnType<typeof Hooks.queryHook<Types.AlertQuery, Types.AlertQueryVariables>>;
export const useAlertLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.AlertQuery, Types.AlertQueryVariables>>;

export const AppDownloadDocument: TypedDocument<Types.AppDownloadQuery, Types.AppDownloadQueryVariables>;
export const useAppDownloadQuery: ReturnType<typeof Hooks.queryHook<Types.AppDownloadQuery, Types.AppDownloadQueryVariables>>;
export const useAppDownloadLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.AppDownloadQuery, Types.AppDownloadQueryVariables>>;

export const MarketingTileGroupsDocument: TypedDocument<Types.MarketingTileGroupsQuery, Types.MarketingTileGroupsQueryVariables>;
export const useMarketingTileGroupsQuery: ReturnType<typeof Hooks.queryHook<Types.MarketingTileGroupsQuery, Types.MarketingTileGroupsQueryVariables>>;
export const useMarketingTileGroupsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.MarketingTileGroupsQuery, Types.MarketingTileGroupsQueryVariables>>;

export const GetItemAvailabilityDocument: TypedDocument<Types.GetItemAvailabilityQuery, Types.GetItemAvailabilityQueryVariables>;
export const useGetItemAvailabilityQuery: ReturnType<typeof Hooks.queryHook<Types.GetItemAvailabilityQuery, Types.GetItemAvailabilityQueryVariables>>;
export const useGetItemAvailabilityLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetItemAvailabilityQuery, Types.GetItemAvailabilityQueryVariables>>;

export const GetComboAvailabilityDocument: TypedDocument<Types.GetComboAvailabilityQuery, Types.GetComboAvailabilityQueryVariables>;
export const useGetComboAvailabilityQuery: ReturnType<typeof Hooks.queryHook<Types.GetComboAvailabilityQuery, Types.GetComboAvailabilityQueryVariables>>;
export const useGetComboAvailabilityLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetComboAvailabilityQuery, Types.GetComboAvailabilityQueryVariables>>;

export const GetPickerAvailabilityDocument: TypedDocument<Types.GetPickerAvailabilityQuery, Types.GetPickerAvailabilityQueryVariables>;
export const useGetPickerAvailabilityQuery: ReturnType<typeof Hooks.queryHook<Types.GetPickerAvailabilityQuery, Types.GetPickerAvailabilityQueryVariables>>;
export const useGetPickerAvailabilityLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetPickerAvailabilityQuery, Types.GetPickerAvailabilityQueryVariables>>;

export const GetSectionAvailabilityDocument: TypedDocument<Types.GetSectionAvailabilityQuery, Types.GetSectionAvailabilityQueryVariables>;
export const useGetSectionAvailabilityQuery: ReturnType<typeof Hooks.queryHook<Types.GetSectionAvailabilityQuery, Types.GetSectionAvailabilityQueryVariables>>;
export const useGetSectionAvailabilityLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetSectionAvailabilityQuery, Types.GetSectionAvailabilityQueryVariables>>;

export const GetComboDocument: TypedDocument<Types.GetComboQuery, Types.GetComboQueryVariables>;
export const useGetComboQuery: ReturnType<typeof Hooks.queryHook<Types.GetComboQuery, Types.GetComboQueryVariables>>;
export const useGetComboLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetComboQuery, Types.GetComboQueryVariables>>;

export const GetMenuComboByIdDocument: TypedDocument<Types.GetMenuComboByIdQuery, Types.GetMenuComboByIdQueryVariables>;
export const useGetMenuComboByIdQuery: ReturnType<typeof Hooks.queryHook<Types.GetMenuComboByIdQuery, Types.GetMenuComboByIdQueryVariables>>;
export const useGetMenuComboByIdLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetMenuComboByIdQuery, Types.GetMenuComboByIdQueryVariables>>;

export const FeatureMenuDocument: TypedDocument<Types.FeatureMenuQuery, Types.FeatureMenuQueryVariables>;
export const useFeatureMenuQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureMenuQuery, Types.FeatureMenuQueryVariables>>;
export const useFeatureMenuLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureMenuQuery, Types.FeatureMenuQueryVariables>>;

export const FeatureStaticMenuDocument: TypedDocument<Types.FeatureStaticMenuQuery, Types.FeatureStaticMenuQueryVariables>;
export const useFeatureStaticMenuQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureStaticMenuQuery, Types.FeatureStaticMenuQueryVariables>>;
export const useFeatureStaticMenuLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureStaticMenuQuery, Types.FeatureStaticMenuQueryVariables>>;

export const GetItemDocument: TypedDocument<Types.GetItemQuery, Types.GetItemQueryVariables>;
export const useGetItemQuery: ReturnType<typeof Hooks.queryHook<Types.GetItemQuery, Types.GetItemQueryVariables>>;
export const useGetItemLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetItemQuery, Types.GetItemQueryVariables>>;

export const GetMenuItemByIdDocument: TypedDocument<Types.GetMenuItemByIdQuery, Types.GetMenuItemByIdQueryVariables>;
export const useGetMenuItemByIdQuery: ReturnType<typeof Hooks.queryHook<Types.GetMenuItemByIdQuery, Types.GetMenuItemByIdQueryVariables>>;
export const useGetMenuItemByIdLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetMenuItemByIdQuery, Types.GetMenuItemByIdQueryVariables>>;

export const AllItemsDocument: TypedDocument<Types.AllItemsQuery, Types.AllItemsQueryVariables>;
export const useAllItemsQuery: ReturnType<typeof Hooks.queryHook<Types.AllItemsQuery, Types.AllItemsQueryVariables>>;
export const useAllItemsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.AllItemsQuery, Types.AllItemsQueryVariables>>;

export const GetItemImageDocument: TypedDocument<Types.GetItemImageQuery, Types.GetItemImageQueryVariables>;
export const useGetItemImageQuery: ReturnType<typeof Hooks.queryHook<Types.GetItemImageQuery, Types.GetItemImageQueryVariables>>;
export const useGetItemImageLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetItemImageQuery, Types.GetItemImageQueryVariables>>;

export const GetPickerDocument: TypedDocument<Types.GetPickerQuery, Types.GetPickerQueryVariables>;
export const useGetPickerQuery: ReturnType<typeof Hooks.queryHook<Types.GetPickerQuery, Types.GetPickerQueryVariables>>;
export const useGetPickerLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetPickerQuery, Types.GetPickerQueryVariables>>;

export const GetMenuPickerByIdDocument: TypedDocument<Types.GetMenuPickerByIdQuery, Types.GetMenuPickerByIdQueryVariables>;
export const useGetMenuPickerByIdQuery: ReturnType<typeof Hooks.queryHook<Types.GetMenuPickerByIdQuery, Types.GetMenuPickerByIdQueryVariables>>;
export const useGetMenuPickerByIdLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetMenuPickerByIdQuery, Types.GetMenuPickerByIdQueryVariables>>;

export const GetItemPlusDocument: TypedDocument<Types.GetItemPlusQuery, Types.GetItemPlusQueryVariables>;
export const useGetItemPlusQuery: ReturnType<typeof Hooks.queryHook<Types.GetItemPlusQuery, Types.GetItemPlusQueryVariables>>;
export const useGetItemPlusLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetItemPlusQuery, Types.GetItemPlusQueryVariables>>;

export const GetComboPlusDocument: TypedDocument<Types.GetComboPlusQuery, Types.GetComboPlusQueryVariables>;
export const useGetComboPlusQuery: ReturnType<typeof Hooks.queryHook<Types.GetComboPlusQuery, Types.GetComboPlusQueryVariables>>;
export const useGetComboPlusLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetComboPlusQuery, Types.GetComboPlusQueryVariables>>;

export const GetPickerPlusDocument: TypedDocument<Types.GetPickerPlusQuery, Types.GetPickerPlusQueryVariables>;
export const useGetPickerPlusQuery: ReturnType<typeof Hooks.queryHook<Types.GetPickerPlusQuery, Types.GetPickerPlusQueryVariables>>;
export const useGetPickerPlusLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetPickerPlusQuery, Types.GetPickerPlusQueryVariables>>;

export const GetProductCategoryDocument: TypedDocument<Types.GetProductCategoryQuery, Types.GetProductCategoryQueryVariables>;
export const useGetProductCategoryQuery: ReturnType<typeof Hooks.queryHook<Types.GetProductCategoryQuery, Types.GetProductCategoryQueryVariables>>;
export const useGetProductCategoryLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetProductCategoryQuery, Types.GetProductCategoryQueryVariables>>;

export const GetSectionDocument: TypedDocument<Types.GetSectionQuery, Types.GetSectionQueryVariables>;
export const useGetSectionQuery: ReturnType<typeof Hooks.queryHook<Types.GetSectionQuery, Types.GetSectionQueryVariables>>;
export const useGetSectionLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetSectionQuery, Types.GetSectionQueryVariables>>;

export const GetMenuSectionsDocument: TypedDocument<Types.GetMenuSectionsQuery, Types.GetMenuSectionsQueryVariables>;
export const useGetMenuSectionsQuery: ReturnType<typeof Hooks.queryHook<Types.GetMenuSectionsQuery, Types.GetMenuSectionsQueryVariables>>;
export const useGetMenuSectionsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetMenuSectionsQuery, Types.GetMenuSectionsQueryVariables>>;

export const StaticNutritionPageDocument: TypedDocument<Types.StaticNutritionPageQuery, Types.StaticNutritionPageQueryVariables>;
export const useStaticNutritionPageQuery: ReturnType<typeof Hooks.queryHook<Types.StaticNutritionPageQuery, Types.StaticNutritionPageQueryVariables>>;
export const useStaticNutritionPageLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.StaticNutritionPageQuery, Types.StaticNutritionPageQueryVariables>>;

export const FeatureNutritionDocument: TypedDocument<Types.FeatureNutritionQuery, Types.FeatureNutritionQueryVariables>;
export const useFeatureNutritionQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureNutritionQuery, Types.FeatureNutritionQueryVariables>>;
export const useFeatureNutritionLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureNutritionQuery, Types.FeatureNutritionQueryVariables>>;

export const GetOfferByIdDocument: TypedDocument<Types.GetOfferByIdQuery, Types.GetOfferByIdQueryVariables>;
export const useGetOfferByIdQuery: ReturnType<typeof Hooks.queryHook<Types.GetOfferByIdQuery, Types.GetOfferByIdQueryVariables>>;
export const useGetOfferByIdLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetOfferByIdQuery, Types.GetOfferByIdQueryVariables>>;

export const LoyaltyOffersUiLoggedInDocument: TypedDocument<Types.LoyaltyOffersUiLoggedInQuery, Types.LoyaltyOffersUiLoggedInQueryVariables>;
export const useLoyaltyOffersUiLoggedInQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyOffersUiLoggedInQuery, Types.LoyaltyOffersUiLoggedInQueryVariables>>;
export const useLoyaltyOffersUiLoggedInLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyOffersUiLoggedInQuery, Types.LoyaltyOffersUiLoggedInQueryVariables>>;

export const LoyaltyOffersUiLoggedOutDocument: TypedDocument<Types.LoyaltyOffersUiLoggedOutQuery, Types.LoyaltyOffersUiLoggedOutQueryVariables>;
export const useLoyaltyOffersUiLoggedOutQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyOffersUiLoggedOutQuery, Types.LoyaltyOffersUiLoggedOutQueryVariables>>;
export const useLoyaltyOffersUiLoggedOutLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyOffersUiLoggedOutQuery, Types.LoyaltyOffersUiLoggedOutQueryVariables>>;

export const LoyaltyOffersUiCooldownContentDocument: TypedDocument<Types.LoyaltyOffersUiCooldownContentQuery, Types.LoyaltyOffersUiCooldownContentQueryVariables>;
export const useLoyaltyOffersUiCooldownContentQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyOffersUiCooldownContentQuery, Types.LoyaltyOffersUiCooldownContentQueryVariables>>;
export const useLoyaltyOffersUiCooldownContentLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyOffersUiCooldownContentQuery, Types.LoyaltyOffersUiCooldownContentQueryVariables>>;

export const LoyaltyOffersUiIncentiveNotAvailableDocument: TypedDocument<Types.LoyaltyOffersUiIncentiveNotAvailableQuery, Types.LoyaltyOffersUiIncentiveNotAvailableQueryVariables>;
export const useLoyaltyOffersUiIncentiveNotAvailableQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyOffersUiIncentiveNotAvailableQuery, Types.LoyaltyOffersUiIncentiveNotAvailableQueryVariables>>;
export const useLoyaltyOffersUiIncentiveNotAvailableLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyOffersUiIncentiveNotAvailableQuery, Types.LoyaltyOffersUiIncentiveNotAvailableQueryVariables>>;

export const PlaceholderFieldsDocument: TypedDocument<Types.PlaceholderFieldsQuery, Types.PlaceholderFieldsQueryVariables>;
export const usePlaceholderFieldsQuery: ReturnType<typeof Hooks.queryHook<Types.PlaceholderFieldsQuery, Types.PlaceholderFieldsQueryVariables>>;
export const usePlaceholderFieldsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.PlaceholderFieldsQuery, Types.PlaceholderFieldsQueryVariables>>;

export const FeatureEarningCalculationDocument: TypedDocument<Types.FeatureEarningCalculationQuery, Types.FeatureEarningCalculationQueryVariables>;
export const useFeatureEarningCalculationQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureEarningCalculationQuery, Types.FeatureEarningCalculationQueryVariables>>;
export const useFeatureEarningCalculationLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureEarningCalculationQuery, Types.FeatureEarningCalculationQueryVariables>>;

export const FeatureLoyaltyOffersDocument: TypedDocument<Types.FeatureLoyaltyOffersQuery, Types.FeatureLoyaltyOffersQueryVariables>;
export const useFeatureLoyaltyOffersQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyOffersQuery, Types.FeatureLoyaltyOffersQueryVariables>>;
export const useFeatureLoyaltyOffersLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyOffersQuery, Types.FeatureLoyaltyOffersQueryVariables>>;

export const LoyaltySystemwideOffersByEngineIdDocument: TypedDocument<Types.LoyaltySystemwideOffersByEngineIdQuery, Types.LoyaltySystemwideOffersByEngineIdQueryVariables>;
export const useLoyaltySystemwideOffersByEngineIdQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltySystemwideOffersByEngineIdQuery, Types.LoyaltySystemwideOffersByEngineIdQueryVariables>>;
export const useLoyaltySystemwideOffersByEngineIdLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltySystemwideOffersByEngineIdQuery, Types.LoyaltySystemwideOffersByEngineIdQueryVariables>>;

export const LoyaltySystemwideOffersByIdsDocument: TypedDocument<Types.LoyaltySystemwideOffersByIdsQuery, Types.LoyaltySystemwideOffersByIdsQueryVariables>;
export const useLoyaltySystemwideOffersByIdsQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltySystemwideOffersByIdsQuery, Types.LoyaltySystemwideOffersByIdsQueryVariables>>;
export const useLoyaltySystemwideOffersByIdsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltySystemwideOffersByIdsQuery, Types.LoyaltySystemwideOffersByIdsQueryVariables>>;

export const FeatureLoyaltyOfferGroupsDocument: TypedDocument<Types.FeatureLoyaltyOfferGroupsQuery, Types.FeatureLoyaltyOfferGroupsQueryVariables>;
export const useFeatureLoyaltyOfferGroupsQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLoyaltyOfferGroupsQuery, Types.FeatureLoyaltyOfferGroupsQueryVariables>>;
export const useFeatureLoyaltyOfferGroupsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLoyaltyOfferGroupsQuery, Types.FeatureLoyaltyOfferGroupsQueryVariables>>;

export const LoyaltyOfferGroupsByIdsDocument: TypedDocument<Types.LoyaltyOfferGroupsByIdsQuery, Types.LoyaltyOfferGroupsByIdsQueryVariables>;
export const useLoyaltyOfferGroupsByIdsQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyOfferGroupsByIdsQuery, Types.LoyaltyOfferGroupsByIdsQueryVariables>>;
export const useLoyaltyOfferGroupsByIdsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyOfferGroupsByIdsQuery, Types.LoyaltyOfferGroupsByIdsQueryVariables>>;

export const FeatureSortedLoyaltyOfferGroupsDocument: TypedDocument<Types.FeatureSortedLoyaltyOfferGroupsQuery, Types.FeatureSortedLoyaltyOfferGroupsQueryVariables>;
export const useFeatureSortedLoyaltyOfferGroupsQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureSortedLoyaltyOfferGroupsQuery, Types.FeatureSortedLoyaltyOfferGroupsQueryVariables>>;
export const useFeatureSortedLoyaltyOfferGroupsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureSortedLoyaltyOfferGroupsQuery, Types.FeatureSortedLoyaltyOfferGroupsQueryVariables>>;

export const FeatureSortedLoyaltyOffersDocument: TypedDocument<Types.FeatureSortedLoyaltyOffersQuery, Types.FeatureSortedLoyaltyOffersQueryVariables>;
export const useFeatureSortedLoyaltyOffersQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureSortedLoyaltyOffersQuery, Types.FeatureSortedLoyaltyOffersQueryVariables>>;
export const useFeatureSortedLoyaltyOffersLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureSortedLoyaltyOffersQuery, Types.FeatureSortedLoyaltyOffersQueryVariables>>;

export const LoyaltyOfferConfigsDocument: TypedDocument<Types.LoyaltyOfferConfigsQuery, Types.LoyaltyOfferConfigsQueryVariables>;
export const useLoyaltyOfferConfigsQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyOfferConfigsQuery, Types.LoyaltyOfferConfigsQueryVariables>>;
export const useLoyaltyOfferConfigsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyOfferConfigsQuery, Types.LoyaltyOfferConfigsQueryVariables>>;

export const LoyaltyOfferTemplatesDocument: TypedDocument<Types.LoyaltyOfferTemplatesQuery, Types.LoyaltyOfferTemplatesQueryVariables>;
export const useLoyaltyOfferTemplatesQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyOfferTemplatesQuery, Types.LoyaltyOfferTemplatesQueryVariables>>;
export const useLoyaltyOfferTemplatesLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyOfferTemplatesQuery, Types.LoyaltyOfferTemplatesQueryVariables>>;

export const LoyaltyPersonalizeOffersDocument: TypedDocument<Types.LoyaltyPersonalizeOffersQuery, Types.LoyaltyPersonalizeOffersQueryVariables>;
export const useLoyaltyPersonalizeOffersQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyPersonalizeOffersQuery, Types.LoyaltyPersonalizeOffersQueryVariables>>;
export const useLoyaltyPersonalizeOffersLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyPersonalizeOffersQuery, Types.LoyaltyPersonalizeOffersQueryVariables>>;

export const SystemwidePromotionDocument: TypedDocument<Types.SystemwidePromotionQuery, Types.SystemwidePromotionQueryVariables>;
export const useSystemwidePromotionQuery: ReturnType<typeof Hooks.queryHook<Types.SystemwidePromotionQuery, Types.SystemwidePromotionQueryVariables>>;
export const useSystemwidePromotionLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.SystemwidePromotionQuery, Types.SystemwidePromotionQueryVariables>>;

export const SystemwidePromotionMessageDocument: TypedDocument<Types.SystemwidePromotionMessageQuery, Types.SystemwidePromotionMessageQueryVariables>;
export const useSystemwidePromotionMessageQuery: ReturnType<typeof Hooks.queryHook<Types.SystemwidePromotionMessageQuery, Types.SystemwidePromotionMessageQueryVariables>>;
export const useSystemwidePromotionMessageLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.SystemwidePromotionMessageQuery, Types.SystemwidePromotionMessageQueryVariables>>;

export const FeatureAccountDocument: TypedDocument<Types.FeatureAccountQuery, Types.FeatureAccountQueryVariables>;
export const useFeatureAccountQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureAccountQuery, Types.FeatureAccountQueryVariables>>;
export const useFeatureAccountLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureAccountQuery, Types.FeatureAccountQueryVariables>>;

export const FeatureAccountFormDocument: TypedDocument<Types.FeatureAccountFormQuery, Types.FeatureAccountFormQueryVariables>;
export const useFeatureAccountFormQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureAccountFormQuery, Types.FeatureAccountFormQueryVariables>>;
export const useFeatureAccountFormLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureAccountFormQuery, Types.FeatureAccountFormQueryVariables>>;

export const FeatureAccountDeletePageDocument: TypedDocument<Types.FeatureAccountDeletePageQuery, Types.FeatureAccountDeletePageQueryVariables>;
export const useFeatureAccountDeletePageQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureAccountDeletePageQuery, Types.FeatureAccountDeletePageQueryVariables>>;
export const useFeatureAccountDeletePageLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureAccountDeletePageQuery, Types.FeatureAccountDeletePageQueryVariables>>;

export const FeatureDonationDocument: TypedDocument<Types.FeatureDonationQuery, Types.FeatureDonationQueryVariables>;
export const useFeatureDonationQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureDonationQuery, Types.FeatureDonationQueryVariables>>;
export const useFeatureDonationLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureDonationQuery, Types.FeatureDonationQueryVariables>>;

export const FeatureFoodwareDocument: TypedDocument<Types.FeatureFoodwareQuery, Types.FeatureFoodwareQueryVariables>;
export const useFeatureFoodwareQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureFoodwareQuery, Types.FeatureFoodwareQueryVariables>>;
export const useFeatureFoodwareLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureFoodwareQuery, Types.FeatureFoodwareQueryVariables>>;

export const SingleAppDataDocument: TypedDocument<Types.SingleAppDataQuery, Types.SingleAppDataQueryVariables>;
export const useSingleAppDataQuery: ReturnType<typeof Hooks.queryHook<Types.SingleAppDataQuery, Types.SingleAppDataQueryVariables>>;
export const useSingleAppDataLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.SingleAppDataQuery, Types.SingleAppDataQueryVariables>>;

export const FeatureDisclaimersDocument: TypedDocument<Types.FeatureDisclaimersQuery, Types.FeatureDisclaimersQueryVariables>;
export const useFeatureDisclaimersQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureDisclaimersQuery, Types.FeatureDisclaimersQueryVariables>>;
export const useFeatureDisclaimersLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureDisclaimersQuery, Types.FeatureDisclaimersQueryVariables>>;

export const FeatureFooterDocument: TypedDocument<Types.FeatureFooterQuery, Types.FeatureFooterQueryVariables>;
export const useFeatureFooterQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureFooterQuery, Types.FeatureFooterQueryVariables>>;
export const useFeatureFooterLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureFooterQuery, Types.FeatureFooterQueryVariables>>;

export const FeatureLayoutDocument: TypedDocument<Types.FeatureLayoutQuery, Types.FeatureLayoutQueryVariables>;
export const useFeatureLayoutQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureLayoutQuery, Types.FeatureLayoutQueryVariables>>;
export const useFeatureLayoutLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureLayoutQuery, Types.FeatureLayoutQueryVariables>>;

export const FeatureGeolocationMapMarkersDocument: TypedDocument<Types.FeatureGeolocationMapMarkersQuery, Types.FeatureGeolocationMapMarkersQueryVariables>;
export const useFeatureGeolocationMapMarkersQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureGeolocationMapMarkersQuery, Types.FeatureGeolocationMapMarkersQueryVariables>>;
export const useFeatureGeolocationMapMarkersLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureGeolocationMapMarkersQuery, Types.FeatureGeolocationMapMarkersQueryVariables>>;

export const FeatureStaticImagesDocument: TypedDocument<Types.FeatureStaticImagesQuery, Types.FeatureStaticImagesQueryVariables>;
export const useFeatureStaticImagesQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureStaticImagesQuery, Types.FeatureStaticImagesQueryVariables>>;
export const useFeatureStaticImagesLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureStaticImagesQuery, Types.FeatureStaticImagesQueryVariables>>;

export const FeatureNavigationDocument: TypedDocument<Types.FeatureNavigationQuery, Types.FeatureNavigationQueryVariables>;
export const useFeatureNavigationQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureNavigationQuery, Types.FeatureNavigationQueryVariables>>;
export const useFeatureNavigationLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureNavigationQuery, Types.FeatureNavigationQueryVariables>>;

export const FeatureOnboardingDocument: TypedDocument<Types.FeatureOnboardingQuery, Types.FeatureOnboardingQueryVariables>;
export const useFeatureOnboardingQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureOnboardingQuery, Types.FeatureOnboardingQueryVariables>>;
export const useFeatureOnboardingLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureOnboardingQuery, Types.FeatureOnboardingQueryVariables>>;

export const GetRestaurantsDocument: TypedDocument<Types.GetRestaurantsQuery, Types.GetRestaurantsQueryVariables>;
export const useGetRestaurantsQuery: ReturnType<typeof Hooks.queryHook<Types.GetRestaurantsQuery, Types.GetRestaurantsQueryVariables>>;
export const useGetRestaurantsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetRestaurantsQuery, Types.GetRestaurantsQueryVariables>>;

export const FeatureMarquellUiDocument: TypedDocument<Types.FeatureMarquellUiQuery, Types.FeatureMarquellUiQueryVariables>;
export const useFeatureMarquellUiQuery: ReturnType<typeof Hooks.queryHook<Types.FeatureMarquellUiQuery, Types.FeatureMarquellUiQueryVariables>>;
export const useFeatureMarquellUiLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.FeatureMarquellUiQuery, Types.FeatureMarquellUiQueryVariables>>;

export const GetSupportDataDocument: TypedDocument<Types.GetSupportDataQuery, Types.GetSupportDataQueryVariables>;
export const useGetSupportDataQuery: ReturnType<typeof Hooks.queryHook<Types.GetSupportDataQuery, Types.GetSupportDataQueryVariables>>;
export const useGetSupportDataLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetSupportDataQuery, Types.GetSupportDataQueryVariables>>;

export const GetSupportSubcategoryDocument: TypedDocument<Types.GetSupportSubcategoryQuery, Types.GetSupportSubcategoryQueryVariables>;
export const useGetSupportSubcategoryQuery: ReturnType<typeof Hooks.queryHook<Types.GetSupportSubcategoryQuery, Types.GetSupportSubcategoryQueryVariables>>;
export const useGetSupportSubcategoryLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetSupportSubcategoryQuery, Types.GetSupportSubcategoryQueryVariables>>;

export const GetSupportCategoryGroupDocument: TypedDocument<Types.GetSupportCategoryGroupQuery, Types.GetSupportCategoryGroupQueryVariables>;
export const useGetSupportCategoryGroupQuery: ReturnType<typeof Hooks.queryHook<Types.GetSupportCategoryGroupQuery, Types.GetSupportCategoryGroupQueryVariables>>;
export const useGetSupportCategoryGroupLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetSupportCategoryGroupQuery, Types.GetSupportCategoryGroupQueryVariables>>;
