import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { POPUP_CENTRE } from '../../framework/effects/WinPopupBase.ts';
import { makeShade, SHADE_ALPHA } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { scaled, spinForever } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { titleStyle, whiteStyle } from '../textStyles.ts';
import { collectButton } from './collectButton.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The free spins of one award. */
    NumberFree: number;
  }
}

/** Announces free spins. The button, a tap beside it or the count-down collects them. */
export class GoldenFangEffectFreeSpin extends SlotCompo {
  protected override readonly countDownDrop = 50;
  protected override readonly waitsForToastFade = false;

  private readonly _containerContent = new Container(POPUP_CENTRE);
  private _effectFree!: Sprite;
  private _numberFree!: Sprite;
  private _countDownTime?: Delay;
  private _onCollected?: () => void;

  protected build(): void {
    const panel = this._containerContent;
    this.addChild(
      makeShade(SHADE_ALPHA, () => this.onClickButtonSpin()),
      panel,
    );
    const { width, height } = panel.addChild(
      new Sprite({ texture: texture(atlas.popup, 'BGFreeSpin'), eventMode: 'none' }),
    );
    const middle = width / 2;
    panel.pivot.set(middle, height / 2);

    const text = (key: string): string => messageText(`FreeSpin.${key}`);
    panel.addChild(centredText(text('ContentHeader'), titleStyle(50), middle, 230));
    const first = panel.addChild(centredText(text('ContentFirst'), whiteStyle(30), middle, 290));
    panel.addChild(centredText(text('ContentSecond'), whiteStyle(30), middle, first.y + first.height));

    this._effectFree = panel.addChild(centredSprite(texture(atlas.popup, 'EffectFreeSpin'), middle, height / 2 - 120));
    const [number] = textures(atlas.popup, 'NumberFree');
    this._numberFree = panel.addChild(centredSprite(number!, middle, (height - number!.height) / 2 - 55));
    // A tap on the pictures is one on the shade.
    this._effectFree.eventMode = this._numberFree.eventMode = 'none';
    const button = panel.addChild(
      collectButton('btnCollect', 'FreeSpin.LabelBtnSpin', middle, () => this.onClickButtonSpin()),
    );
    button.y = height - 20 - button.upSprite.height;
    this.visible = false;
  }

  /** A count without a picture keeps the one shown before. */
  updateNumberFree(count: number): void {
    const picture = textures(atlas.popup, 'NumberFree')[count];
    if (picture && count > 0 && count <= PreLoaderConfig.NumberFree) this._numberFree.texture = picture;
  }

  override show(onCollected: () => void): void {
    game().soundController.cue('play8FreeStartGoldenFang');
    this._onCollected = onCollected;
    this.visible = true;
    spinForever(this._effectFree, 8);
    const grow = { ...scaled(1), duration: 1, ease: 'back.out(2)', onComplete: () => this._startCountDown() };
    gsap.fromTo(this._containerContent, scaled(0), grow);
  }

  private _startCountDown(): void {
    const [text, unit] = [messageText('TimerAutoFreeSpin'), messageText('Text_Second')];
    this._countDownTime = this.countDown(
      text,
      PreLoaderConfig.CountDownTimeFreeSpin,
      () => this.onClickButtonSpin(),
      unit,
    );
  }

  onClickButtonSpin(): void {
    if (!this.visible) return;
    this.hide();
    this._onCollected?.();
  }

  override hide(): void {
    this._countDownTime?.kill();
    gsap.killTweensOf([this._containerContent, this._effectFree]);
    this.visible = false;
  }
}
