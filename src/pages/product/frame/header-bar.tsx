import { PageAnnouncer } from '@/components/common/page-announcer';
import { Helmet } from '@/platform/document-head';
import { Box, HStack } from '@/ruv/components/box';
import { IconButton } from '@/ruv/components/icon-button';
import { Header } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { useProductTakeover } from './use-product-takeover';

const Bar = HStack.withConfig({ width: 'full', minHeight: '56px', alignItems: 'center', px: '$1' });
/** As wide as a button, so that the title stays in the middle. */
const Side = Box.withConfig({ width: 12, minHeight: 12 });
const Title = Header.withConfig({
  variant: 'headerTwo',
  accessibilityLevel: 1,
  flex: 1,
  mb: '$0',
  textAlign: 'center',
  numberOfLines: 1,
});

interface Props {
  title: string;
  backgroundColor: string;
  /** Each has its button only when it is given. */
  onBack?: () => void;
  onClose?: () => void;
  /** Where the way back leads, for those who can't see it. */
  backNavigationLabel?: string;
}

/** Where the guest is in the product, with the ways back and out. */
export function ProductHeaderBar({
  title,
  backgroundColor,
  onBack,
  onClose,
  backNavigationLabel,
}: Props) {
  const formatMessage = useFormatMessage();
  const { headerBackgroundColor, fontFamily, HeaderFlair } = useProductTakeover();
  return (
    <Bar style={{ backgroundColor: headerBackgroundColor ?? backgroundColor }}>
      <Helmet title={title} />
      <PageAnnouncer pageTitle={title} />
      {HeaderFlair ? <HeaderFlair /> : null}
      <Side>
        {onBack ? (
          <IconButton
            iconName="back"
            width={12}
            height={12}
            testID="product-detail-back"
            aria-label={backNavigationLabel ?? formatMessage({ id: 'back' })}
            onPress={onBack}
          />
        ) : null}
      </Side>
      <Title style={fontFamily ? { fontFamily } : undefined}>{title}</Title>
      <Side>
        {onClose ? (
          <IconButton
            iconName="cancel"
            width={12}
            height={12}
            testID="product-detail-close"
            aria-label={formatMessage({ id: 'close' })}
            onPress={onClose}
          />
        ) : null}
      </Side>
    </Bar>
  );
}
