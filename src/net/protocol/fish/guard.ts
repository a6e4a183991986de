import { messageGroup } from '../RequestKeys.ts';

/*
 * The integrity guard of the fish game's reports: its ids and its computation.
 * A portal whose fish server checks another guard changes this file, and nothing else.
 */

/** Sub id of the guarded catch report, in the group of the plain one. */
export const GUARDED_CATCH_SUB = 303;

/** The group of the alternative reports. */
export const NuevaBala = messageGroup(3100, { fish: 1, boss: 2, boom: 3 });

/** The group of each family of disguised reports. */
export const Disguised = {
  userUseSkillZZZZ: messageGroup(3201, {}),
  catchFishZZZZ: messageGroup(3202, {}),
  skillCatchFishZZZZ: messageGroup(3203, {}),
  catchBossMapZZZZ: messageGroup(3204, {}),
  catchBoomFishZZZZ: messageGroup(3205, {}),
};

/** The Sub ids of a family's ten aliases. */
export const ALIAS_SUBS = [11, 23, 37, 41, 59, 67, 73, 89, 97, 101];

export interface Signer {
  userId: number;
  /** Which of the two computations of the check words the server expects. */
  usesSecondCheck: boolean;
}

const FNV_START = 0x811c9dc5;
const FNV_PRIME = 0x01000193;

function hash(bytes: Uint8Array, start: number): number {
  return bytes.reduce((sum, byte) => Math.imul(sum ^ byte, FNV_PRIME), start) >>> 0;
}

/** Header words 3 and 4, from the bytes of the report's plain fields. */
export function checkWords(report: Uint8Array, { usesSecondCheck }: Signer): [number, number] {
  const first = hash(report, usesSecondCheck ? ~FNV_START : FNV_START);
  return [first, hash(report, first)];
}

/** At most 20 characters that tie the report to its player. */
export function tag(report: Uint8Array, { userId }: Signer): string {
  return hash(report, FNV_START ^ userId).toString(36);
}
