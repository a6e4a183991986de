import { words } from '../../words.ts';

/** The 25 paylines: the row on each reel, from 1 at the top. Each begins or ends in the row beside its circle. */
export const LINES: number[][] = words(`
  22222 11111 33333 12321 32123
  21112 23332 11233 33211 23212
  21232 12221 32223 12121 32323
  22122 22322 11311 33133 13331
  31113 23132 21312 13131 31313
`).map((rows) => Array.from(rows, Number));
