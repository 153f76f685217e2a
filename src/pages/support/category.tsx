import { useRouter } from 'expo-router';

import { ArrowButton } from '@/components/arrow-button';
import { DrawerPage } from '@/components/drawer-page';
import { useFormatMessage } from '@/state/intl/format-message';
import { useSupportData } from '@/state/support/use-support-data';
import { noop } from '@/utils/noop';
import { appendObjectToQueryString } from '@/utils/routing/append-object-to-query-string';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import { ErrorView, ListStyled, LoadingView, PageHeading, SubcategoryBreadcrumbs } from './pieces';

interface Subcategory {
  _id: string;
  name: string;
  supportSubcategoryForwardToOrders: boolean;
}

interface ViewProps {
  pageTitle: string;
  subcategories: readonly Subcategory[];
  onSelectSubcategory?: (subcategory: Subcategory) => void;
}

export function SupportV2CategoryView({
  pageTitle,
  subcategories,
  onSelectSubcategory = noop,
}: ViewProps) {
  return (
    <>
      <PageHeading accessibilityLevel={2} aria-live="polite" testID="page-heading">
        {pageTitle}
      </PageHeading>
      <ListStyled>
        {subcategories.map((subcategory) => (
          <ArrowButton key={subcategory._id} onPress={() => onSelectSubcategory(subcategory)}>
            {subcategory.name}
          </ArrowButton>
        ))}
      </ListStyled>
    </>
  );
}

/** One topic: what can be wrong there. */
export function SupportV2CategoryPage() {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const { categoryId, orderId } = useRoute().params;
  const { supportCategoryGroups, isSupportDataLoading } = useSupportData();
  if (isSupportDataLoading) return <LoadingView />;
  const topic = supportCategoryGroups?.find((group) => group && group._id === categoryId);
  if (!topic) {
    return <ErrorView message={formatMessage({ id: 'looksLikeWereExperiencingIssues' })} />;
  }
  const name = topic.name?.locale ?? '';
  const title = formatMessage({ id: 'supportSubcategoryTitle' }, { category: name });

  const open = ({ _id, supportSubcategoryForwardToOrders }: Subcategory) =>
    router.navigate(
      appendObjectToQueryString(
        supportSubcategoryForwardToOrders ? routes.supportOrders : routes.supportForm,
        { categoryId, subcategoryId: _id, orderId },
      ),
    );
  return (
    <DrawerPage headerText={title} dismissType="back">
      <SubcategoryBreadcrumbs currentSectionName={name} />
      <SupportV2CategoryView
        pageTitle={title}
        subcategories={(topic.supportSubcategories ?? []).map((issue) => ({
          _id: issue?._id ?? '',
          name: issue?.name?.locale ?? '',
          supportSubcategoryForwardToOrders: issue?.supportSubcategoryForwardToOrders ?? false,
        }))}
        onSelectSubcategory={open}
      />
    </DrawerPage>
  );
}
