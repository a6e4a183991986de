import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import { hasNetwork } from '../../../core/utilities/whenOnline.ts';
import { LuckySpinApiKeys as Key, LuckySpinItemType } from '../../../net/protocol/luckySpin.ts';
import type { SpinItem, SpinResult } from '../../../net/protocol/luckySpin.ts';
import type { ReplyOf } from '../../../net/protocol/webApi.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import type { ApiReply } from '../../../portal/web/callApi.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import type { Delay } from '../../shared/GameCompo.ts';
import { centredText } from '../../shared/sceneParts.ts';
import { LuckySpinCompo } from '../LuckySpinCompo.ts';
import type { LuckySpinWheelItem } from './LuckySpinWheelItem.ts';
import { SpinButton } from './SpinButton.ts';
import { WheelDisc } from './WheelDisc.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The choice mode: the player bets on a slot of the wheel, and only a hit wins. */
    isEnableBetting?: boolean;
    /** Seconds from the spin's reply to its sound, and from the stop to the win. */
    DelayPlayVongQuay: number;
    DelayShowEffectWin: number;
    TimeToShowEffectLose: number;
    /** The next match is asked for after this many seconds and one more. */
    CountDownStartNewMatch: number;
  }
}

/** Seconds after a spin's reply until the panel shows the balance, which would give the result away. */
const COIN_UPDATE_DELAY = 11;
/** For the list of prizes, and for turns that a lost answer may have changed. */
const RETRY = { seconds: 5, tries: 3 };

/** The prize wheel: the choice, one spin for each match, its result and the wait for the next match. */
export class CompoVongQuay extends LuckySpinCompo {
  override label = 'compoVongQuay';
  listResultItems: SpinItem[] = [];
  itemUserChoice?: number;
  /** No match is open: a press asks for one, and the wheel turns as soon as it is there. */
  isClickNoWait = false;
  /** From the press until the wheel has stopped. The portal's lists tell the result already. */
  isSpinning = false;
  btnQuay!: SpinButton;
  effectLose!: Sprite;

  private _disc!: WheelDisc;
  private _areControlsOn = false;
  private _areItemsComing = false;
  private _matchFailures = 0;
  private _countDown?: Delay;
  private _coinUpdate?: Delay;

  get listItems(): LuckySpinWheelItem[] {
    return this._disc.listItems;
  }

  protected build(): void {
    this.position.set(AppInfo.appRealWidth / 2, AppInfo.appRealHeight / 2 + 50);
    this._disc = this.addChild(new WheelDisc(() => this.scene.soundController.playCachCach()));
    this.btnQuay = this.addChild(new SpinButton());
    this.btnQuay.mousedown = () => this.onClickQuay();
    this.effectLose = this.addChild(loseBanner());
    this._askForItems(RETRY.tries);
  }

  updateSkinOmbrel(): void {
    this.btnQuay.useSkin('ombrel');
    this._disc.addChildAt(this._disc.spinContainer, 0);
  }

  parseBuildListItemSpin(reply: ApiReply<ReplyOf<'GetListSpinItem'>>): void {
    const records = reply[Key.API_DATA]?.[Key.API_LIST_SPIN_ITEMS];
    if (!records?.length) {
      if (reply.Message) this.scene.popupController.showPopupNotify(reply.Message);
      else console.warn('lucky spin: dropped a broken list of prizes', reply);
      return;
    }
    this.listResultItems = records;
    this.getMinValueCoin();
    this.initItemByList();
  }

  /** The smallest value of all prizes, whatever their type, provided that one of them is coins. */
  getMinValueCoin(): void {
    if (this.getIndexFirstCoin() < 0) return;
    this.scene.gameBoard.minValueCoin = Math.min(
      ...this.listResultItems.flatMap((record) => record[Key.API_LIST_ITEMS_VALUE] ?? []),
    );
  }

  getIndexFirstCoin(): number {
    return this.listResultItems.findIndex((record) => record[Key.API_LIST_ITEMS_TYPE] === LuckySpinItemType.COIN);
  }

  initItemByList(): void {
    this._disc.initItemByList(this.listResultItems, this.scene.gameBoard.minValueCoin);
    for (const item of PreLoaderConfig.isEnableBetting ? this.listItems : []) {
      item.buttonMode = true;
      item.mousedown = () => this.onChoiceItem(item.id);
      item.mouseover = () =>
        this.getItemByID(item.id)?.setLook(item.id === this.itemUserChoice ? 'chosenHovered' : 'hovered');
      item.mouseout = () => this.getItemByID(item.id)?.setLook(item.id === this.itemUserChoice ? 'chosen' : 'normal');
    }
  }

  getItemByID(id: number | undefined): LuckySpinWheelItem | undefined {
    return this.listItems.find((item) => String(item.id) === String(id));
  }

  onChoiceItem(id: number): void {
    this.clearItemsChoice();
    this.itemUserChoice = id;
    this.reChoiceCurrentItem();
  }

  reChoiceCurrentItem(): void {
    const item = this.getItemByID(this.itemUserChoice);
    if (item) this._disc.spinContainer.addChild(item).setLook('chosen');
  }

  clearItemsChoice(): void {
    for (const item of this.listItems) item.setLook('normal');
    this.itemUserChoice = undefined;
  }

  /** The spin button also waits for the slots. While it is off, the panel keeps its balance. */
  changeStageOfButtonInCompoVongQuay(isOn: boolean): void {
    this._areControlsOn = isOn;
    this.btnQuay.enabled = isOn && !this._areItemsComing;
    if (this.btnQuay.enabled) this.scene.displayController.updateUserCoin();
    for (const item of this.listItems) item.interactive = isOn;
  }

  onClickQuay(): void {
    if (!this.btnQuay.enabled) return;
    if (this.listItems.length === 0) this._askForItems(RETRY.tries);
    else if (PreLoaderConfig.isEnableBetting && this.itemUserChoice === undefined) this._notify('NotifyNotChoiceItem');
    // Without turns too: a top-up may have brought some, or a purchase whose reply was lost.
    else if (this.isClickNoWait || this.scene.remainSpinCount <= 0) this._askForMatch(true);
    else this.onClickQuayNoWait();
  }

  /** Spins in the open match. */
  onClickQuayNoWait(): void {
    const { gameBoard, popupController, remainSpinCount, matchID, service } = this.scene;
    this.getItemByID(gameBoard.winItemID)?.setLook('normal');
    this.reChoiceCurrentItem();
    if (remainSpinCount <= 0) return popupController.showNoTurns();
    if (!matchID) {
      this._notify('CannotStartNewMatch');
      return this._askForMatch(false);
    }
    this.changeStageOfButtonInCompoVongQuay(false);
    this._coinUpdate?.kill();
    this._matchFailures = 0;
    this.isSpinning = true;
    // After a failure the server may or may not have spun: only a new match tells, and it must not spin by itself.
    const onFail = (): void => this._askForMatch(false);
    service.spin(this.itemUserChoice ?? 0, matchID, (result) => this.onSpinCallBack(result), onFail);
  }

  /** Brings turns and balance up to date. A spin does so by itself when it ends. */
  refresh(): void {
    this._matchFailures = 0;
    if (this._areControlsOn) this._askForMatch(false);
  }

  /** The user info didn't come. The next press asks for it again, as the wheel does when the network may be back. */
  onMatchFailed(): void {
    this.isClickNoWait = true;
    this.changeStageOfButtonInCompoVongQuay(true);
    if (++this._matchFailures < RETRY.tries) this._retryMatch();
  }

  onSpinCallBack(result: SpinResult | null): void {
    const { gameBoard, soundController } = this.scene;
    if (result) this.updateUIVongQuay(result.Coin, result.RemainSpinCount);
    const item = this.getItemByID(result?.WinItemID);
    if (!result || !item) {
      console.warn('lucky spin: the result names no slot', result);
      this.isSpinning = false;
      this.startCountDownStartNewMatch();
      return;
    }
    gameBoard.winItemID = item.id;
    this.after(PreLoaderConfig.DelayPlayVongQuay, () => soundController.playVongQuay());
    this._disc.turnTo(item, () => this.onSpinComplete(result));
  }

  updateUIVongQuay(coin: number | undefined, remainingTurns: number | undefined): void {
    const { scene } = this;
    if (coin !== undefined) scene.userCoin = coin;
    if (remainingTurns !== undefined) scene.remainSpinCount = remainingTurns;
    scene.displayController.updateRemainSpinCount();
    this._coinUpdate = this.after(COIN_UPDATE_DELAY, () => scene.displayController.updateUserCoin());
  }

  onSpinComplete({ Key: key, IsWin }: SpinResult): void {
    this.isSpinning = false;
    const { compoMD5 } = this.scene.componentController;
    if (compoMD5) compoMD5.key = key;
    if (IsWin) this.after(PreLoaderConfig.DelayShowEffectWin, () => this.onShowEffectWin());
    else this.showEffectLose();
  }

  onShowEffectWin(): void {
    const { gameBoard, soundController, popupController } = this.scene;
    const item = this.getItemByID(gameBoard.winItemID)!;
    soundController.playTrungThuong();
    this._disc.spinContainer.addChild(item).blink();
    popupController.showPopupNotifyWin(item.value, item.type, item.title, () => this.startCountDownStartNewMatch());
  }

  showEffectLose(): void {
    const banner = Object.assign(this.effectLose, { visible: true, alpha: 1 });
    const onComplete = (): void => {
      banner.visible = false;
      this.startCountDownStartNewMatch();
    };
    gsap.to(banner, { alpha: 0.1, duration: PreLoaderConfig.TimeToShowEffectLose, onComplete });
  }

  /** The count isn't shown. A press cuts it short. */
  startCountDownStartNewMatch(): void {
    this.isClickNoWait = true;
    this.changeStageOfButtonInCompoVongQuay(true);
    this._countDown = this.after(PreLoaderConfig.CountDownStartNewMatch + 1, () => this.onCountDown());
  }

  onCountDown(): void {
    this.clearItemsChoice();
    this._askForMatch(false);
  }

  /** The controls stay off until the reply, so that no press sends the spent match. */
  private _askForMatch(spinsAtOnce: boolean): void {
    this.isSpinning = false;
    this.isClickNoWait = spinsAtOnce;
    this._countDown?.kill();
    this.changeStageOfButtonInCompoVongQuay(false);
    this.scene.startNewMatch();
  }

  private _retryMatch(): void {
    const retry = (): void => (hasNetwork() ? this._askForMatch(false) : this._retryMatch());
    this._countDown = this.after(RETRY.seconds, retry);
  }

  /** After the last try, a press on the spin button asks again. */
  private _askForItems(tries: number): void {
    const expectItems = (areComing: boolean): void => {
      this._areItemsComing = areComing;
      this.changeStageOfButtonInCompoVongQuay(this._areControlsOn);
    };
    const onFail = (): void => {
      if (tries > 1) this.after(RETRY.seconds, () => this._askForItems(tries - 1));
      else expectItems(false);
    };
    expectItems(true);
    this.scene.service.getListSpinItem((reply) => {
      this.parseBuildListItemSpin(reply);
      expectItems(false);
    }, onFail);
  }

  private _notify(key: string): void {
    this.scene.popupController.showPopupNotify(messageText(`MessagesConfig.${key}`));
  }
}

function loseBanner(): Sprite {
  const picture = texture('AtlasLuckySpinEffect', 'EffectLose');
  const banner = new Sprite({
    texture: picture,
    label: 'effectLose',
    x: -picture.width / 2,
    y: -40,
    visible: false,
    eventMode: 'none',
  });
  const style = { fontFamily: fontName('fontHelvetins'), fontSize: 56, fontWeight: 'bold', fill: 0xffffff } as const;
  banner.addChild(centredText(messageText('txtBetterLuck'), style, 362, 41));
  return banner;
}
