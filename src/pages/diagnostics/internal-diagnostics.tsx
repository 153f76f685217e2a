import {
  EnvItem,
  EnvItemBoolean,
  EnvList,
  HiddenEnvItem,
  HiddenSection,
} from '@/components/diagnostics/env-item';
import { crashReporter } from '@/platform/crash-reporter';
import type { Variants } from '@/platform/amplitude-experiment';
import { Button } from '@/ruv/components/button';
import { Divider } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { RunningExperiments } from '@/state/experiments';
import { useLDContext } from '@/state/launchdarkly';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { getConfigValues } from '@/utils/environment';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { LocalStorageItems } from './local-storage-items';
import { StoreDiagnostics } from './store-diagnostics';

function ExperimentFlags() {
  const variants = WebLocalStorage.getItem<Variants>(StorageKeys.AMPLITUDE_VARIANTS) ?? {};
  return Object.values(RunningExperiments).map((key) => (
    <EnvItem key={key} envKey={key} value={variants[key]?.value ?? 'OFF'} />
  ));
}

const ConfigSettings = () =>
  Object.entries(getConfigValues()).map(([key, value]) => (
    <HiddenEnvItem key={key} envKey={key} value={JSON.stringify(value)} />
  ));

function LDFlags() {
  const { flags, flagsLoadStatus } = useLDContext();
  const sorted = Object.keys(flags).sort();
  const isSwitch = (key: string) => typeof flags[key] === 'boolean';
  const others = sorted.filter((key) => !isSwitch(key));
  return (
    <>
      <EnvItem envKey="Flags Load Status" value={flagsLoadStatus} />
      {sorted.filter(isSwitch).map((key) => (
        <EnvItemBoolean key={key} envKey={key} value={flags[key]} />
      ))}
      <Divider my="$2" />
      <EnvList data={Object.fromEntries(others.map((key) => [key, JSON.stringify(flags[key])]))} />
    </>
  );
}

const ForceCrash = () => (
  <>
    <Text mb="$5">
      Force Crash the App. Useful for testing crash handling, logging or other situations.
    </Text>
    <Button onPress={crashReporter.crash}>Force Crash App</Button>
  </>
);

/** Everything that this run of the app goes by, for those who test it. */
export const InternalDiagnostics = () => (
  <>
    <Header variant="headerFour" accessibilityLevel={2}>
      User Auth Info
    </Header>
    <EnvItem envKey="Auth Token" value={NativeAuthStorage.getItem(StorageKeys.USER_AUTH_TOKEN)} />
    <Divider my="$4" />
    <HiddenSection title="Experiments" content={<ExperimentFlags />} />
    <Divider my="$4" />
    <HiddenSection title="Config Settings" content={<ConfigSettings />} />
    <Divider my="$4" />
    <HiddenSection title="LaunchDarkly Flags" content={<LDFlags />} />
    <Divider my="$4" />
    <HiddenSection title="Local Storage Items" content={<LocalStorageItems />} />
    <Divider my="$4" />
    <HiddenSection title="Force Crash App" content={<ForceCrash />} />
    <Divider my="$4" />
    <StoreDiagnostics />
  </>
);
