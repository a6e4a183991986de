import { frame, series } from '../frames.ts';
import type { AtlasTable, Draw } from '../frames.ts';
import { button, roundButton } from '../kit/buttons.ts';
import { colorOf, dark } from '../kit/color.ts';
import type { Color } from '../kit/color.ts';
import { layers, lifted, mirrored, placed, stretched, turned, within } from '../kit/combine.ts';
import { glow } from '../kit/effects.ts';
import { glyph } from '../kit/glyphs.ts';
import { clipped, filled, GOLD, linear, shadowed, SILVER } from '../kit/paint.ts';
import type { Stops } from '../kit/paint.ts';
import { panel, plate, rim, well } from '../kit/panels.ts';
import { signs, titlePlate } from '../kit/ribbons.ts';
import { seaFloor } from '../kit/seaFloor.ts';
import { rounded } from '../kit/shapes.ts';
import { fish } from '../kit/species.ts';
import type { SpeciesName } from '../kit/species.ts';
import { chest } from '../kit/treasure.ts';
import { sword } from '../kit/weapons.ts';

/** Where a card's edge runs; the free strip at the right parts the two cards. */
const EDGE = { x: 8, y: 60, w: 309, h: 406, radius: 30 };

/**
 * A room's card in two columns: rank, gun and prize stand on the outer one above a chest, the room's name, its fish
 * and the button on the inner one.
 */
const card = (water: Color, metal: Stops, leader: SpeciesName, prizeX: number): Draw =>
  placed(0, 0, 325, 476, (ctx, w, h) => {
    const { x, y, w: wide, h: tall, radius } = EDGE;
    const shape = rounded(x, y, wide, tall, radius);
    shadowed(ctx, 'rgba(0,0,0,0.7)', 10, 4, () => filled(ctx, shape, dark(colorOf(water), 0.5)));
    clipped(ctx, shape, () => {
      placed(-w * 0.4, y, w * 1.8, h - y, seaFloor({ water, seed: leader.length }))(ctx, w, h);
      ctx.fillStyle = linear(ctx, 0, y, 0, 320, ['rgba(10,2,44,0.9)', 'rgba(10,2,44,0.6)', 'rgba(10,2,44,0)']);
      ctx.fillRect(0, y, w, 260);
      placed(x + 14, 176, 2 * (prizeX - x - 14), 90, well('night', 0.75, 14))(ctx, w, h);
      placed(122, 101, 180, 38, plate('night'))(ctx, w, h);
      placed(24, 318, 138, 128, lifted(chest()))(ctx, w, h);
      placed(112, 258, 196, 118, lifted(fish(leader, 0.1)))(ctx, w, h);
    });
    rim(ctx, x, y, wide, tall, radius, 8, metal);
  });

/** A sign before their number. */
const players = (x: number): Draw => placed(x, 149, 24, 24, glyph('user', SILVER));

const part = (x: number, y: number): Draw => placed(x, y, 180, 500, turned(1.11, stretched(0.8, 1, sword('#a8142c'))));
/** A point and a hilt: the cards hide that they aren't one long sword. */
const longSword = layers(part(775, -80), part(165, 222));

export const tournament: AtlasTable = {
  AtlasTournament: {
    roomNormal: frame(365, 476, card('#0a7ac8', SILVER, 'shark', 117), players(194)),
    roomVip: frame(365, 476, mirrored(card('#7a2ab8', GOLD, 'goldShark', 106)), players(128)),
    btnAccpectTour: frame(148, 50, button({ color: 'green', round: 0.5 })),
    iconBulletPower: frame(26, 26, glyph('bullet', GOLD, '#5a2500')),
    bigBlade: frame(
      1100,
      640,
      longSword,
      mirrored(longSword),
      placed(510, 110, 80, 424, panel({ color: '#1c0f4a', rim: false })),
    ),
    ribbonTour: frame(720, 220, placed(304, 177, 112, 40, plate('night')), placed(30, 43, 660, 98, titlePlate('red'))),
    titleTourBig: frame(480, 64, signs('swords', 'trophy', 'swords')),
    // Its upper part hides the time to join, which no longer matters, but not the players beside that.
    bgClockWaiting: frame(
      210,
      220,
      placed(45, 0, 120, 90, panel({ color: 'violet', radius: 20 })),
      placed(0, 56, 210, 104, panel({ color: 'violet', radius: 26 })),
      placed(81, 10, 48, 42, glyph('trophy', GOLD, '#5a2500')),
    ),
    bgTopRankToumament: frame(56, 34, button({ color: 'orange', round: 0.35 })),
    ...series('bgWaiting', 6, 104, 104, (phase) =>
      layers(glow(phase < 0.5 ? 'yellow' : 'orange'), within(0.1, 0.1, 0.8, 0.8, roundButton(undefined, 'violet'))),
    ),
    iconWaiting: frame(40, 40, glyph('auto', GOLD)),
    bgNotiFindUser: frame(80, 36, plate('night')),
    iconBladeNoti: frame(28, 28, glyph('swords', GOLD, '#5a2500')),
  },
};
