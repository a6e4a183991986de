import { frame, listed, numbered } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { button, roundButton } from '../../../art/kit/buttons.ts';
import { coin, coinPile } from '../../../art/kit/coins.ts';
import { layers, mirrored, nothing, placed, scaled, stretched, turned } from '../../../art/kit/combine.ts';
import { dragonFace } from '../../../art/kit/dragonFace.ts';
import { glow, rays } from '../../../art/kit/effects.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import { closeUp, coinFrames, dragonBanner, popupButtonFrames, roundFace, starFrame } from '../../../art/kit/lineB.ts';
import { panel } from '../../../art/kit/panels.ts';
import { cabinet } from '../../../art/kit/reelCabinet.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { buttonFrames } from '../../../art/kit/slotBar.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { ingot, lantern } from '../../../art/kit/treasure.ts';
import { FREE_SPINS } from '../rules.ts';
import { CHOICES, symbols } from './symbols.ts';

const light = (strength: number): Draw => layers(glow('orange', strength), rays('yellow', 20, strength));

const arrow = (name: string, icon: GlyphName): Frames =>
  buttonFrames({ up: `${name}Up`, hover: `${name}Hover`, off: `${name}Disabled` }, 88, 88, roundFace(icon, 'red'));

/** The lantern flares up, swings and settles. */
function lanternBall(phase: number): Draw {
  const flare = Math.sin(Math.PI * phase);
  const body = stretched(1 + 0.08 * flare, 1 + 0.08 * flare, placed(14, 18, 132, 132, lantern('#f5a81c')));
  return layers(flare > 0 ? glow('yellow', flare) : nothing, turned(0.12 * Math.sin(2 * Math.PI * phase), body));
}

export const popupFrames: Frames = {
  BGFreeSpin: frame(
    680,
    560,
    placed(0, 130, 680, 430, panel({ color: '#a3121f', lattice: true, radius: 44, rimWidth: 10 })),
    placed(30, 50, 170, 170, dragonFace('gold')),
    placed(480, 50, 170, 170, mirrored(dragonFace('gold'))),
  ),
  EffectFreeSpin: frame(280, 280, light(1)),
  ...numbered('NumberFree', FREE_SPINS + 1, 130, 190, (_, count) =>
    placed(0, 0, 130, 150, text(String(count), { ...GOLD_TEXT, size: 150 })),
  ),
  ...popupButtonFrames('BtnCollect', 230, 72, 'green'),
  BGBigWin: frame(
    780,
    440,
    placed(120, 70, 240, 170, coinPile(3)),
    placed(420, 70, 240, 170, coinPile(7)),
    placed(270, 0, 240, 240, dragonFace('gold')),
    // The amount's place
    placed(150, 370, 480, 70, panel({ color: '#5a0a14', radius: 37, rimWidth: 5, shadow: 0 })),
    placed(0, 203, 780, 190, ribbon('red')),
  ),
  EffectBigWin: frame(660, 660, light(0.9)),
  iconCoin: frame(72, 72, coin()),
  Start: starFrame,
  ...coinFrames('CoinBigWin'),
  BGDragon: dragonBanner('red'),
  ...numbered('BodyBall', 10, 160, 170, (_, index) => lanternBall(index / 9)),
  ...arrow('BtnBack', 'arrowLeft'),
  ...arrow('BtnNext', 'arrowRight'),
  ...buttonFrames({ up: 'BtnExitUp', hover: 'BtnExitHover', down: 'BtnExitDown' }, 220, 64, (press) =>
    button({ color: 'red', press, round: 0.5 }),
  ),
};

const card = panel({ color: '#6a0c18', radius: 18, rimWidth: 4, lattice: true });
const symbolAt = (symbol: number, x: number, y: number, size: number): Draw =>
  placed(x, y, size, size, closeUp(symbols.still(symbol)));
/** The app writes beside the symbol, a little below the picture's middle. */
const explained = (symbol: number, width: number) =>
  frame(width, 180, placed(0, 24, width, 156, card), symbolAt(symbol, 27, 61, 82));

const SAMPLE_BOARD = [17, 1, 18, 1, 16, 1, 17, 1, 20, 1, 19, 18, 17, 1, 17];

const sampleReels = layers(
  cabinet({ lacquer: '#0c5a6a', inside: '#08303a', borders: [25, 103, 181, 259, 337, 415], top: 22, height: 198 }),
  ...SAMPLE_BOARD.map((symbol, cell) => symbolAt(symbol, 34 + (cell % 5) * 78, 25 + Math.floor(cell / 5) * 66, 60)),
);

export const tutorialFrames: Frames = {
  wild: explained(1, 300),
  scatter: explained(2, 320),
  hoavan: frame(66, 96, lantern()),
  // Each with the symbol bet that brings it in.
  ...listed(
    'itemTutorial',
    CHOICES.map((symbol, index) =>
      frame(
        151,
        151,
        closeUp(symbols.still(symbol)),
        placed(102, 102, 48, 48, roundButton(undefined, 'red')),
        placed(112, 111, 28, 28, text(String(index + 1), GOLD_TEXT)),
      ),
    ),
  ),
  winStack: frame(
    660,
    76,
    placed(0, 6, 84, 64, ingot),
    ...[11, 11, 1, 11, 11].map((symbol, reel) => symbolAt(symbol, 130 + reel * 82, 2, 72)),
    placed(576, 6, 84, 64, ingot),
  ),
  itemGame: frame(468, 266, placed(28, 30, 426, 232, scaled(440, 244, sampleReels))),
  itemDragons: frame(48, 48, closeUp(symbols.still(1))),
  longDen: frame(50, 56, lantern()),
};
