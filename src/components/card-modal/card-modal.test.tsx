import { screen } from '@testing-library/react-native';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Modal } from '@/components/modal';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { CardModal } from '.';

const frame = { x: 0, y: 0, width: 360, height: 800 };
const insets = { top: 40, left: 0, right: 0, bottom: 24 };

it('leaves room for the status bar once when it stands in a modal with a header of its own', () => {
  const card = (
    <CardModal alwaysHideHeader>
      <View testID="content" />
    </CardModal>
  );
  renderInApp(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <Modal
        header="Select Location"
        amplitudeEventData={{ modalAppearanceEventMessage: 'Finder' }}
        body={card}
      />
    </SafeAreaProvider>,
  );
  let room = 0;
  for (let view = screen.getByTestId('content').parent; view; view = view.parent) {
    if (typeof view.type !== 'string') continue;
    const style = StyleSheet.flatten((view.props as { style?: ViewStyle }).style);
    room += Number(style?.paddingTop ?? 0) + Number(style?.marginTop ?? 0);
  }
  expect(room).toBe(insets.top);
});
