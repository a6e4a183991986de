import { Container, Sprite, Texture } from 'pixi.js';
import type { Text } from 'pixi.js';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { messageText } from '../../../../core/texts.ts';
import type { BetRange } from '../../../../net/protocol/betting.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { centred, game, makeButton } from '../game.ts';
import { BauCuaPopupBase } from './BauCuaPopupBase.ts';

const ATLAS = 'AtlasBauCuaPopupChoiceRate';
const ROW = { x: 490, y: 315, pitch: 235 };
const NOTICE = { x: 500, y: 90 };
const CHOOSE_STYLE = {
  fontSize: 28.12,
  stroke: '#5d1e00',
  strokeThickness: 2,
  dropShadow: true,
  dropShadowColor: '#783000',
  dropShadowAlpha: 0.97,
  dropShadowAngle: 0.9,
  dropShadowDistance: 4,
};
const LIMITS_STYLE = {
  fontSize: 29.24,
  fill: '#fffd6e',
  align: 'center',
  wordWrap: true,
  wordWrapWidth: 150,
  breakWords: false,
} as const;

const LIMITS_WIDTH = 180;

const image = (frame: string): Texture => texture(ATLAS, frame);
const write = (words: string, style: TextStyleRecord, x: number, y: number): Text =>
  makeText(words, { fontFamily: fontName('fontAzuki'), ...style }, x, y, Anchor.CENTRE);

function makeCard({ brid, brn, brmc, brxc }: BetRange, index: number): Container {
  const card = new Container({ label: `betRange${brid}`, x: ROW.pitch * index });
  const button = makeButton(image('BtnVipChoiceRate'), '', 45, 300);
  // Only the higher amount may begin a line.
  const limits = write(`${coinText(brmc)}\u00a0- ${coinText(brxc)}`, LIMITS_STYLE, 118, 245);
  fitWidth(limits, LIMITS_WIDTH);
  card.addChild(
    new Sprite(image('bgVipPopupChoiceRate')),
    write(brn, { fontSize: 31.4 }, 120, 22),
    centred(textures(ATLAS, 'vipCoinPopupChoiceRate')[index] ?? Texture.EMPTY, { x: 120, y: 160 }),
    button,
    write(messageText('txtChooseBtn'), CHOOSE_STYLE, button.x + 74, button.y + 28),
    centred(image('sticker'), { x: 118, y: 245 }),
    limits,
  );
  card.interactButtonMode = true;
  return card;
}

/** One card for each range, in a centred row. */
class BauCuaBetRangeCards extends Container {
  constructor(ranges: readonly BetRange[], onChoose: (id: number) => void) {
    super({ x: ROW.x, y: ROW.y });
    ranges.forEach((range, index) => (this.addChild(makeCard(range, index)).mouseclick = () => onChoose(range.brid)));
    this.pivot.set(this.width / 2, this.height / 2);
  }
}

/** The choice of a bet range. A choice holds at once, without waiting for the server. */
export class BauCuaBetRangePopup extends BauCuaPopupBase {
  readonly popupConfig = {
    popupBg: image('bgPopupChoiceRate'),
    bgX: 120,
    bgY: 80,
    popupClsBtn: image('closeBtnPopupChoiceRate'),
    clsBtnX: 950,
    clsBtnY: -10,
    popupTitle: messageText('txtBetRate'),
    titleTextstyle: { fontFamily: fontName('fontAzuki'), fontSize: 35.6, stroke: '#4c1208', strokeThickness: 3 },
    noticeTextstyle: { fontSize: 20.6 },
  };
  private _cards?: Container;

  constructor(owner: PopupOwner) {
    super(owner);
    this.label = 'popupChoiceBetRateBaucua';
    this.init();
  }

  protected build(): void {
    this.initBackGround(this.popupConfig);
    this.bgPopup.addChild(
      centred(image('bgNotice'), NOTICE),
      write(messageText('txtNoticeChoiceBet'), this.popupConfig.noticeTextstyle, NOTICE.x, NOTICE.y),
    );
  }

  /** Replaces the cards. */
  initData(ranges: readonly BetRange[]): void {
    this._cards?.destroy({ children: true });
    this._cards = this.bgPopup.addChild(new BauCuaBetRangeCards(ranges, (id) => this.onClickChoiceBetRateBauCua(id)));
  }

  onClickChoiceBetRateBauCua(id: number): void {
    const scene = game();
    const range = scene.gameBoard.listBetCoinRoom.find(({ brid }) => brid === id);
    this.isShow = false;
    scene.popupController.hideAllPopup();
    if (!range) return;
    scene.chooseRange(range);
    scene.applyLimits(range.brmc, range.brxc);
  }
}
