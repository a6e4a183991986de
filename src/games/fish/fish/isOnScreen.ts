import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';

/** Whether a point lies on the stage, its edges included. */
export const isOnScreen = ({ x, y }: PointData): boolean =>
  x >= 0 && y >= 0 && x <= AppInfo.appRealWidth && y <= AppInfo.appRealHeight;
