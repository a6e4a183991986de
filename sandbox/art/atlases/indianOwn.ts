import type { AtlasTable } from '../frames.ts';
import { frame } from '../frames.ts';
import { lifted, placed } from '../kit/combine.ts';
import { totemPole } from '../kit/prairie.ts';

/** The figure beside Indian's reels, which the app brings itself. */
export const indianOwn: AtlasTable = {
  AtlasIndianOwn: { IndianFigure: frame(290, 490, lifted(placed(10, 6, 280, 478, totemPole), 10, 2)) },
};
