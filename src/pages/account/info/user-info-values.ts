import type { User, UserDetails } from '@/state/auth';
import type { UserInfoValues } from '@/state/auth/use-current-user';
import { sanitizePhoneNumber } from '@/utils/form-validation/phone-number';
import { dobStringToObj, formatDateObject, type DateObject } from '@/utils/form-validation/rules';

/** Amounts in cents. */
const DEFAULT_RELOAD = 500;

type ShownValues = 'email' | 'name' | 'phoneNumber' | 'dob' | 'zipcode';

/** What the profile shows, and the account's other settings as a save wants them. */
export type UserInfoFormValues = Omit<UserInfoValues, ShownValues | 'isoCountryCode'> &
  Record<Exclude<ShownValues, 'dob'>, string> & {
    dob: DateObject;
    isoCountryCode: NonNullable<UserInfoValues['isoCountryCode']>;
    adsPersonalizationOptOut: boolean;
  };

export function getInitialValues(user: User | null): UserInfoFormValues {
  const details: Partial<UserDetails> = user?.details ?? {};
  return {
    email: details.email ?? '',
    name: details.name ?? '',
    phoneNumber: details.phoneNumber ?? '',
    dob: dobStringToObj(details.dob ?? ''),
    zipcode: details.zipcode ?? '',
    isoCountryCode: details.isoCountryCode ?? 'USA',
    adsPersonalizationOptOut: details.adsPersonalizationOptOut ?? false,
    agreesToTermsOfService: true,
    promotionalEmails: Boolean(details.promotionalEmails),
    defaultReloadAmt: details.defaultReloadAmt ?? DEFAULT_RELOAD,
    defaultReloadPaymentMethodId: details.defaultPaymentAccountId ?? '',
    defaultCheckoutPaymentMethodId:
      details.defaultAccountIdentifier ?? details.defaultFdAccountId ?? '',
    autoReloadEnabled: details.autoReloadEnabled ?? false,
    autoReloadThreshold: details.autoReloadThreshold ?? DEFAULT_RELOAD,
  };
}

/** The form's values as the account keeps them. */
export async function toUserInfo(values: UserInfoFormValues): Promise<UserInfoValues> {
  const { phoneNumber, isoCountryCode, dob } = values;
  return {
    ...values,
    dob: formatDateObject(dob),
    phoneNumber: phoneNumber ? await sanitizePhoneNumber(phoneNumber, isoCountryCode) : null,
  };
}
