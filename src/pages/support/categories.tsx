import { DrawerPage } from '@/components/drawer-page';
import { Header } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { useSupportData } from '@/state/support/use-support-data';
import { routes } from '@/utils/routing/routes';

import { ErrorView, LoadingView, StyledArrowLink, StyledList } from './pieces';

interface ViewProps {
  categoryGroups: readonly { _id: string; name: string }[];
}

export function SupportV2CategoriesView({ categoryGroups }: ViewProps) {
  return (
    <StyledList>
      {categoryGroups.map(({ _id, name }) => (
        <StyledArrowLink key={_id} to={`${routes.supportCategories}/${_id}`}>
          {name}
        </StyledArrowLink>
      ))}
    </StyledList>
  );
}

/** All topics that the help centre knows. */
export function SupportV2CategoriesPage() {
  const formatMessage = useFormatMessage();
  const { supportCategoryGroups, isSupportDataLoading } = useSupportData();
  if (isSupportDataLoading) return <LoadingView />;
  if (!supportCategoryGroups?.length) {
    return <ErrorView message={formatMessage({ id: 'looksLikeWereExperiencingIssues' })} />;
  }
  return (
    <DrawerPage headerText={formatMessage({ id: 'supportTopics' })}>
      <Header variant="headerTwo" accessibilityLevel={2} textAlign="center" my="$4">
        {formatMessage({ id: 'whatDoYouNeedHelpWith' })}
      </Header>
      <SupportV2CategoriesView
        categoryGroups={supportCategoryGroups.map((group) => ({
          _id: group?._id ?? '',
          name: group?.name?.locale ?? '',
        }))}
      />
    </DrawerPage>
  );
}
