import { EnvPicker } from '@/pages/diagnostics/env-picker';
import { useEffect, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { primitive } from '@/ruv/themes/zu/primitives';
import { shouldShowEnvPickerAtStart } from '@/utils/environment';
import { handleFatalError } from '@/utils/fatal-errors';
import { logger } from '@/utils/logger';
import { logMeasurement, Measures, PerformanceMarks, setMark } from '@/utils/performance/marks';

import { connectDesignSystem } from './connect-design-system';
import { useDeeplinks } from './deep-links/manager';
import { useSystemLinks } from './deep-links/use-system-links';
import { GlobalMounts } from './global-mounts';
import { ReduceProviders } from './providers';
import { areRequiredInitsDone, optionalInits, requiredInits } from './start-up';
import { useOtaLogger } from './use-ota-logger';
import { useStaticPath } from './use-static-path';

connectDesignSystem();

/** Holds the app back until what every screen needs is there. */
export function AppInner({ routes }: { routes: ReactNode }) {
  const [isAppReady, setIsAppReady] = useState(areRequiredInitsDone);
  useStaticPath();
  useOtaLogger();
  useDeeplinks({ isAppReady });
  useSystemLinks({ isAppReady });

  useEffect(() => {
    const start = async () => {
      logger.info({ message: 'The app has started', isAppStart: true });
      setMark(PerformanceMarks.APP_LOADING_START);
      await requiredInits;
      await optionalInits;
      logMeasurement(Measures.APP_LOADING, PerformanceMarks.APP_LOADING_START);
      setIsAppReady(true);
    };
    start().catch((error: unknown) => handleFatalError('InitError', error));
  }, []);

  if (shouldShowEnvPickerAtStart()) return <EnvPicker />;
  if (!isAppReady) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator size="large" color={primitive.zu.$fieryRed} />
      </View>
    );
  }
  return (
    <ReduceProviders>
      <GlobalMounts routes={routes} />
    </ReduceProviders>
  );
}

const styles = StyleSheet.create({
  loading: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primitive.zu.$mayoEggWhite,
  },
});
