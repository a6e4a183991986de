import type { LobbyBench } from '../lobbyBench.ts';
import type { OtherServer, OtherServers } from './OtherServer.ts';

/** The player takes a copy of the coins into a game, and the rest of the portal hears how it went when it is left. */
function copyCoins(bench: LobbyBench, isToldOfPayments: boolean): OtherServer {
  const { app, portal } = bench;
  const { wallet } = portal;
  let known = wallet.balance(bench.player);
  /** What the open game has won and lost. */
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

/** Who knows of the coins that come and go while a game is open. The local portal has one wallet for all its servers. */
export const wallets = {
  'book a game when it is left': (bench) => copyCoins(bench, true),
  'book a game when it is left, and tell it of no payment': (bench) => copyCoins(bench, false),
} satisfies OtherServers;
