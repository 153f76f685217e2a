import '@/shell/install-styles';

import { useState } from 'react';
import { createRoot } from 'react-dom/client';
import { Pressable, Text, View } from 'react-native';

import { analytics } from '@/platform/amplitude';
import { marketing } from '@/platform/braze';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { initDatadog } from '@/utils/datadog';
import { logger } from '@/utils/logger';

const WARM_UPS = 5;
const ROUNDS = 50;
/** The browser's clock is too coarse for one. */
const PRESSES = 50;
const ADDRESS = 'https://nowhere.invalid';

const whatAPressLogs = {
  nothing: () => {},
  event: () =>
    logEvent(CustomEventNames.BUTTON_CLICK, EventTypes.Other, { name: 'Add', component: 'button' }),
  record: () => logger.info('A dish was added'),
};
type Kind = keyof typeof whatAPressLogs;
const kinds = Object.keys(whatAPressLogs) as Kind[];

/** A press does a little work of its own, as any does: a row of the screen changes. */
function Counter({ kind }: { kind: Kind }) {
  const [count, setCount] = useState(0);
  const press = () => {
    setCount(count + 1);
    whatAPressLogs[kind]();
  };
  return (
    <View>
      {Array.from({ length: 20 }, (_, row) => (
        <Text key={row}>{count * row}</Text>
      ))}
      <Pressable testID={kind} onPress={press}>
        <Text>Add</Text>
      </Pressable>
    </View>
  );
}

let requests = 0;
window.fetch = () => {
  requests += 1;
  return Promise.resolve(new Response('{}'));
};

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));
const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

async function measure() {
  void initDatadog();
  analytics.init('key', undefined, { appVersion: '8.0.0', address: ADDRESS });
  marketing.configure(ADDRESS);
  createRoot(document.getElementById('root')!).render(
    kinds.map((kind) => <Counter key={kind} kind={kind} />),
  );
  await nextFrame();
  await nextFrame();

  const times: Record<Kind, number[]> = { nothing: [], event: [], record: [] };
  let requestsDuringPresses = 0;
  for (let round = 0; round < WARM_UPS + ROUNDS; round += 1) {
    for (const kind of kinds) {
      const button = document.querySelector<HTMLElement>(`[data-testid="${kind}"]`)!;
      const requestsBefore = requests;
      const start = performance.now();
      for (let press = 0; press < PRESSES; press += 1) {
        button.click();
        // React writes what a press has changed before the next task.
        await Promise.resolve();
      }
      if (round >= WARM_UPS) times[kind].push((performance.now() - start) / PRESSES);
      requestsDuringPresses += requests - requestsBefore;
      await nextFrame();
    }
  }
  return {
    nothing: median(times.nothing),
    event: median(times.event),
    record: median(times.record),
    requestsDuringPresses,
    requests,
  };
}

void measure().then((measured) => Object.assign(globalThis, { measured }));
