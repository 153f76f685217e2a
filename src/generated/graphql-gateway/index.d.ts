// Written by `npm run codegen` from schema/. Changes here are lost.
import type * as Hooks from '@/remote/graphql/operation-hooks';
import type { TypedDocument } from '@/utils/graphql/documents';

import type * as Types from './types';

export * from './enums';
export type * from './types';

export const SchemeStoredPaymentMethodResponseFragmentDoc: TypedDocument<Types.SchemeStoredPaymentMethodResponseFragment, never>;
export const AddPaymentMethodSuccessFragmentDoc: TypedDocument<Types.AddPaymentMethodSuccessFragment, never>;
export const DeliveryOrderFragmentDoc: TypedDocument<Types.DeliveryOrderFragment, never>;
export const CartEntryFragmentDoc: TypedDocument<Types.CartEntryFragment, never>;
export const CartEntryWithChildrenFragmentDoc: TypedDocument<Types.CartEntryWithChildrenFragment, never>;
export const FavoriteFragmentDoc: TypedDocument<Types.FavoriteFragment, never>;
export const TransactionFragmentDoc: TypedDocument<Types.TransactionFragment, never>;
export const RewardFragmentDoc: TypedDocument<Types.RewardFragment, never>;
export const LoyaltyUserFragmentDoc: TypedDocument<Types.LoyaltyUserFragment, never>;
export const OffersFragmentDoc: TypedDocument<Types.OffersFragment, never>;
export const OfferGroupFragmentDoc: TypedDocument<Types.OfferGroupFragment, never>;
export const InvalidIncentiveFragmentDoc: TypedDocument<Types.InvalidIncentiveFragment, never>;
export const PromotionFragmentDoc: TypedDocument<Types.PromotionFragment, never>;
export const LoyaltyCouponFragmentDoc: TypedDocument<Types.LoyaltyCouponFragment, never>;
export const OperatingHoursFragmentDoc: TypedDocument<Types.OperatingHoursFragment, never>;
export const ServiceModeHoursFragmentDoc: TypedDocument<Types.ServiceModeHoursFragment, never>;
export const DayPartHoursFragmentDoc: TypedDocument<Types.DayPartHoursFragment, never>;
export const OrderFragmentDoc: TypedDocument<Types.OrderFragment, never>;
export const SchemeStoredPaymentMethodsFragmentDoc: TypedDocument<Types.SchemeStoredPaymentMethodsFragment, never>;
export const PrepaidStoredPaymentMethodsFragmentDoc: TypedDocument<Types.PrepaidStoredPaymentMethodsFragment, never>;
export const PaymentPreferencesFragmentDoc: TypedDocument<Types.PaymentPreferencesFragment, never>;
export const PaymentConfigFragmentDoc: TypedDocument<Types.PaymentConfigFragment, never>;
export const QuestFragmentDoc: TypedDocument<Types.QuestFragment, never>;
export const RestaurantNodeFragmentDoc: TypedDocument<Types.RestaurantNodeFragment, never>;
export const PricingAndAvailabilityFragmentDoc: TypedDocument<Types.PricingAndAvailabilityFragment, never>;
export const CaloriesFragmentDoc: TypedDocument<Types.CaloriesFragment, never>;
export const OptionsFragmentDoc: TypedDocument<Types.OptionsFragment, never>;
export const DayPartsOperatingHoursFragmentDoc: TypedDocument<Types.DayPartsOperatingHoursFragment, never>;
export const UserDetailsFragmentDoc: TypedDocument<Types.UserDetailsFragment, never>;
export const UserGeoFragmentDoc: TypedDocument<Types.UserGeoFragment, never>;
export const UserOrderFragmentDoc: TypedDocument<Types.UserOrderFragment, never>;
export const VcFragmentDoc: TypedDocument<Types.VcFragment, never>;
export const PlusFragmentDoc: TypedDocument<Types.PlusFragment, never>;
export const HydratedCartEntryFragmentDoc: TypedDocument<Types.HydratedCartEntryFragment, never>;

export const GetMeDocument: TypedDocument<Types.GetMeQuery, Types.GetMeQueryVariables>;
export const useGetMeQuery: ReturnType<typeof Hooks.queryHook<Types.GetMeQuery, Types.GetMeQueryVariables>>;
export const useGetMeLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetMeQuery, Types.GetMeQueryVariables>>;

export const UpdateMeDocument: TypedDocument<Types.UpdateMeMutation, Types.UpdateMeMutationVariables>;
export const useUpdateMeMutation: ReturnType<typeof Hooks.mutationHook<Types.UpdateMeMutation, Types.UpdateMeMutationVariables>>;

export const DeleteMeDocument: TypedDocument<Types.DeleteMeMutation, Types.DeleteMeMutationVariables>;
export const useDeleteMeMutation: ReturnType<typeof Hooks.mutationHook<Types.DeleteMeMutation, Types.DeleteMeMutationVariables>>;

export const UserGeoDocument: TypedDocument<Types.UserGeoQuery, Types.UserGeoQueryVariables>;
export const useUserGeoQuery: ReturnType<typeof Hooks.queryHook<Types.UserGeoQuery, Types.UserGeoQueryVariables>>;
export const useUserGeoLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.UserGeoQuery, Types.UserGeoQueryVariables>>;

export const UserPhoneFromBrazeDocument: TypedDocument<Types.UserPhoneFromBrazeQuery, Types.UserPhoneFromBrazeQueryVariables>;
export const useUserPhoneFromBrazeQuery: ReturnType<typeof Hooks.queryHook<Types.UserPhoneFromBrazeQuery, Types.UserPhoneFromBrazeQueryVariables>>;
export const useUserPhoneFromBrazeLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.UserPhoneFromBrazeQuery, Types.UserPhoneFromBrazeQueryVariables>>;

export const CreateLoyaltyUserDocument: TypedDocument<Types.CreateLoyaltyUserMutation, Types.CreateLoyaltyUserMutationVariables>;
export const useCreateLoyaltyUserMutation: ReturnType<typeof Hooks.mutationHook<Types.CreateLoyaltyUserMutation, Types.CreateLoyaltyUserMutationVariables>>;

export const CreateLoginForVendorDocument: TypedDocument<Types.CreateLoginForVendorMutation, Types.CreateLoginForVendorMutationVariables>;
export const useCreateLoginForVendorMutation: ReturnType<typeof Hooks.mutationHook<Types.CreateLoginForVendorMutation, Types.CreateLoginForVendorMutationVariables>>;

export const SyncUserCommunicationPreferencesDocument: TypedDocument<Types.SyncUserCommunicationPreferencesMutation, Types.SyncUserCommunicationPreferencesMutationVariables>;
export const useSyncUserCommunicationPreferencesMutation: ReturnType<typeof Hooks.mutationHook<Types.SyncUserCommunicationPreferencesMutation, Types.SyncUserCommunicationPreferencesMutationVariables>>;

export const UpdateUserCommunicationPreferencesDocument: TypedDocument<Types.UpdateUserCommunicationPreferencesMutation, Types.UpdateUserCommunicationPreferencesMutationVariables>;
export const useUpdateUserCommunicationPreferencesMutation: ReturnType<typeof Hooks.mutationHook<Types.UpdateUserCommunicationPreferencesMutation, Types.UpdateUserCommunicationPreferencesMutationVariables>>;

export const VerifyPhoneNumberDocument: TypedDocument<Types.VerifyPhoneNumberMutation, Types.VerifyPhoneNumberMutationVariables>;
export const useVerifyPhoneNumberMutation: ReturnType<typeof Hooks.mutationHook<Types.VerifyPhoneNumberMutation, Types.VerifyPhoneNumberMutationVariables>>;

export const SendPhoneVerificationDocument: TypedDocument<Types.SendPhoneVerificationMutation, Types.SendPhoneVerificationMutationVariables>;
export const useSendPhoneVerificationMutation: ReturnType<typeof Hooks.mutationHook<Types.SendPhoneVerificationMutation, Types.SendPhoneVerificationMutationVariables>>;

export const SaveDeliveryAddressDocument: TypedDocument<Types.SaveDeliveryAddressMutation, Types.SaveDeliveryAddressMutationVariables>;
export const useSaveDeliveryAddressMutation: ReturnType<typeof Hooks.mutationHook<Types.SaveDeliveryAddressMutation, Types.SaveDeliveryAddressMutationVariables>>;

export const EditDeliveryAddressDocument: TypedDocument<Types.EditDeliveryAddressMutation, Types.EditDeliveryAddressMutationVariables>;
export const useEditDeliveryAddressMutation: ReturnType<typeof Hooks.mutationHook<Types.EditDeliveryAddressMutation, Types.EditDeliveryAddressMutationVariables>>;

export const RemoveDeliveryAddressDocument: TypedDocument<Types.RemoveDeliveryAddressMutation, Types.RemoveDeliveryAddressMutationVariables>;
export const useRemoveDeliveryAddressMutation: ReturnType<typeof Hooks.mutationHook<Types.RemoveDeliveryAddressMutation, Types.RemoveDeliveryAddressMutationVariables>>;

export const HydrateCartDocument: TypedDocument<Types.HydrateCartMutation, Types.HydrateCartMutationVariables>;
export const useHydrateCartMutation: ReturnType<typeof Hooks.mutationHook<Types.HydrateCartMutation, Types.HydrateCartMutationVariables>>;

export const RehydrateCartDocument: TypedDocument<Types.RehydrateCartMutation, Types.RehydrateCartMutationVariables>;
export const useRehydrateCartMutation: ReturnType<typeof Hooks.mutationHook<Types.RehydrateCartMutation, Types.RehydrateCartMutationVariables>>;

export const GetUserFavoritesRefsDocument: TypedDocument<Types.GetUserFavoritesRefsQuery, Types.GetUserFavoritesRefsQueryVariables>;
export const useGetUserFavoritesRefsQuery: ReturnType<typeof Hooks.queryHook<Types.GetUserFavoritesRefsQuery, Types.GetUserFavoritesRefsQueryVariables>>;
export const useGetUserFavoritesRefsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetUserFavoritesRefsQuery, Types.GetUserFavoritesRefsQueryVariables>>;

export const GetUserFavoriteDocument: TypedDocument<Types.GetUserFavoriteQuery, Types.GetUserFavoriteQueryVariables>;
export const useGetUserFavoriteQuery: ReturnType<typeof Hooks.queryHook<Types.GetUserFavoriteQuery, Types.GetUserFavoriteQueryVariables>>;
export const useGetUserFavoriteLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetUserFavoriteQuery, Types.GetUserFavoriteQueryVariables>>;

export const GetUserFavoritesDocument: TypedDocument<Types.GetUserFavoritesQuery, Types.GetUserFavoritesQueryVariables>;
export const useGetUserFavoritesQuery: ReturnType<typeof Hooks.queryHook<Types.GetUserFavoritesQuery, Types.GetUserFavoritesQueryVariables>>;
export const useGetUserFavoritesLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetUserFavoritesQuery, Types.GetUserFavoritesQueryVariables>>;

export const GetUserReorderFavoritesDocument: TypedDocument<Types.GetUserReorderFavoritesQuery, Types.GetUserReorderFavoritesQueryVariables>;
export const useGetUserReorderFavoritesQuery: ReturnType<typeof Hooks.queryHook<Types.GetUserReorderFavoritesQuery, Types.GetUserReorderFavoritesQueryVariables>>;
export const useGetUserReorderFavoritesLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetUserReorderFavoritesQuery, Types.GetUserReorderFavoritesQueryVariables>>;

export const CreateFavoriteDocument: TypedDocument<Types.CreateFavoriteMutation, Types.CreateFavoriteMutationVariables>;
export const useCreateFavoriteMutation: ReturnType<typeof Hooks.mutationHook<Types.CreateFavoriteMutation, Types.CreateFavoriteMutationVariables>>;

export const UpdateFavoriteDocument: TypedDocument<Types.UpdateFavoriteMutation, Types.UpdateFavoriteMutationVariables>;
export const useUpdateFavoriteMutation: ReturnType<typeof Hooks.mutationHook<Types.UpdateFavoriteMutation, Types.UpdateFavoriteMutationVariables>>;

export const DeleteFavoriteDocument: TypedDocument<Types.DeleteFavoriteMutation, Types.DeleteFavoriteMutationVariables>;
export const useDeleteFavoriteMutation: ReturnType<typeof Hooks.mutationHook<Types.DeleteFavoriteMutation, Types.DeleteFavoriteMutationVariables>>;

export const CreateOrderSelectionByMultipleTypeDocument: TypedDocument<Types.CreateOrderSelectionByMultipleTypeMutation, Types.CreateOrderSelectionByMultipleTypeMutationVariables>;
export const useCreateOrderSelectionByMultipleTypeMutation: ReturnType<typeof Hooks.mutationHook<Types.CreateOrderSelectionByMultipleTypeMutation, Types.CreateOrderSelectionByMultipleTypeMutationVariables>>;

export const CreateOrderSelectionByTypeDocument: TypedDocument<Types.CreateOrderSelectionByTypeMutation, Types.CreateOrderSelectionByTypeMutationVariables>;
export const useCreateOrderSelectionByTypeMutation: ReturnType<typeof Hooks.mutationHook<Types.CreateOrderSelectionByTypeMutation, Types.CreateOrderSelectionByTypeMutationVariables>>;

export const LoyaltyGenerateOtpDocument: TypedDocument<Types.LoyaltyGenerateOtpMutation, Types.LoyaltyGenerateOtpMutationVariables>;
export const useLoyaltyGenerateOtpMutation: ReturnType<typeof Hooks.mutationHook<Types.LoyaltyGenerateOtpMutation, Types.LoyaltyGenerateOtpMutationVariables>>;

export const OrderSelectionByMultipleTypeDocument: TypedDocument<Types.OrderSelectionByMultipleTypeQuery, Types.OrderSelectionByMultipleTypeQueryVariables>;
export const useOrderSelectionByMultipleTypeQuery: ReturnType<typeof Hooks.queryHook<Types.OrderSelectionByMultipleTypeQuery, Types.OrderSelectionByMultipleTypeQueryVariables>>;
export const useOrderSelectionByMultipleTypeLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.OrderSelectionByMultipleTypeQuery, Types.OrderSelectionByMultipleTypeQueryVariables>>;

export const OrderSelectionByTypeDocument: TypedDocument<Types.OrderSelectionByTypeQuery, Types.OrderSelectionByTypeQueryVariables>;
export const useOrderSelectionByTypeQuery: ReturnType<typeof Hooks.queryHook<Types.OrderSelectionByTypeQuery, Types.OrderSelectionByTypeQueryVariables>>;
export const useOrderSelectionByTypeLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.OrderSelectionByTypeQuery, Types.OrderSelectionByTypeQueryVariables>>;

export const OrderSelectionDocument: TypedDocument<Types.OrderSelectionQuery, Types.OrderSelectionQueryVariables>;
export const useOrderSelectionQuery: ReturnType<typeof Hooks.queryHook<Types.OrderSelectionQuery, Types.OrderSelectionQueryVariables>>;
export const useOrderSelectionLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.OrderSelectionQuery, Types.OrderSelectionQueryVariables>>;

export const ProcessSmgCodeDocument: TypedDocument<Types.ProcessSmgCodeMutation, Types.ProcessSmgCodeMutationVariables>;
export const useProcessSmgCodeMutation: ReturnType<typeof Hooks.mutationHook<Types.ProcessSmgCodeMutation, Types.ProcessSmgCodeMutationVariables>>;

export const CreateOrderlessTransactionDocument: TypedDocument<Types.CreateOrderlessTransactionMutation, Types.CreateOrderlessTransactionMutationVariables>;
export const useCreateOrderlessTransactionMutation: ReturnType<typeof Hooks.mutationHook<Types.CreateOrderlessTransactionMutation, Types.CreateOrderlessTransactionMutationVariables>>;

export const GetLoyaltyQuestsDocument: TypedDocument<Types.GetLoyaltyQuestsQuery, Types.GetLoyaltyQuestsQueryVariables>;
export const useGetLoyaltyQuestsQuery: ReturnType<typeof Hooks.queryHook<Types.GetLoyaltyQuestsQuery, Types.GetLoyaltyQuestsQueryVariables>>;
export const useGetLoyaltyQuestsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetLoyaltyQuestsQuery, Types.GetLoyaltyQuestsQueryVariables>>;

export const ActivateQuestDocument: TypedDocument<Types.ActivateQuestMutation, Types.ActivateQuestMutationVariables>;
export const useActivateQuestMutation: ReturnType<typeof Hooks.mutationHook<Types.ActivateQuestMutation, Types.ActivateQuestMutationVariables>>;

export const LoyaltyUserPromotionsDocument: TypedDocument<Types.LoyaltyUserPromotionsQuery, Types.LoyaltyUserPromotionsQueryVariables>;
export const useLoyaltyUserPromotionsQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyUserPromotionsQuery, Types.LoyaltyUserPromotionsQueryVariables>>;
export const useLoyaltyUserPromotionsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyUserPromotionsQuery, Types.LoyaltyUserPromotionsQueryVariables>>;

export const LoyaltyValidatePromotionCodeDocument: TypedDocument<Types.LoyaltyValidatePromotionCodeMutation, Types.LoyaltyValidatePromotionCodeMutationVariables>;
export const useLoyaltyValidatePromotionCodeMutation: ReturnType<typeof Hooks.mutationHook<Types.LoyaltyValidatePromotionCodeMutation, Types.LoyaltyValidatePromotionCodeMutationVariables>>;

export const LoyaltyRedeemPromotionCodeDocument: TypedDocument<Types.LoyaltyRedeemPromotionCodeMutation, Types.LoyaltyRedeemPromotionCodeMutationVariables>;
export const useLoyaltyRedeemPromotionCodeMutation: ReturnType<typeof Hooks.mutationHook<Types.LoyaltyRedeemPromotionCodeMutation, Types.LoyaltyRedeemPromotionCodeMutationVariables>>;

export const LoyaltyRedeemPromoCodeDocument: TypedDocument<Types.LoyaltyRedeemPromoCodeMutation, Types.LoyaltyRedeemPromoCodeMutationVariables>;
export const useLoyaltyRedeemPromoCodeMutation: ReturnType<typeof Hooks.mutationHook<Types.LoyaltyRedeemPromoCodeMutation, Types.LoyaltyRedeemPromoCodeMutationVariables>>;

export const LoyaltyUpdateIdAndPayDocument: TypedDocument<Types.LoyaltyUpdateIdAndPayMutation, Types.LoyaltyUpdateIdAndPayMutationVariables>;
export const useLoyaltyUpdateIdAndPayMutation: ReturnType<typeof Hooks.mutationHook<Types.LoyaltyUpdateIdAndPayMutation, Types.LoyaltyUpdateIdAndPayMutationVariables>>;

export const LoyaltyMarquellEligibilityDocument: TypedDocument<Types.LoyaltyMarquellEligibilityQuery, Types.LoyaltyMarquellEligibilityQueryVariables>;
export const useLoyaltyMarquellEligibilityQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyMarquellEligibilityQuery, Types.LoyaltyMarquellEligibilityQueryVariables>>;
export const useLoyaltyMarquellEligibilityLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyMarquellEligibilityQuery, Types.LoyaltyMarquellEligibilityQueryVariables>>;

export const LoyaltyGetMarquellPartnerCodeByLoyaltyIdDocument: TypedDocument<Types.LoyaltyGetMarquellPartnerCodeByLoyaltyIdQuery, Types.LoyaltyGetMarquellPartnerCodeByLoyaltyIdQueryVariables>;
export const useLoyaltyGetMarquellPartnerCodeByLoyaltyIdQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyGetMarquellPartnerCodeByLoyaltyIdQuery, Types.LoyaltyGetMarquellPartnerCodeByLoyaltyIdQueryVariables>>;
export const useLoyaltyGetMarquellPartnerCodeByLoyaltyIdLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyGetMarquellPartnerCodeByLoyaltyIdQuery, Types.LoyaltyGetMarquellPartnerCodeByLoyaltyIdQueryVariables>>;

export const LoyaltyLinkMarquellAccountDocument: TypedDocument<Types.LoyaltyLinkMarquellAccountMutation, Types.LoyaltyLinkMarquellAccountMutationVariables>;
export const useLoyaltyLinkMarquellAccountMutation: ReturnType<typeof Hooks.mutationHook<Types.LoyaltyLinkMarquellAccountMutation, Types.LoyaltyLinkMarquellAccountMutationVariables>>;

export const LoyaltyBadgesDocument: TypedDocument<Types.LoyaltyBadgesQuery, Types.LoyaltyBadgesQueryVariables>;
export const useLoyaltyBadgesQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyBadgesQuery, Types.LoyaltyBadgesQueryVariables>>;
export const useLoyaltyBadgesLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyBadgesQuery, Types.LoyaltyBadgesQueryVariables>>;

export const LoyaltyUserNotificationsDocument: TypedDocument<Types.LoyaltyUserNotificationsQuery, Types.LoyaltyUserNotificationsQueryVariables>;
export const useLoyaltyUserNotificationsQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyUserNotificationsQuery, Types.LoyaltyUserNotificationsQueryVariables>>;
export const useLoyaltyUserNotificationsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyUserNotificationsQuery, Types.LoyaltyUserNotificationsQueryVariables>>;

export const MarkLoyaltyNotificationsAsReadDocument: TypedDocument<Types.MarkLoyaltyNotificationsAsReadMutation, Types.MarkLoyaltyNotificationsAsReadMutationVariables>;
export const useMarkLoyaltyNotificationsAsReadMutation: ReturnType<typeof Hooks.mutationHook<Types.MarkLoyaltyNotificationsAsReadMutation, Types.MarkLoyaltyNotificationsAsReadMutationVariables>>;

export const LoyaltyUserDocument: TypedDocument<Types.LoyaltyUserQuery, Types.LoyaltyUserQueryVariables>;
export const useLoyaltyUserQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyUserQuery, Types.LoyaltyUserQueryVariables>>;
export const useLoyaltyUserLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyUserQuery, Types.LoyaltyUserQueryVariables>>;

export const LoyaltyUserTransactionsDocument: TypedDocument<Types.LoyaltyUserTransactionsQuery, Types.LoyaltyUserTransactionsQueryVariables>;
export const useLoyaltyUserTransactionsQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyUserTransactionsQuery, Types.LoyaltyUserTransactionsQueryVariables>>;
export const useLoyaltyUserTransactionsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyUserTransactionsQuery, Types.LoyaltyUserTransactionsQueryVariables>>;

export const LoyaltyUserRewardsDocument: TypedDocument<Types.LoyaltyUserRewardsQuery, Types.LoyaltyUserRewardsQueryVariables>;
export const useLoyaltyUserRewardsQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyUserRewardsQuery, Types.LoyaltyUserRewardsQueryVariables>>;
export const useLoyaltyUserRewardsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyUserRewardsQuery, Types.LoyaltyUserRewardsQueryVariables>>;

export const LoyaltyUnauthenticatedRewardsDocument: TypedDocument<Types.LoyaltyUnauthenticatedRewardsQuery, Types.LoyaltyUnauthenticatedRewardsQueryVariables>;
export const useLoyaltyUnauthenticatedRewardsQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyUnauthenticatedRewardsQuery, Types.LoyaltyUnauthenticatedRewardsQueryVariables>>;
export const useLoyaltyUnauthenticatedRewardsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyUnauthenticatedRewardsQuery, Types.LoyaltyUnauthenticatedRewardsQueryVariables>>;

export const LoyaltyEngineRewardsDocument: TypedDocument<Types.LoyaltyEngineRewardsQuery, Types.LoyaltyEngineRewardsQueryVariables>;
export const useLoyaltyEngineRewardsQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyEngineRewardsQuery, Types.LoyaltyEngineRewardsQueryVariables>>;
export const useLoyaltyEngineRewardsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyEngineRewardsQuery, Types.LoyaltyEngineRewardsQueryVariables>>;

export const GetLoyaltyOffersDocument: TypedDocument<Types.GetLoyaltyOffersQuery, Types.GetLoyaltyOffersQueryVariables>;
export const useGetLoyaltyOffersQuery: ReturnType<typeof Hooks.queryHook<Types.GetLoyaltyOffersQuery, Types.GetLoyaltyOffersQueryVariables>>;
export const useGetLoyaltyOffersLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetLoyaltyOffersQuery, Types.GetLoyaltyOffersQueryVariables>>;

export const LoyaltyUserOffersDocument: TypedDocument<Types.LoyaltyUserOffersQuery, Types.LoyaltyUserOffersQueryVariables>;
export const useLoyaltyUserOffersQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyUserOffersQuery, Types.LoyaltyUserOffersQueryVariables>>;
export const useLoyaltyUserOffersLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyUserOffersQuery, Types.LoyaltyUserOffersQueryVariables>>;

export const LoyaltyUserOfferItemsDocument: TypedDocument<Types.LoyaltyUserOfferItemsQuery, Types.LoyaltyUserOfferItemsQueryVariables>;
export const useLoyaltyUserOfferItemsQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyUserOfferItemsQuery, Types.LoyaltyUserOfferItemsQueryVariables>>;
export const useLoyaltyUserOfferItemsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyUserOfferItemsQuery, Types.LoyaltyUserOfferItemsQueryVariables>>;

export const LoyaltyOffersDocument: TypedDocument<Types.LoyaltyOffersQuery, Types.LoyaltyOffersQueryVariables>;
export const useLoyaltyOffersQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyOffersQuery, Types.LoyaltyOffersQueryVariables>>;
export const useLoyaltyOffersLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyOffersQuery, Types.LoyaltyOffersQueryVariables>>;

export const LoyaltyOfferItemsDocument: TypedDocument<Types.LoyaltyOfferItemsQuery, Types.LoyaltyOfferItemsQueryVariables>;
export const useLoyaltyOfferItemsQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyOfferItemsQuery, Types.LoyaltyOfferItemsQueryVariables>>;
export const useLoyaltyOfferItemsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyOfferItemsQuery, Types.LoyaltyOfferItemsQueryVariables>>;

export const LoyaltyNotificationsRedeemableDocument: TypedDocument<Types.LoyaltyNotificationsRedeemableQuery, Types.LoyaltyNotificationsRedeemableQueryVariables>;
export const useLoyaltyNotificationsRedeemableQuery: ReturnType<typeof Hooks.queryHook<Types.LoyaltyNotificationsRedeemableQuery, Types.LoyaltyNotificationsRedeemableQueryVariables>>;
export const useLoyaltyNotificationsRedeemableLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LoyaltyNotificationsRedeemableQuery, Types.LoyaltyNotificationsRedeemableQueryVariables>>;

export const GetUserOrdersDocument: TypedDocument<Types.GetUserOrdersQuery, Types.GetUserOrdersQueryVariables>;
export const useGetUserOrdersQuery: ReturnType<typeof Hooks.queryHook<Types.GetUserOrdersQuery, Types.GetUserOrdersQueryVariables>>;
export const useGetUserOrdersLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetUserOrdersQuery, Types.GetUserOrdersQueryVariables>>;

export const GetUserOrderDocument: TypedDocument<Types.GetUserOrderQuery, Types.GetUserOrderQueryVariables>;
export const useGetUserOrderQuery: ReturnType<typeof Hooks.queryHook<Types.GetUserOrderQuery, Types.GetUserOrderQueryVariables>>;
export const useGetUserOrderLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetUserOrderQuery, Types.GetUserOrderQueryVariables>>;

export const PriceOrderDocument: TypedDocument<Types.PriceOrderMutation, Types.PriceOrderMutationVariables>;
export const usePriceOrderMutation: ReturnType<typeof Hooks.mutationHook<Types.PriceOrderMutation, Types.PriceOrderMutationVariables>>;

export const GetOrderDocument: TypedDocument<Types.GetOrderQuery, Types.GetOrderQueryVariables>;
export const useGetOrderQuery: ReturnType<typeof Hooks.queryHook<Types.GetOrderQuery, Types.GetOrderQueryVariables>>;
export const useGetOrderLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetOrderQuery, Types.GetOrderQueryVariables>>;

export const CommitOrderDocument: TypedDocument<Types.CommitOrderMutation, Types.CommitOrderMutationVariables>;
export const useCommitOrderMutation: ReturnType<typeof Hooks.mutationHook<Types.CommitOrderMutation, Types.CommitOrderMutationVariables>>;

export const UpdateOrderMutationDocument: TypedDocument<Types.UpdateOrderMutation, Types.UpdateOrderMutationVariables>;
export const useUpdateOrderMutation: ReturnType<typeof Hooks.mutationHook<Types.UpdateOrderMutation, Types.UpdateOrderMutationVariables>>;

export const DeliveryOrderStatusDocument: TypedDocument<Types.DeliveryOrderStatusQuery, Types.DeliveryOrderStatusQueryVariables>;
export const useDeliveryOrderStatusQuery: ReturnType<typeof Hooks.queryHook<Types.DeliveryOrderStatusQuery, Types.DeliveryOrderStatusQueryVariables>>;
export const useDeliveryOrderStatusLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.DeliveryOrderStatusQuery, Types.DeliveryOrderStatusQueryVariables>>;

export const CheckRefundEligibilityDocument: TypedDocument<Types.CheckRefundEligibilityQuery, Types.CheckRefundEligibilityQueryVariables>;
export const useCheckRefundEligibilityQuery: ReturnType<typeof Hooks.queryHook<Types.CheckRefundEligibilityQuery, Types.CheckRefundEligibilityQueryVariables>>;
export const useCheckRefundEligibilityLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.CheckRefundEligibilityQuery, Types.CheckRefundEligibilityQueryVariables>>;

export const PaymentConfigDocument: TypedDocument<Types.PaymentConfigQuery, Types.PaymentConfigQueryVariables>;
export const usePaymentConfigQuery: ReturnType<typeof Hooks.queryHook<Types.PaymentConfigQuery, Types.PaymentConfigQueryVariables>>;
export const usePaymentConfigLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.PaymentConfigQuery, Types.PaymentConfigQueryVariables>>;

export const StoredPaymentMethodsDocument: TypedDocument<Types.StoredPaymentMethodsQuery, Types.StoredPaymentMethodsQueryVariables>;
export const useStoredPaymentMethodsQuery: ReturnType<typeof Hooks.queryHook<Types.StoredPaymentMethodsQuery, Types.StoredPaymentMethodsQueryVariables>>;
export const useStoredPaymentMethodsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.StoredPaymentMethodsQuery, Types.StoredPaymentMethodsQueryVariables>>;

export const PaymentPreferencesDocument: TypedDocument<Types.PaymentPreferencesQuery, Types.PaymentPreferencesQueryVariables>;
export const usePaymentPreferencesQuery: ReturnType<typeof Hooks.queryHook<Types.PaymentPreferencesQuery, Types.PaymentPreferencesQueryVariables>>;
export const usePaymentPreferencesLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.PaymentPreferencesQuery, Types.PaymentPreferencesQueryVariables>>;

export const UserPaymentInformationDocument: TypedDocument<Types.UserPaymentInformationQuery, Types.UserPaymentInformationQueryVariables>;
export const useUserPaymentInformationQuery: ReturnType<typeof Hooks.queryHook<Types.UserPaymentInformationQuery, Types.UserPaymentInformationQueryVariables>>;
export const useUserPaymentInformationLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.UserPaymentInformationQuery, Types.UserPaymentInformationQueryVariables>>;

export const ApplePayValidationDocument: TypedDocument<Types.ApplePayValidationQuery, Types.ApplePayValidationQueryVariables>;
export const useApplePayValidationQuery: ReturnType<typeof Hooks.queryHook<Types.ApplePayValidationQuery, Types.ApplePayValidationQueryVariables>>;
export const useApplePayValidationLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.ApplePayValidationQuery, Types.ApplePayValidationQueryVariables>>;

export const AddPaymentMethodDocument: TypedDocument<Types.AddPaymentMethodMutation, Types.AddPaymentMethodMutationVariables>;
export const useAddPaymentMethodMutation: ReturnType<typeof Hooks.mutationHook<Types.AddPaymentMethodMutation, Types.AddPaymentMethodMutationVariables>>;

export const MergePrepaidDocument: TypedDocument<Types.MergePrepaidMutation, Types.MergePrepaidMutationVariables>;
export const useMergePrepaidMutation: ReturnType<typeof Hooks.mutationHook<Types.MergePrepaidMutation, Types.MergePrepaidMutationVariables>>;

export const DeletePaymentMethodDocument: TypedDocument<Types.DeletePaymentMethodMutation, Types.DeletePaymentMethodMutationVariables>;
export const useDeletePaymentMethodMutation: ReturnType<typeof Hooks.mutationHook<Types.DeletePaymentMethodMutation, Types.DeletePaymentMethodMutationVariables>>;

export const ReloadPrepaidDocument: TypedDocument<Types.ReloadPrepaidMutation, Types.ReloadPrepaidMutationVariables>;
export const useReloadPrepaidMutation: ReturnType<typeof Hooks.mutationHook<Types.ReloadPrepaidMutation, Types.ReloadPrepaidMutationVariables>>;

export const UpdateDefaultPaymentMethodDocument: TypedDocument<Types.UpdateDefaultPaymentMethodMutation, Types.UpdateDefaultPaymentMethodMutationVariables>;
export const useUpdateDefaultPaymentMethodMutation: ReturnType<typeof Hooks.mutationHook<Types.UpdateDefaultPaymentMethodMutation, Types.UpdateDefaultPaymentMethodMutationVariables>>;

export const LatestPaymentTransactionDocument: TypedDocument<Types.LatestPaymentTransactionQuery, Types.LatestPaymentTransactionQueryVariables>;
export const useLatestPaymentTransactionQuery: ReturnType<typeof Hooks.queryHook<Types.LatestPaymentTransactionQuery, Types.LatestPaymentTransactionQueryVariables>>;
export const useLatestPaymentTransactionLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.LatestPaymentTransactionQuery, Types.LatestPaymentTransactionQueryVariables>>;

export const UserAccountsDocument: TypedDocument<Types.UserAccountsQuery, Types.UserAccountsQueryVariables>;
export const useUserAccountsQuery: ReturnType<typeof Hooks.queryHook<Types.UserAccountsQuery, Types.UserAccountsQueryVariables>>;
export const useUserAccountsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.UserAccountsQuery, Types.UserAccountsQueryVariables>>;

export const GetEncryptionDetailsDocument: TypedDocument<Types.GetEncryptionDetailsMutation, Types.GetEncryptionDetailsMutationVariables>;
export const useGetEncryptionDetailsMutation: ReturnType<typeof Hooks.mutationHook<Types.GetEncryptionDetailsMutation, Types.GetEncryptionDetailsMutationVariables>>;

export const AddCreditAccountDocument: TypedDocument<Types.AddCreditAccountMutation, Types.AddCreditAccountMutationVariables>;
export const useAddCreditAccountMutation: ReturnType<typeof Hooks.mutationHook<Types.AddCreditAccountMutation, Types.AddCreditAccountMutationVariables>>;

export const PrepaidsReloadDocument: TypedDocument<Types.PrepaidsReloadMutation, Types.PrepaidsReloadMutationVariables>;
export const usePrepaidsReloadMutation: ReturnType<typeof Hooks.mutationHook<Types.PrepaidsReloadMutation, Types.PrepaidsReloadMutationVariables>>;

export const PrepaidByNumberDocument: TypedDocument<Types.PrepaidByNumberQuery, Types.PrepaidByNumberQueryVariables>;
export const usePrepaidByNumberQuery: ReturnType<typeof Hooks.queryHook<Types.PrepaidByNumberQuery, Types.PrepaidByNumberQueryVariables>>;
export const usePrepaidByNumberLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.PrepaidByNumberQuery, Types.PrepaidByNumberQueryVariables>>;

export const PromotionValidatePromoCodeDocument: TypedDocument<Types.PromotionValidatePromoCodeMutation, Types.PromotionValidatePromoCodeMutationVariables>;
export const usePromotionValidatePromoCodeMutation: ReturnType<typeof Hooks.mutationHook<Types.PromotionValidatePromoCodeMutation, Types.PromotionValidatePromoCodeMutationVariables>>;

export const PromotionRedeemPromoCodeDocument: TypedDocument<Types.PromotionRedeemPromoCodeMutation, Types.PromotionRedeemPromoCodeMutationVariables>;
export const usePromotionRedeemPromoCodeMutation: ReturnType<typeof Hooks.mutationHook<Types.PromotionRedeemPromoCodeMutation, Types.PromotionRedeemPromoCodeMutationVariables>>;

export const GetRestaurantDocument: TypedDocument<Types.GetRestaurantQuery, Types.GetRestaurantQueryVariables>;
export const useGetRestaurantQuery: ReturnType<typeof Hooks.queryHook<Types.GetRestaurantQuery, Types.GetRestaurantQueryVariables>>;
export const useGetRestaurantLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetRestaurantQuery, Types.GetRestaurantQueryVariables>>;

export const GetRestaurantsDocument: TypedDocument<Types.GetRestaurantsQuery, Types.GetRestaurantsQueryVariables>;
export const useGetRestaurantsQuery: ReturnType<typeof Hooks.queryHook<Types.GetRestaurantsQuery, Types.GetRestaurantsQueryVariables>>;
export const useGetRestaurantsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetRestaurantsQuery, Types.GetRestaurantsQueryVariables>>;

export const GetNearbyRestaurantsDocument: TypedDocument<Types.GetNearbyRestaurantsQuery, Types.GetNearbyRestaurantsQueryVariables>;
export const useGetNearbyRestaurantsQuery: ReturnType<typeof Hooks.queryHook<Types.GetNearbyRestaurantsQuery, Types.GetNearbyRestaurantsQueryVariables>>;
export const useGetNearbyRestaurantsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetNearbyRestaurantsQuery, Types.GetNearbyRestaurantsQueryVariables>>;

export const DeliveryRestaurantDocument: TypedDocument<Types.DeliveryRestaurantQuery, Types.DeliveryRestaurantQueryVariables>;
export const useDeliveryRestaurantQuery: ReturnType<typeof Hooks.queryHook<Types.DeliveryRestaurantQuery, Types.DeliveryRestaurantQueryVariables>>;
export const useDeliveryRestaurantLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.DeliveryRestaurantQuery, Types.DeliveryRestaurantQueryVariables>>;

export const GetDeliveryRestaurantsDocument: TypedDocument<Types.GetDeliveryRestaurantsQuery, Types.GetDeliveryRestaurantsQueryVariables>;
export const useGetDeliveryRestaurantsQuery: ReturnType<typeof Hooks.queryHook<Types.GetDeliveryRestaurantsQuery, Types.GetDeliveryRestaurantsQueryVariables>>;
export const useGetDeliveryRestaurantsLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetDeliveryRestaurantsQuery, Types.GetDeliveryRestaurantsQueryVariables>>;

export const GetFirstQuoteDocument: TypedDocument<Types.GetFirstQuoteQuery, Types.GetFirstQuoteQueryVariables>;
export const useGetFirstQuoteQuery: ReturnType<typeof Hooks.queryHook<Types.GetFirstQuoteQuery, Types.GetFirstQuoteQueryVariables>>;
export const useGetFirstQuoteLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.GetFirstQuoteQuery, Types.GetFirstQuoteQueryVariables>>;

export const SignUpDocument: TypedDocument<Types.SignUpMutation, Types.SignUpMutationVariables>;
export const useSignUpMutation: ReturnType<typeof Hooks.mutationHook<Types.SignUpMutation, Types.SignUpMutationVariables>>;

export const SignUpCompleteDocument: TypedDocument<Types.SignUpCompleteQuery, Types.SignUpCompleteQueryVariables>;
export const useSignUpCompleteQuery: ReturnType<typeof Hooks.queryHook<Types.SignUpCompleteQuery, Types.SignUpCompleteQueryVariables>>;
export const useSignUpCompleteLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.SignUpCompleteQuery, Types.SignUpCompleteQueryVariables>>;

export const ResendVerificationEmailDocument: TypedDocument<Types.ResendVerificationEmailMutation, Types.ResendVerificationEmailMutationVariables>;
export const useResendVerificationEmailMutation: ReturnType<typeof Hooks.mutationHook<Types.ResendVerificationEmailMutation, Types.ResendVerificationEmailMutationVariables>>;

export const ResendCurrentLoginOtpDocument: TypedDocument<Types.ResendCurrentLoginOtpMutation, Types.ResendCurrentLoginOtpMutationVariables>;
export const useResendCurrentLoginOtpMutation: ReturnType<typeof Hooks.mutationHook<Types.ResendCurrentLoginOtpMutation, Types.ResendCurrentLoginOtpMutationVariables>>;

export const SignInJwtDocument: TypedDocument<Types.SignInJwtMutation, Types.SignInJwtMutationVariables>;
export const useSignInJwtMutation: ReturnType<typeof Hooks.mutationHook<Types.SignInJwtMutation, Types.SignInJwtMutationVariables>>;

export const ValidateAuthJwtDocument: TypedDocument<Types.ValidateAuthJwtMutation, Types.ValidateAuthJwtMutationVariables>;
export const useValidateAuthJwtMutation: ReturnType<typeof Hooks.mutationHook<Types.ValidateAuthJwtMutation, Types.ValidateAuthJwtMutationVariables>>;

export const ValidateOtpDocument: TypedDocument<Types.ValidateOtpMutation, Types.ValidateOtpMutationVariables>;
export const useValidateOtpMutation: ReturnType<typeof Hooks.mutationHook<Types.ValidateOtpMutation, Types.ValidateOtpMutationVariables>>;

export const CreateOtpDocument: TypedDocument<Types.CreateOtpMutation, Types.CreateOtpMutationVariables>;
export const useCreateOtpMutation: ReturnType<typeof Hooks.mutationHook<Types.CreateOtpMutation, Types.CreateOtpMutationVariables>>;

export const CreateOtpIfUserExistsDocument: TypedDocument<Types.CreateOtpIfUserExistsMutation, Types.CreateOtpIfUserExistsMutationVariables>;
export const useCreateOtpIfUserExistsMutation: ReturnType<typeof Hooks.mutationHook<Types.CreateOtpIfUserExistsMutation, Types.CreateOtpIfUserExistsMutationVariables>>;

export const SocialLoginDocument: TypedDocument<Types.SocialLoginMutation, Types.SocialLoginMutationVariables>;
export const useSocialLoginMutation: ReturnType<typeof Hooks.mutationHook<Types.SocialLoginMutation, Types.SocialLoginMutationVariables>>;

export const PlusDataV2Document: TypedDocument<Types.PlusDataV2Query, Types.PlusDataV2QueryVariables>;
export const usePlusDataV2Query: ReturnType<typeof Hooks.queryHook<Types.PlusDataV2Query, Types.PlusDataV2QueryVariables>>;
export const usePlusDataV2LazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.PlusDataV2Query, Types.PlusDataV2QueryVariables>>;

export const PlusDataV3Document: TypedDocument<Types.PlusDataV3Query, Types.PlusDataV3QueryVariables>;
export const usePlusDataV3Query: ReturnType<typeof Hooks.queryHook<Types.PlusDataV3Query, Types.PlusDataV3QueryVariables>>;
export const usePlusDataV3LazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.PlusDataV3Query, Types.PlusDataV3QueryVariables>>;

export const StoreMenuDocument: TypedDocument<Types.StoreMenuQuery, Types.StoreMenuQueryVariables>;
export const useStoreMenuQuery: ReturnType<typeof Hooks.queryHook<Types.StoreMenuQuery, Types.StoreMenuQueryVariables>>;
export const useStoreMenuLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.StoreMenuQuery, Types.StoreMenuQueryVariables>>;

export const OneStoreMenuDocument: TypedDocument<Types.OneStoreMenuQuery, Types.OneStoreMenuQueryVariables>;
export const useOneStoreMenuQuery: ReturnType<typeof Hooks.queryHook<Types.OneStoreMenuQuery, Types.OneStoreMenuQueryVariables>>;
export const useOneStoreMenuLazyQuery: ReturnType<typeof Hooks.lazyQueryHook<Types.OneStoreMenuQuery, Types.OneStoreMenuQueryVariables>>;

export const CreateSupportCaseDocument: TypedDocument<Types.CreateSupportCaseMutation, Types.CreateSupportCaseMutationVariables>;
export const useCreateSupportCaseMutation: ReturnType<typeof Hooks.mutationHook<Types.CreateSupportCaseMutation, Types.CreateSupportCaseMutationVariables>>;
