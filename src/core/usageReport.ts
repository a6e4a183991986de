/** A screen as the usage report names it. `extend` stays for later reports of the same screen. */
export interface UsageScreen {
  name: string;
  link?: string;
  extend: Record<string, unknown>;
}

export const BehaviorUser = {
  lobbyMain: { name: 'lobbyMain', extend: {} },
  lobbyGame: { name: 'lobbyGame', extend: { gameId: 0 } },
  screenGame: { name: 'screenGame', link: 'BanCa', extend: { gameId: 500 } },
  screenMiniGame: { name: 'screenMiniGame', link: 'MiniGame', extend: { gameId: 0 } },
  deposit: { name: 'deposit', link: 'deposit', extend: {} },
  exchange: { name: 'exchange', link: 'exchange', extend: {} },
} satisfies Record<string, UsageScreen>;

/** Where the reports go; the shell sets it at start. */
export const usageReport: { send?: (left: UsageScreen, entered: UsageScreen) => void } = {};

/** Reports that the player went from one screen to another. */
export function callBehaviorUser(
  left: UsageScreen,
  entered: UsageScreen,
  leftExtras: Record<string, unknown> = {},
  enteredExtras: Record<string, unknown> = {},
): void {
  extend(left, leftExtras);
  extend(entered, enteredExtras);
  usageReport.send?.(left, entered);
}

/** Only these two stand for more than one place. */
function extend(screen: UsageScreen, extras: Record<string, unknown>): void {
  const { lobbyGame, screenMiniGame } = BehaviorUser;
  if (screen.name === lobbyGame.name || screen.name === screenMiniGame.name) Object.assign(screen.extend, extras);
}
