import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { tweenCoin } from '../../../../core/utilities/textEffects.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';

const atlas = 'AtlasCompoExplosive';
const countSeconds = 4;

/** The banner that tells how much a jackpot was worth. */
export class ItemCoinWin extends Container {
  private readonly _title: Sprite;
  private readonly _amount: Text;

  constructor() {
    super({ label: 'itemCoinWin', eventMode: 'none' });
    this.addChild(new Sprite({ texture: texture(atlas, 'BackGroundBigWin'), anchor: 0.5 }));
    const band = this.addChild(new Sprite({ texture: texture(atlas, 'BgTextExplosive'), anchor: 0.5, y: -15 }));
    this._title = this.addChild(new Sprite({ texture: texture(atlas, 'TextExplosive_en'), anchor: 0.5 }));
    this._title.y = band.y - this._title.height;
    const style = toTextStyle({
      fontFamily: 'Tahoma',
      fontSize: 46,
      fontWeight: 'bold',
      fill: '#f5e266',
      letterSpacing: 2,
    });
    this._amount = this.addChild(new Text({ text: '0', style, anchor: 0.5 }));
    this.setDefault();
  }

  setDefault(): void {
    gsap.killTweensOf([this, this._title, this._amount]);
    this.alpha = 0;
    this.scale.set(0);
    this.visible = false;
    this._amount.text = '0';
  }

  /** `amount` is already converted for display. */
  play(amount: number): void {
    AppInfo.preLoader.soundController?.playCoinExplosive();
    this.visible = true;
    gsap.to(this, {
      alpha: 1,
      scaleX: 1,
      scaleY: 1,
      duration: 0.4,
      onComplete: () => tweenCoin(this._amount, amount, countSeconds),
    });
    this._title.scale.set(1);
    gsap.to(this._title, { scaleX: 1.2, scaleY: 1.2, duration: 0.8, yoyo: true, repeat: -1 });
  }
}
