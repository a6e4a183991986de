/*
 * Distributes the game's pictures over its atlases, keyed by atlas name, and adds the win banners,
 * the line button and the ring of fire. Tables are merged by spreading, so of two pictures with
 * the same name in one atlas only the later would remain. The number given to `large` lowers the
 * resolution of a page, down to 0.4 for the fire, while the drawing code keeps its full-size
 * coordinates.
 */
import { frame, large, numbered } from '../../../art/frames.ts';
import type { AtlasTable } from '../../../art/frames.ts';
import { layers, placed, turned } from '../../../art/kit/combine.ts';
import { flame, glow } from '../../../art/kit/effects.ts';
import { panel } from '../../../art/kit/panels.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { barFrames } from './bar.ts';
import {
  bonusGameFrames,
  bonusSceneFrames,
  coinOpenFrames,
  doorFrames,
  fountainFrames,
  meterFrames,
} from './bonusGame.ts';
import { freeSpinFrames, scatterFrames, scatterLightFrames } from './freeSpins.ts';
import { hudButtonFrames, hudPanelFrames, tutorialFrames } from './hud.ts';
import { sceneFrames } from './scene.ts';
import { symbolFrames } from './symbols.ts';
import { guardFrames, waitingRoomFrames } from './waitingRoom.ts';

/**
 * Gives a flame every 15 degrees. The step of 0.37 puts neighbours at different moments of their
 * flicker: at phase 0, flame 3 is at 1.11 % 1 = 0.11.
 */
const flames = 24;

/** A ring of fire. */
const ring = (phase: number) =>
  layers(
    glow('orange', 0.7),
    ...Array.from({ length: flames }, (_, index) =>
      turned((index / flames) * 2 * Math.PI, placed(280, 8, 140, 190, flame((phase + index * 0.37) % 1))),
    ),
  );

/** The second page of a pack holds the large and soft pictures, at a lower resolution. */
export const atlases: AtlasTable = {
  AtlasLuckyDragonBackGroundPack0: {
    ...sceneFrames,
    ...hudPanelFrames,
    ...meterFrames,
    ...guardFrames,
    NormalWin_en: frame(620, 160, placed(50, 34, 520, 126, ribbon('blue', 'NICE WIN'))),
    BigWin_en: frame(700, 170, placed(60, 26, 580, 144, ribbon('red', 'BIG WIN'))),
  },
  AtlasLuckyDragonBackGroundPack1: large(0.75, {
    ...freeSpinFrames,
    ...bonusSceneFrames,
    ...tutorialFrames,
  }),
  AtlasLuckyDragonButton: { ...barFrames, ...hudButtonFrames },
  AtlasLuckyDragonsItemPack0: large(1, { ...symbolFrames, ...scatterFrames }),
  AtlasLuckyDragonsItemPack1: large(0.5, { ...scatterLightFrames, ...fountainFrames }),
  AtlasLuckyDragonsItemLine: {
    itemsLineBtn: frame(32, 32, panel({ color: 'red', radius: 10, rimWidth: 3 })),
  },
  AtlasLuckyDragonBonusGamePack0: bonusGameFrames,
  AtlasLuckyDragonBonusGamePack1: large(0.75, doorFrames, false),
  AtlasLuckyDragonWaitingRoom: large(1, waitingRoomFrames),
  AtlasLuckyDragonsEffectPack0: coinOpenFrames,
  AtlasLuckyDragonsEffectPack1: large(0.4, numbered('fireloop', 6, 700, 700, ring)),
};
