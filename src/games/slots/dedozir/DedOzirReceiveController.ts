import { dedOzirWire } from '../../../net/protocol/dedOzir.ts';
import type { DedOzirAnswers, DedOzirSpin, DedOzirState, GiftAnswer } from '../../../net/protocol/dedOzir.ts';
import { boardFromTexts } from '../../../rules/slots/board.ts';
import { SlotReceiveBase } from '../framework/SlotReceiveBase.ts';
import type { Handlers } from '../framework/SlotReceiveBase.ts';
import type { DedOzirGameBoard } from './DedOzirGameBoard.ts';
import { game } from './game.ts';

export class DedOzirReceiveController extends SlotReceiveBase<DedOzirAnswers, DedOzirGameBoard> {
  protected override readonly wire = dedOzirWire;

  protected override get handlers(): Handlers<DedOzirAnswers> {
    return {
      ...super.handlers,
      CHOOSE_FREESPIN_TYPE: (choice) => this._onChoice(choice),
      CHOOSE_MINIGAME_TYPE: (gift) => this._onGift(gift),
    };
  }

  protected override readResult(answer: DedOzirSpin): void {
    super.readResult(answer);
    this.board.listResultOriginal = boardFromTexts(answer.tro.length > 0 ? answer.tro : answer.tr);
  }

  protected override restore(state: DedOzirState): void {
    const { board } = this;
    const { ifs, fst } = state;
    if (fst) board.typeFreeSpin = fst;
    const isKnown = fst > 0 || (ifs?.played ?? 0) > 0;
    // A choice holds also where the server doesn't repeat it.
    const isChosen = isKnown || board.totalFreeSpin > 0;
    if (ifs && !isKnown && isChosen && board.isStartFreeSpin) {
      // The choice may never have reached the server. Not every server confirms it, so nothing waits for that.
      ifs.left = board.totalFreeSpin;
      game().requestController.sendChooseFreeSpinType(board.typeFreeSpin);
      game().requestController.stopWaiting();
    }
    super.restore(isChosen ? state : { ...state, ifs: undefined });
    if (!ifs) game().componentController.compoBet.itemBetCoin.setDefaultValueBet();
    else if (isChosen) game().soundController.startMusic();
    else {
      // The cards open again.
      board.restoreBet(ifs);
      board.totalFreeSpin = ifs.left;
      board.isStartFreeSpin = true;
    }
  }

  protected override repeatRequest({ ifs }: DedOzirState): void {
    const { displayController } = game();
    if (!ifs && displayController.step === 'startFreeSpins') displayController.closeChoice();
    else this.askAgain();
  }

  /** The gift game needs no start, so a pick is repeated like any other request. */
  protected override askAgain(): void {
    game().requestController.repeat();
  }

  private _onChoice({ fst, left }: DedOzirAnswers['CHOOSE_FREESPIN_TYPE']): void {
    const { board } = this;
    if (fst) board.typeFreeSpin = fst;
    if (left) board.totalFreeSpin = left;
    board.isStartFreeSpin = false;
    game().displayController.beginFreeSpinsWhenReady();
  }

  private _onGift({ end, bonus }: GiftAnswer): void {
    const { componentController, displayController } = game();
    const emptied = bonus ?? { migp: 0, migpmx: this.board.bonusMaxPoint, micoin: 0 };
    this.readMeter(emptied);
    displayController.updateBonusInfo(emptied.migp, emptied.migpmx, emptied.micoin);
    componentController.compoMiniGame.showEffectWin(end.wcoin, end.rd);
  }
}
