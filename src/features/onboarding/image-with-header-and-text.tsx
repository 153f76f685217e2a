import { Picture } from '@/components/picture';
import { HorizontalPosition, TypographyBlock } from '@/components/rich-text/typography-block';
import type { OnboardingScreenFragment } from '@/generated/sanity-graphql';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Box, VStack } from '@/ruv/components/box';

interface Props {
  screen: OnboardingScreenFragment;
  /** Gets the pressed button's link. */
  onButtonPress: (link: string) => void;
  loading: boolean;
}

/** One step: a picture as large as there is room for, what it is about, and what to do. */
export function ImageWithHeaderAndText({ screen, onButtonPress, loading }: Props) {
  const { image, imageDescription, textContent, buttonAction, secondaryButtonAction } = screen;
  const buttons = [
    { action: buttonAction, variant: ActionButtonVariants.PRIMARY },
    { action: secondaryButtonAction, variant: ActionButtonVariants.TEXT_ONLY },
  ];
  return (
    <Box flex={1}>
      <Box flex={1} minHeight="160px">
        <Picture
          image={image?.locale}
          alt={imageDescription?.locale ?? ''}
          width="full"
          height="full"
        />
      </Box>
      <Box m="$4">
        <TypographyBlock
          content={textContent?.localeRaw}
          horizontalPosition={HorizontalPosition.CENTER}
        />
      </Box>
      <VStack px="$12" gap="$2">
        {buttons.map(({ action, variant }) => {
          const text = action?.actionText?.locale;
          const link = action?.actionUrl?.locale;
          if (!text || !link) return null;
          return (
            <ActionButton
              key={variant}
              fullWidth
              variant={variant}
              size={ActionButtonSizes.LARGE}
              isLoading={loading}
              onPress={() => onButtonPress(link)}
            >
              {text}
            </ActionButton>
          );
        })}
      </VStack>
    </Box>
  );
}
