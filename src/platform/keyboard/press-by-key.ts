/**
 * The web's press handling knows Space for buttons only, and leaves Enter on links to the browser. But
 * a browser does nothing for a link without an address, and ours have none: with one, a quick second
 * press would load the page anew.
 */
const LEFT_OUT: Partial<Record<string, string>> = {
  Enter: '[role="link"]:not([href])',
  ' ': ['checkbox', 'radio', 'switch', 'tab', 'menuitem', 'combobox', 'option']
    .map((role) => `[role="${role}"]:not(input)`)
    .join(),
};

function press(event: KeyboardEvent): void {
  const { key, repeat, target } = event;
  const leftOut = LEFT_OUT[key];
  if (!leftOut || !(target instanceof HTMLElement) || !target.matches(leftOut)) return;
  // Or the page would scroll, or a button that gets the focus now would be pressed as well.
  event.preventDefault();
  if (!repeat) target.click();
}

// The press handling keeps the keys that it takes to itself: this has to hear them first.
document.addEventListener('keydown', press, { capture: true });
