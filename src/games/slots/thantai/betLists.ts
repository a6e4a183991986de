import type { SlideListLook } from '../framework/lists/SlideListBase.ts';
import { atlas } from './atlases.ts';
import { numberStyle } from './textStyles.ts';

const look = (width: number) => ({
  width,
  y: 620,
  background: { atlas: atlas.background, frame: 'BackgroundListRow', width },
  text: numberStyle(20),
});

/** The lists that rise from the boxes of the bar. */
export const lineListLook = (): SlideListLook => ({ ...look(132), x: 102, rowHeight: 35 });
export const stakeListLook = (): SlideListLook => ({ ...look(168), x: 262, rowHeight: 33 });
