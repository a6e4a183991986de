/*
 * Composes three underwater backdrops, each a stack of layers painted from back to front: the open
 * sea, then things standing on the ground, then a haze over the lower half. Distance is made by
 * colour alone: the ruins at the back are covered by up to 0.62 of water colour, while the nearest
 * corals and stones get none. An entry's place in the list decides what it covers, so a new thing
 * belongs among those of similar distance. Positions and sizes of the standing things are fixed
 * pixels, whereas the haze follows the picture's size, so the scenes suit one picture size.
 */
import type { Draw } from '../../../../art/frames.ts';
import { clear } from '../../../../art/kit/color.ts';
import { faded, layers, placed } from '../../../../art/kit/combine.ts';
import { anemone, boulder, brainCoral, branchCoral, fanCoral, tubeCoral, weeds } from '../../../../art/kit/corals.ts';
import { filled, linear } from '../../../../art/kit/paint.ts';
import { seaDepth } from '../../../../art/kit/seaDepth.ts';
import { rect } from '../../../../art/kit/shapes.ts';
import { chest } from '../../../../art/kit/treasure.ts';
import { column, shipwreck, templeFront } from './ruins.ts';

/** Something that stands on the ground: `x` is its middle, `foot` its lower edge; `far` (0 to 1) is water before it. */
function stand(x: number, foot: number, w: number, h: number, draw: Draw, water: string, far = 0): Draw {
  // The thing needs a layer of its own, because source-atop colours whatever is already painted
  // there; on the shared picture it would tint the scenery behind as well. The water thickens by
  // 15 percent towards the foot: far = 0.62 gives 0.62 at the top and about 0.71 below, and the
  // cap at 1 keeps a large far a valid opacity. With far = 0 the tint is fully clear and the thing
  // keeps its own colours.
  const thing = faded(1, (own) => {
    draw(own, w, h);
    own.globalCompositeOperation = 'source-atop';
    own.fillStyle = linear(own, 0, 0, 0, h, [clear(water, far), clear(water, Math.min(1, far * 1.15))]);
    own.fillRect(0, 0, w + 1, h + 1);
  });
  // Turns middle and foot into the upper left corner: x = 210, foot = 628 and a size of 300 by 190
  // give a box from (60, 438). The corner may be negative, as for the coral at x = 20 with a width
  // of 200, which starts at -80 and is cut by the picture's edge.
  return placed(x - w / 2, foot - h, w, h, thing);
}

/** Water before everything near the lower edge, so that the ground steps back behind the fish. */
const haze =
  (color: string, strength: number): Draw =>
  (ctx, w, h) =>
    filled(ctx, rect(0, h * 0.5, w, h * 0.5), linear(ctx, 0, h * 0.5, 0, h, [clear(color, 0), clear(color, strength)]));

/** A reef full of corals in bright water. */
export const reef: Draw = layers(
  seaDepth({ sun: '#d8fbff', water: '#1f9be8', deep: '#06306e', rock: '#4a7ab0', sand: '#e8d8a8', seed: 3 }),
  stand(210, 628, 300, 190, templeFront('#b8c8d8', 3), '#1a6ab8', 0.62),
  stand(930, 640, 70, 200, column('#b8c8d8', 0.2, 4), '#1a6ab8', 0.6),
  stand(1016, 646, 62, 170, column('#b8c8d8', 0.45, 5), '#1a6ab8', 0.55),
  stand(1178, 650, 220, 170, fanCoral('#8a5ae0', 2), '#1a5aa8', 0.4),
  stand(54, 690, 230, 250, branchCoral('#ff5a7a', 3), '#1a5aa8', 0.1),
  stand(186, 700, 130, 120, tubeCoral('#ffb02a', 2), '#1a5aa8', 0.1),
  stand(20, 728, 200, 110, brainCoral('#e0703a', 5), '#1a5aa8', 0),
  stand(300, 716, 110, 74, anemone('#e04ac0', '#ffe86a', 3), '#1a5aa8', 0),
  stand(390, 722, 90, 44, boulder('#7a8494', 2), '#1a5aa8', 0),
  stand(1108, 700, 120, 210, weeds('#3ab84a', 3), '#1a5aa8', 0.12),
  stand(1226, 700, 240, 240, branchCoral('#ff9a2a', 8), '#1a5aa8', 0.08),
  stand(1060, 716, 130, 90, brainCoral('#3ac0a0', 6), '#1a5aa8', 0),
  stand(1180, 732, 150, 110, tubeCoral('#e03a8a', 7), '#1a5aa8', 0),
  stand(950, 722, 100, 60, anemone('#ff7a3a', '#ffffff', 8), '#1a5aa8', 0),
  haze('#0a3a7a', 0.22),
);

/** A sunken temple with its treasure, for those who play high. */
export const atlantis: Draw = layers(
  seaDepth({
    sun: '#fff0ff',
    water: '#7a5af0',
    deep: '#1c1060',
    rock: '#8a6ac8',
    sand: '#e0c0d8',
    seed: 8,
    sunAt: 0.58,
  }),
  stand(640, 632, 440, 260, templeFront('#f0d8c0', 7), '#5a3ac0', 0.55),
  stand(270, 660, 84, 330, column('#f4dcc0', 0, 4), '#4a2ab0', 0.3),
  stand(1010, 664, 84, 300, column('#f4dcc0', 0.12, 9), '#4a2ab0', 0.3),
  stand(130, 694, 104, 420, column('#ffe6c8', 0, 6), '#3a1a90', 0.12),
  stand(1152, 696, 104, 380, column('#ffe6c8', 0.1, 2), '#3a1a90', 0.12),
  stand(1240, 712, 200, 220, fanCoral('#ff5ab0', 4), '#3a1a90', 0.05),
  stand(36, 716, 190, 190, branchCoral('#ffb03a', 6), '#3a1a90', 0.05),
  stand(250, 712, 120, 84, anemone('#3ac8e0', '#ffffff', 4), '#3a1a90', 0),
  stand(1040, 716, 150, 130, chest(true), '#3a1a90', 0.1),
  stand(930, 724, 110, 60, brainCoral('#c04ae0', 4), '#3a1a90', 0),
  stand(350, 724, 90, 44, boulder('#8a7a9a', 4), '#3a1a90', 0),
  haze('#2a1070', 0.24),
);

/** A wreck above the fires of the deep, where the bosses live. */
export const abyss: Draw = layers(
  seaDepth({
    sun: '#8af0f0',
    water: '#147a94',
    deep: '#04182e',
    rock: '#4a6070',
    sand: '#8a9490',
    seed: 5,
    sunAt: 0.4,
    lava: '#ff6a1a',
  }),
  stand(860, 656, 560, 330, shipwreck('#8a7460', 3), '#0e5068', 0.5),
  stand(190, 676, 260, 150, boulder('#5a6a78', 5), '#0a3a50', 0.25),
  stand(60, 706, 220, 260, branchCoral('#c0304a', 9), '#0a2a40', 0.15),
  stand(230, 716, 110, 100, tubeCoral('#3aa0c0', 5), '#0a2a40', 0.05),
  stand(1220, 706, 230, 190, boulder('#4a5a68', 7), '#0a2a40', 0.1),
  stand(1150, 716, 130, 200, weeds('#2a8a7a', 7), '#0a2a40', 0.1),
  stand(1050, 722, 120, 76, brainCoral('#e0803a', 9), '#0a2a40', 0),
  stand(330, 724, 100, 48, boulder('#5a6470', 9), '#0a2a40', 0),
  haze('#021426', 0.35),
);
