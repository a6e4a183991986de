import { gsap } from 'gsap';
import { BitmapText, Container } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { tweenFadeOut } from '../../../../core/utilities/textEffects.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { zoomIn } from '../../parts/freespins/zoom.ts';
import { atlas } from '../atlases.ts';
import { CENTRE, franko, GOLD, movie } from '../looks.ts';

/** The banner's picture with this margin fills the stage. */
const MARGIN = 20;
const FADE_SECONDS = 0.2;

/** The banner that announces free spins, with their number. */
export class StartBanner extends Container {
  private readonly _effStartFree = movie(atlas.freeSpin, 'StartFree', 0.4, { anchor: 0.5 });
  private readonly _pulsing = new Container({ ...CENTRE, children: [this._effStartFree] });
  private readonly _txtNumberFree = new BitmapText({
    text: '1',
    label: 'txtNumberFree',
    style: { fontFamily: 'Super777NumberFree', fontSize: 50 },
    anchor: 0.5,
    x: CENTRE.x,
    y: CENTRE.y + 25,
  });
  private readonly _txtStartFree = centredText(
    messageText('txtStartFreeSpin.1'),
    franko(48, { fill: GOLD, dropShadow: true }),
    CENTRE.x,
    CENTRE.y + 80,
  );

  constructor() {
    super({ label: 'startBanner', visible: false, eventMode: 'none' });
    const { width, height } = this._effStartFree.texture;
    this._effStartFree.scale.set(AppInfo.appRealWidth / (width + MARGIN), AppInfo.appRealHeight / (height + MARGIN));
    this._effStartFree.loop = false;
    this._effStartFree.onComplete = () => this._onCompleteStartFree();
    this.addChild(this._pulsing, this._txtNumberFree, this._txtStartFree);
  }

  show(count: number): void {
    this._rest();
    this.alpha = 1;
    this.visible = true;
    this._effStartFree.gotoAndPlay(0);
    this._txtNumberFree.text = String(count);
    zoomIn(this._txtNumberFree);
  }

  fadeOut(onGone: () => void): void {
    tweenFadeOut(this, FADE_SECONDS, () => {
      this.visible = false;
      this._rest();
      onGone();
    });
  }

  private _onCompleteStartFree(): void {
    this._rest();
    const swing = { duration: 0.5, ease: 'none', yoyo: true, repeat: -1 };
    gsap.to(this._pulsing, { ...swing, scaleX: 1 / 1.2, scaleY: 1 / 1.2 });
    for (const text of [this._txtNumberFree, this._txtStartFree]) gsap.to(text, { ...swing, scaleX: 0.8, scaleY: 0.8 });
  }

  private _rest(): void {
    this._effStartFree.stop();
    for (const part of this.children) {
      gsap.killTweensOf(part);
      part.scale.set(1);
      part.alpha = 1;
    }
  }
}
