/** Where the lines of the device log go; the shell sets it at start. */
export const deviceLog: { send?: (line: string) => void } = {};

/** Records a step of the start or of the sign-in, so that the operator can see where a phone got stuck. */
export function saveInfoDevice(line: string): void {
  deviceLog.send?.(line);
}
