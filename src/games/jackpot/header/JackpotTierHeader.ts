import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { GameId } from '../../../net/protocol/gameIds.ts';
import { tierNames } from '../../../net/protocol/jackpot.ts';
import type { TierName } from '../../../net/protocol/jackpot.ts';
import { addCompo } from '../../shared/sceneParts.ts';
import { JackpotCompo } from '../JackpotCompo.ts';
import { highestFirst } from '../tiers.ts';
import { JackpotHowToPlayGuide } from './JackpotHowToPlayGuide.ts';
import { TierNotice } from './TierNotice.ts';
import { TierPlate } from './TierPlate.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    isShowHowToPlay?: boolean;
  }
}

/** Seconds from the first confirmed tier to the coins' start animation. */
const START_DELAY = 2;
const OPEN = { Enable: true, Level: '0' };
const NO_LOCKS = { Mini: OPEN, Minor: OPEN, Major: OPEN, Grand: OPEN, GameId: GameId.JACKPOT };

/** The four tier plates and the notice above the coins. It runs the choice of the tier. */
export class JackpotTierHeader extends JackpotCompo {
  static readonly PLACE = { x: 30, y: 0 };

  override label = 'header';
  /** The plate that is marked as chosen. */
  currentJackpot?: TierPlate;
  /** The tier that the server has confirmed last, or 0. The first one is marked only after the start animation. */
  confirmedId = 0;
  /** A choice has been sent and not yet answered. */
  isWaiting = false;
  compoHowToPlay?: JackpotHowToPlayGuide;

  private _plates: TierPlate[] = [];
  private _notice!: TierNotice;
  private _asked?: TierPlate;
  /** What to choose without a tap: at the start Mini, later the last choice if its answer was lost. */
  private _due?: TierPlate;

  protected build(): void {
    if (PreLoaderConfig.isShowHowToPlay)
      this.compoHowToPlay = addCompo(this, new JackpotHowToPlayGuide(JackpotTierHeader.PLACE.x));
    this._notice = this.addChild(new TierNotice());
    this._plates = highestFirst.map((tier) => this.addChild(new TierPlate(tier)));
    for (const plate of this._plates) plate.mouseclick = () => this.onChooseJackpot(plate);
    this._due = this._plates.find(({ tier }) => tier === 'Mini');
    this.disableFocus(false);
  }

  /** False makes the plates and the guide ignore taps. */
  disableFocus(takesTaps = false): void {
    this.interactiveChildren = takesTaps;
  }

  onChooseJackpot(plate: TierPlate): void {
    const { gameBoard, popupController, soundController } = this.scene;
    if (gameBoard.numJackpot === 0) return popupController.showNoTicket();
    if (plate === this.currentJackpot) return this.compoHowToPlay?.showClickResultItem();
    this._ask(plate);
    soundController.playClickJackpot();
    this.compoHowToPlay?.showClickResultItem();
  }

  /** The server has confirmed a tier. */
  handleSelectJackpot(id: number): void {
    const isFirst = this.confirmedId === 0;
    this.confirmedId = id;
    this.isWaiting = false;
    this._due = undefined;
    if (this.currentJackpot) return this.setActiveJackpot(id);
    if (!isFirst) return;
    this.disableFocus(false);
    const { compoMain } = this.scene.componentController;
    this.after(START_DELAY, () => compoMain.playStartGame(() => this.setActiveJackpot(this.confirmedId)));
  }

  /** After a refused or lost choice the former tier stays, and the player may choose again. */
  reopen(): void {
    this.isWaiting = false;
    const isStarting = this.confirmedId !== 0 && !this.currentJackpot;
    if (!isStarting) for (const plate of this._plates) plate.isChosen = plate === this.currentJackpot;
    this.disableFocus(!isStarting && !this.scene.componentController.compoMain.hasPicks);
  }

  /** No answer will come. The server may have taken the choice, so it is made again. */
  forgetRequest(): void {
    if (!this.isWaiting) return;
    this.reopen();
    if (!this.scene.componentController.compoMain.hasPicks) this._due = this._asked;
  }

  setActiveJackpot(id: number): void {
    this.currentJackpot = this._plates.find((plate) => plate.id === id);
    this.reopen();
    if (this.currentJackpot) this._notice.showTier(this.currentJackpot.tier, () => this.updateTextTurnChoose());
  }

  handleUpdateCoin(): void {
    const { coinInJackpot } = this.scene.gameBoard;
    for (const plate of this._plates) plate.showPot(coinInJackpot[tierNames.indexOf(plate.tier)]!);
    this.setEnableJackpotByVip();
  }

  setEnableJackpotByVip(): void {
    const locks = (AppInfo.dataLockJackpot ??= NO_LOCKS);
    const isOpen = (tier: TierName): boolean => locks[tier]?.Enable ?? true;
    for (const plate of this._plates) plate.checkLock(!isOpen(plate.tier), locks[plate.tier]?.Level);
    if (!this._due || !this._hasTicket) return;
    if (isOpen(this._due.tier)) this._ask(this._due);
    else this.reopen();
  }

  updateTextTurnChoose(): void {
    this._notice.showPicks(this.scene.gameBoard.isEnded ? 0 : this.scene.componentController.compoMain.picksLeft);
  }

  updateGem(id: number): void {
    if (id === this.currentJackpot?.id) this.currentJackpot.addGem();
  }

  /** The game socket sends no ticket id. */
  private get _hasTicket(): boolean {
    const { numJackpot = 0, ticketID } = this.scene.gameBoard;
    return numJackpot > 0 && (ticketID > 0 || PreLoaderConfig.isUseGameServer === true);
  }

  private _ask(plate: TierPlate): void {
    const { componentController, gameBoard } = this.scene;
    this._asked = plate;
    this._due = undefined;
    this.isWaiting = true;
    this.disableFocus(false);
    if (!this.currentJackpot) plate.isChosen = true;
    componentController.md5MC.sendJackpotType(gameBoard.ticketID, plate.id);
  }
}
