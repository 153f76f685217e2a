import { Icon, type IconProps } from '@/ruv/components/icon';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';

/** Marks what has more salt than a day should. It is the law in the United States alone. */
export function SodiumFlag(icon: IconProps) {
  const { region } = useLocale();
  const formatMessage = useFormatMessage();
  if (region !== 'US') return null;
  return (
    <Icon
      variant="sodiumFlag"
      title={formatMessage({ id: 'highSodium' })}
      testID="sodium-flag"
      {...icon}
    />
  );
}
