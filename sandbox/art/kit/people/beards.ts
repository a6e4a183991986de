/*
 * Holds each beard style as a list of combs and hands the chosen list, with a colour, to the
 * shared hair painter.
 */
import type { Ctx } from '../../frames.ts';
import type { Comb } from './hair.ts';
import { both, comb, hair } from './hair.ts';

const MOUSTACHE = both(comb('117 172, 102 174, 86 188', '117 176, 106 180, 94 192', 3, 4.6));

/**
 * Combs through `both` describe one side of the face; those written alone are already even around
 * x = 120, as from 112 to 128. `satisfies` keeps the exact keys, so a new entry extends
 * `BeardStyle` by itself.
 */
const BEARDS = {
  moustache: MOUSTACHE,
  full: [
    ...both(comb('63 138, 64 172, 92 212', '106 197, 113 208, 123 220', 12, 7.5, { root: 0.3, wild: 0.9 })),
    comb('112 199, 116 211, 119 222', '128 199, 124 211, 121 222', 4, 7),
    ...MOUSTACHE,
  ],
  long: [
    ...both(comb('63 138, 60 186, 96 268', '108 197, 116 226, 126 284', 12, 9.5, { root: 0.25, tip: 0.25, wild: 0.9 })),
    comb('110 199, 114 230, 118 284', '130 199, 126 230, 122 284', 5, 9),
    ...MOUSTACHE,
  ],
  /** Three thin ends, as officials of old wore it. */
  thin: [
    ...both(comb('115 173, 88 178, 76 222', '115 175, 94 182, 80 222', 2, 3.8, { tip: 0.2 })),
    comb('111 198, 110 230, 119 272', '129 198, 130 230, 121 272', 5, 5.5, { tip: 0.2 }),
  ],
} satisfies Record<string, readonly Comb[]>;
export type BeardStyle = keyof typeof BEARDS;

export const beard = (style: BeardStyle, color: string): ((ctx: Ctx) => void) => hair(color, BEARDS[style]);
