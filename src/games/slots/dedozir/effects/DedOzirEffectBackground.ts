import { SkeletonView } from '../../../../net/resources/SkeletonView.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';

/** Two lanterns that swing behind all components. */
export class DedOzirEffectBackground extends SlotCompo {
  rightLantern!: SkeletonView;

  protected build(): void {
    this.eventMode = 'none';
    this._addLantern(160);
    this.rightLantern = this._addLantern(1122);
    this.rightLantern.scale.x = -1;
  }

  private _addLantern(x: number): SkeletonView {
    const lantern = this.addChild(new SkeletonView('AtlasLongDenBones'));
    lantern.position.set(x, 300);
    lantern.play('shake', { loop: true, speed: 0.5 });
    return lantern;
  }
}
