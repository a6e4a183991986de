import { shownToGame } from '../src/core/money.ts';
import { StringUtils } from '../src/core/utilities/StringUtils.ts';

/** The number that a text of the app shows. */
export const amountIn = (text = ''): number => Number(StringUtils.removeSeparate(text));

/** The same in the coins of the game's server. */
export const gameCoinsIn = (text?: string): number => shownToGame(amountIn(text));
