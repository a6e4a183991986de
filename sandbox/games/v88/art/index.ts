import type { GameArt } from '../../GameModule.ts';
import { bonusBackgroundFrames, bonusFrames, bowlFrames, coinOpenFrames } from './bonusGame.ts';
import { buttonFramesOfBar, digitFrames } from './buttons.ts';
import { guidePages, popupFrames } from './popups.ts';
import { jackpotFrames, machineFrames, sceneFrames } from './scene.ts';
import { itemFrames } from './symbols.ts';

export const art: GameArt = {
  atlases: {
    AtlasBackGround: sceneFrames,
    AtlasVovarodu88Button: buttonFramesOfBar,
    AtlasVovarodu88Item: itemFrames,
    AtlasVovarodu88Number: digitFrames,
    AtlasVovarodu88Jackpot: jackpotFrames,
    AtlasVovarodu88Popup: popupFrames,
    AtlasVovarodu88WaitingRoom: machineFrames,
    AtlasVovarodu88BonusGame: bonusFrames,
    AtlasBowl: bowlFrames,
    AtlasBonusGameBackground: bonusBackgroundFrames,
    AtlasBonusGameCoin: coinOpenFrames,
  },
  pictures: guidePages,
};
