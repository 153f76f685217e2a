import type { IconVariant } from '@/ruv/components/icon';
import type { FormatMessage } from '@/state/intl/format-message';

/** What a guest may call an address; it is kept with it under the same word. */
export enum AliasLabel {
  Home = 'Home',
  Work = 'Work',
  Other = 'Other',
}

export const aliasOptions = [AliasLabel.Home, AliasLabel.Work, AliasLabel.Other] as const;

export const aliasIcons = {
  Home: 'home',
  Work: 'work',
  Other: 'location',
} as const satisfies Record<AliasLabel, IconVariant>;

export const aliasIconsSize = { Home: '$4', Work: '$3', Other: '$4' } as const;

export const getAliasLabel = (formatMessage: FormatMessage): Record<AliasLabel, string> => ({
  Home: formatMessage({ id: 'aliasLabelHome' }),
  Work: formatMessage({ id: 'aliasLabelWork' }),
  Other: formatMessage({ id: 'aliasLabelOther' }),
});
