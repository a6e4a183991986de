import { createElement } from 'lucide';
import type { IconNode } from 'lucide';
import { Markup } from '../markup.ts';

/** A line icon in the colour of the text around it. */
export const icon = (drawing: IconNode): Markup =>
  new Markup(createElement(drawing, { width: 18, height: 18 }).outerHTML);
