import { Rectangle, Text } from 'pixi.js';
import type { DestroyOptions } from 'pixi.js';
import { Timer } from '../../core/Timer.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { Graphics } from '../extensions/Graphics.ts';
import { MovieClip } from '../extensions/MovieClip.ts';
import { toTextStyle } from '../extensions/text.ts';
import { BuiltCompo } from '../widgets/BuiltCompo.ts';

const COLORS = { dark: 0xb7b7b7, light: 0xffcc00, focus: 0x888888 };

const LOOKS = { normal: 0, focused: 1, newMessage: 2 } as const;
type Look = (typeof LOOKS)[keyof typeof LOOKS];

function tabShape(width: number, height: number, color: number): Graphics {
  return Graphics.RoundedRectComplex(0, 0, width, height, 3, 3, 0, 0, color);
}

/** A tab of the chat: the room, the guild or one partner. It blinks while it has an unread message. */
export class ChatTab extends BuiltCompo {
  /** The user ids of the guild's tab and of the room's. */
  static readonly TAB_BANG = -1;
  static readonly TAB_PHONG = -2;
  static readonly WIDTH_LOBBY = 49;
  static readonly WIDTH_GAME = 40;

  UserId = 0;
  Index = 0;
  selected = false;
  currentTab: Look = LOOKS.normal;
  isLobby = true;

  bgForcusGame!: Graphics;
  bg_mc!: Graphics;
  txtNickName!: Text;
  btnDelete!: MovieClip;

  private _isDark = true;
  private readonly _blink = new Timer(300, 0, () => this.timerTick());

  constructor() {
    super();
    this.init();
  }

  protected override build(): void {
    this.bgForcusGame = this.addChild(tabShape(39, 16, 0x13161a));
    this.bgForcusGame.visible = false;
    // White, so that the looks are tints.
    this.bg_mc = this.addChild(tabShape(49, 18, 0xffffff));
    this.bg_mc.tint = COLORS.dark;
    this.txtNickName = this.addChild(new Text({ text: '', x: 3, y: 2 }));
    this.NickNameColor = 0x000000;
    this.txtNickName.mask = this.addChild(Graphics.Rectangle(0, 0, 39, 16, 0xffffff));
    const frames = ['btnDeleteWhite', 'btnDeleteBlack'].map((frame) => texture('AtlasCompoChat', frame));
    this.btnDelete = this.addChild(new MovieClip(frames, { label: 'btnDelete', x: 36 }));
    this.btnDelete.hitArea = new Rectangle(0, 0, this.btnDelete.width, this.btnDelete.height);
    this.btnDelete.interactive = true;
    this.interactive = true;
  }

  get NickName(): string {
    return this.txtNickName.text;
  }
  set NickName(name: string) {
    this.txtNickName.text = name;
  }

  set NickNameColor(color: number) {
    this.txtNickName.style = toTextStyle({ fontFamily: 'Arial', fontSize: '8pt', fill: color });
  }

  changeTabState(look: Look): void {
    this.currentTab = look;
    if (!this.isLobby) return;
    if (look === LOOKS.newMessage) return this._blink.Start();
    if (look === LOOKS.focused) this._blink.Stop();
    else this.bgForcusGame.visible = false;
    this.bg_mc.tint = look === LOOKS.focused ? COLORS.focus : COLORS.dark;
  }

  /** The look of the chat inside games. */
  changeStyleTab(): void {
    this.bg_mc.visible = false;
    this.bgForcusGame.visible = this.selected;
    this.btnDelete.visible = false;
    if (this.UserId > 0) this.btnDelete.gotoAndStop(0);
  }

  timerTick(): void {
    this._isDark = !this._isDark;
    this.bg_mc.tint = this._isDark ? COLORS.dark : COLORS.light;
  }

  override destroy(options?: DestroyOptions): void {
    this._blink.Stop();
    super.destroy(options);
  }
}
