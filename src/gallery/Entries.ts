import type { Container } from 'pixi.js';

/** Views by the name of the class that they show; each puts it on a place of its own. */
export type Entries = Record<string, (place: Container) => void>;
