import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { isOrdinaryGun } from '../../../rules/fish/BanCaConstants.ts';

/** A gun that is bought by the shot; the first power is what a shot costs. */
export interface GunConfig {
  id: number;
  power: number[];
  /** Its place in the older panel of guns, seen from a seat at the bottom. */
  gunChoisePoint?: { x: number; y: number };
}

interface RoomGuns {
  kindId: number;
  ListGunConfig?: GunConfig[];
  minPower?: number;
  maxPower?: number;
}

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The guns of the open room, the weakest first. */
    ListGunConfig?: GunConfig[];
    RoomBattle?: { ListGunConfig: GunConfig[] };
  }
}

/** In this order: where two kinds of room share a number, the first one counts. */
function roomOfKind(): RoomGuns | undefined {
  const rooms = PreLoaderConfig as { [name in 'RoomThuong' | 'RoomVip' | 'RoomMedusa']?: RoomGuns };
  const { RoomThuong, RoomVip, RoomMedusa } = rooms;
  return [RoomThuong, RoomVip, RoomMedusa].find((room) => room?.kindId === AppInfo.GameInfo.kindID) ?? RoomThuong;
}

/** Takes the guns of this kind of room. */
export function chooseRoomGuns(): void {
  PreLoaderConfig.ListGunConfig = roomOfKind()?.ListGunConfig ?? [];
}

export const roomGuns = (): GunConfig[] => PreLoaderConfig.ListGunConfig ?? [];
export const shotPrice = (gun: GunConfig): number => gun.power[0] ?? 0;

/** The neighbour of the gun at this index; after the strongest comes the weakest. */
export function nextGun(index: number, up: boolean): GunConfig | undefined {
  const guns = roomGuns();
  return guns.at((index + (up ? 1 : -1)) % guns.length);
}

const POWER = 10;

export const getMinPowerSpecialGun = (): number => roomOfKind()?.minPower ?? POWER;
export const getMaxPowerSpecialGun = (): number => roomOfKind()?.maxPower ?? POWER;

export function powerOfGun(type: number): number {
  if (!isOrdinaryGun(type)) return getMaxPowerSpecialGun();
  const gun = roomGuns().findLast(({ id }) => id === type);
  return gun ? shotPrice(gun) : POWER;
}

/** The strongest gun for which the coins are enough. */
export function strongestGun(coins: number): GunConfig | undefined {
  let best: GunConfig | undefined;
  for (const gun of roomGuns()) {
    if (shotPrice(gun) <= coins && shotPrice(gun) > (best ? shotPrice(best) : 0)) best = gun;
  }
  return best;
}
