import { frame } from '../frames.ts';
import type { Frames } from '../frames.ts';
import { avatar } from '../kit/people/avatars.ts';

const AVATARS = 24;

/** Pictures that players may have chosen: "avatar/1.png" and on. */
export const players: Frames = {
  'avatar/default': frame(128, 128, avatar(19)),
  'avatar/GuestAvatar': frame(128, 128, avatar(2)),
  ...Object.fromEntries(Array.from({ length: AVATARS }, (_, i) => [`avatar/${i + 1}`, frame(128, 128, avatar(i))])),
};
