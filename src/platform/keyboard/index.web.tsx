import type { ReactNode } from 'react';

/** A browser makes room for the keyboard itself. */
export const KeyboardProvider = ({ children }: { children: ReactNode }) => children;
