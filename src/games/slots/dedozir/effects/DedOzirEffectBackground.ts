import { SkeletonView } from '../../../../net/resources/SkeletonView.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';

export const RIGHT_LANTERN = { x: 1122, y: 300 };
const LEFT_LANTERN = { x: 160, y: 300 };

/** Two lanterns that swing behind all components. */
export class DedOzirEffectBackground extends SlotCompo {
  protected build(): void {
    this.eventMode = 'none';
    for (const place of [LEFT_LANTERN, RIGHT_LANTERN]) {
      const lantern = this.addChild(new SkeletonView('AtlasLongDenBones'));
      lantern.position.copyFrom(place);
      if (place === RIGHT_LANTERN) lantern.scale.x = -1;
      lantern.play('shake', { loop: true, speed: 0.5 });
    }
  }
}
