import type { AtlasTable } from '../../../art/kit.ts';
import { flame, frame, glow, layers, numbered, panel, placed, ribbon, turned } from '../../../art/kit.ts';
import { barFrames } from './bar.ts';
import { bonusGameFrames, bonusSceneFrames, coinOpenFrames, fountainFrames } from './bonusGame.ts';
import { freeSpinFrames, scatterFrames } from './freeSpins.ts';
import { hudButtonFrames, hudPanelFrames } from './hud.ts';
import { sceneFrames } from './scene.ts';
import { symbolFrames } from './symbols.ts';
import { guardFrames, waitingRoomFrames } from './waitingRoom.ts';

const flames = 18;

/** A ring of fire. */
const ring = (phase: number) =>
  layers(
    glow('orange', 0.7),
    ...Array.from({ length: flames }, (_, index) =>
      turned((index / flames) * 2 * Math.PI, placed(212, 12, 96, 140, flame((phase + index * 0.37) % 1))),
    ),
  );

export const atlases: AtlasTable = {
  AtlasLuckyDragonBackGround: {
    ...sceneFrames,
    ...hudPanelFrames,
    ...freeSpinFrames,
    ...bonusSceneFrames,
    ...guardFrames,
    NormalWin_en: frame(620, 160, ribbon('blue', 'NICE WIN')),
    BigWin_en: frame(700, 190, ribbon('red', 'BIG WIN')),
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
    ...numbered('fireloop', 6, 520, 520, ring),
  },
};
