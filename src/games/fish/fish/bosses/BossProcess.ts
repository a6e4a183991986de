import type { BanCa } from '../../room/BanCa.ts';

export interface NewBoss {
  id: number;
  type: number;
  /** Where some bosses come from. */
  path: number;
}

/** Lets bosses come. There is at most one great boss, and a newer one takes its place. */
export class BossProcess {
  constructor(protected readonly room: BanCa) {}

  addBossMap(_boss: NewBoss): void {}

  dispose(): void {}
}
