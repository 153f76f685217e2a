import { useFeatureAccountForm } from '@/state/content/use-feature-account-form';
import { useFeatureDisclaimers } from '@/state/content/use-feature-disclaimers';
import { useLoyaltyContent } from '@/state/content/use-loyalty-content';

/** The legal texts of the form; what the content service doesn't have isn't shown. */
export function useSignUpContent() {
  const { featureDisclaimers } = useFeatureDisclaimers();
  const { featureAccountForm } = useFeatureAccountForm();
  const { birthdayLegalText } = useLoyaltyContent();
  return {
    country: featureDisclaimers?.country?.locale ?? undefined,
    phoneNumber: featureDisclaimers?.phoneNumber?.locale ?? undefined,
    signUpDisclaimers: featureDisclaimers?.signUpDisclaimers?.locale ?? undefined,
    signUpMarketDisclaimers: featureDisclaimers?.signUpMarketDisclaimers?.locale ?? undefined,
    postalOrZipDisclaimer: featureAccountForm?.postalOrZipDisclaimer?.locale ?? undefined,
    birthdayLegalText: birthdayLegalText ?? undefined,
  };
}
