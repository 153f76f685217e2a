import { useFormatMessage } from '@/state/intl/format-message';

import { useEmptyStateContext } from '../tab/main-menu/use-empty-state-context';
import { MenuEmptyState } from '../tab/menu-empty-state';

import { MenuHeaderNavigation } from './header-navigation';

/** In place of a section whose menu didn't load. */
export function SectionLoadError({ onReload }: { onReload: () => unknown }) {
  const formatMessage = useFormatMessage();
  const logContext = useEmptyStateContext({
    isFetchedMenuEmpty: true,
    isPricingAndDependenciesSettled: true,
  });
  return (
    <>
      <MenuHeaderNavigation title={formatMessage({ id: 'mainMenu' })} />
      <MenuEmptyState hasError logWhenTrue logContext={logContext} onReload={onReload} />
    </>
  );
}
