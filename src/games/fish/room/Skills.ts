import type { BanCa } from './BanCa.ts';

/** Boss guns and skills, as the server hands them out and ends them. */
export class Skills {
  constructor(protected readonly room: BanCa) {}

  dispose(): void {}
}
