import { createContext, use, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { primitive } from '../themes/zu/primitives';
import { createKitComponent, styleOf } from '../kit/component';
import type { KitProps } from '../kit/types';

import { drawBox, type BoxProps } from './box';
import { Text } from './text';
import { wrapText } from './wrap-text';

export interface FieldState {
  isInvalid?: boolean;
  isDisabled?: boolean;
  isRequired?: boolean;
  isReadOnly?: boolean;
}

const FieldStateContext = createContext<FieldState>({});
/** How the form control around a component stands. */
export const useFieldState = (): FieldState => use(FieldStateContext);

const FieldNameContext = createContext<string | undefined>(undefined);
/** Gives the label's text to the controls below it, which a screen reader would find unnamed. */
export const FieldNameProvider = FieldNameContext.Provider;

interface Named {
  'aria-label'?: string;
  'aria-labelledby'?: string;
  accessibilityLabel?: string;
}

/** What a control is called: as its own props say, or as the field around it. */
export function useFieldName(props: Named): string | undefined {
  const fieldName = use(FieldNameContext);
  if (props['aria-labelledby']) return undefined;
  return props['aria-label'] ?? props.accessibilityLabel ?? fieldName;
}

export type FormControlProps = KitProps<ViewProps> & FieldState;

const Frame = createKitComponent<FormControlProps>(
  'FormControl',
  (look, { isInvalid, isDisabled, isRequired, isReadOnly, children, ...ordinary }) => {
    const state = { isInvalid, isDisabled, isRequired, isReadOnly } as FieldState;
    return (
      <FieldStateContext.Provider value={state}>
        <View {...ordinary} style={styleOf(look, ordinary) as ViewProps['style']}>
          {wrapText(children as ReactNode, look.parts._text)}
        </View>
      </FieldStateContext.Provider>
    );
  },
  { themeName: 'FormControl' },
);

function RequiredMark() {
  const { isRequired } = useFieldState();
  return isRequired ? (
    <Text color="token.text-error" aria-hidden>
      {' *'}
    </Text>
  ) : null;
}

const Label = createKitComponent<BoxProps>(
  'FormControlLabel',
  (look, ordinary) => (
    <View
      {...ordinary}
      style={
        [
          { flexDirection: 'row', marginBottom: 4 },
          styleOf(look, ordinary),
        ] as unknown as ViewProps['style']
      }
    >
      {wrapText(ordinary.children as ReactNode, {
        flexShrink: 1,
        ...(look.parts._text as object),
      })}
      <RequiredMark />
    </View>
  ),
  { themeName: 'FormControlLabel' },
);

const HelperText = createKitComponent<BoxProps>('FormControlHelperText', drawBox, {
  themeName: 'FormControlHelperText',
  defaults: { mt: 1 },
});

function Message({ content }: { content: ReactNode }) {
  return useFieldState().isInvalid ? content : null;
}

type ErrorMessageProps = BoxProps & { leftIcon?: ReactNode; _stack?: BoxProps };

/** Shows only while the field is invalid. */
const ErrorMessage = createKitComponent<ErrorMessageProps>(
  'FormControlErrorMessage',
  (look, { leftIcon, ...ordinary }) => (
    <Message
      content={drawBox(look, {
        role: 'alert',
        ...ordinary,
        children: (
          <>
            {leftIcon as ReactNode}
            {wrapText(ordinary.children as ReactNode, look.parts._text)}
          </>
        ),
      })}
    />
  ),
  { themeName: 'FormControlErrorMessage', defaults: { mt: 1 } },
).withConfig({
  flexDirection: 'column',
  alignItems: 'flex-start',
  _text: { size: 'sm', color: primitive.zu.$dodRed },
});

/** A field with its label, its hint and what is wrong with it. */
export const FormControl = Object.assign(Frame, { Label, HelperText, ErrorMessage });
