import { WebLocalStorage } from './web-local-storage';

export { COOKIE_VERSION, LOCAL_STORAGE_VERSION, StorageKeys } from './constants';
export {
  hasFields,
  isListOf,
  isNumber,
  isRecord,
  isText,
  orNone,
  readStored,
  type ShapeCheck,
} from './read-stored';
export { WebLocalStorage };
export default WebLocalStorage;
