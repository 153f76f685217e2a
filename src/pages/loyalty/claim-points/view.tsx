import type { ReactNode } from 'react';

import { CardModal, type CardModalProps } from '@/components/card-modal';
import { Picture } from '@/components/picture';
import { SanityBlockRenderer } from '@/components/rich-text';
import type { ClaimPointsScreenContentFragment } from '@/generated/sanity-graphql';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { Header } from '@/ruv/components/text';

import { openContentPath } from './open-content-path';

type ScreenContent = Pick<
  ClaimPointsScreenContentFragment,
  'rewardsIcon' | 'secondImage' | 'screenTitle' | 'instructionsTextBlock'
>;

interface IntroductionProps {
  content: ScreenContent | null | undefined;
  /** Shows what to look for right above where it is typed. */
  isPictureLast?: boolean;
}

/** The head of each page: pictures, title and what to do. */
export function ClaimPointsIntroduction({ content, isPictureLast = false }: IntroductionProps) {
  const title = content?.screenTitle?.locale ?? '';
  const picture = content?.secondImage?.locale ? (
    <Picture
      image={content.secondImage.locale}
      alt={title}
      width="200px"
      height="140px"
      objectFitContain
    />
  ) : null;
  return (
    <>
      {content?.rewardsIcon?.locale ? (
        <Picture
          image={content.rewardsIcon.locale}
          alt={title}
          width="72px"
          height="72px"
          objectFitContain
        />
      ) : null}
      {isPictureLast ? null : picture}
      <Header variant="headerOne" accessibilityLevel={1} textAlign="center" mb="$0">
        {title}
      </Header>
      <SanityBlockRenderer
        content={content?.instructionsTextBlock?.localeRaw}
        textProps={{ textAlign: 'center' }}
        linkProps={{ underline: true }}
      />
      {isPictureLast ? picture : null}
    </>
  );
}

export const ClaimPointsBody = VStack.withConfig({
  width: 'full',
  alignItems: 'center',
  gap: '$4',
  py: '$4',
});

/** The quieter way on. */
export const ContentLink = ({ label, path }: { label: string; path: string }) => (
  <LinkBase isUnderlined py="$3" onPress={() => openContentPath(path)}>
    {label}
  </LinkBase>
);

interface Props extends Pick<CardModalProps, 'dismissType'> {
  content: ClaimPointsScreenContentFragment | null | undefined;
  children?: ReactNode;
  onPress: (path: string) => void;
  isSecondLink?: boolean;
}

/** The first and the last page on the way to a receipt's points. */
export function LoyaltyClaimPointsView({ content, children, onPress, isSecondLink }: Props) {
  const topLabel = content?.topButtonTitle?.locale;
  const topPath = content?.topButtonUrl?.locale;
  const bottomLabel = content?.bottomButtonTitle?.locale;
  const bottomPath = content?.bottomButtonUrl?.locale;
  const hasTop = Boolean(topLabel && topPath);
  const hasBottom = Boolean(bottomLabel && bottomPath);
  return (
    <CardModal
      alwaysShowHeader
      scrollView
      standardPadding
      footer={
        hasTop || hasBottom ? (
          <VStack width="full" alignItems="center" gap="$2">
            {topLabel && topPath ? (
              <ActionButton fullWidth onPress={() => onPress(topPath)}>
                {topLabel}
              </ActionButton>
            ) : null}
            {bottomLabel && bottomPath && isSecondLink ? (
              <ContentLink label={bottomLabel} path={bottomPath} />
            ) : null}
            {bottomLabel && bottomPath && !isSecondLink ? (
              <ActionButton
                fullWidth
                variant={ActionButtonVariants.OUTLINE}
                onPress={() => onPress(bottomPath)}
              >
                {bottomLabel}
              </ActionButton>
            ) : null}
          </VStack>
        ) : undefined
      }
    >
      <ClaimPointsBody>
        <ClaimPointsIntroduction content={content} />
        {children}
      </ClaimPointsBody>
    </CardModal>
  );
}
