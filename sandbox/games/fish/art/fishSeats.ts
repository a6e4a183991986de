/*
 * Maps atlas names to the pictures for the players' places, each entry pairing a frame name with a
 * pixel size and a drawing from the kit. It is plain data, evaluated once when the module loads,
 * so a change here alters a picture and no behaviour. Variants of one thing share a size, so that
 * one can replace the other without a shift: the stations come in 108 by 96 and 194 by 50, and the
 * plain and the stone seat of a tournament are both 194 by 54. Parts laid inside a frame are
 * placed by hand, as in the health bar, whose fill of 252 by 12 at (4, 4) leaves a rim of 4 pixels
 * inside 260 by 20.
 */
import { frame, numbered, series } from '../../../art/frames.ts';
import type { AtlasTable } from '../../../art/frames.ts';
import { barFill, barFrame } from '../../../art/kit/bars.ts';
import { coin } from '../../../art/kit/coins.ts';
import { placed, within } from '../../../art/kit/combine.ts';
import { target } from './kit/gunShots.ts';
import {
  badgeDisc,
  flameBadge,
  frontPlate,
  hereArrow,
  keyButton,
  lightRing,
  namePlate,
  pushButton,
  rayRing,
  screw,
  stonePlate,
  turret,
} from './kit/seats.ts';
import { snowCap } from './kit/snow.ts';
import { iceBlock } from './kit/water.ts';

/**
 * The metal of the player's own turret and front plate; the name plate and the plain spinner use
 * it too.
 */
const GOLD = '#ffb81f';
/**
 * The metal of the other players' stations, which sets them apart from the gold one.
 */
const SILVER = '#c8d2e8';

/** The players' places around the sea. */
export const fishSeats: AtlasTable = {
  AtlasBaseStation: {
    MyBaseStationBottomUp: frame(108, 96, turret('#7a2af0', GOLD)),
    OtherBaseStationBottomUp: frame(108, 96, turret('#1f6af0', SILVER)),
    MyBaseStationTopUp: frame(194, 50, frontPlate('#8a2af0', GOLD)),
    OtherBaseStationTopUp: frame(194, 50, frontPlate('#1f7af0', SILVER)),
    BackgroundUserInfo: frame(164, 60, namePlate(GOLD)),
    BtnMinus_UP: frame(45, 27, keyButton('#ff6a1a', 'minus')),
    BtnPlus_UP: frame(45, 28, keyButton('#1fb84a', 'plus')),
    LockFish_UP: frame(90, 70, placed(14, 6, 60, 60, pushButton('#e0304a', 'lock'))),
    UnlockFish_UP: frame(90, 70, placed(14, 6, 60, 60, pushButton('#5a6488', 'unlock'))),
    HaloDark: frame(90, 90, rayRing('#ff9a1a', 12)),
    HaloLight: frame(90, 90, lightRing('#ffd23a')),
    ...numbered('MyBaseArrow', 8, 52, 62, hereArrow),
    ...numbered('lockInFish', 8, 120, 120, target('#ffd02a')),
    BaseStationFront: frame(168, 44, frontPlate('#d8203a', SILVER)),
    BaseStationBack: frame(120, 104, turret('#d8203a', SILVER)),
    Spinner: frame(40, 40, screw(GOLD)),
    SpinnerStone: frame(40, 40, screw('#9aa0a8')),
    Screws: frame(12, 12, screw(SILVER)),
    BaseStone: frame(250, 118, stonePlate),
    ScrewStone: frame(12, 12, screw('#9aa0a8')),
    PanelPower: frame(80, 30, namePlate(GOLD)),
    boxCoinBossRoom: frame(160, 36, namePlate(SILVER)),
    FireBlue: frame(96, 90, flameBadge('ice', 48)),
    FireRed: frame(96, 90, flameBadge('fire', 34)),
    CircleBlue: frame(60, 60, badgeDisc('#1450c8')),
    CircleRed: frame(60, 60, badgeDisc('#a8141a')),
    iconNapXuInGame: frame(
      52,
      52,
      within(0, 0, 0.86, 0.86, coin()),
      within(0.48, 0.48, 0.52, 0.52, pushButton('#1fb84a', 'plus')),
    ),
  },
  /** Seats of a tournament, plain and turned to stone. */
  AtlasBattle: {
    baseGun: frame(194, 54, frontPlate('#d8203a', GOLD)),
    baseGunStone: frame(194, 54, stonePlate),
  },
  AtlasBattleBoss: {
    BgProgressHealth: frame(260, 20, barFrame()),
    ProgressBarHealth: frame(260, 20, placed(4, 4, 252, 12, barFill('red'))),
  },
  AtlasBattleBossMedusa: { Ice: frame(240, 230, iceBlock) },
  AtlasBackgroundBrisaNoel: series('snowType', 4, 54, 22, (_, kind) => snowCap(kind)),
};
