import { Container, Rectangle } from 'pixi.js';
import type { FederatedPointerEvent, Texture } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { listText } from '../../../core/texts.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { isOrdinaryGun } from '../../../rules/fish/BanCaConstants.ts';
import { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';
import { nextGun, roomGuns, shotPrice } from '../guns/gunSettings.ts';
import { isAimed } from '../room/LockChoice.ts';
import { AUTO_FIRE_SIZE, startPicture, stopPicture } from './autoFirePicture.ts';
import type { CompoChangeGun } from './changeGun/CompoChangeGun.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';
import { turnOnSeat } from './seatLayout.ts';
import { canChangePrice } from './SeatState.ts';

const frame = (name: string): Texture => texture('AtlasBaseStation', name);
/** Seconds between two steps. */
const STEP_PAUSE = 0.5;
/** The lock button was clicked without a hover, as a script would. */
const BLIND_TAP = '0';

/**
 * How far beyond a small button's picture a fingertip still means it: to the sides, and towards the water. More would cover
 * other buttons.
 */
const BESIDE = 10;
const BEYOND = 23;

/** The corner of the lock button by seat, before a top seat is turned. */
const LOCK_PLACES = [
  { x: 90, y: -70, mirror: 1 },
  { x: -90, y: -70, mirror: -1 },
  { x: 90, y: -68, mirror: 1 },
  { x: -180, y: -70, mirror: 1 },
];

/** The buttons on my own seat. */
export class SeatControls extends Container {
  private readonly _minus: SpriteButton;
  private readonly _plus: SpriteButton;
  private readonly _lock: SpriteButton;
  private readonly _cancelLock: SpriteButton;
  private readonly _autoFire: SpriteButton;
  private _isReadyChangeGun = true;
  private _isHoverBtnClock = false;

  constructor(
    private readonly _seat: CompoBaseStation,
    private readonly _panel: CompoChangeGun,
  ) {
    super();
    const { layout, isAtTop, basePosition } = _seat;
    turnOnSeat(this, layout);
    this._lock = this._addButton('btnLockFish', frame('LockFish_UP'), (event) => this._chooseFish(event));
    this._cancelLock = this._addButton('btnCancelLockFish', frame('UnlockFish_UP'), () => _seat.onCancelLockFish());
    const { x, y, mirror } = LOCK_PLACES[basePosition] ?? LOCK_PLACES[0]!;
    for (const button of [this._lock, this._cancelLock]) {
      button.useTween = button.useTweenDown = false;
      button.position.set(x, y);
      button.scale.x = mirror;
    }
    this._autoFire = this._addButton('btnAutoFire', startPicture(), () =>
      _seat.room.displayController.firing.autoFire.toggle(),
    );
    this._autoFire.anchor.set(0.5);
    this._autoFire.position.set(x + (mirror * this._lock.texture.width) / 2, y - AUTO_FIRE_SIZE / 2);
    // Upright on a top seat too.
    this._autoFire.rotation = this.rotation;
    const half = AUTO_FIRE_SIZE / 2;
    this._autoFire.hitArea = new Rectangle(
      -half - BESIDE,
      isAtTop ? -half : -half - BEYOND,
      2 * (half + BESIDE),
      2 * half + BEYOND,
    );
    this._minus = this._addButton('BtnMinus', frame('BtnMinus_UP'), () => this._step(false));
    this._plus = this._addButton('BtnPlus', frame('BtnPlus_UP'), () => this._step(true));
    for (const button of [this._minus, this._plus]) {
      const { width, height } = button.texture;
      button.hitArea = new Rectangle(-BESIDE, -BEYOND, width + 2 * BESIDE, height + BEYOND);
    }
    // On the screen, minus is left of the gun on every seat.
    this._minus.position.set(isAtTop ? 36 : -86, -27);
    this._plus.position.set(isAtTop ? -91 : 41, -28);
    this._lock.mouseover = () => (this._isHoverBtnClock = true);
    this._lock.mouseout = () => (this._isHoverBtnClock = false);
    this.show();
  }

  /** After anything has changed on the seat or in the choice of a fish. */
  show(): void {
    const { state, room } = this._seat;
    const { waitLockFish, lockFish } = room.gameBoard;
    const isAiming = waitLockFish || lockFish !== undefined;
    this._lock.visible = !state.medusaCC && !state.isInBattle && !isAiming;
    this._cancelLock.visible = !state.medusaCC && isAiming;
    this._autoFire.texture = room.displayController.firing.autoFire.isOn ? stopPicture() : startPicture();
    const isOpen = canChangePrice(state);
    for (const button of [this._minus, this._plus]) if (button.enabled !== isOpen) button.enabled = isOpen;
  }

  /** While I choose a fish for the lightning, everything else has to wait. */
  press(action: () => void): void {
    const { room } = this._seat;
    if (room.gameBoard.waitLightning) {
      room.componentController.compoToast.addMessage(listText('NotifyLockFishInLightning'));
      return;
    }
    AppInfo.preLoader.soundController.playButtonClick();
    action();
    this._seat.disposeCompoToolTipGun();
  }

  private _addButton(name: string, picture: Texture, action: (event: FederatedPointerEvent) => void): SpriteButton {
    const button = this.addChild(new SpriteButton(picture, name));
    button.mouseclick = (event) => this.press(() => action(event));
    return button;
  }

  private _chooseFish(event: FederatedPointerEvent): void {
    const { gameBoard, displayController } = this._seat.room;
    this._seat.onLockFish();
    gameBoard.timeMouseClickBtnLockFish = performance.now();
    gameBoard.mousePositionClickBtnLockFish = event.getLocalPosition(this._seat.room);
    if (!isAimed(event, this._isHoverBtnClock)) displayController.lockChoice.report(BLIND_TAP);
  }

  /** To the next stronger or weaker gun. A boss gun stays and takes the power. */
  private _step(up: boolean): void {
    const { state, compoGun, room } = this._seat;
    if (!this._isReadyChangeGun) return;
    if (isOrdinaryGun(compoGun.type)) {
      this._isReadyChangeGun = false;
      room.after(STEP_PAUSE, () => (this._isReadyChangeGun = true), this._seat);
      this._panel.onUpdateGun(compoGun.type, up);
      return;
    }
    const chosen = roomGuns().findIndex((gun) => shotPrice(gun) === state.bossPower);
    const next = nextGun(chosen < 0 ? roomGuns().findIndex(({ id }) => id === state.baseGun) : chosen, up);
    if (next) this._seat.change({ bossPower: shotPrice(next) });
  }
}
