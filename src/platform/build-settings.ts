/** What a build says of the outside services that this folder speaks to. */
export interface BuildSettings {
  /** Undefined where a service's own address applies, or where the build has no such service. */
  getServiceAddress: (service: string) => string | undefined;
  /** Empty when the build has none. */
  getApiKey: (key: string) => string;
}

let settings: BuildSettings = { getServiceAddress: () => undefined, getApiKey: () => '' };

/** The start of the app hands them in, since they are read with what stands above this folder. */
export const setBuildSettings = (given: BuildSettings): void => void (settings = given);

export const getServiceAddress: BuildSettings['getServiceAddress'] = (service) =>
  settings.getServiceAddress(service);
export const getApiKey: BuildSettings['getApiKey'] = (key) => settings.getApiKey(key);
