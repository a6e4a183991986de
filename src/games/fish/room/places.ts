import type { PointData } from 'pixi.js';

/** Of the stage. */
export const MIDDLE: PointData = { x: 640, y: 360 };

/** The coins' target when their winner has left. */
export const NO_SEAT_TARGET: PointData = { x: 640, y: 65 };
