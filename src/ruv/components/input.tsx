import { useState, type ReactElement, type Ref } from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type TextInputProps as NativeTextInputProps,
  type TextStyle,
  type ViewProps,
} from 'react-native';

import { createKitComponent, styleOf } from '../kit/component';
import type { Look } from '../kit/look';
import { resolveValue } from '../kit/resolve-value';
import type { KitProps, VariantName } from '../kit/types';

import { useFieldName, useFieldState } from './form-control';

export type InputProps = Omit<KitProps<NativeTextInputProps, 'Input'>, 'ref' | 'size'> & {
  variant?: VariantName<'Input'>;
  type?: 'text' | 'password' | 'number';
  isDisabled?: boolean;
  isInvalid?: boolean;
  isReadOnly?: boolean;
  isRequired?: boolean;
  InputLeftElement?: ReactElement;
  InputRightElement?: ReactElement;
  ref?: Ref<TextInput>;
};

const TEXT_STYLES = new Set([
  'color',
  'fontFamily',
  'fontSize',
  'fontWeight',
  'fontStyle',
  'letterSpacing',
  'lineHeight',
  'textAlign',
  'textAlignVertical',
]);

/** The frame takes the box, the field inside it the text. */
function splitStyle(style: unknown) {
  const flat = (StyleSheet.flatten(style as ViewProps['style']) ?? {}) as Record<string, unknown>;
  const text: Record<string, unknown> = {};
  const frame: Record<string, unknown> = {};
  for (const name in flat) (TEXT_STYLES.has(name) ? text : frame)[name] = flat[name];
  return { text, frame };
}

interface FieldProps {
  look: Look;
  ordinary: Record<string, unknown>;
}

function Field({ look, ordinary }: FieldProps) {
  const field = useFieldState();
  const [isFocused, setIsFocused] = useState(false);
  const {
    isDisabled = field.isDisabled,
    isInvalid = field.isInvalid,
    isReadOnly = field.isReadOnly,
    isRequired = field.isRequired,
    type = 'text',
    InputLeftElement,
    InputRightElement,
    onChangeText,
    onFocus,
    onBlur,
    style,
    ...input
  } = ordinary as InputProps;
  const current = look.withStates({ focus: isFocused, invalid: isInvalid, disabled: isDisabled });
  const { text, frame } = splitStyle(styleOf(current, { style }));
  const spoken: object = {
    'aria-label': useFieldName(input),
    'aria-invalid': isInvalid || undefined,
    'aria-required': isRequired || undefined,
    'aria-disabled': isDisabled || undefined,
  };
  /** The call's own colour, or else the theme's for the state. */
  const colorOf = (name: 'placeholderTextColor' | 'selectionColor') => {
    const isOwn = input[name] !== look.ordinary[name];
    return resolveValue('color', isOwn ? input[name] : current.ordinary[name]) as string;
  };
  return (
    <View style={[styles.frame, frame as ViewProps['style']]}>
      {InputLeftElement}
      <TextInput
        {...spoken}
        {...(input as NativeTextInputProps)}
        secureTextEntry={type === 'password' || input.secureTextEntry}
        keyboardType={input.keyboardType ?? (type === 'number' ? 'numeric' : undefined)}
        editable={!isDisabled && !isReadOnly && input.editable !== false}
        placeholderTextColor={colorOf('placeholderTextColor')}
        selectionColor={colorOf('selectionColor')}
        // A phone pastes line breaks into a single line as well: a code would be refused for one.
        onChangeText={(text) =>
          onChangeText?.(input.multiline ? text : text.replaceAll(/[\n\r]/g, ''))
        }
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={[styles.input, input.multiline && styles.lines, text as TextStyle]}
      />
      {InputRightElement}
    </View>
  );
}

const KitInput = createKitComponent<InputProps>(
  'Input',
  (look, ordinary) => <Field look={look} ordinary={ordinary} />,
  { themeName: 'Input' },
);

/** A field for one line of text. */
export const Input = KitInput.withConfig({ fontSize: 'md', minHeight: '12', py: '0' });

/** A field for several lines. */
export const TextArea = KitInput.withConfig({
  fontSize: 'sm',
  multiline: true,
  numberOfLines: 4,
  minHeight: 20,
  textAlignVertical: 'top',
});

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  // A phone's field is as high as its text: without it, a press beside the text would go nowhere.
  lines: { alignSelf: 'stretch' },
  input: { flex: 1, minWidth: 0, paddingVertical: 8, outlineStyle: 'solid', outlineWidth: 0 },
});
