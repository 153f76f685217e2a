import { use, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { addWithConfig, createKitComponent, styleOf } from '../kit/component';
import { uiBridge } from '../ui-bridge';

import type { BoxProps } from './box';
import { IconButton, type IconButtonProps } from './icon-button';
import { OverlayTitleContext } from './overlay';
import { Header, type TextProps } from './text';
import { wrapText } from './wrap-text';

function Part(props: ViewProps) {
  const titleId = use(OverlayTitleContext);
  const isTitle = props.role === 'heading' || Boolean(props['aria-label']);
  return <View id={isTitle ? titleId : undefined} {...props} />;
}

/** A part of a dialog, sheet or modal. A heading or a label of its own names the whole layer. */
export const overlayPart = (name: string, defaults: Partial<BoxProps> = {}) =>
  createKitComponent<BoxProps>(
    name,
    (look, ordinary) => (
      <Part {...ordinary} style={styleOf(look, ordinary) as ViewProps['style']}>
        {wrapText(ordinary.children as ReactNode, look.parts._text)}
      </Part>
    ),
    { themeName: name, defaults },
  );

function CornerButton(props: IconButtonProps) {
  const label = uiBridge.useCloseLabel();
  return (
    <IconButton
      iconName="cancel"
      aria-label={label}
      position="absolute"
      top="3"
      right="3"
      zIndex={1}
      {...props}
    />
  );
}

/** Closes the layer from its upper corner. */
export const OverlayCloseButton = addWithConfig(CornerButton);

function TitleText(props: TextProps) {
  return <Header id={use(OverlayTitleContext)} {...props} />;
}

/** The text that names the layer around it. */
export const OverlayTitle = addWithConfig(TitleText);
