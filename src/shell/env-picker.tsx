import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { showAlert } from '@/platform/alert';
import { reloadApp } from '@/platform/app-reload';
import { deviceStorage } from '@/platform/device-storage';
import { primitive } from '@/ruv/themes/zu/primitives';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import {
  env,
  envPickerStorage,
  getBakedInEnvConfig,
  region as currentRegion,
  setPickedEnvConfig,
} from '@/utils/environment';
import { WebLocalStorage } from '@/utils/local-storage';

import { AnimatedSplashScreen } from '@/utils/splash-screen';

const ENVIRONMENTS = ['dev', 'qa', 'staging', 'prod'];
const REGIONS = ['US', 'CA'];

/** Another environment knows neither this guest nor this cart. */
export async function clearAllLocalDataForEnvSwitch(): Promise<void> {
  envPickerStorage?.clear();
  await deviceStorage.clear().catch(() => undefined);
  NativeAuthStorage.clear();
  WebLocalStorage.clearAll();
  WebLocalStorage.setCurrentVersion();
}

function confirm(message: string, onConfirm: () => void) {
  showAlert({
    title: 'Confirmation',
    message,
    buttons: [{ text: 'Cancel' }, { text: 'OK', onPress: onConfirm }],
  });
}

/** Lets testers run the same installed app against another environment and region. */
export function EnvPicker({ isDiagnosticsScreen = false }: { isDiagnosticsScreen?: boolean }) {
  const [environment, setEnvironment] = useState(env());
  const [region, setRegion] = useState(currentRegion);
  useEffect(() => void AnimatedSplashScreen.hide(), []);

  const pick = (config: { buildRegion: string; env: string }) => {
    setPickedEnvConfig(config);
    reloadApp();
  };
  const handleContinue = () => {
    if (environment === env() && region === currentRegion) {
      const { buildRegion = 'US', env: bakedIn = 'dev' } = getBakedInEnvConfig();
      pick({ buildRegion, env: bakedIn });
      return;
    }
    confirm(
      `This will clear out all app storage including login and restart the app using "${environment}" "${region}". Continue?`,
      () =>
        void clearAllLocalDataForEnvSwitch().then(() =>
          pick({ buildRegion: region, env: environment }),
        ),
    );
  };
  const handleReset = () =>
    confirm(
      'This will clear out all app storage including login and restart the app using the default environment. Continue?',
      () => void clearAllLocalDataForEnvSwitch().then(reloadApp),
    );

  const choices = (
    values: string[],
    chosen: string,
    current: string,
    choose: (value: string) => void,
  ) =>
    values.map((value) => (
      <Pressable
        key={value}
        role="radio"
        aria-checked={value === chosen}
        onPress={() => choose(value)}
        style={styles.choice}
      >
        <Text style={styles.text}>
          {`${value === chosen ? '●' : '○'} ${value}${value === current ? ' (current)' : ''}`}
        </Text>
      </Pressable>
    ));

  return (
    <View style={styles.page} testID="env-picker">
      <Text style={styles.heading}>Select an environment:</Text>
      {choices(ENVIRONMENTS, environment, env(), setEnvironment)}
      <Text style={styles.heading}>Select a region:</Text>
      {choices(REGIONS, region, currentRegion, setRegion)}
      <Pressable role="button" style={styles.button} onPress={handleContinue}>
        <Text style={styles.buttonText}>Continue</Text>
      </Pressable>
      <Pressable role="button" style={styles.choice} onPress={handleReset}>
        <Text style={styles.text}>Reset & Restart</Text>
      </Pressable>
      {isDiagnosticsScreen ? null : (
        <Text style={styles.text}>
          The environment can be changed at any time on the diagnostics screen.
        </Text>
      )}
    </View>
  );
}

const { zu, spacing } = primitive;
const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    padding: spacing.$6,
    backgroundColor: zu.$mayoEggWhite,
  },
  heading: { fontSize: 18, fontWeight: '700', color: zu.$dodBrown, marginTop: spacing.$4 },
  choice: { paddingVertical: spacing.$3 },
  text: { fontSize: 16, color: zu.$dodBrown },
  button: {
    marginVertical: spacing.$4,
    padding: spacing.$3,
    borderRadius: 24,
    alignItems: 'center',
    backgroundColor: zu.$fieryRed,
  },
  buttonText: { fontSize: 16, fontWeight: '700', color: zu.$white },
});
