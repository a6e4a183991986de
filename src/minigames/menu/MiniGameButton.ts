import type { Text } from 'pixi.js';
import { gsap } from 'gsap';
import { Ellipse } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';
import { MovieClip } from '../../ui/extensions/MovieClip.ts';
import { fitWidth } from '../../ui/extensions/text.ts';
import { usesProductSkin } from '../gameConfigs.ts';
import { GENERAL_ATLAS, miniFrames, MiniGameResources, miniText } from '../MiniGameResources.ts';
import { centred, GOLD, label, restyle, SHADOW } from '../shared/looks.ts';
import { MiniCompo } from '../shared/MiniCompo.ts';

const ANIMATION_ATLAS = 'AtlasGeneralMiniAnimation';
const ANIMATION_SPEED = 0.4;
const PAUSE_SECONDS = { shortest: 1, longest: 5 };
/** As a share of the picture's width, so that they stay inside its rim. */
const WORDS_WIDTH = 0.7;

/** The floating button: two words on a picture, until its animation has been loaded. */
export class MiniGameButton extends MiniCompo {
  private readonly _upperWord: Text;
  private readonly _lowerWord: Text;
  private _movie?: MovieClip;

  constructor() {
    super({ label: 'miniGameButton' });
    this.interactButtonMode = true;
    this._upperWord = label(miniText('key_mini').toUpperCase(), { fontSize: 22, fontStyle: 'italic' });
    this._lowerWord = label(miniText('key_game').toUpperCase(), { fontSize: 22 });
    this._upperWord.y = -this._upperWord.height / 2;
    this._lowerWord.y = this._lowerWord.height / 2;
    this.addChild(centred(texture(GENERAL_ATLAS, 'ButtonMiniGame')), this._upperWord, this._lowerWord);
    this.updateSkin();
  }

  updateSkin(): void {
    if (this._movie || !usesProductSkin()) return;
    restyle(this._upperWord, { fontSize: 26, stroke: 0x5a0a46, strokeThickness: 4, ...SHADOW });
    restyle(this._lowerWord, { fontSize: 26, fill: GOLD, ...SHADOW });
    const { width } = texture(GENERAL_ATLAS, 'ButtonMiniGame');
    for (const word of [this._upperWord, this._lowerWord]) fitWidth(word, width * WORDS_WIDTH);
  }

  addAnimation(): void {
    if (this._movie || !MiniGameResources.Atlas.has(ANIMATION_ATLAS)) return;
    for (const child of this.removeChildren()) child.destroy();
    this._movie = this.addChild(new MovieClip(miniFrames(ANIMATION_ATLAS, 'iconMiniGame')));
    Object.assign(this._movie, { anchor: 0.5, animationSpeed: ANIMATION_SPEED, loop: false });
    this._movie.onComplete = () => this.replayAnimation();
    // New pictures can't be hit before they are drawn, and a tap that is under way would be lost. The empty corners of
    // this one may lie on other buttons.
    const { width, height } = this._movie;
    this.hitArea = new Ellipse(0, 0, width / 2, height / 2);
    if (this.visible) this.show();
  }

  replayAnimation(): void {
    const pause = gsap.utils.random(PAUSE_SECONDS.shortest, PAUSE_SECONDS.longest, 1);
    this.later('replay', pause, () => this._movie?.gotoAndPlay(0));
  }

  show(): void {
    this.stop('replay');
    this._movie?.gotoAndPlay(0);
    this.visible = true;
  }

  hide(): void {
    this.stop('replay');
    this._movie?.stop();
    this.visible = false;
  }
}
