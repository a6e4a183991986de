/** The page brings it. */
export function showBusySign(isShown: boolean): void {
  document.getElementById('busy')?.toggleAttribute('hidden', !isShown);
}
