/** The last answer has not been given: more come by `tell`. */
export const OPEN = Symbol('open');

/**
 * The native half of a plugin. What it returns, or resolves to, is the last answer; it throws what goes to the plugin's
 * failure callback.
 */
export type Service = (action: string, values: unknown[], tell: (answer: unknown) => void) => unknown;
