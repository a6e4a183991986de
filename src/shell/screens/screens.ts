import type { LobbyScreenPort, LoginScreenPort } from '../../core/ports/lobby.ts';
import type { BettingGameScreenPort } from '../../core/ports/rooms.ts';
import { loadCode } from '../../core/utilities/loadCode.ts';
import { LobbyScreen } from '../../lobby/LobbyScreen.ts';
import { LoginScreen } from '../../lobby/signIn/LoginScreen.ts';
import { SkinLoadingScreen } from '../../lobby/SkinLoadingScreen.ts';
import type { BettingLobbyScreen } from '../../popups/table/lobby/BettingLobbyScreen.ts';
import type { LoadingScreen } from '../../ui/screens/LoadingScreen.ts';
import type { ScreenBase } from '../../ui/screens/ScreenBase.ts';
import { BettingGameScreen } from './BettingGameScreen.ts';
import { BettingGameScreenType1, FishGameScreen, NodeJsGameScreen, SlotGameScreen } from './GameHostScreen.ts';

export interface Screens {
  loading: LoadingScreen;
  login: ScreenBase & LoginScreenPort;
  lobby: ScreenBase & LobbyScreenPort;
  bettingLobby: BettingLobbyScreen;
  fish: FishGameScreen;
  slot: SlotGameScreen;
  betting: ScreenBase & BettingGameScreenPort;
  bettingType1: BettingGameScreenType1;
  nodeJs: NodeJsGameScreen;
}

export type ScreenName = keyof Screens;

let makeTableList: () => BettingLobbyScreen = () => {
  throw new Error('This game was opened without the list of tables');
};

/** Few games have a list of tables, and it must be there when they open. */
export async function loadTableList(): Promise<void> {
  ({ makeTableList } = await loadCode(() => import('./tableList.ts')));
}

const makers: { [N in ScreenName]: () => Screens[N] } = {
  loading: () => new SkinLoadingScreen(),
  login: () => new LoginScreen(),
  lobby: () => new LobbyScreen(),
  bettingLobby: () => makeTableList(),
  fish: () => new FishGameScreen(),
  slot: () => new SlotGameScreen(),
  betting: () => new BettingGameScreen(),
  bettingType1: () => new BettingGameScreenType1(),
  nodeJs: () => new NodeJsGameScreen(),
};

export function makeScreen<N extends ScreenName>(name: N): Screens[N] {
  return makers[name]();
}
