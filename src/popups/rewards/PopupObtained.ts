import type { PopUpControllerPort } from '../../core/ports/popups.ts';
import { listText } from '../../core/texts.ts';
import { switches } from '../../ui/SecondTap.ts';
import type { AwardRecord } from './AwardRecord.ts';
import { ObtainedRewardList } from './ObtainedRewardList.ts';
import { RewardPopup } from './RewardPopup.ts';
import { VipProgress } from './VipProgress.ts';

const WIDTH = 883;
const HEIGHT = 574;
const HEIGHT_WITHOUT_VIP = 336;

/**
 * Shows what the portal has credited, one record after the other. A record that brought a new VIP level
 * is followed by the congratulation, which then asks for the next record.
 */
export class PopupObtained extends RewardPopup {
  listData: AwardRecord[] = [];
  staysOpen = false;

  private _indexDataShow = 0;
  private readonly _contentTop = new ObtainedRewardList();
  private readonly _contentBot = new VipProgress();

  constructor(private readonly _controller: PopUpControllerPort) {
    super(WIDTH, HEIGHT, ' ', undefined, _controller);
    this.name = 'popupObtained';
    switches.add(this);
  }

  protected title(): string {
    return listText('TitleObtained');
  }

  protected buttonText(): string {
    return listText('Close');
  }

  override initContent(): void {
    super.initContent();
    this.addChild(this._contentTop, this._contentBot);
    this.centre(this._contentTop, 70);
    this.centre(this._contentBot, 240);
  }

  override show(data: AwardRecord | AwardRecord[]): void {
    // More may come while the player still reads the last ones.
    const unread = this.visible ? this.listData.slice(this._indexDataShow) : [];
    this.listData = unread.concat(data);
    this._indexDataShow = 0;
    this.staysOpen = false;
    this._showRecord();
  }

  showNextData(): void {
    this._indexDataShow++;
    this._showRecord();
  }

  closePopup(): void {
    const newLevel = this.listData[this._indexDataShow]?.NewLevelVip;
    this.hide();
    if (newLevel) return this._controller.showPopupVipUp(newLevel);
    this._controller.onShowPopup?.(this);
    this.showNextData();
  }

  /** Without a record left the popup goes, and the stack is as it was before. */
  private _showRecord(): void {
    const record = this.listData[this._indexDataShow];
    if (!record) return this.hide();
    this._contentTop.updateItems(record.Award ?? []);
    this._contentBot.updateDataBot(record);
    this.setHeight(this._contentBot.visible ? HEIGHT : HEIGHT_WITHOUT_VIP);
    super.show();
  }

  protected override finishHide(): void {
    this._contentTop.hide();
    this._contentBot.hide();
    super.finishHide();
  }
}
