import type { GestureResponderEvent } from 'react-native';

import type { RichTextBlock } from '@/utils/intl/content-locale';

import { followLink } from './follow-link';

/** What a dialog of terms shows. */
export interface Terms {
  heading: string;
  content: RichTextBlock[];
}

export type ShowTerms = (terms: Terms) => void;

interface Options {
  onShowTermsModal: ShowTerms;
  termsButtonText: string;
  termsButtonUrl?: string | null;
  termsText?: RichTextBlock[] | null;
}

/** What a press on a card's terms does: it shows them, and follows their link when they have one. */
export const useTerms =
  ({ onShowTermsModal, termsButtonText, termsButtonUrl, termsText }: Options) =>
  (event?: GestureResponderEvent): void => {
    if (termsText) onShowTermsModal({ heading: termsButtonText, content: termsText });
    if (!termsButtonUrl) return;
    event?.preventDefault?.();
    followLink(termsButtonUrl);
  };
