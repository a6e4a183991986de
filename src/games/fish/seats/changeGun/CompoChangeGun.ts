import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { BuiltCompo } from '../../../../ui/widgets/BuiltCompo.ts';
import { getMaxPowerSpecialGun, getMinPowerSpecialGun, nextGun, roomGuns, shotPrice } from '../../guns/gunSettings.ts';
import type { CompoBaseStation } from '../CompoBaseStation.ts';
import { GunChoiceButton } from './GunChoiceButton.ts';
import { bossGunPlaces, ORDINARY_PLACE, ownedGunPlaces } from './panelPlaces.ts';
import type { Edge } from './panelPlaces.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** One ordinary gun and all boss guns to choose from. The older panel has all ordinary guns and my boss guns. */
    IsShowNewGun?: boolean;
    /** The boss guns of the panel, in their order. */
    ListGunBoss?: number[];
  }
}

/** The guns that I can take, in a fan around my seat. */
export class CompoChangeGun extends BuiltCompo {
  private readonly _listGun: GunChoiceButton[] = [];
  private _listGunSpecial: GunChoiceButton[] = [];
  /** My boss guns. */
  private _owned: readonly number[] = [];

  constructor(
    private readonly _seat: CompoBaseStation,
    private readonly _callBackChoiceGun: (gun: number) => void,
  ) {
    super();
  }

  protected override build(): void {
    this.name = 'changeGun';
    this.visible = false;
    const { IsShowNewGun, ListGunBoss } = PreLoaderConfig;
    for (const gun of roomGuns()) this._listGun.push(this._add(gun.id, shotPrice(gun)));
    if (IsShowNewGun) this._listGunSpecial = (ListGunBoss ?? []).map((gun) => this._add(gun, getMinPowerSpecialGun()));
  }

  override show(): void {
    this.visible = true;
    this._seat.change({ isChoosingGun: true });
    this._seat.compoGun.hideNote();
    this._offer();
    if (PreLoaderConfig.IsShowNewGun) this._showNewLayout();
    else this._showOldLayout();
  }

  override hide(): void {
    if (this._seat.state.isChoosingGun) this._seat.change({ isChoosingGun: false });
    for (const button of [...this._listGun, ...this._listGunSpecial]) if (button.visible) button.flyHome();
  }

  get isOpen(): boolean {
    return this._seat.state.isChoosingGun;
  }

  onUpdateSpecialGun(guns: readonly { type: number }[]): void {
    this._owned = guns.map(({ type }) => type);
    if (!PreLoaderConfig.IsShowNewGun) this._rebuild();
    this._offer();
  }

  /** Chooses the next stronger or weaker ordinary gun, and starts again at the ends. */
  onUpdateGun(gun: number, up: boolean): void {
    const next = nextGun(
      roomGuns().findIndex(({ id }) => id === gun),
      up,
    );
    if (next) this._callBackChoiceGun(next.id);
  }

  private get _edge(): Edge {
    return this._seat.isAtTop ? 'top' : 'bottom';
  }

  /** A boss gun is put away for the ordinary gun of the same price. */
  private _showNewLayout(): void {
    const { type, power } = this._seat.compoGun;
    const samePrice = roomGuns().find((gun) => shotPrice(gun) === power);
    const button = this._buttonOf(type) ?? this._buttonOf(samePrice?.id) ?? this._listGun[0];
    button?.flyTo(button.cornerAround(this._turned(ORDINARY_PLACE)));
    bossGunPlaces(this._listGunSpecial.length, this._edge).forEach((place, i) => this._listGunSpecial[i]!.flyTo(place));
  }

  private _showOldLayout(): void {
    const places = roomGuns().map(({ gunChoisePoint }) => this._turned(gunChoisePoint ?? ORDINARY_PLACE));
    // Turned by half a circle, the guns would read from right to left.
    if (this._seat.isAtTop) places.reverse();
    this._listGun.forEach((button, i) => button.flyTo(button.cornerAround(places[i]!)));
    // A gun without pictures leaves its place in the fan empty.
    const fan = ownedGunPlaces(this._owned.length, this._edge);
    for (const button of this._listGunSpecial) button.flyTo(fan[this._owned.indexOf(button.gun)]!);
  }

  private _buttonOf(gun?: number): GunChoiceButton | undefined {
    return this._listGun.find((button) => button.gun === gun);
  }

  private _rebuild(): void {
    for (const button of this._listGunSpecial) button.dispose();
    this._listGunSpecial = this._owned
      .filter((gun) => GunChoiceButton.hasPictures(gun))
      .map((gun) => this._add(gun, getMaxPowerSpecialGun()));
  }

  private _offer(): void {
    const { gunInHand } = this._seat;
    for (const button of this._listGun) button.offer(true, button.gun === gunInHand);
    for (const button of this._listGunSpecial) button.offer(this._owned.includes(button.gun), button.gun === gunInHand);
  }

  private _add(gun: number, power: number): GunChoiceButton {
    const button = new GunChoiceButton(gun, power);
    button.mouseclick = () => {
      if (!button.isArmed) return;
      this._callBackChoiceGun(gun);
    };
    return this.addChild(button);
  }

  /** A place on a bottom seat, as it lies on mine. */
  private _turned({ x, y }: PointData): PointData {
    const { up } = this._seat.layout;
    return { x: x * up, y: y * up };
  }
}
