import { format } from 'date-fns';
import { useEffect, useState } from 'react';

import { EnvItem, HiddenSection, ServiceModeItem } from '@/components/diagnostics/env-item';
import { Header, Text } from '@/ruv/components/text';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import { useStoreContext } from '@/state/store';
import { getStoreLocalTime } from '@/state/store/local-time';
import type { Store } from '@/state/store/record';

const REFRESH_MS = 5000;

const readTimes = () => ({
  device: format(new Date(), "yyyy-MM-dd'T'HH:mm:ss.SSSXXX"),
  store: getStoreLocalTime(),
});

/** The two clocks that decide what is open. */
function StoreTime() {
  const [times, setTimes] = useState(readTimes);
  useEffect(() => {
    const timer = setInterval(() => setTimes(readTimes()), REFRESH_MS);
    return () => clearInterval(timer);
  }, []);
  return (
    <>
      <EnvItem envKey="Device Local Time" value={times.device} />
      <EnvItem envKey="Store Local Time" value={times.store} />
    </>
  );
}

const ServiceModeStatuses = ({ store }: { store: Store }) =>
  useStoreAvailabilityFns()
    .getStoreServiceModeStatuses(store, getStoreLocalTime())
    .map(({ serviceMode, ...status }) => (
      <ServiceModeItem key={serviceMode} envKey={serviceMode} value={status} />
    ));

const ServiceModeHours = ({ store }: { store: Store }) =>
  store.serviceModeHours?.flatMap((hours) =>
    hours
      ? [
          <EnvItem
            key={`${hours.serviceMode}_OPEN`}
            envKey={`${hours.serviceMode}_OPEN`}
            value={hours.open}
          />,
          <EnvItem
            key={`${hours.serviceMode}_CLOSE`}
            envKey={`${hours.serviceMode}_CLOSE`}
            value={hours.close}
          />,
        ]
      : [],
  );

/** Why the chosen restaurant does or doesn't take an order. */
export function StoreDiagnostics() {
  const { store, noStoreSelected } = useStoreContext();
  return (
    <>
      <Header variant="headerThree" accessibilityLevel={2}>
        Store Info
      </Header>
      {noStoreSelected ? (
        <Text>No store selected</Text>
      ) : (
        <>
          <EnvItem envKey="StoreId" value={store.number} />
          <StoreTime />
          <HiddenSection
            title="Service Modes Availability"
            content={<ServiceModeStatuses store={store} />}
          />
          <HiddenSection title="Service Modes Hours" content={<ServiceModeHours store={store} />} />
        </>
      )}
    </>
  );
}
