import type { AtlasTable } from '../../../art/kit.ts';
import { flame, frame, glow, layers, panel, placed, ribbon, series, turned } from '../../../art/kit.ts';
import { barFrames } from './bar.ts';
import { bonusButtonFrames, bonusGameFrames, bonusSceneFrames, coinOpenFrames, fountainFrames } from './bonusGame.ts';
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
  },
  AtlasLuckyDragonButton: { ...barFrames, ...hudButtonFrames, ...bonusButtonFrames },
  AtlasLuckyDragonsItem: { ...symbolFrames, ...scatterFrames, ...fountainFrames },
  AtlasLuckyDragonsItemLine: {
    itemsLineBtn: frame(32, 32, panel({ color: 'red', radius: 10, rimWidth: 3 })),
  },
  AtlasLuckyDragonBonusGame: bonusGameFrames,
  AtlasLuckyDragonWaitingRoom: waitingRoomFrames,
  AtlasLuckyDragonsEffect: {
    ...coinOpenFrames,
    ...series('fireloop', 6, 520, 520, ring),
    NormalWin_en: frame(520, 120, ribbon('blue', 'NICE WIN')),
    BigWin_en: frame(620, 140, ribbon('red', 'BIG WIN')),
  },
};
