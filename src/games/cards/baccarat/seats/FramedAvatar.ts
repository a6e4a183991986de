import { Container } from 'pixi.js';
import { AvatarPicture } from '../../../../popups/table/AvatarPicture.ts';
import { makeSprite } from '../parts.ts';
import { PROFILE_ATLAS } from './CoinDisplay.ts';

/** A round avatar in the table's frame, centred on its origin. Without a diameter it has the frame's own. */
export class FramedAvatar extends Container {
  readonly picture: AvatarPicture;

  constructor(diameter?: number) {
    super();
    const frame = makeSprite(PROFILE_ATLAS, 'FrameAvatar', { anchor: 0.5 });
    if (diameter) frame.setSize(diameter);
    this.picture = new AvatarPicture(frame.width);
    this.addChild(this.picture, frame);
  }
}
