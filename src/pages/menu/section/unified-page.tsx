import { useAppTakeoverMenuSection } from '@/state/app-takeover';
import type { MainMenuNode } from '@/state/menu/unified/main-menu';
import { useRoute } from '@/utils/routing/use-route';

import { useUnifiedMenu } from '../helpers/use-unified-menu';
import { MenuItemUnavailable } from '../item-unavailable';
import { MenuSkeletonLoader } from '../tab/main-menu/skeleton';
import { buildMenuLink, MenuSection } from '../tiles/menu-section';

import { findSectionPath } from './find-section-path';
import { MenuHeaderNavigation } from './header-navigation';
import { SectionLoadError } from './load-error';
import { MenuSectionTabsSkeleton, MenuSectionTabs, type SectionTab } from './section-tabs';
import { SectionPageFrame } from './takeover';

const isSection = ({ type }: MainMenuNode): boolean => type === 'SECTION';

const toTab = (node: MainMenuNode): SectionTab => ({
  id: node.id,
  label: node.name,
  linkPath: isSection(node) ? undefined : buildMenuLink(node),
});

/** One section of the unified menu, which may lie within another one. */
export function MenuSectionPage() {
  const { id = '' } = useRoute<{ id: string }>().params;
  const { mainMenu, rawMenu, isPending, refetchMenu } = useUnifiedMenu();
  const { headerBackgroundColor } = useAppTakeoverMenuSection(id);
  const path = findSectionPath(
    mainMenu,
    (node) => node.id === id && isSection(node),
    ({ children }) => children,
  );
  const section = path?.at(-1);
  if (!isPending && !rawMenu) return <SectionLoadError onReload={refetchMenu} />;
  if (!isPending && !section) return <MenuItemUnavailable isOffer={false} />;
  return (
    <SectionPageFrame sectionId={id}>
      <MenuHeaderNavigation
        title={section?.name}
        headerBackgroundColorOverride={headerBackgroundColor}
      />
      {section && path ? (
        <>
          <MenuSectionTabs
            tabs={mainMenu.map(toTab)}
            activeIndex={mainMenu.indexOf(path[0])}
            headerBackgroundColorOverride={headerBackgroundColor}
          />
          <MenuSection key={id} data={section.children} />
        </>
      ) : (
        <>
          <MenuSectionTabsSkeleton />
          <MenuSkeletonLoader />
        </>
      )}
    </SectionPageFrame>
  );
}
