import type { NavigationSectionFragment } from '@/generated/sanity-graphql';
import { isExternalLink } from '@/utils/routing/is-external-link';

/** A page, or a section with pages of its own. */
export type NavigationEntry = NonNullable<NavigationSectionFragment['pages']>[number];
type StaticPage = Extract<NavigationEntry, { __typename?: 'StaticPage' }>;

export interface PageLink {
  title: string;
  path: string;
}
export interface PageGroup {
  title: string;
  items: PageLink[];
}

const isPage = (entry: object): entry is StaticPage => 'path' in entry;

const addPathSlash = (path: string) =>
  isExternalLink(path) || path.startsWith('/') ? path : `/${path}`;

const toLink = ({ localeTitle, title, redirectUrl, localePath, path }: StaticPage): PageLink => ({
  title: localeTitle?.locale || title || '',
  path: addPathSlash(redirectUrl?.locale || localePath?.locale?.current || path?.current || ''),
});

/** The menu's groups, as the content service lays them out. A single page stands without a title. */
export const getPaths = (entries: readonly NavigationEntry[]): PageGroup[] =>
  entries.map((entry) =>
    isPage(entry)
      ? { title: '', items: [toLink(entry)] }
      : { title: entry.name?.locale ?? '', items: (entry.pages ?? []).filter(isPage).map(toLink) },
  );
