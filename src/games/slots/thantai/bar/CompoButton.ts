import { Container, Sprite, Texture } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { OWN_ATLAS } from '../../../../net/resources/ownPictures.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import type { BtnAutoSpin } from '../../framework/bar/BtnAutoSpin.ts';
import { HoverBetAll } from '../../parts/bar/HoverBetAll.ts';
import { LineBarBase } from '../../framework/bar/LineBarBase.ts';
import type { BarBox, LineBarLook } from '../../framework/bar/LineBarBase.ts';
import type { ButtonCaption, ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { sharePicturesOf } from '../../framework/effects/WinPopupBase.ts';
import { TopButtonsBase } from '../../parts/hud/TopButtonsBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { captionStyle, numberStyle } from '../textStyles.ts';
import { ThanTaiLineListLabel } from './ThanTaiLineListLabel.ts';

const RESULT_BOX: BarBox = {
  frame: 'BgKetQua',
  x: 853,
  y: 620,
  caption: 'txtResult',
  captionSize: 16,
  captionLift: 10,
};
const LINE_LABELS = { offsetX: -5, y: 630, pitch: 22 };
const SPIN_RING = { x: 1050, y: 520 };
/** The spin button's label stands this far right of its middle. */
const SPIN_LABEL_SHIFT = 2;
const LABEL_GLOW = { dropShadow: true, dropShadowColor: '#fff0a8', dropShadowBlur: 8, dropShadowDistance: 0 };
/** Step buttons overlap by this many pixels, and captions stand this far above a button's middle. */
const STEP_OVERLAP = 7;
const CAPTION_LIFT = 5;

const picture = (frame: string): Texture => texture(atlas.button, frame);
const pictures = (up: string, hover = `${up}Hover`): ButtonPictures => ({ atlas: atlas.button, up, hover });
const own = (up: string): ButtonPictures => ({ atlas: OWN_ATLAS, up });

class TopRow extends TopButtonsBase {
  protected readonly pictures = {
    ...sharePicturesOf(atlas.button),
    home: { ...pictures('BtnHomeNormal', 'BtnHomeHover'), down: 'BtnHomeDown' },
    lobby: own('BtnLobby'),
  };
}

/** The bar below the reels, and the row of buttons along the top edge. */
export class CompoButton extends LineBarBase {
  protected override readonly labelStyles = {
    word: { ...numberStyle(40), stroke: '#8a2a06' },
    number: { ...numberStyle(50), fill: ['#ffffff', '#ffff00'] },
  };

  private readonly _lineLabels = new Container({ label: 'listItemResult', eventMode: 'none' });

  protected get look(): LineBarLook {
    const caption = { captionSize: 16, captionY: 35 };
    const wideBox = { ...caption, frame: 'BgMucDatCuoc', valueY: 18 };
    const lowBox = picture('bgBetCoin');
    const lineBox = picture('BtnNumLineUp');
    return {
      atlas: atlas.button,
      lines: {
        ...caption,
        frame: 'BtnNumLineUp',
        hover: 'BtnNumLineHover',
        x: 102,
        y: 617,
        caption: 'txtLine',
        valueY: lineBox.height / 2 - 13,
        valueStyle: { fontSize: 18 },
      },
      linesAlone: { frame: 'BgSoDong', caption: undefined },
      keepsLineButtons: true,
      coinsMotion: { resetDelay: 1 },
      betCoin: { ...wideBox, hover: 'BgMucDatCuocHover', x: 262, y: 618, caption: 'betCoin' },
      betCoinAlone: { caption: undefined },
      totalBet: { frame: 'bgBetCoin', x: 258, y: 670, valueY: lowBox.height - 25 },
      coinWin: { ...wideBox, x: 512, y: 617, caption: 'coinWin', valueX: lowBox.width / 2 },
      balance: { ...caption, frame: 'bgBetCoin', x: 509, y: 670, caption: 'balance', valueY: lowBox.height - 35 },

      spin: {
        x: 1075,
        y: 605,
        pictures: { ...pictures('BtnQuayNormal', 'BtnQuayHover'), disable: 'BtnQuayDisble' },
        labelY: Math.floor(picture('BtnQuayNormal').height / 2 + 15),
        numberAlpha: 0.8,
      },
      betAll: { x: 695, y: 621, pictures: pictures('BtnBetAll') },
      autoSpin: { x: 695, y: 676, pictures: pictures('BtnTuQuay'), on: pictures('BtnTuQuayOn') },
      betUp: { x: 435, y: 618, pictures: own('BtnBetUp') },
      betDown: { x: 435, y: 618 + texture(OWN_ATLAS, 'BtnBetUp').height - STEP_OVERLAP, pictures: own('BtnBetDown') },
      linesDown: { x: 99, y: 670, pictures: own('BtnLinesDown') },
      linesUp: { x: 99 + texture(OWN_ATLAS, 'BtnLinesDown').width - STEP_OVERLAP, y: 670, pictures: own('BtnLinesUp') },

      number: numberStyle(20),
      caption: captionStyle(16),
      captionHover: captionStyle(16),
    };
  }

  protected override makeAutoSpinButton(
    off: ButtonPictures,
    on: ButtonPictures,
    { text, normal }: ButtonCaption,
  ): BtnAutoSpin {
    return super.makeAutoSpinButton(off, on, { text, normal });
  }

  protected override makeBetAllButton(pictures: ButtonPictures, caption: ButtonCaption): HoverBetAll {
    return new HoverBetAll(pictures, { ...caption, hover: { ...caption.normal, ...LABEL_GLOW } });
  }

  protected override build(): void {
    addCompo(this, new TopRow());
    const { frame, x, y } = RESULT_BOX;
    const resultBox = [new Sprite(picture(frame)), this.makeCaption(RESULT_BOX)!];
    this.addChild(new Container({ label: frame, x, y, children: resultBox }));
    this.addChild(new Sprite({ texture: picture('BtnQuayBorder'), ...SPIN_RING, eventMode: 'none' }));
    super.build();
    this.txtBtnQuay.x = Math.floor(this.txtBtnQuay.x) + SPIN_LABEL_SHIFT;
    for (const { labelName } of [this.btnBetAll, this.btnAutoSpin]) labelName!.y -= CAPTION_LIFT;
    this.addChild(this._lineLabels);
  }

  /** Lists the winning lines in the result box, one row for each symbol. */
  showItemResult(): void {
    const symbolPictures = textures(atlas.item, 'itemWin');
    const x = RESULT_BOX.x + picture(RESULT_BOX.frame).width / 2 + LINE_LABELS.offsetX;
    game().gameBoard.listResultItemWin.forEach(({ sbid, arrLine }, row) => {
      const label = new ThanTaiLineListLabel(symbolPictures[sbid] ?? Texture.EMPTY, arrLine);
      this._lineLabels.addChild(label).position.set(x, LINE_LABELS.y + row * LINE_LABELS.pitch);
    });
  }

  override clearListItemsResult(): void {
    for (const label of this._lineLabels.removeChildren()) label.destroy({ children: true });
  }
}
