import { ByteReader, i32, inOneLine, readFields, sizedUtf8Text, text, u32 } from '../fields.ts';
import type { Field } from '../fields.ts';

export interface LuckyBox {
  /** Only kind 2 is played. */
  kind: number;
  prize: number;
  userId: number;
  userName: string;
  /** The box with the fish, 1 to 3. */
  box: number;
  /** Pairs of boxes that change places. */
  moves: string;
}

/** How many empty bytes the local portal writes before the box, so that its place in the message changes. */
const fillerOf = (prize: number, userId: number, moves: number): number => (Math.abs(prize) + userId + moves) % 16;

export const luckyBoxField: Field<LuckyBox> = {
  type: 'see luckyBoxField.ts',
  size: ({ prize, userId, userName, moves }) =>
    20 + sizedUtf8Text.size(userName) + fillerOf(prize, userId, moves.length) + moves.length,
  write(view, start, { kind, prize, userId, userName, box, moves }) {
    let at = start;
    const put = <T>(field: Field<T>, value: T): void => {
      field.write(view, at, value);
      at += field.size(value);
    };
    for (const word of [kind, prize]) put(i32, word);
    put(u32, userId);
    put(sizedUtf8Text, userName);
    put(i32, moves.length);
    at += fillerOf(prize, userId, moves.length);
    put(i32, box);
    put(text(moves.length), moves);
  },
  read(bytes) {
    const [kind, prize, userId] = [i32.read(bytes), i32.read(bytes), u32.read(bytes)];
    const userName = inOneLine(sizedUtf8Text).read(bytes);
    return { kind, prize, userId, userName, ...readBehindFiller(bytes, i32.read(bytes)) };
  },
};

/** Each server has its own rule for the number of empty bytes, so the box is looked for from the message's end. */
function readBehindFiller({ view, at: first }: ByteReader, length: number): Pick<LuckyBox, 'box' | 'moves'> {
  for (let at = view.byteLength - 4 - length; at >= first; at--) {
    const found = readFields({ box: i32, moves: text(length) }, new ByteReader(view, at));
    if (found.box >= 1 && found.box <= 3 && found.moves.length === length) return found;
  }
  throw new RangeError('no box with a fish');
}
