import type { AtlasTable } from '../../../art/kit.ts';
import { coin, frame, glow, nothing, series, within } from '../../../art/kit.ts';
import { target } from './kit/gunShots.ts';
import { snowCap } from './kit/snow.ts';
import {
  flameBadge,
  frontPlate,
  hereArrow,
  lightRing,
  namePlate,
  pushButton,
  rayRing,
  stonePlate,
  turret,
} from './kit/seats.ts';

const GOLD = '#ffb81f';
const SILVER = '#c8d2e8';

/** The players' places around the sea. */
export const fishSeats: AtlasTable = {
  AtlasBaseStation: {
    MyBaseStationBottomUp: frame(120, 110, turret('#7a2af0', GOLD)),
    OtherBaseStationBottomUp: frame(120, 110, turret('#1f6af0', SILVER)),
    MyBaseStationTopUp: frame(194, 54, frontPlate('#8a2af0', GOLD)),
    OtherBaseStationTopUp: frame(194, 54, frontPlate('#1f7af0', SILVER)),
    BackgroundUserInfo: frame(186, 62, namePlate(GOLD)),
    BtnMinus_UP: frame(46, 46, pushButton('#ff6a1a', 'minus')),
    BtnPlus_UP: frame(46, 46, pushButton('#1fb84a', 'plus')),
    LockFish_UP: frame(52, 52, pushButton('#e0304a', 'lock')),
    UnlockFish_UP: frame(52, 52, pushButton('#5a6488', 'unlock')),
    HaloDark: frame(90, 90, rayRing('#ff9a1a', 12)),
    HaloLight: frame(90, 90, lightRing('#ffd23a')),
    ...series('MyBaseArrow', 8, 52, 62, hereArrow),
    ...series('lockInFish', 8, 120, 120, target('#ffd02a')),
    // The shape of the seat, for what is measured or laid over it.
    BaseStationFront: frame(170, 60, nothing),
    BaseStationBack: frame(170, 60, nothing),
    Screws: frame(16, 16, nothing),
    Spinner: frame(60, 60, nothing),
    SpinnerStone: frame(60, 60, nothing),
    BaseStone: frame(170, 60, stonePlate),
    ScrewStone: frame(16, 16, stonePlate),
    FireBlue: frame(96, 108, flameBadge('ice', 48)),
    FireRed: frame(96, 108, flameBadge('fire', 34)),
    CircleBlue: frame(66, 66, glow('blue', 0.9)),
    CircleRed: frame(66, 66, glow('red', 0.9)),
    iconNapXuInGame: frame(
      60,
      60,
      within(0, 0, 0.86, 0.86, coin()),
      within(0.48, 0.48, 0.52, 0.52, pushButton('#1fb84a', 'plus')),
    ),
  },
  /** Seats of a tournament, plain and turned to stone. */
  AtlasBattle: {
    baseGun: frame(194, 54, frontPlate('#d8203a', GOLD)),
    baseGunStone: frame(194, 54, stonePlate),
  },
  AtlasBackgroundBrisaNoel: series('snowType', 4, 70, 34, (_, kind) => snowCap(kind)),
};
