import { noop } from '@/utils/noop';

export const dressStatusBarForModal = (_color: string, _isHidden: boolean): (() => void) => noop;
