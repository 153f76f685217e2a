import { format, parseISO } from 'date-fns';
import { useRouter } from 'expo-router';
import { useEffect, useMemo, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ArrowButton } from '@/components/arrow-button';
import { InnerLayout, LayoutContainer } from '@/components/layout-container';
import { BackArrowHistory } from '@/components/mobile-header/back-arrow';
import { useGetUserOrdersQuery, type UserOrderFragment } from '@/generated/graphql-gateway';
import { Helmet } from '@/platform/document-head';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { ActionLink } from '@/ruv/components/action-link';
import { ScrollView, VStack } from '@/ruv/components/box';
import { Select } from '@/ruv/components/select';
import { Text } from '@/ruv/components/text';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useAuthContext } from '@/state/auth';
import { getMeals } from '@/state/cart/cart-entry';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { UserOrdersDefaultVariables } from '@/state/order/use-user-orders';
import { useOrderDetails } from '@/state/support/use-order-details';
import { useRefundEligibility } from '@/state/support/use-refund-eligibility';
import { useSupportData } from '@/state/support/use-support-data';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { appendObjectToQueryString } from '@/utils/routing/append-object-to-query-string';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import {
  getDropdownOptions,
  groupOrdersByYearAndMonth,
  localeStringToDateLocale,
} from './orders-by-month';
import { ErrorView, List, LoadingView, SectionHeading } from './pieces';

const HeadingStyled = SectionHeading.withConfig({ lineHeight: '32px', mt: '$4' });
const RecentOrdersDescriptionText = Text.withConfig({
  variant: 'copyOne',
  textAlign: 'center',
  my: '$4',
});

const NO_ORDERS: readonly UserOrderFragment[] = [];

interface ViewProps {
  dropdownOptions: readonly { label: string; value: string }[];
  /** Orders of the selected month. */
  items: readonly UserOrderFragment[];
  selectedYearAndMonth: string;
  onYearAndMonthChange: (month: string) => void;
  isAuthenticated?: boolean;
  onClickSignin?: () => void;
  onSelectOrder?: (order: UserOrderFragment) => void;
}

export function SupportV2OrdersListView({
  dropdownOptions,
  items,
  selectedYearAndMonth,
  onYearAndMonthChange,
  isAuthenticated = false,
  onClickSignin,
  onSelectOrder,
}: ViewProps) {
  const formatMessage = useFormatMessage();
  const { locale } = useLocale();
  const dayFormat = locale === 'fr-CA' ? 'd MMMM' : 'MMMM d';
  const dateLocale = localeStringToDateLocale(locale);
  return (
    <VStack width="full" mt="$4">
      <ActionLink
        to={routes.support}
        variant={ActionButtonVariants.OUTLINE}
        size={ActionButtonSizes.SMALL}
        alignSelf="flex-start"
      >
        {formatMessage({ id: 'backToTopics' })}
      </ActionLink>
      <HeadingStyled testID="section-heading">
        {formatMessage({ id: 'recentOrders' })}
      </HeadingStyled>
      <RecentOrdersDescriptionText>
        {formatMessage({ id: 'refundEligibilityInfo' })}
      </RecentOrdersDescriptionText>
      {isAuthenticated ? (
        <>
          <Text variant="copyTwo" mb="$2">
            {formatMessage({ id: 'filterByMonth' })}
          </Text>
          <Select
            testID="year-and-month-filter"
            aria-label={formatMessage({ id: 'filterByMonth' })}
            selectedValue={selectedYearAndMonth}
            onValueChange={onYearAndMonthChange}
          >
            {dropdownOptions.map(({ value, label }) => (
              <Select.Item key={value} value={value} label={label} />
            ))}
          </Select>
          <List>
            {items.map((order) => (
              <ArrowButton
                key={order._id}
                numberOfLines={2}
                testID="order-list-item-link"
                onPress={() => onSelectOrder?.(order)}
              >
                {format(parseISO(order.createdAt), dayFormat, { locale: dateLocale })}
                {'\n'}
                {formatMessage(
                  { id: 'xItems' },
                  { xItems: getMeals(order.cart.cartEntries).length },
                )}
              </ArrowButton>
            ))}
          </List>
        </>
      ) : (
        <ActionButton testID="sign-in-button" onPress={onClickSignin}>
          {formatMessage({ id: 'signInToViewOrders' })}
        </ActionButton>
      )}
    </VStack>
  );
}

/** Signing in leads back here, with what the guest had chosen before. */
function useSignInFromHere() {
  const { params, pathname } = useRoute();
  const { setOriginLocation, openSignInModal } = useAuthContext();
  return () => {
    setOriginLocation(appendObjectToQueryString(pathname, params));
    openSignInModal();
  };
}

/** The guest's orders, to say which one the trouble is about. */
export function SupportV2OrdersListPage() {
  const formatMessage = useFormatMessage();
  const { top, bottom } = useSafeAreaInsets();
  const router = useRouter();
  const { locale } = useLocale();
  const { isAuthenticated } = useAuthContext();
  const { orderId, subcategoryId, categoryId } = useRoute().params;
  const signIn = useSignInFromHere();
  const { isSupportDataLoading } = useSupportData();
  const named = useOrderDetails(orderId);
  const {
    data,
    loading: areOrdersLoading,
    error,
  } = useGetUserOrdersQuery({
    variables: UserOrdersDefaultVariables,
    // The trouble is mostly with an order that was placed since the last look.
    fetchPolicy: 'network-only',
    skip: !isAuthenticated || Boolean(orderId),
  });
  const [pickedOrder, setPickedOrder] = useState<UserOrderFragment>();
  const selectedId = pickedOrder?.tovarOrderId ?? named.order?.tovarOrderId;
  const { isDeterminingRefundEligibility, refundIneligibilityReason } = useRefundEligibility({
    orderId: selectedId ?? orderId,
  });

  const isReadyToLeave =
    Boolean(selectedId) && isAuthenticated && !isDeterminingRefundEligibility && !named.loading;
  const leaveWithOrder = useStableCallback(() => {
    logEvent(CustomEventNames.SUPPORT_FORM_NAVIGATION_DECISION, EventTypes.Navigation, {
      message:
        'Orders List Page: customer chose an order not eligible for a refund, navigating to support request form',
      orderId: selectedId,
    });
    const form = appendObjectToQueryString(routes.supportForm, {
      categoryId,
      subcategoryId,
      orderId: selectedId ?? orderId,
      alertMessage: refundIneligibilityReason,
    });
    // Back from the form, the same order can be picked once more.
    setPickedOrder(undefined);
    if (orderId) router.replace(form);
    else router.navigate(form);
  });
  useEffect(() => {
    if (isReadyToLeave) leaveWithOrder();
  }, [isReadyToLeave, leaveWithOrder]);

  // A list that names no orders is an empty one; without a list, nobody knows of any.
  const orders = data?.userOrders && (data.userOrders.orders ?? NO_ORDERS);
  const hasNoOrders = orders?.length === 0;
  useEffect(() => {
    if (!hasNoOrders) return;
    router.replace(appendObjectToQueryString(routes.supportForm, { categoryId, subcategoryId }));
  }, [hasNoOrders, router, categoryId, subcategoryId]);

  const groups = useMemo(
    () => groupOrdersByYearAndMonth((orders ?? []).filter((order) => order !== null)),
    [orders],
  );
  const dropdownOptions = useMemo(() => getDropdownOptions(groups, locale), [groups, locale]);
  const [chosenMonth, setChosenMonth] = useState('');
  const selectedYearAndMonth =
    chosenMonth in groups ? chosenMonth : (dropdownOptions[0]?.value ?? '');

  const isLoading =
    areOrdersLoading || isSupportDataLoading || isDeterminingRefundEligibility || named.loading;
  // With an order in hand the page is about to leave.
  if (isLoading || named.order || hasNoOrders) return <LoadingView />;
  // For an order that isn't there, no list was asked for: the guest must not see an empty one.
  const isFailed = isAuthenticated && (Boolean(error) || !orders);
  if (isFailed) {
    return <ErrorView message={formatMessage({ id: 'looksLikeWereExperiencingIssues' })} />;
  }
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, paddingTop: top, paddingBottom: bottom }}>
      <LayoutContainer>
        <InnerLayout>
          <Helmet title={formatMessage({ id: 'recentOrders' })} />
          <BackArrowHistory color="token.icon-default" />
          <SupportV2OrdersListView
            dropdownOptions={dropdownOptions}
            items={groups[selectedYearAndMonth] ?? []}
            selectedYearAndMonth={selectedYearAndMonth}
            onYearAndMonthChange={setChosenMonth}
            isAuthenticated={isAuthenticated}
            onClickSignin={signIn}
            onSelectOrder={setPickedOrder}
          />
        </InnerLayout>
      </LayoutContainer>
    </ScrollView>
  );
}
