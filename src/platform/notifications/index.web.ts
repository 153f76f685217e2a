import type { NotificationPermission } from './index';

function read(state: string): NotificationPermission {
  const isOpen = state === 'default';
  return {
    status: isOpen ? 'undetermined' : state,
    granted: state === 'granted',
    canAskAgain: isOpen,
  };
}

export const notificationPermission = {
  get: (): Promise<NotificationPermission> =>
    Promise.resolve(read('Notification' in globalThis ? Notification.permission : 'denied')),
  request: async (): Promise<NotificationPermission> =>
    read('Notification' in globalThis ? await Notification.requestPermission() : 'denied'),
};
