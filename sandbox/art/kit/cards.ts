/*
 * Draws playing cards, their backs and fans of them. Each card starts with the same paper; its
 * corner marks are painted once and repeated by a half turn, and the middle then depends on the
 * rank: one large suit, a court figure made of two halves, or pips from a table. Court figures are
 * prepared when the module loads and shared by the cards that show them. A fan parses its text
 * into ordinary cards and only works out their size, place and angle.
 */
import type { Draw } from '../frames.ts';
import { clear, colorOf, dark, light } from './color.ts';
import type { Color } from './color.ts';
import { lay, onGrid, placed } from './combine.ts';
import { spotsAt } from './dice.ts';
import { glyphShape } from './glyphs.ts';
import { clipped, filled, GOLD, linear, lined, moved, radial, shadowed } from './paint.ts';
import { latticeOver, rim } from './panels.ts';
import { HEROES } from './people/heroes.ts';
import { headAndShoulders } from './people/person.ts';
import type { Person } from './people/person.ts';
import { circle, rect, rounded } from './shapes.ts';
import type { Path2D } from './shapes.ts';
import { still } from './still.ts';
import { setFont } from './text.ts';

export const SUITS = ['spade', 'club', 'diamond', 'heart'] as const;
export type Suit = (typeof SUITS)[number];

/** On a grid of 100. */
const SUIT_PATHS: Record<Suit, string> = {
  heart: 'M50 92C18 66 4 50 6 32C8 12 34 4 50 26C66 4 92 12 94 32C96 50 82 66 50 92z',
  diamond: 'M50 4Q64 30 88 50Q64 70 50 96Q36 70 12 50Q36 30 50 4z',
  spade: 'M50 4C70 34 94 44 94 64C94 84 68 88 55 72Q57 88 70 96H30Q43 88 45 72C32 88 6 84 6 64C6 44 30 34 50 4z',
  club: 'M50 4A22 22 0 0 1 68 40A22 22 0 1 1 56 70Q58 88 70 96H30Q42 88 44 70A22 22 0 1 1 32 40A22 22 0 0 1 50 4z',
};

const isRed = (suit: Suit): boolean => suit === 'heart' || suit === 'diamond';

export function suitMark(suit: Suit, color = isRed(suit) ? '#d8152f' : '#1b1730'): Draw {
  const tones = [light(color, 0.25), color, dark(color, 0.25)];
  return onGrid((ctx) => filled(ctx, SUIT_PATHS[suit], linear(ctx, 0, 0, 0, 100, tones)));
}

/** From "2" to "10", as shares of the field that they fill. */
const PIPS = [
  '.5,0 .5,1',
  '.5,0 .5,.5 .5,1',
  '0,0 1,0 0,1 1,1',
  '0,0 1,0 .5,.5 0,1 1,1',
  '0,0 1,0 0,.5 1,.5 0,1 1,1',
  '0,0 1,0 .5,.25 0,.5 1,.5 0,1 1,1',
  '0,0 1,0 .5,.25 0,.5 1,.5 .5,.75 0,1 1,1',
  '0,0 1,0 0,.333 1,.333 .5,.5 0,.667 1,.667 0,1 1,1',
  '0,0 1,0 .5,.167 0,.333 1,.333 0,.667 1,.667 .5,.833 0,1 1,1',
].map(spotsAt);

/**
 * The paper reaches from 1.5 to h - 3.5, which leaves more room below for the shadow. Its middle
 * is therefore h / 2 - 1, and the half turn and the medallion on the back use that same point.
 */
function paper(ctx: Parameters<Draw>[0], w: number, h: number): Path2D {
  const shape = rounded(2, 1.5, w - 4, h - 5, w * 0.08);
  shadowed(ctx, 'rgba(0,0,0,0.5)', w * 0.04, w * 0.015, () =>
    filled(ctx, shape, linear(ctx, 0, 0, w, h, ['#ffffff', '#f4f2fb', '#dedbea'])),
  );
  lined(ctx, shape, 'rgba(60,50,90,0.5)', Math.max(0.7, w * 0.008));
  return shape;
}

/**
 * `satisfies` checks each figure as a Person yet keeps the exact keys J, Q and K. The queen
 * borrows a hero and overrides hair, clothes and mood.
 */
const COURT = {
  J: {
    skin: '#f4c8a4',
    hair: '#b8742a',
    style: 'bob',
    clothes: '#2f62c8',
    cut: 'robe',
    hat: 'helmet',
    jaw: 0.3,
    iris: '#3a6a8a',
  },
  Q: { ...HEROES.queen, hair: '#7a3a14', clothes: '#b8246a', mood: 'calm' },
  K: {
    skin: '#f0bf94',
    hair: '#4a2a18',
    style: 'long',
    clothes: '#a01a34',
    cut: 'robe',
    hat: 'crown',
    beard: 'full',
    mood: 'calm',
  },
} satisfies Record<string, Person>;
/** The part of the face's grid that a card shows. */
const BUST = { left: 18, top: 4, width: 204 };

const courtOf = (person: Person): Draw => {
  const bust = still((ctx, w) => {
    // Scaling comes first, so the shift below is in units of the face's grid: at a width of 102
    // the scale is 0.5, grid x 18 lands on 0 and 222 on 102. The height plays no part, so the
    // figure keeps its proportions.
    ctx.scale(w / BUST.width, w / BUST.width);
    ctx.translate(-BUST.left, -BUST.top);
    headAndShoulders(ctx, person);
  }, 2);
  return (ctx, w, h) => lay(ctx, bust(ctx, w, h));
};

/** Half a court figure; the other half is the same, upside down. */
export const COURT_HALVES = { J: courtOf(COURT.J), Q: courtOf(COURT.Q), K: courtOf(COURT.K) };

/** A playing card; `rank` is "A", "2" to "10", "J", "Q" or "K", or empty for the suit alone. */
export function card(rank: string, suit: Suit): Draw {
  return (ctx, w, h) => {
    paper(ctx, w, h);
    const ink = isRed(suit) ? '#d8152f' : '#1b1730';
    // Saves and restores for itself, since it shifts the origin and changes font and alignment,
    // and then runs a second time for the opposite corner.
    const corner = (): void => {
      ctx.save();
      const size = w * 0.27;
      setFont(ctx, size, 900);
      ctx.fillStyle = ink;
      ctx.textAlign = 'center';
      // The last argument is the greatest width: "10" is squeezed into it instead of running into
      // the middle of the card.
      ctx.fillText(rank, w * 0.17, h * 0.035 + size * 0.82, w * 0.24);
      ctx.translate(w * 0.08, h * 0.06 + size * 0.86);
      suitMark(suit)(ctx, w * 0.18, w * 0.18);
      ctx.restore();
    };
    // A half turn about the middle of the paper: a point (x, y) lands on (w - x, h - 2 - y).
    const turnAround = (paint: () => void): void => moved(ctx, [w, h - 2, Math.PI], () => paint());
    corner();
    turnAround(corner);
    if (rank === 'A' || !rank) {
      moved(ctx, [w * 0.24, h / 2 - w * 0.26], () => suitMark(suit)(ctx, w * 0.52, w * 0.52));
    } else if (rank === 'J' || rank === 'Q' || rank === 'K') {
      const [x, y, fw, fh] = [w * 0.27, h * 0.09, w * 0.46, h * 0.815];
      filled(ctx, rect(x, y, fw, fh), linear(ctx, 0, y, 0, y + fh, ['#fdf3d4', '#e9c98a', '#fdf3d4']));
      // Clipped to the upper half of the field, so that the turned copy fills the lower half
      // without covering this one.
      const half = (): void =>
        clipped(ctx, rect(x, y, fw, fh / 2), () => placed(x, y, fw, fh / 2, COURT_HALVES[rank])(ctx, w, h));
      half();
      turnAround(half);
      ctx.strokeStyle = linear(ctx, 0, y, 0, y + fh, GOLD);
      ctx.lineWidth = Math.max(1, w * 0.014);
      ctx.strokeRect(x, y, fw, fh);
    } else {
      const size = w * 0.175;
      // The table starts at "2", so "10" reads entry 8. A rank that is neither a letter handled
      // above nor a number from 2 to 10 finds no entry, and the loop throws.
      for (const [px, py] of PIPS[Number(rank) - 2]!) {
        moved(ctx, [w * (0.375 + px * 0.25), h * (0.17 + py * 0.65)], () => {
          // Pips below the middle stand on their heads, while one at exactly 0.5 stays upright.
          // Turning before shifting by half the size turns each pip about its own centre.
          if (py > 0.5) ctx.rotate(Math.PI);
          ctx.translate(-size / 2, -size / 2);
          suitMark(suit)(ctx, size, size);
        });
      }
    }
  };
}

export function cardBack(color: Color = 'red'): Draw {
  return (ctx, w, h) => {
    paper(ctx, w, h);
    const tone = colorOf(color);
    const edge = w * 0.07;
    const shape = rounded(edge, edge, w - 2 * edge, h - 2 * edge - 2, w * 0.05);
    filled(ctx, shape, radial(ctx, w / 2, h / 2, 0, h * 0.6, [light(tone, 0.12), tone, dark(tone, 0.45)]));
    latticeOver(ctx, shape, w, h, clear('#ffe9a8', 0.4), w * 0.13);
    rim(ctx, edge, edge, w - 2 * edge, h - 2 * edge - 2, w * 0.05, Math.max(1.2, w * 0.022), GOLD);
    const r = w * 0.24;
    filled(ctx, circle(w / 2, h / 2 - 1, r), linear(ctx, 0, h / 2 - r, 0, h / 2 + r, GOLD));
    filled(ctx, circle(w / 2, h / 2 - 1, r * 0.86), dark(tone, 0.35));
    clipped(ctx, circle(w / 2, h / 2 - 1, r * 0.86), () => {
      // The crown's square is larger than the medallion's inner circle can hold, so the clip trims
      // whatever reaches into its corners.
      ctx.translate(w / 2 - r * 0.65, h / 2 - 1 - r * 0.65);
      glyphShape('crown', GOLD)(ctx, r * 1.3, r * 1.3);
    });
  };
}

const SUIT_MARKS: Record<string, Suit> = { '♠': 'spade', '♣': 'club', '♦': 'diamond', '♥': 'heart' };

/** Cards held like a fan, such as "10♠ J♠", or "♠ ♥" for any cards. */
export function cardFan(hand: string, spread = 0.17): Draw {
  // The last character is the suit and the rest the rank: "10♠" gives "10" and spade, "♠" gives an
  // empty rank. Names need single spaces between them and a bare suit sign at the end; a sign
  // followed by an emoji selector would not be found.
  const cards = hand.split(' ').map((name) => card(name.slice(0, -1), SUIT_MARKS[name.at(-1)!]!));
  return (ctx, w, h) => {
    // The outermost card leans furthest out and down: make everything small enough for it.
    const lean = (spread * (cards.length - 1)) / 2;
    // Distance from the turning point to a card's upper edge, in card heights, so the cards turn
    // about a point 0.65 below their foot. Five cards at the usual spread lean up to 0.34 and need
    // about 1.78 card heights across and 1.16 down.
    const reach = 1.65;
    const width = 2 * (reach * Math.sin(lean) + 0.36 * Math.cos(lean));
    const height = reach - (reach - 1) * Math.cos(lean) + 0.36 * Math.sin(lean);
    const tall = Math.min(w / width, h / height) * 0.97;
    const wide = tall * 0.7;
    cards.forEach((draw, i) => {
      // Angles lie evenly around upright: three cards get -0.17, 0 and 0.17. Later cards cover
      // earlier ones.
      const angle = (i - (cards.length - 1) / 2) * spread;
      moved(ctx, [w / 2, (h - tall * height) / 2 + tall * reach, angle], () => {
        ctx.translate(-wide / 2, -tall * reach);
        draw(ctx, wide, tall);
      });
    });
  };
}
