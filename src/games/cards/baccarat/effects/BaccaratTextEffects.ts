import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { stringText } from '../../../../core/texts.ts';
import { SkeletonView } from '../../../../net/resources/SkeletonView.ts';
import { setNonEvent } from '../../../../ui/touch.ts';
import { GOLDEN, makeSprite, makeText, TablePart } from '../parts.ts';

const SHOWN_SECONDS = 2;

/** The banner across the table that announces the start of betting, or a tie. */
export class BaccaratTextEffects extends TablePart {
  private readonly _background = this.addChild(new Container());
  private readonly _text = this.addChild(makeText('', { ...GOLDEN, fontSize: 35, fontWeight: 'bold' }, { y: 2 }));
  private readonly _shine = this.addChild(new SkeletonView('BaccaratStatusGame'));
  private _showing?: gsap.core.Timeline;

  constructor() {
    super({ label: 'statusBanner', x: 640, y: 345 });
    setNonEvent(this);
    for (const side of [-1, 1]) {
      const half = makeSprite('AtlasBaccaratEffect', 'BgStatusGame', { anchor: { x: 0, y: 0.5 } });
      half.x = side * half.width;
      half.scale.x = -side;
      this._background.addChild(half);
    }
    this._shine.y = 2;
    this.hide();
  }

  show(): void {
    this.visible = true;
    this._shine.play('animation');
    this._showing?.kill();
    this._showing = gsap
      .timeline()
      .fromTo([this._background, this._text], { scaleX: 0 }, { scaleX: 1, duration: 0.3, ease: 'back.out(2)' })
      .call(() => this.hide(), [], SHOWN_SECONDS);
  }

  showTextStartGame(): void {
    this._showText('key_bet_begin');
  }

  showTextTei(): void {
    this._showText('key_tei');
  }

  hide(): void {
    this._showing?.kill();
    this.visible = false;
    this._shine.paused = true;
  }

  override dispose(): void {
    this._showing?.kill();
    super.dispose();
  }

  private _showText(key: string): void {
    this._text.text = stringText(key).toUpperCase();
    this.show();
  }
}
