import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import type { WebViewProps } from 'react-native-webview';

import { WebView } from '.';

const views: WebViewProps[] = [];
function MockView(props: WebViewProps) {
  useState(() => views.push(props));
  return null;
}
jest.mock('react-native-webview', () => ({ WebView: MockView }));

it('shows a page anew that Android has closed in the background, but none that crashes', () => {
  render(<WebView title="Chat" uri="https://chat.example" />);
  const end = (didCrash: boolean) =>
    act(() => views.at(-1)!.onRenderProcessGone?.({ nativeEvent: { didCrash } } as never));
  end(true);
  expect(views).toHaveLength(1);
  end(false);
  expect(views).toHaveLength(2);
});
