import { SanityBlockRenderer } from '@/components/rich-text';
import type { TextProps } from '@/ruv/components/text';
import type { RichTextBlock } from '@/utils/intl/content-locale';

const SMALL: TextProps = { variant: 'copyTwo', textAlign: 'left', mb: '$2' };
const LINK: TextProps = { variant: 'copyTwo', textDecorationLine: 'underline', color: 'black' };

/** A legal text of the content service. */
export const NutritionDisclaimer = ({ content }: { content?: RichTextBlock[] | null }) => (
  <SanityBlockRenderer
    testID="nutrition-disclaimer"
    content={content}
    textProps={SMALL}
    linkProps={LINK}
  />
);
