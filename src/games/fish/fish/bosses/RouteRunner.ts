import type { Boss } from './Boss.ts';

/** One action of a boss. It calls `next` when it has ended. */
export type Step = (boss: Boss, next: () => void) => void;

/** Leads a boss from step to step. */
export class RouteRunner {
  private _at = 0;

  constructor(
    private readonly _boss: Boss,
    private readonly _steps: readonly Step[],
    private readonly _onEnd: () => void,
  ) {}

  start(): void {
    this._run(0);
  }

  /** Final: a running step can no longer start the next one. */
  stop(): void {
    this._at = -1;
  }

  private _run(at: number): void {
    this._at = at;
    const step = this._steps[at];
    if (!step) this._onEnd();
    else step(this._boss, () => this._at === at && this._run(at + 1));
  }
}
