import type { AtlasTable, Frames, SeaLook } from '../kit.ts';
import { bubble, frame, placed, seaFloor, series, tile } from '../kit.ts';
import { caustics } from '../kit/caustics.ts';

const [WIDTH, HEIGHT] = [1280, 720];

const SEAS: SeaLook[] = [
  { water: '#0a7cc8', coral: '#ff5a7a', seed: 3 },
  { water: '#0b8f9e', coral: '#ff9a3a', seed: 21 },
  { water: '#4a3fb8', coral: '#ff6ad0', seed: 12 },
];

/** A sea in four quarters, which together show the whole. */
const quarters = (look: SeaLook, sea: number): Frames =>
  Object.fromEntries(
    [0, 1, 2, 3].map((quarter) => {
      const [x, y] = [(quarter % 2) * -WIDTH * 0.5, Math.floor(quarter / 2) * -HEIGHT * 0.5];
      return [`Bg${sea * 4 + quarter}`, tile(WIDTH / 2, HEIGHT / 2, placed(x, y, WIDTH, HEIGHT, seaFloor(look)))];
    }),
  );

/** What lies behind the fish. */
export const fishSea: AtlasTable = {
  AtlasBackgroundBanCa: {
    ...Object.assign({}, ...SEAS.map(quarters)),
    bubble: frame(64, 64, bubble()),
  },
  AtlasWaves: series('WaveBG0Wawing', 24, 320, 180, (phase) => caustics(phase, 0.55)),
};
