/*
 * Declares atlases of overlay pictures, keyed by atlas name and then by picture name, with the
 * parts of a picture listed from back to front. Positions are pixels of the frame: in levelBadge
 * the wings, shield, star and ribbon all centre on 255, half of the 510 width, so a new width
 * means moving each of them. The avatar border joins two rounded shapes in one path and fills it
 * by the even-odd rule, which paints a border 7 pixels wide and leaves the middle transparent.
 * Coin movies are driven by the phase, whereas the thunder beam passes its index plus one to
 * lightning.
 */
import { frame, series } from '../frames.ts';
import type { AtlasTable, Draw } from '../frames.ts';
import { shield, starBadge } from '../kit/badges.ts';
import { button } from '../kit/buttons.ts';
import { coin, coinPile } from '../kit/coins.ts';
import { inset, layers, placed, within } from '../kit/combine.ts';
import { glow, lightning, rays } from '../kit/effects.ts';
import { GOLD, linear } from '../kit/paint.ts';
import { panel, plate, rim } from '../kit/panels.ts';
import { ribbon, signs, titlePlate, wings } from '../kit/ribbons.ts';
import { loosePieces } from '../kit/seaSparks.ts';
import { rounded } from '../kit/shapes.ts';
import { GOLD_TEXT, text } from '../kit/text.ts';

/** A winged badge; the app writes the level on the shield and its title on the ribbon. */
const levelBadge: Draw = layers(
  placed(0, 20, 510, 260, wings()),
  placed(150, 60, 210, 250, shield('purple')),
  placed(205, 10, 100, 100, starBadge()),
  placed(45, 214, 420, 104, ribbon('red')),
);

/** Outside of its rim the card goes on, so that picture and text stand apart. */
const picture: Draw = (ctx, w, h) => {
  const border = rounded(0, 0, w, h, 9);
  border.addPath(rounded(7, 7, w - 14, h - 14, 8));
  ctx.fillStyle = linear(ctx, 0, 0, 0, h, ['#6541b2', '#4a2a86', '#260f50']);
  ctx.fill(border, 'evenodd');
  rim(ctx, 5, 5, w - 10, h - 10, 10, 4, GOLD);
};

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
    BgLevelUp: frame(510, 350, levelBadge),
    LightLV: frame(600, 600, rays('yellow', 24)),
    BGCoin: frame(230, 70, plate('purple'), placed(8, 6, 58, 58, coin())),
    IconCoinLV: frame(60, 60, coin()),
  },
  AtlasCompoLevelUpReward: {
    BgLevelUp: frame(
      500,
      600,
      placed(0, 56, 500, 534, panel({ color: 'violet', lattice: true, radius: 34 })),
      placed(60, 20, 380, 380, rays('yellow', 20, 0.6)),
      placed(150, 90, 200, 220, shield('purple')),
      placed(60, 30, 380, 76, titlePlate('red')),
      placed(130, 46, 240, 42, signs('star', 'crown', 'star')),
    ),
    // The lower half stays empty: the count-down's toast lies there.
    IconItem: frame(130, 250, placed(0, 55, 130, 70, coinPile(2)), placed(30, 14, 70, 70, coin())),
    BgItem: frame(210, 50, plate('night')),
    ...series('CoinEffect', 28, 60, 60, (phase) => coin(phase)),
  },
  AtlasEffects: {
    ...loosePieces,
    btnPlayNow: frame(116, 42, button({ color: 'orange', round: 0.5 })),
    ...series('EffectThunderBeam', 8, 600, 100, (_, i) => lightning(i + 1)),
    lightningFire: frame(1400, 60, lightning(11)),
    lightningFireSmall: frame(1400, 30, lightning(12, 'white')),
  },
};
