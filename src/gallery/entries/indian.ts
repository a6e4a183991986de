import { gsap } from 'gsap';
import { Text } from 'pixi.js';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import type { Entries } from '../Entries.ts';
import { slotScene } from '../slotScene.ts';

const showing = slotScene(GlobalConstants.IndianSlotGameId, () => import('../../games/slots/indian/index.ts'));

const BOARD = ['5,1,6,7,0', '2,8,0,5,4', '6,3,7,2,0', '4,5,2,8,0', '7,0,3,6,8'];

const bonusEnd = (coins: number, freeSpins: number) =>
  showing(({ componentController: { compoBonusGame } }) => {
    compoBonusGame.effectShowMiniGame();
    gsap.delayedCall(1, () => compoBonusGame.effectWinMiniGame(coins, freeSpins));
  });

/** The bonus game with its four endings, and the effects of free spins. */
export const indian: Entries = {
  IndianBoard: showing(({ componentController: { compoBonusGame } }) => {
    compoBonusGame.effectShowMiniGame();
    compoBonusGame.createListItemBoard(BOARD);
  }),
  IndianEndCoinsAndSpins: bonusEnd(5000, 4),
  IndianEndCoins: bonusEnd(5000, 0),
  IndianEndSpins: bonusEnd(0, 4),
  IndianEndNothing: bonusEnd(0, 0),
  IndianDoors: showing(({ gameBoard, displayController }) => {
    gameBoard.totalFreeSpin = 8;
    displayController.effectStartFreeSpin.show();
  }),
  IndianGrandCount: showing(({ componentController: { compoCoinJackpot } }) => {
    const amount = compoCoinJackpot.getChildByLabel('typeJackpot3')!.children.findLast((node) => node instanceof Text)!;
    compoCoinJackpot.tweenCoinGrand(amount, 25_000_000);
  }),
  IndianCellLight: showing(({ componentController: { compoGroupScrollLine } }) => {
    for (const cell of compoGroupScrollLine.visibleCells) cell.playLight();
  }),
  IndianAutoSpinReset: showing(({ componentController: { compoButton } }) => {
    compoButton.btnAutoSpin.onClick();
    gsap.delayedCall(2, () => compoButton.btnAutoSpin.reset());
  }),
  IndianBetCheck: showing(({ displayController }) => displayController.checkBet()),
};
