import type { SlideListLook } from '../framework/lists/SlideListBase.ts';
import { atlas } from './atlases.ts';
import { numberStyle } from './textStyles.ts';

const look = () => ({
  y: 620,
  background: { atlas: atlas.background, frame: 'BackgroundListRow' },
  text: numberStyle(20),
});

/** The lists that rise from the boxes of the bar. */
export const lineListLook = (): SlideListLook => ({ ...look(), x: 123, width: 132, rowHeight: 35 });
export const stakeListLook = (): SlideListLook => ({ ...look(), x: 260, width: 165, rowHeight: 33 });
