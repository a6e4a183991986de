import type { Fields } from '../fields.ts';
import { FishRequests } from '../fishRequests.ts';
import type { Message } from '../Message.ts';
import type { MessageGroup } from '../RequestKeys.ts';
import { ALIAS_SUBS, Disguised, GUARDED_CATCH_SUB, NuevaBala } from './guard.ts';
import { ReportForm } from './ReportForm.ts';
import type { Guard } from './ReportForm.ts';

/** The configuration's switches of the integrity guard; each is off when absent. */
export interface GuardSwitches {
  /** The guarded forms. */
  IsShowButtonDownloadAPK?: boolean;
  /** The second computation of the check words. */
  EnalbeGoogleShare?: boolean;
  /** The alternative forms. */
  IsNuevaBala?: boolean;
  /** The disguised forms. */
  EnalbeFacebookShare?: boolean;
}

/** A shot or a hit in all the forms that it can take on the wire. */
export interface Report<F extends Fields> {
  usual: ReportForm<F>;
  guarded?: ReportForm<F>;
  nuevaBala?: ReportForm<F>;
  disguised?: ReportForm<F>[];
}

function family<F extends Fields>(plain: Message<F>, guard: Guard, group: MessageGroup): Report<F> {
  return {
    usual: new ReportForm(plain, 'none'),
    disguised: ALIAS_SUBS.map((sub) => new ReportForm(plain, guard, group, sub)),
  };
}

const { userFireMessage, catchFishMessage, skillCatchFishMessage, catchBossMapMessage, catchBoomFish } = FishRequests;

export const FishReports = {
  userFire: family(userFireMessage, 'none', Disguised.userUseSkillZZZZ),
  skillCatchFish: family(skillCatchFishMessage, 'none', Disguised.skillCatchFishZZZZ),
  catchFish: {
    ...family(catchFishMessage, 'tag', Disguised.catchFishZZZZ),
    guarded: new ReportForm(catchFishMessage, 'tag', catchFishMessage.group, GUARDED_CATCH_SUB),
    nuevaBala: new ReportForm(catchFishMessage, 'tag', NuevaBala, NuevaBala.Sub.fish),
  },
  catchBossMap: {
    ...family(catchBossMapMessage, 'tag', Disguised.catchBossMapZZZZ),
    guarded: new ReportForm(catchBossMapMessage, 'tag'),
    nuevaBala: new ReportForm(catchBossMapMessage, 'tag', NuevaBala, NuevaBala.Sub.boss),
  },
  catchBoomFish: {
    ...family(catchBoomFish, 'header', Disguised.catchBoomFishZZZZ),
    guarded: new ReportForm(catchBoomFish, 'header'),
    nuevaBala: new ReportForm(catchBoomFish, 'header', NuevaBala, NuevaBala.Sub.boom),
  },
  // In an area match the reports are always guarded.
  catchFishInArea: { usual: new ReportForm(FishRequests.catchFishInAreaMessage, 'tag') },
  catchBoomFishInFishArea: { usual: new ReportForm(FishRequests.catchBoomFishInFishArea, 'payload') },
};

/** The wire forms that the switches select; the app may use any of them. */
export function formsInUse<F extends Fields>(report: Report<F>, switches: GuardSwitches): ReportForm<F>[] {
  if (switches.EnalbeFacebookShare && report.disguised) return report.disguised;
  if (switches.IsNuevaBala && report.nuevaBala) return [report.nuevaBala];
  if (switches.IsShowButtonDownloadAPK && report.guarded) return [report.guarded];
  return [report.usual];
}
