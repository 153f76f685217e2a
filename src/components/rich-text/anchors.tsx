import { createContext, useContext, useEffect, useState, type ReactNode } from 'react';
import type { View } from 'react-native';

/** The list that shows a page, as far as it can be scrolled to a place of it. */
export interface ScrollContainer {
  /** What the positions are measured in. */
  content: View;
  scrollTo: (offset: number, animated: boolean) => void;
  scrollToEnd: (animated: boolean) => void;
}

const formatLocaleAnchorName = (name: string): string => name.replaceAll(/\s/g, '');

/** The named places of one page. */
class AnchorRegistry {
  private container: ScrollContainer | undefined;
  private readonly targets = new Map<string, View>();
  private pendingFrame = 0;

  readonly formatLocaleAnchorName = formatLocaleAnchorName;

  registerContainerRef = (container: ScrollContainer): void => {
    this.container = container;
  };

  registerTarget = (key: string, view: View): View => {
    this.targets.set(key, view);
    return view;
  };

  /** A place far down the page isn't there yet: the list goes on to its end until it is. */
  scrollToTarget = (name: string, animated = false): void => {
    this.cancel();
    const { container } = this;
    if (!container) return;
    const target = this.targets.get(formatLocaleAnchorName(name));
    if (target) {
      target.measureLayout(container.content, (_x, y) => container.scrollTo(y, animated));
      return;
    }
    container.scrollToEnd(animated);
    this.pendingFrame = requestAnimationFrame(() => this.scrollToTarget(name, animated));
  };

  cancel = (): void => cancelAnimationFrame(this.pendingFrame);
}

const AnchorContext = createContext<AnchorRegistry | undefined>(undefined);
export const useAnchorContext = () => useContext(AnchorContext);

export function AnchorContextProvider({ children }: { children: ReactNode }) {
  const [registry] = useState(() => new AnchorRegistry());
  useEffect(() => registry.cancel, [registry]);
  return <AnchorContext.Provider value={registry}>{children}</AnchorContext.Provider>;
}
