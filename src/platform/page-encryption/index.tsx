import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';

import { buildPage, startLimit, takeMessage } from './page';
import type { SafetechEncryptionProps } from './types';

const HIDDEN = { width: 0, height: 0 };

/** A hidden page that encrypts one card. Show it while an answer is awaited, and remove it then. */
export function SafetechEncryption({
  settings,
  cardNumber,
  cvv,
  ...answers
}: SafetechEncryptionProps) {
  const onError = useEffectEvent(answers.onError);
  useEffect(() => startLimit(settings, (failure) => onError(failure)), [settings]);
  if (!settings) return null;
  return (
    <View style={HIDDEN}>
      <WebView
        style={HIDDEN}
        source={{
          html: buildPage(settings, 'window.ReactNativeWebView.postMessage'),
          baseUrl: settings.baseUrl,
        }}
        originWhitelist={['*']}
        incognito
        injectedJavaScript={`encrypt(${JSON.stringify(cardNumber)}, ${JSON.stringify(cvv)}); true;`}
        onMessage={({ nativeEvent }) => takeMessage(nativeEvent.data, settings, answers)}
        onError={({ nativeEvent }) => answers.onError({ error: nativeEvent.description })}
      />
    </View>
  );
}
