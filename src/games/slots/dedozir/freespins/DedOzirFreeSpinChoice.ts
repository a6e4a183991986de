import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { FREE_SPIN_OFFERS, USUAL_OFFER } from '../../../../rules/slots/heroes.ts';
import type { FreeSpinOffer } from '../../../../rules/slots/heroes.ts';
import { keepClear } from '../../../../ui/widgets/keepClear.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { POPUP_CENTRE } from '../../framework/effects/WinPopupBase.ts';
import { makeBackdrop, SHADE_ALPHA } from '../../framework/shade.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { scaled, thereAndBack } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';
import { DedOzirOverlayBase } from '../DedOzirOverlayBase.ts';
import { game } from '../game.ts';
import { titleStyle } from '../textStyles.ts';
import { DedOzirFreeSpinTypeButton } from './DedOzirFreeSpinTypeButton.ts';
import { FreeSpinNotice } from './FreeSpinNotice.ts';

const FADE = { duration: 0.4, ease: 'none' };
/** Half a pulse. */
const PULSE_SECONDS = 0.4;
/** From the tap that closes the last notice to the next automatic spin. */
const SECONDS_AFTER_TAP = 1;

/** The three offers of free spins, the notice of the chosen one, and the notice of their total. */
export class DedOzirFreeSpinChoice extends DedOzirOverlayBase {
  private _state: 'idle' | 'cards' | 'startNotice' | 'endNotice' | 'closing' | 'started' = 'idle';
  private readonly _cards = keepClear(new Container({ label: 'containerButtonChoose' }));
  private _notice!: FreeSpinNotice;
  private _countDown?: Delay;

  get isStartNoticeOver(): boolean {
    return this._state === 'started';
  }

  protected build(): void {
    this._notice = new FreeSpinNotice(() => this.onClickContainerNotify());
    const panel = centredSprite(texture(atlas.background, 'bgFreeSpin'), POPUP_CENTRE.x, POPUP_CENTRE.y);
    this.addChild(makeBackdrop(SHADE_ALPHA, true), panel, this._cards, this._notice);
    this._initButtonChoose();
    // Its pulses grow from the middle of the screen.
    this.pivot.copyFrom(POPUP_CENTRE);
    this.position.copyFrom(POPUP_CENTRE);
    this.visible = false;
  }

  private _initButtonChoose(): void {
    const { _cards: cards } = this;
    FREE_SPIN_OFFERS.forEach((offer, index) => {
      const card = cards.addChild(new DedOzirFreeSpinTypeButton(offer, () => this._choose(offer)));
      card.position.set(index * card.background.width, 65);
    });
    cards.pivot.set(cards.width / 2, cards.height / 2);
    cards.position.set(640, 320);
    const band = cards.addChild(new Sprite({ texture: texture(atlas.freeSpin, 'bgHeaderFreeSpin'), x: 20, y: 5 }));
    cards.addChild(
      centredText(messageText('txtHeaderFreeSpin'), titleStyle(32), band.x + band.width / 2, band.y + band.height / 2),
    );
  }

  /** Makes the cards what the next `show` shows. It also undoes a choice that the server has refused. */
  prepareCards(): void {
    this._countDown?.kill();
    gsap.killTweensOf([this, this._cards, this._notice]);
    this._state = 'cards';
    this._cards.visible = true;
    this._cards.alpha = 1;
    this.visible = this._notice.visible = false;
  }

  close(): void {
    this.prepareCards();
    this._state = 'idle';
  }

  /** Makes the total what the next `show` shows. */
  updateCoinWinInFree(total: number, spins: number): void {
    this._state = 'endNotice';
    this._cards.visible = false;
    this._notice.showTotal(Coin(game().gameBoard.setBetRate(total)), total > 0, spins);
  }

  override show(): void {
    if (this._state === 'idle' || this._state === 'closing' || this._state === 'started') return;
    this.visible = true;
    this._pulse();
  }

  /** Nobody has chosen: the offer with the fewest spins is taken. */
  autoClickButtonChoose(): void {
    this._choose(USUAL_OFFER);
  }

  private _choose({ id, spins }: FreeSpinOffer): void {
    if (this._state !== 'cards') return;
    const { gameBoard, displayController, requestController, soundController } = game();
    soundController.cue('playBet');
    displayController.effectFreeSpin.stopCountTime();
    gameBoard.typeFreeSpin = id;
    gameBoard.totalFreeSpin = spins;
    this.effectShowNotifyNumberFreeChoose(spins);
    requestController.sendChooseFreeSpinType(id);
  }

  effectShowNotifyNumberFreeChoose(spins: number): void {
    this._state = 'startNotice';
    this._countDown = this.countDownTo('TotalAutoOffBigWin', PreLoaderConfig.CountDownTimeFreeSpin, () =>
      this.onClickContainerNotify(),
    );
    this._notice.showStart(spins);
    gsap.fromTo(this._notice, { alpha: 0 }, { alpha: 1, ...FADE });
    gsap.to(this._cards, { alpha: 0, ...FADE, onComplete: () => void (this._cards.visible = false) });
  }

  onClickContainerNotify(): void {
    const isEnd = this._state === 'endNotice';
    if (!isEnd && this._state !== 'startNotice') return;
    const { displayController } = game();
    this._state = 'closing';
    this._countDown?.kill();
    displayController.effectFreeSpin.stopCountTime();
    this._pulse(() => {
      this.visible = false;
      this._state = isEnd ? 'idle' : 'started';
      if (isEnd) displayController.goOn('endFreeSpins', SECONDS_AFTER_TAP - 2 * PULSE_SECONDS);
      else displayController.beginFreeSpinsWhenReady();
    });
  }

  private _pulse(onComplete?: () => void): void {
    gsap.fromTo(this, scaled(1), {
      ...scaled(1.2),
      ...thereAndBack,
      duration: PULSE_SECONDS,
      ease: 'back.out(2)',
      overwrite: true,
      onComplete,
    });
  }
}
