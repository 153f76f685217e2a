import { goBackOrHome } from '@/utils/routing/go-back-or-home';

/** Closes the modal route that is open. */
export const useGetModalDismiss = (): (() => void) => goBackOrHome;
