import { effects } from './effects.ts';
import type { SkeletonTable } from './Skeleton.ts';

/** The shared tables of skeletons by the name of their file in this folder (without ".ts"). */
export const skeletons: Record<string, SkeletonTable> = { effects };
