import { StringUtils } from '../src/core/utilities/StringUtils.ts';

/** The number that a text of the app shows. */
export const amountIn = (text = ''): number => Number(StringUtils.removeSeparate(text));
