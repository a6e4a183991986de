import type { PointData } from 'pixi.js';
import { isMe } from '../../framework/room.ts';
import { components } from '../game.ts';

/** Where the player's chips come from, and where they return. */
const MY_START = { x: 10, y: 670 };
const MY_END = { x: 10, y: 650 };
/** From a seat's corner to its chips. */
const IN_SEAT = { x: 27, y: 23 };

/** Above the top edge, in the middle. */
export const BANKER = { x: 640, y: -50 };

function seatPoint(userId: number): PointData {
  const { x, y } = components().containerUser.getUserInfoPlayPosByID(userId);
  return { x: x + IN_SEAT.x, y: y + IN_SEAT.y };
}

export const startOf = (userId: number): PointData => (isMe(userId) ? MY_START : seatPoint(userId));
export const homeOf = (userId: number): PointData => (isMe(userId) ? MY_END : seatPoint(userId));
