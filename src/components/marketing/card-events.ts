import { useRef } from 'react';

import { logButtonClick } from '@/state/amplitude/clicks';
import {
  ClickEventComponentNames,
  CustomEventNames,
  EventTypes,
} from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import type { AttributeRecord } from '@/state/amplitude/value-rules';
import { emitEvent, EventName } from '@/utils/performance/event-bus';

interface PressedCard {
  id: string;
  name: string;
  url: string;
  /** Its place in the list, from 0. */
  index: number;
}

/** Both events of a press carry the card; each source adds what it knows of it. */
export function logCardPress(
  { id, name, url, index }: PressedCard,
  source: { click?: AttributeRecord; tile: AttributeRecord },
): void {
  const attributes = {
    component: ClickEventComponentNames.MARKETING_TILE,
    componentId: id,
    name,
    position: `Tile ${index + 1}`,
    ...source.click,
  };
  logButtonClick({ attributes }, { logDuplicateClickEvent: true });
  logEvent(CustomEventNames.MARKETING_TILE_CLICK, EventTypes.Navigation, {
    'Marketing Card URL': url,
    marketingCardUrl: url,
    marketingTileName: name,
    ...source.tile,
  });
}

/** Tells that a card's picture is there; to analytics once for each card. */
export function useReportCardImage() {
  const reported = useRef(new Set<string>());
  return (id: string, attributes: AttributeRecord): void => {
    emitEvent(EventName.MARKETING_IMAGE_LOADED);
    if (reported.current.has(id)) return;
    reported.current.add(id);
    logEvent(CustomEventNames.MARKETING_CARD_RENDERED, EventTypes.Other, attributes);
  };
}
