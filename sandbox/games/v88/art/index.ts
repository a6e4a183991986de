import { large } from '../../../art/frames.ts';
import type { GameArt } from '../../GameModule.ts';
import { bonusBackgroundFrames, bonusFrames, bowlFrames, coinOpenFrames } from './bonusGame.ts';
import { buttonFramesOfBar, digitFrames } from './buttons.ts';
import { guidePages, popupFrames } from './popups.ts';
import { jackpotFrames, machineFrames, sceneFrames } from './scene.ts';
import { itemFrames } from './symbols.ts';

export const art: GameArt = {
  atlases: {
    AtlasBackGround: large(0.8, sceneFrames, false),
    AtlasVovarodu88Button: buttonFramesOfBar,
    AtlasVovarodu88Item: itemFrames,
    AtlasVovarodu88Number: digitFrames,
    AtlasVovarodu88Jackpot: jackpotFrames,
    AtlasVovarodu88Popup: large(0.8, popupFrames, false),
    AtlasVovarodu88WaitingRoom: large(0.85, machineFrames, false),
    AtlasVovarodu88BonusGame: large(0.85, bonusFrames, false),
    AtlasBowl: bowlFrames,
    AtlasBonusGameBackground: bonusBackgroundFrames,
    AtlasBonusGameCoin: coinOpenFrames,
  },
  pictures: guidePages,
};
