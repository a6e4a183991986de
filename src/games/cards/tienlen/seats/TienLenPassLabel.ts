import { gsap } from 'gsap';
import { stringText } from '../../../../core/texts.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { caption, outlined, plain, WHITE } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

export class TienLenPassLabel extends TienLenCompo {
  constructor() {
    super({ label: 'passLabel', eventMode: 'none', alpha: 0 });
    this.addChild(Graphics.RoundedRect(-40, -15, 80, 30, 6, 0, 0.8, 1, WHITE));
    this.addChild(caption(stringText('lblBtnBoQua'), outlined(plain(18), 2)));
  }

  override show(): void {
    this.visible = true;
    gsap.fromTo(this, { alpha: 0 }, { alpha: 1, duration: 0.5, overwrite: true });
  }

  override hide(): void {
    if (!this.visible) return;
    gsap.to(this, { alpha: 0, duration: 0.5, overwrite: true, onComplete: () => void (this.visible = false) });
  }
}
