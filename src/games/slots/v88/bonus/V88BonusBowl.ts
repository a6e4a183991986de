import { Sprite, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

/** The doors close after so many seconds even if the shake has not ended. */
const LONGEST_SHAKE_SECONDS = 6;

/** Fills in four stages as the bonus points grow, and shakes before the bonus game. */
export class V88BonusBowl extends SlotCompo {
  private _bowlSprite!: Sprite;
  private _bowlAni!: MovieClip;
  private _fallback?: Delay;

  protected build(): void {
    this.eventMode = 'none';
    this._bowlSprite = this.addChild(new Sprite());
    this._bowlAni = this.addChild(new MovieClip(textures(atlas.bowl, 'Bowl'), { animationSpeed: 1 / 6, loop: false }));
    this._bowlAni.onComplete = () => this.onCompleteAnimationBowl();
    this.resetItemBowl();
    this.position.set((AppInfo.appRealWidth - this._bowlSprite.width) / 2 - 25, -35);
  }

  /** From the start of the shake until the bonus game is left. */
  get hasShaken(): boolean {
    return this._bowlAni.visible;
  }

  changeBowlNormal(stage: number): void {
    this._bowlSprite.texture = textures(atlas.bowl, 'BowlNormal')[stage] ?? Texture.EMPTY;
  }

  onPlayAnimationBowl(): void {
    this._bowlSprite.visible = false;
    this._bowlAni.visible = true;
    this._fallback = this.after(LONGEST_SHAKE_SECONDS, () => this.timeOutStartMini());
    this._bowlAni.gotoAndPlay(0);
    game().soundController.cue('playCoinBowlShakeV88');
  }

  onCompleteAnimationBowl(): void {
    this._fallback?.kill();
    game().displayController.effectDoorClose();
  }

  timeOutStartMini(): void {
    this._bowlAni.gotoAndStop(0);
    game().displayController.effectDoorClose();
  }

  resetItemBowl(): void {
    this.changeBowlNormal(0);
    this._bowlSprite.visible = true;
    this._bowlAni.visible = false;
  }
}
