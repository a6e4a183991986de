import type { BossRecord } from './BossRecord.ts';

/** All bosses by their type. */
export const bossRecords: Record<number, BossRecord> = {};
