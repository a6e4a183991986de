import type { Container } from 'pixi.js';
import type { GameChatPanel } from '../../shared/chat/GameChatPanel.ts';
import type { ScenePart } from '../../shared/GameMovieBase.ts';
import type { ConsecutiveWinBanner } from './round/ConsecutiveWinBanner.ts';

type Component = Container & { init?(): void; dispose?(): void };

/** Creates, places and releases the components of a room. */
export abstract class BettingComponentsBase implements ScenePart {
  compoChat?: GameChatPanel;
  /** The receive side feeds it in the rooms that have one. */
  compoConsecutiveWin?: ConsecutiveWinBanner;

  private readonly _all: Component[] = [];

  /** One `add` for each component, from the bottom of each layer to its top. */
  abstract initInGame(): void;

  protected add<C extends Component>(name: string, component: C, layer: Container, x = 0, y = 0): C {
    Object.assign(component, { label: name, x, y });
    layer.addChild(component);
    component.init?.();
    this._all.push(component);
    return component;
  }

  disposeInGame(): void {
    for (const component of this._all.splice(0).reverse()) component.dispose?.();
  }
}
