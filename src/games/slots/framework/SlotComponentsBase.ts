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
  Reels,
  SlotPart,
  WaitingRoom,
  WinNoticeList,
} from './parts.ts';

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

  disposeInGame(): void {
    for (const component of this._all.splice(0)) component.dispose();
  }
}
