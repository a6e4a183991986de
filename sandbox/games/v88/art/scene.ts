import { frame, series, tile } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { coin, coinPile } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { filtered, layers, placed } from '../../../art/kit/combine.ts';
import { glow, rays, sparkle } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { casinoHall, sunburst } from '../../../art/kit/halls.ts';
import { filled, GOLD, linear, shadowed } from '../../../art/kit/paint.ts';
import { panel, plate, well } from '../../../art/kit/panels.ts';
import { cabinet, shelf } from '../../../art/kit/reelCabinet.ts';
import { ribbon, titlePlate } from '../../../art/kit/ribbons.ts';
import { rect, rounded } from '../../../art/kit/shapes.ts';
import { lantern } from '../../../art/kit/treasure.ts';
import { DARK_LACQUER, goldText, gong, LACQUER, TREASURES } from './figures.ts';
import { cellOf, wild } from './symbols.ts';

/** All that stands above the reels lies on one bar, without frames of its own. */
const topBar: Draw = (ctx, w) => {
  shadowed(ctx, 'rgba(0,0,0,0.6)', 12, 4, () =>
    filled(ctx, rect(0, 0, w, 104), linear(ctx, 0, 0, 0, 104, ['#6a0c1c', '#2c0510'])),
  );
  filled(ctx, rect(0, 100, w, 5), linear(ctx, 0, 100, 0, 105, GOLD));
};

/** The reels' window spans x 195 to 1033 and y 141 to 619. */
const hall = layers(
  sunburst('#4a0612', '#640a1a', 36),
  placed(140, -260, 960, 620, glow('orange', 0.55)),
  placed(1010, 300, 300, 280, glow('orange', 0.5)),
  shelf(DARK_LACQUER, 626),
  placed(
    176,
    122,
    876,
    516,
    cabinet({ lacquer: LACQUER, inside: '#2c0618', borders: [19, 178, 350, 521, 692, 857], top: 19, height: 478 }),
  ),
  topBar,
);

const banner = (width: number, height: number, color: Color): Draw =>
  layers(
    placed(0, 0, width, height, glow('yellow', 0.9), rays('yellow', 26, 0.8)),
    placed(30, height / 2 - 70, width - 60, 140, panel({ color, radius: 60, rimWidth: 10, lattice: true, shadow: 4 })),
  );

export const sceneFrames: Frames = {
  Vovarodu88Background: tile(1280, 720, hall),
  PhongChoBackground: tile(
    1280,
    720,
    casinoHall('#7a0c1c', 'yellow'),
    placed(440, 10, 400, 110, titlePlate(LACQUER, 'V88')),
    // The button of the mini games hangs right beside the title.
    ...[250, 956].map((x) => placed(x, 0, 74, 116, lantern())),
  ),
  // A place for each treasure that the stake brings into play.
  BackgroundGroupChoice: frame(
    330,
    92,
    ...[18, 78, 138, 198, 258].map((x) => placed(x, 37, 54, 47, well('black', 0.7, 11))),
  ),
  Vovarodu88CoinBetBackGround: frame(170, 408, placed(0, 0, 166, 404, well('black', 0.5, 18))),
  BackgroundCoin: frame(280, 56, plate('#1c0308'), placed(12, 10, 36, 36, coin())),
  // Its middle is the stage's. The coins fall behind it, so it has no shade that would dim them.
  BackGroundBigWin: frame(
    916,
    544,
    placed(228, 32, 460, 480, banner(460, 480, LACQUER)),
    placed(318, 240, 280, 64, well('black', 0.8, 32)),
    placed(148, 78, 620, 150, ribbon('green', 'BIG WIN')),
    // They stand on the plate's lower rim, beside the longest amount.
    ...[236, 570].map((x) => placed(x, 290, 110, 54, coinPile(x))),
  ),
  FreeBG: frame(1000, 400, banner(1000, 400, '#0a3a7a'), placed(440, 14, 120, 120, gong)),
};

/**
 * The app sets the amounts by the frames' middles: `amountY` below them, and `AMOUNT_X` to their right. The widths bring
 * the three lower ones into one column.
 */
const TIERS = [
  { name: 'Grand', color: '#c8162a', width: 250, height: 80, amountY: 2, plateWidth: 176 },
  { name: 'Major', color: '#6a22b8', width: 320, height: 84, amountY: 18, plateWidth: 196 },
  { name: 'Minor', color: '#1f5fd0', width: 214, height: 72, amountY: 12, plateWidth: 160 },
  { name: 'Mini', color: '#17913a', width: 170, height: 70, amountY: 10, plateWidth: 120 },
] as const;
const AMOUNT_X = 25;

function tierFrames({ name, color, width, height, amountY, plateWidth }: (typeof TIERS)[number]): Frames {
  const [left, middle] = [width / 2 + AMOUNT_X - plateWidth / 2, height / 2 + amountY];
  const picture = layers(
    placed(left, middle - 41, plateWidth, 63, panel({ color, radius: 18, rimWidth: 3 })),
    // The amount is yellow on the one that is played for, and grey on the others.
    placed(left + 8, middle - 15, plateWidth - 16, 30, (ctx, w, h) => filled(ctx, rounded(0, 0, w, h, 14), '#12060a')),
    // Left of the lock.
    placed(left + 12, middle - 39, 60, 25, goldText(name.toUpperCase())),
  );
  return {
    [`Jackpot${name}Open`]: frame(width, height, picture, placed(left - 10, middle - 44, 34, 34, sparkle())),
    [`Jackpot${name}Disable`]: frame(width, height, picture),
  };
}

export const jackpotFrames: Frames = Object.assign(
  { JackpotVovarodu88Open: frame(286, 86, plate(LACQUER)) },
  ...TIERS.map(tierFrames),
) as Frames;

const MACHINE_COLORS: Color[] = [LACQUER, '#0c7a5a', '#1f4fb0', '#6a22b8'];

/** The player count stands on the sign at the top, which rises by 40 pixels under the pointer. */
function machine(index: number, lift: number): Draw {
  const color = MACHINE_COLORS[index]!;
  const reels = [0, 1, 2].flatMap((reel) =>
    [0, 1].map((row) =>
      placed(32 + 66 * reel, 250 + 70 * row, 64, 69, cellOf([2, 17, 1, 20, 19, 18, 16][(index + reel * 2 + row) % 7]!)),
    ),
  );
  return layers(
    placed(122, 60 - lift, 16, 40 + lift, well('gold', 1, 4)),
    placed(60, 36 - lift + (lift ? 4 : 0), 140, 32 - (lift ? 4 : 0), plate('#1c0308')),
    placed(84, 42 - lift, 22, 22, glyph('user', GOLD)),
    placed(8, 80, 244, 420, panel({ color, radius: 34, rimWidth: 8, lattice: true, shadow: 3 })),
    placed(26, 100, 208, 132, well('black', 0.6, 22), glow('yellow', 0.9), rays('yellow', 14, 0.7)),
    placed(68, 104, 124, 124, index === 0 ? wild : TREASURES[index - 1]!),
    placed(26, 244, 208, 152, well('black', 0.85, 12)),
    ...reels,
    placed(0, 404, 260, 56, panel({ color: DARK_LACQUER, radius: 16, rimWidth: 5, shadow: 2 })),
    placed(70, 412, 120, 38, goldText(String(index + 1))),
    placed(30, 452, 200, 62, coinPile(index + 2)),
  );
}

export const machineFrames: Frames = {
  ...series('Machine_', 4, 260, 520, (_, index) => machine(index, 0)),
  ...series('MachineHover_', 4, 260, 520, (_, index) => filtered('brightness(1.2)', machine(index, 40))),
};
