import { Sprite } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';

const PLACES = ['ToiNhat', 'ToiNhi', 'ToiBa', 'ToiBon'];

/** The place in which a player finished, over the seat. */
export class SeatRankImage extends CompoBase {
  private readonly _image = this.addChild(new Sprite({ y: -4, scale: 0.63 }));

  /** 1 to 4; other places change nothing. */
  show(place: number): void {
    const frame = PLACES[place - 1];
    if (!frame) return;
    this._image.texture = texture('AtlasFinishGame', frame);
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
  }
}
