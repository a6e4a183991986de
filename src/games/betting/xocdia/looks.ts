import { Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { outline } from '../../../ui/extensions/text.ts';
import { LAST_SECONDS } from '../framework/round/BetCountdown.ts';
import type { CountdownLook } from '../framework/round/BetCountdown.ts';
import type { CoinTextLook } from '../framework/round/CoinTextFly.ts';
import type { SeatRingLook } from '../framework/seats/RoomSeatRing.ts';
import { game, tablePicture } from './game.ts';

/** Clockwise from the lower left of the table. */
const SEAT_POINTS = [
  { x: 210, y: 455 },
  { x: 180, y: 315 },
  { x: 208, y: 160 },
  { x: 325, y: 49 },
  { x: 521, y: 35 },
  { x: 865, y: 35 },
  { x: 1056, y: 48 },
  { x: 1180, y: 160 },
  { x: 1208, y: 315 },
  { x: 1170, y: 455 },
];

export const seatRingLook = (): SeatRingLook => ({
  points: SEAT_POINTS,
  count: PreLoaderConfig.MAX_USER_SEAT ?? 0,
  seatless: { x: 72, y: 47 },
  makeMarker: () => new Sprite({ texture: tablePicture('PositionAvatar'), eventMode: 'static', cursor: 'pointer' }),
});

export const countdownLook = (): CountdownLook => ({
  face: tablePicture('Clock'),
  style: { fontSize: 58, fontWeight: 'bold', ...outline(0x001c6d, 5) },
  secondsEarly: 1,
  onSecond: (seconds) => {
    if (seconds > 0 && seconds <= LAST_SECONDS) game().soundController.playMusicHetGioXDV();
  },
  onHide: () => game().componentController.hieuUngChu.hideWithEndFrame(),
});

export const coinTextLook: CoinTextLook = {
  atlas: 'AtlasNumber',
  ownScale: 1.2,
  drawsZero: true,
  defaultX: () => game().componentController.hieuUngXocDia.middleX,
};
