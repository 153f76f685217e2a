import type { UserOrderFragment } from '@/generated/graphql-gateway';
import type { SupportCaseInput } from '@/generated/graphql-gateway/types';
import { serializeServiceMode } from '@/state/amplitude/serializers';
import type { User } from '@/state/auth';
import type { FormatMessage } from '@/state/intl/format-message';
import {
  formatDateObject,
  isEmailValid,
  requiredValidDateObject,
  type DateObject,
} from '@/utils/form-validation/rules';
import { getFormErrorsForStruct, structWithRequiredString } from '@/utils/form-validation/schema';

/** What a guest fills in. */
export type SupportFormValues = {
  name: string;
  email: string;
  comments: string;
  serviceMode: string;
  agreesToTermsOfService: boolean;
  /** The number and address of the restaurant that was visited, and the day. */
  storeId: string;
  storeAddress: string;
  orderDateTime: DateObject;
};

export const getInitialValues = (user: User | null): SupportFormValues => ({
  name: user?.details?.name ?? '',
  email: user?.details?.email ?? '',
  comments: '',
  serviceMode: '',
  agreesToTermsOfService: false,
  storeId: '',
  storeAddress: '',
  orderDateTime: { month: '', day: '', year: '' },
});

const createStruct = structWithRequiredString({ types: { requiredValidDateObject } });
const usualFields = {
  name: 'requiredString',
  email: 'requiredString',
  comments: 'requiredString',
  agreesToTermsOfService: 'requiredBoolean',
};
const usualStruct = createStruct(usualFields);
const visitStruct = createStruct({
  ...usualFields,
  storeId: 'requiredString',
  storeAddress: 'requiredString',
  orderDateTime: 'requiredValidDateObject',
});
const ERRORS = {
  requiredString: 'requiredField',
  requiredBoolean: 'requiredField',
  requiredValidDateObject: 'requiredDate',
};

export function validateSupportForm(
  values: SupportFormValues,
  showRestaurantSelector: boolean,
  formatMessage: FormatMessage,
): Record<string, string> {
  const struct = showRestaurantSelector ? visitStruct : usualStruct;
  return {
    // Keyboards put a space after what they suggest.
    ...(isEmailValid(values.email.trim())
      ? undefined
      : { email: formatMessage({ id: 'notValidEmailError' }) }),
    ...getFormErrorsForStruct(
      struct,
      ERRORS,
      formatMessage as (message: { id: string }) => string,
    )(values),
  };
}

/** What the form is about, beside what was typed. */
interface Subject {
  topicName: string;
  issueName: string;
  issueId: string;
  showRestaurantSelector: boolean;
  order: UserOrderFragment | undefined;
  orderTime: string;
  region: string;
  user: User | null;
}

export function getCaseInfo(values: SupportFormValues, subject: Subject): SupportCaseInput {
  const { order, user } = subject;
  const orderMode = order?.cart.serviceMode;
  return {
    name: values.name,
    email: values.email.trim(),
    comments: values.comments,
    issueId: subject.issueId,
    issueSubCategory: `${subject.topicName}: ${subject.issueName}`,
    serviceMode: orderMode ? serializeServiceMode(orderMode) : values.serviceMode,
    ...(subject.showRestaurantSelector && {
      storeId: values.storeId,
      storeAddress: values.storeAddress,
      orderDateTime: formatDateObject(values.orderDateTime),
    }),
    ...(order?.tovarOrderId && { tovarOrderId: order.tovarOrderId }),
    userRegion: subject.region,
    userAccountRegion: user?.details?.isoCountryCode || null,
    localStoreOrderTime: subject.orderTime,
  };
}

type PostalAddress = Partial<
  Record<
    'address1' | 'address2' | 'city' | 'stateProvince' | 'country' | 'postalCode',
    string | null
  >
>;

/** An address in one line. */
export const getAddress = (address: PostalAddress | null | undefined): string =>
  [
    address?.address1,
    address?.address2,
    address?.city,
    address?.stateProvince,
    address?.country,
    address?.postalCode,
  ]
    .filter(Boolean)
    .join(', ');
