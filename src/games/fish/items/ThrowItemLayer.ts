import { Container } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { listText } from '../../../core/texts.ts';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { StringUtils } from '../../../core/utilities/StringUtils.ts';
import { TypeItem } from '../../../rules/fish/items.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { MIDDLE } from '../room/places.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { ItemTargetButton } from './ItemTargetButton.ts';
import { ThrownItem } from './ThrownItem.ts';

const { randRange } = NumberUtils;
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
    this._choice.addChild(this._targets);
    this.addChild(this._choice);
  }

  /** A mark over every other player. */
  showEffectBoom(itemId: number): void {
    this._rise();
    for (const target of this._targets.removeChildren()) target.destroy({ children: true });
    for (const seat of this._seat.room.seats.listBaseStation) {
      if (!seat.isMe) this._targets.addChild(new ItemTargetButton(seat, itemId));
    }
    this._choice.visible = true;
  }

  hideChoice(): void {
    this._choice.visible = false;
  }

  playEffectBoom(target: CompoBaseStation, itemId: number): void {
    const missile = TypeItem[itemId];
    if (!missile) return;
    this._rise();
    const count = randRange(5, 8);
    for (let i = 0; i < count; i++) {
      const item = this.addChild(new ThrownItem(this._seat.room, missile));
      if (target.isMe) item.flyAtMe(MIDDLE, { x: randRange(200, 1080), y: randRange(50, 670) }, i * PAUSE);
      else item.fly(nearGun(this._seat), onSeat(target), i * PAUSE);
    }
    if (!target.isMe) return;
    const news = StringUtils.formatString(listText('Attacked'), this._seat.nickName, listText(`Item${missile}`));
    const { room } = this._seat;
    room.after((count - 1) * PAUSE + LONGEST, () => room.componentController.compoToast.addMessage(news), this);
  }

  dispose(): void {
    if (this.destroyed) return;
    this._seat.room.stopDelays(this);
    this.destroy({ children: true });
  }

  /** Above everything else in the room, also the open bag. */
  private _rise(): void {
    this._seat.room.addChild(this);
  }
}

const nearGun = ({ position, isAtTop }: CompoBaseStation): PointData => ({
  x: position.x + randRange(-30, 30),
  y: position.y + (isAtTop ? randRange(20, 50) : -randRange(51, 99)),
});

const onSeat = ({ position, isAtTop }: CompoBaseStation): PointData => ({
  x: position.x - 10,
  y: position.y + (isAtTop ? 50 : -70),
});
