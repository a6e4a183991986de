import { BettingLobbyHeader } from '../../lobby/BettingLobbyHeader.ts';
import { LobbyBroadcastBar } from '../../lobby/LobbyBroadcastBar.ts';
import { BettingLobbyScreen } from '../../popups/table/lobby/BettingLobbyScreen.ts';

export const makeTableList = (): BettingLobbyScreen =>
  new BettingLobbyScreen({ header: new BettingLobbyHeader(), broadcast: new LobbyBroadcastBar() });
