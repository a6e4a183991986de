import { Container, Graphics } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { stringText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { keepClear } from '../../../../ui/widgets/keepClear.ts';
import { makeShade } from '../../../../ui/widgets/makeShade.ts';
import { game, isMobileLayout } from '../game.ts';
import { font, makeButton, makeNineSlice, makeSprite, makeText, TablePart } from '../parts.ts';
import { MOBILE_TIPS, WEB_TIPS } from './tipSteps.ts';
import type { TipStep } from './tipSteps.ts';

const ATLAS = 'AtlasBaccaratQuickTips';

class TipBubble extends Container {
  private readonly _background = this.addChild(makeNineSlice(ATLAS, 'BgTextQuickTips', 24));
  private readonly _arrow = this.addChild(makeSprite(ATLAS, 'ArrowQuickTips', { anchor: { x: 1, y: 0 } }));
  private readonly _text = this.addChild(makeText('', { fontFamily: font('MyriadProRegular'), align: 'center' }));

  show({ text, x, y, arrowIsLeft }: TipStep): void {
    const { width: plainWidth, height } = this._background.texture;
    this._text.text = stringText(text).toUpperCase();
    const width = this._text.width > plainWidth ? this._text.width + 50 : plainWidth;
    const side = arrowIsLeft ? -1 : 1;
    this.position.set(x, y);
    this._background.width = width;
    this._background.position.set(-width / 2, -height / 2 - 3);
    this._arrow.position.set(side * (width / 2 - 20), height / 2 - 6);
    this._arrow.scale.x = side;
  }
}

/** The tutorial of the first visit: a veil over the table that shows one part of it at a time. */
export class BaccaratQuickTips extends TablePart {
  private readonly _steps = isMobileLayout() ? MOBILE_TIPS : WEB_TIPS;
  private readonly _veil = new Graphics();
  private readonly _back = this._makeStepButton('BtnBack', 'key_previous', 320, -1);
  private readonly _next = this._makeStepButton('BtnNext', 'key_next', 960, 1);
  private readonly _bubble = new TipBubble();
  private _index = 0;
  private _hasReachedEnd = false;
  /** The player's profile while it is above the veil, and where it came from. */
  private _lifted?: { widget: Container; parent: Container; position: PointData };

  constructor() {
    super({ label: 'quickTips' });
    const face = texture(ATLAS, 'BtnClose');
    const close = makeButton({ name: 'btnCloseTips', face, x: 1240, y: 40 }, () => this._onClose());
    // The clear veil also takes the touches in the hole.
    this.addChild(keepClear(makeShade(0, 'veil')), this._veil, this._back, this._next, close, this._bubble);
    this._showStep(0);
  }

  /** Leaving the game comes here too, and the tips then return at the next visit. */
  override dispose(): void {
    this._putBack();
    super.dispose();
  }

  private _makeStepButton(frame: string, key: string, x: number, step: number): Container {
    const caption = {
      text: stringText(key).toUpperCase(),
      size: 40,
      padding: 35,
      style: { fontWeight: 'bold' as const },
    };
    const look = { name: `tips${frame}`, face: texture(ATLAS, frame), x, y: 680, caption };
    return makeButton(look, () => this._showStep(this._index + step));
  }

  private _showStep(index: number): void {
    const step = this._steps[index];
    if (!step) return;
    this._index = index;
    this._putBack();
    this._veil.clear().rect(0, 0, AppInfo.appRealWidth, AppInfo.appRealHeight).fill({ color: 0, alpha: 0.7 });
    if (step.hole) this._veil.poly(step.hole).cut();
    else this._lift(game().componentManager.compoOwner.getQuickTipsUser());

    this._back.visible = index > 0;
    this._next.visible = index < this._steps.length - 1;
    this._hasReachedEnd ||= !this._next.visible;
    this._bubble.show(step);
  }

  private _lift(widget: Container): void {
    const parent = widget.parent!;
    this._lifted = { widget, parent, position: widget.position.clone() };
    this.addChild(widget).y += parent.y;
  }

  private _putBack(): void {
    if (!this._lifted) return;
    const { widget, parent, position } = this._lifted;
    parent.addChild(widget).position.copyFrom(position);
    this._lifted = undefined;
  }

  private _onClose(): void {
    if (this._hasReachedEnd) this._finish();
    else game().popupManager.showPopupAgree(stringText('key_skip_quick_tips'), () => this._finish());
  }

  private _finish(): void {
    AppInfo.gameSetting.IsFirstJoinGame = false;
    AppInfo.preLoader.storageController.save();
    this.dispose();
  }
}
