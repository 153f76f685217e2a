import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import type { WebViewProps } from 'react-native-webview';

import { openUrl } from '@/platform/open-url';

import { WebView } from '.';

const views: WebViewProps[] = [];
function MockView(props: WebViewProps) {
  useState(() => views.push(props));
  return null;
}
jest.mock('react-native-webview', () => ({ WebView: MockView }));
jest.mock('@/platform/open-url', () => ({ openUrl: jest.fn(async () => undefined) }));

it('shows a page anew that Android has closed in the background, but none that crashes', () => {
  render(<WebView title="Chat" uri="https://chat.example" />);
  const end = (didCrash: boolean) =>
    act(() => views.at(-1)!.onRenderProcessGone?.({ nativeEvent: { didCrash } } as never));
  end(true);
  expect(views).toHaveLength(1);
  end(false);
  expect(views).toHaveLength(2);
});

it('follows a link that asks for a window of its own', () => {
  const open = (targetUrl: string) =>
    views.at(-1)!.onOpenWindow?.({ nativeEvent: { targetUrl } } as never);
  const onFollow = jest.fn(() => false);
  render(<WebView title="Terms" html="" baseUrl="https://www.example/" onFollow={onFollow} />);
  open('https://www.example/');
  expect(onFollow).toHaveBeenCalledWith('https://www.example/');
  expect(openUrl).not.toHaveBeenCalled();

  render(<WebView title="Film" uri="https://film.example" />);
  open('mailto:cinema@film.example');
  expect(openUrl).toHaveBeenCalledWith('mailto:cinema@film.example');
});

it('hands a framed page’s links to the phone’s mail and telephone, and nothing else', () => {
  render(<WebView title="Film" uri="https://film.example" />);
  const mayLoad = (url: string) =>
    views.at(-1)!.onShouldStartLoadWithRequest?.({ url, isTopFrame: true } as never);
  jest.mocked(openUrl).mockClear();
  expect(['tel:3055550100', 'intent://pay', 'https://film.example/2'].map(mayLoad)).toEqual([
    false,
    false,
    true,
  ]);
  expect(jest.mocked(openUrl).mock.calls).toEqual([['tel:3055550100']]);
});
