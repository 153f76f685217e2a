import { DrawerPage } from '@/components/drawer-page';
import { HiddenSection } from '@/components/diagnostics/env-item';
import { Divider } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { allowEnvPicker, env, region } from '@/utils/environment';

import { EnvPicker } from './env-picker';
import { InternalDiagnostics } from './internal-diagnostics';
import { PublicDiagnostics } from './public-diagnostics';

function Configs() {
  const isInternal = useFlag(LaunchDarklyFlag.ENABLE_INTERNAL_DIAGNOSTIC_TOOLS);
  return (
    <>
      <PublicDiagnostics />
      {allowEnvPicker ? (
        <>
          <Divider my="$4" />
          <HiddenSection
            title={`Env Config (current: ${env()}, ${region})`}
            content={<EnvPicker isDiagnosticsScreen />}
          />
        </>
      ) : null}
      <Divider my="$4" />
      {isInternal ? <InternalDiagnostics /> : null}
    </>
  );
}

export function DiagnosticsScreen() {
  const formatMessage = useFormatMessage();
  return (
    <DrawerPage headerText={formatMessage({ id: 'diagnostics' })}>
      <Configs />
    </DrawerPage>
  );
}

/** What identifies a phone and its build to those who help the guest, and more to testers. */
export const DiagnosticsPage = () => <DiagnosticsScreen />;
