import { BanCaConstants } from '../../../../src/rules/fish/BanCaConstants.ts';
import { gunsOf } from '../arsenal/GunRack.ts';
import { skillsOf } from '../arsenal/SkillMeter.ts';
import { quiet } from './quiet.ts';
import { every, together, toMe } from './Scene.ts';
import type { Scene } from './Scene.ts';
import { script } from './script.ts';

const { LASER, SOUND_WAVE, BOOM, TORPEDO } = BanCaConstants.SKILL_KIND;
const SKILLS = [LASER, SOUND_WAVE, BOOM, TORPEDO];
const BOSS_GUNS = [102, 101, 103, 104, 105, 107, 106];

/** I get one boss gun after the other, and each is loaded. At the end they are all gone. */
const bossGuns: Scene = (table) =>
  together(
    quiet(table),
    script(...BOSS_GUNS.map((gun) => [10, toMe(table, (player) => gunsOf(table, player).give(gun))] as const), [
      10,
      toMe(table, (player) => gunsOf(table, player).takeAll()),
    ]),
  );

/** One gun only, and again when it is empty. */
const oneGun =
  (gun: number): Scene =>
  (table) =>
    together(quiet(table), script([2, toMe(table, (player) => gunsOf(table, player).give(gun))], [60]));

/** My skills are always full, and a simulated player uses skills too. */
const skills: Scene = (table) => {
  let shots = 0;
  const use = (): void => table.simulated[0]?.shootSpecial(SKILLS[shots++ % SKILLS.length]!);
  const fill = toMe(table, (player) => skillsOf(table, player).earn(100));
  return together(quiet(table), every(1000, fill), every(12_000, use));
};

/** What others do with boss guns. */
const othersGuns: Scene = (table) => {
  let shots = 0;
  const use = (): void => table.simulated[0]?.shootSpecial(BOSS_GUNS[shots++ % 5]!);
  return together(quiet(table), every(5000, use));
};

export const gunScenes: Record<string, Scene> = {
  guns: bossGuns,
  skills,
  'others-guns': othersGuns,
  ...Object.fromEntries(BOSS_GUNS.map((gun) => [`gun-${gun}`, oneGun(gun)])),
};
