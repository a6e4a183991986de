import type { Container } from 'pixi.js';
import type { SlotControlBarBase } from './bar/SlotControlBarBase.ts';
import type { GameChatPanel } from '../../shared/chat/GameChatPanel.ts';
import type { CompoSetting } from './hud/CompoSetting.ts';
import type { WinToast } from './notices/WinToast.ts';
import type {
  BetTable,
  BonusBar,
  FreeSpinPopup,
  JackpotExplosion,
  JackpotPanel,
  LineLegend,
  LineTable,
  SlotPart,
  WaitingRoom,
  WinNoticeList,
} from './parts.ts';
import type { SlotReelGroupBase } from './reels/SlotReelGroupBase.ts';

interface Component extends Container {
  init(): void;
  dispose(): void;
}

/** Makes, places and keeps the pieces of a slot. What a game hasn't got stays absent. */
export abstract class SlotComponentsBase implements SlotPart {
  compoGroupScrollLine!: SlotReelGroupBase;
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
  compoWaitingRoom?: WaitingRoom;
  compoExplosive?: JackpotExplosion;

  private readonly _all: Component[] = [];

  initInGame(): void {
    this.create();
  }

  /** One line for each piece. The order is the one in which they lie over each other on a layer. */
  protected abstract create(): void;

  protected add<C extends Component>(name: string, component: C, layer: Container, x = 0, y = 0): C {
    component.label = name;
    component.position.set(x, y);
    layer.addChild(component);
    component.init();
    this._all.push(component);
    return component;
  }

  disposeInGame(): void {
    for (const component of this._all.splice(0)) component.dispose();
  }
}
