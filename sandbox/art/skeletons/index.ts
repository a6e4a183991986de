import { dragon } from '../../games/fish/art/skeletons/dragon.ts';
import { effects } from './effects.ts';
import { guns } from '../../games/fish/art/skeletons/guns.ts';
import type { SkeletonTable } from './Skeleton.ts';

/** All tables of skeletons by the name of their file in this folder (without ".ts"). */
export const skeletons: Record<string, SkeletonTable> = { dragon, effects, guns };
