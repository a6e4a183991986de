/** What the lobby asks of the shell, which sets it at start. */
export const lobbyServices: {
  /** Brings the phone's store up to date, and reports purchases that are still open. */
  updateStore?: () => void;
} = {};
