import type { AtlasTable } from '../frames.ts';
import { specimens } from './specimens.ts';

/** All tables of frames by the name of their file in this folder (without ".ts"). */
export const tables: Record<string, AtlasTable> = { specimens };
