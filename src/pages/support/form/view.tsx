import { Accordion, AccordionItem } from '@/components/accordion/accordion';
import { ALERT_STYLE, SupportAlertBox } from '@/components/form/support-alert-box';
import SanityBlockRenderer, { type SanityBlockRendererProps } from '@/components/rich-text';
import { ActionButtonSizes, ActionButtonVariants } from '@/ruv/components/action-button';
import { ActionLink } from '@/ruv/components/action-link';
import { Box } from '@/ruv/components/box';
import { FormSubmitButton } from '@/ruv/components/form-field-control';
import { useFormatMessage } from '@/state/intl/format-message';
import { CreateCaseState } from '@/state/support/use-knowledge-force-case-creation';
import { Form } from '@/utils/form';
import { noop } from '@/utils/noop';
import { routes } from '@/utils/routing/routes';

import {
  ButtonWrap,
  NeedHelpHeading,
  PageHeading,
  PageSubHeading,
  SectionHeading,
} from '../pieces';

import { CreateSupportCaseFeedback } from './feedback';
import { SupportFormFields } from './fields';
import { validateSupportForm, type SupportFormValues } from './values';

const Answer = Box.withConfig({ px: '$4', pb: '$4' });

interface Faq {
  title: string;
  content: SanityBlockRendererProps['content'];
  amplitudeEventName?: string | null;
}

interface Props {
  alertMessage?: string;
  bigTitle: string;
  smallTitle: string;
  caseReferenceNumber: string | null;
  createCaseError: string;
  createCaseState: CreateCaseState;
  faqs: readonly Faq[];
  handleSupportFormSubmit: (values: SupportFormValues) => Promise<void>;
  initialValues: SupportFormValues;
  /** A question was opened for the first time. */
  onFaqInteraction?: (eventName: string) => void;
  orderDate?: string;
  serviceMode: 'Delivery' | 'Pickup' | 'None';
  useHighVolumeSupportMessage: boolean;
  showRestaurantSelector: boolean;
  showServiceModeSelector: boolean;
}

export function SupportV2FormView({
  alertMessage,
  bigTitle,
  smallTitle,
  caseReferenceNumber,
  createCaseError,
  createCaseState,
  faqs,
  handleSupportFormSubmit,
  initialValues,
  onFaqInteraction = noop,
  orderDate,
  serviceMode,
  useHighVolumeSupportMessage,
  showRestaurantSelector,
  showServiceModeSelector,
}: Props) {
  const formatMessage = useFormatMessage();
  const isSending = createCaseState === CreateCaseState.LOADING;
  return (
    <>
      <ActionLink
        to={routes.supportCategories}
        variant={ActionButtonVariants.OUTLINE}
        size={ActionButtonSizes.SMALL}
        alignSelf="flex-start"
        mb="$4"
      >
        {formatMessage({ id: 'backToTopics' })}
      </ActionLink>
      <PageHeading accessibilityLevel={2}>{smallTitle}</PageHeading>
      <PageSubHeading accessibilityLevel={1}>{bigTitle}</PageSubHeading>
      {alertMessage ? (
        <SupportAlertBox alertStyle={ALERT_STYLE.error} testId="ineligible-for-refund">
          {alertMessage}
        </SupportAlertBox>
      ) : null}
      {faqs.length > 0 ? (
        <>
          <SectionHeading accessibilityLevel={2}>{formatMessage({ id: 'faq' })}</SectionHeading>
          <Accordion>
            {faqs.map(({ title, content, amplitudeEventName }, at) => (
              <AccordionItem
                key={at}
                title={title}
                activeHighlight
                contentWrapper={Answer}
                _accordionActivatorButton={{ px: '$4' }}
                onInteract={(isOpen, isFirst) => {
                  if (isOpen && isFirst && amplitudeEventName) onFaqInteraction(amplitudeEventName);
                }}
              >
                <SanityBlockRenderer content={content} />
              </AccordionItem>
            ))}
          </Accordion>
        </>
      ) : null}
      <NeedHelpHeading accessibilityLevel={2}>
        {formatMessage({ id: 'needMoreHelpSendUsAMessage' })}
      </NeedHelpHeading>
      <Form
        initialValues={initialValues}
        validate={(values) => validateSupportForm(values, showRestaurantSelector, formatMessage)}
        onSubmit={handleSupportFormSubmit}
      >
        <SupportFormFields
          initialValues={initialValues}
          orderDate={orderDate}
          showRestaurantSelector={showRestaurantSelector}
          showServiceModeSelector={showServiceModeSelector && serviceMode === 'None'}
        />
        <ButtonWrap>
          <FormSubmitButton
            width="full"
            testID="submit-button"
            isLoading={isSending}
            isDisabled={isSending || caseReferenceNumber !== null}
          >
            {formatMessage({ id: 'submit' })}
          </FormSubmitButton>
        </ButtonWrap>
      </Form>
      <CreateSupportCaseFeedback
        createCaseState={createCaseState}
        createCaseErrorMessage={createCaseError}
        useHighVolumeSupportMessage={useHighVolumeSupportMessage}
      />
    </>
  );
}
