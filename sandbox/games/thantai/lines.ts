const rows =
  '22222 11111 33333 12321 32123 11211 33233 21112 23332 12221 ' +
  '21212 12121 32323 23232 32223 22211 12233 32211 23211 33321 ' +
  '22233 11121 33323 11122 21233 11123 33322 22122 22322 11212';

/** The thirty lines: the row that each crosses on every reel. Lines 1 to 15 begin beside their number, the others end there. */
export const lines = rows.split(' ').map((line) => Array.from(line, Number));
