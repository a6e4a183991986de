import type { Container } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { SlotControlBarBase } from './bar/SlotControlBarBase.ts';
import type { GameChatPanel } from '../../shared/chat/GameChatPanel.ts';
import type { CompoSetting } from './hud/CompoSetting.ts';
import { WinToast } from './notices/WinToast.ts';
import type {
  BetTable,
  BonusBar,
  BonusGame,
  FreeSpinPopup,
  JackpotExplosion,
  JackpotPanel,
  LineLegend,
  LineTable,
  Reels,
  SlotPart,
  WaitingRoom,
  WinNoticeList,
} from './parts.ts';
import { slot } from './slot.ts';

interface Component extends Container {
  init(): void;
  dispose(): void;
}

/** Creates, places and holds a slot's components. Those that a game doesn't have stay undefined. */
export abstract class SlotComponentsBase implements SlotPart {
  compoGroupScrollLine!: Reels;
  compoButton!: SlotControlBarBase;
  compoCoinJackpot?: JackpotPanel;
  compoGroupLineWin?: LineLegend;
  compoListNumRowBet?: LineTable;
  compoSelectedBetCoin?: BetTable;
  compoChat?: GameChatPanel;
  compoSetting?: CompoSetting;
  compoNotify?: WinNoticeList;
  toastWinNotify?: WinToast;
  compoFreeSpin?: FreeSpinPopup;
  compoBonusInfo?: BonusBar;
  compoBonusGame?: BonusGame;
  compoWaitingRoom?: WaitingRoom;
  compoExplosive?: JackpotExplosion;

  private readonly _all: Component[] = [];

  initInGame(): void {
    this.create();
  }

  /** Adds the components. Within a layer, later ones are drawn on top. */
  protected abstract create(): void;

  protected add<C extends Component>(name: string, component: C, layer: Container, x = 0, y = 0): C {
    component.label = name;
    component.position.set(x, y);
    layer.addChild(component);
    component.init();
    this._all.push(component);
    return component;
  }

  protected addChat(makeChat: () => GameChatPanel, layer: Container, x: number, y: number): void {
    if (PreLoaderConfig.CompoChat?.visible) this.compoChat = this.add('CompoChat', makeChat(), layer, x, y);
  }

  /** The list of other players' wins, and the toasts that tell of them while it is closed. */
  protected addWinNotices(makeList: () => WinNoticeList & Component, layer: Container, x = 0, y = 0): void {
    if (!PreLoaderConfig.CompoNotify?.visible) return;
    this.compoNotify = this.add('CompoNotify', makeList(), layer, x, y);
    this.toastWinNotify = this.add('toastWinNotify', new WinToast(), slot().layerComponent, 1065, 85);
  }

  disposeInGame(): void {
    for (const component of this._all.splice(0)) component.dispose();
  }
}
