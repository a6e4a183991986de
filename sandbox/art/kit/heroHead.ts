import type { Ctx } from '../frames.ts';
import type { FaceLook, Mood } from './people/face.ts';
import { face } from './people/face.ts';
import { hairBehind } from './people/hair.ts';
import type { Person } from './people/person.ts';
import { head } from './people/person.ts';
import type { Relief } from './relief.ts';
import type { Part } from './seaParts.ts';
import { part } from './seaParts.ts';

export type { Mood } from './people/face.ts';

type Painting = (ctx: Ctx, hair: string) => void;

export interface HeadLook extends Omit<FaceLook, 'beard'> {
  /** Hair that falls behind the face, and the fringe before it; both on the grid of the head. */
  behind?: Painting;
  fringe?: Painting;
  beard?: Painting;
  hat?: Painting;
  /** What the hat is made of; cloth unless it says metal. */
  hatLight?: Relief;
}

/** Heads live on a grid of 240 by 260; the chin rests at (120, 208) and the neck turns at (120, 196). */
const HEAD = [240, 260] as const;
export const NECK = [120, 196] as const;

const HAIR: Relief = { round: 12, shine: 0.5, polish: 14, carve: 4 };
const CLOTH: Relief = { round: 14, shine: 0.3, polish: 10 };

/** Painted once for each mood. The pivot is the neck. */
function moods(paint: (ctx: Ctx, mood: Mood) => void): (mood?: Mood) => Part {
  const heads = new Map<Mood, Part>();
  return (mood = 'calm') => {
    const known = heads.get(mood);
    if (known) return known;
    const head = part(HEAD, NECK, undefined, (ctx) => paint(ctx, mood), 0);
    heads.set(mood, head);
    return head;
  };
}

/** The head of someone of the kit, for a figure that moves. */
export const headOf = (person: Person): ((mood?: Mood) => Part) =>
  moods((ctx, mood) => {
    hairBehind(person.style, person.hair)(ctx);
    head(ctx, { ...person, mood });
  });

/** A head with hair and hat of its own. */
export function heroHead(look: HeadLook): (mood?: Mood) => Part {
  const piece = (paint: Painting | undefined, light: Relief): ((ctx: Ctx) => void) => {
    const lit = paint && part(HEAD, NECK, light, (ctx) => paint(ctx, look.hair));
    return (ctx) => lit?.(ctx, ...NECK);
  };
  const [behind, fringe] = [piece(look.behind, HAIR), piece(look.fringe, HAIR)];
  const beard = piece(look.beard, { ...HAIR, round: 15 });
  const hat = piece(look.hat, look.hatLight ?? CLOTH);
  return moods((ctx, mood) => {
    for (const paint of [behind, face({ ...look, beard }, mood), fringe, hat]) paint(ctx);
  });
}
