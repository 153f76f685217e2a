import { router } from 'expo-router';

import { uiBridge } from '../ui-bridge';

import { ActionButton, type ActionButtonProps } from './action-button';

/** A button that leads somewhere: to a screen, or to a prompt of the system ("/OS/push"). */
export function ActionLink({ to, linkPath, onPress, ...passed }: ActionButtonProps) {
  const handlePress: ActionButtonProps['onPress'] = (event) => {
    const target = linkPath ?? to;
    if (to?.startsWith('/OS/')) uiBridge.checkForOSPrompts(to);
    else if (target) router.navigate(target);
    onPress?.(event);
  };
  return <ActionButton {...passed} onPress={handlePress} />;
}
