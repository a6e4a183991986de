import { BanCaConstants } from './BanCaConstants.ts';

/** What an item does; the server names it beside the item's id. */
export const ITEM_KIND = {
  FREE: 2,
  DOUBLE_GOLD: 4,
  FREZZE: 7,
  DOUBLE_EXP: 8,
  LAZE: 9,
  SONIC: 10,
  BOOM: 11,
  MEDUSA: 12,
  CENTAUR: 13,
  POSEIDON: 14,
  MERMAID: 15,
  TOMATO: 16,
  BRICK: 17,
  CERBERUS: 18,
  TORPEDO: 19,
  ELECTRIC: 20,
  LightningChain: 21,
  DRAGON: 22,
} as const;

const { SKILL_KIND, BOSS } = BanCaConstants;

/** Kinds that change the shots, and kinds with an effect in the room. Both last for some seconds. */
const ListTypeBullet: readonly number[] = [ITEM_KIND.FREE, ITEM_KIND.DOUBLE_GOLD, ITEM_KIND.DOUBLE_EXP];
const ListTypeItemEffect: readonly number[] = [
  ITEM_KIND.FREZZE,
  ITEM_KIND.TOMATO,
  ITEM_KIND.BRICK,
  ITEM_KIND.LightningChain,
];

const ListTypeItemGunSkill: Partial<Record<number, number>> = {
  [ITEM_KIND.LAZE]: SKILL_KIND.LASER,
  [ITEM_KIND.SONIC]: SKILL_KIND.SOUND_WAVE,
  [ITEM_KIND.BOOM]: SKILL_KIND.BOOM,
  [ITEM_KIND.TORPEDO]: SKILL_KIND.TORPEDO,
};

const ListTypeItemGunBoss: Partial<Record<number, number>> = {
  [ITEM_KIND.MEDUSA]: BOSS.MEDUSA,
  [ITEM_KIND.CENTAUR]: BOSS.CENTAUR,
  [ITEM_KIND.POSEIDON]: BOSS.POSEIDON,
  [ITEM_KIND.MERMAID]: BOSS.MERMAID,
  [ITEM_KIND.CERBERUS]: BOSS.CERBERUS,
  [ITEM_KIND.ELECTRIC]: BOSS.LIGHTNING,
  [ITEM_KIND.DRAGON]: BOSS.DRAGON,
};

/** The skill that an item starts, if it does. */
export const skillOfItem = (kind: number): number | undefined => ListTypeItemGunSkill[kind];
/** The boss gun that an item lends, if it does. */
export const gunOfItem = (kind: number): number | undefined => ListTypeItemGunBoss[kind];

export const ITEM_GROUP = { TYPE_BULLET: 0, TYPE_ITEM_EFFECT: 1, TYPE_GUN_SKILL: 2, TYPE_GUN_BOSS: 3 } as const;

/** The group of an item's kind; nothing for a kind that the app doesn't know. */
export function checkTypeItemUse(kind: number): number | undefined {
  if (ListTypeBullet.includes(kind)) return ITEM_GROUP.TYPE_BULLET;
  if (ListTypeItemEffect.includes(kind)) return ITEM_GROUP.TYPE_ITEM_EFFECT;
  if (kind in ListTypeItemGunSkill) return ITEM_GROUP.TYPE_GUN_SKILL;
  return kind in ListTypeItemGunBoss ? ITEM_GROUP.TYPE_GUN_BOSS : undefined;
}

export const hasSeconds = (kind: number): boolean => ListTypeBullet.includes(kind) || ListTypeItemEffect.includes(kind);

/** The boss guns that the bag puts into the player's hand by itself, by the kind of their item. */
export const BAG_GUNS: Partial<Record<number, number>> = {
  [ITEM_KIND.CENTAUR]: BOSS.CENTAUR,
  [ITEM_KIND.CERBERUS]: BOSS.CERBERUS,
};

/** The default catalogue: each item's kind and the key of its label among the texts, by its id. */
export const ITEM_CONFIG: Partial<Record<number, { kind: number; label?: string }>> = {
  1: { kind: ITEM_KIND.FREE, label: 'FreeBullet' },
  2: { kind: ITEM_KIND.DOUBLE_GOLD, label: 'X2Bullet' },
  3: { kind: ITEM_KIND.DOUBLE_EXP, label: 'ExpX2' },
  4: { kind: ITEM_KIND.FREZZE, label: 'Freeze' },
  5: { kind: ITEM_KIND.LAZE, label: 'SkillLaze' },
  6: { kind: ITEM_KIND.SONIC, label: 'SkillSonicWave' },
  7: { kind: ITEM_KIND.BOOM, label: 'SkillBoom' },
  8: { kind: ITEM_KIND.MEDUSA, label: 'Medusa' },
  9: { kind: ITEM_KIND.CENTAUR, label: 'Centaur' },
  10: { kind: ITEM_KIND.POSEIDON, label: 'Poseidon' },
  11: { kind: ITEM_KIND.MERMAID, label: 'Mermaid' },
  12: { kind: ITEM_KIND.TOMATO, label: 'ItemTomato' },
  13: { kind: ITEM_KIND.BRICK, label: 'ItemBrick' },
  14: { kind: ITEM_KIND.CERBERUS },
  15: { kind: ITEM_KIND.TORPEDO },
  16: { kind: ITEM_KIND.ELECTRIC },
  17: { kind: ITEM_KIND.LightningChain },
};

/** Items that are thrown at another player, by their ids. */
export const TypeItem: Partial<Record<number, 'Tomato' | 'Brick'>> = { 12: 'Tomato', 13: 'Brick' };
