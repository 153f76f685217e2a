import type { ErrorDialogData } from '@/components/error-modal';
import {
  getPspRefusedErrorDialog,
  isPspRefusedError,
  PspRefusedCodes,
} from '@/remote/graphql/errors';
import { Box } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

function RefusalText({ title, message }: { title: string; message: string }) {
  return (
    <Box>
      <Box alignItems="center" mb="$4">
        <Icon variant="errorFill" size="10" />
      </Box>
      <Text fontFamily={primitive.fontFamily.$headers} fontSize="xl" textAlign="center">
        {title}
      </Text>
      <Text mt="$4" textAlign="center">
        {message}
      </Text>
    </Box>
  );
}

/** Tells the guest why the payment processor has refused a payment. */
export function useHandlePspRefusedError({
  openErrorDialog,
}: {
  openErrorDialog: (data: ErrorDialogData) => void;
}) {
  const formatMessage = useFormatMessage();
  const { loyaltyUser } = useLoyaltyUser();

  /** False when there are no words for the refusal: somebody else has to find some. */
  const handlePspRefusedError = useStableCallback((error: unknown, isCashApp: boolean): boolean => {
    const code = isCashApp ? PspRefusedCodes.Code106 : isPspRefusedError(error);
    const format = formatMessage as (message: { id: string }, values: object) => string;
    // Some of the texts speak to the guest by name. "Sorry , please" is for nobody.
    const say = (message: { id: string }) =>
      format(message, { name: loyaltyUser?.name ?? '' }).replace(' ,', ',');
    const texts = code ? getPspRefusedErrorDialog(code, say) : undefined;
    if (!texts) return false;
    // Not as its message, which the log gets: some speak to the guest by name.
    openErrorDialog({ error, isPspError: true, body: <RefusalText {...texts} /> });
    return true;
  });
  return { handlePspRefusedError };
}
