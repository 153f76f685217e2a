import { useState } from 'react';

import { DrawerPage } from '@/components/drawer-page';
import {
  useGetSupportCategoryGroupQuery,
  useGetSupportSubcategoryQuery,
} from '@/generated/sanity-graphql';
import { EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { serializeServiceMode } from '@/state/amplitude/serializers';
import { useAuthContext } from '@/state/auth';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useScrollContext } from '@/state/scroll';
import {
  useKnowledgeForceCaseCreation,
  useKnowledgeForceCaseCreationLogging,
} from '@/state/support/use-knowledge-force-case-creation';
import { useOrderDetails } from '@/state/support/use-order-details';
import { useOrderTimeTimezone } from '@/state/support/use-order-time-timezone';
import { useRefundEligibility } from '@/state/support/use-refund-eligibility';
import { useSupportData } from '@/state/support/use-support-data';
import { useRoute } from '@/utils/routing/use-route';

import { ErrorView, LoadingView } from '../pieces';

import { getCaseInfo, getInitialValues, type SupportFormValues } from './values';
import { SupportV2FormView } from './view';

interface Params {
  categoryId?: string;
  subcategoryId?: string;
  orderId?: string;
  alertMessage?: string;
}

/** The topic, the issue and the order that a message is about. */
function useSubject({ categoryId, subcategoryId, orderId }: Params) {
  const support = useSupportData();
  const issue = useGetSupportSubcategoryQuery({
    variables: { id: subcategoryId ?? '' },
    skip: !subcategoryId,
  });
  const topic = useGetSupportCategoryGroupQuery({
    variables: { id: categoryId ?? '' },
    skip: !categoryId,
  });
  const { order, loading: isOrderLoading } = useOrderDetails(orderId);
  const isLoading =
    support.isSupportDataLoading || issue.loading || topic.loading || isOrderLoading;
  // What loads once more, as after a new session, must not take away what the guest has typed.
  const [hasLoaded, setHasLoaded] = useState(false);
  if (!isLoading && !hasLoaded) setHasLoaded(true);
  return {
    isLoading: isLoading && !hasLoaded,
    hasTopics: Boolean(support.supportCategoryGroups?.length),
    issue: issue.data?.SupportSubcategory ?? undefined,
    topic: topic.data?.SupportCategoryGroup ?? undefined,
    order,
  };
}

function SupportForm(params: Params) {
  const formatMessage = useFormatMessage();
  const { user } = useAuthContext();
  const { region } = useLocale();
  const { scrollRef } = useScrollContext();
  const useHighVolumeSupportMessage = useFlag(LaunchDarklyFlag.USE_HIGH_VOLUME_SUPPORT_MSG);
  const { isLoading, hasTopics, issue, topic, order } = useSubject(params);
  const { refundIneligibilityReason } = useRefundEligibility({ orderId: params.orderId });
  const { orderTimeTimezone } = useOrderTimeTimezone(order);
  const { createSupportCase, ...creation } = useKnowledgeForceCaseCreation();
  const { logSupportFormSubmission } = useKnowledgeForceCaseCreationLogging();

  if (isLoading) return <LoadingView />;
  if (!hasTopics) {
    return <ErrorView message={formatMessage({ id: 'looksLikeWereExperiencingIssues' })} />;
  }
  const topicName = topic?.name?.locale ?? '';
  const issueName = issue?.name?.locale ?? '';
  const showRestaurantSelector = topic?.showRestaurantSelector ?? false;

  const submit = async (values: SupportFormValues) => {
    const caseInfo = getCaseInfo(values, {
      topicName,
      issueName,
      issueId: issue?.knowledgeForceIssueId ?? '',
      showRestaurantSelector,
      order,
      orderTime: orderTimeTimezone,
      region,
      user,
    });
    const caseRefNumber = await createSupportCase(caseInfo);
    logSupportFormSubmission({ userIssue: issue, formData: values, caseRefNumber });
  };
  return (
    <DrawerPage helmetTitle={issueName} dismissType="back" scrollViewRef={scrollRef}>
      <SupportV2FormView
        {...creation}
        alertMessage={refundIneligibilityReason || params.alertMessage}
        smallTitle={topicName}
        bigTitle={issueName}
        faqs={(issue?.supportSubcategoryFaqs ?? []).map((faq) => ({
          title: faq?.supportFaqTitle?.locale ?? '',
          content: faq?.supportFaqContent?.localeRaw,
          amplitudeEventName: faq?.supportFaqMParticleEvent,
        }))}
        initialValues={getInitialValues(user)}
        handleSupportFormSubmit={submit}
        onFaqInteraction={(eventName) => logEvent(eventName, EventTypes.Other)}
        orderDate={order?.createdAt}
        serviceMode={serializeServiceMode(order?.cart.serviceMode)}
        useHighVolumeSupportMessage={useHighVolumeSupportMessage}
        showRestaurantSelector={showRestaurantSelector}
        showServiceModeSelector={issue?.supportSubcategoryServiceModeSelector ?? false}
      />
    </DrawerPage>
  );
}

/** A guest writes to those who help. Another issue is another message. */
export function SupportV2FormPage() {
  const params: Params = useRoute().params;
  const { categoryId, subcategoryId, orderId } = params;
  return <SupportForm key={[categoryId, subcategoryId, orderId].join()} {...params} />;
}
