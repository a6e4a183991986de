import type { Cell } from '../../../../rules/slots/board.ts';

/*
 * Chooses the pieces of the outline around groups of locked cells. The rules and their offsets go with the pictures
 * of the bonus atlas, and depend on the order of the cells in a group.
 */

export type PieceName = 'top' | 'right' | 'bot' | 'left' | 'topleft' | 'topright' | 'botleft' | 'botright';

/** `dx` and `dy` move the piece from its usual place. */
export interface Piece {
  frame: string;
  visible: boolean;
  dx: number;
  dy: number;
}

export interface LockFrame {
  cell: Cell;
  /** The first cell of its group, which carries the lock. */
  isFirst: boolean;
  /** In drawing order. */
  pieces: Record<PieceName, Piece>;
}

/** Neighbours by the offset "reel,row", with the pieces that each of them hides. */
const NEIGHBOURS = {
  '1,0': ['right', 'topright', 'botright', 'right'],
  '0,1': ['bot', 'bot', 'botleft', 'botright'],
  '-1,0': ['left', 'topleft', 'botleft', 'left'],
  '0,-1': ['top', 'top', 'topleft', 'topright'],
  '1,1': ['botRight'],
  '-1,-1': ['topLeft'],
  '-1,1': ['botLeft'],
  '1,-1': ['topRight'],
} as const;

/** Which neighbours belong to the same group. */
type Around = Partial<Record<(typeof NEIGHBOURS)[keyof typeof NEIGHBOURS][0], boolean>>;
type Pieces = LockFrame['pieces'];

export function lockFrames(groups: readonly (readonly Cell[])[]): LockFrame[] {
  return groups.flatMap((group, groupIndex) =>
    group.map((cell, index) => {
      const pieces = usualPieces(index === 0);
      const has = walkGroup(cell, group, pieces);
      const frame = { cell, isFirst: index === 0, pieces };
      joinEdges(frame, has, groupIndex === 0);
      closeCorners(pieces, has);
      return frame;
    }),
  );
}

/** The frame of a cell without neighbours. The places of the pieces are worked out from these pictures. */
export function usualPieces(isFirst: boolean): Pieces {
  const piece = (frame: string, visible = true): Piece => ({ frame, visible, dx: 0, dy: 0 });
  const across = isFirst ? 'NgangDai' : 'HorizontalLine';
  return {
    top: piece(across),
    right: piece('DocNgan'),
    bot: piece(across),
    left: piece('DocNgan'),
    topleft: piece('LineTopLeft', !isFirst),
    topright: piece('LineTopRight'),
    botleft: piece('LineBotLeft'),
    botright: piece('LineBotRight'),
  };
}

/** Turns a corner piece into the inner corner of an L. */
function innerCorner(piece: Piece, frame: string, dx: number, dy: number): void {
  Object.assign(piece, { frame, visible: true, dx: piece.dx + dx, dy: piece.dy + dy });
}

function walkGroup(cell: Cell, group: readonly Cell[], pieces: Pieces): Around {
  const has: Around = {};
  let isFixed = false;
  for (const other of group) {
    const offset = `${other.reel - cell.reel},${other.row - cell.row}`;
    if (offset in NEIGHBOURS) {
      const [side, ...hidden] = NEIGHBOURS[offset as keyof typeof NEIGHBOURS];
      has[side] = true;
      for (const name of hidden) pieces[name].visible = false;
    }
    isFixed ||= fixInnerCorner(pieces, has);
    const hasNoneBelow = !has.botLeft && !has.botRight;
    if (has.left && has.right && hasNoneBelow && !has.topRight) pieces.top.frame = pieces.bot.frame = 'NgangDai';
    if (!has.left && !has.right && hasNoneBelow && has.top) pieces.bot.frame = 'NgangNgan';
  }
  return has;
}

function fixInnerCorner(pieces: Pieces, has: Around): boolean {
  if (!has.right && has.botRight && has.bot) innerCorner(pieces.botright, 'LineBotLeft', 16, -10);
  else if (!has.left && has.top && !has.bot && !has.botRight && has.topLeft) {
    innerCorner(pieces.topleft, 'LineTopRight', -16, 12);
  } else if (!has.bot && has.botLeft) innerCorner(pieces.botleft, 'LineTopLeft', 5, 11);
  else if (!has.top && has.right && has.topRight) innerCorner(pieces.topright, 'LineBotRight', -4, -12);
  else return false;
  return true;
}

/** Chooses the lengths of the edges so that they join those of the neighbouring frames. Hidden edges don't matter. */
function joinEdges({ pieces, isFirst }: LockFrame, has: Around, isFirstGroup: boolean): void {
  const { top, right, left, botright } = pieces;
  const isStep = has.top && has.topRight && has.botLeft && !has.left;
  if (has.bot && !has.botLeft && (isFirst || !has.topLeft || !botright.visible)) left.frame = 'DocDai';
  if (has.bot && !has.botRight && !isStep) right.frame = 'DocDai';
  if (!has.left && has.right && !has.topRight) top.frame = 'NgangDai';
  chooseBottomEdge(pieces, has, isFirst && isFirstGroup);
}

function chooseBottomEdge({ bot, botleft }: Pieces, has: Around, isVeryFirst: boolean): void {
  if (botleft.visible) {
    if (!has.right || has.botRight) bot.frame = 'HorizontalLine';
    else if (!has.botLeft && !isVeryFirst) bot.frame = 'NgangDai';
  } else if (!has.botRight) {
    bot.frame = 'NgangDai';
    if (!has.right) bot.dx -= 20;
  } else if (has.right) bot.frame = 'NgangNormal';
}

/** Shows the inner corners that the walk has missed, and moves those that would leave a gap. */
function closeCorners({ botleft, topright, botright }: Pieces, has: Around): void {
  if (has.left && has.botLeft && !has.bot) {
    if (!has.right) botleft.dx -= 3;
    else if (!botleft.visible && (!topright.visible || !has.botRight)) innerCorner(botleft, 'LineTopLeft', 5, 11);
  }
  if (has.left && has.right && !has.topLeft) topright.dx += 3;
  if (has.botRight && !has.right && !botright.visible) innerCorner(botright, 'LineBotLeft', 17, -10);
}
