import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { showAlert } from '@/platform/alert';
import { primitive } from '@/ruv/themes/zu/primitives';
import {
  env,
  Region,
  region as currentRegion,
  setPickedEnvConfig,
  TOVAREnv,
} from '@/utils/environment';
import { AnimatedSplashScreen } from '@/utils/splash-screen';

import { clearAllLocalDataForEnvSwitch, restartApp } from './switch-environment';

const ENVIRONMENTS = [TOVAREnv.DEV, TOVAREnv.QA, TOVAREnv.STAGING, TOVAREnv.PROD];
const REGIONS = [Region.US, Region.CA];

const confirm = (message: string, onConfirm: () => void) =>
  showAlert({
    title: 'Confirmation',
    message,
    buttons: [{ text: 'Cancel' }, { text: 'OK', onPress: onConfirm }],
  });

interface ChoicesProps {
  title: string;
  values: readonly string[];
  chosen: string;
  current: string;
  onChoose: (value: string) => void;
}

const Choices = ({ title, values, chosen, current, onChoose }: ChoicesProps) => (
  <View role="radiogroup" aria-label={title}>
    <Text style={styles.heading}>{title}</Text>
    {values.map((value) => (
      <Pressable
        key={value}
        testID={`env-picker-${value}`}
        role="radio"
        aria-checked={value === chosen}
        style={styles.choice}
        onPress={() => onChoose(value)}
      >
        <View style={[styles.ring, value === chosen && styles.chosenRing]}>
          {value === chosen ? <View style={styles.dot} /> : null}
        </View>
        <Text style={styles.text}>
          {value}
          {value === current ? <Text style={styles.bold}> (current)</Text> : null}
        </Text>
      </Pressable>
    ))}
  </View>
);

/**
 * Lets testers run the same installed app against another environment and region. It may stand in
 * place of the whole app, so it relies on none of its providers.
 */
export function EnvPicker({ isDiagnosticsScreen = false }: { isDiagnosticsScreen?: boolean }) {
  const [environment, setEnvironment] = useState(env());
  const [region, setRegion] = useState(currentRegion);
  const [disabled, setDisabled] = useState(false);
  useEffect(() => void AnimatedSplashScreen.hide(), []);

  const restartWithPick = () => {
    setPickedEnvConfig({ buildRegion: region, env: environment });
    restartApp();
  };
  const clearAndThen = async (restart: () => void) => {
    setDisabled(true);
    await clearAllLocalDataForEnvSwitch();
    restart();
  };
  const handleContinue = () => {
    if (environment === env() && region === currentRegion) return restartWithPick();
    confirm(
      `This will clear out all app storage including login and restart the app using "${environment}" "${region}". Continue?`,
      () => void clearAndThen(restartWithPick),
    );
  };
  const handleReset = () =>
    confirm(
      'This will clear out all app storage including login and restart the app using the default environment. Continue?',
      () => void clearAndThen(restartApp),
    );

  const content = (
    <>
      <Choices
        title="Select an environment:"
        values={ENVIRONMENTS}
        chosen={environment}
        current={env()}
        onChoose={setEnvironment}
      />
      <Choices
        title="Select a region:"
        values={REGIONS}
        chosen={region}
        current={currentRegion}
        onChoose={setRegion}
      />
      <Pressable
        role="button"
        aria-label="Continue"
        aria-busy={disabled}
        disabled={disabled}
        style={[styles.button, styles.filled]}
        onPress={handleContinue}
      >
        {disabled ? (
          <ActivityIndicator color={primitive.$white} />
        ) : (
          <Text style={[styles.buttonText, { color: primitive.$white }]}>Continue</Text>
        )}
      </Pressable>
      <Pressable role="button" disabled={disabled} style={styles.button} onPress={handleReset}>
        <Text style={styles.buttonText}>Reset & Restart</Text>
      </Pressable>
    </>
  );

  if (isDiagnosticsScreen) return <View testID="env-picker">{content}</View>;
  return (
    <SafeAreaView style={styles.page} testID="env-picker">
      <ScrollView contentContainerStyle={styles.margin}>
        {content}
        <Text style={styles.text}>
          The environment can be changed at any time on the diagnostics screen.
        </Text>
      </ScrollView>
    </SafeAreaView>
  );
}

const { zu, spacing } = primitive;
const { red } = Styles.color;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: zu.$mayoEggWhite },
  margin: { margin: 20 },
  heading: { fontSize: 18, fontWeight: '700', color: zu.$dodBrown, marginTop: spacing.$4 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: spacing.$3, minHeight: 48 },
  ring: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: Styles.color.grey.two,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosenRing: { borderColor: red },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: red },
  text: { fontSize: 16, color: zu.$dodBrown },
  bold: { fontWeight: '700' },
  button: {
    minHeight: 48,
    marginVertical: spacing.$2,
    borderRadius: 24,
    borderWidth: 2,
    borderColor: red,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { backgroundColor: red },
  buttonText: { fontSize: 16, fontWeight: '700', color: red },
});
