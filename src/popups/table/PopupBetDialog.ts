import { Container, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { PopUpControllerPort } from '../../core/ports/popups.ts';
import { messageText } from '../../core/texts.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import type { Button } from '../../ui/themed/Button.ts';
import { CheckBoxWithTitle } from '../../ui/themed/CheckBoxWithTitle.ts';
import { DropDownList } from '../../ui/themed/DropDownList.ts';
import type { DropDownItem } from '../../ui/themed/DropDownList.ts';
import { RadioButton } from '../../ui/themed/RadioButton.ts';
import { createTable, inviteToTable } from './tableActions.ts';
import type {} from './tableState.ts';
import { tableButton } from './tableButton.ts';
import { GamePopupBase } from '../../ui/widgets/GamePopupBase.ts';

export const BET_DIALOG = { INVITE: 1, CREATE: 2 } as const;

const BUTTONS = 'AtlasButtonFunny';
const ICONS = 'AtlasPopupCreateTable';
const GROUP = 'groupTime';
const LEFT = 50;
const BET_Y = 65;
const TIME_Y = 115;
/** From the fastest to the slowest. */
const RADIOS = { x: 160, y: 125, step: 70 };
const LAW_STEP = 20;
const MAX_BET_UNIT = 1000;

interface Bet extends DropDownItem {
  data: number;
}

/** "value,label;value,label" */
const pairs = (text: string): [value: number, label: string][] =>
  text
    .split(';')
    .map((entry) => entry.split(','))
    .filter(([value]) => value)
    .map(([value, label]) => [Number(value), label ?? value ?? '']);

/** None in a game that knows no highest bet. */
export function affordableBets(text: string): [bet: number, label: string][] {
  const limit = AppInfo.getMaxBet() ?? -1;
  return pairs(text).filter(([bet]) => bet <= limit);
}

/** The rules that a game offers in place of the usual ones. */
export interface TableRuleOptions extends Container {
  /** What the player chose, as the game's server reads it. */
  Rule: string;
  defaultRule(): string;
  enableOptionSolo?: boolean;
  /** The options stand in place of the choice of time. */
  hidesTime?: boolean;
  /** The notice for rules that a table with this bet can't have. */
  refusal?(bet: number): string | undefined;
}

/** The settings of a new table, or of an invitation to one. */
export class PopupBetDialog extends GamePopupBase {
  /** A game may let the player bet more or less. */
  minBet = 0;
  /** Whom to invite: one user id, or several joined by commas. */
  userId: number | string = 0;
  nickName = '';

  private readonly _coin_cbo = new DropDownList<Bet>();
  private readonly _betRow = new Container();
  private readonly _timeRow = new Container();
  private readonly _radios: RadioButton[] = [];
  private readonly _options = new Map<string, CheckBoxWithTitle>();
  private _law?: Container;
  private _ruleOptions?: TableRuleOptions;
  private _Create_btn?: Button;
  private _Invite_btn?: Button;
  private _maxBet = 0;

  constructor(private readonly _controller: PopUpControllerPort) {
    super(440, 400, messageText('txtHeaderCreateBoard'), undefined, _controller);
    this.name = 'popupBetDialog';
  }

  /** Kept in whole thousands. */
  get maxBet(): number {
    return this._maxBet;
  }

  set maxBet(bet: number) {
    this._maxBet = bet - (bet % MAX_BET_UNIT);
  }

  /** The bets as "value,label;value,label", of which those are offered that the player can pay. */
  set BetCoin(text: string) {
    this._coin_cbo.replaceItems(affordableBets(text).map(([data, label]) => ({ data, label })));
  }

  /** Three choices as "seconds,label;…", the slowest first. The fastest is selected. */
  set timeOut(text: string) {
    const times = pairs(text).toReversed();
    this._radios.forEach((radio, index) => {
      const [seconds, label] = times[index] ?? [];
      radio.visible = seconds !== undefined;
      radio.selectValue = seconds;
      radio.caption = label ?? '';
    });
    this._radios[0]!.selected = true;
  }

  override initContent(): void {
    this._Create_btn = this._addButton('Create_btn', 'BtnSetting', messageText('lblCreateBoard'), BET_DIALOG.CREATE);
    this._Invite_btn = this._addButton('Invite_btn', 'BtnGreen', messageText('txtLabelBtnRuChoi'), BET_DIALOG.INVITE);
    this._addRowIcon(this._betRow, BET_Y, texture(ICONS, 'Gold'));
    this._addRowIcon(this.addChild(this._timeRow), TIME_Y, texture(BUTTONS, 'Clock'));
    this._timeRow.addChild(
      new Sprite({ texture: texture(BUTTONS, 'CellRenderer_disabledSkin'), x: LEFT + 50, y: TIME_Y }),
    );
    for (let index = 0; index < 3; index++) this._addRadio(index);
    this._addLaw();
    // On top of all, since the list opens over the rest.
    this._coin_cbo.name = 'cbCoin';
    this._coin_cbo.position.set(LEFT + 50, BET_Y);
    this.addChild(this._betRow).addChild(this._coin_cbo);
  }

  /** Frees the first row for options that hide the choice of time. The caption replaces the icon of the bets. */
  moveBetsToTimeRow(caption: Text): void {
    this._betRow.y = TIME_Y - BET_Y;
    for (const child of this._betRow.children) child.visible = child === this._coin_cbo;
    Object.assign(this._betRow.addChildAt(caption, 0), { y: BET_Y + 8, visible: true });
  }

  get compoLuatGame(): TableRuleOptions | undefined {
    return this._ruleOptions;
  }
  set compoLuatGame(options: TableRuleOptions | undefined) {
    if (this._ruleOptions !== options) this._ruleOptions?.removeFromParent();
    this._ruleOptions = options;
    if (this._law) this._law.visible = !options;
    this._timeRow.visible = !options?.hidesTime;
    if (!options) return;
    options.label = 'compoLuatGame';
    options.position.set(LEFT, TIME_Y + 50);
    // Under the list of bets, which opens over it.
    this.addChildAt(options, 1);
  }

  removeCompoLuat(): void {
    this.compoLuatGame = undefined;
  }

  SetRule(rule: string): void {
    if (this._ruleOptions) this._ruleOptions.Rule = rule;
  }
  GetRuleString(): string {
    return this._ruleOptions?.Rule ?? '';
  }
  GetDefaultRule(): string {
    return this._ruleOptions?.defaultRule() ?? '';
  }

  override show(mode: number = BET_DIALOG.INVITE): void {
    super.show();
    if (this._Create_btn) this._Create_btn.visible = mode !== BET_DIALOG.INVITE;
    if (this._Invite_btn) this._Invite_btn.visible = mode === BET_DIALOG.INVITE;

    for (const option of this._options.values()) option.selected = true;
  }

  private _InviteUser(mode: number): void {
    const bet = this._coin_cbo.selectedItem?.data;
    if (bet === undefined) return;
    const refusal = mode === BET_DIALOG.CREATE && this._ruleOptions?.refusal?.(bet);
    if (refusal) return this._controller.showPopupNotify(refusal);
    const timeOut = Number(this._radios[0]?.selectedValue) || 0;
    const isSolo = !this._ruleOptions && (this._options.get('solo')?.selected ?? false);
    const table = { bet, timeOut, isSolo };
    if (mode === BET_DIALOG.CREATE) createTable(table, this._ruleOptions?.Rule);
    else inviteToTable(this._controller, String(this.userId), this.nickName, table);
    this.hide();
  }

  private _addButton(name: string, frame: string, caption: string, mode: number): Button {
    const looks = [frame, `${frame}Hover`, `${frame}Down`];
    const button = this.addChild(tableButton(name, looks, caption));
    button.position.set((this._w - button.width) / 2, this._h - button.height - 15);
    button.mouseclick = () => this._InviteUser(mode);
    return button;
  }

  private _addRowIcon(row: Container, y: number, picture: Sprite['texture']): void {
    const plate = row.addChild(new Sprite(texture(BUTTONS, 'BG_Status')));
    plate.position.set(LEFT, y);
    row.addChild(new Sprite({ texture: picture, x: LEFT + plate.width / 2 - 10, y: y + 5 }));
  }

  private _addRadio(index: number): void {
    const radio = RadioButton.FromTexture(texture(BUTTONS, 'BTN_radio'), texture(BUTTONS, 'BTN_radio_checked'));
    radio.createLabel('', { fontFamily: 'Arial', fontSize: 18, fill: '#00ffff' });
    radio.setInfo(index, undefined, GROUP);
    radio.name = `time_${index}`;
    radio.position.set(RADIOS.x + index * RADIOS.step, RADIOS.y);
    this._radios.push(this._timeRow.addChild(radio));
  }

  private _addLaw(): void {
    const laws = Object.entries(PreLoaderConfig.lawGame ?? {});
    if (!laws.length) return;
    const y = TIME_Y + texture(BUTTONS, 'BG_Status').height + 20;
    const box = this.addChild(new Container({ label: 'law', x: LEFT, y }));
    this._law = box;
    box.addChild(
      Graphics.RoundedRect(0, 0, 330, 160, 10, 0x431158, 1, 1, 0x4a1660),
      Graphics.RoundedRect(0, 0, 330, 40, 10, 0x662d91),
    );
    const icon = box.addChild(new Sprite({ texture: texture(ICONS, 'Statute'), anchor: 0.5, x: 25, y: 20 }));
    const style = { fontFamily: 'Arial', fontSize: 25, fontWeight: 'bold', fill: 0xffffff } as const;
    box.addChild(
      new Text({
        text: messageText('txtRule'),
        style: toTextStyle(style),
        anchor: { x: 0, y: 0.5 },
        x: icon.x + icon.width,
        y: 20,
      }),
    );
    laws.forEach(([name, law], index) => {
      if (!law.enable) return;
      const option = box.addChild(new CheckBoxWithTitle(messageText(law.key)));
      option.name = `law_${name}`;
      option.position.set(20, 60 + index * LAW_STEP);
      this._options.set(name, option);
    });
  }
}
