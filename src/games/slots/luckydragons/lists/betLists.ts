/*
 * Describes the look of the list of line counts and of the list of stakes as plain data, built
 * anew on each call.
 */
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { SlideListLook } from '../../framework/lists/SlideListBase.ts';
import { atlas } from '../atlases.ts';
import { numberStyle } from '../textStyles.ts';

/** The top of the list of line counts, closed and open. */
const POSYSTARTTWEEN = 620;
/**
 * Smaller than the closed value, so opening lifts the list by 620 - 435 = 185 pixels.
 */
const POSYENDTWEEN = 435;

export const lineListLook = (): SlideListLook => ({
  x: 122,
  y: POSYSTARTTWEEN,
  openY: POSYENDTWEEN,
  width: 125,
  rowHeight: 35,
  padding: 3,
  background: { atlas: atlas.background, frame: 'BackgroundListRow', keepsSize: true },
  text: PreLoaderConfig.CompoListNumRowBet.styleNormal ?? numberStyle(20),
});

export const stakeListLook = (): SlideListLook => ({
  x: 260,
  y: 630,
  width: 153,
  rowHeight: 33,
  window: { width: 155, extraHeight: 4 },
  rowPlate: { atlas: atlas.background, frame: 'BackGroundLine', border: 0xf2c14e },
  text: numberStyle(20),
});
