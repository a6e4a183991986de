import { Container, Rectangle, Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { atlas } from '../atlases.ts';
import { goldStyle, whiteStyle } from '../textStyles.ts';

const DISABLED_ALPHA = 0.3;
/** The room right of the button's number. */
const CREDITS_WIDTH = 78;

/** The button of one symbol bet, with its number and its credits. */
export class GoldenFangItemBet extends Container {
  readonly backgroundUp = this._addFace('BGBtnBetUp', true);
  readonly backgroundHover = this._addFace('BGBtnBetHover');
  readonly backgroundSelected = this._addFace('BGBtnBetSelect');
  readonly backgroundDisble = this._addFace('BGBtnBetDisable');

  private readonly _texts = this.addChild(new Container());

  constructor(readonly type: number) {
    super({ label: `itemBet${type}` });
    const { width, height } = this.backgroundUp;
    const creditsStyle = { ...whiteStyle(13, 'fontHelvetins'), strokeThickness: 2 };
    this._texts.position.set(width / 2, height / 2);
    const credits = centredText(`(${PreLoaderConfig.BetRateCompo[type - 1]} CREDITS)`, creditsStyle, 10, 8);
    fitWidth(credits, CREDITS_WIDTH);
    this._texts.addChild(
      centredText(String(type), goldStyle(35, 'fontHelvetins'), -45, -5),
      centredText('SYMBOL', whiteStyle(16, 'UTMAURORA'), 10, -7),
      credits,
    );
    this.hitArea = new Rectangle(0, 0, width, height);
    this.pointerOver(() => (this.backgroundHover.visible = true));
    this.pointerOut(() => (this.backgroundHover.visible = false));
    this.enabled = true;
  }

  get enabled(): boolean {
    return !this.backgroundDisble.visible;
  }
  set enabled(isEnabled: boolean) {
    this.interactButtonMode = isEnabled;
    this.backgroundDisble.visible = !isEnabled;
    this.backgroundHover.visible = false;
    this._texts.alpha = isEnabled ? 1 : DISABLED_ALPHA;
  }

  private _addFace(frame: string, visible = false): Sprite {
    return this.addChild(new Sprite({ texture: texture(atlas.button, frame), visible }));
  }
}
