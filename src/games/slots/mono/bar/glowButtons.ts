import { Container } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { outline, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { stage } from '../../../../ui/stage.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { SlotButton } from '../../framework/bar/SlotButton.ts';
import { TooltipBetAll } from '../../parts/lists/TooltipBetAll.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { buttonPictures, centredMovie, coinText, lettering } from '../looks.ts';

const GLOW_SPEED = 0.2;
const HOVER_SCALE = 1.05;
const GREEN = { frames: 'btnGreen', stroke: '#016241' };
const RED = { frames: 'btnRed', stroke: '#8F0014' };

const captionStyle = (stroke: string): TextStyleRecord => ({
  ...lettering('fontHelvetins', 16),
  ...outline(stroke, 3),
});

/** Switches automatic play. Its look follows the board's flag. */
export class BtnAutoSpin extends Container {
  private readonly _sprite = this.addChild(centredSprite(texture(atlas.button, 'BtnAutoSpinNormal')));
  private readonly _glow = this.addChild(centredMovie([], GLOW_SPEED));
  private readonly _caption = this.addChild(centredText(messageText('txtAutoSpin'), {}));

  constructor() {
    super({ label: 'btnAutoSpin' });
    this.interactButtonMode = true;
    this.mouseclick = () => this.onClick();
    this.pointerOver(() => this._showHover(true));
    this.pointerOut(() => this._showHover(false));
    this._showState();
  }

  onClick(): void {
    game().displayController.toggleAutoSpin();
    this._showState();
  }

  private _showState(): void {
    const { frames, stroke } = game().gameBoard.autoSpinSelected ? RED : GREEN;
    this._glow.textures = textures(atlas.effectBackground, frames);
    this._caption.style = toTextStyle(captionStyle(stroke));
    this._showHover(false);
  }

  private _showHover(isOver: boolean): void {
    const isOn = game().gameBoard.autoSpinSelected;
    this._sprite.texture = texture(atlas.button, isOver && isOn ? 'BtnAutoSpinHover' : 'BtnAutoSpinNormal');
    this._glow.scale.set(isOver && !isOn ? HOVER_SCALE : 1);
  }
}

/** A finger can't hover, so on phones the tooltip closes so many seconds after it has opened or been left. */
const PHONE_TOOLTIP = { shown: 2, left: 1.5 };
const TOOLTIP_STYLE: TextStyleRecord = {
  fontFamily: 'Arial',
  fontSize: 16,
  fill: '#ffffff',
  stroke: '#000000',
  strokeThickness: 4,
  lineJoin: 'miter',
  miterLimit: 2,
  padding: 10,
};

function betAllHint(): string {
  const { lineCounts, betList } = game().gameBoard;
  const values = [String(lineCounts.at(-1)), coinText(betList.at(-1) ?? 0), messageText('txtCurrency')];
  return StringUtils.formatString(messageText('TextTooltipBetAll'), ...values);
}

export class BtnBetAll extends SlotButton {
  private readonly _tooltip = new TooltipBetAll(betAllHint(), 'ShowTop', TOOLTIP_STYLE);

  constructor() {
    super({ ...buttonPictures('BtnBetAll'), disable: 'BtnBetAllDisable' }, 'btnBetAll');
    const glow = centredMovie(textures(atlas.effectBackground, GREEN.frames), GLOW_SPEED, 57, 20);
    this._tooltip.visible = false;
    this._tooltip.x = this.upSprite.width / 2;
    this.addChild(
      glow,
      centredText(messageText('txtBetAll'), captionStyle(GREEN.stroke), glow.x, glow.y),
      this._tooltip,
    );
    this.pointerOver(() => {
      glow.scale.set(HOVER_SCALE);
      this.showTooltip();
    });
    this.pointerOut(() => {
      glow.scale.set(1);
      this._tooltip.popDown(stage.isMobilePage ? PHONE_TOOLTIP.left : 0);
    });
  }

  showTooltip(): void {
    this._tooltip.popUp(0, stage.isMobilePage ? PHONE_TOOLTIP.shown : undefined);
  }

  protected override playClickSound(): void {
    game().soundController.cue('playMaxBet');
  }

  protected act(): void {
    if (stage.isMobilePage) this.showTooltip();
    game().displayController.betAll();
  }
}
