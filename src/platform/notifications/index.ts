import {
  getPermissionsAsync,
  requestPermissionsAsync,
  type NotificationPermissionsStatus,
} from 'expo-notifications';

export interface NotificationPermission {
  status: string;
  granted: boolean;
  canAskAgain: boolean;
}

const read = ({ status, granted, canAskAgain }: NotificationPermissionsStatus) => ({
  status: String(status),
  granted,
  canAskAgain,
});

export const notificationPermission = {
  get: async (): Promise<NotificationPermission> => read(await getPermissionsAsync()),
  request: async (): Promise<NotificationPermission> => read(await requestPermissionsAsync()),
};
