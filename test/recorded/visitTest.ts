import { existsSync, readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import { Recorder } from './Recorder.ts';

/** What a player would say of a part of the screen, and the lines about it. A line belongs to the first that fits. */
export type Subjects = Record<string, RegExp>;

const ALWAYS: Subjects = {
  'the servers are asked for what the player does': /^ {2}→/,
  'each sound is heard in its moment': /^ {2}♪/,
};
const REST = 'the rest of the screen is as recorded';

/** The seconds alone, which change with whatever is late. */
const TIME = 'everything can be tapped, and happens in its time';

/** Between lines, of which a text may take several. */
const NEXT_LINE = /\n(?=$|\n|> |[\d.]+ s\n| {2}[→♪+~-] )/;

const subjectOf = (line: string, subjects: Subjects): string =>
  Object.entries(subjects).find(([, isAbout]) => isAbout.test(line))?.[0] ?? REST;

/** The lines about one subject, each after what the player did. */
function linesAbout(subject: string, recording: string, subjects: Subjects): string {
  const lines: string[] = [];
  let step = '';
  for (const line of recording.split(NEXT_LINE)) {
    if (line.startsWith('> ')) step = line.replace(/, which .*/, '');
    const isTold = line.startsWith('  ') ? subjectOf(line, subjects) === subject : subject === TIME;
    if (!isTold) continue;
    if (step && subject !== TIME) lines.push(step);
    step = '';
    lines.push(line);
  }
  return lines.join('\n');
}

/** Each part of the screen on a line of its own. */
const partByPart = (recording: string): string =>
  recording
    .split(NEXT_LINE)
    .flatMap((line) => {
      const [, start, parts] = /^( {2}[+~-] [^:]*: )(.*)$/s.exec(line) ?? [];
      return start && parts ? parts.split(' · ').map((part) => start + part) : [line];
    })
    .join('\n');

const stepsIn = (recording: string): string[] => recording.split(/^(?=> )/m);
const nameOf = (step: string | undefined): string | undefined => step?.split('\n')[0]!.replace(/, which .*/, '');

/** Up to where other things are tapped than the last time, since all after it differs. */
function untilParted(recording: string, other: string): string {
  const [steps, others] = [stepsIn(recording), stepsIn(other)];
  const parting = steps.findIndex((step, index) => nameOf(step) !== nameOf(others[index]));
  return parting < 0 ? recording : steps.slice(0, parting).join('');
}

/** With `-u`, and for a new visit, the text is written. */
const isWriting = (path: URL): boolean =>
  !existsSync(path) || expect.getState().snapshotState.snapshotUpdateState === 'all';

/**
 * Plays a visit once, and compares it with its text subject by subject, so that the failed test tells what is wrong.
 * With `each: 'part'` the subjects are about single texts, buttons and pictures, else about whole lines.
 */
export function visitTest(
  name: string,
  file: string,
  about: Subjects,
  play: () => Promise<Recorder>,
  { each = 'line' }: { each?: 'line' | 'part' } = {},
): void {
  const read = (text: string): string => (each === 'part' ? partByPart(text) : text);
  const path = new URL(`texts/${file}`, import.meta.url);
  const recording = existsSync(path) ? read(readFileSync(path, 'utf8')) : '';
  const subjects = { ...ALWAYS, ...about };
  const told = new Set(recording.split(NEXT_LINE).map((line) => line.startsWith('  ') && subjectOf(line, subjects)));
  const present = Object.fromEntries(Object.entries(subjects).filter(([subject]) => told.has(subject)));
  let visit: Promise<Recorder> | undefined;
  let failure: unknown;
  const playOnce = (): Promise<Recorder> =>
    play().catch((error: unknown) => {
      failure = error;
      return Recorder.latest!;
    });

  describe(name, () => {
    test.each([...Object.keys(present), REST, TIME])('%s', async (subject) => {
      const played = await (visit ??= playOnce());
      if (failure && (subject === TIME || isWriting(path))) throw failure;
      if (isWriting(path)) return played.end(file);
      const tell = (text: string, other: string): string =>
        linesAbout(subject, subject === TIME ? text : untilParted(text, other), present);
      const text = read(played.text);
      expect(tell(text, recording)).toBe(tell(recording, text));
    });
  });
}
