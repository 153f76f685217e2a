import { getConfigValue, type AppConfig } from './get-config-value';

/** A build setting in a screen; the empty text when it isn't set and no default is given. */
export function useConfigValue<Key extends keyof AppConfig, Default = ''>({
  key,
  defaultValue = '' as Default,
}: {
  key: Key;
  defaultValue?: Default;
}) {
  return getConfigValue({ key, defaultValue });
}
