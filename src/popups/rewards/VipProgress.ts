import { Container, NineSliceSprite, Rectangle, Sprite, Text } from 'pixi.js';
import { listText } from '../../core/texts.ts';
import { Coin, FormatNumber } from '../../core/utilities/coins.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { fitWidth, toTextStyle } from '../../ui/extensions/text.ts';
import { sliceBorders } from '../../ui/sliceBorders.ts';
import { CompoBase } from '../../ui/widgets/CompoBase.ts';
import type { AwardRecord, VipLevel } from './AwardRecord.ts';
import { GOLD_LETTERS, REWARD_SHADOW } from './RewardPopup.ts';
import { VipIconLight } from './VipIcon.ts';

const ATLAS = 'AtlasPopupBrisa';
const HEIGHT = 242;
const BAR = 263;
const TEXT_WIDTH = 400;

/** Middle of the two texts, from the bar's left end. */
const TEXT_X = 150;

/** How far the player has come from one VIP level to the next. */
export class VipProgress extends CompoBase {
  private readonly _iconCurrentVip = new VipIconLight();
  private readonly _iconNextVip = new VipIconLight();
  private readonly _groupBase = new Container();
  private readonly _base = new Sprite(texture(ATLAS, 'base'));
  private readonly _newVipPoint = caption(toTextStyle({ ...GOLD_LETTERS, fontSize: 36 }));
  private readonly _vipPointNeed = caption(
    toTextStyle({ fontFamily: 'Arial', fontWeight: 'bold', fontSize: 25, fill: 0xffffff, ...REWARD_SHADOW }),
  );

  constructor() {
    super();
    const panel = this.addChild(
      new NineSliceSprite({ texture: texture(ATLAS, 'bgContent'), height: HEIGHT, ...sliceBorders(5) }),
    );
    const frame = new Sprite(texture(ATLAS, 'bgBase'));
    const cover = new Sprite(texture(ATLAS, 'ovelayBase'));
    const edges = Graphics.RoundedRect(7, 5, frame.width - 14, frame.height - 15, 18, 0xffffff);
    this._base.position.set(7, 5);
    cover.position.set(7, 5);
    this._base.mask = edges;
    this._groupBase.addChild(frame, this._base, cover, edges, this._newVipPoint, this._vipPointNeed);
    this._groupBase.position.set((panel.width - frame.width) / 2, (HEIGHT - frame.height) / 2);
    this._newVipPoint.anchor.y = 1;
    this._newVipPoint.position.set(TEXT_X, -20);
    this._vipPointNeed.position.set(TEXT_X, frame.height / 2 + 40);
    this._iconCurrentVip.position.set(125, HEIGHT / 2);
    this._iconNextVip.position.set(675, HEIGHT / 2);
    this.boundsArea = new Rectangle(0, 0, panel.width, HEIGHT);
    this.addChild(this._iconCurrentVip, this._iconNextVip, this._groupBase);
  }

  /** Hidden when the record doesn't tell both levels. */
  updateDataBot({ CurrentVip, NextVip, CurrentVipPoint = 0, VipPoint = 0 }: AwardRecord): void {
    this.hide();
    this.visible = !!CurrentVip && !!NextVip;
    if (!CurrentVip || !NextVip) return;
    this._iconCurrentVip.updateIconVip(CurrentVip);
    this._iconNextVip.updateIconVip(NextVip);
    this._base.x = 7 - BAR * (1 - vipFraction(CurrentVip, NextVip, CurrentVipPoint));
    this._newVipPoint.text = StringUtils.formatString(listText('txtYouGot'), FormatNumber(VipPoint));
    const missing = Math.max(0, NextVip.VipPoint - CurrentVipPoint);
    this._vipPointNeed.text = StringUtils.formatString(listText('txtYouNeed'), Coin(missing));
    fitWidth(this._newVipPoint, TEXT_WIDTH);
    fitWidth(this._vipPointNeed, TEXT_WIDTH);
  }

  hide(): void {
    this._iconCurrentVip.hideIcon();
    this._iconNextVip.hideIcon();
  }
}

/** From 0 at the current level's points to 1 at the next one's; 1 when both levels have the same points. */
function vipFraction(current: VipLevel, next: VipLevel, points: number): number {
  const span = next.VipPoint - current.VipPoint;
  return span > 0 ? Math.min(Math.max((points - current.VipPoint) / span, 0), 1) : 1;
}

function caption(style: ReturnType<typeof toTextStyle>): Text {
  return new Text({ style, anchor: { x: 0.5, y: 0 } });
}
