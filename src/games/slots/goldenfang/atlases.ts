import { atlas as common } from '../lineb/atlases.ts';

export const atlas = {
  ...common,
  button: 'AtlasGoldenFangButton',
  effect: 'AtlasGoldenFangEffect',
} as const;
