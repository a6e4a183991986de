import { frame, pictures, tile } from '../../../art/frames.ts';
import type { AtlasTable, Ctx, Draw } from '../../../art/frames.ts';
import { button, closeButton, roundButton } from '../../../art/kit/buttons.ts';
import { card, cardBack } from '../../../art/kit/cards.ts';
import type { Suit } from '../../../art/kit/cards.ts';
import { coin } from '../../../art/kit/coins.ts';
import { faded, layers, placed } from '../../../art/kit/combine.ts';
import { carpet, railedTable } from '../../../art/kit/halls.ts';
import { lined, moved, shadowed } from '../../../art/kit/paint.ts';
import { circle, Path2D, rounded } from '../../../art/kit/shapes.ts';
import { text } from '../../../art/kit/text.ts';
import { listOf } from './pieces.ts';

const RANKS = ['3', '4', '5', '6', '7', '8', '9', '10', 'J', 'Q', 'K', 'A', '2'];
export const SUITS: readonly Suit[] = ['spade', 'club', 'diamond', 'heart'];
const [CARD_W, CARD_H] = [130, 176];

/** The app dims a card with a rectangle of the frame's size, so the paper must fill the frame. */
const cardFrame = (draw: Draw) => frame(CARD_W, CARD_H, placed(-1.5, -1, CARD_W + 3, CARD_H + 4, draw));

const highlight: Draw = (ctx, w, h) => {
  const edge = rounded(7, 7, w - 14, h - 14, 11);
  ctx.strokeStyle = '#ffcf33';
  ctx.lineWidth = 5;
  shadowed(ctx, '#ffb000', 7, 0, () => ctx.stroke(edge));
};

/** A ring of lotus petals, woven into the cloth. */
function lotusRing(ctx: Ctx, x: number, y: number): void {
  const petal = new Path2D('M128 0Q146 -15 170 0Q146 15 128 0z');
  moved(ctx, [x, y, 0, 1.55, 0.86], () => {
    ctx.fillStyle = ctx.strokeStyle = 'rgba(255,236,170,0.1)';
    ctx.lineWidth = 2;
    ctx.stroke(circle(0, 0, 122));
    for (let i = 0; i < 28; i++) {
      ctx.rotate((2 * Math.PI) / 28);
      ctx.fill(petal);
    }
  });
}

/** The rail runs under the three other seats. */
const cardTable: Draw = (ctx, w, h) => {
  carpet(['#5c2aa0', '#2f1160', '#12051f'])(ctx, w, h);
  railedTable([128, 92, 1029, 500], 250, 30, '#128046')(ctx, w, h);
  lined(ctx, rounded(194, 158, 897, 368, 184), 'rgba(255,230,150,0.28)', 2);
  lotusRing(ctx, 640, 335);
};

/** Words that look printed on the cloth. The seconds until the next hand are shown between them. */
const onCloth = (title: string, below: string) => {
  const look = { fill: ['#ffefb0'], weight: 900 } as const;
  const words = layers(placed(0, 0, 300, 74, text(title, look)), placed(30, 172, 240, 34, text(below, look)));
  return frame(300, 214, faded(0.22, words));
};

const smallButton = (color: 'green' | 'red') => frame(124, 44, button({ color, round: 0.4 }));

export const tableAtlases: AtlasTable = {
  AtlasBackground: { BGClassic: tile(1280, 720, cardTable) },
  AtlasTLKMCards: {
    ...listOf(
      'card',
      RANKS.flatMap((rank) => SUITS.map((suit) => cardFrame(card(rank, suit)))),
    ),
    card_bg: cardFrame(cardBack('blue')),
    card_over: frame(CARD_W + 14, CARD_H + 14, highlight),
  },
  AtlasButtonTLMN: {
    BtnGreen: smallButton('green'),
    BtnRed: smallButton('red'),
    Close: frame(46, 46, closeButton()),
    BtnInfo: frame(62, 62, roundButton('info', 'blue')),
    CoinGoldUserInfo: frame(20, 20, coin()),
    txtName: onCloth('TIEN LEN', 'K H M E R'),
    txtNameFree: onCloth('TIEN LEN', 'F R E E'),
  },
  AtlasTienLenKhmerCoinWin: listOf(
    'CoinWin',
    pictures(8, 72, 72, (phase) => coin(phase / 2)),
  ),
};
