import { StatusBar } from 'react-native';

/** Dresses the status bar for a full-screen modal, and gives back what undoes it. */
export function dressStatusBarForModal(color: string, isHidden: boolean): () => void {
  StatusBar.setBackgroundColor(color, false);
  if (isHidden) StatusBar.setHidden(true);
  // The page beneath may be a dark one.
  const signs = StatusBar.pushStackEntry({ barStyle: 'dark-content' });
  return () => {
    StatusBar.popStackEntry(signs);
    StatusBar.setHidden(false);
    StatusBar.setBackgroundColor('transparent', false);
  };
}
