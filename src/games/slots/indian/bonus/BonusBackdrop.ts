import { gsap } from 'gsap';
import { Rectangle } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { makeBackdrop } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';

const QUARTERS = [
  { frame: 'BgLeftTop', parked: { x: -640, y: -360 }, shown: { x: 0, y: 0 } },
  { frame: 'BgLeftBottom', parked: { x: -640, y: 720 }, shown: { x: 0, y: 360 } },
  { frame: 'BgRightTop', parked: { x: 1280, y: -360 }, shown: { x: 640, y: 0 } },
  { frame: 'BgRightBottom', parked: { x: 1280, y: 720 }, shown: { x: 640, y: 360 } },
];
const MOVE_SECONDS = 1;

/** Four quarters that close over the screen from its corners, and catch all taps. */
export class BonusBackdrop extends SlotCompo {
  protected build(): void {
    // Also between the quarters, or a late tap on a card would press the button beneath it.
    this.eventMode = 'static';
    this.hitArea = new Rectangle(0, 0, AppInfo.appRealWidth, AppInfo.appRealHeight);
    for (const { frame, parked } of QUARTERS) {
      this.addChild(makeBackdrop(texture(atlas.bonusGame, frame))).position.copyFrom(parked);
    }
  }

  moveTo(place: 'shown' | 'parked', onEnd: () => void): void {
    this.children.forEach((quarter, index) => {
      gsap.to(quarter, { ...QUARTERS[index]![place], duration: MOVE_SECONDS, overwrite: true });
    });
    this.after(MOVE_SECONDS, onEnd);
  }
}
