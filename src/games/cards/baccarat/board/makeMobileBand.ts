import type { Text } from 'pixi.js';
import { stringText } from '../../../../core/texts.ts';
import type { AreaKey } from '../../../../rules/baccarat/BaccaratTypes.ts';
import { fitFontSize } from '../../../../ui/extensions/text.ts';
import type { CurvedStrip } from '../../../../ui/space/CurvedStrip.ts';
import { settings } from '../game.ts';
import { makeText, WHITE } from '../parts.ts';
import { makeBand, PRINT_FONT, SMALLEST_PRINT } from './band.ts';

const STYLES = {
  player: { fill: WHITE },
  banker: { fill: 0xff0000 },
  tie: { fill: 0xffaa00 },
  normal: { fill: WHITE },
};

interface Label {
  area: AreaKey;
  name: string;
  style: keyof typeof STYLES;
  size: number;
  maxWidth: number;
  /** The centre, for the width of the text. */
  x: number | ((width: number) => number);
  y: number;
  stretch: number;
}

const SIDE = { size: 45, maxWidth: 400, y: 90, stretch: 1.2 };
const PAIR = { size: 22, maxWidth: 200, y: 155, stretch: 1.6 };

const LABELS: Label[] = [
  { area: 'TIE', name: 'key_tei', style: 'tie', size: 30, maxWidth: 400, x: (w) => 860 - w / 2, y: 5, stretch: 1.5 },
  { area: 'PLAYER', name: 'key_player', style: 'player', x: 410, ...SIDE },
  { area: 'BANKER', name: 'key_banker', style: 'banker', x: 1250, ...SIDE },
  { area: 'BANKER_PAIR', name: 'key_banker_pair', style: 'banker', x: 930, ...PAIR },
  { area: 'PLAYER_PAIR', name: 'key_player_pair', style: 'player', x: 735, ...PAIR },
];

/** The area's name, and under it its payout where the configuration has one. */
function print({ area, name, style, size, maxWidth, x, y, stretch }: Label): Text {
  const payout = settings().ratioWinning?.[area];
  const words = `<${style}>${stringText(name).toUpperCase()}</${style}>${payout ? `\n<normal>${payout}</normal>` : ''}`;
  const text = makeText(words, { ...PRINT_FONT, fontSize: size, tagStyles: STYLES });
  fitFontSize(text, maxWidth, SMALLEST_PRINT);
  text.position.set(typeof x === 'number' ? x : x(text.width), y);
  text.scale.y = stretch;
  return text;
}

export function makeMobileBand(): CurvedStrip {
  return makeBand(LABELS.map(print), { sag: 450, y: 525, top: -60, bottom: 366 });
}
