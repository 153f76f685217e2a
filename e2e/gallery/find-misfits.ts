/**
 * Runs in the page: texts that leave the window, are cut off or lie over each other, with fonts as
 * large as the phone's settings make them.
 */
export function findMisfits(fontScale: number): string[] {
  const isText = (element: HTMLElement) =>
    element.textContent?.trim() &&
    element.getAttribute('role') !== 'img' &&
    // Pages beside the one that shows.
    !element.closest('[inert]') &&
    !element.parentElement?.closest('[dir="auto"]');
  // What an open dialog covers isn't read.
  const page = document.querySelector('[role="dialog"]') ?? document;
  const texts = [...page.querySelectorAll<HTMLElement>('[dir="auto"]')].filter(isText);
  // The browser has no such setting for sizes in px; a phone scales each text by itself.
  for (const element of texts) {
    const { fontSize, lineHeight } = getComputedStyle(element);
    // What it was at first, as this may run again until the page has settled.
    element.dataset.font ??= fontSize;
    element.dataset.line ??= lineHeight;
  }
  for (const { style, dataset } of texts) {
    style.fontSize = `calc(${dataset.font} * ${fontScale})`;
    if (dataset.line !== 'normal') style.lineHeight = `calc(${dataset.line} * ${fontScale})`;
  }

  /** The nearest box around an element that hides what goes beyond it. */
  const clipOf = (element: HTMLElement) => {
    for (let above = element.parentElement; above; above = above.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(above);
      const scrolls = /auto|scroll/.test(overflowX + overflowY);
      if (scrolls) return undefined;
      if (overflowX === 'hidden') return above.getBoundingClientRect();
    }
    return undefined;
  };
  /** Half beyond the edge of what it scrolls in. */
  const isScrolledAway = (element: HTMLElement) => {
    const { top, bottom } = element.getBoundingClientRect();
    for (let above = element.parentElement; above; above = above.parentElement) {
      if (!/auto|scroll/.test(getComputedStyle(above).overflowY)) continue;
      const edges = above.getBoundingClientRect();
      if (top < edges.top || bottom > edges.bottom) return true;
    }
    return false;
  };
  const misfits: string[] = [];
  const boxes = texts
    .map((element) => {
      const { left, right, top, bottom } = element.getBoundingClientRect();
      return { element, left, right, top, bottom, name: `"${element.textContent?.slice(0, 40)}"` };
    })
    .filter(({ element }) => element.checkVisibility({ opacityProperty: true }))
    .filter(({ left, right, top, bottom }) => right - left > 2 && bottom - top > 2)
    // Links for the keyboard alone wait outside.
    .filter(({ right }) => right > 0)
    .filter(({ element }) => !isScrolledAway(element));

  for (const { element, left, right, top, bottom, name } of boxes) {
    const clip = clipOf(element);
    const isInStrip = element.closest('[role="list"], [role="tablist"]');
    if (!isInStrip && (right > window.innerWidth + 1 || left < -1)) {
      misfits.push(`${name} leaves the window`);
    }
    if (clip && (right > clip.right + 1 || bottom > clip.bottom + 1 || top < clip.top - 1)) {
      misfits.push(`${name} is cut off by its box`);
    }
    if (element.scrollWidth > element.clientWidth + 1) misfits.push(`${name} is too long`);
    const above = element.parentElement?.getBoundingClientRect();
    if (above && above.height > 2 && (bottom > above.bottom + 2 || top < above.top - 2)) {
      misfits.push(`${name} is higher than what it stands in`);
    }
  }
  boxes.forEach((one, at) => {
    for (const other of boxes.slice(at + 1)) {
      const width = Math.min(one.right, other.right) - Math.max(one.left, other.left);
      const height = Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top);
      if (width > 2 && height > 3) misfits.push(`${one.name} and ${other.name} overlap`);
    }
  });
  return misfits;
}
