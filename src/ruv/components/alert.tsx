import { createContext, use, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { createKitComponent, styleOf } from '../kit/component';
import type { KitProps, VariantName } from '../kit/types';

import { Icon as RuvIcon, type IconProps, type IconVariant } from './icon';
import { liveRegionOf } from './live-region';
import { wrapText } from './wrap-text';

export type AlertStatus = 'info' | 'success' | 'warning' | 'error' | 'neutral';

export type AlertProps = KitProps<ViewProps, 'Alert'> & {
  status?: AlertStatus;
  variant?: VariantName<'Alert'>;
};

const ICONS: Record<AlertStatus, IconVariant | undefined> = {
  info: 'infoFill',
  success: 'checkFill',
  warning: 'errorFill',
  error: 'warning',
  neutral: undefined,
};

interface AlertValue {
  status: AlertStatus;
  iconProps: IconProps | undefined;
}
const AlertContext = createContext<AlertValue>({ status: 'info', iconProps: undefined });

/** The icon that says of which kind the alert around it is. */
function StatusIcon(props: IconProps) {
  const { status, iconProps } = use(AlertContext);
  const variant = ICONS[status];
  return variant ? <RuvIcon variant={variant} aria-hidden {...iconProps} {...props} /> : null;
}

const KitAlert = createKitComponent<AlertProps>(
  'Alert',
  (look, { status = 'info', children, ...ordinary }) => {
    const value = {
      status: status as AlertStatus,
      iconProps: look.parts._icon as IconProps | undefined,
    };
    return (
      <AlertContext.Provider value={value}>
        <View
          role="alert"
          {...ordinary}
          {...liveRegionOf({ role: 'alert', ...ordinary })}
          style={styleOf(look, ordinary) as ViewProps['style']}
        >
          {wrapText(children as ReactNode, look.parts._text)}
        </View>
      </AlertContext.Provider>
    );
  },
  { themeName: 'Alert' },
);

export const Alert = Object.assign(KitAlert, { Icon: StatusIcon });
