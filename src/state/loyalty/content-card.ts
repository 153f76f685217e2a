import type { MarketingCard } from '@/platform/braze';

export enum ContentCardTypes {
  CLASSIC = 'Classic',
  IMAGE_ONLY = 'ImageOnly',
  CAPTIONED = 'Captioned',
}

export enum CONTENT_CARD_FEED {
  NEWS = 'news',
  HOME_PAGE = 'home-page',
}

/** What a campaign says about its card beside its texts: the keys of `extras`. */
export const CONTENT_CARD_SETTING = {
  feed: 'feed',
  /** "true" dresses the card in the campaign's own colours. */
  campaign: 'campaign',
  buttonTextColor: 'button-text-color',
  buttonBackgroundColor: 'button-background-color',
  backgroundColor: 'background-color',
  textColor: 'text-color',
  imageAlt: 'image-alt',
  terms: 'terms',
  termsButtonActionText: 'terms-button-action-text',
  termsButtonActionUrl: 'terms-button-action-url',
  daysOfWeek: 'days-of-week',
  timeRanges: 'time-ranges',
  dayParts: 'daypart',
  excludedDayParts: 'exclude-daypart',
  campaignId: 'campaign-id',
  /** Its place on the home page. */
  order: 'order',
} as const;

/** A card that marketing sends to this guest, as the marketing service gives it. */
export interface ContentCard extends MarketingCard {
  type: ContentCardTypes;
  /** The label of its button. */
  domain?: string;
  /** The picture's width divided by its height. */
  imageAspectRatio?: number;
  /** Milliseconds since the epoch. */
  expiresAt?: number;
  pinned?: boolean;
  dismissible?: boolean;
  dismissed?: boolean;
  clicked?: boolean;
  openURLInWebView?: boolean;
}
