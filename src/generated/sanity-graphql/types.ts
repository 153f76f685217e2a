// Written by `npm run codegen` from schema/. Changes here are lost.
export type Maybe<T> = T | null;
export type InputMaybe<T> = Maybe<T>;
export type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
export type MakeOptional<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]?: Maybe<T[SubKey]> };
export type MakeMaybe<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]: Maybe<T[SubKey]> };
export type MakeEmpty<T extends { [key: string]: unknown }, K extends keyof T> = { [_ in K]?: never };
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
  /** The blocks of a rich text, as they are stored. */
  RichText: { input: import('@/utils/intl/content-locale').RichTextBlock[]; output: import('@/utils/intl/content-locale').RichTextBlock[]; }
};

export type AppDataFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type ComboFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type ConfigOfferFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
  loyaltyEngineId_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type ConfigRewardFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type FeatureExternalCampaignFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
  slug?: InputMaybe<Scalars['String']['input']>;
};

export type FeatureOnboardingFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type ItemFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type LoyaltyContentFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type MarketingCardGroupFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type MarketingTileGroupFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type OfferGroupFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type OfferTemplateFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
  loyaltyEngineId_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type PlaceholderFieldFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type RestaurantFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
  _id?: InputMaybe<Scalars['String']['input']>;
  number?: InputMaybe<Scalars['String']['input']>;
};

export type RewardFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
  loyaltyEngineId_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type RewardsSectionFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
  sanityInternalName?: InputMaybe<Scalars['String']['input']>;
};

export type SimpleHomePageFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type StaticPageFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type SystemwideOfferFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
  loyaltyEngineId_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type SystemwideQuestFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type ClaimPointsScreenContentFragment = { __typename?: 'ClaimPointsScreenContent', rewardsIcon?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null } | null, secondImage?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null } | null, screenTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, instructionsTextBlock?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, topButtonTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, topButtonUrl?: { __typename?: 'LocaleString', locale?: string | null } | null, bottomButtonTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, bottomButtonUrl?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type ClaimPointsSurveyContentFragment = { __typename?: 'ClaimPointsSurveyScreenContent', expirationTimeReceipts?: number | null, rewardsIcon?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null } | null, secondImage?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null } | null, screenTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, instructionsTextBlock?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, expirationDateInstructionsTextBlock?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, inputBoxExpirationDatePlaceholder?: { __typename?: 'LocaleString', locale?: string | null } | null, topButtonTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, topButtonUrl?: { __typename?: 'LocaleString', locale?: string | null } | null, bottomButtonTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, bottomButtonUrl?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type ClaimPointsQrCodeContentFragment = { __typename?: 'ClaimQrCode', title?: { __typename?: 'LocaleString', locale?: string | null } | null, body?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, link?: { __typename?: 'ExternalLink' } | (
    { __typename?: 'LinkWidget' }
    & LinkWidgetFragment
  ) | null };

export type ClaimPointsFailedSubmissionContentFragment = { __typename?: 'ClaimPointsFailedSubmissionContent', screenTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, failureTextBlock?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, buttonTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonUrl?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type FeatureLoyaltyClaimPointsContentQueryVariables = Exact<{
  featureClaimPointsUIId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyClaimPointsContentQuery = { __typename?: 'Query', ClaimPointsUI?: { __typename?: 'ClaimPointsUI', _id: string, claimPointsHomeScreenContent?: (
      { __typename?: 'ClaimPointsScreenContent' }
      & ClaimPointsScreenContentFragment
    ) | null, claimQrCode?: (
      { __typename?: 'ClaimQrCode' }
      & ClaimPointsQrCodeContentFragment
    ) | null, claimPointsSurveyContent?: (
      { __typename?: 'ClaimPointsSurveyScreenContent' }
      & ClaimPointsSurveyContentFragment
    ) | null, claimPointsSuccessfulSubmissionScreenContent?: (
      { __typename?: 'ClaimPointsScreenContent' }
      & ClaimPointsScreenContentFragment
    ) | null, claimOnHistory?: { __typename?: 'ClaimOnHistory', linkText?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null } | null, claimPointsPendingContent?: (
      { __typename?: 'ClaimPointsFailedSubmissionContent' }
      & ClaimPointsFailedSubmissionContentFragment
    ) | null, claimPointsExpiredContent?: (
      { __typename?: 'ClaimPointsFailedSubmissionContent' }
      & ClaimPointsFailedSubmissionContentFragment
    ) | null, claimPointsInvalidCodeContent?: (
      { __typename?: 'ClaimPointsFailedSubmissionContent' }
      & ClaimPointsFailedSubmissionContentFragment
    ) | null, claimPointsAlreadyClaimedContent?: (
      { __typename?: 'ClaimPointsFailedSubmissionContent' }
      & ClaimPointsFailedSubmissionContentFragment
    ) | null, claimPointsTransactionNotFoundContent?: (
      { __typename?: 'ClaimPointsFailedSubmissionContent' }
      & ClaimPointsFailedSubmissionContentFragment
    ) | null, claimPointsInvalidRestaurantContent?: (
      { __typename?: 'ClaimPointsFailedSubmissionContent' }
      & ClaimPointsFailedSubmissionContentFragment
    ) | null, claimPointsDailyAmountExceededContent?: (
      { __typename?: 'ClaimPointsFailedSubmissionContent' }
      & ClaimPointsFailedSubmissionContentFragment
    ) | null, claimPointsDuplicateTransactionId?: (
      { __typename?: 'ClaimPointsFailedSubmissionContent' }
      & ClaimPointsFailedSubmissionContentFragment
    ) | null, claimPointsTooManyRequests?: (
      { __typename?: 'ClaimPointsFailedSubmissionContent' }
      & ClaimPointsFailedSubmissionContentFragment
    ) | null } | null };

export type OptInModalFragment = { __typename?: 'OptInModalContent', image?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & ImagesFragment
    ) | null } | null, title?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonText?: { __typename?: 'LocaleString', locale?: string | null } | null, blockText?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null };

export type OptInModalLoadingFragment = { __typename?: 'OptInModalLoading', title?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type ShortCodeConfirmationModalFragment = { __typename?: 'ShortCodeConfirmationModalContent', image?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & ImagesFragment
    ) | null } | null, headerImage?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & ImagesFragment
    ) | null } | null, header?: { __typename?: 'LocaleString', locale?: string | null } | null, body?: { __typename?: 'LocaleString', locale?: string | null } | null, actionButton?: { __typename?: 'ButtonLink', buttonText?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, dismissButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type ShortCodePaymentErrorModalFragment = { __typename?: 'ShortCodePaymentErrorModalContent', image?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & ImagesFragment
    ) | null } | null, headerImage?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & ImagesFragment
    ) | null } | null, header?: { __typename?: 'LocaleString', locale?: string | null } | null, body?: { __typename?: 'LocaleString', locale?: string | null } | null, actionButton?: { __typename?: 'ButtonLink', buttonText?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, dismissButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type ShortCodePaymentSuccessModalFragment = { __typename?: 'ShortCodePaymentSuccessModalContent', image?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & ImagesFragment
    ) | null } | null, headerImage?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & ImagesFragment
    ) | null } | null, header?: { __typename?: 'LocaleString', locale?: string | null } | null, body?: { __typename?: 'LocaleString', locale?: string | null } | null, actionButton?: { __typename?: 'ButtonLink', buttonText?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, dismissButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type FeatureLoyaltyUiOptInModalQueryVariables = Exact<{
  featureLoyaltyUIId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyUiOptInModalQuery = { __typename?: 'Query', LoyaltyUI?: { __typename?: 'LoyaltyUI', _id: string, optInModal?: (
      { __typename?: 'OptInModalContent' }
      & OptInModalFragment
    ) | null, optInModalError?: (
      { __typename?: 'OptInModalContent' }
      & OptInModalFragment
    ) | null, optInModalLoading?: (
      { __typename?: 'OptInModalLoading' }
      & OptInModalLoadingFragment
    ) | null } | null };

export type FeatureLoyaltyShortCodeConfirmationModalQueryVariables = Exact<{
  featureLoyaltyUIId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyShortCodeConfirmationModalQuery = { __typename?: 'Query', LoyaltyUI?: { __typename?: 'LoyaltyUI', _id: string, shortCodeConfirmationModalContent?: (
      { __typename?: 'ShortCodeConfirmationModalContent' }
      & ShortCodeConfirmationModalFragment
    ) | null } | null };

export type FeatureLoyaltyShortCodePaymentErrorModalQueryVariables = Exact<{
  featureLoyaltyUIId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyShortCodePaymentErrorModalQuery = { __typename?: 'Query', LoyaltyUI?: { __typename?: 'LoyaltyUI', _id: string, shortCodePaymentErrorModalContent?: (
      { __typename?: 'ShortCodePaymentErrorModalContent' }
      & ShortCodePaymentErrorModalFragment
    ) | null } | null };

export type FeatureLoyaltyShortCodePaymentSuccessModalQueryVariables = Exact<{
  featureLoyaltyUIId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyShortCodePaymentSuccessModalQuery = { __typename?: 'Query', LoyaltyUI?: { __typename?: 'LoyaltyUI', _id: string, shortCodePaymentSuccessModalContent?: (
      { __typename?: 'ShortCodePaymentSuccessModalContent' }
      & ShortCodePaymentSuccessModalFragment
    ) | null } | null };

export type FeatureLoyaltyOverrideShortCodeModalContentQueryVariables = Exact<{
  featureLoyaltyUIId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyOverrideShortCodeModalContentQuery = { __typename?: 'Query', LoyaltyUI?: { __typename?: 'LoyaltyUI', _id: string, overrideShortCodeModalContent?: { __typename?: 'OverrideShortCodeModalContent', header?: (
        { __typename?: 'LocaleString' }
        & LocaleStringFragment
      ) | null, body?: (
        { __typename?: 'LocaleString' }
        & LocaleStringFragment
      ) | null, confirmButton?: (
        { __typename?: 'LocaleString' }
        & LocaleStringFragment
      ) | null, discardButton?: (
        { __typename?: 'LocaleString' }
        & LocaleStringFragment
      ) | null } | null } | null };

export type LoyaltyTextWidgetFragment = { __typename?: 'LoyaltyTextWidget', _key?: string | null, componentKey?: string | null, text?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null };

export type LoyaltyTitleWidgetFragment = { __typename?: 'LoyaltyTitleWidget', _key?: string | null, componentKey?: string | null, title?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null };

export type LoyaltyPaymentMethodWidgetFragment = { __typename?: 'LoyaltyPaymentMethodWidget', _key?: string | null, componentKey?: string | null, title?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null };

export type LoyaltyImageWidgetFragment = { __typename?: 'LoyaltyImageWidget', _key?: string | null, componentKey?: string | null, image?: (
    { __typename?: 'LocaleImage' }
    & LocaleImageFragment
  ) | null };

export type LoyaltyButtonWidgetFragment = { __typename?: 'LoyaltyButtonWidget', _key?: string | null, componentKey?: string | null, link?: (
    { __typename?: 'LinkWidget' }
    & LinkWidgetFragment
  ) | null };

export type LoyaltyButtonLinkTextWidgetFragment = { __typename?: 'LoyaltyButtonLinkTextWidget', _key?: string | null, componentKey?: string | null, type?: string | null, link?: (
    { __typename?: 'LinkWidget' }
    & LinkWidgetFragment
  ) | null };

export type LoyaltyButtonArrayWidgetFragment = { __typename?: 'LoyaltyButtonArrayWidget', _key?: string | null, componentKey?: string | null, buttons?: Array<(
    { __typename?: 'LoyaltyButtonLinkTextWidget' }
    & LoyaltyButtonLinkTextWidgetFragment
  )> | null };

export type LoyaltyCartWidgetFragment = { __typename?: 'LoyaltyCartWidget', _key?: string | null, componentKey?: string | null, loyaltyEmptyCartTileWidget?: (
    { __typename?: 'MarketingTileBasic' }
    & MarketingTileBasicFragment
  ) | null };

export type LoyaltyBasicCardWidgetFragment = { __typename?: 'LoyaltyBasicCardWidget', _key?: string | null, componentKey?: string | null, linkedCard?: (
    { __typename?: 'MarketingTileBasic' }
    & MarketingTileBasicFragment
  ) | null, unlinkedCard?: (
    { __typename?: 'MarketingTileBasic' }
    & MarketingTileBasicFragment
  ) | null };

export type LoyaltyShortCodeWidgetFragment = { __typename?: 'LoyaltyShortCodeWidget', _key?: string | null, componentKey?: string | null, defaultCode?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null, title?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null, alternativeTitle?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null, subtitle?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null };

export type LoyaltyQrCodeWidgetFragment = { __typename?: 'LoyaltyQRCodeWidget', _key?: string | null, componentKey?: string | null, title?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null, subtitle?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null, expirationMessage?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null, phoneNumberTextMessage?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null };

export type LoyaltyQrCodeLoyaltyIdWidgetFragment = { __typename?: 'LoyaltyQRCodeLoyaltyIdWidget', _key?: string | null, componentKey?: string | null, title?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null, subtitle?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null };

export type LoyaltyQrAndShortCodeModalContentFragment = { __typename?: 'LoyaltyQRAndShortCodeModalContent', _key?: string | null, title?: { __typename?: 'LocaleString', locale?: string | null } | null, details?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
    { __typename?: 'Image' }
    & ImageFragment
  ) | null, buttonCtaLabel?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type LoyaltyQrAndShortCodeWidgetFragment = { __typename?: 'LoyaltyQRAndShortCodeWidget', _key?: string | null, componentKey?: string | null, title?: { __typename?: 'LocaleString', locale?: string | null } | null, shortCodeText?: { __typename?: 'LocaleString', locale?: string | null } | null, shortCodeExpirationTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, shortCodeExpirationButtonCtaLabel?: { __typename?: 'LocaleString', locale?: string | null } | null, qrAndShortCodeHowToEarnModalContent?: (
    { __typename?: 'LoyaltyQRAndShortCodeModalContent' }
    & LoyaltyQrAndShortCodeModalContentFragment
  ) | null, qrAndShortCodeSuccessModalContent?: (
    { __typename?: 'LoyaltyQRAndShortCodeModalContent' }
    & LoyaltyQrAndShortCodeModalContentFragment
  ) | null, qrAndShortCodeErrorModalContent?: (
    { __typename?: 'LoyaltyQRAndShortCodeModalContent' }
    & LoyaltyQrAndShortCodeModalContentFragment
  ) | null };

export type FeatureLoyaltyInRestaurantRedemptionQueryVariables = Exact<{
  featureLoyaltyUIId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyInRestaurantRedemptionQuery = { __typename?: 'Query', LoyaltyUI?: { __typename?: 'LoyaltyUI', _id: string, loyaltyInRestaurantRedemption?: { __typename?: 'LoyaltyInRestaurantRedemption', topWidgets?: Array<(
        { __typename?: 'LoyaltyBasicCardWidget' }
        & LoyaltyBasicCardWidgetFragment
      ) | (
        { __typename?: 'LoyaltyButtonArrayWidget' }
        & LoyaltyButtonArrayWidgetFragment
      ) | (
        { __typename?: 'LoyaltyButtonWidget' }
        & LoyaltyButtonWidgetFragment
      ) | (
        { __typename?: 'LoyaltyCartWidget' }
        & LoyaltyCartWidgetFragment
      ) | (
        { __typename?: 'LoyaltyImageWidget' }
        & LoyaltyImageWidgetFragment
      ) | { __typename?: 'LoyaltyLegacyShortCodeWidget' } | { __typename?: 'LoyaltyMarketingTileGroupWidget', _key?: string | null, componentKey?: string | null, marketingTileGroup?: (
          { __typename?: 'MarketingTileGroup' }
          & MarketingTileGroupFragment
        ) | null } | (
        { __typename?: 'LoyaltyPaymentMethodWidget' }
        & LoyaltyPaymentMethodWidgetFragment
      ) | (
        { __typename?: 'LoyaltyQRAndShortCodeWidget' }
        & LoyaltyQrAndShortCodeWidgetFragment
      ) | (
        { __typename?: 'LoyaltyQRCodeLoyaltyIdWidget' }
        & LoyaltyQrCodeLoyaltyIdWidgetFragment
      ) | (
        { __typename?: 'LoyaltyQRCodeWidget' }
        & LoyaltyQrCodeWidgetFragment
      ) | { __typename?: 'LoyaltyQRScanButtonWidget' } | { __typename?: 'LoyaltyQRScanHeaderWidget' } | (
        { __typename?: 'LoyaltyShortCodeWidget' }
        & LoyaltyShortCodeWidgetFragment
      ) | (
        { __typename?: 'LoyaltyTextWidget' }
        & LoyaltyTextWidgetFragment
      ) | (
        { __typename?: 'LoyaltyTitleWidget' }
        & LoyaltyTitleWidgetFragment
      )> | null, bottomWidgets?: Array<{ __typename?: 'LoyaltyBasicCardWidget' } | (
        { __typename?: 'LoyaltyButtonArrayWidget' }
        & LoyaltyButtonArrayWidgetFragment
      ) | (
        { __typename?: 'LoyaltyButtonWidget' }
        & LoyaltyButtonWidgetFragment
      ) | (
        { __typename?: 'LoyaltyCartWidget' }
        & LoyaltyCartWidgetFragment
      ) | (
        { __typename?: 'LoyaltyImageWidget' }
        & LoyaltyImageWidgetFragment
      ) | { __typename?: 'LoyaltyLegacyShortCodeWidget' } | { __typename?: 'LoyaltyMarketingTileGroupWidget', _key?: string | null, componentKey?: string | null, marketingTileGroup?: (
          { __typename?: 'MarketingTileGroup' }
          & MarketingTileGroupFragment
        ) | null } | (
        { __typename?: 'LoyaltyPaymentMethodWidget' }
        & LoyaltyPaymentMethodWidgetFragment
      ) | (
        { __typename?: 'LoyaltyQRAndShortCodeWidget' }
        & LoyaltyQrAndShortCodeWidgetFragment
      ) | (
        { __typename?: 'LoyaltyQRCodeLoyaltyIdWidget' }
        & LoyaltyQrCodeLoyaltyIdWidgetFragment
      ) | (
        { __typename?: 'LoyaltyQRCodeWidget' }
        & LoyaltyQrCodeWidgetFragment
      ) | { __typename?: 'LoyaltyQRScanButtonWidget' } | { __typename?: 'LoyaltyQRScanHeaderWidget' } | (
        { __typename?: 'LoyaltyShortCodeWidget' }
        & LoyaltyShortCodeWidgetFragment
      ) | (
        { __typename?: 'LoyaltyTextWidget' }
        & LoyaltyTextWidgetFragment
      ) | (
        { __typename?: 'LoyaltyTitleWidget' }
        & LoyaltyTitleWidgetFragment
      )> | null } | null } | null };

export type FeatureLoyaltyMyCodeContentQueryVariables = Exact<{
  featureMyCodeId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyMyCodeContentQuery = { __typename?: 'Query', MyCode?: { __typename?: 'MyCode', _id: string, myCodeTitle?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, myCodeOtpHeading?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, myCodeOtpHeadingQrDisabled?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, myCodeOtpSubheading?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, myCodeOtpSubheadingQrDisabled?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, myCodeQrHeading?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, myCodeQrSubheading?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, myCodeLegalTerms?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null } | null };

export type GetRestaurantLoyaltyEnabledQueryVariables = Exact<{
  storeId: Scalars['ID']['input'];
}>;


export type GetRestaurantLoyaltyEnabledQuery = { __typename?: 'Query', Restaurant?: { __typename?: 'Restaurant', hasLoyalty?: boolean | null } | null };

export type ConfigQuestCardFragment = { __typename?: 'ConfigQuest', _id: string, loyaltyEngineId?: string | null, name?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null, image?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & MenuImageFragment
    ) | null } | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, moreInfo?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null };

export type SystemwideQuestCardFragment = { __typename?: 'SystemwideQuest', _id: string, loyaltyEngineId?: string | null, name?: (
    { __typename?: 'LocaleString' }
    & LocaleStringFragment
  ) | null, image?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & MenuImageFragment
    ) | null } | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, moreInfo?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null };

export type LoyaltyQuestsUiCardFragment = { __typename?: 'LoyaltyQuestsUI', _id: string, notEnrolledButton?: { __typename?: 'LocaleString', locale?: string | null } | null, enrolledButton?: { __typename?: 'LocaleString', locale?: string | null } | null, completedButton?: { __typename?: 'LocaleString', locale?: string | null } | null, completedDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, completedAndRedeemedBonusPointsDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, completedAndRedeemedDescription?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type SortedQuestListUiFragment = (
  { __typename?: 'LoyaltyQuestsUI', _id: string, sortedSystemwideQuests?: Array<(
    { __typename?: 'SystemwideQuest' }
    & SystemwideQuestCardFragment
  ) | null> | null }
  & LoyaltyQuestsUiCardFragment
);

export type LoyaltyQuestsUiDetailFragment = { __typename?: 'LoyaltyQuestsUI', _id: string, genericStepImage?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & MenuImageFragment
    ) | null } | null, genericStepText?: { __typename?: 'LocaleString', locale?: string | null } | null, bonusPointsIncentiveDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, bonusPointsIncentiveImage?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null };

export type QuestIncentiveOfferFragment = { __typename?: 'ConfigOffer', _id: string, loyaltyEngineId?: string | null, name?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, localizedImage?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & MenuImagesFragment
    ) | null } | null };

export type QuestIncentiveRewardFragment = { __typename?: 'ConfigReward', _id: string, name?: { __typename?: 'LocaleString', en?: string | null } | null, image?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null } | null };

export type SystemwideQuestDetailFragment = { __typename?: 'SystemwideQuest', _id: string, incentive?: { __typename?: 'QuestIncentive', offer?: (
      { __typename?: 'ConfigOffer' }
      & QuestIncentiveOfferFragment
    ) | null, reward?: (
      { __typename?: 'ConfigReward' }
      & QuestIncentiveRewardFragment
    ) | null } | null, bonusPointsIncentiveDescription?: { __typename?: 'LocaleString', localeRaw?: string | null } | null, bonusPointsIncentiveImage?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, completedAndRedeemedDescription?: { __typename?: 'LocaleString', localeRaw?: string | null } | null, completedAndRedeemedBonusPointsDescription?: { __typename?: 'LocaleString', localeRaw?: string | null } | null, completedAndRedeemedBonusPointChallengeDescription?: { __typename?: 'LocaleString', localeRaw?: string | null } | null, howToRedeem?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, moreInfo?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, questRules?: { __typename?: 'QuestRules', steps?: Array<{ __typename?: 'QuestRuleStep', title?: { __typename?: 'LocaleString', localeRaw?: string | null } | null, image?: { __typename?: 'LocaleImage', locale?: (
          { __typename?: 'Image' }
          & ImageFragment
        ) | null } | null, link?: { __typename?: 'LocaleString', localeRaw?: string | null } | null }> | null } | null };

export type QuestRequirementComboFragment = { __typename?: 'Combo', _id: string, _type: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, mainItem?: { __typename?: 'Item', _type: string, nutritionWithModifiers?: (
      { __typename?: 'Nutrition' }
      & NutritionFragment
    ) | null } | null, options?: Array<{ __typename?: 'ComboSlot', options?: Array<{ __typename?: 'ComboSlotOption', defaultAmount?: number | null, option?: { __typename?: 'Item', _type: string, nutritionWithModifiers?: (
          { __typename?: 'Nutrition' }
          & NutritionFragment
        ) | null } | null } | null> | null } | null> | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null };

export type QuestRequirementItemFragment = { __typename?: 'Item', _id: string, _type: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, nutritionWithModifiers?: (
    { __typename?: 'Nutrition' }
    & NutritionFragment
  ) | null, image?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null };

export type GetSortedQuestListUiQueryVariables = Exact<{
  featureLoyaltyQuestsUIId: Scalars['ID']['input'];
}>;


export type GetSortedQuestListUiQuery = { __typename?: 'Query', LoyaltyQuestsUI?: (
    { __typename?: 'LoyaltyQuestsUI' }
    & SortedQuestListUiFragment
  ) | null };

export type GetLoyaltyQuestUiCardQueryVariables = Exact<{
  featureLoyaltyQuestsUIId: Scalars['ID']['input'];
}>;


export type GetLoyaltyQuestUiCardQuery = { __typename?: 'Query', LoyaltyQuestsUI?: (
    { __typename?: 'LoyaltyQuestsUI' }
    & LoyaltyQuestsUiCardFragment
  ) | null };

export type GetLoyaltyQuestUiDetailQueryVariables = Exact<{
  featureLoyaltyQuestsUIId: Scalars['ID']['input'];
}>;


export type GetLoyaltyQuestUiDetailQuery = { __typename?: 'Query', LoyaltyQuestsUI?: (
    { __typename?: 'LoyaltyQuestsUI' }
    & LoyaltyQuestsUiDetailFragment
  ) | null };

export type GetLoyaltyQuestConfigUiQueryVariables = Exact<{
  configId: Scalars['ID']['input'];
}>;


export type GetLoyaltyQuestConfigUiQuery = { __typename?: 'Query', ConfigQuest?: (
    { __typename?: 'ConfigQuest' }
    & ConfigQuestCardFragment
  ) | null };

export type GetCmsQuestsCardByIdsQueryVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type GetCmsQuestsCardByIdsQuery = { __typename?: 'Query', allSystemwideQuests: Array<(
    { __typename?: 'SystemwideQuest' }
    & SystemwideQuestCardFragment
  )> };

export type GetCmsQuestDetailByIdQueryVariables = Exact<{
  swQuestId: Scalars['ID']['input'];
  requirementIds?: InputMaybe<Array<Scalars['String']['input']> | Scalars['String']['input']>;
}>;


export type GetCmsQuestDetailByIdQuery = { __typename?: 'Query', SystemwideQuest?: (
    { __typename?: 'SystemwideQuest' }
    & SystemwideQuestDetailFragment
  ) | null, allCombos: Array<(
    { __typename?: 'Combo' }
    & QuestRequirementComboFragment
  )>, allItems: Array<(
    { __typename?: 'Item' }
    & QuestRequirementItemFragment
  )> };

export type RewardFragment = { __typename?: 'Reward', _id: string, loyaltyEngineId?: string | null, incentiveNotInMenu?: boolean | null, mobileOrderOnly?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, moreInfo?: { __typename?: 'LocaleBlockContent', enRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, howToRedeem?: { __typename?: 'LocaleBlockContent', enRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, backgroundImage?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, image?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null } | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, incentives?: Array<{ __typename: 'Combo', _id: string, _type: string, mainItem?: { __typename?: 'Item', _id: string, _type: string, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null } | null, vendorConfigs?: (
      { __typename?: 'VendorConfigs' }
      & PlusFragment
    ) | null } | { __typename: 'Item', _id: string, _type: string, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null, vendorConfigs?: (
      { __typename?: 'VendorConfigs' }
      & PlusFragment
    ) | null } | { __typename: 'OfferDiscount', _id: string, _type: string, discountValue?: number | null, discountType?: string | null } | { __typename: 'Picker', _id: string, _type: string, options?: Array<{ __typename?: 'PickerOption', option?: { __typename: 'Combo', _id: string, _type: string, mainItem?: { __typename?: 'Item', _id: string, _type: string, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null } | null, vendorConfigs?: (
          { __typename?: 'VendorConfigs' }
          & PlusFragment
        ) | null } | { __typename: 'Item', _id: string, _type: string, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null, vendorConfigs?: (
          { __typename?: 'VendorConfigs' }
          & PlusFragment
        ) | null } | null } | null> | null } | null> | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null };

export type CmsConfigRewardFragment = { __typename?: 'ConfigReward', _id: string, loyaltyEngineId?: string | null, incentiveNotInMenu?: boolean | null, mobileOrderOnly?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, moreInfo?: { __typename?: 'LocaleBlockContent', enRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, howToRedeem?: { __typename?: 'LocaleBlockContent', enRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, backgroundImage?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, image?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null } | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, incentives?: Array<{ __typename: 'Combo', _id: string, _type: string, mainItem?: { __typename?: 'Item', _id: string, _type: string, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null } | null, vendorConfigs?: (
      { __typename?: 'VendorConfigs' }
      & PlusFragment
    ) | null } | { __typename: 'Item', _id: string, _type: string, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null, vendorConfigs?: (
      { __typename?: 'VendorConfigs' }
      & PlusFragment
    ) | null } | { __typename: 'OfferDiscount', _id: string, _type: string, discountValue?: number | null, discountType?: string | null } | { __typename: 'Picker', _id: string, _type: string, options?: Array<{ __typename?: 'PickerOption', option?: { __typename: 'Combo', _id: string, _type: string, mainItem?: { __typename?: 'Item', _id: string, _type: string, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null } | null } | { __typename: 'Item', _id: string, _type: string, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null } | null } | null> | null } | null> | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null };

export type RewardsSectionFragment = { __typename?: 'RewardsSection', _id: string, rewardsList?: Array<{ __typename?: 'RewardsSectionEntry', reward?: (
      { __typename?: 'Reward' }
      & RewardFragment
    ) | null, category?: { __typename?: 'RewardCategory', label?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: { __typename?: 'LocaleImage', locale?: (
          { __typename?: 'Image' }
          & ImageFragment
        ) | null } | null } | null }> | null };

export type LoyaltyRewardsQueryVariables = Exact<{ [key: string]: never; }>;


export type LoyaltyRewardsQuery = { __typename?: 'Query', allRewards: Array<(
    { __typename?: 'Reward' }
    & RewardFragment
  )> };

export type LoyaltyRewardsByEngineIdQueryVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type LoyaltyRewardsByEngineIdQuery = { __typename?: 'Query', allRewards: Array<(
    { __typename?: 'Reward' }
    & RewardFragment
  )> };

export type CmsConfigRewardsQueryVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type CmsConfigRewardsQuery = { __typename?: 'Query', allConfigRewards: Array<(
    { __typename?: 'ConfigReward' }
    & CmsConfigRewardFragment
  )> };

export type LoyaltyFeaturedRewardsQueryVariables = Exact<{ [key: string]: never; }>;


export type LoyaltyFeaturedRewardsQuery = { __typename?: 'Query', allRewardsSections: Array<(
    { __typename?: 'RewardsSection' }
    & RewardsSectionFragment
  )> };

export type RewardsSectionQueryVariables = Exact<{
  rewardsSectionId: Scalars['ID']['input'];
}>;


export type RewardsSectionQuery = { __typename?: 'Query', RewardsSection?: (
    { __typename?: 'RewardsSection' }
    & RewardsSectionFragment
  ) | null };

export type FeatureLoyaltyFeaturedRewardsQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyFeaturedRewardsQuery = { __typename?: 'Query', LoyaltyUI?: { __typename?: 'LoyaltyUI', _id: string, featuredRewards?: (
      { __typename?: 'RewardsSection' }
      & RewardsSectionFragment
    ) | null } | null };

export type FeatureLoyaltyRewardListCategoriesQueryVariables = Exact<{
  featureLoyaltyRewardListCategoriesId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyRewardListCategoriesQuery = { __typename?: 'Query', RewardList?: { __typename?: 'RewardList', _id: string, rewardCategories?: Array<{ __typename?: 'RewardCategory', label?: { __typename?: 'LocaleString', en?: string | null } | null, image?: { __typename?: 'LocaleImage', locale?: (
          { __typename?: 'Image' }
          & ImageFragment
        ) | null } | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, rewards?: Array<{ __typename?: 'Reward', _id: string, loyaltyEngineId?: string | null } | null> | null } | null> | null } | null };

export type FeatureLoyaltyRewardListCategoriesOnlyQueryVariables = Exact<{
  featureLoyaltyRewardListCategoriesId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyRewardListCategoriesOnlyQuery = { __typename?: 'Query', RewardList?: { __typename?: 'RewardList', _id: string, rewardCategories?: Array<{ __typename?: 'RewardCategory', _id: string, label?: { __typename?: 'LocaleString', en?: string | null } | null } | null> | null } | null };

export type EmptyStateFragment = { __typename?: 'EmptyState', _id: string, headerText?: { __typename?: 'LocaleString', locale?: string | null } | null, logo?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & ImagesFragment
    ) | null } | null, backgroundImage?: { __typename?: 'ImageBackground', image?: (
      { __typename?: 'Image' }
      & RefFragment
    ) | null } | null, marketingTileList?: (
    { __typename?: 'MarketingTileList' }
    & MarketingTileListFragment
  ) | null, image?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & ImagesFragment
    ) | null } | null, title?: { __typename?: 'LocaleString', locale?: string | null } | null, subtitle?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, buttonAction?: { __typename?: 'CallToAction', route?: string | null, actionText?: { __typename?: 'LocaleString', locale?: string | null } | null, actionUrl?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, terms?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null };

export type NotificationDetailsFragment = { __typename?: 'NotificationDetails', enabled?: boolean | null, title?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null } | null, path?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type FeatureLoyaltyUiQueryVariables = Exact<{
  featureLoyaltyUIId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyUiQuery = { __typename?: 'Query', LoyaltyUI?: { __typename?: 'LoyaltyUI', _id: string, rewardsLogo?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, rewardsLogoInverted?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, rewardsLearnMoreIcon?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null } | null };

export type FeatureLoyaltyBackgroundQueryVariables = Exact<{
  featureLoyaltyUIId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyBackgroundQuery = { __typename?: 'Query', LoyaltyUI?: { __typename?: 'LoyaltyUI', _id: string, imageBackground?: { __typename?: 'ImageBackground', image?: (
        { __typename?: 'Image' }
        & RefFragment
      ) | null } | null } | null };

export type FeatureLoyaltyHowItWorksQueryVariables = Exact<{
  featureLoyaltyHowItWorksId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyHowItWorksQuery = { __typename?: 'Query', FeatureLoyaltyHowItWorks?: { __typename?: 'FeatureLoyaltyHowItWorks', _id: string, pageTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, callToAction?: { __typename?: 'LocaleString', locale?: string | null } | null, howItWorksSteps?: Array<{ __typename?: 'HowItWorksStep', _key?: string | null, stepTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, stepDescription?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, stepImage?: { __typename?: 'LocaleImage', locale?: (
          { __typename?: 'Image' }
          & ImageFragment
        ) | null } | null }> | null } | null };

export type FeatureLoyaltyUiNoRewardQueryVariables = Exact<{
  featureLoyaltyUIId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyUiNoRewardQuery = { __typename?: 'Query', LoyaltyUI?: { __typename?: 'LoyaltyUI', _id: string, noRewardPoints?: (
      { __typename?: 'EmptyState' }
      & EmptyStateFragment
    ) | null } | null };

export type FeatureLoyaltyUiNotEnrolledQueryVariables = Exact<{
  featureLoyaltyUIId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyUiNotEnrolledQuery = { __typename?: 'Query', LoyaltyUI?: { __typename?: 'LoyaltyUI', _id: string, notEnrolledState?: (
      { __typename?: 'EmptyState' }
      & EmptyStateFragment
    ) | null, notEnrolledStateMobile?: (
      { __typename?: 'EmptyState' }
      & EmptyStateFragment
    ) | null } | null };

export type FeatureLoyaltyNotAvailableAtDeliveryModeQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyNotAvailableAtDeliveryModeQuery = { __typename?: 'Query', LoyaltyUI?: { __typename?: 'LoyaltyUI', _id: string, loyaltyNotAvailableAtDeliveryMode?: { __typename?: 'LoyaltyNotAvailable', image?: { __typename?: 'LocaleImages', locale?: (
          { __typename?: 'Images' }
          & ImagesFragment
        ) | null } | null, title?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null, firstButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null, firstRedirectPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | null } | null };

export type FeatureLoyaltyNotAvailableAtThisRestaurantQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyNotAvailableAtThisRestaurantQuery = { __typename?: 'Query', LoyaltyUI?: { __typename?: 'LoyaltyUI', _id: string, loyaltyNotAvailableAtThisRestaurant?: { __typename?: 'LoyaltyNotAvailable', image?: { __typename?: 'LocaleImages', locale?: (
          { __typename?: 'Images' }
          & ImagesFragment
        ) | null } | null, title?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null, firstButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null, firstRedirectPath?: { __typename?: 'LocaleString', locale?: string | null } | null, secondButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null, secondRedirectPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | null } | null };

export type FeatureLoyaltyDashboardQueryVariables = Exact<{
  featureLoyaltyUIId: Scalars['ID']['input'];
}>;


export type FeatureLoyaltyDashboardQuery = { __typename?: 'Query', LoyaltyUI?: { __typename?: 'LoyaltyUI', _id: string, loyaltyDashboard?: { __typename?: 'LoyaltyDashboard', widgets?: Array<{ __typename: 'FeaturedRewardsCarouselWidget', _key?: string | null, componentKey?: string | null, label?: { __typename?: 'LocaleString', en?: string | null } | null, rewards?: Array<{ __typename?: 'Reward', _id: string, loyaltyEngineId?: string | null } | null> | null } | { __typename: 'LoyaltyDoubleButtonWidget', _key?: string | null, componentKey?: string | null, leftButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null, leftButtonPath?: { __typename?: 'LocaleString', locale?: string | null } | null, rightButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null, rightButtonPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | { __typename: 'LoyaltyGreetingWidget', _key?: string | null, componentKey?: string | null } | { __typename: 'LoyaltyHistoryWidget', _key?: string | null, componentKey?: string | null } | { __typename: 'LoyaltyLinkWidget', _key?: string | null, componentKey?: string | null, links?: Array<{ __typename?: 'LoyaltyLink', _key?: string | null, text?: { __typename?: 'LocaleString', en?: string | null } | null, link?: { __typename?: 'LocaleString', en?: string | null } | null }> | null } | { __typename: 'LoyaltyLogoWidget', _key?: string | null, componentKey?: string | null } | { __typename: 'LoyaltyMarketingTileGroupWidget', _key?: string | null, componentKey?: string | null, disclaimer?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, marketingTileGroup?: (
          { __typename?: 'MarketingTileGroup' }
          & MarketingTileGroupFragment
        ) | null, title?: { __typename?: 'LocaleString', locale?: string | null } | null } | { __typename: 'LoyaltyNotificationsWidget', _key?: string | null, componentKey?: string | null, title?: { __typename?: 'LocaleString', locale?: string | null } | null, notifications?: Array<{ __typename?: 'Reward', loyaltyEngineId?: string | null, notificationDetails?: (
            { __typename?: 'NotificationDetails' }
            & NotificationDetailsFragment
          ) | null } | { __typename?: 'SystemwideOffer', loyaltyEngineId?: string | null, redemptionType?: string | null, notificationDetails?: (
            { __typename?: 'NotificationDetails' }
            & NotificationDetailsFragment
          ) | null } | { __typename?: 'SystemwidePromotion', loyaltyEngineId?: string | null, notificationDetails?: (
            { __typename?: 'NotificationDetails' }
            & NotificationDetailsFragment
          ) | null } | null> | null } | { __typename: 'LoyaltyPointsAndRewardsWidget', _key?: string | null, componentKey?: string | null } | { __typename: 'LoyaltyPointsMeterWidget', _key?: string | null, componentKey?: string | null, imageBackground?: { __typename?: 'ImageBackground', image?: (
            { __typename?: 'Image' }
            & ImageFragment
          ) | null } | null, ctaButton?: { __typename?: 'ButtonLink', buttonPath?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonText?: { __typename?: 'LocaleString', locale?: string | null } | null } | null } | { __typename: 'LoyaltyQuestsTileWidget', _key?: string | null, componentKey?: string | null } | { __typename: 'LoyaltyQuestsWidget' } | { __typename: 'LoyaltyTiersWidget', _key?: string | null, componentKey?: string | null, sortByPointValue?: boolean | null, title?: { __typename?: 'LocaleString', locale?: string | null } | null } | { __typename: 'RewardsListWidget', _key?: string | null, componentKey?: string | null }> | null } | null } | null };

export type SingleLoyaltyContentQueryVariables = Exact<{ [key: string]: never; }>;


export type SingleLoyaltyContentQuery = { __typename?: 'Query', allLoyaltyContents: Array<{ __typename?: 'LoyaltyContent', _id: string }> };

export type BirthdayLegalTextQueryVariables = Exact<{
  loyaltyContentId: Scalars['ID']['input'];
}>;


export type BirthdayLegalTextQuery = { __typename?: 'Query', LoyaltyContent?: { __typename?: 'LoyaltyContent', birthdayLegalText?: { __typename?: 'LocaleString', locale?: string | null } | null } | null };

export type ActiveCampaignFragment = { __typename?: 'FeatureAuthCampaign', campaignId?: string | null, shouldDisplayExtraFields?: boolean | null, campaignImage?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null } | null, campaignImageAltText?: { __typename?: 'LocaleString', locale?: string | null } | null, campaingBackgroundColor?: (
    { __typename?: 'Color' }
    & ColorFragment
  ) | null, campaignText?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null };

export type GetFeatureExternalCampaignBySlugQueryVariables = Exact<{
  slug: Scalars['String']['input'];
}>;


export type GetFeatureExternalCampaignBySlugQuery = { __typename?: 'Query', allFeatureExternalCampaigns: Array<{ __typename?: 'FeatureExternalCampaign', _id: string, slug?: string | null, externalUrl?: string | null, vendor?: string | null, startDate?: string | null, endDate?: string | null, timezone?: string | null, displayInitialDismissButton?: boolean | null, title?: string | null, description?: string | null, seoHtml?: { __typename?: 'Code', code?: string | null } | null, loadingMessage?: { __typename?: 'LocaleString', locale?: string | null } | null, backgroundColor?: { __typename?: 'Color', hex?: string | null } | null }> };

export type MarketingCardFragment = { __typename?: 'MarketingCard', _id: string, hasCustomColors?: boolean | null, hasTerms?: boolean | null, daysOfWeek?: Array<string> | null, header?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & ImagesFragment
    ) | null } | null, callToAction?: { __typename?: 'CallToAction', route?: string | null, actionText?: { __typename?: 'LocaleString', locale?: string | null } | null, actionUrl?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, textColor?: (
    { __typename?: 'Color' }
    & ColorFragment
  ) | null, backgroundColor?: (
    { __typename?: 'Color' }
    & ColorFragment
  ) | null, buttonTextColor?: (
    { __typename?: 'Color' }
    & ColorFragment
  ) | null, buttonBackgroundColor?: (
    { __typename?: 'Color' }
    & ColorFragment
  ) | null, termsText?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, termsButton?: { __typename?: 'CallToAction', route?: string | null, actionText?: { __typename?: 'LocaleString', locale?: string | null } | null, actionUrl?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, timeRanges?: Array<{ __typename?: 'TimeRange', startTime?: string | null, endTime?: string | null }> | null };

export type MarketingCardGroupFragment = { __typename?: 'MarketingCardGroup', _id: string, Cards?: Array<(
    { __typename?: 'MarketingCard' }
    & MarketingCardFragment
  ) | null> | null };

export type MarketingCardGroupsQueryVariables = Exact<{
  where?: InputMaybe<MarketingCardGroupFilter>;
}>;


export type MarketingCardGroupsQuery = { __typename?: 'Query', allMarketingCardGroups: Array<(
    { __typename?: 'MarketingCardGroup' }
    & MarketingCardGroupFragment
  )> };

export type HomePageConfigurationFragment = { __typename?: 'HomePageConfiguration', components?: Array<{ __typename: 'Alert', _id: string } | { __typename: 'AppDownload', _id: string } | { __typename?: 'GoogleAdSlot' } | { __typename: 'LockedOffers', _id: string } | { __typename: 'MarketingCardGroup', _id: string } | { __typename: 'MarketingTileGroup', _id: string } | { __typename: 'OffersSection', _id: string } | { __typename: 'QuestsSection', _id: string } | { __typename: 'RewardsSection', _id: string } | { __typename: 'SimpleHomePage', _id: string } | { __typename?: 'Trending' } | null> | null };

export type SimpleHomePageFragment = { __typename?: 'SimpleHomePage', _id: string, mobileImageBackgroundColor?: string | null, imageLink?: string | null, daypart?: string | null, header?: { __typename?: 'LocaleString', locale?: string | null } | null, desktopImage?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null } | null, mobileImage?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null } | null, mobileImageLottie?: { __typename?: 'LocaleFile', locale?: { __typename?: 'File', asset?: { __typename?: 'SanityFileAsset', url?: string | null } | null } | null } | null, imageDisclaimerText?: { __typename?: 'LocaleString', locale?: string | null } | null, altImageText?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type AlertFrangmentFragment = { __typename?: 'Alert', _id: string, heading?: { __typename?: 'LocaleString', locale?: string | null } | null, body?: { __typename?: 'LocaleString', locale?: string | null } | null, learnMoreText?: { __typename?: 'LocaleString', locale?: string | null } | null, learnMoreUrl?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type AppDownloadFragment = { __typename?: 'AppDownload', _id: string, details?: { __typename?: 'AppDownloadDetails', iOSDownloadLink?: string | null, androidDownloadLink?: string | null, huaweiDownloadLink?: string | null, backgroundImage?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null, primaryImage?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, primaryImageDesktop?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, headerSuperText?: { __typename?: 'LocaleString', locale?: string | null } | null, header?: { __typename?: 'LocaleString', locale?: string | null } | null, copy?: { __typename?: 'LocaleString', locale?: string | null } | null, textDecorationLeft?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null, textDecorationRight?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null, submitButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null, iOSDownloadImage?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, androidDownloadImage?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, huaweiDownloadImage?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null } | null };

export type GoogleAdSlotFragment = { __typename?: 'GoogleAdSlot', _id: string, adUnitId?: string | null, adSlotSize?: string | null };

export type TrendingFragment = { __typename?: 'Trending', _id: string, promotions?: Array<{ __typename?: 'Combo', _id: string, _type: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
      { __typename?: 'Image' }
      & MenuImageFragment
    ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null } | { __typename?: 'ExternalLink', _key?: string | null, url?: string | null, type: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null, link?: { __typename?: 'LocaleString', locale?: string | null } | null } | { __typename?: 'Item', _id: string, _type: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
      { __typename?: 'Image' }
      & MenuImageFragment
    ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null } | { __typename?: 'Offer', _id: string, _type: string } | { __typename?: 'Picker', _id: string, _type: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
      { __typename?: 'Image' }
      & MenuImageFragment
    ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null } | { __typename?: 'Section', _id: string, _type: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null }> | null };

export type TabDetailContentFragment = { __typename?: 'TabDetailContent', title?: { __typename?: 'LocaleString', locale?: string | null } | null, body?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null } | null };

export type TitleAndBodyFragment = { __typename?: 'TitleAndBody', title?: { __typename?: 'LocaleString', locale?: string | null } | null, body?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type FeatureAppHomePageQueryVariables = Exact<{
  featureHomePageId: Scalars['ID']['input'];
  isUserAuthenticated: Scalars['Boolean']['input'];
}>;


export type FeatureAppHomePageQuery = { __typename?: 'Query', FeatureHomePage?: { __typename?: 'FeatureHomePage', unauthenticated?: (
      { __typename?: 'HomePageConfiguration' }
      & HomePageConfigurationFragment
    ) | null, authenticated?: (
      { __typename?: 'HomePageConfiguration' }
      & HomePageConfigurationFragment
    ) | null } | null };

export type FeatureWebHomePageQueryVariables = Exact<{
  featureHomePageId: Scalars['ID']['input'];
}>;


export type FeatureWebHomePageQuery = { __typename?: 'Query', FeatureHomePage?: { __typename?: 'FeatureHomePage', unauthenticated?: (
      { __typename?: 'HomePageConfiguration' }
      & HomePageConfigurationFragment
    ) | null, authenticated?: (
      { __typename?: 'HomePageConfiguration' }
      & HomePageConfigurationFragment
    ) | null } | null };

export type SimpleHomePagesQueryVariables = Exact<{
  where?: InputMaybe<SimpleHomePageFilter>;
}>;


export type SimpleHomePagesQuery = { __typename?: 'Query', allSimpleHomePages: Array<(
    { __typename?: 'SimpleHomePage' }
    & SimpleHomePageFragment
  )> };

export type SimpleHomePageQueryVariables = Exact<{
  simpleHomePageId: Scalars['ID']['input'];
}>;


export type SimpleHomePageQuery = { __typename?: 'Query', SimpleHomePage?: (
    { __typename?: 'SimpleHomePage' }
    & SimpleHomePageFragment
  ) | null };

export type AlertQueryVariables = Exact<{
  alertId: Scalars['ID']['input'];
}>;


export type AlertQuery = { __typename?: 'Query', Alert?: (
    { __typename?: 'Alert' }
    & AlertFrangmentFragment
  ) | null };

export type AppDownloadQueryVariables = Exact<{
  appDownloadId: Scalars['ID']['input'];
}>;


export type AppDownloadQuery = { __typename?: 'Query', AppDownload?: (
    { __typename?: 'AppDownload' }
    & AppDownloadFragment
  ) | null };

export type MarketingTileBasicFragment = { __typename?: 'MarketingTileBasic', _id: string, marketingBasicTileDescription?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, marketingBasicTileImage?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & ImagesFragment
    ) | null } | null, marketingBasicTileTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, link?: { __typename?: 'LocaleString', locale?: string | null } | null, linkLabel?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type MarketingTileListFragment = { __typename: 'MarketingTileList', _type: string, tiles?: Array<(
    { __typename?: 'MarketingTileBasic' }
    & MarketingTileBasicFragment
  ) | null> | null };

export type MarketingTileFragment = { __typename?: 'MarketingTile', _id: string, textAlignment?: string | null, buttonAlignment?: string | null, textColor?: string | null, lockedAspectRatio?: boolean | null, backgroundImage?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & ImagesFragment
    ) | null } | null, buttonAction?: { __typename?: 'CallToAction', route?: string | null, actionText?: { __typename?: 'LocaleString', locale?: string | null } | null, actionUrl?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, textBlock?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, termsText?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, termsButton?: { __typename?: 'CallToAction', actionText?: { __typename?: 'LocaleString', locale?: string | null } | null, actionUrl?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, ruleSet?: { __typename?: 'MarketingTileRuleSet', dayOfWeek?: { __typename?: 'Weekdays', monday?: boolean | null, tuesday?: boolean | null, wednesday?: boolean | null, thursday?: boolean | null, friday?: boolean | null, saturday?: boolean | null, sunday?: boolean | null } | null, betweenTimes?: { __typename?: 'TimeRange', startTime?: string | null, endTime?: string | null } | null } | null };

export type MarketingTileGroupFragment = { __typename?: 'MarketingTileGroup', _id: string, tiles?: Array<(
    { __typename?: 'MarketingTile' }
    & MarketingTileFragment
  ) | (
    { __typename?: 'MarketingTileBasic' }
    & MarketingTileBasicFragment
  ) | (
    { __typename?: 'MarketingTileList' }
    & MarketingTileListFragment
  ) | { __typename?: 'MarketingTilePair', left?: (
      { __typename?: 'MarketingTile' }
      & MarketingTileFragment
    ) | null, right?: (
      { __typename?: 'MarketingTile' }
      & MarketingTileFragment
    ) | null } | { __typename?: 'MarketingTileQuad', topLeftTile?: (
      { __typename?: 'MarketingTileBasic' }
      & MarketingTileBasicFragment
    ) | null, topRightTile?: (
      { __typename?: 'MarketingTileBasic' }
      & MarketingTileBasicFragment
    ) | null, bottomLeftTile?: (
      { __typename?: 'MarketingTileBasic' }
      & MarketingTileBasicFragment
    ) | null, bottomRightTile?: (
      { __typename?: 'MarketingTileBasic' }
      & MarketingTileBasicFragment
    ) | null }> | null };

export type MarketingTileGroupsQueryVariables = Exact<{
  where?: InputMaybe<MarketingTileGroupFilter>;
}>;


export type MarketingTileGroupsQuery = { __typename?: 'Query', allMarketingTileGroups: Array<(
    { __typename?: 'MarketingTileGroup' }
    & MarketingTileGroupFragment
  )> };

export type ItemOptionAvailabilityFragment = { __typename?: 'ItemOption', injectDefaultSelection?: boolean | null, options?: Array<{ __typename?: 'ItemOptionModifier', default?: boolean | null, vendorConfigs?: (
      { __typename?: 'VendorConfigs' }
      & PlusFragment
    ) | null, modifierMultiplier?: { __typename?: 'ModifierMultiplier', vendorConfigs?: (
        { __typename?: 'VendorConfigs' }
        & PlusFragment
      ) | null, modifier?: { __typename?: 'Modifier', vendorConfigs?: (
          { __typename?: 'VendorConfigs' }
          & PlusFragment
        ) | null } | null } | null } | null> | null };

export type ItemAvailabilityFragment = { __typename?: 'Item', hideCalories?: boolean | null, hideNutritionLegalDisclaimer?: boolean | null, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null, options?: Array<(
    { __typename?: 'ItemOption' }
    & ItemOptionAvailabilityFragment
  ) | null> | null };

export type ComboAvailabilityFragment = { __typename?: 'Combo', mainItem?: (
    { __typename?: 'Item' }
    & ItemAvailabilityFragment
  ) | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null, options?: Array<{ __typename?: 'ComboSlot', minAmount?: number | null, vendorConfigs?: (
      { __typename?: 'VendorConfigs' }
      & PlusFragment
    ) | null, options?: Array<{ __typename?: 'ComboSlotOption', maxAmount?: number | null, option?: (
        { __typename?: 'Item' }
        & ItemAvailabilityFragment
      ) | null } | null> | null } | null> | null };

export type PickerAvailabilityFragment = { __typename?: 'Picker', hideCalories?: boolean | null, hideNutritionLegalDisclaimer?: boolean | null, options?: Array<{ __typename?: 'PickerOption', option?: (
      { __typename?: 'Combo' }
      & ComboAvailabilityFragment
    ) | (
      { __typename?: 'Item' }
      & ItemAvailabilityFragment
    ) | null } | null> | null };

export type SectionAvailabilityFragment = { __typename?: 'Section', daypart?: Array<string> | null, isVizirasForBreakfastSection?: boolean | null, options?: Array<(
    { __typename?: 'Combo' }
    & ComboAvailabilityFragment
  ) | (
    { __typename?: 'Item' }
    & ItemAvailabilityFragment
  ) | (
    { __typename?: 'Picker' }
    & PickerAvailabilityFragment
  ) | { __typename?: 'Section', options?: Array<(
      { __typename?: 'Combo' }
      & ComboAvailabilityFragment
    ) | (
      { __typename?: 'Item' }
      & ItemAvailabilityFragment
    ) | (
      { __typename?: 'Picker' }
      & PickerAvailabilityFragment
    ) | { __typename?: 'Section', options?: Array<(
        { __typename?: 'Combo' }
        & ComboAvailabilityFragment
      ) | (
        { __typename?: 'Item' }
        & ItemAvailabilityFragment
      ) | (
        { __typename?: 'Picker' }
        & PickerAvailabilityFragment
      ) | { __typename?: 'Section' } | null> | null } | null> | null } | null> | null };

export type GetItemAvailabilityQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetItemAvailabilityQuery = { __typename?: 'Query', Item?: (
    { __typename?: 'Item' }
    & ItemAvailabilityFragment
  ) | null };

export type GetComboAvailabilityQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetComboAvailabilityQuery = { __typename?: 'Query', Combo?: (
    { __typename?: 'Combo' }
    & ComboAvailabilityFragment
  ) | null };

export type GetPickerAvailabilityQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetPickerAvailabilityQuery = { __typename?: 'Query', Picker?: (
    { __typename?: 'Picker' }
    & PickerAvailabilityFragment
  ) | null };

export type GetSectionAvailabilityQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetSectionAvailabilityQuery = { __typename?: 'Query', Section?: (
    { __typename?: 'Section' }
    & SectionAvailabilityFragment
  ) | null };

export type BaseComboFragment = { __typename?: 'Combo', _id: string, _type: string, uiPattern?: string | null, isOfferBenefit?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, menuObjectSettings?: { __typename?: 'MenuObjectSettings', limitPerOrder?: number | null } | null, contentOptions?: Array<(
    { __typename?: 'ContentOption' }
    & ContentOptionsFragment
  )> | null };

export type BaseComboSlotFragment = { __typename?: 'ComboSlot', _type: string, _id: string, uiPattern?: string | null, minAmount?: number | null, maxAmount?: number | null, respectMaximum?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, optionVisibilitySettings?: { __typename?: 'OptionVisibilitySettings', visibleOptions?: number | null, toggleButtonTextClosed?: { __typename?: 'LocaleString', locale?: string | null } | null, toggleButtonTextOpen?: { __typename?: 'LocaleString', locale?: string | null } | null } | null };

export type ComboSlotOptionFragment = { __typename?: 'ComboSlotOption', _key?: string | null, minAmount?: number | null, defaultAmount?: number | null, enableUpsellPricing?: boolean | null, showOnlyForTreatmentGroup?: boolean | null };

export type ComboSlotFragment = (
  { __typename?: 'ComboSlot', options?: Array<(
    { __typename?: 'ComboSlotOption', option?: (
      { __typename?: 'Item' }
      & ItemFragment
    ) | null }
    & ComboSlotOptionFragment
  ) | null> | null }
  & BaseComboSlotFragment
);

export type ComboFragment = (
  { __typename?: 'Combo', mainItem?: (
    { __typename?: 'Item' }
    & ItemFragment
  ) | null, options?: Array<(
    { __typename?: 'ComboSlot' }
    & ComboSlotFragment
  ) | null> | null }
  & BaseComboFragment
);

export type GetComboQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetComboQuery = { __typename?: 'Query', Combo?: (
    { __typename?: 'Combo' }
    & ComboFragment
  ) | null };

export type GetMenuComboByIdQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetMenuComboByIdQuery = { __typename?: 'Query', Combo?: (
    { __typename?: 'Combo' }
    & ComboFragment
  ) | null };

export type AddOnSectionOptionFragment = { __typename?: 'AddOnSectionOption', _key?: string | null, maxAmount?: number | null, option?: (
    { __typename?: 'Item' }
    & ItemFragment
    & ItemAvailabilityFragment
  ) | null };

export type AddOnSectionFragment = { __typename?: 'AddOnSection', _id: string, _key?: string | null, maxAmount?: number | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, options?: Array<(
    { __typename?: 'AddOnSectionOption' }
    & AddOnSectionOptionFragment
  ) | null> | null };

export type ItemUnavailableModalFragment = { __typename?: 'FeatureStaticMenu', itemUnavailableModal?: { __typename?: 'ItemUnavailableModal', _key?: string | null, _type: string, header?: { __typename?: 'LocaleString', locale?: string | null } | null, body?: { __typename?: 'LocaleString', locale?: string | null } | null, continue?: { __typename?: 'LocaleString', locale?: string | null } | null, selectNew?: { __typename?: 'LocaleString', locale?: string | null } | null, itemNotAvailableForDelivery?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null } | null };

export type FeatureMenuQueryVariables = Exact<{
  featureMenuId: Scalars['ID']['input'];
}>;


export type FeatureMenuQuery = { __typename?: 'Query', FeatureMenu?: { __typename?: 'FeatureMenu', _id: string, menuHeroImage?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, menuHeroText?: { __typename?: 'LocaleString', locale?: string | null } | null, dayParts?: Array<{ __typename?: 'DayPart', key?: string | null, endTime?: string | null, startTime?: string | null, weekDays?: { __typename?: 'Weekdays', monday?: boolean | null, tuesday?: boolean | null, wednesday?: boolean | null, thursday?: boolean | null, friday?: boolean | null, saturday?: boolean | null, sunday?: boolean | null } | null, displayName?: { __typename?: 'LocaleString', locale?: string | null } | null, icon?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null }> | null, defaultMenu?: { __typename?: 'Menu', _id: string } | null, upsellItemsAtCheckoutRestaurant?: Array<(
      { __typename?: 'Item', operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null }
      & ItemPlusFragment
    ) | null> | null, upsellItemsAtCheckoutDelivery?: Array<(
      { __typename?: 'Item', operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null }
      & ItemPlusFragment
    ) | null> | null, cartAddOnSections?: Array<(
      { __typename?: 'AddOnSection' }
      & AddOnSectionFragment
    ) | null> | null, variants?: Array<{ __typename?: 'MenuVariant', key?: { __typename?: 'Slug', current?: string | null } | null, menuVariantReference?: { __typename?: 'Menu', _id: string } | null }> | null } | null };

export type FeatureStaticMenuQueryVariables = Exact<{
  featureStaticMenuId: Scalars['ID']['input'];
}>;


export type FeatureStaticMenuQuery = { __typename?: 'Query', FeatureStaticMenu?: (
    { __typename?: 'FeatureStaticMenu' }
    & ItemUnavailableModalFragment
  ) | null };

export type NutritionFragment = { __typename?: 'Nutrition', calories?: number | null, fat?: number | null, saturatedFat?: number | null, transFat?: number | null, cholesterol?: number | null, sodium?: number | null, salt?: number | null, carbohydrates?: number | null, fiber?: number | null, sugar?: number | null, proteins?: number | null, weight?: number | null };

export type AllergensFragment = { __typename?: 'OpAllergen', milk?: number | null, eggs?: number | null, fish?: number | null, peanuts?: number | null, shellfish?: number | null, treeNuts?: number | null, soy?: number | null, wheat?: number | null, mustard?: number | null, sesame?: number | null, celery?: number | null, lupin?: number | null, gluten?: number | null, sulphurDioxide?: number | null };

export type IngredientsItemsFragment = { __typename?: 'Ingredients', ingredients?: Array<string> | null, ingredientsFrLocale?: Array<string> | null, ingredientImage?: (
    { __typename?: 'Image' }
    & ImageFragment
  ) | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type ContentOptionsFragment = { __typename?: 'ContentOption', name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, menuVariantReference?: { __typename?: 'Menu', _id: string } | null };

export type BaseItemFragment = { __typename?: 'Item', _id: string, _type: string, rewardEligible?: boolean | null, isDummyItem?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, nutrition?: (
    { __typename?: 'Nutrition' }
    & NutritionFragment
  ) | null, nutritionWithModifiers?: (
    { __typename?: 'Nutrition' }
    & NutritionFragment
  ) | null, allergens?: (
    { __typename?: 'OpAllergen' }
    & AllergensFragment
  ) | null, ingredients?: Array<(
    { __typename?: 'Ingredients' }
    & IngredientsItemsFragment
  )> | null, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null, productHierarchy?: { __typename?: 'ProductHierarchy', L1?: string | null, L2?: string | null, L3?: string | null, L4?: string | null, L5?: string | null } | null, menuObjectSettings?: { __typename?: 'MenuObjectSettings', limitPerOrder?: number | null } | null, contentOptions?: Array<(
    { __typename?: 'ContentOption' }
    & ContentOptionsFragment
  )> | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null };

export type BaseItemOptionFragment = { __typename?: 'ItemOption', _key?: string | null, componentStyle?: string | null, upsellModifier?: boolean | null, allowMultipleSelections?: boolean | null, displayModifierMultiplierName?: boolean | null, injectDefaultSelection?: boolean | null, singleChoiceOnly?: boolean | null, minAmount?: number | null, maxAmount?: number | null, type: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, displayGroup?: { __typename?: 'DisplayGroup', name?: { __typename?: 'LocaleString', locale?: string | null } | null } | null };

export type BaseItemOptionModifierFragment = { __typename?: 'ItemOptionModifier', _key?: string | null, default?: boolean | null, type: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, nutrition?: (
    { __typename?: 'Nutrition' }
    & NutritionFragment
  ) | null };

export type BaseModifierMultiplierFragment = { __typename?: 'ModifierMultiplier', multiplier?: number | null, prefix?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type BaseModifierFragment = { __typename?: 'Modifier', name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type ModifierFragment = (
  { __typename?: 'Modifier' }
  & BaseModifierFragment
);

export type ModifierMultiplierFragment = (
  { __typename?: 'ModifierMultiplier', modifier?: (
    { __typename?: 'Modifier' }
    & ModifierFragment
  ) | null }
  & BaseModifierMultiplierFragment
);

export type ItemOptionModifierFragment = (
  { __typename?: 'ItemOptionModifier', modifierMultiplier?: (
    { __typename?: 'ModifierMultiplier' }
    & ModifierMultiplierFragment
  ) | null }
  & BaseItemOptionModifierFragment
);

export type ItemOptionFragment = (
  { __typename?: 'ItemOption', options?: Array<(
    { __typename?: 'ItemOptionModifier' }
    & ItemOptionModifierFragment
  ) | null> | null }
  & BaseItemOptionFragment
);

export type ItemFragment = (
  { __typename?: 'Item', options?: Array<(
    { __typename?: 'ItemOption' }
    & ItemOptionFragment
  ) | null> | null }
  & BaseItemFragment
);

export type GetItemQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetItemQuery = { __typename?: 'Query', Item?: (
    { __typename?: 'Item' }
    & ItemFragment
  ) | null };

export type GetMenuItemByIdQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetMenuItemByIdQuery = { __typename?: 'Query', Item?: (
    { __typename?: 'Item' }
    & ItemFragment
  ) | null };

export type AllItemsQueryVariables = Exact<{
  where?: InputMaybe<ItemFilter>;
}>;


export type AllItemsQuery = { __typename?: 'Query', allItems: Array<(
    { __typename?: 'Item', description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null }
    & ItemFragment
    & ItemAvailabilityFragment
  )> };

export type GetItemImageQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetItemImageQuery = { __typename?: 'Query', Item?: { __typename?: 'Item', image?: { __typename?: 'Image', asset?: { __typename?: 'SanityImageAsset', _id: string } | null } | null } | null };

export type BasePickerFragment = { __typename?: 'Picker', _id: string, _type: string, uiPattern?: string | null, isOfferBenefit?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, pickerDefaults?: Array<{ __typename?: 'PickerDefault', _key?: string | null, pickerAspectValueIdentifier?: string | null, pickerAspect?: { __typename?: 'PickerAspect', _id: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null } | null }> | null, pickerAspects?: Array<{ __typename?: 'PickerAspect', _id: string, _type: string, uiPattern?: string | null, pickerAspectImagesOverride?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, pickerAspectOptions?: Array<{ __typename?: 'PickerAspectOption', identifier?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
        { __typename?: 'Image' }
        & MenuImageFragment
      ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null }> | null } | null> | null, pickerAspectItemOptionMappings?: Array<{ __typename?: 'PickerAspectItemOptionMapping', pickerAspect?: { __typename?: 'PickerAspect', _id: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, options?: Array<{ __typename?: 'PickerItemOptionReference', value?: string | null } | null> | null }> | null, image?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, channelExclusions?: { __typename?: 'ChannelExclusions', delivery?: boolean | null, pickup?: boolean | null } | null, contentOptions?: Array<(
    { __typename?: 'ContentOption' }
    & ContentOptionsFragment
  )> | null };

export type PickerOptionFragment = { __typename?: 'PickerOption', _key?: string | null, default?: boolean | null, type: string, pickerItemMappings?: Array<{ __typename?: 'PickerItemMapping', pickerAspectValueIdentifier?: string | null, pickerAspect?: { __typename?: 'PickerAspect', _id: string } | null }> | null };

export type PickerFragment = (
  { __typename?: 'Picker', options?: Array<(
    { __typename?: 'PickerOption', option?: (
      { __typename?: 'Combo' }
      & ComboFragment
    ) | (
      { __typename?: 'Item' }
      & ItemFragment
    ) | null }
    & PickerOptionFragment
  ) | null> | null }
  & BasePickerFragment
);

export type QuickConfigFragment = { __typename?: 'QuickConfig', name?: { __typename?: 'LocaleString', locale?: string | null } | null, rules?: Array<{ __typename?: 'QuickConfigRules', itemOptions?: Array<{ __typename?: 'QuickConfigOption', value?: string | null }> | null, modifier?: { __typename?: 'QuickConfigOption', value?: string | null } | null }> | null };

export type GetPickerQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetPickerQuery = { __typename?: 'Query', Picker?: (
    { __typename?: 'Picker' }
    & PickerFragment
  ) | null };

export type GetMenuPickerByIdQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetMenuPickerByIdQuery = { __typename?: 'Query', Picker?: (
    { __typename?: 'Picker' }
    & PickerFragment
  ) | null };

export type ModifierPlusFragment = (
  { __typename?: 'Modifier', vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null }
  & BaseModifierFragment
);

export type ModifierMultiplierPlusFragment = (
  { __typename?: 'ModifierMultiplier', modifier?: (
    { __typename?: 'Modifier' }
    & ModifierPlusFragment
  ) | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null }
  & BaseModifierMultiplierFragment
);

export type ItemOptionModifierPlusFragment = (
  { __typename?: 'ItemOptionModifier', modifierMultiplier?: (
    { __typename?: 'ModifierMultiplier' }
    & ModifierMultiplierPlusFragment
  ) | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null }
  & BaseItemOptionModifierFragment
);

export type ItemOptionPlusFragment = (
  { __typename?: 'ItemOption', options?: Array<(
    { __typename?: 'ItemOptionModifier' }
    & ItemOptionModifierPlusFragment
  ) | null> | null }
  & BaseItemOptionFragment
);

export type ItemPlusFragment = (
  { __typename?: 'Item', options?: Array<(
    { __typename?: 'ItemOption' }
    & ItemOptionPlusFragment
  ) | null> | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null }
  & BaseItemFragment
);

export type ComboSlotPlusFragment = (
  { __typename?: 'ComboSlot', options?: Array<(
    { __typename?: 'ComboSlotOption', option?: (
      { __typename?: 'Item' }
      & ItemPlusFragment
    ) | null }
    & ComboSlotOptionFragment
  ) | null> | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null }
  & BaseComboSlotFragment
);

export type ComboPlusFragment = (
  { __typename?: 'Combo', mainItem?: (
    { __typename?: 'Item' }
    & ItemPlusFragment
  ) | null, options?: Array<(
    { __typename?: 'ComboSlot' }
    & ComboSlotPlusFragment
  ) | null> | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null }
  & BaseComboFragment
);

export type PickerPlusFragment = (
  { __typename?: 'Picker', options?: Array<(
    { __typename?: 'PickerOption', option?: (
      { __typename?: 'Combo' }
      & ComboPlusFragment
    ) | (
      { __typename?: 'Item' }
      & ItemPlusFragment
    ) | null }
    & PickerOptionFragment
  ) | null> | null }
  & BasePickerFragment
);

export type GetItemPlusQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetItemPlusQuery = { __typename?: 'Query', Item?: (
    { __typename?: 'Item' }
    & ItemPlusFragment
  ) | null };

export type GetComboPlusQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetComboPlusQuery = { __typename?: 'Query', Combo?: (
    { __typename?: 'Combo' }
    & ComboPlusFragment
  ) | null };

export type GetPickerPlusQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetPickerPlusQuery = { __typename?: 'Query', Picker?: (
    { __typename?: 'Picker' }
    & PickerPlusFragment
  ) | null };

export type ProductCategoryFragment = { __typename?: 'ProductCategory', _id: string, hierarchyLevel?: number | null, ruleSetType: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null };

export type GetProductCategoryQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetProductCategoryQuery = { __typename?: 'Query', ProductCategory?: (
    { __typename?: 'ProductCategory' }
    & ProductCategoryFragment
  ) | null };

export type SectionFragment = { __typename?: 'Section', _id: string, _type: string, uiPattern?: string | null, redirectLink?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, carouselImage?: (
    { __typename?: 'Image' }
    & ImageFragment
  ) | null, carouselImageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, headerSuperText?: { __typename?: 'LocaleString', locale?: string | null } | null, headerText?: { __typename?: 'LocaleString', locale?: string | null } | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, options?: Array<(
    { __typename?: 'Combo' }
    & ComboFragment
  ) | (
    { __typename?: 'Item' }
    & ItemFragment
  ) | (
    { __typename?: 'Picker' }
    & PickerFragment
  ) | { __typename?: 'Section', _id: string, _type: string, uiPattern?: string | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, redirectLink?: { __typename?: 'LocaleString', locale?: string | null } | null, channelExclusions?: { __typename?: 'ChannelExclusions', delivery?: boolean | null, pickup?: boolean | null } | null, image?: (
      { __typename?: 'Image' }
      & MenuImageFragment
    ) | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, headerSuperText?: { __typename?: 'LocaleString', locale?: string | null } | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, options?: Array<(
      { __typename?: 'Combo' }
      & ComboFragment
    ) | (
      { __typename?: 'Item' }
      & ItemFragment
    ) | (
      { __typename?: 'Picker' }
      & PickerFragment
    ) | { __typename?: 'Section', _type: string, _id: string, uiPattern?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, options?: Array<(
        { __typename?: 'Combo' }
        & ComboFragment
      ) | (
        { __typename?: 'Item' }
        & ItemFragment
      ) | (
        { __typename?: 'Picker' }
        & PickerFragment
      ) | { __typename?: 'Section' } | null> | null } | null> | null } | null> | null, contentOptions?: Array<(
    { __typename?: 'ContentOption' }
    & ContentOptionsFragment
  )> | null };

export type ProductListSectionFragment = { __typename?: 'Section', _id: string, _type: string, daypart?: Array<string> | null, uiPattern?: string | null, isVizirasForBreakfastSection?: boolean | null, hiddenFromMainMenu?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, headerText?: { __typename?: 'LocaleString', locale?: string | null } | null, headerSuperText?: { __typename?: 'LocaleString', locale?: string | null } | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, carouselImage?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, options?: Array<{ __typename?: 'Combo', _id: string, _type: string, uiPattern?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
      { __typename?: 'Image' }
      & MenuImageFragment
    ) | null, contentOptions?: Array<(
      { __typename?: 'ContentOption' }
      & ContentOptionsFragment
    )> | null } | { __typename?: 'Item', _id: string, _type: string, hideCalories?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
      { __typename?: 'Image' }
      & MenuImageFragment
    ) | null, contentOptions?: Array<(
      { __typename?: 'ContentOption' }
      & ContentOptionsFragment
    )> | null } | { __typename?: 'Picker', _id: string, _type: string, uiPattern?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
      { __typename?: 'Image' }
      & MenuImageFragment
    ) | null, options?: Array<{ __typename?: 'PickerOption', option?: { __typename?: 'Combo', _id: string } | { __typename?: 'Item', _id: string } | null } | null> | null, contentOptions?: Array<(
      { __typename?: 'ContentOption' }
      & ContentOptionsFragment
    )> | null } | { __typename?: 'Section', _id: string, _type: string, hiddenFromMainMenu?: boolean | null, uiPattern?: string | null, daypart?: Array<string> | null, isVizirasForBreakfastSection?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
      { __typename?: 'Image' }
      & MenuImageFragment
    ) | null, headerText?: { __typename?: 'LocaleString', locale?: string | null } | null, headerSuperText?: { __typename?: 'LocaleString', locale?: string | null } | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, carouselImage?: (
      { __typename?: 'Image' }
      & MenuImageFragment
    ) | null, options?: Array<{ __typename?: 'Combo', _id: string, _type: string, uiPattern?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
        { __typename?: 'Image' }
        & MenuImageFragment
      ) | null, contentOptions?: Array<(
        { __typename?: 'ContentOption' }
        & ContentOptionsFragment
      )> | null } | { __typename?: 'Item', _id: string, _type: string, hideCalories?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
        { __typename?: 'Image' }
        & MenuImageFragment
      ) | null, contentOptions?: Array<(
        { __typename?: 'ContentOption' }
        & ContentOptionsFragment
      )> | null } | { __typename?: 'Picker', _id: string, _type: string, uiPattern?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
        { __typename?: 'Image' }
        & MenuImageFragment
      ) | null, options?: Array<{ __typename?: 'PickerOption', option?: { __typename?: 'Combo', _id: string } | { __typename?: 'Item', _id: string } | null } | null> | null, contentOptions?: Array<(
        { __typename?: 'ContentOption' }
        & ContentOptionsFragment
      )> | null } | { __typename?: 'Section' } | null> | null, contentOptions?: Array<(
      { __typename?: 'ContentOption' }
      & ContentOptionsFragment
    )> | null } | null> | null, contentOptions?: Array<(
    { __typename?: 'ContentOption' }
    & ContentOptionsFragment
  )> | null };

export type GetSectionQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetSectionQuery = { __typename?: 'Query', Section?: (
    { __typename?: 'Section' }
    & SectionFragment
  ) | null };

export type GetMenuSectionsQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetMenuSectionsQuery = { __typename?: 'Query', Menu?: { __typename?: 'Menu', _id: string, options?: Array<{ __typename?: 'Combo', _id: string, _type: string, uiPattern?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
        { __typename?: 'Image' }
        & MenuImageFragment
      ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, mainItem?: { __typename?: 'Item', operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null } | null, contentOptions?: Array<(
        { __typename?: 'ContentOption' }
        & ContentOptionsFragment
      )> | null } | { __typename?: 'Item', _id: string, _type: string, hideCalories?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
        { __typename?: 'Image' }
        & MenuImageFragment
      ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null, contentOptions?: Array<(
        { __typename?: 'ContentOption' }
        & ContentOptionsFragment
      )> | null } | { __typename?: 'Picker', _id: string, _type: string, uiPattern?: string | null, hideCalories?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
        { __typename?: 'Image' }
        & MenuImageFragment
      ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, channelExclusions?: { __typename?: 'ChannelExclusions', delivery?: boolean | null, pickup?: boolean | null } | null, options?: Array<{ __typename?: 'PickerOption', option?: { __typename?: 'Combo', _id: string, _type: string, mainItem?: { __typename?: 'Item', operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null } | null } | { __typename?: 'Item', _id: string, _type: string, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null } | null } | null> | null, contentOptions?: Array<(
        { __typename?: 'ContentOption' }
        & ContentOptionsFragment
      )> | null } | { __typename?: 'Section', _id: string, _type: string, uiPattern?: string | null, hiddenFromMainMenu?: boolean | null, daypart?: Array<string> | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
        { __typename?: 'Image' }
        & MenuImageFragment
      ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, carouselImage?: (
        { __typename?: 'Image' }
        & MenuImageFragment
      ) | null, carouselImageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, redirectLink?: { __typename?: 'LocaleString', locale?: string | null } | null, channelExclusions?: { __typename?: 'ChannelExclusions', delivery?: boolean | null, pickup?: boolean | null } | null, options?: Array<{ __typename?: 'Combo', _id: string, _type: string, uiPattern?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
          { __typename?: 'Image' }
          & MenuImageFragment
        ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, mainItem?: { __typename?: 'Item', operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null } | null, contentOptions?: Array<(
          { __typename?: 'ContentOption' }
          & ContentOptionsFragment
        )> | null } | { __typename?: 'Item', _id: string, _type: string, hideCalories?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
          { __typename?: 'Image' }
          & MenuImageFragment
        ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null, contentOptions?: Array<(
          { __typename?: 'ContentOption' }
          & ContentOptionsFragment
        )> | null } | { __typename?: 'Picker', _id: string, _type: string, uiPattern?: string | null, hideCalories?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
          { __typename?: 'Image' }
          & MenuImageFragment
        ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, channelExclusions?: { __typename?: 'ChannelExclusions', delivery?: boolean | null, pickup?: boolean | null } | null, options?: Array<{ __typename?: 'PickerOption', option?: { __typename?: 'Combo', _id: string, _type: string, mainItem?: { __typename?: 'Item', operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null } | null } | { __typename?: 'Item', _id: string, _type: string, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null } | null } | null> | null, contentOptions?: Array<(
          { __typename?: 'ContentOption' }
          & ContentOptionsFragment
        )> | null } | { __typename?: 'Section', _id: string, _type: string, uiPattern?: string | null, daypart?: Array<string> | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
          { __typename?: 'Image' }
          & MenuImageFragment
        ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, redirectLink?: { __typename?: 'LocaleString', locale?: string | null } | null, channelExclusions?: { __typename?: 'ChannelExclusions', delivery?: boolean | null, pickup?: boolean | null } | null, options?: Array<{ __typename?: 'Combo', _id: string, _type: string, uiPattern?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
            { __typename?: 'Image' }
            & MenuImageFragment
          ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, mainItem?: { __typename?: 'Item', operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null } | null, contentOptions?: Array<(
            { __typename?: 'ContentOption' }
            & ContentOptionsFragment
          )> | null } | { __typename?: 'Item', _id: string, _type: string, hideCalories?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
            { __typename?: 'Image' }
            & MenuImageFragment
          ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null, contentOptions?: Array<(
            { __typename?: 'ContentOption' }
            & ContentOptionsFragment
          )> | null } | { __typename?: 'Picker', _id: string, _type: string, uiPattern?: string | null, hideCalories?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
            { __typename?: 'Image' }
            & MenuImageFragment
          ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, channelExclusions?: { __typename?: 'ChannelExclusions', delivery?: boolean | null, pickup?: boolean | null } | null, options?: Array<{ __typename?: 'PickerOption', option?: { __typename?: 'Combo', _id: string, _type: string, mainItem?: { __typename?: 'Item', operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null } | null } | { __typename?: 'Item', _id: string, _type: string, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null } | null } | null> | null, contentOptions?: Array<(
            { __typename?: 'ContentOption' }
            & ContentOptionsFragment
          )> | null } | { __typename?: 'Section', _id: string, _type: string, uiPattern?: string | null, daypart?: Array<string> | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, image?: (
            { __typename?: 'Image' }
            & MenuImageFragment
          ) | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, redirectLink?: { __typename?: 'LocaleString', locale?: string | null } | null, channelExclusions?: { __typename?: 'ChannelExclusions', delivery?: boolean | null, pickup?: boolean | null } | null, contentOptions?: Array<(
            { __typename?: 'ContentOption' }
            & ContentOptionsFragment
          )> | null } | null> | null, contentOptions?: Array<(
          { __typename?: 'ContentOption' }
          & ContentOptionsFragment
        )> | null } | null> | null, contentOptions?: Array<(
        { __typename?: 'ContentOption' }
        & ContentOptionsFragment
      )> | null } | null> | null } | null };

export type NutritionExplorerItemFragment = { __typename?: 'Item', _id: string, _type: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
    { __typename?: 'Image' }
    & ImageFragment
  ) | null, options?: Array<{ __typename?: 'ItemOption', options?: Array<{ __typename?: 'ItemOptionModifier', default?: boolean | null, nutrition?: (
        { __typename?: 'Nutrition' }
        & NutritionFragment
      ) | null } | null> | null } | null> | null, nutrition?: (
    { __typename?: 'Nutrition' }
    & NutritionFragment
  ) | null, nutritionWithModifiers?: (
    { __typename?: 'Nutrition' }
    & NutritionFragment
  ) | null, allergens?: (
    { __typename?: 'OpAllergen' }
    & AllergensFragment
  ) | null, ingredients?: Array<(
    { __typename?: 'Ingredients' }
    & IngredientsItemsFragment
  )> | null };

export type NutritionExplorerComboFragment = { __typename?: 'Combo', _id: string, _type: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
    { __typename?: 'Image' }
    & ImageFragment
  ) | null, mainItem?: (
    { __typename?: 'Item' }
    & NutritionExplorerItemFragment
  ) | null };

export type NutritionExplorerPickerFragment = { __typename?: 'Picker', _id: string, _type: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: (
    { __typename?: 'Image' }
    & ImageFragment
  ) | null, pickerDefaults?: Array<{ __typename?: 'PickerDefault', pickerAspectValueIdentifier?: string | null, pickerAspect?: { __typename?: 'PickerAspect', _id: string } | null }> | null, pickerAspects?: Array<{ __typename?: 'PickerAspect', _id: string, _type: string, pickerAspectOptions?: Array<{ __typename?: 'PickerAspectOption', identifier?: string | null }> | null } | null> | null, pickerAspectItemOptionMappings?: Array<{ __typename?: 'PickerAspectItemOptionMapping', pickerAspect?: { __typename?: 'PickerAspect', _id: string } | null, options?: Array<{ __typename?: 'PickerItemOptionReference', value?: string | null } | null> | null }> | null, options?: Array<{ __typename?: 'PickerOption', pickerItemMappings?: Array<{ __typename?: 'PickerItemMapping', pickerAspectValueIdentifier?: string | null, pickerAspect?: { __typename?: 'PickerAspect', _id: string } | null }> | null, option?: (
      { __typename?: 'Combo' }
      & NutritionExplorerComboFragment
    ) | (
      { __typename?: 'Item' }
      & NutritionExplorerItemFragment
    ) | null } | null> | null };

export type NutritionExplorerSectionFragment = { __typename?: 'Section', _id: string, _type: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, carouselImage?: (
    { __typename?: 'Image' }
    & ImageFragment
  ) | null, image?: (
    { __typename?: 'Image' }
    & ImageFragment
  ) | null, options?: Array<(
    { __typename?: 'Combo' }
    & NutritionExplorerComboFragment
  ) | (
    { __typename?: 'Item' }
    & NutritionExplorerItemFragment
  ) | (
    { __typename?: 'Picker' }
    & NutritionExplorerPickerFragment
  ) | { __typename?: 'Section', _id: string, _type: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, options?: Array<{ __typename?: 'Combo' } | (
      { __typename?: 'Item' }
      & NutritionExplorerItemFragment
    ) | (
      { __typename?: 'Picker' }
      & NutritionExplorerPickerFragment
    ) | { __typename?: 'Section', _type: string, _id: string, options?: Array<{ __typename?: 'Combo' } | (
        { __typename?: 'Item' }
        & NutritionExplorerItemFragment
      ) | (
        { __typename?: 'Picker' }
        & NutritionExplorerPickerFragment
      ) | { __typename?: 'Section' } | null> | null } | null> | null } | null> | null };

export type NutritionExplorerMenuFragment = { __typename?: 'Menu', _id: string, _type: string, options?: Array<(
    { __typename?: 'Combo' }
    & NutritionExplorerComboFragment
  ) | (
    { __typename?: 'Item' }
    & NutritionExplorerItemFragment
  ) | (
    { __typename?: 'Picker' }
    & NutritionExplorerPickerFragment
  ) | (
    { __typename?: 'Section' }
    & NutritionExplorerSectionFragment
  ) | null> | null, pickerBackgroundImage?: (
    { __typename?: 'Image' }
    & ImageFragment
  ) | null };

export type ConditionAllergenFragment = { __typename?: 'ConditionAllergen', _type: string, allergenIdentifier?: string | null, comparisonOperator?: string | null, comparisonValue?: number | null };

export type ConditionNutritionFragment = { __typename?: 'ConditionNutrition', _type: string, nutritionIdentifier?: string | null, comparisonOperator?: string | null, comparisonValue?: number | null };

export type ConditionParentCategoryFragment = { __typename?: 'ConditionParentCategory', _type: string, parentCategory?: { __typename?: 'Picker', _id: string } | { __typename?: 'Section', _id: string } | null };

export type ConditionItemOneOfFragment = { __typename?: 'ConditionItemOneOf', _type: string, items?: Array<(
    { __typename?: 'Item' }
    & NutritionExplorerItemFragment
  ) | null> | null };

export type FilterFragment = { __typename?: 'Filter', _type: string, description?: { __typename?: 'LocaleString', locale?: string | null } | null, conditions?: Array<(
    { __typename?: 'ConditionAllergen' }
    & ConditionAllergenFragment
  ) | (
    { __typename?: 'ConditionItemOneOf' }
    & ConditionItemOneOfFragment
  ) | (
    { __typename?: 'ConditionNutrition' }
    & ConditionNutritionFragment
  ) | (
    { __typename?: 'ConditionParentCategory' }
    & ConditionParentCategoryFragment
  )> | null };

export type FilterGroupFragment = { __typename?: 'FilterGroup', _type: string, description?: { __typename?: 'LocaleString', locale?: string | null } | null, filters?: Array<(
    { __typename?: 'Filter' }
    & FilterFragment
  )> | null };

export type NutritionExplorerWidgetFragment = { __typename?: 'NutritionExplorerWidget', _key?: string | null, _type: string, menu?: (
    { __typename?: 'Menu' }
    & NutritionExplorerMenuFragment
  ) | null, viewMenuButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null, moreOptionsButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null, madLibFilterGroup?: (
    { __typename?: 'FilterGroup' }
    & FilterGroupFragment
  ) | null, modalFilterGroups?: Array<(
    { __typename?: 'FilterGroup' }
    & FilterGroupFragment
  )> | null, categoryWhitelist?: Array<{ __typename?: 'Picker', _id: string, _type: string } | { __typename?: 'Section', _id: string, _type: string } | null> | null };

export type StaticNutritionPageQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type StaticNutritionPageQuery = { __typename?: 'Query', StaticPage?: { __typename?: 'StaticPage', _id: string, title?: string | null, path?: { __typename?: 'Slug', _key?: string | null, _type: string, current?: string | null } | null, widgets?: Array<{ __typename?: 'AccordionWidget' } | { __typename?: 'AnchorLinksWidget' } | { __typename?: 'AnchorWidget' } | { __typename?: 'CallToActionWidget' } | { __typename?: 'FixedCallToActionWidget' } | { __typename?: 'HeaderWidget' } | { __typename?: 'ImageWidget' } | { __typename?: 'LocaleBlockTextWidget' } | { __typename?: 'MultiWidget' } | (
      { __typename?: 'NutritionExplorerWidget' }
      & NutritionExplorerWidgetFragment
    ) | { __typename?: 'PreviewWidget' } | { __typename?: 'RewardsCarouselWidget' } | { __typename?: 'VideoWidget' } | { __typename?: 'WebViewWidget' } | { __typename?: 'YoutubeWidget' }> | null } | null };

export type NutritionItemFragment = { __typename?: 'NutritionItem', _type: string, nutritionKey?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, unit?: { __typename?: 'LocaleString', locale?: string | null } | null, additionalItems?: Array<{ __typename?: 'NutritionItem', nutritionKey?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, unit?: { __typename?: 'LocaleString', locale?: string | null } | null }> | null };

export type NutritionItemGroupFragment = { __typename?: 'NutritionItemGroup', _key?: string | null, _type: string, mainItem?: (
    { __typename?: 'NutritionItem' }
    & NutritionItemFragment
  ) | null, lineItems?: Array<(
    { __typename?: 'NutritionItem' }
    & NutritionItemFragment
  )> | null };

export type NutritionTableFragment = { __typename?: 'NutritionTable', _key?: string | null, _type: string, title?: { __typename?: 'LocaleString', locale?: string | null } | null, items?: Array<(
    { __typename?: 'NutritionItem' }
    & NutritionItemFragment
  ) | (
    { __typename?: 'NutritionItemGroup' }
    & NutritionItemGroupFragment
  )> | null };

export type RoundingRulesFragment = { __typename?: 'RoundingRules', enabled?: boolean | null, decimalPlaces?: number | null, roundingType?: string | null };

export type FeatureNutritionQueryVariables = Exact<{
  featureNutritionId: Scalars['ID']['input'];
}>;


export type FeatureNutritionQuery = { __typename?: 'Query', FeatureNutrition?: { __typename?: 'FeatureNutrition', _id: string, nutritionTables?: Array<(
      { __typename?: 'NutritionTable' }
      & NutritionTableFragment
    )> | null, roundingRules?: (
      { __typename?: 'RoundingRules' }
      & RoundingRulesFragment
    ) | null } | null };

export type ItemOfferIncentiveFragment = { __typename?: 'Item', _id: string, _type: string, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null };

export type ComboOfferIncentiveFragment = { __typename?: 'Combo', _id: string, _type: string, isOfferBenefit?: boolean | null, options?: Array<{ __typename?: 'ComboSlot', minAmount?: number | null, options?: Array<{ __typename?: 'ComboSlotOption', maxAmount?: number | null, option?: { __typename?: 'Item', vendorConfigs?: (
          { __typename?: 'VendorConfigs' }
          & PlusFragment
        ) | null } | null } | null> | null, vendorConfigs?: (
      { __typename?: 'VendorConfigs' }
      & PlusFragment
    ) | null } | null> | null, mainItem?: (
    { __typename?: 'Item' }
    & ItemOfferIncentiveFragment
  ) | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null };

export type PickerOfferIncentiveFragment = { __typename?: 'Picker', _id: string, _type: string, isOfferBenefit?: boolean | null, pickerAspects?: Array<{ __typename?: 'PickerAspect', _id: string } | null> | null, options?: Array<{ __typename?: 'PickerOption', option?: (
      { __typename: 'Combo' }
      & ComboOfferIncentiveFragment
    ) | (
      { __typename: 'Item' }
      & ItemOfferIncentiveFragment
    ) | null } | null> | null };

export type ItemMetaFragment = { __typename?: 'Item', _id: string, _type: string, operationalItem?: { __typename?: 'OperationalItem', daypart?: Array<string> | null } | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null };

export type ComboMetaFragment = { __typename?: 'Combo', _id: string, _type: string, mainItem?: (
    { __typename?: 'Item' }
    & ItemMetaFragment
  ) | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null };

export type PickerMetaFragment = { __typename?: 'Picker', _id: string, _type: string, options?: Array<{ __typename?: 'PickerOption', option?: (
      { __typename?: 'Combo' }
      & ComboMetaFragment
    ) | (
      { __typename?: 'Item' }
      & ItemMetaFragment
    ) | null } | null> | null };

export type ActivateOfferMetaFragment = { __typename?: 'OfferActivation', _type: string };

export type DiscountOfferMetaFragment = { __typename?: 'OfferDiscount', discountValue?: number | null, discountType?: string | null, _type: string };

export type AllowRedemptionWithoutLoginFragment = { __typename?: 'AllowRedemptionWithoutLogin', ruleSetType: string };

export type BetweenDatesFragment = { __typename?: 'BetweenDates', endDate?: string | null, startDate?: string | null, ruleSetType: string };

export type BetweenTimesFragment = { __typename?: 'BetweenTimes', endTime?: string | null, startTime?: string | null, ruleSetType: string };

export type CartPropertyFragment = { __typename?: 'CartProperty', key?: string | null, negated?: boolean | null, operator?: string | null, value?: string | null, ruleSetType: string };

export type CoolDownFragment = { __typename?: 'CoolDown', minimumElapsedTimeSeconds?: number | null, ruleSetType: string };

export type DayOfWeekBandFragment = { __typename?: 'DayOfWeekBand', monday?: boolean | null, tuesday?: boolean | null, wednesday?: boolean | null, thursday?: boolean | null, friday?: boolean | null, saturday?: boolean | null, sunday?: boolean | null, ruleSetType: string };

export type FirstOrderOnlyFragment = { __typename?: 'FirstOrderOnly', ruleSetType: string };

export type LimitFragment = { __typename?: 'Limit', interval?: string | null, maximumRedemptions?: number | null, ruleSetType: string };

export type PaymentCardTypeFragment = { __typename?: 'PaymentCardType', cardType?: string | null, ruleSetType: string };

export type PurchaseFragment = { __typename?: 'Purchase', quantity?: number | null, sanityId?: string | null, ruleSetType: string, option?: (
    { __typename?: 'Combo' }
    & ComboMetaFragment
  ) | (
    { __typename?: 'Item' }
    & ItemMetaFragment
  ) | (
    { __typename?: 'Picker' }
    & PickerMetaFragment
  ) | (
    { __typename?: 'ProductCategory' }
    & ProductCategoryFragment
  ) | null };

export type RequiresAssignmentFragment = { __typename?: 'RequiresAssignment', ruleSetType: string };

export type RestaurantGroupRestrictionListFragment = { __typename?: 'RestaurantGroupRestrictions', ruleSetType: string, restaurantGroupRestrictionList?: Array<{ __typename?: 'RestaurantGroup', restaurants?: Array<{ __typename?: 'Restaurant', number?: string | null } | null> | null }> | null };

export type OrderHistoryFragment = { __typename?: 'OrderHistory', rangeType?: string | null, from?: string | null, to?: string | null, lastNSeconds?: number | null, isSequential?: boolean | null, ruleSetType: string, ruleSet?: Array<{ __typename?: 'And', ruleSetType: string, ruleSet?: Array<(
      { __typename?: 'AllowRedemptionWithoutLogin' }
      & AllowRedemptionWithoutLoginFragment
    ) | (
      { __typename?: 'BetweenDates' }
      & BetweenDatesFragment
    ) | (
      { __typename?: 'BetweenTimes' }
      & BetweenTimesFragment
    ) | { __typename?: 'CartContainsPlu' } | (
      { __typename?: 'CartProperty' }
      & CartPropertyFragment
    ) | { __typename?: 'CartRequirement' } | (
      { __typename?: 'CoolDown' }
      & CoolDownFragment
    ) | (
      { __typename?: 'DayOfWeekBand' }
      & DayOfWeekBandFragment
    ) | (
      { __typename?: 'FirstOrderOnly' }
      & FirstOrderOnlyFragment
    ) | (
      { __typename?: 'Limit' }
      & LimitFragment
    ) | (
      { __typename?: 'PaymentCardType' }
      & PaymentCardTypeFragment
    ) | (
      { __typename?: 'Purchase' }
      & PurchaseFragment
    ) | (
      { __typename?: 'RequiresAssignment' }
      & RequiresAssignmentFragment
    ) | (
      { __typename?: 'RestaurantGroupRestrictions' }
      & RestaurantGroupRestrictionListFragment
    )> | null } | (
    { __typename?: 'BetweenTimes' }
    & BetweenTimesFragment
  ) | { __typename?: 'CartContainsPlu' } | (
    { __typename?: 'CartProperty' }
    & CartPropertyFragment
  ) | (
    { __typename?: 'DayOfWeekBand' }
    & DayOfWeekBandFragment
  ) | { __typename?: 'Or', ruleSetType: string, ruleSet?: Array<(
      { __typename?: 'AllowRedemptionWithoutLogin' }
      & AllowRedemptionWithoutLoginFragment
    ) | (
      { __typename?: 'BetweenDates' }
      & BetweenDatesFragment
    ) | (
      { __typename?: 'BetweenTimes' }
      & BetweenTimesFragment
    ) | { __typename?: 'CartContainsPlu' } | (
      { __typename?: 'CartProperty' }
      & CartPropertyFragment
    ) | { __typename?: 'CartRequirement' } | (
      { __typename?: 'CoolDown' }
      & CoolDownFragment
    ) | (
      { __typename?: 'DayOfWeekBand' }
      & DayOfWeekBandFragment
    ) | (
      { __typename?: 'FirstOrderOnly' }
      & FirstOrderOnlyFragment
    ) | { __typename?: 'IsStackable' } | (
      { __typename?: 'Limit' }
      & LimitFragment
    ) | (
      { __typename?: 'PaymentCardType' }
      & PaymentCardTypeFragment
    ) | (
      { __typename?: 'Purchase' }
      & PurchaseFragment
    ) | (
      { __typename?: 'RequiresAssignment' }
      & RequiresAssignmentFragment
    ) | (
      { __typename?: 'RestaurantGroupRestrictions' }
      & RestaurantGroupRestrictionListFragment
    )> | null } | (
    { __typename?: 'PaymentCardType' }
    & PaymentCardTypeFragment
  ) | (
    { __typename?: 'Purchase' }
    & PurchaseFragment
  )> | null };

export type OffersFragment = { __typename?: 'Offer', _id: string, _type: string, daypart?: Array<string> | null, forSupport?: boolean | null, redemptionMethod?: string | null, offerPrice?: number | null, uiPattern?: string | null, shortCode?: string | null, name?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, headerSuperText?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, moreInfo?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, howToRedeem?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, backgroundImage?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, offerTags?: Array<{ __typename?: 'OfferTag', value?: string | null, _id: string } | null> | null, offerCTA?: { __typename?: 'CallToAction', route?: string | null, actionText?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, marketPrice?: { __typename?: 'Combo', vendorConfigs?: (
      { __typename?: 'VendorConfigs' }
      & PlusFragment
    ) | null } | { __typename?: 'Item', vendorConfigs?: (
      { __typename?: 'VendorConfigs' }
      & PlusFragment
    ) | null } | null, localizedImage?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & MenuImagesFragment
    ) | null } | null, option?: (
    { __typename?: 'Combo' }
    & ComboMetaFragment
  ) | (
    { __typename?: 'Item' }
    & ItemMetaFragment
  ) | (
    { __typename?: 'OfferActivation' }
    & ActivateOfferMetaFragment
  ) | (
    { __typename?: 'OfferDiscount' }
    & DiscountOfferMetaFragment
  ) | { __typename?: 'OfferItemDiscount' } | { __typename?: 'OfferLoyaltyAction' } | (
    { __typename?: 'Picker' }
    & PickerMetaFragment
  ) | null, lockedOffersPanel?: { __typename?: 'LockedOffersPanel', completedChallengeHeader?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, completedChallengeDescription?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null } | null, promoCodePanel?: { __typename?: 'PromoCodePanel', promoCodeLink?: string | null, promoCodeDescription?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, promoCodeLabel?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null } | null, ruleSet?: Array<(
    { __typename?: 'AllowRedemptionWithoutLogin' }
    & AllowRedemptionWithoutLoginFragment
  ) | { __typename?: 'And', ruleSetType: string, ruleSet?: Array<(
      { __typename?: 'AllowRedemptionWithoutLogin' }
      & AllowRedemptionWithoutLoginFragment
    ) | (
      { __typename?: 'BetweenDates' }
      & BetweenDatesFragment
    ) | (
      { __typename?: 'BetweenTimes' }
      & BetweenTimesFragment
    ) | { __typename?: 'CartContainsPlu' } | (
      { __typename?: 'CartProperty' }
      & CartPropertyFragment
    ) | { __typename?: 'CartRequirement' } | (
      { __typename?: 'CoolDown' }
      & CoolDownFragment
    ) | (
      { __typename?: 'DayOfWeekBand' }
      & DayOfWeekBandFragment
    ) | (
      { __typename?: 'FirstOrderOnly' }
      & FirstOrderOnlyFragment
    ) | (
      { __typename?: 'Limit' }
      & LimitFragment
    ) | (
      { __typename?: 'PaymentCardType' }
      & PaymentCardTypeFragment
    ) | (
      { __typename?: 'Purchase' }
      & PurchaseFragment
    ) | (
      { __typename?: 'RequiresAssignment' }
      & RequiresAssignmentFragment
    ) | (
      { __typename?: 'RestaurantGroupRestrictions' }
      & RestaurantGroupRestrictionListFragment
    )> | null } | (
    { __typename?: 'BetweenDates' }
    & BetweenDatesFragment
  ) | (
    { __typename?: 'BetweenTimes' }
    & BetweenTimesFragment
  ) | { __typename?: 'CartContainsPlu' } | (
    { __typename?: 'CartProperty' }
    & CartPropertyFragment
  ) | (
    { __typename?: 'CoolDown' }
    & CoolDownFragment
  ) | (
    { __typename?: 'DayOfWeekBand' }
    & DayOfWeekBandFragment
  ) | (
    { __typename?: 'FirstOrderOnly' }
    & FirstOrderOnlyFragment
  ) | (
    { __typename?: 'Limit' }
    & LimitFragment
  ) | { __typename?: 'Or', ruleSetType: string, ruleSet?: Array<(
      { __typename?: 'AllowRedemptionWithoutLogin' }
      & AllowRedemptionWithoutLoginFragment
    ) | (
      { __typename?: 'BetweenDates' }
      & BetweenDatesFragment
    ) | (
      { __typename?: 'BetweenTimes' }
      & BetweenTimesFragment
    ) | { __typename?: 'CartContainsPlu' } | (
      { __typename?: 'CartProperty' }
      & CartPropertyFragment
    ) | { __typename?: 'CartRequirement' } | (
      { __typename?: 'CoolDown' }
      & CoolDownFragment
    ) | (
      { __typename?: 'DayOfWeekBand' }
      & DayOfWeekBandFragment
    ) | (
      { __typename?: 'FirstOrderOnly' }
      & FirstOrderOnlyFragment
    ) | { __typename?: 'IsStackable' } | (
      { __typename?: 'Limit' }
      & LimitFragment
    ) | (
      { __typename?: 'PaymentCardType' }
      & PaymentCardTypeFragment
    ) | (
      { __typename?: 'Purchase' }
      & PurchaseFragment
    ) | (
      { __typename?: 'RequiresAssignment' }
      & RequiresAssignmentFragment
    ) | (
      { __typename?: 'RestaurantGroupRestrictions' }
      & RestaurantGroupRestrictionListFragment
    )> | null } | (
    { __typename?: 'OrderHistory' }
    & OrderHistoryFragment
  ) | (
    { __typename?: 'PaymentCardType' }
    & PaymentCardTypeFragment
  ) | (
    { __typename?: 'Purchase' }
    & PurchaseFragment
  ) | (
    { __typename?: 'RequiresAssignment' }
    & RequiresAssignmentFragment
  ) | (
    { __typename?: 'RestaurantGroupRestrictions' }
    & RestaurantGroupRestrictionListFragment
  )> | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null };

export type GetOfferByIdQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetOfferByIdQuery = { __typename?: 'Query', Offer?: (
    { __typename?: 'Offer' }
    & OffersFragment
  ) | null };

export type OffersPageMarketingTileFragment = { __typename?: 'OffersPageMarketingTile', displayPosition?: string | null, customPosition?: number | null, marketingTileReference?: (
    { __typename?: 'MarketingTile' }
    & MarketingTileFragment
  ) | null };

export type OffersSelectRestaurantCtaFragment = { __typename?: 'OffersBrowsingPanel', offersSelectRestaurantCta?: { __typename?: 'OffersSelectRestaurantCta', minimumNumberOfOffers?: number | null, title?: { __typename?: 'LocaleString', locale?: string | null } | null, body?: { __typename?: 'LocaleString', locale?: string | null } | null, ctaButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null, link?: { __typename?: 'LocaleString', locale?: string | null } | null } | null };

export type LoyaltyOffersUiLoggedInQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type LoyaltyOffersUiLoggedInQuery = { __typename?: 'Query', LoyaltyOffersUI?: { __typename?: 'LoyaltyOffersUI', _id: string, endOfOffersLoggedIn?: { __typename?: 'EndOfOffersLoggedIn', endOfOffersMessage?: { __typename?: 'LocaleString', locale?: string | null } | null, endOfOffersImage?: { __typename?: 'LocaleImage', locale?: (
          { __typename?: 'Image' }
          & ImageFragment
        ) | null } | null } | null } | null };

export type LoyaltyOffersUiLoggedOutQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type LoyaltyOffersUiLoggedOutQuery = { __typename?: 'Query', LoyaltyOffersUI?: { __typename?: 'LoyaltyOffersUI', _id: string, endOfOffersLoggedOut?: { __typename?: 'EndOfOffersLoggedOut', title?: { __typename?: 'LocaleString', locale?: string | null } | null, body?: { __typename?: 'LocaleString', locale?: string | null } | null, ctaButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null, link?: { __typename?: 'LocaleString', locale?: string | null } | null } | null } | null };

export type LoyaltyOffersUiCooldownContentQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type LoyaltyOffersUiCooldownContentQuery = { __typename?: 'Query', LoyaltyOffersUI?: { __typename?: 'LoyaltyOffersUI', _id: string, globalOfferCooldownContent?: { __typename?: 'GlobalOfferCooldownContent', title?: { __typename?: 'LocaleString', locale?: string | null } | null, image?: { __typename?: 'LocaleImage', locale?: (
          { __typename?: 'Image' }
          & ImageFragment
        ) | null } | null, description?: { __typename?: 'LocaleString', localeRaw?: string | null } | null, actionButton?: { __typename?: 'ButtonLink', buttonText?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, terms?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null } | null } | null };

export type LoyaltyOffersUiIncentiveNotAvailableQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type LoyaltyOffersUiIncentiveNotAvailableQuery = { __typename?: 'Query', LoyaltyOffersUI?: { __typename?: 'LoyaltyOffersUI', _id: string, offerNotAvailableModalContent?: { __typename?: 'IncentiveNotAvailableModalContent', image?: { __typename?: 'LocaleImages', locale?: (
          { __typename?: 'Images' }
          & ImagesFragment
        ) | null } | null, title?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null, primaryButton?: { __typename?: 'ButtonLink', buttonText?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, secondaryButton?: { __typename?: 'ButtonLink', buttonText?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | null } | null, rewardNotAvailableModalContent?: { __typename?: 'IncentiveNotAvailableModalContent', image?: { __typename?: 'LocaleImages', locale?: (
          { __typename?: 'Images' }
          & ImagesFragment
        ) | null } | null, title?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null, primaryButton?: { __typename?: 'ButtonLink', buttonText?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, secondaryButton?: { __typename?: 'ButtonLink', buttonText?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | null } | null } | null };

export type PlaceholderFieldFragment = { __typename?: 'PlaceholderField', _id: string, formatter?: string | null, path?: string | null, fieldId?: string | null };

export type PlaceholderFieldsQueryVariables = Exact<{ [key: string]: never; }>;


export type PlaceholderFieldsQuery = { __typename?: 'Query', allPlaceholderFields: Array<(
    { __typename?: 'PlaceholderField' }
    & PlaceholderFieldFragment
  )> };

export type FeatureEarningCalculationQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type FeatureEarningCalculationQuery = { __typename?: 'Query', EarningCalculation?: { __typename?: 'EarningCalculation', _id: string, offerRedemptionCooldownPeriod?: number | null } | null };

export type ConfigOfferFragment = { __typename?: 'ConfigOffer', _id: string, _type: string, loyaltyEngineId?: string | null, shortCode?: string | null, mobileOrderOnly?: boolean | null, daypart?: Array<string> | null, redemptionType?: string | null, offerPrice?: number | null, uiPattern?: string | null, name?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, moreInfo?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, howToRedeem?: { __typename?: 'LocaleBlockContent', enRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, backgroundImage?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, marketPrice?: { __typename?: 'Combo', _id: string, _type: string, vendorConfigs?: (
      { __typename?: 'VendorConfigs' }
      & PlusFragment
    ) | null } | { __typename?: 'Item', _id: string, _type: string, vendorConfigs?: (
      { __typename?: 'VendorConfigs' }
      & PlusFragment
    ) | null } | null, localizedImage?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & MenuImagesFragment
    ) | null } | null, lockedOffersPanel?: { __typename?: 'LockedOffersPanel', completedChallengeHeader?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, completedChallengeDescription?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null } | null, promoCodePanel?: { __typename?: 'PromoCodePanel', promoCodeLink?: string | null, promoCodeDescription?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, promoCodeLabel?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null } | null, incentives?: Array<(
    { __typename: 'Combo' }
    & ComboOfferIncentiveFragment
  ) | (
    { __typename: 'Item' }
    & ItemOfferIncentiveFragment
  ) | { __typename: 'OfferActivation', _id: string, _type: string } | { __typename: 'OfferDiscount', _id: string, _type: string, discountValue?: number | null, discountType?: string | null } | (
    { __typename: 'Picker' }
    & PickerOfferIncentiveFragment
  ) | { __typename: 'SwapMapping', _type: string } | null> | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null };

export type SystemwideOffersFragment = { __typename?: 'SystemwideOffer', _id: string, _type: string, loyaltyEngineId?: string | null, shortCode?: string | null, mobileOrderOnly?: boolean | null, daypart?: Array<string> | null, redemptionType?: string | null, offerPrice?: number | null, uiPattern?: string | null, name?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, moreInfo?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, howToRedeem?: { __typename?: 'LocaleBlockContent', enRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, backgroundImage?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, marketPrice?: { __typename?: 'Combo', _id: string, _type: string, vendorConfigs?: (
      { __typename?: 'VendorConfigs' }
      & PlusFragment
    ) | null } | { __typename?: 'Item', _id: string, _type: string, vendorConfigs?: (
      { __typename?: 'VendorConfigs' }
      & PlusFragment
    ) | null } | null, localizedImage?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & MenuImagesFragment
    ) | null } | null, lockedOffersPanel?: { __typename?: 'LockedOffersPanel', completedChallengeHeader?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, completedChallengeDescription?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null } | null, promoCodePanel?: { __typename?: 'PromoCodePanel', promoCodeLink?: string | null, promoCodeDescription?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, promoCodeLabel?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null } | null, incentives?: Array<(
    { __typename: 'Combo' }
    & ComboOfferIncentiveFragment
  ) | (
    { __typename: 'Item' }
    & ItemOfferIncentiveFragment
  ) | { __typename: 'OfferActivation', _id: string, _type: string } | { __typename: 'OfferDiscount', _id: string, _type: string, discountValue?: number | null, discountType?: string | null } | (
    { __typename: 'Picker' }
    & PickerOfferIncentiveFragment
  ) | { __typename: 'SwapMapping', _type: string } | null> | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null };

export type OfferGroupFragment = { __typename?: 'OfferGroup', _id: string, _type: string, loyaltyEngineId?: string | null, canOnlyChooseOne?: boolean | null, name?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, localizedImage?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & MenuImagesFragment
    ) | null } | null, offers?: Array<(
    { __typename: 'SystemwideOffer' }
    & SystemwideOffersFragment
  ) | null> | null };

export type LoyaltyOfferTemplateFragment = { __typename?: 'OfferTemplate', _id: string, _type: string, loyaltyEngineId?: string | null, name?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, backgroundImage?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null, localizedImage?: { __typename?: 'LocaleImages', locale?: (
      { __typename?: 'Images' }
      & MenuImagesFragment
    ) | null } | null };

export type SystemwideTierGroupFragment = { __typename?: 'SystemwideTierGroup', _id: string, _type: string, discount_rate?: number | null, min_discount_rate?: number | null, max_discount_rate?: number | null, tierGroupName?: string | null, menu_items?: Array<(
    { __typename: 'Combo' }
    & ComboPlusFragment
  ) | (
    { __typename: 'Item' }
    & ItemFragment
  ) | null> | null, offers?: Array<{ __typename: 'OfferGroup' } | (
    { __typename: 'SystemwideOffer' }
    & SystemwideOffersFragment
  ) | { __typename: 'SystemwideTierGroup' } | null> | null, legacyOffers?: Array<{ __typename: 'SystemwideOffer', _id: string } | null> | null };

export type FeatureLoyaltyOffersQueryVariables = Exact<{ [key: string]: never; }>;


export type FeatureLoyaltyOffersQuery = { __typename?: 'Query', allSystemwideOffers: Array<(
    { __typename?: 'SystemwideOffer' }
    & SystemwideOffersFragment
  )> };

export type LoyaltySystemwideOffersByEngineIdQueryVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type LoyaltySystemwideOffersByEngineIdQuery = { __typename?: 'Query', allSystemwideOffers: Array<(
    { __typename?: 'SystemwideOffer' }
    & SystemwideOffersFragment
  )> };

export type LoyaltySystemwideOffersByIdsQueryVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type LoyaltySystemwideOffersByIdsQuery = { __typename?: 'Query', allSystemwideOffers: Array<(
    { __typename?: 'SystemwideOffer' }
    & SystemwideOffersFragment
  )> };

export type FeatureLoyaltyOfferGroupsQueryVariables = Exact<{ [key: string]: never; }>;


export type FeatureLoyaltyOfferGroupsQuery = { __typename?: 'Query', allOfferGroups: Array<(
    { __typename?: 'OfferGroup' }
    & OfferGroupFragment
  )> };

export type LoyaltyOfferGroupsByIdsQueryVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type LoyaltyOfferGroupsByIdsQuery = { __typename?: 'Query', allOfferGroups: Array<(
    { __typename?: 'OfferGroup' }
    & OfferGroupFragment
  )> };

export type FeatureSortedLoyaltyOfferGroupsQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type FeatureSortedLoyaltyOfferGroupsQuery = { __typename?: 'Query', LoyaltyOffersUI?: { __typename?: 'LoyaltyOffersUI', _id: string, sortedSystemwideOfferGroups?: Array<(
      { __typename?: 'OfferGroup' }
      & OfferGroupFragment
    ) | null> | null } | null };

export type FeatureSortedLoyaltyOffersQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type FeatureSortedLoyaltyOffersQuery = { __typename?: 'Query', LoyaltyOffersUI?: { __typename?: 'LoyaltyOffersUI', _id: string, sortedSystemwideOffers?: Array<(
      { __typename?: 'OfferGroup' }
      & OfferGroupFragment
    ) | (
      { __typename?: 'SystemwideOffer' }
      & SystemwideOffersFragment
    ) | (
      { __typename?: 'SystemwideTierGroup' }
      & SystemwideTierGroupFragment
    ) | null> | null } | null };

export type LoyaltyOfferConfigsQueryVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type LoyaltyOfferConfigsQuery = { __typename?: 'Query', allConfigOffers: Array<(
    { __typename?: 'ConfigOffer' }
    & ConfigOfferFragment
  )> };

export type LoyaltyOfferTemplatesQueryVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type LoyaltyOfferTemplatesQuery = { __typename?: 'Query', allOfferTemplates: Array<(
    { __typename?: 'OfferTemplate' }
    & LoyaltyOfferTemplateFragment
  )> };

export type LoyaltyPersonalizeOffersQueryVariables = Exact<{
  configEngineIds: Array<Scalars['String']['input']> | Scalars['String']['input'];
  templateEngineIds: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type LoyaltyPersonalizeOffersQuery = { __typename?: 'Query', allConfigOffers: Array<(
    { __typename?: 'ConfigOffer' }
    & ConfigOfferFragment
  )>, allOfferTemplates: Array<(
    { __typename?: 'OfferTemplate' }
    & LoyaltyOfferTemplateFragment
  )> };

export type SystemwidePromotionQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type SystemwidePromotionQuery = { __typename?: 'Query', SystemwidePromotion?: { __typename?: 'SystemwidePromotion', loyaltyEngineId?: string | null, name?: string | null, pointsMultiplier?: number | null, bonusPoints?: number | null, promoMessage?: { __typename?: 'LocaleString', locale?: string | null } | null, systemwidePromotion?: Array<{ __typename?: 'CartRequirement', _type: string, cartRequirement?: Array<{ __typename?: 'RequiredCartItem', _key?: string | null, _type: string, quantity?: number | null, item?: { __typename: 'Combo', _id: string } | { __typename: 'Item', _id: string } | null }> | null } | { __typename?: 'LoyaltyBetweenDates', startDate?: string | null, endDate?: string | null } | { __typename?: 'PaymentMethod' }> | null } | null };

export type SystemwidePromotionMessageQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type SystemwidePromotionMessageQuery = { __typename?: 'Query', SystemwidePromotion?: { __typename?: 'SystemwidePromotion', promoMessage?: { __typename?: 'LocaleString', locale?: string | null } | null } | null };

export type OptInSettingBooleanFragment = { __typename?: 'OptInSettingBoolean', _key?: string | null, _type: string, key?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type OptInSettingEmailAndPushFragment = { __typename?: 'OptInSettingEmailAndPush', _key?: string | null, _type: string, pushKey?: string | null, emailKey?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type OptInSettingEmailFragment = { __typename?: 'OptInSettingEmail', _key?: string | null, _type: string, emailKey?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type OptInSettingPushFragment = { __typename?: 'OptInSettingPush', _key?: string | null, _type: string, pushKey?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type OptInSettingEnumFragment = { __typename?: 'OptInSettingEnum', _key?: string | null, _type: string, key?: string | null, enumStrings?: Array<string> | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type OptInPrivacyPreferencesFragment = { __typename?: 'OptInPrivacyPreferences', _key?: string | null, _type: string, key?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleString', locale?: string | null } | null, view?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type FeatureAccountQueryVariables = Exact<{
  featureAccountId: Scalars['ID']['input'];
}>;


export type FeatureAccountQuery = { __typename?: 'Query', FeatureAccount?: { __typename?: 'FeatureAccount', _id: string, emailAndPushOptInSettings?: Array<(
      { __typename?: 'OptInPrivacyPreferences' }
      & OptInPrivacyPreferencesFragment
    ) | (
      { __typename?: 'OptInSettingBoolean' }
      & OptInSettingBooleanFragment
    ) | (
      { __typename?: 'OptInSettingEmail' }
      & OptInSettingEmailFragment
    ) | (
      { __typename?: 'OptInSettingEmailAndPush' }
      & OptInSettingEmailAndPushFragment
    ) | (
      { __typename?: 'OptInSettingEnum' }
      & OptInSettingEnumFragment
    ) | (
      { __typename?: 'OptInSettingPush' }
      & OptInSettingPushFragment
    )> | null } | null };

export type FeatureAccountFormQueryVariables = Exact<{
  featureAccountFormId: Scalars['ID']['input'];
}>;


export type FeatureAccountFormQuery = { __typename?: 'Query', FeatureAccountForm?: { __typename?: 'FeatureAccountForm', postalOrZipDisclaimer?: { __typename?: 'LocaleString', locale?: string | null } | null, activeCampaigns?: Array<(
      { __typename?: 'FeatureAuthCampaign' }
      & ActiveCampaignFragment
    )> | null } | null };

export type FeatureAccountDeletePageQueryVariables = Exact<{
  featureAccountDeletePageId: Scalars['ID']['input'];
}>;


export type FeatureAccountDeletePageQuery = { __typename?: 'Query', FeatureAccountDeletePage?: { __typename?: 'FeatureAccountDeletePage', headerText?: { __typename?: 'LocaleString', locale?: string | null } | null, content?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, confirmButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null, cancelButtonText?: { __typename?: 'LocaleString', locale?: string | null } | null, errorText?: { __typename?: 'LocaleString', locale?: string | null } | null } | null };

export type FeatureDonationQueryVariables = Exact<{
  featureDonationId: Scalars['ID']['input'];
}>;


export type FeatureDonationQuery = { __typename?: 'Query', FeatureDonation?: { __typename?: 'FeatureDonation', _id: string, donationItemList?: Array<{ __typename?: 'Combo' } | (
      { __typename?: 'Item', description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, vendorConfigs?: (
        { __typename?: 'VendorConfigs' }
        & PlusFragment
      ) | null }
      & ItemFragment
    ) | null> | null, header?: { __typename?: 'LocaleString', locale?: string | null } | null, subtitle?: { __typename?: 'LocaleString', locale?: string | null } | null } | null };

export type FeatureFoodwareQueryVariables = Exact<{
  featureFoodwareId: Scalars['ID']['input'];
}>;


export type FeatureFoodwareQuery = { __typename?: 'Query', FeatureFoodware?: { __typename?: 'FeatureFoodware', title?: { __typename?: 'LocaleString', locale?: string | null } | null, description?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, items?: Array<{ __typename?: 'Combo' } | (
      { __typename?: 'Item', vendorConfigs?: (
        { __typename?: 'VendorConfigs' }
        & PlusFragment
      ) | null }
      & ItemFragment
    ) | null> | null } | null };

export type AboutContentFragment = { __typename?: 'AppData', _id: string, aboutMenuEntries?: { __typename?: 'NavigationSection', name?: { __typename?: 'LocaleString', locale?: string | null } | null, pages?: Array<{ __typename?: 'NavigationSection', name?: { __typename?: 'LocaleString', locale?: string | null } | null, pages?: Array<{ __typename?: 'NavigationSection' } | { __typename?: 'StaticPage', title?: string | null, localeTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, path?: { __typename?: 'Slug', current?: string | null } | null, localePath?: { __typename?: 'LocaleSlug', locale?: { __typename?: 'Slug', current?: string | null } | null } | null, redirectUrl?: { __typename?: 'LocaleString', locale?: string | null } | null }> | null } | { __typename?: 'StaticPage', title?: string | null, localeTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, path?: { __typename?: 'Slug', current?: string | null } | null, localePath?: { __typename?: 'LocaleSlug', locale?: { __typename?: 'Slug', current?: string | null } | null } | null, redirectUrl?: { __typename?: 'LocaleString', locale?: string | null } | null }> | null } | null, calorieDisclaimer?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, priceDisclaimer?: { __typename?: 'LocaleString', locale?: string | null } | null, imagesDisclaimer?: { __typename?: 'LocaleString', locale?: string | null } | null, copyrightAndTrademarkDisclaimer?: { __typename?: 'LocaleString', locale?: string | null } | null, reservedRightsDisclaimer?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type SkillsTestFragment = { __typename?: 'SkillsTest', correctAnswer?: string | null, answersList?: Array<string> | null, mathBlock?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null };

export type SingleAppDataQueryVariables = Exact<{ [key: string]: never; }>;


export type SingleAppDataQuery = { __typename?: 'Query', allAppData: Array<{ __typename?: 'AppData', _id: string }> };

export type FeatureDisclaimersQueryVariables = Exact<{
  featureDisclaimersId: Scalars['ID']['input'];
}>;


export type FeatureDisclaimersQuery = { __typename?: 'Query', FeatureDisclaimers?: { __typename?: 'FeatureDisclaimers', _id: string, superUpsell?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, calorie?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, price?: { __typename?: 'LocaleString', locale?: string | null } | null, itemAvailability?: { __typename?: 'LocaleString', locale?: string | null } | null, images?: { __typename?: 'LocaleString', locale?: string | null } | null, phoneNumber?: { __typename?: 'LocaleString', locale?: string | null } | null, country?: { __typename?: 'LocaleString', locale?: string | null } | null, offers?: { __typename?: 'LocaleString', locale?: string | null } | null, copyrightAndTrademark?: { __typename?: 'LocaleString', locale?: string | null } | null, reservedRights?: { __typename?: 'LocaleString', locale?: string | null } | null, communicationPreferencesBlock?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, signUpDisclaimers?: { __typename?: 'LocaleString', locale?: string | null } | null, signUpMarketDisclaimers?: { __typename?: 'LocaleString', locale?: string | null } | null, deliveryDisclaimer?: { __typename?: 'LocaleString', locale?: string | null } | null, deliveryLogo?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null } | null };

export type LinkWidgetFragment = { __typename?: 'LinkWidget', _key?: string | null, _type: string, text?: { __typename?: 'LocaleString', locale?: string | null } | null, link?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type HighlightedLinkWidgetFragment = { __typename?: 'HighlightedLinkWidget', _key?: string | null, _type: string, text?: { __typename?: 'LocaleString', locale?: string | null } | null, link?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type CopyrightAndLanguageSelectorFragment = { __typename?: 'CopyrightAndLanguageSelector', _type: string, copyrightText?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type HighlightedVerticalLinkListWidgetFragment = { __typename?: 'HighlightedVerticalLinkListWidget', _type: string, header?: { __typename?: 'LocaleString', locale?: string | null } | null, subheader?: { __typename?: 'LocaleString', locale?: string | null } | null, highlightedLinks?: Array<(
    { __typename?: 'HighlightedLinkWidget' }
    & HighlightedLinkWidgetFragment
  )> | null };

export type HorizontalLinkListWidgetFragment = { __typename?: 'HorizontalLinkListWidget', _type: string, linkWidgets?: Array<(
    { __typename?: 'LinkWidget' }
    & LinkWidgetFragment
  )> | null };

export type ImageWidgetFragment = { __typename?: 'ImageWidget', _type: string, image?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null } | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type SocialIconsWidgetFragment = { __typename?: 'SocialIconsWidget', _type: string, instagramUrl?: { __typename?: 'LocaleString', locale?: string | null } | null, facebookUrl?: { __typename?: 'LocaleString', locale?: string | null } | null, youtubeUrl?: { __typename?: 'LocaleString', locale?: string | null } | null, twitterUrl?: { __typename?: 'LocaleString', locale?: string | null } | null, tiktokUrl?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type SocialIconsWithHeaderWidgetFragment = { __typename?: 'SocialIconsWithHeaderWidget', _type: string, header?: { __typename?: 'LocaleString', locale?: string | null } | null, socialIconsWidget?: (
    { __typename?: 'SocialIconsWidget' }
    & SocialIconsWidgetFragment
  ) | null };

export type TextWidgetFragment = { __typename?: 'TextWidget', _type: string, text?: { __typename?: 'LocaleString', locale?: string | null } | null };

export type VerticalLinkListWithHeaderWidgetFragment = { __typename?: 'VerticalLinkListWithHeaderWidget', _type: string, header?: { __typename?: 'LocaleString', locale?: string | null } | null, linkWidgets?: Array<(
    { __typename?: 'LinkWidget' }
    & LinkWidgetFragment
  )> | null };

export type VerticalLinkListWidgetFragment = { __typename?: 'VerticalLinkListWidget', _type: string, linkWidgets?: Array<(
    { __typename?: 'LinkWidget' }
    & LinkWidgetFragment
  )> | null };

export type WordmarkAndSocialIconsFragment = { __typename?: 'WordmarkAndSocialIcons', _type: string, socialIconsWidget?: (
    { __typename?: 'SocialIconsWidget' }
    & SocialIconsWidgetFragment
  ) | null };

export type FeatureFooterQueryVariables = Exact<{
  featureFooterId: Scalars['ID']['input'];
}>;


export type FeatureFooterQuery = { __typename?: 'Query', FeatureFooter?: { __typename?: 'FeatureFooter', rows?: Array<{ __typename?: 'FooterRow', _key?: string | null, columns?: Array<{ __typename?: 'FooterColumn', _key?: string | null, options?: Array<(
          { __typename?: 'CopyrightAndLanguageSelector' }
          & CopyrightAndLanguageSelectorFragment
        ) | (
          { __typename?: 'HighlightedVerticalLinkListWidget' }
          & HighlightedVerticalLinkListWidgetFragment
        ) | (
          { __typename?: 'HorizontalLinkListWidget' }
          & HorizontalLinkListWidgetFragment
        ) | (
          { __typename?: 'ImageWidget' }
          & ImageWidgetFragment
        ) | (
          { __typename?: 'SocialIconsWithHeaderWidget' }
          & SocialIconsWithHeaderWidgetFragment
        ) | (
          { __typename?: 'TextWidget' }
          & TextWidgetFragment
        ) | { __typename?: 'TextWidgetWithUrl' } | (
          { __typename?: 'VerticalLinkListWidget' }
          & VerticalLinkListWidgetFragment
        ) | (
          { __typename?: 'VerticalLinkListWithHeaderWidget' }
          & VerticalLinkListWithHeaderWidgetFragment
        ) | (
          { __typename?: 'WordmarkAndSocialIcons' }
          & WordmarkAndSocialIconsFragment
        ) | null> | null }> | null }> | null } | null };

export type LoadingGraphicsFragment = { __typename?: 'LoadingGraphics', cartInitialLoader?: { __typename?: 'CartInitialLoader', desktopGraphic?: (
      { __typename?: 'Image' }
      & RefFragment
    ) | null, mobileGraphic?: (
      { __typename?: 'Image' }
      & RefFragment
    ) | null, title?: { __typename?: 'LocaleString', locale?: string | null } | null, text?: { __typename?: 'LocaleString', locale?: string | null } | null } | null };

export type FeatureLayoutQueryVariables = Exact<{
  featureLayoutId: Scalars['ID']['input'];
}>;


export type FeatureLayoutQuery = { __typename?: 'Query', FeatureLayout?: { __typename?: 'FeatureLayout', _id: string, defaultHeroImage?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, loadingGraphics?: (
      { __typename?: 'LoadingGraphics' }
      & LoadingGraphicsFragment
    ) | null, geolocationModalImage?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, appleWalletImage?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, googlePayImage?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, giftCardImage?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, giftCardTextImage?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null } | null };

export type FeatureGeolocationMapMarkersQueryVariables = Exact<{
  featureGeolocationMapMarkersId: Scalars['ID']['input'];
}>;


export type FeatureGeolocationMapMarkersQuery = { __typename?: 'Query', FeatureGeolocationMapMarkers?: { __typename?: 'FeatureGeolocationMapMarkers', _id: string, driverIcon?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null } | null };

export type FeatureStaticImagesQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type FeatureStaticImagesQuery = { __typename?: 'Query', FeatureStaticImages?: { __typename?: 'FeatureStaticImages', _id: string, staticImagesList?: Array<{ __typename?: 'StaticImage', uniqueId?: string | null, lottie?: { __typename?: 'File', asset?: { __typename?: 'SanityFileAsset', url?: string | null } | null } | null, image?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null }> | null } | null };

export type NavigationSectionFragment = { __typename?: 'NavigationSection', name?: { __typename?: 'LocaleString', locale?: string | null } | null, pages?: Array<{ __typename?: 'NavigationSection', name?: { __typename?: 'LocaleString', locale?: string | null } | null, pages?: Array<{ __typename?: 'NavigationSection' } | { __typename?: 'StaticPage', title?: string | null, localeTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, path?: { __typename?: 'Slug', current?: string | null } | null, localePath?: { __typename?: 'LocaleSlug', locale?: { __typename?: 'Slug', current?: string | null } | null } | null, redirectUrl?: { __typename?: 'LocaleString', locale?: string | null } | null }> | null } | { __typename?: 'StaticPage', title?: string | null, localeTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, path?: { __typename?: 'Slug', current?: string | null } | null, localePath?: { __typename?: 'LocaleSlug', locale?: { __typename?: 'Slug', current?: string | null } | null } | null, redirectUrl?: { __typename?: 'LocaleString', locale?: string | null } | null }> | null };

export type AboutMenuEntriesMobileFragment = { __typename?: 'NavigationMobile', aboutMenuEntries?: (
    { __typename?: 'NavigationSection' }
    & NavigationSectionFragment
  ) | null };

export type NavigationMobileFragment = { __typename?: 'FeatureNavigation', navigationMobile?: (
    { __typename?: 'NavigationMobile', _key?: string | null, _type: string }
    & AboutMenuEntriesMobileFragment
  ) | null };

export type FeatureNavigationQueryVariables = Exact<{
  featureNavigationId: Scalars['ID']['input'];
}>;


export type FeatureNavigationQuery = { __typename?: 'Query', FeatureNavigation?: (
    { __typename?: 'FeatureNavigation' }
    & NavigationMobileFragment
  ) | null };

export type OnboardingScreenFragment = { __typename?: 'ImageWithHeaderAndText', _id: string, image?: { __typename?: 'LocaleImage', locale?: (
      { __typename?: 'Image' }
      & ImageFragment
    ) | null } | null, imageDescription?: { __typename?: 'LocaleString', locale?: string | null } | null, textContent?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, buttonAction?: { __typename?: 'CallToAction', actionText?: { __typename?: 'LocaleString', locale?: string | null } | null, actionUrl?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, secondaryButtonAction?: { __typename?: 'CallToAction', actionText?: { __typename?: 'LocaleString', locale?: string | null } | null, actionUrl?: { __typename?: 'LocaleString', locale?: string | null } | null } | null };

export type FeatureOnboardingQueryVariables = Exact<{ [key: string]: never; }>;


export type FeatureOnboardingQuery = { __typename?: 'Query', allFeatureOnboardings: Array<{ __typename?: 'FeatureOnboarding', _id: string, channel?: string | null, triggerRule?: string | null, screens?: Array<(
      { __typename?: 'ImageWithHeaderAndText' }
      & OnboardingScreenFragment
    ) | { __typename?: 'TitleAndBody' } | null> | null }> };

export type HoursFragment = { __typename?: 'HoursOfOperation', _type: string, friClose?: string | null, friOpen?: string | null, monClose?: string | null, monOpen?: string | null, satClose?: string | null, satOpen?: string | null, sunClose?: string | null, sunOpen?: string | null, thrClose?: string | null, thrOpen?: string | null, tueClose?: string | null, tueOpen?: string | null, wedClose?: string | null, wedOpen?: string | null };

export type ImageAssetFragment = { __typename?: 'SanityImageAsset', _id: string, label?: string | null, title?: string | null, url?: string | null, source?: { __typename?: 'SanityAssetSource', id?: string | null, url?: string | null } | null, metadata?: { __typename?: 'SanityImageMetadata', blurHash?: string | null } | null };

export type RestaurantFragment = { __typename?: 'Restaurant', _id: string, accessInstructions?: string | null, isNonTraditional?: boolean | null, environment?: string | null, chaseMerchantId?: string | null, drinkStationType?: string | null, driveThruLaneType?: string | null, email?: Array<string> | null, fastestServiceMode?: string | null, franchiseGroupId?: string | null, franchiseGroupName?: string | null, frontCounterClosed?: boolean | null, hasBreakfast?: boolean | null, hasVizirasForBreakfast?: boolean | null, hasDineIn?: boolean | null, hasDelivery?: boolean | null, hasDriveThru?: boolean | null, hasMobileOrderDriveThru?: boolean | null, hasMobileOrdering?: boolean | null, hasParking?: boolean | null, hasPlayground?: boolean | null, hasTakeOut?: boolean | null, hasWifi?: boolean | null, hasLoyalty?: boolean | null, isDarkKitchen?: boolean | null, isHalal?: boolean | null, isOrderEtaEnabled?: boolean | null, latitude?: number | null, longitude?: number | null, mobileOrderingStatus?: string | null, name?: string | null, number?: string | null, orderEtaValue?: number | null, parkingType?: string | null, phoneNumber?: string | null, playgroundType?: string | null, posRestaurantId?: string | null, status?: string | null, timezone?: string | null, vatNumber?: string | null, deliveryHours?: (
    { __typename?: 'HoursOfOperation' }
    & HoursFragment
  ) | null, diningRoomHours?: (
    { __typename?: 'HoursOfOperation' }
    & HoursFragment
  ) | null, driveThruHours?: (
    { __typename?: 'HoursOfOperation' }
    & HoursFragment
  ) | null, mobileOrderDriveThruHours?: (
    { __typename?: 'HoursOfOperation' }
    & HoursFragment
  ) | null, pos?: { __typename?: 'RestaurantPos', _type: string, vendor?: string | null } | null, physicalAddress?: { __typename?: 'PhysicalAddress', _type: string, address1?: string | null, address2?: string | null, city?: string | null, country?: string | null, postalCode?: string | null, stateProvince?: string | null } | null, restaurantImage?: { __typename?: 'RestaurantImage', asset?: (
      { __typename?: 'SanityImageAsset' }
      & ImageAssetFragment
    ) | null } | null, amenities?: Array<{ __typename?: 'Amenity', name?: { __typename?: 'LocaleString', locale?: string | null } | null, icon?: { __typename?: 'RestaurantImage', asset?: (
        { __typename?: 'SanityImageAsset' }
        & ImageAssetFragment
      ) | null } | null }> | null };

export type GetRestaurantsQueryVariables = Exact<{
  filter?: InputMaybe<RestaurantFilter>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetRestaurantsQuery = { __typename?: 'Query', allRestaurants: Array<(
    { __typename?: 'Restaurant' }
    & RestaurantFragment
  )> };

export type FeatureMarquellUiQueryVariables = Exact<{
  featureMarquellUIId: Scalars['ID']['input'];
}>;


export type FeatureMarquellUiQuery = { __typename?: 'Query', Marquell?: { __typename?: 'Marquell', marquellPlusUrl?: string | null, marquellPromotionUrl?: string | null, marquellUnlinkUrl?: string | null, logo?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, badge?: { __typename?: 'LocaleImage', locale?: (
        { __typename?: 'Image' }
        & ImageFragment
      ) | null } | null, landingPage?: { __typename?: 'MarquellLandingPage', termsAndConditionsRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null, linkedHeaderImage?: { __typename?: 'LocaleImage', locale?: (
          { __typename?: 'Image' }
          & ImageFragment
        ) | null } | null, onLinkingHeaderImage?: { __typename?: 'LocaleImage', locale?: (
          { __typename?: 'Image' }
          & ImageFragment
        ) | null } | null, defaultHeaderImage?: { __typename?: 'LocaleImage', locale?: (
          { __typename?: 'Image' }
          & ImageFragment
        ) | null } | null } | null, offersIds?: { __typename?: 'MarquellOfferIds', dailyOfferLoyaltyEngineId?: string | null, dailyOfferSanityId?: string | null, quarterlyOfferEngineId?: string | null, quarterlyOfferSanityId?: string | null } | null, location?: { __typename?: 'MarquellLocation', title?: string | null, description?: string | null, picture?: { __typename?: 'LocaleImage', locale?: (
          { __typename?: 'Image' }
          & ImageFragment
        ) | null } | null, shareLocationButton?: { __typename?: 'ButtonLink', buttonText?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, notShareLocationButton?: { __typename?: 'ButtonLink', buttonText?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | null } | null, welcomeBack?: { __typename?: 'MarquellWelcomeBack', title?: string | null, description?: string | null, linkButton?: { __typename?: 'ButtonLink', buttonText?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, notLinkButton?: { __typename?: 'ButtonLink', buttonText?: { __typename?: 'LocaleString', locale?: string | null } | null, buttonPath?: { __typename?: 'LocaleString', locale?: string | null } | null } | null } | null, partnershipPage?: { __typename?: 'MarquellPartnershipPage', distributionOfferDate?: string | null } | null, seasonalPromoConfig?: { __typename?: 'RetailPartnerPromotion', badge?: string | null, configOffers?: Array<{ __typename?: 'ConfigOffer', _id: string, loyaltyEngineId?: string | null, name?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, description?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null, localizedImage?: { __typename?: 'LocaleImages', locale?: { __typename?: 'Images', app?: (
              { __typename?: 'Image' }
              & ImageFragment
            ) | null } | null } | null, rules?: Array<{ __typename?: 'BetweenTimes' } | { __typename?: 'DayOfWeekBand' } | { __typename?: 'Limit', interval?: string | null } | { __typename?: 'LoyaltyBetweenDates', startDate?: string | null, endDate?: string | null }> | null } | null> | null, logo?: { __typename?: 'LocaleImage', locale?: (
          { __typename?: 'Image' }
          & ImageFragment
        ) | null } | null, terms?: { __typename?: 'LocaleBlockContent', locale?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null } | null } | null };

export type GetSupportDataQueryVariables = Exact<{
  supportDataId: Scalars['ID']['input'];
}>;


export type GetSupportDataQuery = { __typename?: 'Query', SupportData?: { __typename?: 'SupportData', _id: string, supportCategoryGroups?: Array<{ __typename?: 'SupportCategoryGroup', _id: string, name?: { __typename?: 'LocaleString', locale?: string | null } | null, supportSubcategories?: Array<{ __typename?: 'SupportSubcategory', _id: string, knowledgeForceIssueId?: string | null, supportSubcategoryForwardToOrders?: boolean | null, supportSubcategoryServiceModeSelector?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, supportSubcategoryFaqs?: Array<{ __typename?: 'SupportFaq', supportFaqMParticleEvent?: string | null, supportFaqTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, supportFaqContent?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null }> | null } | null> | null } | null> | null, deliveryNeverArriveSubcategory?: { __typename?: 'SupportSubcategory', _id: string, knowledgeForceIssueId?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, deliveryMissingItemsSubcategory?: { __typename?: 'SupportSubcategory', _id: string, knowledgeForceIssueId?: string | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null } | null, orderingIssuesCategoryGroup?: { __typename?: 'SupportCategoryGroup', _id: string } | null, supportDataFaqs?: Array<{ __typename?: 'SupportFaq', supportFaqMParticleEvent?: string | null, supportFaqTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, supportFaqContent?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null }> | null } | null };

export type GetSupportSubcategoryQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetSupportSubcategoryQuery = { __typename?: 'Query', SupportSubcategory?: { __typename?: 'SupportSubcategory', _id: string, _type: string, _createdAt?: string | null, _key?: string | null, _rev?: string | null, _updatedAt?: string | null, knowledgeForceIssueId?: string | null, directTicketProcessingPercentage?: number | null, supportSubcategoryForwardToOrders?: boolean | null, supportSubcategoryServiceModeSelector?: boolean | null, supportSubcategorySubmitToSutherland?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, supportSubcategoryFaqs?: Array<{ __typename?: 'SupportFaq', supportFaqMParticleEvent?: string | null, supportFaqTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, supportFaqContent?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null }> | null, supportSubcategoryFaq?: { __typename?: 'SupportFaq', supportFaqMParticleEvent?: string | null, supportFaqTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, supportFaqContent?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null } | null } | null };

export type GetSupportCategoryGroupQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetSupportCategoryGroupQuery = { __typename?: 'Query', SupportCategoryGroup?: { __typename?: 'SupportCategoryGroup', _id: string, showRestaurantSelector?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, supportSubcategories?: Array<{ __typename?: 'SupportSubcategory', _id: string, knowledgeForceIssueId?: string | null, supportSubcategoryForwardToOrders?: boolean | null, supportSubcategoryServiceModeSelector?: boolean | null, name?: { __typename?: 'LocaleString', locale?: string | null } | null, supportSubcategoryFaqs?: Array<{ __typename?: 'SupportFaq', supportFaqMParticleEvent?: string | null, supportFaqTitle?: { __typename?: 'LocaleString', locale?: string | null } | null, supportFaqContent?: { __typename?: 'LocaleBlockContent', localeRaw?: import('@/utils/intl/content-locale').RichTextBlock[] | null } | null }> | null } | null> | null } | null };

export type ImageFragment = { __typename?: 'Image', asset?: { __typename?: 'SanityImageAsset', altText?: string | null, _id: string, metadata?: { __typename?: 'SanityImageMetadata', blurHash?: string | null } | null } | null };

export type RefFragment = { __typename?: 'Image', asset?: { __typename?: 'SanityImageAsset', _id: string } | null };

export type ImagesFragment = { __typename?: 'Images', imageDescription?: string | null, app?: (
    { __typename?: 'Image' }
    & ImageFragment
  ) | null };

export type MenuImageFragment = { __typename?: 'Image', asset?: { __typename?: 'SanityImageAsset', _id: string } | null };

export type MenuImagesFragment = { __typename?: 'Images', imageDescription?: string | null, app?: (
    { __typename?: 'Image' }
    & MenuImageFragment
  ) | null };

export type LocaleImageFragment = { __typename?: 'LocaleImage', locale?: (
    { __typename?: 'Image' }
    & ImageFragment
  ) | null };

export type LocaleStringFragment = { __typename?: 'LocaleString', locale?: string | null };

export type ColorFragment = { __typename?: 'Color', alpha?: number | null, hex?: string | null, hsl?: { __typename?: 'HslaColor', _type: string, a?: number | null, h?: number | null, l?: number | null, s?: number | null } | null, hsv?: { __typename?: 'HsvaColor', _type: string, a?: number | null, h?: number | null, s?: number | null, v?: number | null } | null, rgb?: { __typename?: 'RgbaColor', _type: string, a?: number | null, b?: number | null, g?: number | null, r?: number | null } | null };

export type VideoFileFragment = { __typename?: 'File', asset?: { __typename?: 'SanityFileAsset', assetId?: string | null, path?: string | null, url?: string | null } | null };

export type LocaleVideoFileFragment = { __typename?: 'LocaleFile', locale?: (
    { __typename?: 'File' }
    & VideoFileFragment
  ) | null };

export type VcFragment = { __typename?: 'VendorConfig', pluType?: string | null, parentSanityId?: string | null, constantPlu?: string | null, discountPlu?: string | null, quantityBasedPlu?: Array<{ __typename?: 'QuantityPlu', quantity?: number | null, plu?: string | null, qualifier?: string | null }> | null, multiConstantPlus?: Array<{ __typename?: 'QuantityPlu', quantity?: number | null, plu?: string | null, qualifier?: string | null }> | null, parentChildPlu?: { __typename?: 'ParentChildPlu', plu?: string | null, childPlu?: string | null } | null, sizeBasedPlu?: { __typename?: 'SizeBasedPlu', comboPlu?: string | null, comboSize?: string | null } | null };

export type PlusFragment = { __typename?: 'VendorConfigs', brink?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, brinkDelivery?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, halvern?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, halvernDelivery?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, ncr?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, ncrDelivery?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, qdi?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, qdiDelivery?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, sicom?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, sicomDelivery?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null };
