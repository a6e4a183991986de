import type { AtlasTable, Draw } from '../kit.ts';
import {
  button,
  coin,
  coinPile,
  frame,
  glow,
  GOLD,
  GOLD_TEXT,
  inset,
  laurel,
  layers,
  lightning,
  panel,
  placed,
  plate,
  rays,
  ribbon,
  rim,
  series,
  shield,
  square,
  starBadge,
  text,
  titlePlate,
  wings,
  within,
} from '../kit.ts';

/** A badge with wings and laurel; the app writes the level into its middle. */
const levelBadge: Draw = layers(
  placed(5, 30, 500, 330, wings()),
  placed(65, 60, 380, 380, laurel()),
  placed(125, 90, 260, 300, shield('purple')),
  placed(195, 30, 120, 120, starBadge()),
  placed(60, 200, 390, 118, ribbon('red')),
);

const picture: Draw = (ctx, w, h) => rim(ctx, 0, 0, w, h, 10, 5, GOLD);

/** Rewards, level-ups and notices that lie over every screen. */
export const overlays: AtlasTable = {
  AtlasMissionLobby: {
    itemEXP: frame(
      100,
      100,
      glow('green'),
      inset(8, starBadge('green')),
      within(0.1, 0.34, 0.8, 0.34, text('EXP', GOLD_TEXT)),
    ),
  },
  AtlasLobbyBrisa: {
    bgGroup: frame(120, 105, panel({ color: 'violet', radius: 18, rimWidth: 3, shadow: 3 })),
    boderAvatar: frame(85, 85, picture),
  },
  AtlasLevel: {
    BgLevelUp: frame(510, 510, levelBadge),
    LightLV: frame(600, 600, rays('yellow', 24)),
    BGCoin: frame(230, 70, plate('purple')),
    IconCoinLV: frame(60, 60, coin()),
  },
  AtlasCompoLevelUpReward: {
    BgLevelUp: frame(
      500,
      600,
      placed(0, 20, 500, 560, panel({ color: 'violet', lattice: true, radius: 34 })),
      placed(60, 40, 380, 380, rays('yellow', 20, 0.6)),
      placed(150, 60, 200, 230, shield('purple')),
      placed(70, 0, 360, 80, titlePlate('red')),
      placed(95, 372, 310, 134, panel({ color: 'night', rim: false, radius: 24, opacity: 0.7 })),
    ),
    IconItem: frame(100, 90, square(layers(within(0, 0.35, 1, 0.65, coinPile(2)), within(0.2, 0, 0.6, 0.6, coin())))),
    BgItem: frame(210, 50, plate('night')),
    ...series('CoinEffect', 28, 60, 60, (phase) => coin(phase)),
  },
  AtlasEffects: {
    btnPlayNow: frame(130, 48, button({ color: 'orange', round: 0.5 })),
    ...series('EffectThunderBeam', 8, 600, 64, (_, i) => lightning(i + 1)),
  },
};
