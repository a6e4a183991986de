import type { FormationRecord } from '../../../rules/fish/formations/planFormation.ts';
import type { BanCa } from '../room/BanCa.ts';

/** Lets formations swim through the empty sea. */
export class CaTranManager {
  constructor(protected readonly room: BanCa) {}

  initCaTran(_record: FormationRecord): void {}

  dispose(): void {}
}
