import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { HStack } from '@/ruv/components/box';

import type { LinkWidget } from './simple-widgets';

/** Buttons side by side. */
export const StyledWrapper = HStack.withConfig({
  width: 'full',
  justifyContent: 'space-around',
  flexWrap: 'wrap',
  gap: '$2',
  px: '$2',
  py: '$4',
});
export const StyledButton = ActionButton.withConfig({
  size: ActionButtonSizes.SMALL,
  width: '47%',
  minHeight: '$12',
});

const isVariant = (type: string): type is keyof typeof ActionButtonVariants =>
  Object.hasOwn(ActionButtonVariants, type);

const getVariant = (type: string | null | undefined): ActionButtonVariants => {
  if (!type) return ActionButtonVariants.OUTLINE;
  return isVariant(type) ? ActionButtonVariants[type] : ActionButtonVariants.PRIMARY;
};

interface LinkButton {
  _key?: string | null;
  type?: string | null;
  link?: LinkWidget | null;
}

export const LoyaltyButtonArrayWidget = ({
  buttons,
}: {
  buttons?: readonly (LinkButton | null)[] | null;
}) => (
  <StyledWrapper>
    {buttons?.map((button, at) => (
      <StyledButton
        key={button?._key || at}
        testID="button-widget"
        variant={getVariant(button?.type)}
        to={button?.link?.link?.locale ?? ''}
      >
        {button?.link?.text?.locale ?? ''}
      </StyledButton>
    ))}
  </StyledWrapper>
);
