import { WebLocalStorage } from './web-local-storage';

export { COOKIE_VERSION, LOCAL_STORAGE_VERSION, StorageKeys } from './constants';
export { isListOf, isRecord, readStored } from './read-stored';
export { WebLocalStorage };
export default WebLocalStorage;
