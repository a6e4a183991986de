import { Container, Sprite, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { AutoSpinButton } from './AutoSpinButton.ts';
import { BetAllButton, BetDownButton, BetUpButton, LinesDownButton, LinesUpButton } from './betButtons.ts';
import type { ButtonPictures, SlotButton } from './SlotButton.ts';
import { SlotControlBarBase } from './SlotControlBarBase.ts';
import { SlotSpinButtonBase } from './SlotSpinButtonBase.ts';

interface Place {
  x: number;
  y: number;
}

/** A value in a box. With a caption the value stands above it, else in the middle. */
export interface BarBox extends Place {
  frame: string;
  /** Key of its text. */
  caption?: string;
}

export interface BarButton extends Place {
  pictures: ButtonPictures;
}

/** What the bar of a game with lines looks like. */
export interface LineBarLook {
  atlas: string;
  lines: BarBox;
  betCoin: BarBox;
  totalBet: BarBox;
  coinWin: BarBox;
  balance: BarBox;
  /** Where the number of lines stands when the player can't choose it. */
  linesAlone?: Place;

  spin: BarButton;
  autoSpin: BarButton & { on: ButtonPictures };
  betAll: BarButton;
  betUp: BarButton;
  betDown: BarButton;
  linesUp: BarButton;
  linesDown: BarButton;

  number: TextStyleRecord;
  caption: TextStyleRecord;
  /** While the pointer rests on it. */
  captionHover: TextStyleRecord;
}

const boxCaptionSize = 12;

/** The usual bar of a game with lines: stake, lines, win and balance in boxes, with the buttons that change them. */
export abstract class LineBarBase extends SlotControlBarBase {
  protected abstract get look(): LineBarLook;

  protected build(): void {
    const { look } = this;
    this.buildBet(look);
    this.txtCoinWin = this.addBox(look.coinWin);
    this.txtCoin = this.addBox(look.balance);
    this.txtCoin.label = 'txtCoin';

    const { betAll, autoSpin, caption: normal, captionHover: hover } = look;
    const captionOf = (key: string) => ({ text: messageText(key), normal, hover });
    this.addControl(new BetAllButton(betAll.pictures, 'btnBetAll', captionOf('txtBetAll')), betAll);
    const auto = new AutoSpinButton(autoSpin.pictures, autoSpin.on, 'btnAutoSpin', captionOf('txtAutoSpin'));
    this.addChild(auto).position.copyFrom(autoSpin);
    this.buildSpin(look.spin);
  }

  private buildBet(look: LineBarLook): void {
    const { isShow: hasLines } = PreLoaderConfig.CompoListNumRowBet;
    if (hasLines) {
      this.txtNumRow = this.addBox(look.lines, () => this.display.openTableLine());
      this.addControl(new LinesDownButton(look.linesDown.pictures, 'btnGiamDongCuoc'), look.linesDown);
      this.addControl(new LinesUpButton(look.linesUp.pictures, 'btnTangDongCuoc'), look.linesUp);
    } else {
      this.txtNumRow = this.addBox({ ...look.lines, ...look.linesAlone });
    }
    const { IsShowListBetCoin: hasList } = PreLoaderConfig;
    this.txtBetCoin = this.addBox(look.betCoin, hasList ? () => this.display.openTableBetCoin() : undefined);
    this.txtTotalBetCoin = this.addBox(look.totalBet);
    this.addControl(new BetUpButton(look.betUp.pictures, 'btnTangTienCuoc'), look.betUp);
    this.addControl(new BetDownButton(look.betDown.pictures, 'btnGiamTienCuoc'), look.betDown);
  }

  private buildSpin({ pictures, x, y }: BarButton): void {
    this.btnSpin = this.addChild(new SlotSpinButtonBase(pictures, 'btnSpin'));
    this.btnSpin.position.set(x, y);
    const { width, height } = this.btnSpin.upSprite;
    this.txtBtnQuay = this.addText(x + width / 2, y + height * 0.69, this.labelStyles.word);
  }

  /** With an action the box is a button. */
  private addBox({ frame, x, y, caption }: BarBox, action?: () => void): Text {
    const picture = texture(this.look.atlas, frame);
    const box = this.addChild(new Container({ x, y }));
    const text = caption === undefined ? undefined : this.captionText(picture.width, picture.height, caption);
    if (action) this.betControls.push(box.addChild(this.boxButton(frame, action, text)));
    else box.addChild(new Sprite({ texture: picture, label: frame }));
    if (text) box.addChild(text);
    const middle = text ? picture.height * 0.26 + 7 : picture.height / 2;
    return this.addText(x + picture.width / 2, y + middle, this.look.number, '0');
  }

  private captionText(width: number, height: number, key: string): Text {
    const style = toTextStyle({ ...this.look.caption, fontSize: boxCaptionSize });
    const text = new Text({ text: messageText(key), style, anchor: 0.5, eventMode: 'none' });
    text.position.set(width / 2, height - 12);
    return text;
  }

  private boxButton(frame: string, action: () => void, caption?: Text): TextureButton {
    const { atlas, captionHover } = this.look;
    const picture = texture(atlas, frame);
    const button = new TextureButton(picture, picture, picture, frame);
    button.mouseclick = action;
    if (!caption) return button;
    const normal = caption.style;
    const hover = toTextStyle({ ...captionHover, fontSize: boxCaptionSize });
    button.pointerOver(() => (caption.style = hover));
    button.pointerOut(() => (caption.style = normal));
    button.pointerDown(() => (caption.style = normal));
    return button;
  }

  private addControl(button: SlotButton, { x, y }: Place): void {
    button.position.set(x, y);
    this.betControls.push(this.addChild(button));
  }
}
