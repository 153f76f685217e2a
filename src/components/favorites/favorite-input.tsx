import { TextInput } from '@/components/common/text-input';
import { useFormatMessage } from '@/state/intl/format-message';

interface Props {
  favoriteName: string | null | undefined;
  onChange: (name: string) => void;
  errorMessage?: string;
  setErrorMessage: (message: string) => void;
  testID?: string;
}

/** What the guest calls a favourite. */
export function FavoriteInput({
  favoriteName,
  onChange,
  errorMessage = '',
  setErrorMessage,
  testID = 'favorite-name',
}: Props) {
  const formatMessage = useFormatMessage();
  const check = (name: string) =>
    setErrorMessage(name ? '' : formatMessage({ id: 'saveFavoriteOrderNameError' }));
  return (
    <TextInput
      required
      testID={testID}
      label={formatMessage({ id: 'orderName' })}
      aria-label={errorMessage || formatMessage({ id: 'orderName' })}
      value={favoriteName ?? ''}
      errorMessage={errorMessage}
      onBlur={() => check(favoriteName ?? '')}
      onChangeText={(name) => {
        check(name.trim());
        onChange(name);
      }}
    />
  );
}
