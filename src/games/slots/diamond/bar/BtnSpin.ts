import { BitmapText } from 'pixi.js';
import type { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { PlateSpinButton } from '../../parts/plates/PlateSpinButton.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { speaks } from '../speaks.ts';
import { bitmapText } from '../textStyles.ts';

const LABEL = { x: 141, y: 108, wordSize: 54, countSize: 70 };
const DISABLED_TINT = 0x7a7a7a;

const labelStyle: TextStyleRecord = {
  ...outline('#2c0300', 4),
  fontFamily: 'Arial',
  fontSize: 50,
  fontWeight: 'bold',
  fill: ['#ffffd3', '#f2d91f', '#d49a05', '#edb625'],
};

export class BtnSpin extends PlateSpinButton {
  private _animatedBtnSpin!: MovieClip;
  private _lblSpin!: BitmapText | Text;

  protected build(): void {
    const look = { anchor: 0.5, x: 144, y: 124, animationSpeed: 0.2, eventMode: 'none', autoPlay: true } as const;
    this._animatedBtnSpin = this.addChild(new MovieClip(textures(atlas.effectBackground, 'BtnSpin'), look));
    this.addSprite(texture(atlas.button, 'BtnSpinNormal'), 141, 78, { y: 40, halfWidth: 115, halfHeight: 105 });
    // The bitmap font has Latin letters only.
    const isLatin = speaks('key_language_english') || speaks('key_language_vietnam');
    const word = messageText('txtBtnSpin');
    this._lblSpin = this.addChild(isLatin ? bitmapText(word, LABEL.wordSize) : centredText(word, labelStyle));
    this._lblSpin.label = 'lblSpin';
    this._lblSpin.position.copyFrom(LABEL);
  }

  protected override get canSpin(): boolean {
    return super.canSpin || game().componentController.compoBonusGame.awaitsRequest;
  }

  protected playCue(): void {
    game().soundController.cue('playSoundSpinDiamond');
  }

  protected showEnabled(enabled: boolean): void {
    this.spriteBtnSpin.texture = texture(atlas.button, enabled ? 'BtnSpinNormal' : 'BtnSpinDisable');
    this._lblSpin.tint = enabled ? 0xffffff : DISABLED_TINT;
    this._animatedBtnSpin.visible = enabled;
    if (enabled) this._animatedBtnSpin.gotoAndPlay(0);
    else this._animatedBtnSpin.gotoAndStop(0);
  }

  protected showNumFree(count: number): void {
    if (!(this._lblSpin instanceof BitmapText)) return;
    this._lblSpin.text = count > 0 ? String(count) : messageText('txtBtnSpin');
    this._lblSpin.style.fontSize = count > 0 ? LABEL.countSize : LABEL.wordSize;
  }
}
