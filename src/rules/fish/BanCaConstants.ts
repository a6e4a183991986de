const BOSS = {
  MEDUSA: 101,
  CENTAUR: 102,
  POSEIDON: 103,
  MERMAID: 104,
  CERBERUS: 105,
  LIGHTNING: 106,
  DRAGON: 107,
  CHARON: 109,
  HADES: 110,
} as const;

const SKILL_KIND = {
  LASER: 1,
  SOUND_WAVE: 2,
  BOOM: 3,
  TORPEDO: 4,
  LIGHTNING_CHAIN: 5,
  MEDUSA: 6,
  LIGHTNING: 7,
  HADES: 8,
  CHU_CUOI: 9,
} as const;

const SKILL_TYPE = {
  LASER: 201,
  SOUND_WAVE: 202,
  BOOM: 203,
  TORPEDO: 204,
  LIGHTNING: 205,
  HADES: 208,
  CHU_CUOI: 209,
} as const;

/** Numbers that the fish game and its server share. */
export const BanCaConstants = {
  LOBBY_SCREEN: 1,
  GAME_SCREEN: 2,
  BanCaGameID: 500,

  /** Fish types of the mini bosses that have a name. */
  BOSS_MINI: { ANGEL: 52, SANTA: 57, THANTAI: 59, CASAU: 60, CALONGDEN: 61, CUA: 62, BACHTUOC: 63, RUA: 64 },
  /** Fish types of the great bosses, which are also the types of the guns that they drop. */
  BOSS,

  SKILL_KIND,
  /** The gun that a seat takes for a skill. */
  SKILL_TYPE,
  /** Skills that last for their seconds; the others are one shot. */
  LIST_SKILL_KIND_COUNTDOWN: [
    SKILL_KIND.MEDUSA,
    SKILL_KIND.LIGHTNING,
    SKILL_KIND.HADES,
    SKILL_KIND.CHU_CUOI,
  ] as readonly number[],
  LIST_SKILL_TYPE_COUNTDOWN: [SKILL_TYPE.LIGHTNING, SKILL_TYPE.HADES, SKILL_TYPE.CHU_CUOI] as readonly number[],

  JACKPOT_TYPE: { MINI: 1, MINOR: 2, MAJOR: 3, GRAND: 4 },
  NOTITY_USER_WIN_TYPE: { BIG_WIN: 0, JACKPOT: 1, KILL_BOSS: 2 },
  REWARD_TYPE: {
    MONEY: 1,
    EXP: 2,
    ITEM: 3,
    UNLOCK_ROOM: 4,
    VQXS: 5,
    VIP_POINT: 6,
    ACHI_POINT: 7,
    SKILL: 8,
  },
  /** First field of a gift's text. */
  GIFT_BOX_REWARD_TYPE: {
    COIN: 0,
    CARD: 1,
    FREE_BULLET: 2,
    SPEED_BULLET: 3,
    DOUBLE_BULLET: 4,
    JACKPOT: 5,
    LUCKY_SPIN: 6,
    FREEZE: 7,
    DOUBLE_EXP: 8,
    Item: 9,
  },
  SPINE: { ANIMATION_DEFAULT: 'animation' },
} as const;

/** Guns below 100 are bought by the shot. */
export const isOrdinaryGun = (type: number): boolean => type < 100;
export const isBossGun = (type: number): boolean => type > 100 && type < 200;
export const isSkillGun = (type: number): boolean => type > 200;

const skillGuns: readonly (readonly [kind: number, gun: number])[] = [
  [SKILL_KIND.LASER, SKILL_TYPE.LASER],
  [SKILL_KIND.SOUND_WAVE, SKILL_TYPE.SOUND_WAVE],
  [SKILL_KIND.BOOM, SKILL_TYPE.BOOM],
  [SKILL_KIND.TORPEDO, SKILL_TYPE.TORPEDO],
  [SKILL_KIND.LIGHTNING, SKILL_TYPE.LIGHTNING],
  [SKILL_KIND.HADES, SKILL_TYPE.HADES],
  [SKILL_KIND.CHU_CUOI, SKILL_TYPE.CHU_CUOI],
];

/** The gun that a skill equips; other skills keep the player's gun. */
export const gunOfSkill = (kind: number): number | undefined => skillGuns.find(([skill]) => skill === kind)?.[1];
export const skillOfGun = (type: number): number | undefined => skillGuns.find(([, gun]) => gun === type)?.[0];
