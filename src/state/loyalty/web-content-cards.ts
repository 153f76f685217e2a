import { ContentCardTypes, type ContentCard } from './content-card';

/** A card as the marketing service's library for browsers gives it. */
export interface WebContentCard {
  id: string;
  /** The class of its element, which tells its layout. */
  ic?: string;
  url?: string | null;
  imageUrl?: string | null;
  title?: string | null;
  description?: string | null;
  linkText?: string | null;
  aspectRatio?: number | null;
  created?: Date | null;
  expiresAt?: Date | null;
  pinned?: boolean;
  dismissible?: boolean;
  dismissed?: boolean;
  clicked?: boolean;
  viewed?: boolean;
  isControl?: boolean;
  extras?: Record<string, string>;
}

const TYPES: Record<string, ContentCardTypes> = {
  'ab-captioned-image': ContentCardTypes.CAPTIONED,
  'ab-banner ab-image-only': ContentCardTypes.IMAGE_ONLY,
  'ab-classic-card': ContentCardTypes.CLASSIC,
};

function parseCard(card: WebContentCard): ContentCard | undefined {
  const type = TYPES[card.ic ?? ''];
  // A control card is never drawn: it needs no layout.
  if (!type && !card.isControl) return undefined;
  const { id, pinned, dismissible, dismissed, clicked, viewed = false, isControl = false } = card;
  return {
    id,
    pinned,
    dismissible,
    dismissed,
    clicked,
    viewed,
    isControl,
    url: card.url ?? '',
    image: card.imageUrl ?? '',
    created: card.created?.getTime() ?? 0,
    expiresAt: card.expiresAt?.getTime(),
    extras: card.extras ?? {},
    openURLInWebView: false,
    ...(type && { type }),
    ...(type && type !== ContentCardTypes.IMAGE_ONLY
      ? {
          title: card.title ?? '',
          cardDescription: card.description ?? '',
          domain: card.linkText ?? '',
        }
      : undefined),
    ...(type && type !== ContentCardTypes.CLASSIC
      ? { imageAspectRatio: card.aspectRatio ?? undefined }
      : undefined),
  } as ContentCard;
}

export const parseWebContentCards = (cards: readonly WebContentCard[]): ContentCard[] =>
  cards.map(parseCard).filter((card) => card !== undefined);
