import { BanCaConstants, gunOfSkill } from '../../../rules/fish/BanCaConstants.ts';

const { FREE_BULLET, SPEED_BULLET } = BanCaConstants.GIFT_BOX_REWARD_TYPE;

/**
 * A player's guns, skills and status effects. The seat's view is derived from it, in whatever order they begin and end.
 */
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
  gunSkillId?: number;
  /** The kind of the gift whose seconds run. */
  gift?: number;
  /** The seconds of an item run. */
  hasItem: boolean;
  /** That item pays for the shots. */
  hasFreeItem: boolean;
  /** The Medusa has turned the seat to stone. */
  medusaCC: boolean;
  /** The panel of guns is open. */
  isChoosingGun: boolean;
  /** In a match only ordinary guns shoot. */
  isInMatch: boolean;
  /** In a battle with a boss no fish can be locked. */
  isInBattle: boolean;
}

export const atRest = (): SeatState => ({
  baseGun: 0,
  isLent: false,
  hasItem: false,
  hasFreeItem: false,
  medusaCC: false,
  isChoosingGun: false,
  isInMatch: false,
  isInBattle: false,
});

export function gunInHand({ baseGun, bossGun, gunSkillId, isInMatch }: SeatState): number {
  if (isInMatch) return baseGun;
  return (gunSkillId !== undefined && gunOfSkill(gunSkillId)) || (bossGun ?? baseGun);
}

/** Whether the player may choose the price of the next shots. */
export function canChangePrice({ gunSkillId, gift }: SeatState): boolean {
  const hasSkillGun = gunSkillId !== undefined && gunOfSkill(gunSkillId) !== undefined;
  return !hasSkillGun && gift === undefined;
}

/** A lent gun can't be put away. */
export const canChangeGun = (state: SeatState): boolean => !state.isLent && canChangePrice(state);

export const canOpenBag = ({ gunSkillId, hasItem, gift, isInMatch }: SeatState): boolean =>
  gunSkillId === undefined && !hasItem && gift === undefined && !isInMatch;

/** In a match every shot takes points. */
export const shootsFree = ({ gift, hasFreeItem, isInMatch }: SeatState): boolean =>
  !isInMatch && (gift === FREE_BULLET || hasFreeItem);
export const shootsFast = ({ gift }: SeatState): boolean => gift === SPEED_BULLET;
