import { gsap } from 'gsap';
import { Container, Sprite, Text, Texture } from 'pixi.js';
import type { ContainerOptions } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { ButtonPictures } from '../bar/SlotButton.ts';
import { ActionButton } from '../hud/ActionButton.ts';
import { canShareBy, shareBy } from '../hud/share.ts';
import type { ShareKind } from '../hud/share.ts';
import type { WinPopup } from '../parts.ts';
import { slot } from '../slot.ts';
import { WinClass } from '../SlotBoardBase.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { Delay } from '../SlotCompo.ts';

export interface WinPopupArt {
  /** Burns behind the plate. */
  ring: Texture[];
  plate: Texture;
  titles: Partial<Record<WinClass, Texture>>;
  amount: TextStyleRecord;
  /** Without them the win can't be shared. */
  share?: Record<ShareKind, ButtonPictures>;
}

const centre = { x: 640, y: 360 };
const graceSeconds = 0.5;

/** A large win, counted up over the dimmed screen. A tap closes it; automatic play closes it by itself and goes on. */
export abstract class WinPopupBase extends SlotCompo implements WinPopup {
  protected abstract get art(): WinPopupArt;

  private _ring!: MovieClip;
  private _plate!: Container;
  private _title!: Sprite;
  private _amount!: Text;
  private _count?: gsap.core.Tween | undefined;
  private _closing?: Delay;
  private _isShown = false;

  constructor(options: ContainerOptions = {}) {
    super();
    if (options.label) this.label = options.label;
    this.visible = false;
  }

  protected build(): void {
    const { ring, plate, amount } = this.art;
    const shade = this.addChild(new Sprite({ texture: Texture.WHITE, tint: 0, alpha: 0.75, eventMode: 'static' }));
    shade.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
    shade.mouseclick = () => this.hide();
    this._ring = this.addChild(new MovieClip(ring));
    this._ring.anchor.set(0.5);
    this._ring.animationSpeed = 0.25;
    this._ring.position.copyFrom(centre);

    this._plate = this.addChild(new Container({ eventMode: 'none' }));
    this._plate.position.copyFrom(centre);
    const board = this._plate.addChild(new Sprite({ texture: plate, anchor: 0.5 }));
    board.y = 60;
    this._title = this._plate.addChild(new Sprite({ anchor: 0.5 }));
    this._amount = this._plate.addChild(new Text({ text: '0', style: toTextStyle(amount), anchor: 0.5 }));
    this._amount.y = board.y;
    this.addShareButtons();
  }

  private addShareButtons(): void {
    const { share } = this.art;
    if (!share || !PreLoaderConfig.ListBtnShareVisible?.isShowSharePopup) return;
    const kinds = (['facebook', 'messenger'] as const).filter(canShareBy);
    kinds.forEach((kind, index) => {
      const name = kind === 'facebook' ? 'btnFB' : 'btnMS';
      const button = this.addChild(new ActionButton(share[kind], name, () => shareBy(kind)));
      const { width } = button;
      const left = kinds.length === 1 ? -width / 2 : [-2 * width, width][index]!;
      button.position.set(centre.x + left, centre.y + 180);
    });
  }

  showEffectWin(winClass: WinClass): void {
    const { gameBoard, displayController } = slot();
    this.visible = true;
    this._isShown = true;
    this._closing?.kill();
    if (gameBoard.isAutoSpin) this.startCountDown();
    const { titles, plate } = this.art;
    this._title.texture = titles[winClass] ?? Texture.EMPTY;
    this._title.y = this._amount.y - plate.height / 2 - this._title.texture.height / 2 + 20;
    this.playEntrance();
    this.countUp(winClass === WinClass.medium ? PreLoaderConfig.DurationBigWin1 : PreLoaderConfig.DurationBigWin2);
    const { effectCoinWin: coins } = displayController;
    // Behind the plate, or they would hide the amount.
    if (coins) this.addChildAt(coins, 1);
    coins?.showParticleCoinWin();
    displayController.stopAutoSpin();
  }

  hide(): void {
    if (!this._isShown) return;
    this._isShown = false;
    AppInfo.preLoader.globalCompoController.compoToast.cancelToastMessageCountDown();
    this._closing?.kill();
    if (!this._count) {
      this.close();
      return;
    }
    // The player wants to read what it was.
    this._count.kill();
    this._count = undefined;
    this.showAmount(this.target);
    this._closing = this.after(graceSeconds, () => this.close());
  }

  private startCountDown(): void {
    AppInfo.preLoader.globalCompoController.compoToast.addToastMessageCountDown(
      messageText('TotalAutoOffBigWin'),
      PreLoaderConfig.CountDownTimeShowWin,
      messageText('Seconds'),
      () => this.hide(),
    );
  }

  private playEntrance(): void {
    const { _ring: ring, _plate: plate, _title: title } = this;
    for (const node of [ring, plate, title]) gsap.killTweensOf(node);
    ring.visible = true;
    ring.rotation = 0;
    ring.gotoAndPlay(0);
    gsap.fromTo(
      ring,
      { alpha: 0, scaleX: 3, scaleY: 3 },
      { alpha: 1, scaleX: 1, scaleY: 1, duration: 0.4, ease: 'back.in(2)' },
    );
    gsap.to(ring, {
      scaleX: 1.05,
      scaleY: 1.05,
      delay: 0.4,
      duration: 0.4,
      ease: 'back.out(3)',
      yoyo: true,
      repeat: 3,
    });
    gsap.to(ring, { rotation: -2 * Math.PI, duration: 8, ease: 'none', repeat: -1 });
    gsap.fromTo(plate, { scaleX: 0, scaleY: 0 }, { scaleX: 1, scaleY: 1, duration: 0.2, ease: 'back.out(1.6)' });
    title.scale.set(1);
    gsap.to(title, { scaleX: 1.1, scaleY: 1.1, duration: 0.8, ease: 'back.out(3)', yoyo: true, repeat: -1 });
  }

  private get target(): number {
    return slot().gameBoard.setBetRate(slot().gameBoard.coinWin);
  }

  private showAmount(amount: number): void {
    this._amount.text = Coin(amount);
  }

  private countUp(duration: number): void {
    const count = { value: 0 };
    this._count?.kill();
    this._count = this.keep(
      gsap.to(count, {
        value: this.target,
        duration,
        ease: 'none',
        onUpdate: () => this.showAmount(count.value),
        onComplete: () => {
          this._count = undefined;
          const { isAutoSpin, isStartFreeSpin, isBounsGame } = slot().gameBoard;
          if (isAutoSpin || isStartFreeSpin || isBounsGame) this._closing = this.after(1, () => this.hide());
        },
      }),
    );
  }

  private close(): void {
    const { _ring: ring, _plate: plate, _title: title } = this;
    const { displayController } = slot();
    const { effectCoinWin: coins } = displayController;
    // They fade longer than the popup.
    if (coins) this.parent?.addChild(coins);
    coins?.hindParticleCoinWin();
    gsap.killTweensOf(ring);
    gsap.to(ring, { alpha: 0, scaleX: 3, scaleY: 3, duration: 0.4, ease: 'back.out(3)' });
    gsap.to(plate, {
      scaleX: 0,
      scaleY: 0,
      duration: 0.2,
      ease: 'none',
      onComplete: () => {
        gsap.killTweensOf(title);
        this.visible = false;
        displayController.stopTweenCoinWin();
        this.onClosed();
      },
    });
  }

  /** Automatic play goes on. */
  protected onClosed(): void {
    const { gameBoard, componentController } = slot();
    if (gameBoard.isAutoSpin && !gameBoard.isBounsGame) {
      componentController.compoGroupScrollLine.startAutoSpin(PreLoaderConfig.DelayStartAutoSpin);
    }
  }
}
