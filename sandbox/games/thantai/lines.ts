const rows =
  '22222 11111 33333 12321 32123 11211 33233 23332 21112 12221 ' +
  '23232 12121 32323 21212 32223 22211 22233 32211 23211 33321 ' +
  '12233 11121 33323 11122 21233 11123 33322 22122 22322 11212';

/** The thirty lines: the row that each crosses on every reel. None rises above the top of its picture in the app. */
export const lines = rows.split(' ').map((line) => Array.from(line, Number));
