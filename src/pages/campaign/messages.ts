import { appVersion } from '@/platform/app-info';

export enum ScreenOrientation {
  PORTRAIT = 'PORTRAIT',
  LANDSCAPE = 'LANDSCAPE',
}

/** What a campaign page may say to the app: plain texts, and patterns whose groups are arguments. */
export const CampaignMessage = {
  initiateLogin: 'CAMPAIGN::INITIATE_LOGIN',
  loginComplete: 'CAMPAIGN::LOGIN_COMPLETE',
  requestUser: 'CAMPAIGN::REQUEST_USER',
  requestPlatform: 'CAMPAIGN::REQUEST_PLATFORM',
  showOneTrustDialog: 'CAMPAIGN::SHOW_ONE_TRUST_DIALOG',
  requestDevice: 'CAMPAIGN::REQUEST_DEVICE',
  checkSensorsAvailability: 'CAMPAIGN::CHECK_SENSORS_AVAILABILITY',
  requestOrientation: 'CAMPAIGN::REQUEST_ORIENTATION',
  setOrientationUnlocked: 'CAMPAIGN::SET_ORIENTATION_UNLOCKED',
  getLocalStorage: 'CAMPAIGN::GET_LOCAL_STORAGE',
  share: /^CAMPAIGN::SHARE::((https?:\/\/[^:]*|data:[^:]+|[^:]+))::MESSAGE::(.*?)$/,
  download: /^CAMPAIGN::DOWNLOAD::(.+)::MESSAGE::(.*?)$/,
  startStopSensors: /^CAMPAIGN::SENSORS::(.*)$/,
  setOrientation: /^CAMPAIGN::SET_ORIENTATION::(PORTRAIT|LANDSCAPE)?$/,
  postEvent: /^CAMPAIGN::CUSTOM_EVENT::(.+)::PAYLOAD::(.*?)$/,
  setLocalStorage: /^CAMPAIGN::SET_LOCAL_STORAGE::(.+)$/,
  requestCameraAccess:
    /^CAMPAIGN::REQUEST_CAMERA_ACCESS::(FRONT|BACK|BOTH::BACK|BOTH::FRONT)(::OPTIONS::.+)?$/,
  navigateTo: /^CAMPAIGN::NAVIGATE::(.+)$/,
  onDismiss: /^CAMPAIGN::ON_DISMISS::(.+)$/,
} as const;

export type CampaignMessageName = keyof typeof CampaignMessage;

const ENTRIES = Object.entries(CampaignMessage) as [CampaignMessageName, string | RegExp][];

export interface ReceivedMessage {
  name: CampaignMessageName;
  /** A group that matched nothing is absent. */
  values: (string | undefined)[];
}

/** What a page's text asks for; undefined when it is none of the messages. */
export function readCampaignMessage(text: string): ReceivedMessage | undefined {
  for (const [name, form] of ENTRIES) {
    if (text === form) return { name, values: [] };
    const groups = typeof form === 'string' ? null : form.exec(text)?.slice(1);
    // The second group of a share only repeats the first.
    if (groups) return { name, values: name === 'share' ? [groups[0], groups[2]] : groups };
  }
  return undefined;
}

/** What the app says to a campaign page. */
export const appMessages = {
  user: (token: string) => `APP::USER::${token}`,
  loading: (isLoading: boolean) => `APP::LOADING::${isLoading}`,
  device: (id: string) => `APP::DEVICE::${id}`,
  sensorData: (json: string) => `APP::SENSOR_DATA::${json}`,
  sensorsAvailability: (areAvailable: boolean) => `APP::SENSORS_AVAILABLE::${areAvailable}`,
  platform: `APP::PLATFORM::android::VERSION::${appVersion}`,
  screenOrientation: (orientation: ScreenOrientation) => `APP::SCREEN_ORIENTATION::${orientation}`,
  localStorage: (text: string) => `APP::LOCAL_STORAGE::${text}`,
  sendCameraResult: (result: string) => `APP::CAMERA_IMAGE::${result}`,
};

export const CAMERA_ACCESS_DENIED = 'CAMERA_ACCESS_DENIED';
