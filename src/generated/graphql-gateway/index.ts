// PLACEHOLDER of AUTH until `npm run codegen` writes this file: overwrite it.
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';

import { useQuery, type QueryHookOptions } from '@/remote/graphql/query-hooks';

type V = Record<string, unknown>;
type M<T> = T | null | undefined;
export type ProviderType = 'APPLE' | 'FACEBOOK' | 'GOOGLE';
export interface UpdateUserDetailsInput {
  name?: M<string>; dob?: M<string>; phoneNumber?: M<string>; zipcode?: M<string>;
  communicationPreferences?: M<{ id: string; value: string }[]>; promotionalEmails?: M<boolean>;
  favoriteStores?: M<{ storeId: string; storeNumber: string }[]>;
  defaultAccountIdentifier?: M<string>; defaultPaymentAccountId?: M<string>;
}
export type SaveDeliveryAddressInput = V; export type EditDeliveryAddressInput = V; export type RemoveDeliveryAddressInput = V;
export interface SocialLoginInput { providerType: ProviderType; providerToken: string }
export interface SignUpUserInput {
  country: string; dob?: M<string>; name: string; phoneNumber?: M<string>; platform: string; providerType?: M<ProviderType>; stage: string;
  userName: string; wantsPromotionalEmails?: M<boolean>; zipcode?: M<string>; favoriteStores?: M<{ storeId: string; storeNumber: string }[]>; crmAttributes?: M<V>;
}
export interface UserDetailsFragment {
  name?: M<string>; dob?: M<string>; phoneNumber?: M<string>; phoneVerified?: M<boolean>; email?: M<string>; emailVerified?: M<boolean>; promotionalEmails?: M<boolean>;
  isoCountryCode?: M<string>; zipcode?: M<string>; defaultAccountIdentifier?: M<string>; defaultFdAccountId?: M<string>; defaultPaymentAccountId?: M<string>;
  defaultReloadAmt?: M<number>; autoReloadEnabled?: M<boolean>; autoReloadThreshold?: M<number>; loyaltyTier?: M<string>; adsPersonalizationOptOut?: M<boolean>;
  deliveryAddresses?: M<V[]>; communicationPreferences?: M<{ id: string; value: string }[]>; favoriteStores?: M<{ storeId: string; storeNumber: string }[]>;
}
export interface GetMeQuery { me?: M<{ kxLegacyCognitoId?: M<string>; cognitoId: string; loyaltyId?: M<string>; details?: M<UserDetailsFragment> }> }

const details = `details { adsPersonalizationOptOut name dob phoneNumber phoneVerified email emailVerified promotionalEmails isoCountryCode zipcode defaultAccountIdentifier defaultFdAccountId defaultPaymentAccountId defaultReloadAmt autoReloadEnabled autoReloadThreshold deliveryAddresses { addressLine1 addressLine2 city country defaultInstruction phoneNumber route state streetNumber zip latitude longitude alias } communicationPreferences { id value } favoriteStores { storeId storeNumber } loyaltyTier }`;
export const GetMeDocument: TypedDocumentNode<GetMeQuery, V> = gql`query GetMe { me @authRequired { kxLegacyCognitoId cognitoId ${details} loyaltyId } }`;
export const useGetMeQuery = (options: QueryHookOptions<GetMeQuery, V> = {}) => useQuery(GetMeDocument, options);
export const useSignUpCompleteQuery = (options: QueryHookOptions<{ signUpComplete?: unknown }, V> = {}) =>
  useQuery<{ signUpComplete?: unknown }, V>(gql`query SignUpComplete($jwt: String!) { signUpComplete(jwt: $jwt) }`, options);

const mutation = <Data, Variables extends V>(text: string) => {
  const document = gql(text) as TypedDocumentNode<Data, Variables>;
  return (options: useMutation.Options<Data, Variables> = {}) => useMutation<Data, Variables>(document, options as never);
};
interface Input<T> extends V { input: T }
interface Challenge { challengeCode?: M<string>; sessionId?: M<string>; email?: M<string> }
export const useUpdateMeMutation = mutation<{ updateMe?: M<{ details?: M<UserDetailsFragment> }> }, { details: UpdateUserDetailsInput }>(
  `mutation UpdateMe($details: UpdateUserDetailsInput!) { updateMe(details: $details) @authRequired { ${details} } }`);
const address = (name: string) => `mutation ${name}DeliveryAddress($input: ${name}DeliveryAddressInput!) { ${name.toLowerCase()}DeliveryAddress(input: $input) { deliveryAddresses { alias addressLine1 city phoneNumber } } }`;
export const useSaveDeliveryAddressMutation = mutation<V, Input<V>>(address('Save'));
export const useEditDeliveryAddressMutation = mutation<V, Input<V>>(address('Edit'));
export const useRemoveDeliveryAddressMutation = mutation<V, Input<V>>(address('Remove'));
export const useCreateOtpIfUserExistsMutation = mutation<{ createOTPIfUserExists?: M<{ success: boolean }> }, Input<V>>(
  `mutation CreateOTPIfUserExists($input: CreateOTPInput!) { createOTPIfUserExists(input: $input) { success otp { maxValidateAttempts ttl } } }`);
export const useValidateOtpMutation = mutation<{ exchangeOTPCodeForCognitoCredentials?: M<Challenge> }, Input<V>>(
  `mutation ValidateOTP($input: ExchangeOTPCodeForCredentialsInput!) { exchangeOTPCodeForCognitoCredentials(input: $input) { challengeCode sessionId email } }`);
export const useResendCurrentLoginOtpMutation = mutation<V, Input<V>>(
  `mutation ResendCurrentLoginOTP($input: ResendOTPInput!) { resendCurrentLoginOTP(input: $input) { maxValidateAttempts ttl } }`);
export const useSocialLoginMutation = mutation<{ socialLogin?: M<Challenge> }, Input<SocialLoginInput>>(
  `mutation SocialLogin($input: SocialLoginInput!) { socialLogin(input: $input) { sessionId challengeCode email } }`);
export const useSignUpMutation = mutation<{ signUp?: M<string> }, Input<SignUpUserInput>>(
  `mutation SignUp($input: SignUpUserInput!) { signUp(userInfo: $input) }`);
export const useSignInJwtMutation = mutation<{ signInJWT?: unknown }, Input<V>>(
  `mutation SignInJWT($input: SignInUserInput!) { signInJWT(userInfo: $input) }`);
export const useValidateAuthJwtMutation = mutation<{ validateAuthJwt?: M<Challenge> }, Input<{ jwt: string }>>(
  `mutation ValidateAuthJwt($input: validateAuthJwtInput!) { validateAuthJwt(authInput: $input) { challengeCode sessionId } }`);
