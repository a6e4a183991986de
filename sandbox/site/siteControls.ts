import type { Control } from '../control/index.ts';
import { siteOf } from './Site.ts';

export const siteControls = {
  /** The code on the picture that a form shows, by the name in the picture's address. */
  captcha: ({ name }, portal) => siteOf(portal).captchas.peek(String(name)),
} satisfies Record<string, Control>;
