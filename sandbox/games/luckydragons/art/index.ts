import type { AtlasTable } from '../../../art/kit.ts';
import { flame, frame, glow, layers, numbered, panel, placed, ribbon, turned } from '../../../art/kit.ts';
import { barFrames } from './bar.ts';
import { bonusGameFrames, bonusSceneFrames, coinOpenFrames, fountainFrames } from './bonusGame.ts';
import { freeSpinFrames, scatterFrames } from './freeSpins.ts';
import { hudButtonFrames, hudPanelFrames } from './hud.ts';
import { sceneFrames } from './scene.ts';
import { symbolFrames } from './symbols.ts';
import { guardFrames, waitingRoomFrames } from './waitingRoom.ts';

const flames = 24;

/** A ring of fire. */
const ring = (phase: number) =>
  layers(
    glow('orange', 0.7),
    ...Array.from({ length: flames }, (_, index) =>
      turned((index / flames) * 2 * Math.PI, placed(280, 8, 140, 190, flame((phase + index * 0.37) % 1))),
    ),
  );

export const atlases: AtlasTable = {
  AtlasLuckyDragonBackGround: {
    ...sceneFrames,
    ...hudPanelFrames,
    ...freeSpinFrames,
    ...bonusSceneFrames,
    ...guardFrames,
    NormalWin_en: frame(620, 160, placed(50, 34, 520, 126, ribbon('blue', 'NICE WIN'))),
    BigWin_en: frame(700, 170, placed(60, 26, 580, 144, ribbon('red', 'BIG WIN'))),
  },
  AtlasLuckyDragonButton: { ...barFrames, ...hudButtonFrames },
  AtlasLuckyDragonsItem: { ...symbolFrames, ...scatterFrames, ...fountainFrames },
  AtlasLuckyDragonsItemLine: {
    itemsLineBtn: frame(32, 32, panel({ color: 'red', radius: 10, rimWidth: 3 })),
  },
  AtlasLuckyDragonBonusGame: bonusGameFrames,
  AtlasLuckyDragonWaitingRoom: waitingRoomFrames,
  AtlasLuckyDragonsEffect: {
    ...coinOpenFrames,
    ...numbered('fireloop', 6, 700, 700, ring),
  },
};
