import { useEffect, useRef } from 'react';

import { logCommercePageView } from '@/state/amplitude/commerce';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import { MenuObjectTypes } from '@/state/menu/menu-object-types';

interface MenuContent {
  /** Empty while the page doesn't know yet what it shows. */
  id: string;
  name: string;
  menuType: string;
}

function logView({ id, name, menuType }: MenuContent, pathname: string): void {
  switch (menuType) {
    case MenuObjectTypes.ITEM:
    case MenuObjectTypes.PICKER:
    case MenuObjectTypes.COMBO:
      logCommercePageView({ id, name, menuType }, { path: pathname });
      break;
    case MenuObjectTypes.SECTION:
      logTOVAREvent(
        {
          name: CustomEventNames.SECTION_SELECTED,
          type: EventTypes.Other,
          attributes: { name, sanityId: id },
        },
        { skipLoggingToBraze: true },
      );
  }
}

/** Reports each product or section that the page shows, once for as long as it stays the same. */
export function useLogMenuContent({
  loggedValues,
  pathname,
}: {
  loggedValues: MenuContent;
  pathname: string;
}): void {
  'use no memo';
  const loggedId = useRef('');
  useEffect(() => {
    if (!loggedValues.id || loggedValues.id === loggedId.current) return;
    loggedId.current = loggedValues.id;
    logView(loggedValues, pathname);
  });
}
