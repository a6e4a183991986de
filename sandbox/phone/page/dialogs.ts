import type { Service } from './Service.ts';

/** What a phone draws over the app by itself: plain, and above everything. */

const dim = 'position:fixed;inset:0;z-index:100000;display:flex;align-items:center;justify-content:center;';
const card =
  'max-width:320px;padding:20px;border-radius:14px;background:#fff;color:#222;font:15px/1.4 sans-serif;box-shadow:0 8px 40px #0008;';

/** Milliseconds in which a closed card still takes the taps, as it does on a phone while it fades. */
const LEAVING = 500;

export function element(tag: string, style: string, text = ''): HTMLElement {
  const made = document.createElement(tag);
  made.style.cssText = style;
  made.textContent = text;
  return made;
}

/** A card with buttons; each closes it and runs its action. */
export function showCard(title: string, message: string, buttons: Record<string, () => void>): void {
  const cover = element('div', `${dim}background:#0009;`);
  const box = element('div', card);
  box.setAttribute('role', 'alertdialog');
  const row = element('div', 'margin-top:16px;display:flex;gap:10px;justify-content:flex-end;');
  for (const [label, action] of Object.entries(buttons)) {
    const button = element(
      'button',
      'padding:8px 18px;border:0;border-radius:8px;background:#2563eb;color:#fff;font:inherit;',
      label,
    );
    button.addEventListener('click', () => {
      box.remove();
      setTimeout(() => cover.remove(), LEAVING);
      action();
    });
    row.append(button);
  }
  box.append(element('b', 'display:block;margin-bottom:8px;', title), element('div', '', message), row);
  cover.append(box);
  document.body.append(cover);
}

export const notification: Service = (_action, values) => {
  const [message = '', title = '', button = ''] = values.map(String);
  return new Promise<void>((resolve) => showCard(title, message, { [button]: resolve }));
};

export function showToast(text: string): string {
  const toast = element(
    'div',
    'position:fixed;left:50%;bottom:12%;transform:translateX(-50%);z-index:100000;padding:8px 16px;border-radius:18px;background:#000c;color:#fff;font:14px sans-serif;',
    text,
  );
  document.body.append(toast);
  setTimeout(() => toast.remove(), 2000);
  return 'OK';
}
