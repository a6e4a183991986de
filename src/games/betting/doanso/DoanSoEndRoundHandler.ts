import { AppInfo } from '../../../core/AppInfo.ts';
import type { BettingBody } from '../../../net/protocol/betting.ts';
import { DoanSoEndType, DoanSoWireKeys as Key, readDraw } from '../../../net/protocol/doanSo.ts';
import { DoanSoConstants as C } from './DoanSoConstants.ts';
import { components, game } from './game.ts';

/** Takes in the result of a round and starts the draw. */
export class DoanSoEndRoundHandler {
  result = '';
  md5 = '';
  key = '';
  /** Seconds until the next round. */
  timeOut = 0;
  endMatchType = 0;
  ownerID = 0;

  handleMessage(body: BettingBody): void {
    this.result = body[Key.ORIGINAL_RESULT];
    this.md5 = body[Key.MD5_RESULT];
    this.key = body[Key.ENCRYPT_KEY];
    this.timeOut = body[Key.RESULT_TIME_OUT];
    this.endMatchType = body[Key.TYPE_END_MATCH];
    this.ownerID = body[Key.OWNER_ID];
    this.accept();
  }

  accept(): void {
    const { gameBoard } = game();
    Object.assign(gameBoard, { gameState: C.FINISH_GAME, isStartGame: false });
    gameBoard.currentResult = this.result;
    gameBoard.keyMatch = this.key;
    components().compoCountDownTimer.hide();
    if (readDraw(this.result).length > 0) this.processShowEffectResult();
    else this._endWithoutDraw();
  }

  /** The end type only decides whether the player's data is refreshed before or after the draw has started. */
  processShowEffectResult(): void {
    const { NORMAL_END_MATCH, OWNER_LEAVE_END_MATCH } = DoanSoEndType;
    const isNormal = this.endMatchType === NORMAL_END_MATCH || this.endMatchType === OWNER_LEAVE_END_MATCH;
    if (isNormal) this.handleNormalEndMatch();
    else this.handleResult();
  }

  handleNormalEndMatch(): void {
    this._reveal();
    game().reveal.after(0, () => AppInfo.refreshMyInfo());
  }

  handleResult(): void {
    AppInfo.refreshMyInfo();
    this._reveal();
  }

  private _reveal(): void {
    const { displayController: display } = game();
    display.setTextMD5(this.md5, '');
    display.showHieuUngChu(C.HU_TEXT_MODIA);
    display.playEffectShowResult();
  }

  private _endWithoutDraw(): void {
    const scene = game();
    scene.displayController.showWaiting(this.timeOut);
    scene.showBalances();
  }
}
