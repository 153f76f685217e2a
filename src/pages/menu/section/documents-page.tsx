import { useAppTakeoverMenuSection } from '@/state/app-takeover';
import { isSection, optionToUrl, reduceMenuSectionOptions } from '@/state/menu/menu-utils';
import {
  useGetVariantContentOptions,
  type GetVariantContentOptions,
} from '@/state/menu/documents/variant-content';
import { MenuObjectTypes } from '@/state/menu/menu-object-types';
import { useServiceModeContext } from '@/state/service-mode';
import { useRoute } from '@/utils/routing/use-route';

import { useDocumentsMenu } from '../helpers/use-documents-menu';
import { useLogMenuContent } from '../helpers/use-log-menu-content';
import { useMenuScroll } from '../helpers/use-menu-scroll';
import { MenuItemUnavailable } from '../item-unavailable';
import { MenuSkeletonLoader } from '../tab/main-menu/skeleton';
import type { MenuListing } from '../tiles/menu-listing';
import { MenuTileGrid } from '../tiles/menu-tile-grid';
import { useMenuBadges } from '../tiles/use-menu-badges';

import { findSectionPath } from './find-section-path';
import { MenuHeaderNavigation } from './header-navigation';
import { SectionLoadError } from './load-error';
import { MenuSectionTabsSkeleton, MenuSectionTabs, type SectionTab } from './section-tabs';
import { SectionPageFrame } from './takeover';
import { useFilterSectionOptionsByDayPart } from './use-filter-section-options-by-day-part';

/** What a section lists. Other kinds hold their own parts there. */
const getListings = (menuObject: MenuListing): MenuListing[] =>
  isSection(menuObject)
    ? (menuObject.options ?? []).filter((option): option is MenuListing => option !== null)
    : [];

const getTab =
  (getContent: GetVariantContentOptions) =>
  (menuObject: MenuListing): SectionTab => ({
    id: menuObject._id,
    label: getContent(menuObject).name?.locale ?? '',
    linkPath: isSection(menuObject)
      ? (menuObject.redirectLink?.locale ?? undefined)
      : optionToUrl(menuObject),
  });

/** The section's own products first, then those of the smaller sections that it shows in place. */
function useSectionGroups(
  section: MenuListing | undefined,
  menu: ReturnType<typeof useDocumentsMenu>,
) {
  const { serviceMode } = useServiceModeContext();
  const filterByDayPart = useFilterSectionOptionsByDayPart();
  const getContent = useGetVariantContentOptions();
  if (!section) return [];
  const getSold = (menuObject: MenuListing) =>
    reduceMenuSectionOptions({
      menuSectionOptions: filterByDayPart(getListings(menuObject)),
      serviceMode,
      getPricingAndAvailability: menu.getPricingAndAvailability,
    });
  const { standardSections, inlineTileSections } = getSold(section);
  return [
    { key: section._id, title: undefined, data: standardSections },
    ...inlineTileSections.map((inline) => ({
      key: inline._id,
      title: getContent(inline).name?.locale ?? undefined,
      data: getSold(inline).shown,
    })),
  ].filter(({ data }) => data.length > 0);
}

/** One section of the older menu, which may lie within another one. */
export function MenuSection() {
  useMenuScroll();
  const { params, pathname } = useRoute<{ id: string }>();
  const { id = '' } = params;
  const menu = useDocumentsMenu();
  const getContent = useGetVariantContentOptions();
  const path = findSectionPath<MenuListing>(
    (menu.data?.Menu?.options ?? []).filter((option) => option !== null),
    (menuObject) => menuObject._id === id && isSection(menuObject),
    getListings,
  );
  const section = path?.at(-1);
  const badges = useMenuBadges(section ? [section] : []);
  const dressedId = badges ? undefined : id;
  const { headerBackgroundColor } = useAppTakeoverMenuSection(dressedId);
  const groups = useSectionGroups(section, menu);
  useLogMenuContent({
    loggedValues: {
      id: section?._id ?? '',
      name: section?.name?.locale ?? '',
      menuType: section?._type ?? '',
    },
    pathname,
  });

  if (menu.isPending) {
    return (
      <SectionPageFrame sectionId={dressedId}>
        <MenuHeaderNavigation headerBackgroundColorOverride={headerBackgroundColor} />
        <MenuSectionTabsSkeleton />
        <MenuSkeletonLoader />
      </SectionPageFrame>
    );
  }
  if (menu.hasError) return <SectionLoadError onReload={menu.reload} />;
  if (!path || !section || groups.length === 0)
    return <MenuItemUnavailable isOffer={menu.isOffer} />;

  const tabs = menu.sections.filter(({ _type }) => _type !== MenuObjectTypes.COMBO);
  return (
    <SectionPageFrame sectionId={dressedId}>
      <MenuHeaderNavigation
        title={getContent(section).name?.locale ?? ''}
        headerBackgroundColorOverride={headerBackgroundColor}
      />
      <MenuSectionTabs
        tabs={tabs.map(getTab(getContent))}
        activeIndex={tabs.findIndex(({ _id }) => _id === path[0]._id)}
        headerBackgroundColorOverride={headerBackgroundColor}
      />
      <MenuTileGrid key={id} groups={groups} badges={badges} />
    </SectionPageFrame>
  );
}
