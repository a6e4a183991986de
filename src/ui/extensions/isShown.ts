import type { Container } from 'pixi.js';

const SHOWN = 0b111;

/** Whether the renderer draws a node: it and all its ancestors are visible, renderable and not culled. */
export const isShown = ({ globalDisplayStatus }: Container): boolean => globalDisplayStatus === SHOWN;
