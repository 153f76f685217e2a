import type { MarketingCard } from '@/platform/braze';

export enum ContentCardTypes {
  Classic = 'Classic',
  ImageOnly = 'ImageOnly',
  Captioned = 'Captioned',
}

export enum CONTENT_CARD_FEED {
  NEWS = 'news',
  HOME_PAGE = 'home-page',
}

/** A card that marketing sends to this guest, as the marketing service gives it. */
export interface ContentCard extends MarketingCard {
  type: ContentCardTypes;
}
