import { EnvItem } from '@/components/diagnostics/env-item';
import { appVersion, binaryRuntimeAppVersionWithBuildNumber } from '@/platform/app-info';
import { useUpdateState } from '@/platform/ota-updates';
import { Divider } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { getDeviceId } from '@/utils/device-id';
import { getCurrentCommitHash } from '@/utils/environment';

const toText = (value: unknown): string | undefined =>
  typeof value === 'string' ? value : undefined;

/** What a guest is asked for on the phone: no more than names this device and this build. */
export function PublicDiagnostics() {
  const { createdAt, updateId, channel, isEmbeddedLaunch } = useUpdateState().current;
  return (
    <>
      <Divider my="$4" />
      <Header variant="headerFour" accessibilityLevel={2}>
        Device Information
      </Header>
      <EnvItem envKey="Device Id" value={getDeviceId()} />

      <Divider my="$4" />
      <Header variant="headerFour" accessibilityLevel={2}>
        Update OTA Build Info
      </Header>
      <EnvItem envKey="OTA App Version" value={appVersion} />
      <EnvItem envKey="Commit Hash" value={getCurrentCommitHash()} />
      <EnvItem
        envKey="Build Date"
        value={createdAt instanceof Date ? createdAt.toLocaleString() : undefined}
      />
      <EnvItem envKey="Update Id" value={toText(updateId)} />
      <EnvItem envKey="Update Channel" value={toText(channel)} />
      <EnvItem envKey="Is Embedded Launch?" value={Boolean(isEmbeddedLaunch)} />

      <Header variant="headerFour" accessibilityLevel={2}>
        Binary runtime info
      </Header>
      <EnvItem
        envKey="Binary app runtime version with build number"
        value={binaryRuntimeAppVersionWithBuildNumber}
      />
    </>
  );
}
