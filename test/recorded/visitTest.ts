import { existsSync, readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import { Recorder } from './Recorder.ts';
import { without } from './without.ts';

/** What a player would say of a part of the screen, and what is about it. A part belongs to the first that fits. */
export type Subjects = Record<string, RegExp>;

const ALWAYS: Subjects = {
  'the portal is asked for its pages, lists and accounts': /^ {2}→ (web|page|dialog) /,
  'the servers are told what the player does, in its order': /^ {2}→/,
  'what sounds on ends in time': /^ {2}♪ .* ends$/,
  'music begins with its scene': /^ {2}♪ .* again and again/,
  'each sound is heard in its moment, as often as it should': /^ {2}♪/,
};
const REST = 'nothing else is seen, heard or asked for';
const TAPS = 'whatever is tapped is there, with nothing over it';

/** Between lines, of which a text may take several. */
const NEXT_LINE = /\n(?=$|\n|> |[\d.]+ s\n| {2}[→♪+~-] )/;
const SECONDS = /^[\d.]+ s$/gm;
const COVERED = /, which (is covered|is missing)$/gm;

const subjectOf = (line: string, subjects: Subjects): string =>
  Object.entries(subjects).find(([, isAbout]) => isAbout.test(line))?.[0] ?? REST;

/** Each text, button and picture on a line of its own. */
const linesIn = (recording: string): string[] =>
  recording.split(NEXT_LINE).flatMap((line) => {
    const [, start, parts] = /^( {2}[+~-] [^:]*: )(.*)$/s.exec(line) ?? [];
    return start && parts ? parts.split(' · ').map((part) => start + part) : [line];
  });

const stepsIn = (recording: string): string[] => recording.split(/^(?=> )/m);
const tapsIn = (recording: string): string[] => stepsIn(recording).map((step) => step.split('\n')[0]!);

/** Up to where other things are tapped than in the other, since all after it differs. */
function untilParted(recording: string, other: string): string {
  const [taps, others] = [recording, other].map((text) => tapsIn(text).map((tap) => tap.replaceAll(COVERED, '')));
  const parting = taps!.findIndex((tap, index) => tap !== others![index]);
  return parting < 0 ? recording : stepsIn(recording).slice(0, parting).join('');
}

/** The first second in which only one of them tells something. */
function firstApart(recording: string, other: string): number {
  const [seconds, others] = [recording.match(SECONDS) ?? [], other.match(SECONDS) ?? []];
  return Math.min(...[...without(seconds, others), ...without(others, seconds)].map(parseFloat));
}

/** A step holds its seconds, and a second what is told. */
const depthOf = (line = '> '): number => (line.startsWith('> ') ? 0 : line.startsWith('  ') ? 2 : 1);

/** What a recording tells of each subject, and when, as far as it can be compared with another one. */
function read(recording: string, other: string, subjects: Subjects): (subject: string) => string {
  const [text, otherText] = [untilParted(recording, other), untilParted(other, recording)];
  const apart = firstApart(text, otherText);
  const lines = linesIn(text)
    .filter((line) => line !== '')
    .map((line) => {
      if (depthOf(line) === 2) return { line, about: subjectOf(line, subjects) };
      // All after what is late is late too.
      return { line: depthOf(line) === 1 && parseFloat(line) > apart ? 'later' : line };
    });
  return (subject) => {
    const told: string[] = [];
    for (const { line, about = subject } of lines.toReversed())
      if (about === subject && (depthOf(line) === 2 || depthOf(told.at(-1)) > depthOf(line))) told.push(line);
    return told.toReversed().join('\n').replaceAll(COVERED, '');
  };
}

/** With `-u`, and for a new visit, the text is written. */
const isWriting = (path: URL): boolean =>
  !existsSync(path) || expect.getState().snapshotState.snapshotUpdateState === 'all';

/** Plays a visit once, and compares it with its text subject by subject, so that the failed test tells what is wrong. */
export function visitTest(name: string, file: string, about: Subjects, play: () => Promise<Recorder>): void {
  const path = new URL(`texts/${file}`, import.meta.url);
  const recording = existsSync(path) ? readFileSync(path, 'utf8') : '';
  const subjects = { ...ALWAYS, ...about };
  const told = new Set(linesIn(recording).map((line) => line.startsWith('  ') && subjectOf(line, subjects)));
  const present = Object.fromEntries(Object.entries(subjects).filter(([subject]) => told.has(subject)));
  let failure: unknown;
  const playOnce = async (): Promise<{ visit: Recorder; tells: ((subject: string) => string)[] }> => {
    const visit = await play().catch((error: unknown) => {
      failure = error;
      return Recorder.latest!;
    });
    const { text } = visit;
    return { visit, tells: [read(text, recording, present), read(recording, text, present)] };
  };
  let played: ReturnType<typeof playOnce> | undefined;

  describe(name, () => {
    test.each([...Object.keys(present), REST, TAPS])('%s', async (subject) => {
      const { visit, tells } = await (played ??= playOnce());
      if (failure && (subject === TAPS || isWriting(path))) throw failure;
      if (isWriting(path)) return visit.end(file);
      // Fails wherever the others compare only a part, or nothing with nothing.
      if (subject === TAPS) return expect(tapsIn(visit.text)).toEqual(tapsIn(recording));
      expect(tells[0]!(subject)).toBe(tells[1]!(subject));
    });
  });
}
