import { textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';

/** A marker over another player's seat; a press throws the item at that player. */
export class ItemTargetButton extends MovieClip {
  constructor(seat: CompoBaseStation, itemId: number) {
    super(textures('AtlasBaseStation', 'lockInFish'));
    const { position, isAtTop, compoGun, room } = seat;
    const seatHeight = compoGun.movie.texture.height - compoGun.position.y;
    this.name = `target${seat.basePosition}`;
    this.position.set(position.x - 60, position.y - (isAtTop ? 0 : seatHeight / 2));
    this.animationSpeed = 0.2;
    this.interactButtonMode = true;
    this.mouseover = () => this.gotoAndPlay(0);
    this.mouseout = () => this.gotoAndStop(0);
    this.mouseclick = () => room.requestController.userUseItemSkill(itemId, seat.userID);
    // Nobody throws at a player who has left.
    seat.once('destroyed', () => this.destroyed || this.destroy());
  }
}
