import type { Container } from 'pixi.js';
import { UIScrollBar } from '../../ui/kit/UIScrollBar.ts';
import type { UIScrolling } from '../../ui/kit/UIScrolling.ts';

/** Gives a popup's list a vertical bar that is always visible. */
export function addScrollBar(scrolling: UIScrolling, track: Container, handle: Container, x: number): void {
  new UIScrollBar({ scrolling, track, handle, vertical: true, autoHide: false }).x = x;
}
