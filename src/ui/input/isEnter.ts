/**
 * Whether the key ends a line. An input method that takes Enter to choose a word gives it another code. That a word is
 * still composed says nothing: Android's keyboards compose the last one until Enter has come.
 */
export const isEnter = ({ key, keyCode }: KeyboardEvent): boolean => key === 'Enter' && keyCode !== 229;
