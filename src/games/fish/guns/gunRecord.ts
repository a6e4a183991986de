/** The shape that shows where a skill will reach. */
export interface AimMark {
  /** Lies under the pointer; the others turn with the gun. */
  isSpot?: boolean;
  anchor: readonly [x: number, y: number];
  height?: number;
}

/** In what a gun differs from the others. */
export interface GunRecord {
  /** Where shots leave it: 1 at the muzzle, 0 where it turns. */
  firePoint: number;
  /** Frames a tick. */
  idleSpeed: number;
  mark?: AimMark;
}

const plain: GunRecord = { firePoint: 1, idleSpeed: 0.5 };
const fromBarrel: GunRecord = { firePoint: 0.5, idleSpeed: 0.1 };
const fromMuzzle: GunRecord = { firePoint: 1, idleSpeed: 0.1 };

const records: Record<number, GunRecord> = {
  101: fromBarrel,
  102: fromMuzzle,
  103: fromBarrel,
  104: fromBarrel,
  105: fromMuzzle,
  106: fromBarrel,
  107: fromBarrel,
  201: { ...fromMuzzle, mark: { anchor: [0.5, 1.06], height: 1500 } },
  202: { ...fromMuzzle, mark: { anchor: [0.5, 0.95] } },
  203: { ...fromMuzzle, mark: { anchor: [0.5, 0.5], isSpot: true } },
  204: fromMuzzle,
  205: { ...fromMuzzle, firePoint: 0.85, mark: { anchor: [0.5, 0.5], isSpot: true } },
  208: fromMuzzle,
  209: fromMuzzle,
};

export const gunRecord = (type: number): GunRecord => records[type] ?? plain;
