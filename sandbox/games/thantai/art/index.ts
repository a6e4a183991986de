/*
 * Gathers all pictures of the game into one table of atlases. Most entries arrive finished from
 * the neighbouring modules. The curtain, the ring and the god are functions of a phase instead,
 * and `numbered` turns each into a run of animation frames here.
 */
import { startDoors } from '../../../art/atlases/slotDoors.ts';
import { large, numbered } from '../../../art/frames.ts';
import type { AtlasTable, Draw } from '../../../art/frames.ts';
import { clear } from '../../../art/kit/color.ts';
import { layers, placed, stretched, turned } from '../../../art/kit/combine.ts';
import { glow, halo, rays, sparkle } from '../../../art/kit/effects.ts';
import { chance } from '../../../art/kit/noise.ts';
import { linear } from '../../../art/kit/paint.ts';
import { buttonAtlas } from './bar.ts';
import { bonusGameFrames, waitingRoomFrames } from './garden.ts';
import { god } from './ornaments.ts';
import { lineFrames } from './paylines.ts';
import { backgroundFrames, bgFrames } from './scene.ts';
import { symbolFrames } from './symbols.ts';
import { tutorialFrames } from './tutorial.ts';

/** A curtain of golden light through which a new reel comes in. */
function curtain(phase: number): Draw {
  // Started anew with the same number for every frame, so a sparkle keeps its column and size and
  // only `phase` moves it.
  const random = chance(3);
  // Starts at about 0.31, peaks near phase 0.67 and is zero at phase 1, so the curtain ends fully
  // faded.
  const strength = Math.sin(Math.PI * (0.1 + 0.9 * phase ** 2));
  return layers(
    (ctx, w, h) => {
      ctx.fillStyle = linear(ctx, 0, 0, w, 0, [
        clear('#ffd23a', 0),
        clear('#fff2b0', 0.85 * strength),
        clear('#ffd23a', 0),
      ]);
      ctx.fillRect(0, 0, w, h);
    },
    ...Array.from({ length: 16 }, () => {
      // Adding 400 keeps the value positive before the remainder. A sparkle that starts at 100
      // stands at 380 by phase 0.5, having left at the top and come back below.
      const [x, y, size] = [random() * 110, (random() * 400 + 400 - phase * 240) % 400, 12 + random() * 26];
      // The added 1 keeps the size above zero when `strength` reaches zero.
      return placed(x, y, size * strength + 1, size * strength + 1, sparkle());
    }),
  );
}

/** The ring of light behind a win. */
const ring = (phase: number): Draw =>
  layers(
    glow('orange', 0.8),
    rays('yellow', 20, 0.8),
    stretched(0.75, 0.75, halo('yellow', 0.1)),
    ...Array.from({ length: 12 }, (_, index) => {
      // Sizes swing between 24 and 96 and complete one cycle per unit of phase, so the loop
      // closes.
      const size = 60 + 36 * Math.sin((phase + index * 0.4) * 2 * Math.PI);
      return turned((index / 6) * Math.PI, placed(350 - size / 2, 105 - size / 2, size, size, sparkle()));
    }),
  );

// Large and soft pictures are packed with fewer pixels, so that the game fits a phone's memory.
export const atlases: AtlasTable = {
  AtlasThanTaiBg: large(0.5, bgFrames, false),
  AtlasThanTaiBackground: backgroundFrames,
  AtlasThanTaiButton: buttonAtlas,
  AtlasThanTaiSlotItem: symbolFrames,
  AtlasThanTaiItemLine: lineFrames,
  AtlasThanTaiSlotEffect: large(0.4, {
    ...numbered('colWin', 22, 140, 426, curtain),
    ...numbered('fireloop', 6, 700, 700, ring),
    ...startDoors,
  }),
  AtlasThanTaiEffectBackground: large(0.8, numbered('thanTai', 10, 340, 400, god)),
  AtlasThanTaiBonusGame: large(0.7, bonusGameFrames, false),
  AtlasThanTaiWaitingRoom: large(0.6, waitingRoomFrames),
  AtlasThanTaiPopupTutorial: tutorialFrames,
};
