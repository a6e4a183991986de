/** Fish types with special behaviour; most others differ only in size and speed. */
export const BOMB = 23;
export const DANCING_BOSS = 33;
export const GIFT_BOX = 35;
/** Map bosses that look like the boss fish 32 and 33. */
export const PENNY = 51;
export const MOON_ANGEL = 52;
export const BLACK_DRAGON = 53;
export const GOLD_DRAGON = 54;
export const SANTA_CLAUS = 57;
export const LUCKY_GIFBOX = 58;
export const LUCKY_GOD = 59;

const FIRST_BOSS = 32;
const FIRST_MINI_BOSS = 35;
const FIRST_GREAT_BOSS = 51;

/** A boss of any kind; all lower types are ordinary fish. */
export const isBoss = (type: number): boolean => type >= FIRST_BOSS;
/** They come after a warning, one at a time. */
export const isBossFish = (type: number): boolean => isBoss(type) && type < FIRST_MINI_BOSS;
/** They swim among the fish; the gift box is one of them. */
export const isMiniBoss = (type: number): boolean => type >= FIRST_MINI_BOSS && type < FIRST_GREAT_BOSS;
/** A Mermaid has no notes for the others. */
export const hasNote = (type: number): boolean => type > 0 && type < 21 && type !== 9;
/** They have messages of their own. */
export const isGreatBoss = (type: number): boolean => type >= FIRST_GREAT_BOSS;
