import { createContext, useContext, useEffect, useState, type ReactNode } from 'react';
import type { View } from 'react-native';

/** The list that shows a page, as far as it can be scrolled to a place of it. */
export interface ScrollContainer {
  /** Stands at the top of what is scrolled: positions are measured from it. */
  top: View;
  scrollTo: (offset: number, animated: boolean) => void;
  scrollToEnd: (animated: boolean) => void;
  /** How long the page is so far, in px: rows are added while it scrolls. */
  getLength: () => number;
}

/** A row that takes longer to come than this isn't on the page. */
const PATIENCE_MS = 500;

const formatLocaleAnchorName = (name: string): string => name.replaceAll(/\s/g, '');

const measureTop = (view: View) =>
  new Promise<number>((resolve) => view.measureInWindow((_x, y) => resolve(y)));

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

  /**
   * A place far down the page isn't there yet: the list goes on to its end until it is, or until
   * the end has stopped moving.
   */
  scrollToTarget = (name: string, animated = false): void => {
    this.cancel();
    const key = formatLocaleAnchorName(name);
    let length = -1;
    let grewAt = 0;
    const search = () => {
      const { container } = this;
      if (!container) return;
      const target = this.targets.get(key);
      if (target) {
        void this.scrollToView(container, target, animated);
        return;
      }
      const now = Date.now();
      if (container.getLength() !== length) {
        length = container.getLength();
        grewAt = now;
      }
      if (now - grewAt > PATIENCE_MS) return;
      container.scrollToEnd(animated);
      this.pendingFrame = requestAnimationFrame(search);
    };
    search();
  };

  cancel = (): void => cancelAnimationFrame(this.pendingFrame);

  private async scrollToView(container: ScrollContainer, target: View, animated: boolean) {
    const [top, place] = await Promise.all([measureTop(container.top), measureTop(target)]);
    container.scrollTo(place - top, animated);
  }
}

const AnchorContext = createContext<AnchorRegistry | undefined>(undefined);
export const useAnchorContext = () => useContext(AnchorContext);

export function AnchorContextProvider({ children }: { children: ReactNode }) {
  const [registry] = useState(() => new AnchorRegistry());
  useEffect(() => registry.cancel, [registry]);
  return <AnchorContext.Provider value={registry}>{children}</AnchorContext.Provider>;
}
