/** The legal texts of the form; what the content service doesn't have isn't shown. */
export interface SignUpContent {
  country?: string;
  phoneNumber?: string;
  signUpDisclaimers?: string;
  signUpMarketDisclaimers?: string;
  postalOrZipDisclaimer?: string;
  birthdayLegalText?: string;
}

export const useSignUpContent = (): SignUpContent => ({});
