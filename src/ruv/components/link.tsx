import type { ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { openUrl } from '@/platform/open-url';
import { noop } from '@/utils/noop';

import { addWithConfig } from '../kit/component';
import type { TextPartProps } from '../kit/types';

import { Pressable, type PressableProps } from './pressable';
import { wrapText } from './wrap-text';

export interface LinkProps extends Omit<PressableProps, 'children'> {
  /** An address outside of the app; within it `LinkBase` leads. */
  href?: string;
  isUnderlined?: boolean;
  children?: ReactNode;
}

function TextLink({ href, isUnderlined = true, onPress, children, _text, ...rest }: LinkProps) {
  const textProps: TextPartProps = {
    textDecorationLine: isUnderlined ? 'underline' : 'none',
    ..._text,
  };
  const open = (event: GestureResponderEvent) => {
    onPress?.(event);
    if (href) openUrl(href).catch(noop);
  };
  return (
    <Pressable role="link" {...rest} onPress={open}>
      {wrapText(children, textProps)}
    </Pressable>
  );
}

export const Link = addWithConfig(TextLink);
