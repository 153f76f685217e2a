/** Names of the headers that requests to both backends share. */
export enum Header {
  LANGUAGE = 'x-ui-language',
  UI_PLATFORM = 'x-ui-platform',
  UI_VERSION = 'x-ui-version',
  PLATFORM_FRAMEWORK = 'x-platform-framework',
  REGION = 'x-ui-region',
  SESSION_ID = 'X-Session-Id',
  CONTENT_TYPE = 'content-type',
  LD_CONTEXT = 'X-LD-Context',
}

/** What every request carries, as it is when the request leaves. */
export const headers: Partial<Record<Header, string>> = {
  [Header.UI_PLATFORM]: 'app',
  [Header.PLATFORM_FRAMEWORK]: 'react-native',
  [Header.CONTENT_TYPE]: 'application/json',
};

export function setHeaders(name: Header, value: string): void {
  headers[name] = value;
}
