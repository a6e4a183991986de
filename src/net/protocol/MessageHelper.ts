import { jsonBuilders } from './jsonBuilders.ts';
import { masterBuilders } from './masterBuilders.ts';

const builders = { ...masterBuilders, ...jsonBuilders };
type ShellBuilders = typeof builders;

/**
 * Builds whole outgoing messages; sends nothing. A game adds its own builders when it loads,
 * with `Object.assign` here and a merged declaration beside its code.
 */
export interface MessageHelper extends ShellBuilders {}
export const MessageHelper = builders as MessageHelper;
