import { isValidElement, type ComponentType } from 'react';

import { Helmet } from '@/platform/document-head';
import { Box, HStack } from '@/ruv/components/box';
import { IconButton } from '@/ruv/components/icon-button';
import { Header } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useAppTakeoverPdp } from '@/state/app-takeover';
import { useFormatMessage } from '@/state/intl/format-message';

import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductWizardStep } from '../steps';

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

export function ProductDetailBackArrow({ onPress }: { onPress: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <IconButton
      iconName="back"
      width={12}
      height={12}
      testID="product-detail-back"
      aria-label={formatMessage({ id: 'back' })}
      onPress={onPress}
    />
  );
}

export function ProductDetailClose({ onDismiss }: { onDismiss: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <IconButton
      iconName="cancel"
      width={12}
      height={12}
      testID="product-detail-close"
      aria-label={formatMessage({ id: 'close' })}
      onPress={onDismiss}
    />
  );
}

/** A campaign may hang something into the bar. */
function Flair({ of }: { of: unknown }) {
  if (isValidElement(of)) return of;
  if (typeof of !== 'function') return null;
  const HeaderFlair = of as ComponentType;
  return <HeaderFlair />;
}

/** Where the guest is in the product, with the ways back and out. */
export function ProductDetailHeader({ title }: { title: string }) {
  const { setShowCloseDialog } = useProductWizardContext();
  const { id, cartIdEditing, currentFlowStep, goToPreviousStep } = useProductWizardFlow();
  const { headerBackgroundColor, fontFamily, HeaderFlair } = useAppTakeoverPdp(id);
  const { step } = currentFlowStep;
  const isHome = step === ProductWizardStep.ProductHome;
  const color = isHome ? primitive.zu.$mayoEggWhite : primitive.$white;

  const close = () => {
    if (isHome || cartIdEditing) goToPreviousStep();
    else setShowCloseDialog(true);
  };
  return (
    <Bar style={{ backgroundColor: headerBackgroundColor ?? color }}>
      <Helmet title={title} />
      <Flair of={HeaderFlair} />
      <Side>{isHome ? null : <ProductDetailBackArrow onPress={goToPreviousStep} />}</Side>
      <Title style={fontFamily ? { fontFamily } : undefined}>{title}</Title>
      <Side>
        {step === ProductWizardStep.ProductCustomization ? null : (
          <ProductDetailClose onDismiss={close} />
        )}
      </Side>
    </Bar>
  );
}
