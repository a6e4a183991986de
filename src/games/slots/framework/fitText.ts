import type { Text } from 'pixi.js';

/** Makes a line smaller that would be too wide: other languages need more room, and so do large amounts. */
export function fitText(text: Text, room: number): void {
  const tooWide = text.width / text.scale.x / room;
  if (tooWide > 1) text.style.fontSize /= tooWide;
}
