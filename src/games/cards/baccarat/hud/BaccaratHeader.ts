import { texture } from '../../../../net/resources/Atlases.ts';
import { game } from '../game.ts';
import { makeButton, makeText, TablePart } from '../parts.ts';
import { PROFILE_ATLAS } from '../seats/CoinDisplay.ts';
import { leaveTable } from './leaveTable.ts';

const MARGIN = 10;

/** The back button in the corner, with the number of the match under it. */
export class BaccaratHeader extends TablePart {
  /** Small enough to stay clear of the open road map. */
  private readonly _match = makeText('', { fontSize: 14 }, { anchor: 0, label: 'txtMatch' });

  constructor() {
    super();
    const face = texture(PROFILE_ATLAS, 'BtnBack');
    const place = { x: MARGIN + face.width / 2, y: MARGIN + face.height / 2 };
    this._match.position.set(MARGIN, MARGIN + face.height + 2);
    this.addChild(makeButton({ name: 'btnHeaderBack', face, ...place }, leaveTable), this._match);
    this.updateMatch(game().room?.matchId ?? 0);
  }

  updateMatch(matchId: number): void {
    this._match.text = `#${matchId}`;
  }
}
