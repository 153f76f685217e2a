import type { AlertOptions } from './index';

const styles = {
  backdrop:
    'position:fixed;inset:0;z-index:2147483647;display:flex;align-items:center;justify-content:center;background:rgba(0,0,0,.5)',
  box: 'width:280px;padding:24px;border-radius:12px;background:#fff;color:#000;font:16px/1.4 sans-serif',
  title: 'margin:0 0 8px;font-size:18px',
  message: 'margin:0 0 20px',
  buttons: 'display:flex;justify-content:flex-end;gap:16px',
  button:
    'border:0;padding:8px 12px;background:none;color:#d62300;font:inherit;font-weight:600;cursor:pointer',
};

function element(tag: string, style: string, text = ''): HTMLElement {
  const created = document.createElement(tag);
  created.style.cssText = style;
  created.textContent = text;
  return created;
}

let shown: HTMLElement | undefined;

/**
 * Made of plain page elements, so that it shows even when nothing of the app renders. As on the
 * phone, a new alert takes the place of the one before.
 */
export function showAlert({ title, message = '', buttons }: AlertOptions): void {
  shown?.remove();
  const dialog = element('div', styles.backdrop);
  shown = dialog;
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-modal', 'true');
  dialog.setAttribute('aria-label', title);
  const box = element('div', styles.box);
  const row = element('div', styles.buttons);
  for (const { text, onPress } of buttons) {
    const button = element('button', styles.button, text);
    button.onclick = () => {
      dialog.remove();
      onPress?.();
    };
    row.append(button);
  }
  box.append(element('h2', styles.title, title), element('p', styles.message, message), row);
  dialog.append(box);
  document.body.append(dialog);
  (row.firstElementChild as HTMLElement | null)?.focus();
}
