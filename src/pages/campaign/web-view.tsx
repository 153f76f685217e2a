import { useState, type RefObject } from 'react';

import { Loader } from '@/components/loaders/full-screen-loader';
import { randomUUID } from '@/platform/random';
import { HostDocument } from '@/platform/web-view/host-document';
import type { HostDocumentHandle } from '@/platform/web-view/types';
import { theme } from '@/ruv/themes/theme';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { openOutside } from './open-outside';
import { createShell } from './shell';

interface Props {
  /** Names the page for screen readers. */
  title: string;
  externalUrl: string;
  /** Begins with "?", or is empty. */
  queryParam: string;
  backgroundColor: string;
  loadingMessage: string;
  iframeLoaded: boolean;
  webViewRef: RefObject<HostDocumentHandle | null>;
  listenForMessage: (text: string) => void;
  onLoadEnd: () => void;
  testID?: string;
}

/** A campaign's page in its shell, behind the brand's loader until it is there. */
export function WebView({
  title,
  externalUrl,
  queryParam,
  backgroundColor,
  loadingMessage,
  iframeLoaded,
  webViewRef,
  listenForMessage,
  onLoadEnd,
  testID,
}: Props) {
  const isDebuggable = useFlag(LaunchDarklyFlag.ENABLE_WEBVIEW_DEBUGGING);
  const [secret] = useState(randomUUID);
  return (
    <>
      {iframeLoaded ? null : <Loader loading copy={loadingMessage} />}
      <HostDocument
        title={title}
        testID={testID}
        style={{ flex: 1, backgroundColor: 'transparent' }}
        html={createShell({
          title,
          address: externalUrl,
          query: queryParam,
          backgroundColor: backgroundColor || String(theme.token('background-default')),
          secret,
        })}
        handle={webViewRef}
        isDebuggable={Boolean(isDebuggable)}
        onLoadEnd={onLoadEnd}
        onMessage={(text) => {
          if (text.startsWith(secret)) listenForMessage(text.slice(secret.length));
        }}
        onFollow={openOutside}
      />
    </>
  );
}
