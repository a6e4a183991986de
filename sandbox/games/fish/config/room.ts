import { types } from './types.ts';

const speeds = (from: number, to: number, speed: number): [number, number][] =>
  types(from, to).map((type) => [type, speed]);

/** The koi has no swim frames. */
export const SKELETON_FISH = 29;

/** How the fish rooms play; the fish server goes by the same numbers. */
export const fishRoomConfig = {
  ServerScreenWidth: 1280,
  ServerScreenHeight: 720,

  TimeBulletMove: 900,
  TimeIntervalFireGun: 200,
  TimeSpaceBetween2Bullet: 150,
  MaxBulletOnScreen: 20,
  MaxFireDuplicateCount: 500,
  TimeWaveMove: 2.5,
  TimeStunFish: 4,
  TimeFrozenFish: 6,
  TimeFrozenFishInBattle: 3,
  TimeStoneFish: 6,
  TimeCountToStartGame: 1000,
  TimeOutWaitToKick: 60_000,
  TimeOutViewOut: 60_000,
  TimeOutToStartKick: 10_000,
  EnableHitFishMessage: false,
  CompoChat: { enableChat: true },
  UseBotConfig: { enable: true },

  TimeFishMove: Object.fromEntries([
    ...speeds(0, 4, 130),
    ...speeds(5, 9, 110),
    ...speeds(10, 16, 95),
    ...speeds(17, 21, 75),
    ...speeds(22, 31, 90),
    ...speeds(35, 50, 80),
  ]) as Record<number, number>,
  IsEnableNewFishMove: true,
  IsUseScaleFish: false,
  ConfigPointFishShadow: { x: 8, y: 14 },
  ListFishIDFlip: [...types(0, 31), ...types(36, 50), 57, 104],
  ListFishSpine: [SKELETON_FISH],
  ListFishIDHaveDieTexture: [23, 32, 51],
  ListFishIDNoRotateWhenDie: [33, 52, 53, 54],
  FishHitBulletDefault: 0xff7a6a,
  limitShowRatioFish: 15,

  StyleFontRoom: { fontFamily: 'Arial', fontWeight: '900', fill: ['#fff6b8', '#ffc42e'], stroke: '#402000' },
};
