import { useState, type Ref } from 'react';
import {
  Keyboard,
  type NativeSyntheticEvent,
  type TextInput,
  type TextInputKeyPressEventData,
} from 'react-native';

import type { LocationPrediction } from '@/platform/places';
import { Box, VStack } from '@/ruv/components/box';
import { FormControl } from '@/ruv/components/form-control';
import { Icon } from '@/ruv/components/icon';
import { IconButton, type IconButtonProps } from '@/ruv/components/icon-button';
import { Input, type InputProps } from '@/ruv/components/input';
import { Pressable } from '@/ruv/components/pressable';
import { Span, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLogUserErrorMessage } from '@/utils/logger/log-user-error-message';

import { SHORTEST_SEARCH } from './use-location-predictions';

/** The number in a length such as "10px". */
export const styleToNumber = (text?: string): number =>
  Number((text || '0').replace(/[^\d.]/g, '') || 0);

export interface AutocompleteInputProps {
  /** Gives the field, for example to focus it. */
  ref?: Ref<TextInput>;
  testID?: string;
  /** Shows while the field is empty, and names it for screen readers. */
  label?: string;
  labelColor?: string;
  value?: string;
  errorMessage?: string;
  noPredictionsFoundText: string;
  clearTextIconTitle: string;
  predictions?: readonly LocationPrediction[];
  onInputChange: (text: string) => void;
  /** Both are empty when the guest clears the field. */
  onSelection: (selection: { address: string; placeId: string }) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  inputCustomProps?: Partial<InputProps>;
  rightIconCustomProps?: Partial<IconButtonProps>;
}

export const Container = Box.withConfig({ width: 'full' });
export const StyledAddressInput = Input.withConfig({
  fontSize: 'sm',
  height: '$12',
  borderWidth: 1,
  borderColor: 'token.border-color-input',
  color: 'token.text-default',
  bg: 'transparent',
});
export const StyledInputIcon = IconButton.withConfig({ mr: '$1' });
export const OptionsListWrapper = VStack.withConfig({
  position: 'absolute',
  top: '$12',
  left: '$0',
  right: '$0',
});
export const StyledOptionsListItem = Pressable.withConfig({
  px: '$4',
  minHeight: '$12',
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  bg: 'token.background-input',
  _pressed: { bg: 'token.background-default' },
});
export const StyledItemText = Text.withConfig({ size: 'xs', numberOfLines: 1 });
export const MainPredictionText = Span.withConfig({ bold: true });

/** A text field with suggestions that lie over what stands below it. */
export function AutocompleteInput({
  ref,
  testID,
  label,
  labelColor,
  value = '',
  errorMessage = '',
  noPredictionsFoundText,
  clearTextIconTitle,
  predictions,
  onInputChange,
  onSelection,
  onFocus,
  onBlur,
  inputCustomProps,
  rightIconCustomProps,
}: AutocompleteInputProps) {
  const formatMessage = useFormatMessage();
  const [highlightedId, setHighlightedId] = useState<string>();
  const [hasSelected, setHasSelected] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  useLogUserErrorMessage({ message: errorMessage });

  const select = ({ description = '', placeId = '' }: Partial<LocationPrediction>) => {
    onSelection({ address: description, placeId });
    setHasSelected(true);
    Keyboard.dismiss();
  };

  const moveOrChoose = (event: NativeSyntheticEvent<TextInputKeyPressEventData>) => {
    if (!predictions) return;
    const at = predictions.findIndex(({ placeId }) => placeId === highlightedId);
    const highlight = (next: number) => {
      // The cursor would go to the start or the end of the text.
      event.preventDefault();
      setHighlightedId(predictions[next]?.placeId);
    };
    switch (event.nativeEvent.key) {
      case 'ArrowUp':
        if (at > 0) highlight(at - 1);
        break;
      case 'ArrowDown':
        if (at < predictions.length - 1) highlight(at + 1);
        break;
      case 'Enter': {
        const highlighted = predictions[at];
        if (highlighted) select(highlighted);
        break;
      }
      case 'Escape':
        setIsOpen(false);
        setHighlightedId(undefined);
        Keyboard.dismiss();
        break;
      default:
    }
  };

  const hasContent = isOpen && value.length >= SHORTEST_SEARCH && !hasSelected;
  const icon = value
    ? ({ variant: 'cancel', title: clearTextIconTitle, name: 'clearText' } as const)
    : ({ variant: 'search', title: undefined, name: 'searchLocation' } as const);

  return (
    <Container zIndex={isOpen ? Styles.zIndex.top : undefined}>
      <FormControl isInvalid={Boolean(errorMessage)} mb="$0">
        <StyledAddressInput
          ref={ref}
          testID={testID}
          value={value}
          placeholder={label}
          placeholderTextColor={labelColor}
          aria-label={label}
          autoComplete="off"
          autoCorrect={false}
          onChangeText={(text) => {
            setHasSelected(false);
            onInputChange(text ?? '');
          }}
          onKeyPress={moveOrChoose}
          onFocus={() => {
            setIsOpen(true);
            onFocus?.();
          }}
          onBlur={onBlur}
          InputRightElement={
            <StyledInputIcon
              icon={<Icon variant={icon.variant} title={icon.title} aria-hidden />}
              aria-label={formatMessage({ id: icon.name })}
              isDisabled={!value || inputCustomProps?.isDisabled}
              onPress={() => select({})}
              {...rightIconCustomProps}
            />
          }
          {...(inputCustomProps?.isDisabled
            ? { color: 'token.text-disabled', bg: 'rgba(0, 0, 0, 0.1)' }
            : undefined)}
          {...inputCustomProps}
        />
        <FormControl.ErrorMessage>{errorMessage}</FormControl.ErrorMessage>
      </FormControl>
      {hasContent ? (
        <OptionsListWrapper
          role="menu"
          aria-label={label}
          zIndex={Styles.zIndex.top}
          shadow={3}
          borderBottomRadius="xl"
          overflow="hidden"
        >
          {predictions?.length ? (
            predictions.map((prediction, at) => {
              const { placeId, mainText, secondaryText } = prediction;
              return (
                <StyledOptionsListItem
                  key={placeId || at}
                  testID="address-suggestion"
                  accessibilityRole="menuitem"
                  aria-label={`${mainText} ${secondaryText}`}
                  bg={
                    placeId === highlightedId
                      ? 'token.background-default'
                      : 'token.background-input'
                  }
                  onPress={() => {
                    select(prediction);
                    setIsOpen(false);
                  }}
                >
                  <StyledItemText>
                    <MainPredictionText>{mainText}</MainPredictionText> {secondaryText}
                  </StyledItemText>
                </StyledOptionsListItem>
              );
            })
          ) : (
            <StyledOptionsListItem isDisabled accessibilityRole="menuitem">
              <StyledItemText>{noPredictionsFoundText}</StyledItemText>
            </StyledOptionsListItem>
          )}
        </OptionsListWrapper>
      ) : null}
    </Container>
  );
}
