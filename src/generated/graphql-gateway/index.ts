// Written by `npm run codegen` from schema/. Changes here are lost.

import { lazyQueryHook, mutationHook, queryHook } from '@/remote/graphql/operation-hooks';
import { createDocuments } from '@/utils/graphql/documents';

import type * as Types from './types';

export * from './enums';
export type * from './types';

const { fragment, operation } = createDocuments([
  "fragment SchemeStoredPaymentMethodResponse on SchemeStoredPaymentMethod{id type brand expiryYear expiryMonth last4 panToken}",
  "fragment AddPaymentMethodSuccess on AddPaymentMethodSuccess{storedPaymentMethod{...SchemeStoredPaymentMethodResponse}}",
  "fragment DeliveryOrderFragment on Order{_id:tovarOrderId delivery{status shareUuid dropoff{arrivalTime beforeTime addressLine1}driver{name phoneNumber profileImageUrl}task{uuid}}tovarOrderId}",
  "fragment CartEntryFragment on CartEntries{_id:lineId lineId image isDonation isDummyItem isExtra name pickerSelections price quantity sanityId type url redeemable vendorConfigs{...Plus}}",
  "fragment CartEntryWithChildrenFragment on CartEntries{...CartEntryFragment children{...CartEntryFragment children{...CartEntryFragment children{...CartEntryFragment children{...CartEntryFragment children{...CartEntryFragment}}}}}}",
  "fragment FavoriteFragment on Favorite{_id:favoriteId favoriteId name ref createdAt updatedAt entries{...CartEntryWithChildrenFragment}}",
  "fragment TransactionFragment on LoyaltyTransactionV2{channel pointsEarned bonusPointsEarned pointsUsed pointsDeducted hasRewards transactionDetails{payments{amount}}createdAt additionalReferenceIds{id type}}",
  "fragment RewardFragment on LoyaltyReward{id rewardBenefitId name pointCost sanityId locked redemptionPercentage limitPerOrder remainingPointsNeededForRedemption type errors{code currentValue message ruleId targetValue}}",
  "fragment LoyaltyUserFragment on LoyaltyUser{id name points metadata{key value}bestPromotion{sanityId}pointsExpiryDateKey offerRedemptionAvailability{availableAfter isCooldownActive}rewardRedemptionAvailability{availableAfter isCooldownActive}secondaryIdentifiers{identifier identifierType}expirationBuckets{expirationDate pointsToExpire}idPay{enabled storedPaymentMethodId}partnerUserData{createdAt updatedAt id name partner partnerData{status userState}partnerUserId status}}",
  "fragment OffersFragment on LoyaltyOffer{benefits{type ...on LoyaltyBenefitReference{reference:value}}configId errors{code currentValue message ruleId targetValue}id isStackable metadata{key value}loyaltyId redemptionType sanityId serviceModes templateId type endDate}",
  "fragment OfferGroupFragment on LoyaltyOfferGroup{id cmsId canOnlyChooseOne offers{...OffersFragment}}",
  "fragment InvalidIncentiveFragment on LoyaltyInvalidIncentives{errors{code currentValue message ruleId targetValue}id}",
  "fragment PromotionFragment on LoyaltySystemWidePromotion{id}",
  "fragment LoyaltyCouponFragment on LoyaltyCouponResponse{code isValid message reason isRedeemed shouldRedeem personalizedOfferId configId}",
  "fragment OperatingHoursFragment on OperatingHours{friClose friOpen monClose monOpen satClose satOpen sunClose sunOpen thrClose thrOpen tueClose tueOpen wedClose wedOpen}",
  "fragment ServiceModeHoursFragment on ServiceModeHours{serviceMode open close nextOpen nextClose isOpen24Hours}",
  "fragment DayPartHoursFragment on DayPartHours{dayPart open close}",
  "fragment OrderFragment on Order{_id:tovarOrderId createdAt updatedAt posOrderId tovarOrderId status fireOrderIn orderNumberFormatted cart{customerName cartEntries{...CartEntryWithChildrenFragment}discounts{name value}donations{id name totalCents}fees{name priceCents quantity totalCents}offersFeedback{cartEntry{lineId}couponId redemptionEligibility{evaluationFeedback{code condition message redeemableForSeconds redeemableInSeconds ruleSetType}isRedeemable isValid}}payment{cardType ccLast4 panToken paymentType}posVendor rewardsApplied{cartId rewardId timesApplied}serviceMode storeAddress{addressLine1 addressLine2 city state zip}storeDetails{latitude longitude storeNumber}subTotalCents taxCents ticketNumber totalCents unavailableCartEntries{lineId sanityId}wasLoyaltyEarned vatNumber}delivery{pickup{latitude longitude}dropoff{arrivalTime beforeTime addressLine1 addressLine2 city state zip latitude longitude phoneNumber}driver{name profileImageUrl phoneNumber}feeCents feeDiscountCents instructions status shareUuid task{uuid}tipCents serviceFeeCents smallCartFeeCents geographicalFeeCents quotedFeeCents baseDeliveryFeeCents deliverySurchargeFeeCents}loyaltyTransaction{id pointsEarned bonusPointsEarned pointsUsed pointsBalance rewardsUsed}orderErrors{orderInjectionErrors{isConfigurationError isMenuError isStoreAvailabilityError isTimeoutError isUnknownError}}}",
  "fragment SchemeStoredPaymentMethods on SchemeStoredPaymentMethod{id brand expiryYear expiryMonth last4 panToken type}",
  "fragment PrepaidStoredPaymentMethods on PrepaidStoredPaymentMethod{id balance currency last4 shuffledCardNumber type}",
  "fragment PaymentPreferences on PaymentPreferences{storedPaymentMethodId reloadAmount autoReload autoReloadThreshold}",
  "fragment PaymentConfig on PaymentConfig{allowedPaymentMethods frontendIntegration applePay{schemeMerchantId prepaidMerchantId}googlePay{schemeMerchantId prepaidMerchantId}}",
  "fragment QuestFragment on LoyaltyQuest{id type bonusPoints startDate endDate sanityId externalIdentifiers{type value}lastCompletion{benefitId completedAt redeemed}incentiveType status steps{id status cartRequirements{id quantity}field bonusPoints}cmsType moreInfo}",
  "fragment RestaurantNodeFragment on RestaurantNode{_id accessInstructions isNonTraditional storeId isAvailable posVendor chaseMerchantId deliveryHours{...OperatingHoursFragment}diningRoomHours{...OperatingHoursFragment}distanceInMiles drinkStationType driveThruHours{...OperatingHoursFragment}mobileOrderDriveThruHours{...OperatingHoursFragment}driveThruLaneType email environment fastestServiceMode franchiseGroupId franchiseGroupName frontCounterClosed hasBreakfast hasVizirasForBreakfast hasDelivery hasDineIn hasDriveThru hasMobileOrderDriveThru hasMobileOrdering hasParking hasPlayground hasTakeOut hasWifi hasLoyalty id isDarkKitchen isFavorite isHalal isOrderEtaEnabled isRecent latitude longitude mobileOrderingStatus name number orderEtaValue parkingType phoneNumber physicalAddress{address1 address2 city country postalCode stateProvince stateProvinceShort}playgroundType pos{vendor}posRestaurantId restaurantImage{asset{_id metadata{lqip}}}status timezone vatNumber}",
  "fragment PricingAndAvailability on Entity{id isAvailable price{default max min overrides{key price}}}",
  "fragment Calories on Entity{calories{default min max}}",
  "fragment Options on Entity{options{id options{id isAvailable price}}}",
  "fragment DayPartsOperatingHours on DayParts{id displayName sunClose sunOpen monClose monOpen tueClose tueOpen wedClose wedOpen thrClose thrOpen friClose friOpen satClose satOpen}",
  "fragment UserDetailsFragment on UserDetails{adsPersonalizationOptOut name dob phoneNumber phoneVerified email emailVerified promotionalEmails isoCountryCode zipcode defaultAccountIdentifier defaultFdAccountId defaultPaymentAccountId defaultReloadAmt autoReloadEnabled autoReloadThreshold deliveryAddresses{addressLine1 addressLine2 city country defaultInstruction phoneNumber route state streetNumber zip latitude longitude alias}communicationPreferences{id value}favoriteStores{storeId storeNumber}loyaltyTier}",
  "fragment UserGeoFragment on UserGeo{city state country}",
  "fragment UserOrderFragment on Order{_id:tovarOrderId tovarOrderId createdAt updatedAt fireOrderIn status orderNumberFormatted delivery{dropoff{state}feeCents tipCents feeDiscountCents status serviceFeeCents smallCartFeeCents geographicalFeeCents}cart{discounts{name value}fees{name priceCents quantity totalCents}ticketNumber storeId vatNumber serviceMode posVendor donations{id name totalCents}storeAddress{addressLine1 addressLine2 city state zip}cartEntries{...CartEntryWithChildrenFragment}subTotalCents taxCents ticketNumber totalCents unavailableCartEntries{lineId sanityId}wasLoyaltyEarned vatNumber}fulfillmentDetails{pickupType pickupReady}}",
  "fragment VC on VendorConfig{pluType parentSanityId constantPlu quantityBasedPlu{quantity plu qualifier}multiConstantPlus{quantity plu qualifier}parentChildPlu{plu childPlu}sizeBasedPlu{comboPlu comboSize}}",
  "fragment Plus on VendorConfigs{brink{...VC}brinkDelivery{...VC}halvern{...VC}halvernDelivery{...VC}ncr{...VC}ncrDelivery{...VC}qdi{...VC}qdiDelivery{...VC}sicom{...VC}sicomDelivery{...VC}}",
  "fragment HydratedCartEntryFragment on CartEntries{lineId name sanityId discountType type quantity isDonation posIdsConfiguration{combo{...VC}container{...VC}deliveryPlu{...VC}plu{...VC}injectionMode injectionType}vendorConfigs{...Plus}}",
]);

export const SchemeStoredPaymentMethodResponseFragmentDoc = fragment<Types.SchemeStoredPaymentMethodResponseFragment>(0);
export const AddPaymentMethodSuccessFragmentDoc = fragment<Types.AddPaymentMethodSuccessFragment>(1);
export const DeliveryOrderFragmentDoc = fragment<Types.DeliveryOrderFragment>(2);
export const CartEntryFragmentDoc = fragment<Types.CartEntryFragment>(3);
export const CartEntryWithChildrenFragmentDoc = fragment<Types.CartEntryWithChildrenFragment>(4);
export const FavoriteFragmentDoc = fragment<Types.FavoriteFragment>(5);
export const TransactionFragmentDoc = fragment<Types.TransactionFragment>(6);
export const RewardFragmentDoc = fragment<Types.RewardFragment>(7);
export const LoyaltyUserFragmentDoc = fragment<Types.LoyaltyUserFragment>(8);
export const OffersFragmentDoc = fragment<Types.OffersFragment>(9);
export const OfferGroupFragmentDoc = fragment<Types.OfferGroupFragment>(10);
export const InvalidIncentiveFragmentDoc = fragment<Types.InvalidIncentiveFragment>(11);
export const PromotionFragmentDoc = fragment<Types.PromotionFragment>(12);
export const LoyaltyCouponFragmentDoc = fragment<Types.LoyaltyCouponFragment>(13);
export const OperatingHoursFragmentDoc = fragment<Types.OperatingHoursFragment>(14);
export const ServiceModeHoursFragmentDoc = fragment<Types.ServiceModeHoursFragment>(15);
export const DayPartHoursFragmentDoc = fragment<Types.DayPartHoursFragment>(16);
export const OrderFragmentDoc = fragment<Types.OrderFragment>(17);
export const SchemeStoredPaymentMethodsFragmentDoc = fragment<Types.SchemeStoredPaymentMethodsFragment>(18);
export const PrepaidStoredPaymentMethodsFragmentDoc = fragment<Types.PrepaidStoredPaymentMethodsFragment>(19);
export const PaymentPreferencesFragmentDoc = fragment<Types.PaymentPreferencesFragment>(20);
export const PaymentConfigFragmentDoc = fragment<Types.PaymentConfigFragment>(21);
export const QuestFragmentDoc = fragment<Types.QuestFragment>(22);
export const RestaurantNodeFragmentDoc = fragment<Types.RestaurantNodeFragment>(23);
export const PricingAndAvailabilityFragmentDoc = fragment<Types.PricingAndAvailabilityFragment>(24);
export const CaloriesFragmentDoc = fragment<Types.CaloriesFragment>(25);
export const OptionsFragmentDoc = fragment<Types.OptionsFragment>(26);
export const DayPartsOperatingHoursFragmentDoc = fragment<Types.DayPartsOperatingHoursFragment>(27);
export const UserDetailsFragmentDoc = fragment<Types.UserDetailsFragment>(28);
export const UserGeoFragmentDoc = fragment<Types.UserGeoFragment>(29);
export const UserOrderFragmentDoc = fragment<Types.UserOrderFragment>(30);
export const VcFragmentDoc = fragment<Types.VcFragment>(31);
export const PlusFragmentDoc = fragment<Types.PlusFragment>(32);
export const HydratedCartEntryFragmentDoc = fragment<Types.HydratedCartEntryFragment>(33);

export const GetMeDocument = operation<Types.GetMeQuery, Types.GetMeQueryVariables>("query GetMe@authRequired{me{kxLegacyCognitoId cognitoId details{...UserDetailsFragment}loyaltyId}}");
export const useGetMeQuery = queryHook(GetMeDocument);
export const useGetMeLazyQuery = lazyQueryHook(GetMeDocument);

export const UpdateMeDocument = operation<Types.UpdateMeMutation, Types.UpdateMeMutationVariables>("mutation UpdateMe($input:UpdateUserDetailsInput!)@authRequired{updateMe(details:$input){details{...UserDetailsFragment}}}");
export const useUpdateMeMutation = mutationHook(UpdateMeDocument);

export const DeleteMeDocument = operation<Types.DeleteMeMutation, Types.DeleteMeMutationVariables>("mutation DeleteMe@authRequired{deleteMe}");
export const useDeleteMeMutation = mutationHook(DeleteMeDocument);

export const UserGeoDocument = operation<Types.UserGeoQuery, Types.UserGeoQueryVariables>("query UserGeo{userGeo{...UserGeoFragment}}");
export const useUserGeoQuery = queryHook(UserGeoDocument);
export const useUserGeoLazyQuery = lazyQueryHook(UserGeoDocument);

export const UserPhoneFromBrazeDocument = operation<Types.UserPhoneFromBrazeQuery, Types.UserPhoneFromBrazeQueryVariables>("query UserPhoneFromBraze($brazeId:String!){userPhoneFromBraze(brazeId:$brazeId){phone}}");
export const useUserPhoneFromBrazeQuery = queryHook(UserPhoneFromBrazeDocument);
export const useUserPhoneFromBrazeLazyQuery = lazyQueryHook(UserPhoneFromBrazeDocument);

export const CreateLoyaltyUserDocument = operation<Types.CreateLoyaltyUserMutation, Types.CreateLoyaltyUserMutationVariables>("mutation CreateLoyaltyUser($cognitoId:String!){createLoyaltyUser(cognitoId:$cognitoId){loyaltyId}}");
export const useCreateLoyaltyUserMutation = mutationHook(CreateLoyaltyUserDocument);

export const CreateLoginForVendorDocument = operation<Types.CreateLoginForVendorMutation, Types.CreateLoginForVendorMutationVariables>("mutation CreateLoginForVendor($vendor:String!)@authRequired{createLoginForVendor(vendor:$vendor)}");
export const useCreateLoginForVendorMutation = mutationHook(CreateLoginForVendorDocument);

export const SyncUserCommunicationPreferencesDocument = operation<Types.SyncUserCommunicationPreferencesMutation, Types.SyncUserCommunicationPreferencesMutationVariables>("mutation SyncUserCommunicationPreferences@authRequired{syncUserCommunicationPreferences{marketingEmail marketingPush marketingSms}}");
export const useSyncUserCommunicationPreferencesMutation = mutationHook(SyncUserCommunicationPreferencesDocument);

export const UpdateUserCommunicationPreferencesDocument = operation<Types.UpdateUserCommunicationPreferencesMutation, Types.UpdateUserCommunicationPreferencesMutationVariables>("mutation UpdateUserCommunicationPreferences($input:UpdateUserCommunicationPreferencesInput!)@authRequired{updateUserCommunicationPreferences(input:$input){marketingEmail marketingPush marketingSms}}");
export const useUpdateUserCommunicationPreferencesMutation = mutationHook(UpdateUserCommunicationPreferencesDocument);

export const VerifyPhoneNumberDocument = operation<Types.VerifyPhoneNumberMutation, Types.VerifyPhoneNumberMutationVariables>("mutation VerifyPhoneNumber($input:verifyPhoneNumberInput!)@authRequired{verifyPhoneNumber(input:$input)}");
export const useVerifyPhoneNumberMutation = mutationHook(VerifyPhoneNumberDocument);

export const SendPhoneVerificationDocument = operation<Types.SendPhoneVerificationMutation, Types.SendPhoneVerificationMutationVariables>("mutation SendPhoneVerification($input:resendPhoneVerificationInput!)@authRequired{sendPhoneVerification(input:$input)}");
export const useSendPhoneVerificationMutation = mutationHook(SendPhoneVerificationDocument);

export const SaveDeliveryAddressDocument = operation<Types.SaveDeliveryAddressMutation, Types.SaveDeliveryAddressMutationVariables>("mutation SaveDeliveryAddress($input:SaveDeliveryAddressInput!){saveDeliveryAddress(input:$input){deliveryAddresses{alias addressLine1 city phoneNumber}}}");
export const useSaveDeliveryAddressMutation = mutationHook(SaveDeliveryAddressDocument);

export const EditDeliveryAddressDocument = operation<Types.EditDeliveryAddressMutation, Types.EditDeliveryAddressMutationVariables>("mutation EditDeliveryAddress($input:EditDeliveryAddressInput!){editDeliveryAddress(input:$input){deliveryAddresses{alias addressLine1 city phoneNumber}}}");
export const useEditDeliveryAddressMutation = mutationHook(EditDeliveryAddressDocument);

export const RemoveDeliveryAddressDocument = operation<Types.RemoveDeliveryAddressMutation, Types.RemoveDeliveryAddressMutationVariables>("mutation RemoveDeliveryAddress($input:RemoveDeliveryAddressInput!){removeDeliveryAddress(input:$input){deliveryAddresses{alias addressLine1 city phoneNumber}}}");
export const useRemoveDeliveryAddressMutation = mutationHook(RemoveDeliveryAddressDocument);

export const HydrateCartDocument = operation<Types.HydrateCartMutation, Types.HydrateCartMutationVariables>("mutation HydrateCart($channel:Platform!$input:HydrateCartInput!){hydrateCart(channel:$channel input:$input){cartEntries{...HydratedCartEntryFragment children{...HydratedCartEntryFragment children{...HydratedCartEntryFragment children{...HydratedCartEntryFragment children{...HydratedCartEntryFragment}}}}}}}");
export const useHydrateCartMutation = mutationHook(HydrateCartDocument);

export const RehydrateCartDocument = operation<Types.RehydrateCartMutation, Types.RehydrateCartMutationVariables>("mutation RehydrateCart($storeId:String!$input:PriceOrderInput!){rehydrateCart(storeId:$storeId input:$input){cartEntries{...CartEntryWithChildrenFragment}}}");
export const useRehydrateCartMutation = mutationHook(RehydrateCartDocument);

export const GetUserFavoritesRefsDocument = operation<Types.GetUserFavoritesRefsQuery, Types.GetUserFavoritesRefsQueryVariables>("query GetUserFavoritesRefs($limit:Int$resumeAfter:String)@authRequired{userFavorites(limit:$limit resumeAfter:$resumeAfter){count resumeAfter favorites{_id:favoriteId ref}}}");
export const useGetUserFavoritesRefsQuery = queryHook(GetUserFavoritesRefsDocument);
export const useGetUserFavoritesRefsLazyQuery = lazyQueryHook(GetUserFavoritesRefsDocument);

export const GetUserFavoriteDocument = operation<Types.GetUserFavoriteQuery, Types.GetUserFavoriteQueryVariables>("query GetUserFavorite($favoriteId:String!)@authRequired{userFavorite(favoriteId:$favoriteId){...FavoriteFragment}}");
export const useGetUserFavoriteQuery = queryHook(GetUserFavoriteDocument);
export const useGetUserFavoriteLazyQuery = lazyQueryHook(GetUserFavoriteDocument);

export const GetUserFavoritesDocument = operation<Types.GetUserFavoritesQuery, Types.GetUserFavoritesQueryVariables>("query GetUserFavorites($limit:Int$resumeAfter:String)@authRequired{userFavorites(limit:$limit resumeAfter:$resumeAfter){count resumeAfter favorites{...FavoriteFragment}}}");
export const useGetUserFavoritesQuery = queryHook(GetUserFavoritesDocument);
export const useGetUserFavoritesLazyQuery = lazyQueryHook(GetUserFavoritesDocument);

export const GetUserReorderFavoritesDocument = operation<Types.GetUserReorderFavoritesQuery, Types.GetUserReorderFavoritesQueryVariables>("query GetUserReorderFavorites@authRequired{userFavorites{count favorites{...FavoriteFragment}}}");
export const useGetUserReorderFavoritesQuery = queryHook(GetUserReorderFavoritesDocument);
export const useGetUserReorderFavoritesLazyQuery = lazyQueryHook(GetUserReorderFavoritesDocument);

export const CreateFavoriteDocument = operation<Types.CreateFavoriteMutation, Types.CreateFavoriteMutationVariables>("mutation CreateFavorite($input:FavoriteInput!)@authRequired{createFavorite(input:$input){...FavoriteFragment}}");
export const useCreateFavoriteMutation = mutationHook(CreateFavoriteDocument);

export const UpdateFavoriteDocument = operation<Types.UpdateFavoriteMutation, Types.UpdateFavoriteMutationVariables>("mutation UpdateFavorite($favoriteId:String!$input:FavoriteInput!)@authRequired{updateFavorite(favoriteId:$favoriteId input:$input){...FavoriteFragment}}");
export const useUpdateFavoriteMutation = mutationHook(UpdateFavoriteDocument);

export const DeleteFavoriteDocument = operation<Types.DeleteFavoriteMutation, Types.DeleteFavoriteMutationVariables>("mutation DeleteFavorite($favoriteId:String!)@authRequired{deleteFavorite(favoriteId:$favoriteId){...FavoriteFragment}}");
export const useDeleteFavoriteMutation = mutationHook(DeleteFavoriteDocument);

export const CreateOrderSelectionByMultipleTypeDocument = operation<Types.CreateOrderSelectionByMultipleTypeMutation, Types.CreateOrderSelectionByMultipleTypeMutationVariables>("mutation CreateOrderSelectionByMultipleType($ostTypes:[LoyaltyOstType!]!$inRestaurantOrder:[LoyaltyInRestaurantOrderLineItem!]!$loyaltyId:LoyaltyID!$restaurantId:LoyaltyID){loyaltyCreateOrderSelectionByMultipleType(ostTypes:$ostTypes inRestaurantOrder:$inRestaurantOrder loyaltyId:$loyaltyId restaurantId:$restaurantId){ostType expirationTime key}}");
export const useCreateOrderSelectionByMultipleTypeMutation = mutationHook(CreateOrderSelectionByMultipleTypeDocument);

export const CreateOrderSelectionByTypeDocument = operation<Types.CreateOrderSelectionByTypeMutation, Types.CreateOrderSelectionByTypeMutationVariables>("mutation CreateOrderSelectionByType($ostType:LoyaltyOstType!$inRestaurantOrder:[LoyaltyInRestaurantOrderLineItem!]!$loyaltyId:LoyaltyID!$restaurantId:LoyaltyID){loyaltyCreateOrderSelectionByType(ostType:$ostType inRestaurantOrder:$inRestaurantOrder loyaltyId:$loyaltyId restaurantId:$restaurantId){expirationTime key}}");
export const useCreateOrderSelectionByTypeMutation = mutationHook(CreateOrderSelectionByTypeDocument);

export const LoyaltyGenerateOtpDocument = operation<Types.LoyaltyGenerateOtpMutation, Types.LoyaltyGenerateOtpMutationVariables>("mutation LoyaltyGenerateOtp($inRestaurantOrder:[LoyaltyInRestaurantOrderLineItem!]!$loyaltyId:LoyaltyID!$restaurantId:LoyaltyID){loyaltyGenerateOtp(inRestaurantOrder:$inRestaurantOrder loyaltyId:$loyaltyId restaurantId:$restaurantId){password expirationTime}}");
export const useLoyaltyGenerateOtpMutation = mutationHook(LoyaltyGenerateOtpDocument);

export const OrderSelectionByMultipleTypeDocument = operation<Types.OrderSelectionByMultipleTypeQuery, Types.OrderSelectionByMultipleTypeQueryVariables>("query orderSelectionByMultipleType($input:[LoyaltyGetOrderSelectionByMultipleType!]!){loyaltyOrderSelectionByMultipleType(Input:$input){_id:loyaltyId status expiry}}");
export const useOrderSelectionByMultipleTypeQuery = queryHook(OrderSelectionByMultipleTypeDocument);
export const useOrderSelectionByMultipleTypeLazyQuery = lazyQueryHook(OrderSelectionByMultipleTypeDocument);

export const OrderSelectionByTypeDocument = operation<Types.OrderSelectionByTypeQuery, Types.OrderSelectionByTypeQueryVariables>("query orderSelectionByType($key:String!$ostType:LoyaltyOstType!){loyaltyOrderSelectionByType(key:$key ostType:$ostType){_id:loyaltyId status expiry}}");
export const useOrderSelectionByTypeQuery = queryHook(OrderSelectionByTypeDocument);
export const useOrderSelectionByTypeLazyQuery = lazyQueryHook(OrderSelectionByTypeDocument);

export const OrderSelectionDocument = operation<Types.OrderSelectionQuery, Types.OrderSelectionQueryVariables>("query orderSelection($otp:String!){loyaltyOrderSelection(otp:$otp){_id:loyaltyId status expiry}}");
export const useOrderSelectionQuery = queryHook(OrderSelectionDocument);
export const useOrderSelectionLazyQuery = lazyQueryHook(OrderSelectionDocument);

export const ProcessSmgCodeDocument = operation<Types.ProcessSmgCodeMutation, Types.ProcessSmgCodeMutationVariables>("mutation ProcessSmgCode($loyaltyId:LoyaltyID!$smgCode:String!$transactionDate:String){loyaltyProcessSmgCode(loyaltyId:$loyaltyId smgCode:$smgCode transactionDate:$transactionDate){pointsEarned status}}");
export const useProcessSmgCodeMutation = mutationHook(ProcessSmgCodeDocument);

export const CreateOrderlessTransactionDocument = operation<Types.CreateOrderlessTransactionMutation, Types.CreateOrderlessTransactionMutationVariables>("mutation CreateOrderlessTransaction($input:LoyaltyOrderlessTransactionInput!){loyaltyCreateOrderlessTransaction(input:$input){id}}");
export const useCreateOrderlessTransactionMutation = mutationHook(CreateOrderlessTransactionDocument);

export const GetLoyaltyQuestsDocument = operation<Types.GetLoyaltyQuestsQuery, Types.GetLoyaltyQuestsQueryVariables>("query GetLoyaltyQuests($loyaltyId:LoyaltyID!$where:LoyaltyQuestsInput){loyaltyUserV2(loyaltyId:$loyaltyId){id quests(where:$where){...QuestFragment}}}");
export const useGetLoyaltyQuestsQuery = queryHook(GetLoyaltyQuestsDocument);
export const useGetLoyaltyQuestsLazyQuery = lazyQueryHook(GetLoyaltyQuestsDocument);

export const ActivateQuestDocument = operation<Types.ActivateQuestMutation, Types.ActivateQuestMutationVariables>("mutation ActivateQuest($questId:LoyaltyID!$loyaltyId:LoyaltyID!){loyaltyActivateQuest(questId:$questId loyaltyId:$loyaltyId){...QuestFragment}}");
export const useActivateQuestMutation = mutationHook(ActivateQuestDocument);

export const LoyaltyUserPromotionsDocument = operation<Types.LoyaltyUserPromotionsQuery, Types.LoyaltyUserPromotionsQueryVariables>("query LoyaltyUserPromotions($loyaltyId:LoyaltyID!$where:LoyaltyPromotionsInput){loyaltyUserV2(loyaltyId:$loyaltyId){promotions(where:$where){...PromotionFragment}}}");
export const useLoyaltyUserPromotionsQuery = queryHook(LoyaltyUserPromotionsDocument);
export const useLoyaltyUserPromotionsLazyQuery = lazyQueryHook(LoyaltyUserPromotionsDocument);

export const LoyaltyValidatePromotionCodeDocument = operation<Types.LoyaltyValidatePromotionCodeMutation, Types.LoyaltyValidatePromotionCodeMutationVariables>("mutation LoyaltyValidatePromotionCode($input:LoyaltyValidatePromotionCodeInput!){loyaltyValidatePromotionCode(input:$input){code isValid message reason isRedeemed shouldRedeem personalizedOfferId configId}}");
export const useLoyaltyValidatePromotionCodeMutation = mutationHook(LoyaltyValidatePromotionCodeDocument);

export const LoyaltyRedeemPromotionCodeDocument = operation<Types.LoyaltyRedeemPromotionCodeMutation, Types.LoyaltyRedeemPromotionCodeMutationVariables>("mutation LoyaltyRedeemPromotionCode($input:LoyaltyRedeemPromotionCodeInput!){loyaltyRedeemPromotionCode(input:$input){code isRedeemed configId message reason}}");
export const useLoyaltyRedeemPromotionCodeMutation = mutationHook(LoyaltyRedeemPromotionCodeDocument);

export const LoyaltyRedeemPromoCodeDocument = operation<Types.LoyaltyRedeemPromoCodeMutation, Types.LoyaltyRedeemPromoCodeMutationVariables>("mutation LoyaltyRedeemPromoCode($input:LoyaltyValidatePromoCodeInput){loyaltyValidatePromoCode(input:$input){...LoyaltyCouponFragment}}");
export const useLoyaltyRedeemPromoCodeMutation = mutationHook(LoyaltyRedeemPromoCodeDocument);

export const LoyaltyUpdateIdAndPayDocument = operation<Types.LoyaltyUpdateIdAndPayMutation, Types.LoyaltyUpdateIdAndPayMutationVariables>("mutation LoyaltyUpdateIdAndPay($idAndPayInput:LoyaltyIdAndPayInput!$loyaltyId:LoyaltyID!){loyaltyUpdateIdAndPay(idAndPayInput:$idAndPayInput loyaltyId:$loyaltyId){enabled}}");
export const useLoyaltyUpdateIdAndPayMutation = mutationHook(LoyaltyUpdateIdAndPayDocument);

export const LoyaltyMarquellEligibilityDocument = operation<Types.LoyaltyMarquellEligibilityQuery, Types.LoyaltyMarquellEligibilityQueryVariables>("query LoyaltyMarquellEligibility($input:LoyaltyMarquellEligibilityInput!){loyaltyGetMarquellEligibility(input:$input){firstName lastName email virtualCustomerId eligible accessToken refreshToken notEligibleReason isExistingUser linkedAccountEmail}}");
export const useLoyaltyMarquellEligibilityQuery = queryHook(LoyaltyMarquellEligibilityDocument);
export const useLoyaltyMarquellEligibilityLazyQuery = lazyQueryHook(LoyaltyMarquellEligibilityDocument);

export const LoyaltyGetMarquellPartnerCodeByLoyaltyIdDocument = operation<Types.LoyaltyGetMarquellPartnerCodeByLoyaltyIdQuery, Types.LoyaltyGetMarquellPartnerCodeByLoyaltyIdQueryVariables>("query LoyaltyGetMarquellPartnerCodeByLoyaltyId($loyaltyId:String!){loyaltyGetMarquellPartnerCodeByLoyaltyId(loyaltyId:$loyaltyId){__typename code loyaltyId}}");
export const useLoyaltyGetMarquellPartnerCodeByLoyaltyIdQuery = queryHook(LoyaltyGetMarquellPartnerCodeByLoyaltyIdDocument);
export const useLoyaltyGetMarquellPartnerCodeByLoyaltyIdLazyQuery = lazyQueryHook(LoyaltyGetMarquellPartnerCodeByLoyaltyIdDocument);

export const LoyaltyLinkMarquellAccountDocument = operation<Types.LoyaltyLinkMarquellAccountMutation, Types.LoyaltyLinkMarquellAccountMutationVariables>("mutation LoyaltyLinkMarquellAccount($input:LoyaltyMarquellLinkInput!){loyaltyLinkMarquellAccount(input:$input){loyaltyId virtualCustomerId success failureReason}}");
export const useLoyaltyLinkMarquellAccountMutation = mutationHook(LoyaltyLinkMarquellAccountDocument);

export const LoyaltyBadgesDocument = operation<Types.LoyaltyBadgesQuery, Types.LoyaltyBadgesQueryVariables>("query LoyaltyBadges($loyaltyId:LoyaltyID!$where:LoyaltyBadgesWhereInput){loyaltyUserV2(loyaltyId:$loyaltyId){badges(where:$where){id name{en fr}ctaText{en fr}ctaLink{en fr}description earnedAt image{fr{imageUrl imageAlt}en{imageUrl imageAlt}}shortDescription lottie}}}");
export const useLoyaltyBadgesQuery = queryHook(LoyaltyBadgesDocument);
export const useLoyaltyBadgesLazyQuery = lazyQueryHook(LoyaltyBadgesDocument);

export const LoyaltyUserNotificationsDocument = operation<Types.LoyaltyUserNotificationsQuery, Types.LoyaltyUserNotificationsQueryVariables>("query LoyaltyUserNotifications($loyaltyId:LoyaltyID!$where:LoyaltyNotificationWhereInput){loyaltyUserV2(loyaltyId:$loyaltyId){id notifications(where:$where){id notificationType entityId incentiveType readAt wasRead metadata}}}");
export const useLoyaltyUserNotificationsQuery = queryHook(LoyaltyUserNotificationsDocument);
export const useLoyaltyUserNotificationsLazyQuery = lazyQueryHook(LoyaltyUserNotificationsDocument);

export const MarkLoyaltyNotificationsAsReadDocument = operation<Types.MarkLoyaltyNotificationsAsReadMutation, Types.MarkLoyaltyNotificationsAsReadMutationVariables>("mutation MarkLoyaltyNotificationsAsRead($input:LoyaltyUpdateNotificationInput!){loyaltyMarkNotificationsAsRead(input:$input)}");
export const useMarkLoyaltyNotificationsAsReadMutation = mutationHook(MarkLoyaltyNotificationsAsReadDocument);

export const LoyaltyUserDocument = operation<Types.LoyaltyUserQuery, Types.LoyaltyUserQueryVariables>("query LoyaltyUser($loyaltyId:LoyaltyID!){loyaltyUserV2(loyaltyId:$loyaltyId){...LoyaltyUserFragment}}");
export const useLoyaltyUserQuery = queryHook(LoyaltyUserDocument);
export const useLoyaltyUserLazyQuery = lazyQueryHook(LoyaltyUserDocument);

export const LoyaltyUserTransactionsDocument = operation<Types.LoyaltyUserTransactionsQuery, Types.LoyaltyUserTransactionsQueryVariables>("query LoyaltyUserTransactions($loyaltyId:LoyaltyID!){loyaltyUserV2(loyaltyId:$loyaltyId){id transactions(where:{statuses:[CLAIMED]excludedChannels:[ORDERLESS]}){...TransactionFragment}}}");
export const useLoyaltyUserTransactionsQuery = queryHook(LoyaltyUserTransactionsDocument);
export const useLoyaltyUserTransactionsLazyQuery = lazyQueryHook(LoyaltyUserTransactionsDocument);

export const LoyaltyUserRewardsDocument = operation<Types.LoyaltyUserRewardsQuery, Types.LoyaltyUserRewardsQueryVariables>("query LoyaltyUserRewards($loyaltyId:LoyaltyID!$where:LoyaltyRewardsInput){loyaltyUserV2(loyaltyId:$loyaltyId){id rewardRedemptionAvailability{availableAfter isCooldownActive}rewards(where:$where){...RewardFragment}}}");
export const useLoyaltyUserRewardsQuery = queryHook(LoyaltyUserRewardsDocument);
export const useLoyaltyUserRewardsLazyQuery = lazyQueryHook(LoyaltyUserRewardsDocument);

export const LoyaltyUnauthenticatedRewardsDocument = operation<Types.LoyaltyUnauthenticatedRewardsQuery, Types.LoyaltyUnauthenticatedRewardsQueryVariables>("query LoyaltyUnauthenticatedRewards($where:LoyaltyRewardsInput){loyaltyRewardsV2(where:$where){...RewardFragment}}");
export const useLoyaltyUnauthenticatedRewardsQuery = queryHook(LoyaltyUnauthenticatedRewardsDocument);
export const useLoyaltyUnauthenticatedRewardsLazyQuery = lazyQueryHook(LoyaltyUnauthenticatedRewardsDocument);

export const LoyaltyEngineRewardsDocument = operation<Types.LoyaltyEngineRewardsQuery, Types.LoyaltyEngineRewardsQueryVariables>("query LoyaltyEngineRewards($loyaltyId:LoyaltyID!){loyaltyRewardsV2(loyaltyId:$loyaltyId){...RewardFragment}}");
export const useLoyaltyEngineRewardsQuery = queryHook(LoyaltyEngineRewardsDocument);
export const useLoyaltyEngineRewardsLazyQuery = lazyQueryHook(LoyaltyEngineRewardsDocument);

export const GetLoyaltyOffersDocument = operation<Types.GetLoyaltyOffersQuery, Types.GetLoyaltyOffersQueryVariables>("query GetLoyaltyOffers($loyaltyId:LoyaltyID$where:LoyaltyOffersInput){loyaltyOffersV2(loyaltyId:$loyaltyId where:$where){...OffersFragment}}");
export const useGetLoyaltyOffersQuery = queryHook(GetLoyaltyOffersDocument);
export const useGetLoyaltyOffersLazyQuery = lazyQueryHook(GetLoyaltyOffersDocument);

export const LoyaltyUserOffersDocument = operation<Types.LoyaltyUserOffersQuery, Types.LoyaltyUserOffersQueryVariables>("query LoyaltyUserOffers($loyaltyId:LoyaltyID!$where:LoyaltyOffersInput){loyaltyUserV2(loyaltyId:$loyaltyId){id offerRedemptionAvailability{availableAfter isCooldownActive}offers(where:$where){...OffersFragment}}}");
export const useLoyaltyUserOffersQuery = queryHook(LoyaltyUserOffersDocument);
export const useLoyaltyUserOffersLazyQuery = lazyQueryHook(LoyaltyUserOffersDocument);

export const LoyaltyUserOfferItemsDocument = operation<Types.LoyaltyUserOfferItemsQuery, Types.LoyaltyUserOfferItemsQueryVariables>("query LoyaltyUserOfferItems($loyaltyId:LoyaltyID!$where:LoyaltyOffersInput){loyaltyUserV2(loyaltyId:$loyaltyId){id offerRedemptionAvailability{availableAfter}offerItems(where:$where){...on LoyaltyOffer{...OffersFragment}...on LoyaltyOfferGroup{...OfferGroupFragment}}}}");
export const useLoyaltyUserOfferItemsQuery = queryHook(LoyaltyUserOfferItemsDocument);
export const useLoyaltyUserOfferItemsLazyQuery = lazyQueryHook(LoyaltyUserOfferItemsDocument);

export const LoyaltyOffersDocument = operation<Types.LoyaltyOffersQuery, Types.LoyaltyOffersQueryVariables>("query LoyaltyOffers($ids:[LoyaltyID!]$loyaltyId:LoyaltyID$omitInvalids:Boolean$redemptionTypes:[LoyaltyOfferRedemptionType!]$serviceMode:LoyaltyServiceMode$storeId:String$subtotalAmount:Int){loyaltyOffersV2(ids:$ids loyaltyId:$loyaltyId omitInvalids:$omitInvalids redemptionTypes:$redemptionTypes serviceMode:$serviceMode storeId:$storeId subtotalAmount:$subtotalAmount){...OffersFragment}}");
export const useLoyaltyOffersQuery = queryHook(LoyaltyOffersDocument);
export const useLoyaltyOffersLazyQuery = lazyQueryHook(LoyaltyOffersDocument);

export const LoyaltyOfferItemsDocument = operation<Types.LoyaltyOfferItemsQuery, Types.LoyaltyOfferItemsQueryVariables>("query LoyaltyOfferItems($loyaltyId:LoyaltyID$where:LoyaltyOffersInput){loyaltyOfferItems(loyaltyId:$loyaltyId where:$where){...on LoyaltyOffer{...OffersFragment}...on LoyaltyOfferGroup{...OfferGroupFragment}__typename}}");
export const useLoyaltyOfferItemsQuery = queryHook(LoyaltyOfferItemsDocument);
export const useLoyaltyOfferItemsLazyQuery = lazyQueryHook(LoyaltyOfferItemsDocument);

export const LoyaltyNotificationsRedeemableDocument = operation<Types.LoyaltyNotificationsRedeemableQuery, Types.LoyaltyNotificationsRedeemableQueryVariables>("query LoyaltyNotificationsRedeemable($loyaltyId:LoyaltyID!$rewardsInput:LoyaltyRewardsInput$offersInput:LoyaltyOffersInput){loyaltyUserV2(loyaltyId:$loyaltyId){id rewards(where:$rewardsInput){id}promotions{id}offers(where:$offersInput){id}}}");
export const useLoyaltyNotificationsRedeemableQuery = queryHook(LoyaltyNotificationsRedeemableDocument);
export const useLoyaltyNotificationsRedeemableLazyQuery = lazyQueryHook(LoyaltyNotificationsRedeemableDocument);

export const GetUserOrdersDocument = operation<Types.GetUserOrdersQuery, Types.GetUserOrdersQueryVariables>("query GetUserOrders($userId:ID$limit:Int$resumeAfter:String$orderStatuses:[TovarOrderStatus!]$createdAfter:String$shouldFilterByRegion:Boolean)@authRequired{userOrders(userId:$userId limit:$limit resumeAfter:$resumeAfter orderStatuses:$orderStatuses createdAfter:$createdAfter shouldFilterByRegion:$shouldFilterByRegion){count resumeAfter orders{...UserOrderFragment}}}");
export const useGetUserOrdersQuery = queryHook(GetUserOrdersDocument);
export const useGetUserOrdersLazyQuery = lazyQueryHook(GetUserOrdersDocument);

export const GetUserOrderDocument = operation<Types.GetUserOrderQuery, Types.GetUserOrderQueryVariables>("query GetUserOrder($id:ID!)@authRequired{order(tovarOrderId:$id){...UserOrderFragment}}");
export const useGetUserOrderQuery = queryHook(GetUserOrderDocument);
export const useGetUserOrderLazyQuery = lazyQueryHook(GetUserOrderDocument);

export const PriceOrderDocument = operation<Types.PriceOrderMutation, Types.PriceOrderMutationVariables>("mutation PriceOrder($input:PriceOrderInput!$delivery:PriceDeliveryInput)@authRequired{priceOrder(input:$input delivery:$delivery){tovarOrderId status}}");
export const usePriceOrderMutation = mutationHook(PriceOrderDocument);

export const GetOrderDocument = operation<Types.GetOrderQuery, Types.GetOrderQueryVariables>("query GetOrder($id:ID!)@authRequired{order(tovarOrderId:$id){...OrderFragment}}");
export const useGetOrderQuery = queryHook(GetOrderDocument);
export const useGetOrderLazyQuery = lazyQueryHook(GetOrderDocument);

export const CommitOrderDocument = operation<Types.CommitOrderMutation, Types.CommitOrderMutationVariables>("mutation CommitOrder($input:CommitOrderInput!$delivery:CommitDeliveryInput$skipCoolingPeriod:Boolean)@authRequired{commitOrder(input:$input delivery:$delivery skipCoolingPeriod:$skipCoolingPeriod){tovarOrderId status}}");
export const useCommitOrderMutation = mutationHook(CommitOrderDocument);

export const UpdateOrderMutationDocument = operation<Types.UpdateOrderMutation, Types.UpdateOrderMutationVariables>("mutation UpdateOrderMutation($input:UpdateOrderInput!)@authRequired{updateOrder(input:$input){tovarOrderId fireOrderIn}}");
export const useUpdateOrderMutation = mutationHook(UpdateOrderMutationDocument);

export const DeliveryOrderStatusDocument = operation<Types.DeliveryOrderStatusQuery, Types.DeliveryOrderStatusQueryVariables>("query DeliveryOrderStatus($id:ID!)@authRequired{order(tovarOrderId:$id){...DeliveryOrderFragment}}");
export const useDeliveryOrderStatusQuery = queryHook(DeliveryOrderStatusDocument);
export const useDeliveryOrderStatusLazyQuery = lazyQueryHook(DeliveryOrderStatusDocument);

export const CheckRefundEligibilityDocument = operation<Types.CheckRefundEligibilityQuery, Types.CheckRefundEligibilityQueryVariables>("query CheckRefundEligibility($tovarOrderId:ID!)@authRequired{checkRefundEligibility(tovarOrderId:$tovarOrderId){eligible ineligibilityReason}}");
export const useCheckRefundEligibilityQuery = queryHook(CheckRefundEligibilityDocument);
export const useCheckRefundEligibilityLazyQuery = lazyQueryHook(CheckRefundEligibilityDocument);

export const PaymentConfigDocument = operation<Types.PaymentConfigQuery, Types.PaymentConfigQueryVariables>("query paymentConfig{paymentConfig{...PaymentConfig}}");
export const usePaymentConfigQuery = queryHook(PaymentConfigDocument);
export const usePaymentConfigLazyQuery = lazyQueryHook(PaymentConfigDocument);

export const StoredPaymentMethodsDocument = operation<Types.StoredPaymentMethodsQuery, Types.StoredPaymentMethodsQueryVariables>("query storedPaymentMethods@authRequired{storedPaymentMethods{...SchemeStoredPaymentMethods ...PrepaidStoredPaymentMethods}}");
export const useStoredPaymentMethodsQuery = queryHook(StoredPaymentMethodsDocument);
export const useStoredPaymentMethodsLazyQuery = lazyQueryHook(StoredPaymentMethodsDocument);

export const PaymentPreferencesDocument = operation<Types.PaymentPreferencesQuery, Types.PaymentPreferencesQueryVariables>("query paymentPreferences@authRequired{paymentPreferences{...PaymentPreferences}}");
export const usePaymentPreferencesQuery = queryHook(PaymentPreferencesDocument);
export const usePaymentPreferencesLazyQuery = lazyQueryHook(PaymentPreferencesDocument);

export const UserPaymentInformationDocument = operation<Types.UserPaymentInformationQuery, Types.UserPaymentInformationQueryVariables>("query userPaymentInformation@authRequired{paymentConfig{...PaymentConfig}paymentPreferences{...PaymentPreferences}storedPaymentMethods{...SchemeStoredPaymentMethods ...PrepaidStoredPaymentMethods}}");
export const useUserPaymentInformationQuery = queryHook(UserPaymentInformationDocument);
export const useUserPaymentInformationLazyQuery = lazyQueryHook(UserPaymentInformationDocument);

export const ApplePayValidationDocument = operation<Types.ApplePayValidationQuery, Types.ApplePayValidationQueryVariables>("query applePayValidation($input:ValidateApplePayInput!)@authRequired{validateApplePay(input:$input){displayName domainName epochTimestamp expiresAt merchantIdentifier merchantSessionIdentifier nonce operationalAnalyticsIdentifier pspId retries signature}}");
export const useApplePayValidationQuery = queryHook(ApplePayValidationDocument);
export const useApplePayValidationLazyQuery = lazyQueryHook(ApplePayValidationDocument);

export const AddPaymentMethodDocument = operation<Types.AddPaymentMethodMutation, Types.AddPaymentMethodMutationVariables>("mutation addPaymentMethod($input:AddPaymentMethodInput!)@authRequired{addPaymentMethod(input:$input){...AddPaymentMethodSuccess}}");
export const useAddPaymentMethodMutation = mutationHook(AddPaymentMethodDocument);

export const MergePrepaidDocument = operation<Types.MergePrepaidMutation, Types.MergePrepaidMutationVariables>("mutation mergePrepaid($input:MergePrepaidInput!)@authRequired{mergePrepaid(input:$input){storedPaymentMethodId prepaidDetails{last4 cardNumber expiryMonth expiryYear balance currency}}}");
export const useMergePrepaidMutation = mutationHook(MergePrepaidDocument);

export const DeletePaymentMethodDocument = operation<Types.DeletePaymentMethodMutation, Types.DeletePaymentMethodMutationVariables>("mutation deletePaymentMethod($input:DeletePaymentMethodInput!)@authRequired{deletePaymentMethod(input:$input){success}}");
export const useDeletePaymentMethodMutation = mutationHook(DeletePaymentMethodDocument);

export const ReloadPrepaidDocument = operation<Types.ReloadPrepaidMutation, Types.ReloadPrepaidMutationVariables>("mutation reloadPrepaid($input:ReloadPrepaidInput!)@authRequired{reloadPrepaid(input:$input){...on ReloadPrepaidAuthorized{prepaidDetails{last4 cardNumber expiryMonth expiryYear balance currency}}...on ReloadPrepaidRefused{code}}}");
export const useReloadPrepaidMutation = mutationHook(ReloadPrepaidDocument);

export const UpdateDefaultPaymentMethodDocument = operation<Types.UpdateDefaultPaymentMethodMutation, Types.UpdateDefaultPaymentMethodMutationVariables>("mutation updateDefaultPaymentMethod($input:UpdateDefaultPaymentMethodInput!)@authRequired{updateDefaultPaymentMethod(input:$input){defaultPaymentMethodId}}");
export const useUpdateDefaultPaymentMethodMutation = mutationHook(UpdateDefaultPaymentMethodDocument);

export const LatestPaymentTransactionDocument = operation<Types.LatestPaymentTransactionQuery, Types.LatestPaymentTransactionQueryVariables>("query LatestPaymentTransaction($feCountryCode:IsoCountryCode)@authRequired{latestPaymentTransaction(feCountryCode:$feCountryCode){amount client createdAt currency orderId paymentId paymentMethodType schemeType pspReference reason region status storeId type}}");
export const useLatestPaymentTransactionQuery = queryHook(LatestPaymentTransactionDocument);
export const useLatestPaymentTransactionLazyQuery = lazyQueryHook(LatestPaymentTransactionDocument);

export const UserAccountsDocument = operation<Types.UserAccountsQuery, Types.UserAccountsQueryVariables>("query UserAccounts($feCountryCode:IsoCountryCode!)@authRequired{userAccounts(feCountryCode:$feCountryCode){count accounts{accountIdentifier fdAccountId orbitalIdentifier credit{alias cardType expiryYear expiryMonth panToken}prepaid{alias currentBalance cardNumber expiryMonth expiryYear feFormattedCurrentBalance shuffledCardNumber}paypal}paymentProcessor}}");
export const useUserAccountsQuery = queryHook(UserAccountsDocument);
export const useUserAccountsLazyQuery = lazyQueryHook(UserAccountsDocument);

export const GetEncryptionDetailsDocument = operation<Types.GetEncryptionDetailsMutation, Types.GetEncryptionDetailsMutationVariables>("mutation GetEncryptionDetails{encryptionDetails{fdPublicKey fdAccessToken fdPublicKeyExpiresInSeconds fdApiKey algorithm fdCustomerId}}");
export const useGetEncryptionDetailsMutation = mutationHook(GetEncryptionDetailsDocument);

export const AddCreditAccountDocument = operation<Types.AddCreditAccountMutation, Types.AddCreditAccountMutationVariables>("mutation AddCreditAccount($input:AddCreditAccountInput!)@authRequired{addCreditAccount(input:$input){accountIdentifier fdAccountId orbitalIdentifier credit{alias billingAddress{locality postalCode region streetAddress unitNumber}cardType expiryMonth expiryYear panToken}}}");
export const useAddCreditAccountMutation = mutationHook(AddCreditAccountDocument);

export const PrepaidsReloadDocument = operation<Types.PrepaidsReloadMutation, Types.PrepaidsReloadMutationVariables>("mutation PrepaidsReload($input:PrepaidsReloadInput!)@authRequired{prepaidsReload(input:$input){currentBalance fdAccountId fdCorrelationId transactionId}}");
export const usePrepaidsReloadMutation = mutationHook(PrepaidsReloadDocument);

export const PrepaidByNumberDocument = operation<Types.PrepaidByNumberQuery, Types.PrepaidByNumberQueryVariables>("query PrepaidByNumber($cardNumber:String!)@authRequired{prepaidByNumber(cardNumber:$cardNumber){last4 cardNumber expiryMonth expiryYear balance currency}}");
export const usePrepaidByNumberQuery = queryHook(PrepaidByNumberDocument);
export const usePrepaidByNumberLazyQuery = lazyQueryHook(PrepaidByNumberDocument);

export const PromotionValidatePromoCodeDocument = operation<Types.PromotionValidatePromoCodeMutation, Types.PromotionValidatePromoCodeMutationVariables>("mutation PromotionValidatePromoCode($code:String!$cognitoId:String!$shouldRedeem:Boolean$offers:[String!]!){validatePromoCode(code:$code cognitoId:$cognitoId shouldRedeem:$shouldRedeem offers:$offers){code reason message isValid isRedeemed offerId}}");
export const usePromotionValidatePromoCodeMutation = mutationHook(PromotionValidatePromoCodeDocument);

export const PromotionRedeemPromoCodeDocument = operation<Types.PromotionRedeemPromoCodeMutation, Types.PromotionRedeemPromoCodeMutationVariables>("mutation PromotionRedeemPromoCode($code:String!$cognitoId:String!){redeemPromoCode(code:$code cognitoId:$cognitoId){code reason message isRedeemed offerId}}");
export const usePromotionRedeemPromoCodeMutation = mutationHook(PromotionRedeemPromoCodeDocument);

export const GetRestaurantDocument = operation<Types.GetRestaurantQuery, Types.GetRestaurantQueryVariables>("query GetRestaurant($storeId:String$storeNumber:String){restaurant(storeId:$storeId storeNumber:$storeNumber){available deliveryHours{...OperatingHoursFragment}diningRoomHours{...OperatingHoursFragment}driveThruHours{...OperatingHoursFragment}mobileOrderDriveThruHours{...OperatingHoursFragment}fastestServiceMode isNonTraditional localTime isOneMenu serviceModeHours{...ServiceModeHoursFragment}dayPartHours{...DayPartHoursFragment}isOrderEtaEnabled accessInstructions futureServiceHours{serviceMode timeSlots{closes date isClosed opens}}orderEtaValue timezone}}");
export const useGetRestaurantQuery = queryHook(GetRestaurantDocument);
export const useGetRestaurantLazyQuery = lazyQueryHook(GetRestaurantDocument);

export const GetRestaurantsDocument = operation<Types.GetRestaurantsQuery, Types.GetRestaurantsQueryVariables>("query GetRestaurants($input:RestaurantsInput){restaurants(input:$input){pageInfo{hasNextPage endCursor}totalCount nodes{...RestaurantNodeFragment localTime isOneMenu serviceModeHours{...ServiceModeHoursFragment}dayPartHours{...DayPartHoursFragment}}}}");
export const useGetRestaurantsQuery = queryHook(GetRestaurantsDocument);
export const useGetRestaurantsLazyQuery = lazyQueryHook(GetRestaurantsDocument);

export const GetNearbyRestaurantsDocument = operation<Types.GetNearbyRestaurantsQuery, Types.GetNearbyRestaurantsQueryVariables>("query GetNearbyRestaurants($input:NearbyRestaurantsInput!)@useCache{restaurantsV2{nearby(input:$input){nodes{...RestaurantNodeFragment localTime isOneMenu serviceModeHours{...ServiceModeHoursFragment}dayPartHours{...DayPartHoursFragment}}}}}");
export const useGetNearbyRestaurantsQuery = queryHook(GetNearbyRestaurantsDocument);
export const useGetNearbyRestaurantsLazyQuery = lazyQueryHook(GetNearbyRestaurantsDocument);

export const DeliveryRestaurantDocument = operation<Types.DeliveryRestaurantQuery, Types.DeliveryRestaurantQueryVariables>("query DeliveryRestaurant($dropoff:DeliveryWaypointInput!$searchRadius:Float!$platform:Platform!){deliveryRestaurant(dropoff:$dropoff searchRadius:$searchRadius platform:$platform){storeStatus quote nextEarliestOpen restaurant{...RestaurantNodeFragment}deliverySurchargeFeeCents quoteId}}");
export const useDeliveryRestaurantQuery = queryHook(DeliveryRestaurantDocument);
export const useDeliveryRestaurantLazyQuery = lazyQueryHook(DeliveryRestaurantDocument);

export const GetDeliveryRestaurantsDocument = operation<Types.GetDeliveryRestaurantsQuery, Types.GetDeliveryRestaurantsQueryVariables>("query GetDeliveryRestaurants($input:NearbyRestaurantsInput!){deliveryRestaurants(input:$input){nodes{...RestaurantNodeFragment localTime isOneMenu serviceModeHours{...ServiceModeHoursFragment}dayPartHours{...DayPartHoursFragment}}}}");
export const useGetDeliveryRestaurantsQuery = queryHook(GetDeliveryRestaurantsDocument);
export const useGetDeliveryRestaurantsLazyQuery = lazyQueryHook(GetDeliveryRestaurantsDocument);

export const GetFirstQuoteDocument = operation<Types.GetFirstQuoteQuery, Types.GetFirstQuoteQueryVariables>("query GetFirstQuote($dropoff:DeliveryWaypointInput!$storeAddresses:[StoreLocationInput!]!$platform:Platform){firstQuote(dropoff:$dropoff storeAddresses:$storeAddresses platform:$platform){quoteId storeId quote deliverySurchargeFeeCents}}");
export const useGetFirstQuoteQuery = queryHook(GetFirstQuoteDocument);
export const useGetFirstQuoteLazyQuery = lazyQueryHook(GetFirstQuoteDocument);

export const SignUpDocument = operation<Types.SignUpMutation, Types.SignUpMutationVariables>("mutation SignUp($input:SignUpUserInput!){signUp(userInfo:$input)}");
export const useSignUpMutation = mutationHook(SignUpDocument);

export const SignUpCompleteDocument = operation<Types.SignUpCompleteQuery, Types.SignUpCompleteQueryVariables>("query SignUpComplete($jwt:String!){signUpComplete(jwt:$jwt)}");
export const useSignUpCompleteQuery = queryHook(SignUpCompleteDocument);
export const useSignUpCompleteLazyQuery = lazyQueryHook(SignUpCompleteDocument);

export const ResendVerificationEmailDocument = operation<Types.ResendVerificationEmailMutation, Types.ResendVerificationEmailMutationVariables>("mutation ResendVerificationEmail($input:resendVerificationEmailInput!)@authRequired{resendVerificationEmail(input:$input)}");
export const useResendVerificationEmailMutation = mutationHook(ResendVerificationEmailDocument);

export const ResendCurrentLoginOtpDocument = operation<Types.ResendCurrentLoginOtpMutation, Types.ResendCurrentLoginOtpMutationVariables>("mutation ResendCurrentLoginOTP($input:ResendOTPInput!){resendCurrentLoginOTP(input:$input){maxValidateAttempts ttl}}");
export const useResendCurrentLoginOtpMutation = mutationHook(ResendCurrentLoginOtpDocument);

export const SignInJwtDocument = operation<Types.SignInJwtMutation, Types.SignInJwtMutationVariables>("mutation SignInJWT($input:SignInUserInput!){signInJWT(userInfo:$input)}");
export const useSignInJwtMutation = mutationHook(SignInJwtDocument);

export const ValidateAuthJwtDocument = operation<Types.ValidateAuthJwtMutation, Types.ValidateAuthJwtMutationVariables>("mutation ValidateAuthJwt($input:validateAuthJwtInput!){validateAuthJwt(authInput:$input){challengeCode sessionId}}");
export const useValidateAuthJwtMutation = mutationHook(ValidateAuthJwtDocument);

export const ValidateOtpDocument = operation<Types.ValidateOtpMutation, Types.ValidateOtpMutationVariables>("mutation ValidateOTP($input:ExchangeOTPCodeForCredentialsInput!){exchangeOTPCodeForCognitoCredentials(input:$input){challengeCode sessionId email}}");
export const useValidateOtpMutation = mutationHook(ValidateOtpDocument);

export const CreateOtpDocument = operation<Types.CreateOtpMutation, Types.CreateOtpMutationVariables>("mutation CreateOTP($input:CreateOTPInput!){createOTP(input:$input){maxValidateAttempts ttl}}");
export const useCreateOtpMutation = mutationHook(CreateOtpDocument);

export const CreateOtpIfUserExistsDocument = operation<Types.CreateOtpIfUserExistsMutation, Types.CreateOtpIfUserExistsMutationVariables>("mutation CreateOTPIfUserExists($input:CreateOTPInput!){createOTPIfUserExists(input:$input){success otp{maxValidateAttempts ttl}}}");
export const useCreateOtpIfUserExistsMutation = mutationHook(CreateOtpIfUserExistsDocument);

export const SocialLoginDocument = operation<Types.SocialLoginMutation, Types.SocialLoginMutationVariables>("mutation SocialLogin($input:SocialLoginInput!){socialLogin(input:$input){sessionId challengeCode email}}");
export const useSocialLoginMutation = mutationHook(SocialLoginDocument);

export const PlusDataV2Document = operation<Types.PlusDataV2Query, Types.PlusDataV2QueryVariables>("query plusDataV2($storeId:ID!$serviceMode:PosDataServiceMode)@useCache{plusV2(storeId:$storeId serviceMode:$serviceMode){t:__typename k:plu v:price}}");
export const usePlusDataV2Query = queryHook(PlusDataV2Document);
export const usePlusDataV2LazyQuery = lazyQueryHook(PlusDataV2Document);

export const PlusDataV3Document = operation<Types.PlusDataV3Query, Types.PlusDataV3QueryVariables>("query plusDataV3($storeId:ID!$serviceMode:PosDataServiceMode)@useCache{plusV3(storeId:$storeId serviceMode:$serviceMode)}");
export const usePlusDataV3Query = queryHook(PlusDataV3Document);
export const usePlusDataV3LazyQuery = lazyQueryHook(PlusDataV3Document);

export const StoreMenuDocument = operation<Types.StoreMenuQuery, Types.StoreMenuQueryVariables>("query storeMenu($region:String!$channel:Channel!$storeId:ID!$serviceMode:PosDataServiceMode$variantName:String)@useCache{storeMenuWithDayParts(region:$region channel:$channel storeId:$storeId serviceMode:$serviceMode variantName:$variantName){entities{...PricingAndAvailability ...Calories ...Options}dayParts{...DayPartsOperatingHours}}}");
export const useStoreMenuQuery = queryHook(StoreMenuDocument);
export const useStoreMenuLazyQuery = lazyQueryHook(StoreMenuDocument);

export const OneStoreMenuDocument = operation<Types.OneStoreMenuQuery, Types.OneStoreMenuQueryVariables>("query oneStoreMenu($storeId:String!$variantName:String)@useCache{OneStoreMenu(storeId:$storeId variantName:$variantName){dayParts{id schedule{friClose friOpen monClose monOpen satClose satOpen sunClose sunOpen thrClose thrOpen tueClose tueOpen wedClose wedOpen}}entries{dayParts id image{altText{locale:en}resource}nutrition{allergens{celery eggs fish gluten lupin milk mustard peanuts sesame shellfish soy sulphurDioxide treeNuts wheat}calories{def min max}nutrients{carbohydrates cholesterol energyKJ fat fiber proteins salt saturatedFat sodium sugar transFat weight}}options{defaults entries{entryId availability{delivery pickup}price{delivery pickup}quantity{def max min}}}productType quantity{def max min}type availability{delivery pickup}description{locale:en}name{locale:en}price{delivery pickup}ingredients{entryId}}meta{currency imageBaseUrl}rootMenuEntryId configOffers{availability{delivery pickup}description{locale:en}discountType discountValue id image{altText{locale:en}resource}loyaltyEngineId loyaltyPoints name{locale:en}options{entryId isMainItem type}price{delivery pickup}quantity{def max min}type}rewards{discountType discountValue id loyaltyEngineId loyaltyPoints options{entryId isMainItem type}type availability{delivery pickup}description{locale:en}name{locale:en}price{delivery pickup}quantity{def max min}}systemWideOffers{discountType discountValue id image{altText{locale:en}resource}loyaltyEngineId loyaltyPoints options{entryId isMainItem type defaults entries{entryId availability{delivery pickup}price{delivery pickup}}}type availability{delivery pickup}description{locale:en}name{locale:en}price{delivery pickup}quantity{def max min}}ingredients{components{en fr}id name{en fr}}}}");
export const useOneStoreMenuQuery = queryHook(OneStoreMenuDocument);
export const useOneStoreMenuLazyQuery = lazyQueryHook(OneStoreMenuDocument);

export const CreateSupportCaseDocument = operation<Types.CreateSupportCaseMutation, Types.CreateSupportCaseMutationVariables>("mutation CreateSupportCase($caseInfo:SupportCaseInput!){createSupportCase(caseInfo:$caseInfo){caseId}}");
export const useCreateSupportCaseMutation = mutationHook(CreateSupportCaseDocument);
