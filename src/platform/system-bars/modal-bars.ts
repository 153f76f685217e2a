import { StatusBar } from 'react-native';

/** Dresses the status bar for a full-screen modal, and gives back what undoes it. */
export function dressStatusBarForModal(color: string, isHidden: boolean): () => void {
  StatusBar.setBackgroundColor(color, false);
  if (isHidden) StatusBar.setHidden(true);
  return () => {
    StatusBar.setHidden(false);
    StatusBar.setBackgroundColor('transparent', false);
  };
}
