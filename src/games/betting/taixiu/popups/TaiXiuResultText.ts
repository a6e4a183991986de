import { Sprite } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { returnResultChanLe, readResult, returnResultTaiXiu } from '../../../../rules/betting/taixiu.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { popupDiePicture, popupPicture } from '../game.ts';
import type { TaiXiuResultHistoryEntry } from '../TaiXiuGameBoard.ts';

const GAP = 5;
export const STATISTICS_STYLE = { fontSize: 23 };

/** The word for a call such as "tai". */
export const callText = (call: string): string => messageText(`RESULT_${call.toUpperCase()}`);

/** One result of the statistics: three dice in a column, odd or even above them, big or small below. */
export class TaiXiuResultText extends GameCompo {
  /** The newest result has the index 0. */
  constructor(
    private readonly _index: number,
    private readonly _entry: TaiXiuResultHistoryEntry,
  ) {
    super();
  }

  protected build(): void {
    const isNewest = this._index === 0;
    const faces = readResult(this._entry.result);
    const { width, height } = popupDiePicture(1);
    const pitch = height + GAP;
    this.addChild(
      new Sprite({ texture: popupPicture(isNewest ? 'lineFirstItemThongKe' : 'lineItemThongKe'), x: -14, y: -15 }),
      ...faces.map((face, index) => new Sprite({ texture: popupDiePicture(face), y: index * pitch })),
      makeText(this.returnTxtChanLe(...faces), STATISTICS_STYLE, width / 2, -GAP, Anchor.BOTTOM),
      makeText(this.returnTxtTaiXiu(...faces), STATISTICS_STYLE, width / 2, faces.length * pitch, Anchor.TOP),
    );
    if (isNewest)
      this.addChild(new Sprite({ texture: popupPicture('borderItemThongKe'), x: -7, y: -5, eventMode: 'none' }));
  }

  returnTxtChanLe(...dice: number[]): string {
    return callText(returnResultChanLe(dice));
  }

  returnTxtTaiXiu(...dice: number[]): string {
    return callText(returnResultTaiXiu(dice));
  }
}
