import { LinkBase } from '@/ruv/components/link-base';
import { Text, type TextProps } from '@/ruv/components/text';
import { toContentLink } from '@/utils/routing/content-link';

interface Props extends Omit<TextProps, 'children'> {
  text: string;
  source: string | null;
  /** What the link to the source says. */
  sourceLabel: string;
}

/** The words below a picture or a film, with where it is from. */
export const Caption = ({ text, source, sourceLabel, ...look }: Props) => (
  <Text mt="$4" textAlign="left" {...look}>
    {source ? (
      <>
        <LinkBase
          isInline
          isUnderlined
          to={toContentLink(source)}
          variant="copyTwo"
          color={Styles.color.primary}
        >
          {sourceLabel}
        </LinkBase>{' '}
      </>
    ) : null}
    {text}
  </Text>
);
