import type { Color, Draw, Frames } from '../../../art/kit.ts';
import {
  chance,
  clear,
  faded,
  frame,
  gem,
  glow,
  hairline,
  inset,
  layers,
  linear,
  panel,
  placed,
  polygon,
  radial,
  rays,
  rounded,
  SILVER,
  sparkle,
  tile,
  turned,
  well,
} from '../../../art/kit.ts';
import { diamond, heart } from './symbols.ts';

/** A wall of large facets, lit from the middle. */
const facets =
  (colors: string[]): Draw =>
  (ctx, w, h) => {
    ctx.fillStyle = radial(ctx, w / 2, h * 0.45, 0, w * 0.62, colors);
    ctx.fillRect(0, 0, w, h);
    const random = chance(7);
    const [across, down] = [128, 110];
    for (let row = 0; row * down < h; row++) {
      for (let x = (row % 2) * (-across / 2) - across; x < w; x += across) {
        const [top, bottom] = [row * down, (row + 1) * down];
        // prettier-ignore
        const pair = [
          polygon([[x, top], [x + across, top], [x + across / 2, bottom]]),
          polygon([[x + across, top], [x + across * 1.5, bottom], [x + across / 2, bottom]]),
        ];
        for (const facet of pair) {
          ctx.fillStyle = linear(ctx, 0, top, 0, bottom, [
            clear('#ffffff', random() * 0.13),
            clear('#000000', random() * 0.2),
          ]);
          ctx.fill(facet);
        }
      }
    }
    for (let index = 0; index < 46; index++) {
      const size = 14 + random() * 34;
      placed(random() * w, random() * h, size, size, sparkle())(ctx, w, h);
    }
  };

const lying = (x: number, y: number, size: number, angle: number, figure: Draw): Draw =>
  placed(x, y, size, size, layers(inset(-size / 4, glow('sky', 0.4)), turned(angle, figure)));

/** The jackpots' plates, by the middle of their titles. Dark inside, since a locked jackpot has dim letters. */
const jackpotPlate = (x: number, top: number, width: number, color: Color): Draw =>
  placed(
    x - width / 2,
    top,
    width,
    160 - top,
    layers(panel({ color, radius: 14, rimWidth: 3, shadow: 2 }), inset(7, well('black', 0.66, 9))),
  );

const background = layers(
  facets(['#7a35d8', '#35107e', '#0d0430']),
  lying(20, 410, 150, -0.3, diamond),
  lying(130, 500, 84, 0.4, gem('pink', 'diamond')),
  lying(150, 350, 60, 0.3, gem('purple', 'diamond')),
  lying(1110, 380, 150, 0.3, diamond),
  lying(1150, 200, 80, -0.4, gem('green', 'diamond')),
  jackpotPlate(370, 68, 290, '#b0122e'),
  jackpotPlate(635, 81, 226, '#8a1aa8'),
  jackpotPlate(830, 97, 152, '#1550b8'),
  jackpotPlate(982, 97, 144, '#13803a'),
);

/** The picture's middle is the stage's (643, 372). */
const reelFrame: Draw = (ctx, w, h) => {
  panel({ color: '#1a0a48', rim: SILVER, radius: 18, rimWidth: 8, shadow: 4 })(ctx, w, h);
  for (const x of [328, 486, 642, 800, 960]) {
    ctx.fillStyle = linear(ctx, 0, 14, 0, h - 14, ['#0d0430', '#33167e', '#0d0430']);
    ctx.fill(rounded(x - 643 + w / 2 - 75, 14, 150, h - 28, 8));
  }
  for (const x of [407, 564, 721, 880]) placed(x - 644 + w / 2, 10, 2, h - 20, hairline('sky'))(ctx, w, h);
};

const winPanel = layers(
  inset(10, faded(0.7, rays('sky', 24, 0.9))),
  placed(270, 6, 200, 170, diamond),
  placed(20, 130, 700, 270, panel({ color: 'violet', radius: 44, rimWidth: 9, lattice: true })),
  placed(70, 232, 600, 116, well('night', 0.7, 30)),
);

const header = (color: Color): Draw => inset(4, panel({ color, rim: false, radius: 10, shadow: 0 }));

export const sceneFrames: Frames = {
  Background: tile(1280, 720, background),
  BgScroll: frame(822, 432, reelFrame),
  BgBonus: tile(
    1280,
    720,
    facets(['#ff5a9a', '#9a0f52', '#2c031e']),
    placed(240, -40, 800, 800, rays('yellow', 24, 0.45)),
  ),
  bgEffectCoinWin: frame(740, 530, winPanel),
  bgListBet: frame(155, 230, panel({ color: 'violet', radius: 12, rimWidth: 3, shadow: 1 })),
  BackGroundNotify: frame(
    225,
    380,
    placed(0, 0, 221, 380, panel({ color: '#1a0a48', rim: SILVER, radius: 14, rimWidth: 3, opacity: 0.92, shadow: 1 })),
  ),
  BgHeaderNotify: frame(225, 46, header('#ffd95c')),
  BgHeaderChat: frame(225, 46, header('#8fe6f5')),
  Thumb: frame(8, 40, well('silver', 1, 4)),
  BackgroundTutorial: frame(
    1160,
    660,
    placed(0, 70, 1160, 560, panel({ color: '#2a1070', rim: SILVER, radius: 36, rimWidth: 8 })),
  ),
};

export const freeSpinFrames: Frames = {
  BgStartFreeSpin: frame(
    800,
    500,
    placed(170, -60, 460, 460, rays('sky', 24, 0.9)),
    lying(170, 170, 150, -0.4, gem('pink', 'diamond')),
    lying(480, 170, 150, 0.4, gem('green', 'diamond')),
    lying(250, 40, 300, 0, diamond),
    placed(120, 312, 560, 112, panel({ color: 'blue', radius: 40, rimWidth: 7, lattice: true })),
  ),
  ItemHeart: frame(220, 220, heart),
};
