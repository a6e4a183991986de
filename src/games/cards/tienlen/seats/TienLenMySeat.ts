import type { PointData } from 'pixi.js';
import { stringText } from '../../../../core/texts.ts';
import { TienLenMyHand } from '../cards/TienLenMyHand.ts';
import { TienLenLevelUpBadge } from '../effects/TienLenLevelUpBadge.ts';
import type { Delay } from '../../../shared/GameCompo.ts';
import { myUserId, root, table } from '../game.ts';
import { ownText } from '../texts.ts';
import { at, centredRow } from '../widgets/pieces.ts';
import { Situation } from './places.ts';
import { TienLenSeat } from './TienLenSeat.ts';
import { TURN_BUTTONS, TurnButton } from './TurnButton.ts';

/** Seconds after which the player may move again if the server hasn't answered the last move. */
const LONGEST_ANSWER = 6;

/** Further right, play and pass would cover the other two buttons. */
const RIGHTMOST_PLAY = 650;

/** The player's own seat: the hand, and the buttons of a turn. */
export class TienLenMySeat extends TienLenSeat {
  declare readonly compoBoxCard: TienLenMyHand;

  readonly btnPass = new TurnButton(TURN_BUTTONS.pass, stringText('lblBtnBoQua'), () => this._pass());
  readonly btnPlay = new TurnButton(TURN_BUTTONS.play, ownText('lblBtnPlay'), () => this._play());
  readonly btnHint = new TurnButton(TURN_BUTTONS.hint, ownText('lblBtnHint'), () => this._hint());
  readonly btnDeselect = new TurnButton(TURN_BUTTONS.deselect, ownText('lblBtnDeselect'), () => this._deselect());
  readonly stackButtonPlayAndPass = this.addChild(at(0, -110, centredRow(20)));
  readonly stackButtonHintAndDeselect = this.addChild(at(900, -120, centredRow(20)));

  /** The card that this hand's first play must contain. */
  private _cardGoFirst?: number;
  /** A move without an answer yet, and the cards for which it was meant. */
  private _move?: { send: () => void; cards: string };
  private _answer?: Delay;
  private _compoLevelUp?: TienLenLevelUpBadge;

  constructor() {
    super();
    this.isMe = true;
    this.compoBoxCard.onCardAffected = () => this._onCardAffected();
    this.compoInfo.highlightName();
    this.addClickShowThrown(() => table().componentController.getEmoticon().show());
    this.stackButtonPlayAndPass.ignoreInvisible = true;
    this.stackButtonPlayAndPass.addChild(this.btnPass, this.btnPlay);
    this.stackButtonHintAndDeselect.addChild(this.btnHint, this.btnDeselect);
    this.resetState();
    this.hideButtons();
  }

  protected override createBoxCard(): TienLenMyHand {
    return new TienLenMyHand();
  }

  enabledBoxCard(enabled: boolean): void {
    this.compoBoxCard.interactiveChildren = enabled;
  }

  setGoFirst(isGoFirst: boolean, card: number): void {
    this._cardGoFirst = isGoFirst ? card : undefined;
  }

  /** A player who leads may play anything and can't pass; one who follows must beat the last play. */
  override setMyTurn(isMyTurn: boolean, isEndRound: boolean): void {
    super.setMyTurn(isMyTurn, isEndRound);
    if (!isMyTurn) return this.hideButtons();
    const hand = this.compoBoxCard;
    this.showButtons();
    table().componentController.compoHistory.hide();
    if (isEndRound) {
      hand.clearRules();
      hand.applyAIRules();
    } else {
      hand.applyRules(table().gameInfo.userDownCards.listIdCardsDown);
    }
    this.btnHint.enabled = hand.rules.hasCardsAvailable();
    this.btnPass.visible = !isEndRound;
    const move = this._move;
    this.acceptMove(true);
    this._followSelection();
    // It is the same turn again on a new connection: the move was lost with the old one.
    if (move?.cards === this._cards()) this._send(move.send);
  }

  /** Between a move and its answer, a second tap would count for a trick that the player hasn't seen yet. */
  acceptMove(accepts: boolean): void {
    this.btnPass.enabled = this.btnPlay.enabled = accepts;
    this._move = undefined;
    this._answer?.kill();
  }

  showButtons(): void {
    const hand = this.compoBoxCard;
    this.stackButtonPlayAndPass.x = hand.x + hand.width / 2 - 60;
    this.stackButtonPlayAndPass.visible = this.stackButtonHintAndDeselect.visible = true;
  }

  hideButtons(): void {
    this.stackButtonPlayAndPass.visible = this.stackButtonHintAndDeselect.visible = false;
  }

  /** My own pass shows no label. */
  override passTurn(): void {
    this.compoBoxCard.clearRules();
  }

  /** My own result shows in the middle of the table. */
  override showRank(): void {}

  /** `onDone` gets the seat's position on the stage. */
  levelUp(level: number, onDone: (from: PointData) => void): void {
    this.addChild((this._compoLevelUp ??= new TienLenLevelUpBadge())).show(level, onDone);
  }

  override clear(): void {
    super.clear();
    this.setMyTurn(false, false);
    this.enabledBoxCard(true);
    this._cardGoFirst = undefined;
  }

  override reset(): void {
    super.reset();
    this._compoLevelUp?.clear();
  }

  override resetState(): void {
    super.resetState();
    this.userId = myUserId();
    this.setSituation(Situation.MINE);
    this.setPositionBySituation();
  }

  private _pass(): void {
    this._send(() => root().requestController.pass());
  }

  private _send(send: () => void): void {
    this.acceptMove(false);
    this._move = { send, cards: this._cards() };
    this._answer = this.after(LONGEST_ANSWER, () => (this.btnPass.enabled = this.btnPlay.enabled = true));
    send();
  }

  /** My hand, and what it must beat. */
  private _cards(): string {
    const toBeat = this.btnPass.visible ? table().gameInfo.userDownCards.listIdCardsDown : [];
    return [this.compoBoxCard.listIdCards, toBeat].map((cards) => cards.toSorted((a, b) => a - b).join()).join(' ');
  }

  /** The server judges the shape of the selection. */
  private _play(): void {
    const cards = this.compoBoxCard.getIdCardsSelected();
    if (this._cardGoFirst !== undefined && !cards.includes(this._cardGoFirst)) {
      this.showChatText(stringText('txtPlayFirst'));
      return;
    }
    this._send(() => root().requestController.downCard(cards));
  }

  private _hint(): void {
    this.compoBoxCard.setCardsHint();
    this._onCardAffected();
  }

  private _deselect(): void {
    this.compoBoxCard.setCardsDeselectAll();
    this._onCardAffected();
  }

  /** Play and pass move over the middle of the selection. */
  private _onCardAffected(): void {
    const hand = this.compoBoxCard;
    const places = hand.getCardsSelected().map(({ x }) => hand.x + x);
    if (places.length > 0) {
      this.stackButtonPlayAndPass.x = Math.min((Math.min(...places) + Math.max(...places)) / 2, RIGHTMOST_PLAY);
    }
    this._followSelection();
  }

  private _followSelection(): void {
    const hasSelection = this.compoBoxCard.hasCardSelected();
    this.btnPlay.visible = this.btnDeselect.visible = hasSelection;
    // The first-play notice stands where the play button appears.
    if (hasSelection) table().displayController.hideFirstPlay();
    this.stackButtonPlayAndPass.updatePositionChild();
  }
}
