import type { PointData } from 'pixi.js';
import { isMe } from '../../framework/room.ts';
import type { XocDiaDoorBox } from '../board/XocDiaDoorBox.ts';
import { game } from '../game.ts';
import type { XocDiaChip } from './XocDiaChipPool.ts';

/** The player's own chips go to the coin panel, not to the seat. */
const OWN_HOME = { x: 10, y: 650 };

export const offset = (point: PointData, x: number, y: number): PointData => ({ x: point.x + x, y: point.y + y });

export const stagePointOf = (door: XocDiaDoorBox): PointData => offset(door.parent!, door.x, door.y);

export const seatPoint = (userId: number): PointData =>
  game().componentController.containerUser.getUserInfoPlayPosByID(userId);

/** Where a user's chips go when they leave the table. */
export const homeOf = (userId: number): PointData => (isMe(userId) ? OWN_HOME : seatPoint(userId));

/** From the bottom of the stack; a copy, so that chips can be taken off while it is read. */
export const chipsOn = (door: XocDiaDoorBox): XocDiaChip[] => [...door.phinhContainer.children] as XocDiaChip[];
