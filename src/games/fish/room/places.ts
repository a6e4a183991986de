import type { PointData } from 'pixi.js';

/** Of the stage. */
export const MIDDLE: PointData = { x: 640, y: 360 };

/** Heights in the effect layer. All else lies at the bottom, the newest on top. */
export const LEVEL = { sideGame: 1, bossComing: 2, chat: 3 };

/** The coins' target when their winner has left. */
export const NO_SEAT_TARGET: PointData = { x: 640, y: 65 };
