import type { PokerTurn } from '../../net/protocol/miniGames.ts';
import { centred, placeFromCentre } from '../shared/looks.ts';
import { MiniSpriteButton } from '../shared/MiniSpriteButton.ts';
import { MiniWinEffect } from '../shared/MiniWinEffect.ts';
import { SpinPanel } from '../shared/SpinPanel.ts';
import { MiniPokerBackground } from './MiniPokerBackground.ts';
import { MiniPokerBetChooser } from './MiniPokerBetChooser.ts';
import { MiniPokerButtonBar } from './MiniPokerButtonBar.ts';
import type { MiniPokerGame } from './MiniPokerGame.ts';
import { MiniPokerHand } from './MiniPokerHand.ts';
import { MiniPokerSpinButton } from './MiniPokerSpinButton.ts';
import { MiniPokerWinNames } from './MiniPokerWinNames.ts';
import { pokerTexture } from './pokerTexture.ts';

export class MiniPokerWinEffect extends MiniWinEffect {}

/** The poker machine: the cards turn down, the spin is sent, and they turn up with the result. */
export class MiniPokerPanel extends SpinPanel<PokerTurn> {
  readonly compoBackground = new MiniPokerBackground();
  readonly compoButton: MiniPokerButtonBar;
  readonly compoSpin = new MiniPokerSpinButton((text) => this.compoBackground.updateTextWaiting(text));
  readonly compoBet = new MiniPokerBetChooser();
  readonly compoCard = new MiniPokerHand();
  readonly effectCoinWin = new MiniPokerWinEffect();

  private readonly _btnClose = new MiniSpriteButton(pokerTexture('btnClose'), 'miniPokerClose');

  constructor(protected readonly game: MiniPokerGame) {
    super();
    const { compoBackground, compoSpin, compoBet, compoCard } = this;
    this.compoButton = new MiniPokerButtonBar(game);
    game.layerComponent.addChild(compoBackground, this.compoButton, compoSpin, compoBet, compoCard, this._btnClose);
    game.layerEffect.addChild(this.effectCoinWin, this.compoWarning);
    compoSpin.onSpin.add(() => this.sendSpin());
    compoBet.onChange.add(() => compoBackground.updateJackpot(this.valueBet));
    compoCard.onAllHidden.add(() => this._requestSpin());
    compoCard.onAllShown.add((turn) => this._onCardsShown(turn));
    this._btnClose.pointerTap(() => this.game.hide());
    compoSpin.offAutoSpin();
    this._layOutDefault();
  }

  get controls(): MiniPokerSpinButton {
    return this.compoSpin;
  }

  get isAutoSpin(): boolean {
    return this.compoSpin.isAuto;
  }

  disableAllButton(isDisabled: boolean): void {
    this.compoSpin.disableSpin(isDisabled);
    this.compoBet.disableAllButton(isDisabled);
  }

  /** The cards may still be turning down; an automatic spin then starts anew afterwards. */
  override cover(isCovered: boolean): void {
    super.cover(isCovered);
    if (!isCovered || this.state !== 'starting') return;
    this.reset();
    if (this.isAutoSpin) this.compoSpin.startAutoSpin(0);
  }

  override forgetPlayer(): void {
    super.forgetPlayer();
    this.compoCard.abort();
    this.compoBackground.updateNote('');
  }

  updateSkinOmbrel(): void {
    this.compoBackground.updateSkinOmbrel();
    this.compoSpin.updateSkinOmbrel();
    const { width, height } = this.compoBackground.size;
    placeFromCentre(this.compoButton, width / 2 - 60, -112);
    placeFromCentre(this.compoSpin, 50, 125);
    // Level with the buttons beside it.
    placeFromCentre(this.compoBet, -width / 4 - this.compoBet.width / 2 + 50, 125);
    placeFromCentre(this.compoCard, -40, 10);
    placeFromCentre(this._btnClose, width / 2 - 10, -height / 2 + 90);
    placeFromCentre(this.compoWarning);
    placeFromCentre(this.effectCoinWin, -80, 0);
    placeFromCentre(this.game.layerEffect.addChildAt(centred(pokerTexture('icon')), 0), 210, -15);
  }

  protected startSpin(): void {
    this.compoCard.hideCard();
    this.compoBackground.updateNote('');
    this.compoBackground.updateTextWaiting('');
  }

  protected playResult(turn: PokerTurn): void {
    this.compoCard.showCard(turn);
  }

  protected abortSpin(): void {
    if (this.state !== 'idle') this.compoCard.abort();
  }

  private _requestSpin(): void {
    if (this.isUnwanted) return this.reset();
    this.awaitResult();
    this.game.requestManager.sendSpin(this.valueBet);
  }

  private _onCardsShown({ dataResult, coinWin }: PokerTurn): void {
    if (dataResult) this.compoBackground.updateNote(MiniPokerWinNames.getTextTypeWin(dataResult.winId));
    if (this.isAutoSpin) this.compoSpin.startAutoSpin(coinWin);
    this.finishSpin(coinWin);
  }

  private _layOutDefault(): void {
    const { width, height } = this.compoBackground.size;
    placeFromCentre(this.compoBackground);
    placeFromCentre(this.compoButton, width / 2 - 35, -125);
    placeFromCentre(this.compoSpin, 50, 80);
    placeFromCentre(this.compoBet, -width / 4 + 35 - this.compoBet.width / 2, 109);
    placeFromCentre(this.compoCard, 0, -40);
    placeFromCentre(this._btnClose, width / 2, -height / 2 + 25);
    placeFromCentre(this.compoWarning, 0, -118);
    placeFromCentre(this.effectCoinWin);
  }
}
