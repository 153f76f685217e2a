const MARKS_STAY_MS = 100;
const FOCUSABLE = 'button, a[href], input, select, textarea, [tabindex]:not([tabindex="-1"])';

/** Moves the focus to the first thing in an element that takes it, else to the element itself. */
export function focusContent(element: unknown): void {
  const content = element as HTMLElement;
  const before = content.getAttribute('tabindex');
  content.setAttribute('tabindex', '-1');
  (content.querySelector<HTMLElement>(FOCUSABLE) ?? content).focus();
  setTimeout(() => {
    if (before === null) content.removeAttribute('tabindex');
    else content.setAttribute('tabindex', before);
  }, MARKS_STAY_MS);
}
