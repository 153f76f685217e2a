/** Language code of the browser's first choice; undefined when it names none. */
export const getDeviceLanguage = (): string | undefined =>
  navigator.language?.split('-')[0]?.toLowerCase() || undefined;
