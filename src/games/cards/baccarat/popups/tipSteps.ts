/**
 * The steps of a guided tour of the table, as plain data in two lists, one for each layout. Both
 * lists name the same six texts in the same order, so a change to one usually needs its twin in
 * the other. Positions and outlines are in the coordinates of a screen 1280 wide.
 */
export interface TipStep {
  /** A key of the game's texts. */
  text: string;
  x: number;
  y: number;
  arrowIsLeft: boolean;
  /** The outline of a bet area as x, y pairs. The first step has none: it lifts the player's profile instead. */
  hole?: number[];
}

/**
 * Flips an outline from left to right. Even indexes hold x and become 1280 - x, odd ones hold y
 * and stay: 160, 369 turns into 1120, 369. The pairs must therefore stay complete and in order.
 */
const mirrored = (outline: number[]): number[] => outline.map((value, i) => (i % 2 ? value : 1280 - value));

const MOBILE_SIDE = [
  160, 369, 260, 380, 360, 388, 463, 394, 442, 453, 420, 515, 399, 575, 285, 564, 170, 547, 110, 535, 55, 520, 25, 503,
];
const MOBILE_PAIR = [435, 475, 639, 480, 639, 585, 520, 583, 399, 575];

export const MOBILE_TIPS: readonly TipStep[] = [
  { text: 'key_quick_tips_my_index', x: 489, y: 540, arrowIsLeft: false },
  { text: 'key_quick_tips_player', x: 400, y: 385, arrowIsLeft: true, hole: MOBILE_SIDE },
  { text: 'key_quick_tips_banker', x: 875, y: 385, arrowIsLeft: false, hole: mirrored(MOBILE_SIDE) },
  { text: 'key_quick_tips_player_pair', x: 640, y: 450, arrowIsLeft: true, hole: MOBILE_PAIR },
  { text: 'key_quick_tips_banker_pair', x: 640, y: 450, arrowIsLeft: false, hole: mirrored(MOBILE_PAIR) },
  {
    text: 'key_quick_tips_tie',
    x: 788,
    y: 350,
    arrowIsLeft: true,
    hole: [465, 392, 639, 395, 814, 392, 842, 472, 639, 478, 435, 472],
  },
];

const WEB_PLAYER = [538, 503, 590, 506, 639, 506, 690, 506, 740, 503, 755, 550, 697, 552, 639, 554, 581, 552, 523, 550];
const WEB_BANKER = [549, 470, 594, 472, 639, 473, 686, 472, 731, 470, 741, 502, 690, 505, 639, 506, 590, 505, 538, 502];
/**
 * Its corners 469, 410 and 443, 459 are also corners of WEB_TIE, whose right side matches the
 * mirrored pair at 811, 410 and 837, 459. Move them together.
 */
const WEB_PAIR = [222, 331, 260, 353, 310, 375, 385, 396, 469, 410, 443, 459, 340, 440, 260, 417, 200, 391, 159, 368];
const WEB_TIE = [469, 410, 555, 418, 640, 420, 725, 418, 811, 410, 837, 459, 740, 469, 640, 472, 540, 469, 443, 459];

export const WEB_TIPS: readonly TipStep[] = [
  { text: 'key_quick_tips_my_index', x: 480, y: 520, arrowIsLeft: false },
  { text: 'key_quick_tips_player', x: 850, y: 450, arrowIsLeft: true, hole: WEB_PLAYER },
  { text: 'key_quick_tips_banker', x: 850, y: 400, arrowIsLeft: true, hole: WEB_BANKER },
  { text: 'key_quick_tips_player_pair', x: 570, y: 350, arrowIsLeft: true, hole: WEB_PAIR },
  { text: 'key_quick_tips_banker_pair', x: 690, y: 350, arrowIsLeft: false, hole: mirrored(WEB_PAIR) },
  { text: 'key_quick_tips_tie', x: 690, y: 350, arrowIsLeft: true, hole: WEB_TIE },
];
