import { Sprite } from 'pixi.js';
import { messageText } from '../../../core/texts.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import type { TopEntry, TopList } from '../../../net/protocol/luckySpin.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { GamePopupBase } from '../../../ui/widgets/GamePopupBase.ts';
import { centredText, cutName } from '../../shared/sceneParts.ts';
import { ScrollList } from '../../shared/ScrollList.ts';
import { TabPair } from '../../shared/TabPair.ts';
import type { WheelService } from '../WheelService.ts';

const ATLAS = 'AtlasLuckySpinPopupItems';
const LIST = { x: 20, y: 65, width: 750, height: 445, gap: 5 };

const tabLook = (frame: string, fill: string, stroke: string) => ({
  texture: texture(ATLAS, frame),
  style: {
    fontFamily: fontName('fontHelvetins'),
    fontSize: 28,
    fontWeight: 'bold',
    fill,
    stroke,
    strokeThickness: 3,
  } as const,
});

export class LuckySpinTopRow extends Sprite {
  constructor(rank: number, entry: TopEntry) {
    super(texture(ATLAS, 'itemsRow'));
    const cells = [
      { text: String(rank), x: 10, anchor: 0, fill: 'white' },
      { text: cutName(String(entry.NickName ?? '')), x: 110, anchor: 0, fill: 'white' },
      { text: Coin(entry.Coin), x: 430, anchor: 0.5, fill: 'yellow' },
      { text: entry.Time, x: 620, anchor: 0.5, fill: 'white' },
    ];
    for (const { text, x, anchor, fill } of cells) {
      const style = { fontFamily: fontName('fontHelvetins'), fontSize: 24, fill };
      this.addChild(centredText(text, style, x, this.height / 2)).anchor.x = anchor;
    }
  }
}

/** The latest winners and those of the month. A tab loads its list each time that it is chosen. */
export class LuckySpinTopPopup extends GamePopupBase {
  override label = 'popupTopLuckySpin';
  private _tabs!: TabPair;
  private _list!: ScrollList;
  private _isRecent = true;

  constructor(private readonly _service: WheelService) {
    super(800, 520);
  }

  override initContent(): void {
    // The picture takes the place of the drawn panel.
    this.background!.visible = false;
    const panel = this.bg!.addChild(new Sprite(texture(ATLAS, 'bgPopupTopLuckySpin')));
    const looks = {
      active: tabLook('TopWinActive', '#fff600', '#9611a3'),
      inactive: tabLook('TopWinDisable', '#ffffff', '#b815c7'),
    };
    this._tabs = new TabPair(this, looks, [
      { label: 'topRecent', caption: messageText('txtTopRecently'), onTap: () => this.onClickTopRecent() },
      { label: 'topInMonth', caption: messageText('txtTopMonthly'), onTap: () => this.onClickTopInMonth() },
    ]);
    this._tabs.moveTo(panel.width / 2 - this._tabs.left.width, 1);
    const thumb = { texture: texture(ATLAS, 'ScrollThump'), x: 1, width: 16, height: 209 };
    const bar = { x: panel.width - 40, y: LIST.y + 1, track: texture(ATLAS, 'ScrollBar'), thumb };
    this._list = this.addChild(new ScrollList({ ...LIST, bar }));
  }

  showPopup(): void {
    this.show();
    this.onClickTopRecent();
  }

  onClickTopRecent(): void {
    this._isRecent = true;
    this._tabs.activate(this._tabs.left);
    this._service.getTopUsers('Recent', (data) => this.onGetUserRecent(data));
  }

  onClickTopInMonth(): void {
    this._isRecent = false;
    this._tabs.activate(this._tabs.right);
    this._service.getTopUsers('InMonth', (data) => this.onGetUserInMonth(data));
  }

  onGetUserRecent(data: TopList | null): void {
    if (this._isRecent) this._fill(data);
  }

  onGetUserInMonth(data: TopList | null): void {
    if (!this._isRecent) this._fill(data);
  }

  private _fill(data: TopList | null): void {
    this._list.setRows((data?.listUser ?? []).map((entry, index) => new LuckySpinTopRow(index + 1, entry)));
    this._list.updateScrollBar();
  }
}
