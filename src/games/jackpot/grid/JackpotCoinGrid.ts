import { gsap } from 'gsap';
import type { Container, PointData } from 'pixi.js';
import { messageText } from '../../../core/texts.ts';
import { COIN_COUNT, JACKPOT_SUCCESS } from '../../../net/protocol/jackpot.ts';
import type { TierName } from '../../../net/protocol/jackpot.ts';
import { SkeletonView } from '../../../net/resources/SkeletonView.ts';
import { ClientWebHelper } from '../../../portal/ClientWebHelper.ts';
import { MultiStyleText } from '../../../ui/extensions/MultiStyleText.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { addCompo } from '../../shared/sceneParts.ts';
import { JackpotCompo } from '../JackpotCompo.ts';
import { idOfTier, tierOfItem } from '../tiers.ts';
import { Box, FaceDownCoin } from './items.ts';
import { JackpotEffectWin } from './JackpotEffectWin.ts';
import { LoseBanner } from './LoseBanner.ts';

const GATHERING_POINT = { x: 300, y: 250 };
const COIN_FLIGHT = { duration: 0.4, stagger: 0.1, ease: 'back.out(1.2)' };

const SECONDS = { titleFade: 0.5, grow: 0.25, boxFade: 1.2, beforeWinArt: 2.5, beforeLoss: 2 };

/** The twelve coins: it takes the player's picks, turns the coins and shows how the draw ends. */
export class JackpotCoinGrid extends JackpotCompo {
  /** The skins and the animations of the tier coins' skeleton. */
  static readonly TYPE_COIN = { Grand: 'ItemGrand', Major: 'ItemMajor', Minor: 'ItemMinor', Mini: 'ItemMini' };
  static readonly ANIMATION_STRONG = 'strong';
  static readonly ANIMATION_WEAK = 'weak';
  static readonly ANIMATION_IDLE = 'idle';

  override label = 'compoMain';
  /** The face-down coins by index. One that has been turned stays in the list, destroyed. */
  listItem: FaceDownCoin[] = [];
  /** What lay under the player's picks. */
  readonly listItemUserChoose: Container[] = [];
  isShowPopupConfirm = true;
  staggerPlayed = false;
  isUpdateEmail = true;
  titleText!: MultiStyleText;
  effectItem!: JackpotEffectWin;

  private _loseBanner!: LoseBanner;
  /** Indexes that the server has opened. */
  private readonly _opened = new Set<number>();
  /** Indexes whose request is unanswered, the oldest first. */
  private _asked: number[] = [];
  /** The steps of a resumed draw, which wait for the start animation. */
  private _held?: (() => void)[] = [];

  get hasPicks(): boolean {
    return this._opened.size > 0;
  }

  get picksLeft(): number {
    return this.scene.gameBoard.maxChooseItem - this._opened.size;
  }

  private get _tier(): TierName | undefined {
    return this.scene.componentController.header.currentJackpot?.tier;
  }

  protected build(): void {
    const base = { fontFamily: fontName('fontColossalis'), fontSize: 22 };
    const styles = {
      default: { ...base, fill: 0xffffff },
      hl: { ...base, fill: 0xffd23a, fontWeight: 'bold' },
    } as const;
    this.titleText = this.addChild(new MultiStyleText(messageText('MainTitleJackpot'), styles));
    this.titleText.anchor.set(0.5);
    this.titleText.position.set(290, -65);
    this.listItem = Array.from({ length: COIN_COUNT }, (_, index) => this.addChild(new FaceDownCoin(index)));
    for (const coin of this.listItem) coin.mouseclick = () => this._onCoinTap(coin);
    this.effectItem = addCompo(this.scene.layerEffect, new JackpotEffectWin(this.scene));
    this._loseBanner = this.scene.layerEffect.addChild(new LoseBanner());
    this.disableFocus(false);
  }

  /** False makes the coins ignore taps. */
  disableFocus(takesTaps = false): void {
    this.interactiveChildren = takesTaps;
  }

  /** Gathers the coins and spreads them again. Returns the length in seconds. */
  playStartGame(onEnd?: () => void): number {
    this.staggerPlayed = true;
    const home = { x: (index: number) => this.listItem[index]!.oriX, y: (index: number) => this.listItem[index]!.oriY };
    const timeline = gsap
      .timeline({ onComplete: () => this._onStarted(onEnd) })
      .to(this.listItem, { ...GATHERING_POINT, rotation: -Math.PI, ...COIN_FLIGHT })
      .to(this.listItem, { ...home, rotation: 0, ...COIN_FLIGHT });
    return this.keep(timeline).duration();
  }

  /** The id of the tier whose coin has this item value. */
  getIdItemValue(value: number): number | undefined {
    const tier = tierOfItem(value);
    return tier && idOfTier(tier);
  }

  /** A coin of the chosen tier: "strong" when the player found it, "idle" when it is revealed at the end. */
  returnItem(tier: TierName, animation: string = JackpotCoinGrid.ANIMATION_STRONG): SkeletonView {
    const coin = new SkeletonView('AtlasItemResultBones');
    coin.label = `tierCoin_${animation}`;
    coin.setSkin(JackpotCoinGrid.TYPE_COIN[tier]);
    coin.play(animation, { loop: true });
    return coin;
  }

  sendSelectItem(ticket: number, index: number): void {
    const { md5MC, header } = this.scene.componentController;
    this._asked.push(index);
    md5MC.sendSelectItem(ticket, index, header.confirmedId);
  }

  /** Lets a coin be tapped again after its request was refused or lost. */
  releaseCoin(index: number): void {
    this._asked = this._asked.filter((asked) => asked !== index);
  }

  releaseOldestCoin(): void {
    this._asked.shift();
  }

  /** No answer will come any more. What was asked for and isn't open is asked for again if `isSameDraw`. */
  settleCoins(isSameDraw: boolean): void {
    for (const index of this._asked.splice(0)) {
      if (isSameDraw && !this._opened.has(index)) this.sendSelectItem(this.scene.gameBoard.ticketID, index);
    }
  }

  /** The server has opened a coin. One that is open already stays as it is. */
  handleItemClick(index: number, value: number): void {
    const coin = this.listItem[index];
    if (!coin || this._opened.has(index)) return;
    this.releaseCoin(index);
    this._opened.add(index);
    this.isShowPopupConfirm = false;
    this._whenStarted(() => this._turnPick(coin, value));
  }

  handleEnd(isWin: boolean): void {
    this._whenStarted(() => {
      this.disableFocus(false);
      this.scene.componentController.header.updateTextTurnChoose();
      if (isWin) this.handleUserWin();
      else this.after(SECONDS.beforeLoss, () => this.handleUserLose());
    });
  }

  handleUserWin(): void {
    const tier = this._tier;
    this.scene.soundController.playJackpotHit();
    for (const box of this.listItemUserChoose.filter((item) => item instanceof Box)) {
      gsap.to(box, { alpha: 0, duration: SECONDS.boxFade, onComplete: () => (box.visible = false) });
    }
    if (!tier) return;
    this.after(SECONDS.beforeWinArt, () => {
      this.effectItem.showItemWin(tier);
      this.effectItem.showCoinWin();
      this.scene.soundController[`playWin${tier}`]();
    });
  }

  handleUserLose(): void {
    this.scene.soundController.playLose();
    this._loseBanner.play(() => this._showItemResult());
  }

  /** Reads from the profile whether its bonus has been received. No draw depends on it. */
  _checkUpdateEmail(): void {
    this._askProfileBonus((isReceived) => (this.isUpdateEmail = isReceived));
  }

  _webCallUpdateEmailSuccessful(): void {
    this._askProfileBonus((isReceived) => (this.isUpdateEmail ||= isReceived));
  }

  private _askProfileBonus(onAnswer: (isReceived: boolean) => void): void {
    ClientWebHelper.getProfile(({ Code, Data }) => {
      if (Code === JACKPOT_SUCCESS) onAnswer(Data?.IsReceiveBonusUpdateProfile === true);
    });
  }

  private _onStarted(onEnd?: () => void): void {
    this.disableFocus(true);
    gsap.to(this.titleText, { alpha: 0, duration: SECONDS.titleFade });
    if (!this.hasPicks) this.scene.componentController.header.compoHowToPlay?.show();
    onEnd?.();
    const held = this._held ?? [];
    this._held = undefined;
    for (const step of held) step();
  }

  private _whenStarted(step: () => void): void {
    if (this._held) this._held.push(step);
    else step();
  }

  private _onCoinTap(coin: FaceDownCoin): void {
    const { gameBoard, popupController } = this.scene;
    if (gameBoard.numJackpot === 0) return popupController.showNoTicket();
    if (!this._canPick(coin)) return;
    if (!this.isShowPopupConfirm) return this._onAgreeItemSelected(coin);
    const tier = this._tier;
    // The tier can change under the open question when a lost connection comes back.
    popupController.showPopupNotifyWithBtnAgreeAndDisagree(messageText(`SelectedItemConfirm.item${tier}`), () => {
      if (this._tier === tier && this._canPick(coin)) this._onAgreeItemSelected(coin);
    });
  }

  private _canPick({ index }: FaceDownCoin): boolean {
    const { gameBoard, componentController } = this.scene;
    const isFree = !this._opened.has(index) && !this._asked.includes(index);
    return isFree && this._asked.length < this.picksLeft && !gameBoard.isEnded && !componentController.header.isWaiting;
  }

  private _onAgreeItemSelected(coin: FaceDownCoin): void {
    this.isShowPopupConfirm = false;
    this.scene.soundController.playCoinPick();
    this.sendSelectItem(this.scene.gameBoard.ticketID, coin.index);
  }

  private _turnPick(coin: FaceDownCoin, value: number): void {
    const { header } = this.scene.componentController;
    header.disableFocus(false);
    header.compoHowToPlay?.hideHints();
    header.updateTextTurnChoose();
    if (this.picksLeft <= 0) this.disableFocus(false);
    const tier = this._chosenTierOf(value);
    const item = tier ? this.returnItem(tier) : new Box(true);
    this.listItemUserChoose.push(item);
    this._flip(coin, item, () => tier && header.updateGem(idOfTier(tier)));
  }

  private _showItemResult(): void {
    for (const coin of this.listItem.filter(({ index }) => !this._opened.has(index))) {
      const tier = this._chosenTierOf(this.scene.gameBoard.arrayResult[coin.index]);
      this._flip(coin, tier ? this.returnItem(tier, JackpotCoinGrid.ANIMATION_IDLE) : new Box(false));
    }
  }

  /** The chosen tier when the item is one of its coins. */
  private _chosenTierOf(value: number | undefined): TierName | undefined {
    return tierOfItem(value) === this._tier ? this._tier : undefined;
  }

  /** Replaces the coin by the flip animation, out of which the item then grows. */
  private _flip(coin: FaceDownCoin, item: Container, onGrown?: () => void): void {
    const place: PointData = { x: coin.oriX, y: coin.oriY };
    coin.destroy();
    this.addChild(item).position.copyFrom(place);
    item.scale.x = 0;
    // Its light reaches over the neighbours, which must still take taps.
    item.eventMode = 'none';
    this.effectItem.showItemWithPosition(this.x + place.x, this.y + place.y, () => {
      gsap.to(item.scale, { x: 1, duration: SECONDS.grow, onComplete: onGrown });
      if (item instanceof Box && this.listItemUserChoose.includes(item)) {
        gsap.fromTo(item.itemMain, { alpha: 0 }, { alpha: 1, duration: 0.3, delay: 0.2 });
      }
    });
  }
}
