import { frame, series } from '../frames.ts';
import type { AtlasTable, Draw, Frames } from '../frames.ts';
import { vipEmblem } from '../kit/badges.ts';
import { coin, SILVER_COIN } from '../kit/coins.ts';
import { glowing, layers, placed, within } from '../kit/combine.ts';
import { rays, sparkle } from '../kit/effects.ts';
import { glyph } from '../kit/glyphs.ts';
import { radial } from '../kit/paint.ts';
import { panel, plate } from '../kit/panels.ts';
import { avatar } from '../kit/people/avatars.ts';
import { rounded } from '../kit/shapes.ts';
import { text } from '../kit/text.ts';

const VIP_LEVELS = 16;

const jackpotPlate = (phase: number): Draw =>
  layers(
    within(0.02, 0.08, 0.96, 0.84, panel({ color: 'red', radius: 22, rimWidth: 4, shadow: 2 })),
    (ctx, w, h) => {
      // A light runs over the plate.
      const x = w * (phase * 1.8 - 0.4);
      ctx.fillStyle = radial(ctx, x, h / 2, 0, h * 0.7, ['rgba(255,240,170,0.75)', 'rgba(255,220,90,0)']);
      ctx.fill(rounded(w * 0.07, h * 0.18, w * 0.86, h * 0.62, h * 0.3));
    },
    within(
      0.12,
      0.2,
      0.76,
      0.58,
      text('JACKPOT', { weight: 900, fill: ['#fffde0', '#ffe25a', '#ffb31f'], stroke: '#5a0410' }),
    ),
    within(0.02 + phase * 0.8, 0.02, 0.2, 0.4, sparkle('yellow')),
  );

const named = (make: (level: number) => Frames[string]): Frames =>
  Object.fromEntries(Array.from({ length: VIP_LEVELS }, (_, level) => [`VIP${level}`, make(level)]));

/** What every screen uses: players' pictures, coins, notices and VIP levels. */
export const general: AtlasTable = {
  AtlasBanCaGeneral: {
    ...series('avatarDefault', 5, 110, 110, (_, i) => avatar([19, 2, 13, 16, 29][i]!)),
    avatar: frame(110, 110, avatar(19)),
    DefaultAvatarBCST: frame(80, 80, avatar(5)),
    // It's solid, since the lobby lays it over the upper edge of the games.
    BGNotifyGame: frame(528, 50, placed(0, 6, 528, 38, plate('#4a1f96'))),
    IconCoin: frame(28, 28, coin()),
    iconCoinAvatar: frame(28, 28, coin()),
    iconCoinAvatarSilver: frame(28, 28, coin(0, SILVER_COIN)),
    IconPeople: frame(16, 18, glyph('user')),
    ...series('CoinWin', 9, 64, 64, (phase) => coin(phase / 2)),
    ...series('CoinWinOtherUser', 9, 64, 64, (phase) => coin(phase / 2, SILVER_COIN)),
  },
  AtlasPopupVIPLobby: {
    ...series('iconVip', VIP_LEVELS, 110, 110, (_, level) => vipEmblem(level)),
    ...named((level) => frame(110, 110, vipEmblem(level))),
  },
  AtlasIconJackpot: {
    ...series('iconJackpot', 16, 130, 62, (phase) => glowing('#ffb31f', 4, jackpotPlate(phase))),
    light: frame(120, 120, rays()),
  },
};
