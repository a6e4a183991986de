import { Container } from 'pixi.js';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { ChatTab } from '../../ui/chat/ChatTab.ts';

const { TAB_BANG, TAB_PHONG } = GlobalConstants;
const MOST = 3;
const NORMAL = 0;
const SELECTED = 1;
const NEW_LINE = 2;
const COLORS = { room: 0xff6600, guild: 0x009900, partner: 0xffff00, selected: 0xffcc00 };

const colorOf = (id: number): number =>
  id === TAB_PHONG ? COLORS.room : id === TAB_BANG ? COLORS.guild : COLORS.partner;

interface Waiting {
  UserId: number;
  UserName: string;
  /** The conversation has unread lines. */
  isHighLight: boolean;
}

/** A tab for each of the first conversations; the others wait in a list. Games show the room alone, without tabs. */
export class ChatTabs extends Container<ChatTab> {
  readonly arrListNickName: Waiting[] = [];
  onSelect?: (id: number) => void;
  onDelete?: (id: number) => void;

  constructor() {
    super({ label: 'tabChat' });
  }

  find(id: number): ChatTab | null {
    return this.getChildByLabel(`tabChat${id}`) as ChatTab | null;
  }

  add(id: number, nickName: string): void {
    if (this.find(id)) return;
    if (this.children.length < MOST) this._addTab(id, nickName);
    else if (!this.arrListNickName.some(({ UserId }) => UserId === id)) {
      this.arrListNickName.push({ UserId: id, UserName: nickName, isHighLight: true });
    }
    this._place();
  }

  select(chosen: ChatTab): void {
    for (const tab of this.children) {
      if (!tab.selected) continue;
      tab.selected = false;
      tab.changeTabState(NORMAL);
      tab.NickNameColor = colorOf(tab.UserId);
    }
    chosen.selected = true;
    chosen.changeTabState(SELECTED);
    chosen.NickNameColor = COLORS.selected;
  }

  /** There is something new in a conversation that isn't shown. */
  highlight(id: number): void {
    const tab = this.find(id);
    if (tab) {
      tab.changeTabState(NEW_LINE);
      tab.NickNameColor = COLORS.partner;
    }
    const waiting = this.arrListNickName.find(({ UserId }) => UserId === id);
    if (waiting) waiting.isHighLight = true;
  }

  /** The first waiting conversation takes the free tab. Returns the tab now in the removed one's position. */
  remove(tab: ChatTab): ChatTab | undefined {
    const { Index } = tab;
    tab.destroy({ children: true });
    for (const other of this.children) if (other.Index > Index) other.Index--;
    const neighbour = this.children.find((other) => other.Index === Math.min(Index, this.children.length - 1));
    const next = this.arrListNickName.shift();
    if (next) this._addTab(next.UserId, next.UserName);
    this._place();
    return neighbour;
  }

  restyle(): void {
    for (const tab of this.children) {
      tab.changeStyleTab();
      if (!tab.selected) tab.NickNameColor = colorOf(tab.UserId);
    }
  }

  private _addTab(id: number, nickName: string): void {
    const tab = new ChatTab();
    tab.name = `tabChat${id}`;
    Object.assign(tab, { UserId: id, NickName: nickName, Index: this.children.length, visible: false });
    tab.btnDelete.visible = false;
    tab.on('pointerdown', () => this.onSelect?.(id));
    tab.on('pointerover', () => {
      if (tab.currentTab !== NEW_LINE) tab.changeTabState(SELECTED);
      tab.btnDelete.visible = id > 0;
    });
    tab.on('pointerout', () => {
      if (tab.currentTab !== NEW_LINE && !tab.selected) tab.changeTabState(NORMAL);
      tab.btnDelete.visible = false;
    });
    tab.btnDelete.on('pointerdown', (event) => {
      event.stopPropagation();
      this.onDelete?.(id);
    });
    this.addChild(tab);
  }

  private _place(): void {
    for (const tab of this.children) {
      if (tab.UserId !== TAB_PHONG) tab.x = (tab.UserId === TAB_BANG ? 1 : tab.Index) * ChatTab.WIDTH_GAME;
    }
  }
}
