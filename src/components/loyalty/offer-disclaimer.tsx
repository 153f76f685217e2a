import { SanityBlockRenderer, type BlockStyles } from '@/components/rich-text';
import { Box } from '@/ruv/components/box';
import { Text, type TextProps } from '@/ruv/components/text';
import { useFeatureDisclaimers } from '@/state/content/use-feature-disclaimers';
import {
  getFirstStringInLocaleBlockContent,
  type LocaleRawField,
  type RichTextBlock,
} from '@/utils/intl/content-locale';

interface WithTerms {
  moreInfo?: LocaleRawField | null;
}

const TERMS: BlockStyles = {
  normal: ({ textProps, children }) => (
    <Text variant="copyTwo" textAlign="center" color="token.text-default" {...textProps}>
      {children}
    </Text>
  ),
};

/** Terms in small print. */
export const CustomDisclaimer = ({
  content,
  textProps,
}: {
  content?: RichTextBlock[] | null;
  textProps?: TextProps;
}) => <SanityBlockRenderer content={content} blockContentOverrides={TERMS} textProps={textProps} />;

/** An offer's own terms, or those of all offers. */
export function OfferDisclaimer({ offer }: { offer?: WithTerms | null }) {
  const { featureDisclaimers } = useFeatureDisclaimers();
  if (!offer) return null;
  const hasOwnTerms = Boolean(getFirstStringInLocaleBlockContent(offer.moreInfo));
  return (
    <Box alignSelf="center" alignItems="center" maxWidth="576px" my="$6" px="$4">
      {hasOwnTerms ? (
        <CustomDisclaimer content={offer.moreInfo?.localeRaw} />
      ) : (
        <Text variant="copyTwo" textAlign="center">
          {featureDisclaimers?.offers?.locale}
        </Text>
      )}
    </Box>
  );
}
