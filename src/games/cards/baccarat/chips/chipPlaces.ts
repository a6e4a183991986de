import type { AreaName } from '../../../../rules/baccarat/BaccaratTypes.ts';
import type { Point3DData } from '../../../../ui/space/Point3D.ts';

/** The box of table space in which a place's chips land on an area. */
export interface ChipArea extends Point3DData {
  width: number;
  height: number;
}

export type ChipLayout = Record<AreaName, ChipArea>;

type Box = [x: number, y: number, z: number, width?: number, height?: number];

const area = ([x, y, z, width = 0, height = 0]: Box): ChipArea => ({ x, y, z, width, height });

const layout = (player: Box, banker: Box, tie: Box, playerPair: Box, bankerPair: Box): ChipLayout => ({
  player: area(player),
  banker: area(banker),
  tie: area(tie),
  playerPair: area(playerPair),
  bankerPair: area(bankerPair),
});

/** On the mobile board all places share the areas. */
export const MOBILE_LAYOUT = layout(
  [100, 400, 100, 280, 135],
  [910, 400, 100, 280, 135],
  [460, 400, 100, 365, 50],
  [425, 485, 100, 190, 80],
  [665, 485, 100, 190, 80],
);

const UNSEATED = layout(
  [0, 120, 500, 220, 100],
  [1100, 120, 500, 220, 100],
  [640, 360, 400],
  [230, 300, 400],
  [1050, 300, 400],
);

/** By place. */
export const WEB_LAYOUTS: readonly ChipLayout[] = [
  layout([1180, 410, 100, 50, 20], [1200, 370, 300, 30, 10], [850, 410, 400], [355, 400, 400], [1250, 300, 400]),
  layout([1020, 480, 100, 65, 20], [1050, 420, 300, 30, 10], [785, 416, 400], [290, 390, 400], [1205, 320, 400]),
  layout([780, 510, 100, 130, 20], [820, 460, 300, 100, 0], [710, 420, 400], [230, 375, 400], [1160, 340, 400]),
  layout([540, 505, 100, 200, 40], [550, 470, 300, 180, 0], [640, 425, 400], [170, 360, 400], [1110, 360, 400]),
  layout([350, 500, 100, 100, 20], [360, 450, 300, 80, 10], [570, 420, 400], [120, 345, 400], [1050, 380, 400]),
  layout([200, 470, 100, 50, 10], [200, 410, 300, 30, 10], [495, 415, 400], [75, 320, 400], [990, 390, 400]),
  layout([70, 400, 100, 20, 10], [60, 360, 300, 20, 10], [430, 410, 400], [30, 295, 400], [920, 400, 400]),
  UNSEATED,
  UNSEATED,
];

/** By place: where its chips come from, and where won chips go. */
export const CHIP_STARTS: readonly Point3DData[] = [
  { x: 1400, y: 600, z: 0 },
  { x: 1300, y: 750, z: -200 },
  { x: 1000, y: 800, z: -100 },
  { x: 640, y: 700, z: 0 },
  { x: 350, y: 750, z: 0 },
  { x: 100, y: 750, z: -200 },
  { x: -100, y: 600, z: 0 },
  { x: -200, y: 270, z: -200 },
  { x: 1400, y: 270, z: -200 },
];

/** Where payouts are laid before they go to the winners. */
export const PAYOUT_AREA = area([400, 230, 500, 400, 110]);
