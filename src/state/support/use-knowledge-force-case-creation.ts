import { useState } from 'react';

import { useCreateSupportCaseMutation } from '@/generated/graphql-gateway';
import type { SupportCaseInput } from '@/generated/graphql-gateway/types';
import type { GetSupportSubcategoryQuery } from '@/generated/sanity-graphql/types';
import { getErrorDialogForGraphQLCode, parseGraphQLErrorCodes } from '@/remote/graphql/errors';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { logger } from '@/utils/logger';

export enum CreateCaseState {
  ERROR,
  LOADING,
  SUCCESS,
  DEFAULT,
}

/** Sends a guest's message to the people who answer it. */
export function useKnowledgeForceCaseCreation() {
  const formatMessage = useFormatMessage();
  const [createCase] = useCreateSupportCaseMutation();
  const [caseReferenceNumber, setCaseReferenceNumber] = useState<string | null>(null);
  const [createCaseState, setCreateCaseState] = useState(CreateCaseState.DEFAULT);
  const [createCaseError, setCreateCaseError] = useState('');

  const createSupportCase = async (caseInfo: SupportCaseInput): Promise<string | null> => {
    setCreateCaseState(CreateCaseState.LOADING);
    setCreateCaseError('');
    try {
      const { data } = await createCase({ variables: { caseInfo } });
      const caseId = data?.createSupportCase?.caseId;
      // Without a number nobody will find the message again.
      if (!caseId) throw new Error('The answer names no case');
      setCaseReferenceNumber(caseId);
      setCreateCaseState(CreateCaseState.SUCCESS);
      return caseId;
    } catch (error) {
      const [refusal] = parseGraphQLErrorCodes(error);
      const dialog = refusal && getErrorDialogForGraphQLCode(refusal, formatMessage);
      if (dialog) setCreateCaseError(dialog.message);
      const reason = error instanceof Error ? error.message : String(error);
      logger.error({
        message: `Failed to create knowledge force support case: ${reason}`,
        error,
      });
      setCreateCaseState(CreateCaseState.ERROR);
      return null;
    }
  };
  return { caseReferenceNumber, createCaseState, createCaseError, createSupportCase };
}

interface Submission {
  userIssue: GetSupportSubcategoryQuery['SupportSubcategory'] | undefined;
  formData: { comments: string };
  caseRefNumber: string | null;
}

const logSupportFormSubmission = ({ userIssue, formData, caseRefNumber }: Submission) =>
  logEvent(CustomEventNames.SUPPORT_FORM_SUBMIT, EventTypes.Other, {
    'Issue ID': userIssue ? userIssue.knowledgeForceIssueId : 'No Issue Id',
    'Issue Name': userIssue ? userIssue.name?.locale : 'Untitled',
    'Issue Description': formData.comments,
    'Marketforce Reference': caseRefNumber,
  });

export const useKnowledgeForceCaseCreationLogging = () => ({ logSupportFormSubmission });
