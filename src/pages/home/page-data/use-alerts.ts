import { useEffect, useState } from 'react';

import { useAlertLazyQuery, type AlertFrangmentFragment } from '@/generated/sanity-graphql';
import { useLocale } from '@/state/intl';

import type { LoadedParts } from './page-parts';

type Alert = AlertFrangmentFragment;

/** The content service gives one alert at a time. */
export function useAlerts(ids: readonly string[]): LoadedParts<Alert> {
  const { language } = useLocale();
  const [load] = useAlertLazyQuery();
  const wanted = JSON.stringify([ids, language]);
  const [loaded, setLoaded] = useState<{ wanted: string; alerts: (Alert | null)[] }>();

  useEffect(() => {
    let isCurrent = true;
    const [alertIds] = JSON.parse(wanted) as [string[]];
    const requests = alertIds.map(async (alertId) => {
      const { data } = await load({ variables: { alertId } });
      return data?.Alert ?? null;
    });
    void Promise.all(requests).then((alerts) => {
      if (isCurrent) setLoaded({ wanted, alerts });
    });
    return () => {
      isCurrent = false;
    };
  }, [wanted, load]);

  return { parts: loaded?.alerts, isPending: ids.length > 0 && loaded?.wanted !== wanted };
}
