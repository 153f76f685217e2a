import { ISOs, RegionToISOs } from '@/utils/geolocation/countries';
import { PROD_DEFAULT_REGION } from '@/utils/intl/locales';
import type { DateObject } from '@/utils/form-validation/rules';

export interface SignUpFormValues extends Record<string, unknown> {
  email: string;
  /** The first name. */
  name: string;
  phoneNumber: string;
  zipcode: string;
  dob: DateObject;
  /** "USA" or "CAN". */
  country: string;
  agreesToTermsOfService: boolean;
  wantsPromotionalEmails: boolean;
  favoriteLocation?: { storeId?: string; storeNumber?: string };
}

export const initialFormState = ({ regionIso }: { regionIso?: string } = {}): SignUpFormValues => ({
  email: '',
  name: '',
  phoneNumber: '',
  zipcode: '',
  dob: { year: '', month: '', day: '' },
  country: regionIso ?? RegionToISOs[PROD_DEFAULT_REGION] ?? ISOs.USA!,
  agreesToTermsOfService: false,
  wantsPromotionalEmails: false,
});
