import type { ColorSource, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { outline, toTextStyle } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { PlateSpinButton } from '../../parts/plates/PlateSpinButton.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { centredMovie, lettering } from '../looks.ts';

const LOOKS = {
  enabled: {
    sprite: 'BtnSpinNormal',
    movie: 'btnSpinIdle',
    fill: ['#ffffff', '#d2fd00', '#48fd00'],
    stroke: '#075004',
  },
  disabled: {
    sprite: 'BtnSpinDisable',
    movie: 'btnSpinDisable',
    fill: ['#ffffff', '#848484', '#7e7e7e'],
    stroke: '#151515',
  },
};

export class BtnSpin extends PlateSpinButton {
  private _animation!: MovieClip;
  private _caption!: Text;

  protected build(): void {
    this.addSprite(texture(atlas.button, LOOKS.enabled.sprite), 0, 0);
    this._animation = this.addChild(centredMovie([], 0.2));
    this._caption = this.addChild(centredText(messageText('txtBtnSpin'), {}));
    this.showEnabled(true);
  }

  playAnimation(): void {
    this._animation.gotoAndPlay(0);
  }

  protected playCue(): void {
    game().soundController.cue('playSoundSpin');
  }

  protected showEnabled(enabled: boolean): void {
    const { sprite, movie, fill, stroke } = LOOKS[enabled ? 'enabled' : 'disabled'];
    this.spriteBtnSpin.texture = texture(atlas.button, sprite);
    this._animation.loop = enabled;
    this._animation.textures = textures(atlas.effectBackground, movie);
    this._caption.style = toTextStyle({ ...lettering('fontHanzel', 40, fill), ...outline(stroke, 5) });
  }

  /** The info bar shows the free spins, since this bar is hidden during them. */
  protected showNumFree(): void {}

  protected override showDebitTint(tint: ColorSource): void {
    super.showDebitTint(tint);
    this._animation.tint = tint;
  }
}
