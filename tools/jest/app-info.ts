import { getDynamicAppConfig } from '../../src/utils/environment/get-dynamic-app-config';

/** Tests run as a build for the US and the dev environment, unless they say otherwise. */
export const runningConfig: Record<string, unknown> = {
  ...getDynamicAppConfig('US', 'dev'),
  minDevLogLevel: 'fatal',
};
export const embeddedConfig = runningConfig;
export const appVersion = '8.0.0';
export const androidPackage = 'com.velkaro.app';
export const runtimeVersion = '8.0.0';
export const binaryRuntimeAppVersionWithBuildNumber = '8.0.0.1';
