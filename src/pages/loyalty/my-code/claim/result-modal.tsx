import { router, useIsFocused } from 'expo-router';

import type { ShortCodeConfirmationModalFragment } from '@/generated/sanity-graphql';
import { actions, store } from '@/state/global-state';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyContext } from '@/state/loyalty';

import { ActionsModal, type ModalAction } from './actions-modal';

/** A claim and a payment are told of in the same form. */
type ResultContent = Omit<ShortCodeConfirmationModalFragment, '__typename'>;

interface Props {
  content: ResultContent | null | undefined;
  /** Where the content has no words of its own. */
  defaultHeader: string;
  /** Stands in for the content's own. */
  image?: ResultContent['image'];
  canDismiss?: boolean;
  testID: string;
  imageAlt: string;
  modalAppearanceEventMessage: string;
}

/** Tells the guest what came of the code. With it the visit ends, and My Code is empty again. */
export function ResultModal({
  content,
  defaultHeader,
  image = content?.image,
  canDismiss = true,
  ...dialog
}: Props) {
  const formatMessage = useFormatMessage();
  const isFocused = useIsFocused();
  const { resetInRestaurantRedemption } = useInRestaurantRedemptionContext();
  const { refetchLoyaltyUser } = useLoyaltyContext();
  const path = content?.actionButton?.buttonPath?.locale;
  const dismissText = content?.dismissButtonText?.locale;

  const finish = () => {
    resetInRestaurantRedemption();
    void refetchLoyaltyUser();
    store.dispatch(actions.loyalty.setShouldRefetchOffers(true));
  };
  const buttons: ModalAction[] = [
    {
      dataTestId: 'short-code-confirmation-action',
      actionLabel: content?.actionButton?.buttonText?.locale || formatMessage({ id: 'okay' }),
      actionHandler: () => {
        finish();
        if (path) router.navigate(path);
      },
    },
  ];
  if (canDismiss && dismissText) {
    buttons.push({
      dataTestId: 'short-code-dismiss-action',
      actionLabel: dismissText,
      actionHandler: finish,
      textOnly: true,
    });
  }
  // The tab lives on behind the others. The news waits until the guest is back.
  if (!isFocused) return null;
  return (
    <ActionsModal
      {...dialog}
      actions={buttons}
      headerText={content?.header?.locale || defaultHeader}
      bodyText={content?.body?.locale ?? ''}
      headerImage={content?.headerImage?.locale?.app}
      image={image?.locale?.app}
    />
  );
}
