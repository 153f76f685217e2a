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
export interface ContentCard {
  id: string;
  type: ContentCardTypes;
  url?: string;
  title?: string;
  cardDescription?: string;
  image?: string;
  /** Milliseconds since the epoch. */
  created: number;
  viewed: boolean;
  isControl: boolean;
  extras: Record<string, string>;
}
