import type { SlideListLook } from '../framework/lists/SlideListBase.ts';
import { atlas } from './atlases.ts';
import { numberStyle } from './textStyles.ts';

const background = { atlas: atlas.background, frame: 'BackgroundListRow' };

/** The lists that rise from the boxes of the bar. */
export const lineListLook = (): SlideListLook => ({
  x: 123,
  y: 620,
  width: 132,
  rowHeight: 35,
  background,
  text: numberStyle(20),
});

export const stakeListLook = (): SlideListLook => ({
  x: 260,
  y: 620,
  width: 165,
  rowHeight: 33,
  background,
  text: numberStyle(20),
});
