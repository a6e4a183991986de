import { Sprite, Texture } from 'pixi.js';
import type { Text } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { purse } from '../../../../core/purse.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import type { PopupBetDialog } from '../../../../popups/table/PopupBetDialog.ts';
import { hasBeadDoors } from '../../../../rules/betting/xocdia.ts';
import { CheckBoxWithTitle } from '../../../../ui/themed/CheckBoxWithTitle.ts';
import { TextInput } from '../../../../ui/themed/TextInput.ts';
import { Theme } from '../../../../ui/themed/Theme.ts';
import { makeText } from '../../framework/makeText.ts';
import { RuleOptionsBase } from '../../framework/RuleOptionsBase.ts';
import { beadDoorsTitle } from '../XocDiaGameBoard.ts';

const STYLE = { fontSize: 14, fill: 0 };
const LABEL_STYLE = { ...STYLE, stroke: 0xffffff, strokeThickness: 3 };
/** The maximum in minimum bets: at first, and when it follows the room's bet. */
const MAX_BET = { atFirst: 10, ofRoomBet: 250 };

/** The text is black, so the field can't have the usual dark skin. */
const lightField = (): Theme =>
  new Theme().setSkin('text_input', TextInput.BACKGROUND, () => new Sprite(Texture.WHITE));

/** Runs a callback when it loses the focus. */
class MaxBetInput extends TextInput {
  onBlur?: () => void;

  override blur(): void {
    const hadFocus = this.hasFocus;
    super.blur();
    if (hadFocus) this.onBlur?.();
  }
}

/** What the owner of a new table chooses: whether the four bead doors are played, and the maximum bet. */
export class XocDiaRuleOptions extends RuleOptionsBase {
  readonly maxCuocInput = new MaxBetInput(lightField(), STYLE);
  readonly lbTextMax = makeText(messageText('txtMaxBet'), LABEL_STYLE, 0, -35);
  readonly cuocCheckBox = new CheckBoxWithTitle(beadDoorsTitle());
  /** These options stand where the dialog has its choice of time. */
  readonly hidesTime = true;
  /** Belongs to the dialog once it has been put there. */
  private _minBetLabel?: Text;

  constructor(private readonly _popups: { readonly popupBetDialog: PopupBetDialog }) {
    super();
    AppInfo.maxBet = MAX_BET.atFirst * AppInfo.minBet;
  }

  protected build(): void {
    const input = this.maxCuocInput;
    Object.assign(input, { label: 'coin_txt', x: 59, y: -30, width: 145, height: 22, maxChars: 17, enabled: false });
    input.onlyNumber = true;
    input.formatText = (digits) => Coin(digits);
    input.text = '0';
    input.onBlur = () => this.checkInputMax();
    this.cuocCheckBox.position.set(0, 40);
    this.cuocCheckBox.selected = true;
    this.addChild(this.lbTextMax, input, this.cuocCheckBox);
  }

  /** "1" or "0" for the bead doors, a comma and the maximum bet, which is 0 for none. */
  get Rule(): string {
    AppInfo.maxBet = this._typedMax;
    return `${Number(this.cuocCheckBox.selected)},${this._typedMax}`;
  }
  set Rule(rules: string) {
    this.cuocCheckBox.selected = hasBeadDoors(rules);
  }

  override getInviteString(rules: string): string {
    return hasBeadDoors(rules) ? `-${beadDoorsTitle()}\n` : '';
  }

  override showEnable(isEnabled: boolean): void {
    this.cuocCheckBox.enable = isEnabled;
  }

  /** The notice for a maximum that a table with this minimum bet can't have. */
  refusal(minBet: number): string | undefined {
    return this._typedMax >= 2 * minBet ? undefined : messageText('NoticeBetCoinMaxWrong');
  }

  updateMaxText(betCoin: number): void {
    this._takeMax(MAX_BET.ofRoomBet * betCoin);
  }

  /** A maximum above the player's coins is cut to them. */
  checkInputMax(): void {
    this._takeMax(Math.min(this._typedMax, purse.limit));
  }

  /** Moves the three controls to their own places in the dialog for a new table. */
  fitBetDialog(): void {
    const dialog = this._popups.popupBetDialog;
    dialog.maxBet = AppInfo.maxBet;
    dialog.minBet = 10;
    dialog.moveBetsToTimeRow((this._minBetLabel ??= makeText(messageText('txtMinBet'), LABEL_STYLE, 10)));
    this.position.set(0);
    this.maxCuocInput.position.set(100, 65);
    this.lbTextMax.position.set(11, 61);
    this.cuocCheckBox.position.set(10, 190);
    this._enableForOwnRoom();
  }

  /** The maximum follows the bet of the running room. */
  fitRoomSettings(): void {
    this.updateMaxText(AppInfo.betCoin);
    AppInfo.maxBet ||= 0;
    this._enableForOwnRoom();
  }

  private get _typedMax(): number {
    return Number(this.maxCuocInput.text.replace(/\D/g, ''));
  }

  private _takeMax(maxBet: number): void {
    this.maxCuocInput.text = Coin(maxBet);
    // The shell knows a room without a maximum by NaN.
    AppInfo.maxBet = maxBet || Number.NaN;
    this._popups.popupBetDialog.maxBet = maxBet;
  }

  private _enableForOwnRoom(): void {
    this.maxCuocInput.enabled = !AppInfo.isRoomDefault;
    this.showEnable(!AppInfo.isRoomDefault);
  }
}
