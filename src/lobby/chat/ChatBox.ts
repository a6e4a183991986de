import type { DestroyOptions } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { Timer } from '../../core/Timer.ts';
import { Base64 } from '../../core/utilities/Base64.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import { textStart } from '../../core/utilities/textStart.ts';
import { GameLauncher } from '../../net/launcher/GameLauncher.ts';
import { texture } from '../../net/resources/Atlases.ts';
import type { ToastChat } from '../../ui/chat/ToastChat.ts';
import { isEnter } from '../../ui/input/isEnter.ts';
import { BuiltCompo } from '../../ui/widgets/BuiltCompo.ts';
import { ChatContent } from './ChatContent.ts';
import { chatPanel, isSharedRoom } from './chatPanel.ts';
import type { ChatKind, Conversation } from './Conversation.ts';
import { passesFilter, refuseText, refuseWriter } from './sendRules.ts';
import type { Refusal } from './sendRules.ts';

const { TAB_BANG, TAB_PHONG, MaxChatLen } = GlobalConstants;
/** Milliseconds between two lines. */
const PAUSE = 1000;
const NARROW_INPUT = 138;

type ChatKey = KeyboardEvent & { id?: number };

/** The chat that slots and betting games share, one at a time: the room, and partners by their user id. */
export class ChatBox extends BuiltCompo {
  mainMovie!: ChatContent;
  readonly dictionary = new Map<number, Conversation>();
  /** The conversation that is shown; 0 for none. */
  currentTabUserId = 0;
  IsLobby = false;
  /** Opens the table of emoticons with the button beside the text. Games leave it off. */
  haveEmotion = false;
  /** Off for a moment after each line. */
  flag = true;

  private readonly _timeDe = new Timer(PAUSE, 1, null, () => this.onDelay());
  private _hasGuild = false;
  private _isEnterDown = false;

  constructor(private readonly _toastChat: ToastChat) {
    super();
    this.name = 'chatBox';
  }

  protected override build(): void {
    this.mainMovie = this.addChild(new ChatContent(this._toastChat));
    const { txtInput, emotionTB, btnEmotion, tabChat, drag_mc } = this.mainMovie;
    txtInput.keyDown = (event) => this._onKeyDown(event);
    txtInput.keyUp = (event) => this._onKeyUp(event);
    txtInput.onChange = () => this._showPlaceHolder();
    globalThis.document?.addEventListener('keydown', this._onPageKey);

    btnEmotion.pointerTap(() => {
      if (this.haveEmotion) this._showEmoticonTable();
    });
    emotionTB.btnClose.pointerTap(() => emotionTB.hide());
    for (const face of emotionTB.arrEmotion) {
      face.pointerTap((event) => {
        event.stopPropagation();
        txtInput.text += face.label;
        this._showPlaceHolder();
        emotionTB.hide();
      });
    }
    drag_mc.on('pointerdown', (event) => {
      const from = event.getLocalPosition(this);
      const follow = (moved: typeof event): void => {
        const { x, y } = moved.getLocalPosition(this.parent!);
        this.position.set(x - from.x, y - from.y);
      };
      drag_mc.on('globalpointermove', follow);
      for (const end of ['pointerup', 'pointerupoutside']) {
        drag_mc.once(end, () => drag_mc.off('globalpointermove', follow));
      }
    });

    tabChat.onSelect = (id) => this.jumpToTab(id);
    tabChat.onDelete = (id) => this._deleteTab(id);
    this.addTab(TAB_PHONG, '');
    this.jumpToTab(TAB_PHONG);
    this.changeInterface();
  }

  get CurrentTabUserId(): number {
    return this.currentTabUserId;
  }
  set CurrentTabUserId(id: number) {
    this.currentTabUserId = id;
  }

  get HasAssociation(): boolean {
    return this._hasGuild;
  }
  set HasAssociation(hasGuild: boolean) {
    this._hasGuild = hasGuild;
    if (hasGuild) this.addTab(TAB_BANG, 'Bang');
  }

  /** Where the chat stands until the game's panel puts it elsewhere. */
  changeInterface(): void {
    this.position.set(6, GlobalConstants.isGameTaiXiu ? 515 : 475);
    this.mainMovie.changeInterface();
    this.mainMovie.tabChat.restyle();
  }

  /** A line of a player, in plain text. In slots everything is said in the room. */
  appendChat(nickName: string, text: string, conversationId: number, partner = ''): void {
    const id = isSharedRoom() ? TAB_PHONG : conversationId;
    if (!this.dictionary.has(id)) this.addTab(id, partner);
    const kind = nickName !== '' && nickName === AppInfo.MyInfo.nickName ? 'my' : 'general';
    const isBare = !nickName && !partner;
    this._addLine(id, kind, isBare ? '' : nickName, isBare ? text : text.trim());
    if (id === this.currentTabUserId) this.mainMovie.scrollChatContent.movieCursorToEnd();
    else this.mainMovie.tabChat.highlight(id);
  }

  /** The app itself says something, or tells that somebody came or went. */
  appendSystemNotice(text: string, inCurrent = false, isComingOrGoing = false, isComing = false): void {
    const id = inCurrent || isComingOrGoing ? this.currentTabUserId : TAB_PHONG;
    if (isComingOrGoing) {
      const conversation = this._conversationOf(id);
      conversation.nextLine = { kind: 'system', name: '', text };
      this.mainMovie.appendChatSystem(conversation, texture('AtlasCompoChat', isComing ? 'IconJoin' : 'IconQuit'));
    } else {
      this._addLine(id, 'system', 'System', text);
    }
    this.mainMovie.scrollChatContent.movieCursorToEnd();
  }

  addTab(id: number, partner: string): void {
    const { tabChat, btnListNickName } = this.mainMovie;
    tabChat.add(id, partner);
    btnListNickName.visible = tabChat.arrListNickName.length > 0;
  }

  jumpToTab(id: number): void {
    const tab = this.mainMovie.tabChat.find(id);
    if (!tab) return;
    const conversation = this._conversationOf(id);
    if (id === this.currentTabUserId) return;
    this.mainMovie.tabChat.select(tab);
    this.currentTabUserId = id;
    this.mainMovie.showContentUser(conversation);
    this.mainMovie.scrollChatContent.movieCursorToEnd();
  }

  clearContent(id: number = TAB_PHONG): void {
    const conversation = this.dictionary.get(id);
    if (conversation) this.mainMovie.clearContent(conversation);
  }

  _showEmoticonTable(): void {
    const { emotionTB } = this.mainMovie;
    if (emotionTB.visible) emotionTB.hide();
    else emotionTB.show();
  }

  onDelay(): void {
    this.flag = true;
    this._timeDe.Stop();
  }

  override destroy(options?: DestroyOptions): void {
    this._timeDe.Stop();
    globalThis.document?.removeEventListener('keydown', this._onPageKey);
    super.destroy(options);
  }

  /** Sends the typed line, unless a chat rule refuses it. */
  private _send(): void {
    const { txtInput, tabChat } = this.mainMovie;
    const target = this.currentTabUserId;
    const written = txtInput.text.trim();
    if (!target || !written) return;
    if (!this.flag) return this._clearInput();
    const text = textStart(StringUtils.removeLinkInString(written), MaxChatLen);
    const refusal = refuseWriter(target) ?? refuseText(text);
    if (refusal) return this._refuse(refusal);
    const partner = tabChat.find(target)?.NickName ?? '';
    const isSent = passesFilter(text);
    if (isSent) GameLauncher.play(() => this._sendTo(target, partner, text));
    // The server sends back what is said in the room. A flooded line is shown to its sender only.
    if (!isSent || target > 0) this.appendChat(AppInfo.MyInfo.nickName, text, target, partner);
    this.flag = false;
    this._timeDe.Start();
    this._clearInput();
  }

  private _sendTo(target: number, partner: string, text: string): void {
    const { requestController } = AppInfo.preLoader;
    const encoded = Base64.encode(text);
    if (isSharedRoom()) requestController?.sendTextChatAllRoom(partner, encoded);
    else requestController?.sendTextChat(target, partner, encoded);
  }

  private _refuse({ notice, inRoom, clears }: Refusal): void {
    if (notice) this.appendSystemNotice(notice, !inRoom);
    if (clears) this._clearInput();
  }

  private _clearInput(): void {
    this.mainMovie.txtInput.text = '';
    this._showPlaceHolder();
  }

  private _addLine(id: number, kind: ChatKind, name: string, text: string): void {
    const conversation = this._conversationOf(id);
    conversation.nextLine = { kind, name, text };
    this.mainMovie.appendChat(conversation);
  }

  private _conversationOf(id: number): Conversation {
    let conversation = this.dictionary.get(id);
    if (!conversation) this.dictionary.set(id, (conversation = { currY: 0 }));
    return conversation;
  }

  private _deleteTab(id: number): void {
    const { tabChat, btnListNickName, chatContent } = this.mainMovie;
    const tab = tabChat.find(id);
    if (!tab) return;
    const neighbour = tabChat.remove(tab);
    if (id === this.currentTabUserId) {
      this.currentTabUserId = 0;
      chatContent.removeChildren();
      if (neighbour) this.jumpToTab(neighbour.UserId);
    }
    this.dictionary.get(id)?.chatContent?.destroy({ children: true });
    this.dictionary.delete(id);
    btnListNickName.visible = tabChat.arrListNickName.length > 0;
  }

  private _showPlaceHolder(): void {
    this.mainMovie.txtPlaceHolder.visible = !this.mainMovie.txtInput.text;
  }

  private _onKeyDown(event: ChatKey): void {
    // The game's panel receives this key too, and must not open or close because of it.
    event.id = 1;
    this.mainMovie.txtPlaceHolder.visible = false;
    if (!isEnter(event)) return;
    this._isEnterDown = true;
    if (!this.mainMovie.txtInput.text) chatPanel()?.onClickButtonCompoChat();
  }

  private _onKeyUp(event: ChatKey): void {
    if (GlobalConstants.isGameDedOzirSlot || GlobalConstants.isGameIndianSlot) {
      this.mainMovie.textInputWidth = NARROW_INPUT;
    }
    // The key that has opened the panel is released here as well.
    if (event.key === 'Enter' && this._isEnterDown) this._send();
    this._isEnterDown = false;
    this._showPlaceHolder();
  }

  /** Enter opens the chat from anywhere in the game, but not from other text fields. */
  private readonly _onPageKey = (event: ChatKey): void => {
    const isTyping = event.target instanceof HTMLInputElement || event.target instanceof HTMLTextAreaElement;
    if (!isEnter(event) || (isTyping && event.id === undefined)) return;
    if (AppInfo.preLoader.screenController.isMiniGame()) chatPanel()?.onOpenCompoChat(event);
  };
}
