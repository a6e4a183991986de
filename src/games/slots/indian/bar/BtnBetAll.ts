import { gsap } from 'gsap';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { stage } from '../../../../ui/stage.ts';
import { BtnBetAll as BtnBetAllBase } from '../../framework/bar/betButtons.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { TooltipBetAll } from '../../framework/lists/TooltipBetAll.ts';
import { outlined } from '../textStyles.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    TextTooltip?: { Style: TextStyleRecord };
  }
}

/** A finger can't hover, so on phones the tooltip stays this long after a tap. */
const TOOLTIP_SECONDS = 1.5;

/** Its tooltip names the largest bet. */
export class BtnBetAll extends BtnBetAllBase {
  private readonly _tooltip = this.addChild(
    new TooltipBetAll(this._topBet, 'ShowTop', PreLoaderConfig.TextTooltip?.Style),
  );

  constructor(pictures: ButtonPictures) {
    const style = outlined('fontSwiss', 18, '#4a1404', 2);
    super(pictures, 'btnBetAll', { text: messageText('txtBetAll'), normal: style, hover: style });
    this._tooltip.position.set(this.layoutWidth / 2, -this._tooltip.height / 2);
    this.showTooltip(false);
    this.pointerOver(() => this.showTooltip(true));
    this.pointerOut(() => this._onOut());
  }

  override onClick(): void {
    super.onClick();
    if (!stage.isMobilePage) return;
    this.showTooltip(true);
    this._onOut();
  }

  showTooltip(isShown: boolean): void {
    gsap.killTweensOf(this._tooltip);
    this._tooltip.visible = isShown;
  }

  private _onOut(): void {
    if (stage.isMobilePage) gsap.set(this._tooltip, { visible: false, delay: TOOLTIP_SECONDS, overwrite: true });
    else this.showTooltip(false);
  }

  private get _topBet(): string {
    const { board } = this;
    const [columns, level] = [board.lineCounts.at(-1) ?? 0, Coin(board.setBetRate(board.betList.at(-1) ?? 0))];
    return StringUtils.formatString(messageText('TextTooltipBetAll'), columns, level, messageText('txtCurrency'));
  }
}
