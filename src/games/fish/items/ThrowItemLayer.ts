import { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { listText } from '../../../core/texts.ts';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { StringUtils } from '../../../core/utilities/StringUtils.ts';
import { textures } from '../../../net/resources/Atlases.ts';
import { THROWN_ITEMS } from '../../../rules/fish/items.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { MIDDLE } from '../sidegames/SideWin.ts';
import { label } from '../sidegames/styles.ts';
import { ThrownItem } from './ThrownItem.ts';

const { randRange } = NumberUtils;
/** The middle of a gun, from the edge of the screen. */
const GUN = 70;
/** From there to the player's name. */
const NAME = 82;
const PAUSE = 0.2;
const LONGEST = 1;

/** Lets me choose at whom I throw, and shows what this player throws. */
export class ThrowItemLayer extends Container {
  private readonly _choice = new Container({ label: 'throwChoice', visible: false });
  private readonly _targets = new Container({ label: 'throwTargets' });

  constructor(private readonly _seat: CompoBaseStation) {
    super({ label: 'throwLayer' });
    const { appRealWidth, appRealHeight } = AppInfo;
    const veil = this._choice.addChild(Graphics.Rectangle(0, 0, appRealWidth, appRealHeight, 0x000000, 0.8));
    veil.eventMode = 'static';
    veil.mouseclick = () => this.hideChoice();
    const caption = label('blue', 34, listText('ChooseTarget'), MIDDLE.x, MIDDLE.y);
    caption.eventMode = 'none';
    this._choice.addChild(caption, this._targets);
    this.addChild(this._choice);
  }

  /** A mark over every other player. */
  showEffectBoom(itemId: number): void {
    this._rise();
    for (const target of this._targets.removeChildren()) target.destroy({ children: true });
    for (const seat of this._seat.room.seats.listBaseStation) {
      if (!seat.isMe) this._targets.addChild(this._makeTarget(seat, itemId));
    }
    this._choice.visible = true;
  }

  hideChoice(): void {
    this._choice.visible = false;
  }

  playEffectBoom(target: CompoBaseStation, itemId: number): void {
    const missile = THROWN_ITEMS[itemId];
    if (!missile) return;
    this._rise();
    const count = randRange(5, 8);
    const from = gunOf(this._seat);
    const to = gunOf(target);
    for (let i = 0; i < count; i++) {
      const item = this.addChild(new ThrownItem(this._seat.room, missile));
      if (target.isMe) item.flyAtMe(MIDDLE, { x: randRange(200, 1080), y: randRange(50, 670) }, i * PAUSE);
      else item.fly({ x: from.x + randRange(-30, 30), y: from.y + randRange(-15, 15) }, to, i * PAUSE);
    }
    if (!target.isMe) return;
    const news = StringUtils.formatString(listText('Attacked'), this._seat.nickName, listText(`Item${missile}`));
    const { room } = this._seat;
    room.after((count - 1) * PAUSE + LONGEST, () => room.componentController.compoToast.addMessage(news), this);
  }

  dispose(): void {
    if (this.destroyed) return;
    this._seat.room.stopDelays(this);
    this.removeFromParent();
    this.destroy({ children: true });
  }

  /** Above everything else in the room, also the open bag. */
  private _rise(): void {
    this._seat.room.addChild(this);
  }

  private _makeTarget(seat: CompoBaseStation, itemId: number): Container {
    const target = new Container({ label: `target${seat.basePosition}`, position: gunOf(seat) });
    const mark = target.addChild(new MovieClip(textures('AtlasBaseStation', 'lockInFish')));
    mark.anchor.set(0.5);
    mark.animationSpeed = 0.2;
    mark.play();
    // The seats are dark by now.
    target.addChild(label('white', 22, seat.nickName, 0, -NAME * seat.layout.up));
    target.interactButtonMode = true;
    target.mouseclick = () => this._seat.room.requestController.userUseItemSkill(itemId, seat.userID);
    // Nobody throws at somebody who has left.
    seat.once('destroyed', () => target.destroy({ children: true }));
    return target;
  }
}

const gunOf = ({ position, layout }: CompoBaseStation) => ({ x: position.x, y: position.y - GUN * layout.up });
