import type { PointData } from 'pixi.js';
import { Door, winningDoors } from '../../../../rules/betting/xocdia.ts';

/** What doors of one outline share. Places are measured from the door's middle. */
export interface DoorShape {
  /** The start of the names of its three pictures. */
  pictures: string;
  /** The top of the total, and the bottom of the player's own stake. */
  totalY: number;
  ownY: number;
  /** Without one the door is hit where it is drawn. */
  hitPolygon?: number[];
  /** How far a slanted edge pushes the texts aside. */
  slant: number;
}

export interface DoorLook extends PointData {
  shape: DoorShape;
  isMirrored?: boolean;
  rate: 'fullRed' | 'fullWhite' | 'oneWhite' | 'oneRed' | 'even' | 'odd';
  /** A picture of beads, or the key and colour of a caption. */
  face: { picture: string } | { caption: string; color: number };
  /** Where a live bet's chips land, from the door's top-left corner. */
  landing: { x: [from: number, to: number]; y: [from: number, to: number] };
}

const BEAD_DOOR = { totalY: -74, ownY: 37 };
const INNER: DoorShape = { ...BEAD_DOOR, pictures: 'Btn4', slant: 0 };
const OUTER: DoorShape = {
  ...BEAD_DOOR,
  pictures: 'Btn0',
  hitPolygon: [105, -78, -105, -78, -75, -2, -10, 52, 60, 78, 105, 78],
  slant: 25,
};
const LARGE: DoorShape = {
  pictures: 'BtnChan',
  totalY: -58,
  ownY: 62,
  hitPolygon: [152, -111, 10, -111, -98, -61, -128, -11, -152, 111, 152, 111],
  slant: 20,
};

const INNER_LANDING: DoorLook['landing'] = { x: [15, 190], y: [15, 120] };

/** `x` and `y` are measured from the board's centre point. */
export const DOOR_LOOKS: Record<number, DoorLook> = {
  [Door.BON_DO]: { x: -114, y: 115, shape: INNER, rate: 'fullRed', face: { picture: 'bondo' }, landing: INNER_LANDING },
  [Door.BON_TRANG]: {
    x: -331,
    y: 115,
    shape: OUTER,
    rate: 'fullWhite',
    face: { picture: 'bontrang' },
    landing: { x: [55, 170], y: [15, 80] },
  },
  [Door.BA_DO_MOT_TRANG]: {
    x: 329,
    y: 115,
    shape: OUTER,
    isMirrored: true,
    rate: 'oneWhite',
    face: { picture: 'mottrang' },
    landing: { x: [10, 125], y: [15, 80] },
  },
  [Door.BA_TRANG_MOT_DO]: {
    x: 112,
    y: 115,
    shape: INNER,
    rate: 'oneRed',
    face: { picture: 'batrang' },
    landing: INNER_LANDING,
  },
  [Door.CHAN]: {
    x: -296,
    y: -70,
    shape: LARGE,
    rate: 'even',
    face: { caption: 'txtChan', color: 0x0c9c2c },
    landing: { x: [80, 275], y: [40, 180] },
  },
  [Door.LE]: {
    x: 293,
    y: -70,
    shape: LARGE,
    isMirrored: true,
    rate: 'odd',
    face: { caption: 'txtLe', color: 0xe01020 },
    landing: { x: [10, 210], y: [40, 180] },
  },
};

export const XocDiaResultDoors = {
  /** Always two door ids joined by a comma: the even door twice where no bead door wins. */
  getListCuocTypeOfResultType(result: number): string {
    const [first = Door.CHAN, second = first] = winningDoors(result);
    return `${first},${second}`;
  },
};
