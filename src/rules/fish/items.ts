import { BanCaConstants } from './BanCaConstants.ts';

/** What an item does; the server names it beside the item's id. */
export const ITEM_KIND = {
  FREE: 2,
  DOUBLE_GOLD: 4,
  FREEZE: 7,
  DOUBLE_EXP: 8,
  LASER: 9,
  SOUND_WAVE: 10,
  BOMB: 11,
  MEDUSA: 12,
  CENTAUR: 13,
  POSEIDON: 14,
  MERMAID: 15,
  TOMATO: 16,
  BRICK: 17,
  CERBERUS: 18,
  TORPEDO: 19,
  LIGHTNING: 20,
  LIGHTNING_CHAIN: 21,
  DRAGON: 22,
} as const;

const { SKILL_KIND, BOSS } = BanCaConstants;

const skills: Partial<Record<number, number>> = {
  [ITEM_KIND.LASER]: SKILL_KIND.LASER,
  [ITEM_KIND.SOUND_WAVE]: SKILL_KIND.SOUND_WAVE,
  [ITEM_KIND.BOMB]: SKILL_KIND.BOOM,
  [ITEM_KIND.TORPEDO]: SKILL_KIND.TORPEDO,
};

const bossGuns: Partial<Record<number, number>> = {
  [ITEM_KIND.MEDUSA]: BOSS.MEDUSA,
  [ITEM_KIND.CENTAUR]: BOSS.CENTAUR,
  [ITEM_KIND.POSEIDON]: BOSS.POSEIDON,
  [ITEM_KIND.MERMAID]: BOSS.MERMAID,
  [ITEM_KIND.CERBERUS]: BOSS.CERBERUS,
  [ITEM_KIND.LIGHTNING]: BOSS.LIGHTNING,
  [ITEM_KIND.DRAGON]: BOSS.DRAGON,
};

/** The skill that an item starts, if it does. */
export const skillOfItem = (kind: number): number | undefined => skills[kind];
/** The boss gun that an item lends, if it does. */
export const gunOfItem = (kind: number): number | undefined => bossGuns[kind];
/** All others last for some seconds. */
export const hasSeconds = (kind: number): boolean => !skillOfItem(kind) && !gunOfItem(kind);

/** Items that are thrown at another player, by their ids. */
export const THROWN_ITEMS: Partial<Record<number, 'Tomato' | 'Brick'>> = { 12: 'Tomato', 13: 'Brick' };
