import { LineBScrollItem } from '../lineb/LineBScrollItem.ts';
import { dragon } from '../lineb/symbolKind.ts';
import { game } from './game.ts';

const cries = { [dragon]: 'dragon', 17: 'phoenix', 18: 'monkey' } as const;

export class ScrollItem extends LineBScrollItem {
  protected override playSound(): void {
    const cry = cries[this.type as keyof typeof cries];
    if (cry && this.isFirstRound) game().soundController.cue(cry);
  }
}
