import type { LobbyBench } from '../lobbyBench.ts';
import type { OtherServer, OtherServers } from './OtherServer.ts';

/** The player takes a copy of the coins into a game. The rest of the portal hears how it went when the game is left. */
function copyCoins(bench: LobbyBench, isToldOfPayments: boolean): OtherServer {
  const { app, portal } = bench;
  const { wallet } = portal;
  let known = wallet.balance(bench.player);
  /** What the player has won or lost in the open game, which the rest of the portal doesn't know yet. */
  let unbooked = 0;
  const unbookedCoins = (): number => (app.networkController.isPlaying ? unbooked : (unbooked = 0));
  wallet.onChange((userId, balance) => {
    if (userId !== bench.player) return;
    if (!bench.isOrdering) unbooked += balance - known;
    known = balance;
  });
  if (!isToldOfPayments) {
    const onChange = wallet.onChange.bind(wallet);
    wallet.onChange = (listener) => onChange((...change) => bench.isOrdering || listener(...change));
  }
  portal.masterBalance = (userId) => (wallet.balance(userId) - unbookedCoins()) * portal.moneyRate;
  return { api: (value, key) => (key === 'GoldReal' ? Number(value) - unbookedCoins() : value) };
}

/** Portals whose games have wallets of their own. The local portal has one wallet for all its servers. */
export const wallets = {
  'book a game when it is left': (bench) => copyCoins(bench, true),
  'book a game when it is left, and tell it of no payment': (bench) => copyCoins(bench, false),
} satisfies OtherServers;
