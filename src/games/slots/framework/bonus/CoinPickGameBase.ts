import { gsap } from 'gsap';
import { Circle, Sprite, Text } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import type { BonusEnd, BonusPick, BonusRound } from '../../../../net/protocol/slots.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { Delay } from '../SlotCompo.ts';
import { PickCoin } from './PickCoin.ts';
import { PrizePopup } from './PrizePopup.ts';
import type { PrizePopupLook } from './PrizePopup.ts';
import { PrizeTable } from './PrizeTable.ts';
import type { PrizeTableLook } from './PrizeTable.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Shows the digest and the key by which a player can check that nobody has moved the coins. */
    EnableMD5?: boolean;
    IsShowTutorialInMini?: boolean;
  }
}

interface ButtonLook extends PointData {
  up: Texture;
  hover: Texture;
}

export interface CoinPickLook {
  background: Texture;
  /** Middles of the hidden coins. */
  coins: PointData[];
  table: PrizeTableLook;
  /** Movies of coins that spring up beside the board. */
  fountains: { textures: Texture[]; places: PointData[] };
  closeButton: ButtonLook;
  helpButton: ButtonLook & { sheet: Texture };
  prize: PrizePopupLook;
}

const touchRadius = 70;
const secondsBetweenPicks = 1;
const secondsBetweenWaves = 4;
/** A picked coin has turned and is in its place of the table. */
const secondsToLand = 1.6;
/** Then everybody sees where the others lay. */
const secondsToLook = 1.8;
const centre = { x: 640, y: 360 };

/** Hidden coins to pick from, until three of a kind are found. The server knows where they lie. */
export abstract class CoinPickGameBase extends SlotCompo {
  protected abstract get look(): CoinPickLook;
  protected abstract sendPick(index: number): void;
  protected playPickSound(): void {}
  /** The player has seen the prize. */
  protected abstract leave(): void;

  private readonly _coins: PickCoin[] = [];
  private readonly _fountains: MovieClip[] = [];
  private _table!: PrizeTable;
  private _prize!: PrizePopup;
  private _btnClose!: TextureButton;
  private _sheet!: Sprite;
  private _digest?: Text;
  private _key?: Text;
  private readonly _automatic: Delay[] = [];
  private _ending?: Delay;
  private _nextWave?: Delay;
  private _isOver = false;

  protected build(): void {
    this.visible = false;
    const { background, coins, table, fountains, prize, closeButton, helpButton } = this.look;
    this.addChild(new Sprite({ texture: background, eventMode: 'static' }));
    for (const place of fountains.places) {
      const fountain = this.addChild(new MovieClip(fountains.textures));
      fountain.position.copyFrom(place);
      fountain.animationSpeed = 1 / 8;
      fountain.eventMode = 'none';
      this._fountains.push(fountain);
    }
    coins.forEach((place, index) => this.addCoin(place, index));
    this._table = this.addChild(new PrizeTable(table));
    if (PreLoaderConfig.EnableMD5) {
      this._digest = this.addLine(695);
      this._key = this.addLine(710);
    }
    if (PreLoaderConfig.IsShowTutorialInMini) this.addButton('btnTutorial', helpButton, () => this.toggleHelp());
    this._prize = this.addChild(new PrizePopup(prize));
    this._prize.position.copyFrom(centre);
    this._btnClose = this.addButton('btnCloseMiniGame', closeButton, () => this.close());
    this._sheet = this.addChild(new Sprite({ texture: helpButton.sheet, eventMode: 'static', visible: false }));
    this._sheet.label = 'helpSheet';
    this._sheet.mouseclick = () => this.toggleHelp();
  }

  private addCoin(place: PointData, index: number): void {
    const coin = this.addChild(new PickCoin(this.look.table.coin));
    coin.label = `coin${index}`;
    coin.position.copyFrom(place);
    coin.hitArea = new Circle(0, 0, touchRadius);
    coin.mouseclick = () => this.pick(index);
    this._coins.push(coin);
  }

  private addLine(y: number): Text {
    const style = toTextStyle({ fontSize: 13, fill: '#ffe9b0' });
    return this.addChild(new Text({ style, anchor: 0.5, x: centre.x, y, eventMode: 'none' }));
  }

  private addButton(name: string, { up, hover, x, y }: ButtonLook, onClick: () => void): TextureButton {
    const button = this.addChild(new TextureButton(up, hover, hover, name));
    button.position.set(x, y);
    button.mouseclick = onClick;
    return button;
  }

  // The round

  /** A new round, or one that goes on after a lost connection. */
  start({ micoin, rtw, md5r, picks, end }: BonusRound): void {
    this.clear();
    this._table.show(slot().gameBoard.setBetRate(micoin), rtw);
    if (this._digest) this._digest.text = `MD5: ${md5r}`;
    for (const { itx, iid } of picks) {
      this._coins[itx]?.show(iid);
      this.lock(itx);
      this._table.placeFor(iid)?.show(iid);
    }
    if (end) this.finish(end, picks.at(-1)?.iid ?? 0);
  }

  /** While spins go on by themselves, picking does too, unless the player is faster. */
  show(): void {
    this.visible = true;
    for (const fountain of this._fountains) fountain.play();
    this.wave();
    const { gameBoard } = slot();
    if (!gameBoard.autoSpinSelected || !gameBoard.isMiniGame) return;
    gameBoard.isAutoPlayMiniGame = true;
    const seconds = this.secondsToAutoPlay;
    const text = StringUtils.formatString(messageText('MessageAutoPlayMiniGame'), seconds, messageText('Seconds'));
    AppInfo.preLoader.globalCompoController.compoToast.addMessage(text);
    this._automatic.push(this.after(seconds, () => this.playByItself()));
  }

  protected get secondsToAutoPlay(): number {
    return PreLoaderConfig.BonusGame.timeAutoPlayMiniGame;
  }

  hide(): void {
    this.visible = false;
    for (const fountain of this._fountains) fountain.stop();
    this._nextWave?.kill();
    this.clear();
  }

  private clear(): void {
    this._isOver = false;
    this._ending?.kill();
    this.stopPlaying();
    this._coins.forEach((coin) => {
      coin.reset();
      coin.interactButtonMode = true;
    });
    this._table.reset();
    this._prize.hide();
    this._btnClose.visible = false;
    for (const line of [this._digest, this._key]) if (line) line.text = '';
  }

  private pick(index: number): void {
    // From now on the player plays himself.
    slot().gameBoard.isAutoPlayMiniGame = false;
    this.stopPlaying();
    this.lock(index);
    this.sendPick(index);
    this.playPickSound();
    const coin = this._coins[index]!;
    gsap.killTweensOf(coin);
    gsap.fromTo(coin, { scaleX: 0.85, scaleY: 0.85 }, { scaleX: 1, scaleY: 1, duration: 0.3, ease: 'back.out(3)' });
  }

  private lock(index: number): void {
    const coin = this._coins[index];
    if (coin) coin.interactButtonMode = false;
  }

  /** The server tells what a coin shows. */
  open({ itx, iid }: BonusPick, end?: BonusEnd): void {
    this.lock(itx);
    if (end) this.lockAll();
    const place = this._table.placeFor(iid);
    this._coins[itx]?.open(iid, () => this.flyToTable(itx, place));
    // The next one of its kind must not take the same place.
    if (place) place.kind = iid;
    if (end) this._ending = this.after(secondsToLand, () => this.finish(end, iid));
  }

  private flyToTable(index: number, place?: PickCoin): void {
    if (!place) return;
    const coin = this._coins[index]!;
    const copy = this.addChild(new Sprite({ texture: coin.texture, anchor: 0.5 }));
    copy.eventMode = 'none';
    copy.position.copyFrom(coin);
    const size = place.scale.x;
    gsap.to(copy, { x: place.x, duration: 0.5, ease: 'power1.in' });
    gsap.to(copy, { y: place.y, duration: 0.5, ease: 'power2.out' });
    const onComplete = (): void => {
      copy.destroy();
      place.land(coin.kind);
    };
    gsap.to(copy, { scaleX: size, scaleY: size, duration: 0.5, ease: 'power1.in', onComplete });
  }

  private lockAll(): void {
    this.stopPlaying();
    this._coins.forEach((_, index) => this.lock(index));
  }

  /** Three of a kind: shows what lay elsewhere, and then the prize. */
  private finish({ wcoin, ek, rd }: BonusEnd, kind: number): void {
    this._isOver = true;
    this.lockAll();
    this._table.celebrate(kind);
    this._coins.forEach((coin, index) => {
      if (coin.kind === 0) {
        coin.show(rd[index] ?? 1);
        coin.alpha = 0.6;
        coin.tint = 0x8888aa;
      } else if (coin.kind === kind) {
        gsap.to(coin, { scaleX: 1.15, scaleY: 1.15, duration: 0.25, yoyo: true, repeat: 5, ease: 'sine.inOut' });
      }
    });
    if (this._key) this._key.text = `Key: ${ek}`;
    this._ending = this.after(secondsToLook, () => this.showPrize(wcoin));
  }

  private showPrize(coins: number): void {
    const { gameBoard, displayController, soundController } = slot();
    soundController.cue('countBig');
    this._prize.show(gameBoard.setBetRate(coins));
    displayController.effectCoinWin?.showParticleCoinWin();
    this._btnClose.visible = true;
    if (gameBoard.autoSpinSelected) this.startCountDown();
  }

  private startCountDown(): void {
    AppInfo.preLoader.globalCompoController.compoToast.addToastMessageCountDown(
      messageText('TotalAutoOffBigWin'),
      PreLoaderConfig.CountDownTimeShowWin,
      messageText('Seconds'),
      () => this.close(),
    );
  }

  private close(): void {
    if (!this._isOver) return;
    this._isOver = false;
    AppInfo.preLoader.globalCompoController.compoToast.cancelToastMessageCountDown();
    this.leave();
  }

  // Automatic play

  /** Picks one coin after the other, as long as the player doesn't. */
  playByItself(): void {
    this.stopPlaying();
    const { gameBoard } = slot();
    const hidden = this._coins.flatMap((coin, index) => (coin.kind ? [] : [index]));
    gsap.utils.shuffle(hidden).forEach((coin, turn) => {
      const pick = (): void => {
        if (!gameBoard.isMiniGame || !gameBoard.isAutoPlayMiniGame) return;
        this.lock(coin);
        this.sendPick(coin);
      };
      this._automatic.push(this.after(turn * secondsBetweenPicks, pick));
    });
  }

  private stopPlaying(): void {
    for (const pick of this._automatic.splice(0)) pick.kill();
  }

  // The looks

  /** The hidden coins ask to be picked. */
  private wave(): void {
    this._nextWave?.kill();
    this._nextWave = this.after(secondsBetweenWaves, () => this.wave());
    if (this._isOver) return;
    this._coins.forEach((coin, index) => {
      if (coin.kind || !coin.interactButtonMode) return;
      const delay = ((index % 5) + Math.floor(index / 5)) * 0.07;
      gsap.to(coin, { scaleX: 1.08, scaleY: 1.08, delay, duration: 0.16, yoyo: true, repeat: 1, ease: 'sine.inOut' });
    });
  }

  private toggleHelp(): void {
    const sheet = this.addChild(this._sheet);
    gsap.killTweensOf(sheet);
    if (sheet.visible) {
      const onComplete = (): void => void (sheet.visible = false);
      gsap.to(sheet, { y: -AppInfo.appRealHeight, duration: 0.4, ease: 'back.in(1.2)', onComplete });
    } else {
      sheet.visible = true;
      gsap.to(sheet, { y: 0, duration: 0.4, ease: 'back.out(1.2)' });
    }
  }
}
