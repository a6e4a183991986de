import { Container, Sprite, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { BtnBetAll, BtnGiamDongCuoc, BtnGiamTienCuoc, BtnTangDongCuoc, BtnTangTienCuoc } from './betButtons.ts';
import type { SizesByLength } from '../fontSizeByLength.ts';
import { BarCoins } from './BarCoins.ts';
import type { CoinsMotion } from './BarCoins.ts';
import { BtnAutoSpin } from './BtnAutoSpin.ts';
import { BtnSpin } from './BtnSpin.ts';
import type { ButtonCaption, ButtonPictures, SlotButton } from './SlotButton.ts';
import { SlotControlBarBase } from './SlotControlBarBase.ts';

/** A picture that holds a value, and may have a caption along its lower edge. */
export interface BarBox extends PointData {
  frame: string;
  /** The picture under the pointer, while the box is a button. */
  hover?: string;
  /** Key of the caption's text. */
  caption?: string | undefined;
  /** Font size of the caption; 12 by default. */
  captionSize?: number;
  /** Pixels between the caption and the lower edge; 4 by default. */
  captionLift?: number;
  /** The caption's centre below the top of the box, in place of `captionLift`. */
  captionY?: number;
  /** The value's centre below the top of the box. By default it is centred in the room above the caption. */
  valueY?: number;
  /** The value's centre right of the box's left edge; the box's middle by default. */
  valueX?: number;
  /** Replaces entries of the bar's `number` style. */
  valueStyle?: TextStyleRecord;
  sizes?: SizesByLength;
}

export interface BarButton extends PointData {
  pictures: ButtonPictures;
  /** For the step buttons. */
  scale?: number;
}

/** The pixels of a box's width that its frame takes; a longer amount is written smaller. */
const BOX_RIM = 18;

/** The places, pictures and text styles of the bar of a game with lines. */
export interface LineBarLook {
  atlas: string;
  lines: BarBox;
  betCoin: BarBox;
  totalBet: BarBox;
  coinWin: BarBox;
  balance: BarBox;
  /** What differs in these two boxes when the configuration switches their lists off. */
  linesAlone?: Partial<BarBox>;
  betCoinAlone?: Partial<BarBox>;
  /** Without the list of line counts, the line buttons are still shown, though disabled. */
  keepsLineButtons?: boolean;

  coinsMotion?: CoinsMotion;

  /** `labelY` is the centre of the button's word below its top; `numberAlpha` is for the count of free spins. */
  spin: BarButton & { labelY?: number; numberAlpha?: number };
  autoSpin: BarButton & { on: ButtonPictures };
  betAll: BarButton;
  betUp: BarButton;
  betDown: BarButton;
  linesUp: BarButton;
  linesDown: BarButton;

  number: TextStyleRecord;
  caption: TextStyleRecord;
  /** The caption's style under the pointer. */
  captionHover: TextStyleRecord;
}

/** The usual bar of a game with lines: level, lines, stake, win and balance in boxes, and their buttons. */
export abstract class LineBarBase extends SlotControlBarBase {
  declare btnSpin: BtnSpin;
  btnAutoSpin!: BtnAutoSpin;
  btnBetAll!: BtnBetAll;

  protected abstract get look(): LineBarLook;

  // Games with button classes of their own override these.

  protected makeSpinButton(pictures: ButtonPictures): BtnSpin {
    return new BtnSpin(pictures, 'btnSpin');
  }
  protected makeAutoSpinButton(off: ButtonPictures, on: ButtonPictures, caption: ButtonCaption): BtnAutoSpin {
    return new BtnAutoSpin(off, on, 'btnAutoSpin', caption);
  }
  protected makeBetAllButton(pictures: ButtonPictures, caption: ButtonCaption): BtnBetAll {
    return new BtnBetAll(pictures, 'btnBetAll', caption);
  }

  protected build(): void {
    const { look } = this;
    this._buildLines(look);
    this._buildBet(look);
    const win = this.addBox(look.coinWin);
    const balance = this.addBox(look.balance);
    this.coins = new BarCoins([balance], win, look.coinsMotion);
    balance.label = 'txtCoin';
    win.label = 'txtCoinWin';

    const { betAll, autoSpin, caption: normal, captionHover: hover } = look;
    const captionOf = (key: string): ButtonCaption => ({ text: messageText(key), normal, hover });
    this.btnBetAll = this.addControl(this.makeBetAllButton(betAll.pictures, captionOf('txtBetAll')), betAll);
    this.btnAutoSpin = this.addChild(this.makeAutoSpinButton(autoSpin.pictures, autoSpin.on, captionOf('txtAutoSpin')));
    this.btnAutoSpin.position.copyFrom(autoSpin);
    this._buildSpin(look.spin);
  }

  override changeNumBtnSpin(label: number | string): void {
    super.changeNumBtnSpin(label);
    this.txtBtnQuay.alpha = typeof label === 'number' ? (this.look.spin.numberAlpha ?? 1) : 1;
  }

  private _buildLines({ lines, linesAlone, linesDown, linesUp, keepsLineButtons }: LineBarLook): void {
    const { isShow: hasList } = PreLoaderConfig.CompoListNumRowBet;
    this.txtNumRow = hasList
      ? this.addBox(lines, () => this.display.openTableLine())
      : this.addBox({ ...lines, ...linesAlone });
    if (!hasList && !keepsLineButtons) return;
    const buttons = [
      this.addControl(new BtnGiamDongCuoc(linesDown.pictures, 'btnGiamDongCuoc'), linesDown, hasList),
      this.addControl(new BtnTangDongCuoc(linesUp.pictures, 'btnTangDongCuoc'), linesUp, hasList),
    ];
    for (const button of buttons) button.enabled = hasList;
  }

  private _buildBet({ betCoin, betCoinAlone, totalBet, betUp, betDown }: LineBarLook): void {
    this.txtBetCoin = PreLoaderConfig.IsShowListBetCoin
      ? this.addBox(betCoin, () => this.display.openTableBetCoin())
      : this.addBox({ ...betCoin, ...betCoinAlone });
    this.txtTotalBetCoin = this.addBox(totalBet);
    this.txtTotalBetCoin.label = 'txtTotalBetCoin';
    this.addControl(new BtnTangTienCuoc(betUp.pictures, 'btnTangTienCuoc'), betUp);
    this.addControl(new BtnGiamTienCuoc(betDown.pictures, 'btnGiamTienCuoc'), betDown);
  }

  private _buildSpin({ pictures, x, y, labelY }: LineBarLook['spin']): void {
    this.btnSpin = this.addChild(this.makeSpinButton(pictures));
    this.btnSpin.position.set(x, y);
    const { width, height } = this.btnSpin.upSprite;
    this.txtBtnQuay = this.addText(x + width / 2, y + (labelY ?? height * 0.69), this.labelStyles?.word ?? {});
  }

  /** Returns the text of the value. With an action the box is a button. */
  protected addBox(look: BarBox, action?: () => void): Text {
    const { frame, x, y, valueX, valueY, valueStyle, sizes } = look;
    const picture = texture(this.look.atlas, frame);
    const box = this.addChild(new Container({ x, y }));
    const caption = this.makeCaption(look);
    if (action) this.betControls.push(box.addChild(this._makeBoxButton(look, action, caption)));
    else box.addChild(new Sprite({ texture: picture, label: frame }));
    if (caption) box.addChild(caption);
    const middle = valueY ?? (caption ? picture.height * 0.26 + 7 : picture.height / 2);
    const style = { ...this.look.number, ...valueStyle };
    const value = this.addText(x + (valueX ?? picture.width / 2), y + middle, style, '0', sizes);
    value.widthLimit = picture.width - BOX_RIM;
    return value;
  }

  /** Placed relative to the corner of its box. */
  protected makeCaption({ frame, caption, captionSize = 12, captionLift = 4, captionY }: BarBox): Text | undefined {
    if (caption === undefined) return undefined;
    const { width, height } = texture(this.look.atlas, frame);
    const style = toTextStyle({ ...this.look.caption, fontSize: captionSize });
    const text = new Text({ text: messageText(caption), style, anchor: 0.5, eventMode: 'none' });
    text.position.set(width / 2, captionY ?? height - text.height / 2 - captionLift);
    return text;
  }

  private _makeBoxButton(
    { frame, hover: hoverFrame = frame }: BarBox,
    action: () => void,
    caption?: Text,
  ): TextureButton {
    const { atlas, captionHover } = this.look;
    const picture = texture(atlas, frame);
    const button = new TextureButton(picture, texture(atlas, hoverFrame), picture, frame);
    button.mouseclick = action;
    if (!caption) return button;
    const normal = caption.style;
    const hover = toTextStyle({ ...captionHover, fontSize: normal.fontSize });
    button.pointerOver(() => (caption.style = hover));
    button.pointerOut(() => (caption.style = normal));
    button.pointerDown(() => (caption.style = normal));
    return button;
  }

  /** Adds a button that is switched with the other controls of the bet, unless `isSwitched` is false. */
  protected addControl<Button extends SlotButton>(
    button: Button,
    place: Omit<BarButton, 'pictures'>,
    isSwitched = true,
  ): Button {
    button.scale.set(place.scale ?? 1);
    button.position.copyFrom(place);
    if (isSwitched) this.betControls.push(button);
    return this.addChild(button);
  }
}
