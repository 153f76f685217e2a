import type { Href } from 'expo-router';
import { store } from 'expo-router/build/global-state/store';

export const TABS = '(tabs)';

/** The pages that lie on each other: the tabs, and what was opened above them. */
export const getStack = () => store.navigationRef?.current?.getRootState()?.routes[0]?.state;

/**
 * Whether a link has opened a page deep in a tab before its first one, as a group of offers. The tab's
 * button, which leads to the lowest page, would never get there. Pages beside the first one have their
 * own ways to it, and stay as the guest left them.
 */
export function isFirstPageMissing(tab: string): boolean {
  const tabs = getStack()?.routes.findLast(({ name }) => name === TABS);
  const pages = tabs?.state?.routes.find(({ name }) => name === tab)?.state?.routes;
  return pages?.[0]?.name.includes('/') ?? false;
}

/** Where a page of the tabs stands; nothing for other pages, and where there are no tabs. */
export function findInTabs(href: Href) {
  const stack = getStack();
  const tabs = stack?.routes.findLast(({ name }) => name === TABS);
  const target = store.getStateForHref(href)?.routes[0]?.state?.routes.at(-1);
  const tab = target?.name === TABS ? target.state?.routes.at(-1) : undefined;
  if (!tabs || !tab) return undefined;
  const page = tab.state?.routes.at(-1)?.name;
  const openPages = tabs.state?.routes.find(({ name }) => name === tab.name)?.state?.routes;
  return {
    stack: stack?.key,
    isCovered: tabs !== stack?.routes.at(-1),
    tabs: tabs.state?.key,
    tab: tab.name,
    isOpen: openPages?.some(({ name }) => name === page) ?? false,
  };
}
