import { Container } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { stage } from '../../../../ui/stage.ts';
import { BtnBetAll as PlainBtnBetAll } from '../../framework/bar/betButtons.ts';
import { TooltipBetAll } from '../../parts/lists/TooltipBetAll.ts';
import { atlas } from '../atlases.ts';
import { agency } from '../looks.ts';

const PICTURES = { atlas: atlas.button, up: 'BtnBetAllNormal', disable: 'BtnBetAllDisable' };
const ENABLED = { fill: ['#ffffff', '#d8ff50', '#67ff17'], stroke: '#250e01' };
const DISABLED = { fill: ['#ffffff', '#c3c3c3', '#939393'], stroke: '#080808' };
const HOVER_SCALE = 1.05;
const TOOLTIP_GAP = 20;
/** Seconds for which a phone keeps the tooltip after it has opened, and after the finger has left. */
const ON_PHONES = { shown: 2, left: 1.5 };

const labelStyle = (enabled: boolean) => agency(24, { fontWeight: 'bold', ...(enabled ? ENABLED : DISABLED) });

/** Chooses the largest bet, and names the largest possible one in a tooltip. */
export class BtnBetAll extends PlainBtnBetAll {
  private readonly _tooltip = new TooltipBetAll(this._tooltipText);

  constructor() {
    super(PICTURES, 'btnBetAll', { text: messageText('txtBetAll'), normal: labelStyle(true), hover: labelStyle(true) });
    const centre = { x: this.layoutWidth / 2, y: this.layoutHeight / 2 };
    this.addChild(new Container({ ...centre, eventMode: 'none', children: [this._tooltip] }));
    this._tooltip.visible = false;
    this.pointerOver(() => this._hover(true));
    this.pointerOut(() => this._hover(false));
  }

  override get enabled(): boolean {
    return super.enabled;
  }
  override set enabled(enabled: boolean) {
    super.enabled = enabled;
    this.changeStyle(enabled);
  }

  changeStyle(enabled: boolean): void {
    if (this.labelName) this.labelName.style = toTextStyle(labelStyle(enabled));
  }

  override onClick(): void {
    if (stage.isMobilePage) this.showTooltip(true);
    super.onClick();
  }

  showTooltip(show: boolean): void {
    if (show) this._tooltip.popUp(TOOLTIP_GAP, stage.isMobilePage ? ON_PHONES.shown : undefined);
    else this._tooltip.popDown(stage.isMobilePage ? ON_PHONES.left : 0);
  }

  private get _tooltipText(): string {
    const { board } = this;
    const [lines, level] = [board.lineCounts.at(-1) ?? 0, Coin(board.setBetRate(board.betList.at(-1) ?? 0))];
    return StringUtils.formatString(messageText('TextTooltipBetAll'), lines, level, messageText('currency'));
  }

  private _hover(isOver: boolean): void {
    this.hoverSprite.scale.set(isOver ? HOVER_SCALE : 1);
    this.showTooltip(isOver);
  }
}
