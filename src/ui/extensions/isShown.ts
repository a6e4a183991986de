import type { Container } from 'pixi.js';

const SHOWN = 0b111;

/** Whether a node and its ancestors, up to its render group, are visible, renderable and not culled. */
export const isShown = ({ globalDisplayStatus }: Container): boolean => globalDisplayStatus === SHOWN;
