import { BanCaConstants, gunOfSkill } from '../../../rules/fish/BanCaConstants.ts';

const { FREE_BULLET, SPEED_BULLET } = BanCaConstants.GIFT_BOX_REWARD_TYPE;

/** What a player has and goes through. What his seat shows follows from it, in whatever order things begin and end. */
export interface SeatState {
  /** The gun that is bought by the shot. */
  baseGun: number;
  /** The boss gun in hand. */
  bossGun?: number;
  /** Coins for a shot of the boss gun, once minus or plus has chosen them. */
  bossPower?: number;
  /** An item has lent that gun: it can't be put away. */
  isLent: boolean;
  /** The kind of the skill whose gun or mask is on the seat. */
  skill?: number;
  /** The kind of the gift whose seconds run. */
  gift?: number;
  /** The seconds of an item run. */
  hasItem: boolean;
  /** That item pays for the shots. */
  hasFreeItem: boolean;
  /** A boss has looked at the player. */
  isStone: boolean;
  /** The panel of guns is open. */
  isChoosingGun: boolean;
  /** In a match only ordinary guns shoot. */
  isInMatch: boolean;
}

export const atRest = (): SeatState => ({
  baseGun: 0,
  isLent: false,
  hasItem: false,
  hasFreeItem: false,
  isStone: false,
  isChoosingGun: false,
  isInMatch: false,
});

export function gunInHand({ baseGun, bossGun, skill, isInMatch }: SeatState): number {
  if (isInMatch) return baseGun;
  return (skill !== undefined && gunOfSkill(skill)) || (bossGun ?? baseGun);
}

/** Whether the player may choose another gun now. */
export function canChangeGun({ isLent, skill, gift }: SeatState): boolean {
  const hasSkillGun = skill !== undefined && gunOfSkill(skill) !== undefined;
  return !isLent && !hasSkillGun && gift === undefined;
}

export const canOpenBag = ({ skill, hasItem, isChoosingGun }: SeatState): boolean =>
  skill === undefined && !hasItem && !isChoosingGun;

export const shootsFree = ({ gift, hasFreeItem }: SeatState): boolean => gift === FREE_BULLET || hasFreeItem;
export const shootsFast = ({ gift }: SeatState): boolean => gift === SPEED_BULLET;
