import { Point, Rectangle } from 'pixi.js';
import type { FederatedPointerEvent } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import { Timer } from '../../../core/Timer.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { Bullet } from '../guns/Bullet.ts';
import { strongestGun } from '../guns/gunSettings.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import type { BanCa } from './BanCa.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Milliseconds between two shots while the player holds his finger down. */
    TimeIntervalFireGun?: number;
    /** Milliseconds from a shot to the first one of the next press. */
    TimeSpaceBetween2Bullet?: number;
    MaxBulletOnScreen?: number;
    /** So many shots at the same point end the fire. */
    MaxFireDuplicateCount?: number;
    /** Milliseconds after the start in which the shots of others are left out. */
    TimeCountToStartGame?: number;
  }
}

/** Another player's shot, as the server tells it. */
export interface ForeignShot {
  seat: number;
  gunType: number;
  bulletId: number;
  angle: number;
  power: number;
  lockedFish: number;
  /** What he has left. */
  money: number;
}

const RELEASES = ['pointerup', 'pointercancel', 'blur'];

/** Turns presses into shots, and shows the shots of the others. */
export class Firing {
  /** Where the pointer was last, in the room. */
  readonly lastPoint = new Point(640, 300);
  private readonly _timer = new Timer(1, 0, () => this.onTickToFireGun(true));
  private readonly _lastFirePoint = new Point(NaN, NaN);
  private _fireDuplicatePointCount = 0;

  constructor(private readonly _room: BanCa) {
    const { layerFish } = _room;
    layerFish.eventMode = 'static';
    layerFish.hitArea = new Rectangle(0, 0, AppInfo.appRealWidth, AppInfo.appRealHeight);
    layerFish.mousedown = (event) => this.onMouseDownLayerFish(event);
    layerFish.pointerMove((event) => this.onMouseMoveLayerFish(event));
  }

  /** Fast bullets shorten both. */
  get interval(): number {
    return (PreLoaderConfig.TimeIntervalFireGun ?? 200) / this._speed;
  }
  get gap(): number {
    return (PreLoaderConfig.TimeSpaceBetween2Bullet ?? 150) / this._speed;
  }

  onMouseDownLayerFish(event: FederatedPointerEvent): void {
    this.onMouseMoveLayerFish(event);
    const seat = this._room.seats.mine;
    if (!seat || this._room.gameBoard.waitLockFish) return;
    for (const release of RELEASES) globalThis.addEventListener(release, this.onMouseUpToStopFire);
    this._timer.Interval = this.interval;
    this._timer.Start();
    this._room.displayController.idleTimers.rest();
    seat.disposeCompoToolTipGun();
    this.onTickToFireGun(false);
  }

  onMouseMoveLayerFish(event: FederatedPointerEvent): void {
    event.getLocalPosition(this._room, this.lastPoint);
    this._room.seats.mine?.compoGun.aimAt(this.lastPoint.x, this.lastPoint.y);
  }

  /** Also called by whatever must end the fire. */
  readonly onMouseUpToStopFire = (): void => {
    for (const release of RELEASES) globalThis.removeEventListener(release, this.onMouseUpToStopFire);
    this._timer.Stop();
    this._room.displayController.idleTimers.watch();
    this._lastFirePoint.set(NaN, NaN);
    this._fireDuplicatePointCount = 0;
  };

  /** Tries one shot. Only the first one of a press keeps its distance to the last. */
  onTickToFireGun(isFromTimer: boolean): void {
    const { gameBoard, seats } = this._room;
    const seat = seats.mine;
    const isTooSoon = !isFromTimer && performance.now() - gameBoard.lastBulletFire < this.gap;
    const isFull = gameBoard.quantityBulletOnScreen(this._room.mySeat) >= (PreLoaderConfig.MaxBulletOnScreen ?? 20);
    if (!seat || isTooSoon || isFull || !seat.compoGun.canFire() || !this._takeAffordableGun(seat)) return;
    const { lockFish } = gameBoard;
    const x = lockFish?.stageX ?? this.lastPoint.x;
    const y = lockFish?.stageY ?? this.lastPoint.y;
    const bullet = seat.fireAtPoint(x, y, lockFish?.id);
    gameBoard.lastBulletFire = performance.now();
    if (!bullet) return;
    this._pay(seat, bullet);
    this.requestUserFire(bullet);
    this._checkMaxFireDuplicatePoint(x, y);
  }

  requestUserFire(bullet: Bullet): void {
    const { requestController } = this._room;
    requestController.userFire(bullet.type, bullet.fireAngle, bullet.id, bullet.power, bullet.lockFishID);
  }

  onUserFire({ seat: position, gunType, bulletId, angle, power, lockedFish, money }: ForeignShot): void {
    const seat = this._room.seats.getUserSeatByPosition(position);
    const isStarting = this._room.displayController.frameLoop.secondsOpen * 1000 < startGuard();
    if (!seat || seat.isMe || isStarting) return;
    seat.changeGun(gunType, false);
    seat.setTextPowerGun(power);
    if (AppInfo.GameInfo.renderingBullet) {
      const bullet = seat.fireAtAngle(angle, lockedFish);
      if (bullet) bullet.id = bulletId;
    }
    seat.setCoin(money);
  }

  /** Nobody aims at this fish any more. */
  forget(fish: EntityFish): void {
    const { gameBoard, seats } = this._room;
    if (gameBoard.lockFish === fish) gameBoard.lockFish = undefined;
    for (const bullet of gameBoard.listBullet) if (bullet.lockFishID === fish.id) bullet.lockFishID = 0;
    for (const { compoGun } of seats.listBaseStation) if (compoGun.lockFishID === fish.id) compoGun.lockFishID = 0;
  }

  dispose(): void {
    this.onMouseUpToStopFire();
  }

  private get _speed(): number {
    const { fastGunFlag, fastBulletValue } = this._room.gameBoard;
    return fastGunFlag ? fastBulletValue || 1 : 1;
  }

  /** False when the player can't pay for any gun. */
  private _takeAffordableGun(seat: CompoBaseStation): boolean {
    if (this._room.gameBoard.freeGunflag || seat.coin >= seat.compoGun.power) return true;
    const gun = strongestGun(seat.coin);
    if (!gun) {
      this._offerCoins();
      return false;
    }
    if (!AppInfo.GameInfo.tournamentRoom) seat.changeGun(gun.id, false);
    return true;
  }

  private _offerCoins(): void {
    const { displayController, popupController } = this._room;
    this.onMouseUpToStopFire();
    if (!this._room.gameBoard.isFightingBoss) displayController.idleTimers.watchPoor();
    popupController.showPopupNotifyNapGold(
      messageText('NotEnoughCoinToFire'),
      () => displayController.extras.onBtnNapCoinClick(),
      () => popupController.hidePopupNotify(),
      () => this._room.requestController.userUp(),
      true,
    );
  }

  private _pay(seat: CompoBaseStation, bullet: Bullet): void {
    if (this._room.gameBoard.freeGunflag) bullet.stake = 0;
    seat.purse?.fire(bullet.stake);
    seat.showPurse();
  }

  private _checkMaxFireDuplicatePoint(x: number, y: number): void {
    if (this._lastFirePoint.x === x && this._lastFirePoint.y === y) this._fireDuplicatePointCount++;
    else this._fireDuplicatePointCount = 0;
    this._lastFirePoint.set(x, y);
    if (this._fireDuplicatePointCount >= (PreLoaderConfig.MaxFireDuplicateCount ?? Infinity)) {
      this.onMouseUpToStopFire();
    }
  }
}

const startGuard = (): number => PreLoaderConfig.TimeCountToStartGame || 1000;
