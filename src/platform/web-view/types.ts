import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface Shared {
  /** Names the page for screen readers. */
  title: string;
  style?: StyleProp<ViewStyle>;
  /** A page that is shown at its whole length needs no scrolling of its own. */
  isScrollable?: boolean;
  /**
   * The phone keeps nothing of the page, so that the next guest on it doesn't meet this one's. A
   * browser can't be asked for that.
   */
  isPrivate?: boolean;
  /** Some pages show only without the device's graphics. */
  isDrawnInSoftware?: boolean;
  /**
   * A script for each page that is shown. It hands texts to `onMessage` by
   * `window.ReactNativeWebView.postMessage(text)`.
   */
  script?: string;
  /** Runs in the page that is shown, each time that it changes. */
  laterScript?: string;
  onMessage?: (text: string) => void;
}

/** A document of ours. It sees nothing of the app, and what its links do is the caller's to say. */
interface OwnDocument extends Shared {
  html: string;
  /** What the addresses of its links start from. */
  baseUrl: string;
  /** Whether the view itself shows the page behind a link. */
  onFollow: (address: string) => boolean;
  uri?: undefined;
}

/** A page from elsewhere, at an https address. */
interface OutsidePage extends Shared {
  uri: string;
  /** Players refuse a page that doesn't say who shows it; a browser says it by itself. */
  referrer?: string;
  html?: undefined;
}

export type WebViewProps = OwnDocument | OutsidePage;

/** What the app does to a document that is shown. */
export interface HostDocumentHandle {
  run: (script: string) => void;
}

/** A document of ours that holds a page from elsewhere, and never goes anywhere itself. */
export interface HostDocumentProps {
  /** Names the page for screen readers. */
  title: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  html: string;
  handle: Ref<HostDocumentHandle>;
  /** Whether a computer may look into the page over a cable. */
  isDebuggable: boolean;
  /** The document and the page in it are there, or the page has failed. */
  onLoadEnd: () => void;
  /** From any frame within: the phone tells no frames apart. */
  onMessage: (text: string) => void;
  /** A link that would lead out of the document. */
  onFollow: (address: string) => void;
}
