import type { LobbyScreenPort, LoginScreenPort } from '../../core/ports/lobby.ts';
import { LoadingScreen } from '../../ui/screens/LoadingScreen.ts';
import type { ScreenBase } from '../../ui/screens/ScreenBase.ts';
import { StandInLobby, StandInLogin, StandInTableList } from '../standIns.ts';
import { BettingGameScreenType1, FishGameScreen, NodeJsGameScreen, SlotGameScreen } from './GameHostScreen.ts';

export interface Screens {
  loading: LoadingScreen;
  login: ScreenBase & LoginScreenPort;
  lobby: ScreenBase & LobbyScreenPort;
  bettingLobby: ScreenBase & { refreshUI(): void };
  fish: FishGameScreen;
  slot: SlotGameScreen;
  betting: ScreenBase;
  bettingType1: BettingGameScreenType1;
  nodeJs: NodeJsGameScreen;
}

export type ScreenName = keyof Screens;

const makers: { [N in ScreenName]: () => Screens[N] } = {
  loading: () => new LoadingScreen(),
  login: () => new StandInLogin(),
  lobby: () => new StandInLobby(),
  bettingLobby: () => new StandInTableList(),
  fish: () => new FishGameScreen(),
  slot: () => new SlotGameScreen(),
  betting: () => new SlotGameScreen(),
  bettingType1: () => new BettingGameScreenType1(),
  nodeJs: () => new NodeJsGameScreen(),
};

export function makeScreen<N extends ScreenName>(name: N): Screens[N] {
  return makers[name]();
}
