import { gsap } from 'gsap';
import { stringText } from '../../../../core/texts.ts';
import { TienLenWinType } from '../../../../net/protocol/tienlen/constants.ts';
import { TienLenBombKind } from '../table/bombs.ts';
import { winText } from '../texts.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { TienLenResultEffects } from './TienLenResultEffects.ts';

/** Keys under `ListEffectPlayCard`. */
const BOMB_TEXTS: Record<number, string | undefined> = {
  [TienLenBombKind.THREE_PAIR]: 'txt3DoiThong',
  [TienLenBombKind.FOUR_PAIR]: 'txt4DoiThong',
  [TienLenBombKind.FOUR_KIND]: 'txtTuQuy',
};

/** Picks the banner and the text of a win type or a bomb. A type without a text changes nothing. */
export class TienLenWinTypeEffect extends TienLenCompo {
  readonly effectWin = this.addChild(new TienLenResultEffects());

  constructor() {
    super({ visible: false });
  }

  /** The banner stays until `clear`. */
  playWin(winType: number, zoom = true, particles = true): void {
    this.effectWin.isShowParticle = particles;
    if (this._playResult(winType, zoom)) this._appear();
  }

  playAnimated(winType: number): void {
    this.playWin(winType, false, false);
  }

  playBombsCard(kind: number): void {
    const key = BOMB_TEXTS[kind];
    if (!key || !this.effectWin.playEffectBoomCard(stringText(`ListEffectPlayCard.${key}`))) return;
    this._appear();
    gsap.to(this, { alpha: 0, delay: 1, duration: 1, ease: 'none', overwrite: true, onComplete: () => this.clear() });
  }

  clear(): void {
    this.effectWin.clearEffect();
    this.visible = false;
  }

  private _playResult(winType: number, zoom: boolean): boolean {
    const text = winText(winType);
    if (winType < 0) return this.effectWin.playEffectLoseGame(text);
    if (winType === TienLenWinType.WIN) return this.effectWin.playEffectWinGame(text, zoom);
    if (winType === TienLenWinType.WIN_THREE_SPADES) return this.effectWin.playEffectWinThreeSpades(text, zoom);
    return this.effectWin.playEffectWinInstantGame(text, zoom);
  }

  private _appear(): void {
    this.alpha = 1;
    this.visible = true;
  }
}
