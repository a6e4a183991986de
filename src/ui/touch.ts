import './extensions/display.ts';
import { Rectangle } from 'pixi.js';
import type { Container } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';

/** How far a dragged object may leave the stage at the left and at the top. */
const BEYOND = 500;

/** The pointer carries the object wherever some of it can still be seen. */
export function setDragItem(item: Container): void {
  item.interactButtonMode = true;
  item.dragBounding = new Rectangle(-BEYOND, -BEYOND, 2 * AppInfo.appRealWidth, 2 * AppInfo.appRealHeight);
  item.draggable = true;
}

/** Touches go through the object to whatever lies under it. */
export function setNonEvent(object: Container): void {
  object.eventMode = 'none';
  object.hitArea = Rectangle.EMPTY;
}
