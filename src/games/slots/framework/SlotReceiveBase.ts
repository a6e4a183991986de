import { AppInfo } from '../../../core/AppInfo.ts';
import type { GameReceivePort } from '../../../core/ports/games.ts';
import { RequestKeys } from '../../../net/protocol/RequestKeys.ts';
import { SlotCommand } from '../../../net/protocol/slots.ts';
import type { GameState, SpinAnswer, WinNotice } from '../../../net/protocol/slots.ts';
import { boardFromTexts } from '../../../rules/slots/board.ts';
import type { SlotBoardBase } from './SlotBoardBase.ts';
import { slot } from './slot.ts';
import type { SlotGameMovieBase } from './SlotGameMovieBase.ts';

type Content = Record<string, unknown>;
type Handler = (content: never) => void;

/** Takes what the slot's server sends: it fills the board and sets the display going. */
export class SlotReceiveBase implements GameReceivePort {
  /** What came before the scene was there. */
  private _early: Content[] = [];

  /** A game adds its own commands. Those that aren't listed are of no interest to it. */
  protected get handlers(): Record<number, Handler> {
    return {
      [SlotCommand.START_GAME]: (state: GameState) => this.onStart(state),
      [SlotCommand.UPDATE_COIN]: ({ c }: { c: number }) => this.onBalance(c),
      [SlotCommand.TURNING_RESULT]: (answer: SpinAnswer) => this.onSpin(answer),
      [SlotCommand.UPDATE_JACKPOT]: ({ jp }: { jp: number[] }) => this.scene.displayController.updateCoinJackpot(jp),
      [SlotCommand.UPDATE_NOTIFY]: ({ typ, un, wcoin, rate, fs }: WinNotice) =>
        this.scene.componentController.compoNotify?.addContent(
          typ,
          un,
          wcoin,
          rate ? `x${rate}` : '',
          String(fs ?? ''),
        ),
      [SlotCommand.ERROR_MESSAGE]: ({ msg }: { msg: string }) => this.onError(msg),
    };
  }

  protected get scene(): SlotGameMovieBase {
    return slot();
  }
  protected get board(): SlotBoardBase {
    return this.scene.gameBoard;
  }

  handleMessage(command: string, content: Content): void {
    if (command !== RequestKeys.GAME) return;
    if (AppInfo.gameMovie && !this.scene.isDisposed) this.handle(content);
    else this._early.push(content);
  }

  /** The scene is built. */
  catchUp(): void {
    for (const content of this._early.splice(0)) this.handle(content);
  }

  dispose(): void {
    this._early = [];
  }

  private handle(content: Content): void {
    this.handlers[Number(content['cmd'])]?.(content as never);
  }

  /** Also after a lost connection, when an answer may have been lost with it. */
  protected onStart(state: GameState): void {
    const { displayController } = this.scene;
    const { board } = this;
    board.balance = state.c;
    if (state.jpc) board.listCoinJackpotConfig = state.jpc;
    if (state.jpl) AppInfo.dataLockJackpot = state.jpl;
    else delete AppInfo.dataLockJackpot;
    if (state.jp) displayController.updateCoinJackpot(state.jp);
    displayController.checkJackpotCanPlay();
    // Reels that turn finish first, and go on from their result.
    if (board.isInScroll) return;
    displayController.updateCoin(board.balance);
    displayController.onRefused();
    if (state.ifs) this.restoreFreeSpins(state.ifs);
    if (state.open) this.restoreSpin(state.open);
    else if (state.ifs) displayController.startSpin();
  }

  /** The last spin wasn't over: its reels stand there again, and go on. */
  private restoreSpin({ tr, ...bet }: NonNullable<GameState['open']>): void {
    const { board } = this;
    board.restoreBet(bet);
    board.listResult = boardFromTexts(tr);
    board.resultData = [];
    board.goesOn = true;
    this.scene.componentController.compoGroupScrollLine.resume();
  }

  /** The series goes on with the bet that won it. */
  private restoreFreeSpins({ left, played, won, ...bet }: NonNullable<GameState['ifs']>): void {
    const { board } = this;
    board.isFreeSpin = true;
    board.totalFreeSpin = left;
    board.currentFreeSpin = played;
    board.coinWin = won;
    board.restoreBet(bet);
    this.scene.displayController.updateBackgroundStartFreeSpin();
    this.scene.displayController.changeNumBtnSpin(left);
  }

  /** Comes right before a result, whose reels show it, and whenever else it changes. */
  protected onBalance(balance: number): void {
    this.board.balance = balance;
  }

  protected onSpin(answer: SpinAnswer): void {
    const { board } = this;
    const { displayController } = this.scene;
    this.readResult(answer);
    board.processResult();
    displayController.checkEndFree();
    displayController.updateCoin(board.coin);
    displayController.playTurning();
  }

  /** Fills the board. What a game's answer has besides is read in an override. */
  protected readResult({ tr, rd, c, ifs, jpd, held = false, on = false }: SpinAnswer): void {
    const { board } = this;
    board.listResult = boardFromTexts(tr);
    board.resultData = rd;
    board.isHeld = held;
    board.goesOn = on;
    board.isWinJackpot = jpd !== undefined;
    board.jackpotWin = jpd?.win ?? 0;
    board.isFreeSpin = ifs?.free ?? false;
    board.isStartFreeSpin = ifs?.start ?? false;
    board.totalFreeSpin = ifs?.left ?? 0;
    board.currentFreeSpin = ifs?.played ?? 0;
    board.spinWin = c;
    const soFar = held ? board.coinWin + c : c;
    board.coinWin = board.isFreeSpin ? ifs!.won : soFar;
    board.typeWin = board.winClassOf(soFar);
  }

  protected onError(text: string): void {
    this.scene.popupController.showPopupNotify(text);
    this.scene.displayController.onRefused();
  }
}
