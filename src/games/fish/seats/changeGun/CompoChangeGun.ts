import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { isOrdinaryGun } from '../../../../rules/fish/BanCaConstants.ts';
import { CompoBase } from '../../../../ui/widgets/CompoBase.ts';
import { getMaxPowerSpecialGun, getMinPowerSpecialGun, roomGuns, shotPrice } from '../../guns/gunSettings.ts';
import type { CompoBaseStation } from '../CompoBaseStation.ts';
import { GunChoiceButton } from './GunChoiceButton.ts';
import { bossGunPlaces, ORDINARY_PLACE, ownedGunPlaces } from './panelPlaces.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** One ordinary gun and all boss guns to choose from. The older panel has all ordinary guns and my boss guns. */
    IsShowNewGun?: boolean;
    /** The boss guns of the panel, in their order. */
    ListGunBoss?: number[];
  }
}

/** The guns that I can take, in a fan around my seat. */
export class CompoChangeGun extends CompoBase {
  private readonly _ordinary: GunChoiceButton[] = [];
  private _boss: GunChoiceButton[] = [];
  /** My boss guns. */
  private _owned: readonly number[] = [];

  constructor(
    private readonly _seat: CompoBaseStation,
    private readonly _choose: (gun: number) => void,
  ) {
    super();
  }

  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    this.name = 'changeGun';
    this.visible = false;
    const { IsShowNewGun, ListGunBoss } = PreLoaderConfig;
    for (const gun of roomGuns()) this._ordinary.push(this._add(gun.id, shotPrice(gun)));
    if (IsShowNewGun) this._boss = (ListGunBoss ?? []).map((gun) => this._add(gun, getMinPowerSpecialGun()));
  }

  show(): void {
    const { gunInHand, isAtTop } = this._seat;
    this.visible = true;
    this._seat.change({ isChoosingGun: true });
    this._seat.compoGun.hideNote();
    this._offer();
    if (PreLoaderConfig.IsShowNewGun) {
      // A boss gun can be put away for the gun that it shoots as.
      const gun = isOrdinaryGun(gunInHand) ? gunInHand : this._seat.state.baseGun;
      const button = this._ordinary.find((one) => one.gun === gun) ?? this._ordinary[0];
      if (button) this._flyAround(button, ORDINARY_PLACE);
    } else {
      const places = roomGuns().map(({ gunChoisePoint }) => gunChoisePoint ?? ORDINARY_PLACE);
      this._ordinary.forEach((button, i) => this._flyAround(button, places[i]!));
    }
    const places = PreLoaderConfig.IsShowNewGun ? bossGunPlaces : ownedGunPlaces;
    places(this._boss.length, isAtTop ? 'top' : 'bottom').forEach((place, i) => this._boss[i]!.flyTo(place));
  }

  hide(): void {
    if (this._seat.state.isChoosingGun) this._seat.change({ isChoosingGun: false });
    for (const button of [...this._ordinary, ...this._boss]) if (button.visible) button.flyHome();
  }

  get isOpen(): boolean {
    return this._seat.state.isChoosingGun;
  }

  onUpdateSpecialGun(guns: readonly { type: number }[]): void {
    this._owned = guns.map(({ type }) => type);
    if (!PreLoaderConfig.IsShowNewGun) this._rebuild();
    this._offer();
  }

  private _rebuild(): void {
    for (const button of this._boss) button.dispose();
    this._boss = this._owned
      .filter((gun) => GunChoiceButton.hasPictures(gun))
      .map((gun) => this._add(gun, getMaxPowerSpecialGun()));
  }

  private _offer(): void {
    const { gunInHand } = this._seat;
    for (const button of this._ordinary) button.offer(true, button.gun === gunInHand);
    for (const button of this._boss) button.offer(this._owned.includes(button.gun), button.gun === gunInHand);
  }

  private _add(gun: number, power: number): GunChoiceButton {
    const button = new GunChoiceButton(gun, power);
    button.mouseclick = () => {
      if (button.isArmed) this._choose(gun);
    };
    return this.addChild(button);
  }

  /** The place is that of the button's middle on a bottom seat. */
  private _flyAround(button: GunChoiceButton, { x, y }: PointData): void {
    button.flyTo(button.cornerAround({ x, y: y * this._seat.layout.up }));
  }
}
