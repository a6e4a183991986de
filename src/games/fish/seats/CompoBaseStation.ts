import { gsap } from 'gsap';
import type { Container, PointData } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { isTopSeat } from '../../../rules/fish/seats.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import type { Bullet } from '../guns/Bullet.ts';
import { CompoGun } from '../guns/CompoGun.ts';
import type { BanCa } from '../room/BanCa.ts';
import { CompoToolTipGun } from './CompoToolTipGun.ts';
import { Purse } from './Purse.ts';
import { SeatControls } from './SeatControls.ts';
import { layoutOf } from './seatLayout.ts';
import type { SeatLayout } from './seatLayout.ts';
import { seatParts } from './seatParts.ts';
import { SeatView } from './SeatView.ts';

/** How high above the edge a gun turns. */
const GUN_HEIGHT = 50;
const SWAP = 0.1;
const SUNK = 130;
const COUNT = 0.2;

/** A player's place at the edge of the sea: the gun, the name and the coins. */
export class CompoBaseStation extends CompoBase {
  readonly isMe: boolean;
  readonly layout: SeatLayout;
  /** Only my own seat has one; of the others the server tells what they have. */
  readonly purse?: Purse;
  compoGun!: CompoGun;

  private readonly _view: SeatView;
  private _tooltip?: CompoToolTipGun;
  private _coin: number;
  /** What the count shows on its way to the real number. */
  private readonly _count: { coins: number };

  constructor(
    readonly room: BanCa,
    readonly userID: number,
    /** The seat's number in the room, 0 to 3. */
    readonly basePosition: number,
    readonly nickName: string,
    coin: number,
  ) {
    super();
    this.isMe = userID === AppInfo.MyInfo.userID;
    this.layout = layoutOf(basePosition);
    this._view = new SeatView(this.isMe, this.layout);
    this._coin = coin;
    this._count = { coins: coin };
    if (this.isMe) this.purse = new Purse(coin);
  }

  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    this.name = `baseStation${this.basePosition}`;
    this.compoGun = this._makeGun(0);
    const { behindGun, beforeGun } = this._view;
    this.addChild(behindGun);
    if (this.isMe) {
      this._tooltip = this.addChild(new CompoToolTipGun(this.layout.up));
      this._tooltip.position.y = -65 * this.layout.up;
      this._tooltip.init();
    }
    this.addChild(this.compoGun, beforeGun);
    if (this.isMe) this.addChild(new SeatControls(this));
    this._view.showName(this.nickName);
    this._view.showCoins(this._coin);
    this._view.showPower(this.compoGun.power);
    for (const add of seatParts) add(this);
  }

  get isAtTop(): boolean {
    return isTopSeat(this.basePosition);
  }

  get coin(): number {
    return this._coin;
  }

  get lblCoin(): Container {
    return this._view.lblCoin;
  }

  /** Where won coins fly to, in the room. */
  get coinPlace(): PointData {
    const { iconCoin } = this._view;
    return { x: this.position.x + iconCoin.position.x, y: this.position.y + iconCoin.position.y };
  }

  /** The number is true at once; the picture counts up to it. */
  setCoin(value: number, animate = true): void {
    this._coin = value;
    const show = (): void => this._view.showCoins(this._count.coins);
    gsap.to(this._count, { coins: value, duration: animate ? COUNT : 0, overwrite: true, onUpdate: show });
  }

  /** After anything has changed in my purse. */
  showPurse(): void {
    if (this.purse) this.setCoin(this.purse.coins);
  }

  updateLevel(level: number): void {
    this._view.showLevel(level);
  }

  setTextPowerGun(power: number): void {
    this._view.showPower(power);
  }

  changeGun(type: number, animate = true): void {
    if (type === this.compoGun.type) return;
    const before = this.compoGun;
    const gun = this._makeGun(type);
    this.compoGun = gun;
    this.addChildAt(gun, this.getChildIndex(before));
    this.setTextPowerGun(gun.power);
    const { y } = gun.position;
    const sunk = y + SUNK * this.layout.up;
    if (animate) {
      gsap.to(before.position, { y: sunk, duration: SWAP, onComplete: () => before.dispose() });
      gsap.fromTo(gun.position, { y: sunk }, { y, duration: SWAP, delay: SWAP, immediateRender: true });
    } else {
      before.dispose();
    }
    if (this.isMe) this.room.soundController.playChangeGunSound();
  }

  /** My shot; nothing when the gun makes none. */
  fireAtPoint(x: number, y: number, lockFishID = 0): Bullet | undefined {
    const bullet = this.compoGun.fireAtAngle(this.compoGun.angleTo(x, y), lockFishID);
    this.compoGun.lockFishID = lockFishID;
    if (bullet) this.room.soundController.playGunFireSound();
    return bullet;
  }

  /** A shot that the server tells of; others are not heard. */
  fireAtAngle(angle: number, lockFishID = 0): Bullet | undefined {
    const bullet = this.compoGun.fireAtAngle(angle, lockFishID);
    this.compoGun.lockFishID = lockFishID;
    return bullet;
  }

  disposeCompoToolTipGun(): void {
    this._tooltip?.dispose();
    this._tooltip = undefined;
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this.room.stopDelays(this);
    gsap.killTweensOf(this._count);
    this.removeFromParent();
    this.destroy({ children: true });
  }

  private _makeGun(type: number): CompoGun {
    const gun = new CompoGun(this, type);
    gun.init();
    gun.position.y = -GUN_HEIGHT * this.layout.up;
    return gun;
  }
}
