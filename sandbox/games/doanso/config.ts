/*
 * Builds the part of the app's configuration that belongs to the Doan So room. Settings shared
 * with other betting rooms come from `bettingRoom.ts`, while the minimum bet, the even and odd
 * rate and the win sizes are imported from the game's own modules, so the app and the server side
 * read the same values.
 */
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { bettingResources, bettingRoom, menuEntries } from '../../config/bettingRoom.ts';
import type { ConfigPart, ConfigRecord } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame } from '../../config/launchedGame.ts';
import { pageFont } from '../../config/pageFont.ts';
import * as art from './art/index.ts';
import { WIN_SIZES } from './outcomes.ts';
import { evenOddRate, limits } from './rules.ts';
import { words } from '../../words.ts';

/**
 * Used for the menu's link here and as the key of the page in `index.ts`, so both change together.
 */
export const GUIDE_PATH = '/doanso/guide';

const sounds = words(`ClickButton KhiDatSo XoSo CoinWin NumberSpecial HuyCuoc thang XocDiaThua hetgio CuocItPhinh
  CuocNhieuPhinh`);
/** The cells are small, so the room has table chips of its own. */
const sharedAtlases = bettingResources.atlases.filter((name) => name !== 'AtlasBetBetting');
/**
 * Must equal the number of `DoanSoCoin` frames in the art. The file names below have three fixed
 * zeros, so they run from 0001 to 0008 and would gain a digit from 10 on.
 */
const COIN_FRAMES = 8;

/** A fountain of coins from the bottom edge. */
const fountain = (coinsASecond: number, speed: number, spread: number): ConfigRecord => ({
  scale: { start: 0.8, end: 1.1, minimumScaleMultiplier: 0.6 },
  speed: { start: speed, end: speed, minimumSpeedMultiplier: 0.65 },
  acceleration: { x: 0, y: 1100 },
  startRotation: { min: 270 - spread, max: 270 + spread },
  rotationSpeed: { min: -120, max: 120 },
  lifetime: { min: 2.9, max: 2.9 },
  frequency: 1 / coinsASecond,
  emitterLifetime: 1,
  maxParticles: coinsASecond,
  spawnType: 'point',
});

/**
 * The three fountains grow with the win. The small one emits 20 coins in its single second, one
 * every 0.05 seconds, and the big one 160. A win counts as normal from 3 times and as big from 10
 * times, the bounds that the ordered draws in `outcomes.ts` use too.
 */
export const doanSoConfig: ConfigPart = (servers) => ({
  doanSoConfig: {
    ...launchedGame(GameId.DOAN_SO, 'doanso', servers),
    ResourceGameApp: {
      ...artFiles('doanso', art, 'AtlasConsecutiveWin', ...sharedAtlases),
      BitmapFont: bettingResources.BitmapFont,
      Sounds: sounds.map((name) => `${name}.mp3`),
    },
    FontResource: { fontAlterGothic: pageFont, UTMFACEBOOK: pageFont },

    ListBet: [1, 5, 10, 50, 100],
    DefaultBet: 1,
    MinBet: limits.min,
    BetRateEvenOdd: evenOddRate,
    NumberBall: 24,
    MaxHistory: 10,
    MaxHistoryInPopup: 20,
    CompoOwnerInfo: bettingRoom['CompoOwnerInfo'],
    isShowCompoChat: true,
    CompoChat: bettingRoom['CompoChat'],
    CompoMenu: {
      ListIconMenuVisible: menuEntries('amthanh', 'zoom', 'avatar', 'huongdan', 'quit'),
      linkTotarial: [{ link: GUIDE_PATH }],
    },

    CoinNormalWin: WIN_SIZES.normal,
    CoinBigWin: WIN_SIZES.big,
    ParticleAnimationBigCoinWin: [
      {
        framerate: 16,
        loop: true,
        textures: Array.from({ length: COIN_FRAMES }, (_, index) => `DoanSoCoin000${index + 1}.png`),
      },
    ],
    ConfigParticleSmallWin: fountain(20, 850, 12),
    ConfigParticleNormalWin: fountain(60, 1050, 20),
    ConfigParticleBigWin: fountain(160, 1300, 30),
  },
});
