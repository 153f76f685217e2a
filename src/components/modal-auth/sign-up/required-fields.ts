type Requirement = boolean | { locales: readonly string[] };
export type OptionalField = 'dob' | 'phoneNumber' | 'zipcode';

/** Which of the optional details a region insists on. */
export const validationConfig: Record<OptionalField, { required: Requirement }> = {
  dob: { required: false },
  phoneNumber: { required: false },
  zipcode: { required: false },
};

export function isFieldRequired(
  field: OptionalField,
  region: string,
  config = validationConfig,
): boolean {
  const { required } = config[field];
  return typeof required === 'boolean' ? required : required.locales.includes(region);
}
