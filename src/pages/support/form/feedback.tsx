import { useEffect } from 'react';

import { Box } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { useScrollContext } from '@/state/scroll';
import { CreateCaseState } from '@/state/support/use-knowledge-force-case-creation';
import { useLogUserErrorMessage } from '@/utils/logger/log-user-error-message';

interface Props {
  createCaseState: CreateCaseState;
  createCaseErrorMessage: string;
  useHighVolumeSupportMessage: boolean;
}

const Line = Text.withConfig({ textAlign: 'center', variant: 'copyOne' });

/** Tells how sending went. */
export function CreateSupportCaseFeedback({
  createCaseState,
  createCaseErrorMessage,
  useHighVolumeSupportMessage: isHighVolume,
}: Props) {
  const formatMessage = useFormatMessage();
  const { scrollRef } = useScrollContext();
  const isError = createCaseState === CreateCaseState.ERROR;
  const isSuccess = createCaseState === CreateCaseState.SUCCESS;
  const error = createCaseErrorMessage || formatMessage({ id: 'errorCreatingSupportCase' });
  useLogUserErrorMessage({ message: error, logWhenTrue: isError });

  useEffect(() => {
    // The words come below the button, which may stand at the edge of the screen.
    if (isError || isSuccess) scrollRef.current?.scrollToEnd();
  }, [isError, isSuccess, scrollRef]);

  return (
    <Box width="full" my="$4" aria-live="polite" testID="after-submission-message">
      {isError ? <Line color="token.text-error">{error}</Line> : null}
      {isSuccess ? (
        <>
          <Line bold>{formatMessage({ id: 'successfullyCreatedSupportCase' })}</Line>
          <Line>{formatMessage({ id: isHighVolume ? 'highVolumeMessage' : 'waitForReply' })}</Line>
        </>
      ) : null}
    </Box>
  );
}
