import { all } from './dom.ts';

/** A field by its name or, where the page names it otherwise, by its id. */
export function focusField(form: Element, ...names: string[]): void {
  const selector = names.map((name) => `[name="${name}"], #${name}`).join(', ');
  form.querySelector<HTMLElement>(selector)?.focus();
}

/**
 * A captcha is good for one answer. As long as that is lost, an order must go out again unchanged, or the portal would take
 * it for another one.
 */
export function refreshCaptcha(form: Element): void {
  const picture = form.querySelector<HTMLImageElement>('#imgRegCaptcha, .imgRegCaptcha');
  if (!picture) return;
  picture.src = `${picture.src.replace(/&[^&]*$/, '')}&${Date.now()}`;
  for (const code of form.querySelectorAll<HTMLInputElement>('[name="Captcha"]')) code.value = '';
}

/** For what is sent without its form. */
export function refreshShownCaptchas(): void {
  for (const dialog of all('#portalDialogs .modal-in')) refreshCaptcha(dialog);
}
