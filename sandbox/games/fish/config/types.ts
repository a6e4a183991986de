/** The fish types from one to another, both included. */
export const types = (from: number, to: number): number[] => Array.from({ length: to - from + 1 }, (_, i) => from + i);
