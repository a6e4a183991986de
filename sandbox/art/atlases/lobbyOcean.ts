import { frame } from '../frames.ts';
import type { AtlasTable, Draw, Frame } from '../frames.ts';
import { beast } from '../kit/beasts.ts';
import { colorOf, dark } from '../kit/color.ts';
import type { Color } from '../kit/color.ts';
import { layers, lifted, placed, within } from '../kit/combine.ts';
import { glow } from '../kit/effects.ts';
import { clipped, filled, GOLD, linear, lined, shadowed } from '../kit/paint.ts';
import { rim } from '../kit/panels.ts';
import { hero } from '../kit/people/heroes.ts';
import { seaFloor } from '../kit/seaFloor.ts';
import { circle, rect, rounded } from '../kit/shapes.ts';
import { fish } from '../kit/species.ts';

/** A boss behind a golden porthole. */
const porthole = (water: Color, boss: Draw): Frame =>
  frame(210, 210, within(0, 0, 1, 1, glow(water, 0.8)), (ctx, w, h) => {
    const [x, y, r] = [w / 2, h / 2, 88];
    shadowed(ctx, 'rgba(0,0,0,0.6)', 8, 3, () => {
      ctx.fillStyle = linear(ctx, 0, y - r, 0, y + r, [
        water === 'red' ? '#ff7a5a' : '#8fe3ff',
        dark(colorOf(water), 0.5),
      ]);
      ctx.fill(circle(x, y, r));
    });
    lifted(placed(38, 34, 134, 134, boss))(ctx, w, h);
    lined(ctx, circle(x, y, r), linear(ctx, 0, y - r, 0, y + r, GOLD), 11);
  });

const chart: Draw = layers(
  (ctx, w, h) => {
    const shape = rounded(10, 10, w - 20, h - 20, 40);
    shadowed(ctx, 'rgba(0,0,0,0.7)', 12, 4, () => ctx.fill(shape));
    clipped(ctx, shape, () => {
      seaFloor({ water: '#0d5a8a', coral: '#ff7a4a', seed: 12 })(ctx, w, h);
      filled(ctx, rect(0, 0, w, 130), linear(ctx, 0, 0, 0, 130, ['rgba(6,2,40,0.85)', 'rgba(6,2,40,0)']));
      placed(40, 380, 110, 70, fish('tang', 0.2))(ctx, w, h);
      placed(950, 130, 90, 60, fish('clown', 0.6))(ctx, w, h);
    });
  },
  (ctx, w, h) => rim(ctx, 10, 10, w - 20, h - 20, 40, 10, GOLD),
);

/** The chart of the boss rooms. */
export const lobbyOcean: AtlasTable = {
  AtlasMapOcean: {
    chart: frame(1120, 520, chart),
    RoomMedusa: porthole('green', hero('queen')),
    RoomCentaur: porthole('blue', beast('bull')),
    RoomLifeOfPi: porthole('teal', beast('tiger')),
    RoomCerberus: porthole('red', beast('wolf')),
  },
};
