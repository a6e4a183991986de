import { KEY_STACK_DIRECTION } from '../../../../ui/kit/UIStackContainer.ts';

const { DIRECT_CENTER, DIRECT_LEFT_TOP, DIRECT_RIGHT_BOTTOM } = KEY_STACK_DIRECTION;

/** Where a seat is on the screen. A viewer, who has no seat, sees another player at the bottom. */
export const Situation = { MINE: 0, RIGHT: 1, TOP: 2, LEFT: 3, BOTTOM: 4 } as const;

/** The seat numbers that the two players of a solo table get, whatever the server says. */
export const SOLO_POSITION = { near: 0, far: 2 } as const;

interface Place {
  x: number;
  y: number;
  /** The card backs, seen from the seat. */
  box?: { x: number; y: number; isVertical: boolean };
  /** The cards that are shown at the end of a hand, seen from the seat. */
  shown: { x: number; y: number; direction: (typeof KEY_STACK_DIRECTION)[keyof typeof KEY_STACK_DIRECTION] };
}

export const PLACES: Record<number, Place | undefined> = {
  [Situation.MINE]: { x: 190, y: 590, shown: { x: 500, y: -120, direction: DIRECT_CENTER } },
  [Situation.RIGHT]: {
    x: 1130,
    y: 330,
    box: { x: -90, y: 10, isVertical: true },
    shown: { x: -80, y: 0, direction: DIRECT_RIGHT_BOTTOM },
  },
  [Situation.TOP]: {
    x: 640,
    y: 110,
    box: { x: 80, y: 5, isVertical: false },
    shown: { x: 40, y: 100, direction: DIRECT_CENTER },
  },
  [Situation.LEFT]: {
    x: 155,
    y: 330,
    box: { x: 90, y: 10, isVertical: true },
    shown: { x: 80, y: 0, direction: DIRECT_LEFT_TOP },
  },
  [Situation.BOTTOM]: {
    x: 640,
    y: 590,
    box: { x: 80, y: 5, isVertical: false },
    shown: { x: 40, y: -110, direction: DIRECT_CENTER },
  },
};

/** Rising seat numbers run anticlockwise from my seat. A viewer's own position is -1. */
export function situationOf(position: number, myPosition: number): number {
  return (position - Math.max(0, myPosition) + 4) % 4 || Situation.BOTTOM;
}
