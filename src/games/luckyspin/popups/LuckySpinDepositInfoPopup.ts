import { messageText } from '../../../core/texts.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import type { DepositEntry, DepositInfo } from '../../../net/protocol/luckySpin.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { GamePopupBase } from '../../../ui/widgets/GamePopupBase.ts';
import { centredText } from '../../shared/sceneParts.ts';
import { ScrollList } from '../../shared/ScrollList.ts';
import type { WheelService } from '../WheelService.ts';

const [WIDTH, HEIGHT] = [580, 425];
const BAND = { x: 5, y: GamePopupBase.TITLE_HEIGHT + 5, width: WIDTH - 10, height: 50, color: 0x692474 };
const CELL_GAP = 4;
const LIST = { x: BAND.x, y: 110, width: BAND.width, height: HEIGHT - 115, gap: 10 };

/** Which deposits bring how many free turns. The table is loaded once. */
export class LuckySpinDepositInfoPopup extends GamePopupBase {
  override label = 'popupDepositInfo';
  private readonly _list = new ScrollList(LIST);

  constructor(private readonly _service: WheelService) {
    super(WIDTH, HEIGHT, messageText('txtHeaderPopupGuide'));
  }

  override initContent(): void {
    const { x, y, width, height, color } = BAND;
    this.addChild(Graphics.RoundedRectComplex(x, y, width, height, 5, 5, 0, 0, color));
    this.addChild(
      centredText(messageText('TextDepositInfo'), { fontSize: 20, fill: 0xffffff }, WIDTH / 2, y + height / 2),
    );
    this.addChild(this._list);
    this._service.getDepositInfo((data) => this.callbackOnLoadingDepositInfo(data));
  }

  callbackOnLoadingDepositInfo(data: DepositInfo | null): void {
    this._list.setRows((data?.depositInfo ?? []).map((entry) => this.drawItemsDepositInfo(entry)));
  }

  drawItemsDepositInfo({ Coin: amount, SpinCount }: DepositEntry): Graphics {
    const row = new Graphics();
    const width = (BAND.width - CELL_GAP) / 2;
    const style = { fontFamily: fontName('fontHelvetins'), fontSize: 18, fill: 0xffffff };
    const cells = [
      `${messageText('TextPopupItemsMoney')} ${Coin(amount)}`,
      `${SpinCount} ${messageText('TextPopupItemsNumberFree')}`,
    ];
    cells.forEach((text, column) => {
      const x = column * (width + CELL_GAP);
      row.rect(x, 0, width, BAND.height).paint(BAND.color);
      row.addChild(centredText(text, style, x + width / 2, BAND.height / 2));
    });
    return row;
  }
}
