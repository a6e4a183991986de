import type { TableRuleOptions } from '../../../popups/table/PopupBetDialog.ts';
import { GameCompo } from '../../shared/GameCompo.ts';

/** The base of the rules that a game offers in the dialog for a new table. */
export abstract class RuleOptionsBase extends GameCompo implements TableRuleOptions {
  readonly Width: number = 10;
  readonly Height: number = 10;
  isSolo = false;
  enableOptionSolo = false;

  /** The rules as the game's server reads them. */
  abstract get Rule(): string;
  abstract set Rule(rules: string);

  defaultRule(): string {
    return this.Rule;
  }

  /** The lines that an invitation gains for these rules. */
  getInviteString(_rules: string): string {
    return '';
  }

  showEnable(_enabled: boolean): void {}
  getMoreData(): void {}
  showOptionSolo(): void {}
  hideOptionSolo(): void {}
}
