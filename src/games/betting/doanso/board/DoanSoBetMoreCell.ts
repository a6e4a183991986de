import type { PointData, Sprite, Texture } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { Kind, NO_NUMBER } from '../../../../rules/betting/doanso.ts';
import { makeText } from '../../framework/makeText.ts';
import { DoanSoBetKinds } from '../DoanSoBetKinds.ts';
import { buttonPicture, game } from '../game.ts';
import { HALO, TAHOMA } from '../looks.ts';
import { markRoundAsBet, mayBet } from './betChecks.ts';
import { DoanSoCellBase } from './DoanSoCellBase.ts';

const NAMES: Record<number, string> = { [Kind.EVEN]: 'CHAN', [Kind.ODD]: 'LE', [Kind.BLACK]: 'DEN', [Kind.RED]: 'DO' };
const NAME_STYLE = { ...TAHOMA, ...HALO, fontSize: 20, stroke: 0x064400, strokeThickness: 4 };
const RATE_STYLE = { fontFamily: TAHOMA.fontFamily, fontSize: 18 };

const getTexturesBetMore = (kind: number): Texture =>
  buttonPicture(kind === Kind.RED ? 'BGBetMore1_Up' : 'BGBetMore0_Up');

/** The cell of even, odd, black or red. It bets its own kind, whichever one is chosen. */
export class DoanSoBetMoreCell extends DoanSoCellBase {
  readonly bgItemWin: Sprite;

  constructor(kind: number) {
    super(kind, {
      background: getTexturesBetMore(kind),
      hover: buttonPicture('BGMoreBetHover'),
      selected: buttonPicture('BGMoreBetSelected'),
      bubbleOffset: { x: -20, y: 8 },
    });
    this.bgItemWin = this.addFrame(buttonPicture('BGMoreBetItemWin'));
    const [x, y] = [this.background.width / 2, this.background.height / 2];
    const rate = `(1 : ${DoanSoBetKinds.getValueBetRateWinByBetId(kind)})`;
    this.addChild(
      makeText(messageText(NAMES[this.cuocID]!), NAME_STYLE, x, y - 10, { x: 0.5, y: 0.75 }),
      makeText(rate, RATE_STYLE, x, y, { x: 0.5, y: 0.25 }),
    );
  }

  getRandomPositionPhinhBet(): PointData {
    const { width, height } = this.background;
    return {
      x: NumberUtils.randRange(32, Math.floor(width / 2) + 11),
      y: NumberUtils.randRange(30, Math.floor(height / 2) + 5),
    };
  }

  onClickUserBet(): void {
    this.onClickUserBetMore();
  }

  onClickUserBetMore(): void {
    const { requestController, gameBoard } = game();
    if (!mayBet(this.cuocID)) return;
    markRoundAsBet();
    this.highlightItMeBet();
    requestController.sendDatCuocDoanSo(this.cuocID, gameBoard.totalBetGold, [NO_NUMBER]);
  }

  showHightLightItemWin(): void {
    this.bgItemWin.visible = true;
  }

  override reset(): void {
    super.reset();
    this.bgItemWin.visible = false;
  }
}
