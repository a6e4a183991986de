import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { slot } from '../slot.ts';
import { WinClass } from '../SlotBoardBase.ts';

/** The timing of a win popup, in seconds. It is read when the popup opens and again when its count ends. */
export interface WinCourse {
  count: number;
  /** How long the final amount stays after a tap has cut the count short. */
  grace: number;
  /** The popup's way out. */
  shrink: number;
  /** A toast that counts down and then closes the popup. `text` is a key of the messages. */
  countDown?: { from: 'opening' | 'countEnd'; text: string; seconds: number } | undefined;
  /** Closes the popup this long after its count, without a toast. */
  closeAfterCount?: number | undefined;
  /** From the end of the popup to the next automatic spin. */
  nextSpin?: number;
}

/** The usual course in games with lines: in automatic play it closes 1 s after the count, or with its count-down. */
export function lineWinCourse(winClass: WinClass): WinCourse {
  const { autoSpinSelected: isAuto, isStartFreeSpin, isBounsGame } = slot().gameBoard;
  const { DurationBigWin1, DurationBigWin2, CountDownTimeShowWin: seconds, DelayStartAutoSpin } = PreLoaderConfig;
  return {
    count: winClass === WinClass.medium ? DurationBigWin1 : DurationBigWin2,
    grace: 0.5,
    shrink: 0.2,
    countDown: isAuto ? { from: 'opening', text: 'TotalAutoOffBigWin', seconds } : undefined,
    closeAfterCount: isAuto || isStartFreeSpin || isBounsGame ? 1 : undefined,
    nextSpin: DelayStartAutoSpin,
  };
}

/** The course in games that choose a level: while spins follow by themselves, a count-down starts after the count. */
export function plateWinCourse(count: number): WinCourse {
  const { autoSpinSelected, totalFreeSpin } = slot().gameBoard;
  const countDown = {
    from: 'countEnd',
    text: 'TimerAutoFreeSpin',
    seconds: PreLoaderConfig.DelayStartAfterFreeSpin,
  } as const;
  return {
    count,
    grace: 0.5,
    shrink: 0.2,
    nextSpin: 0,
    countDown: autoSpinSelected || totalFreeSpin > 0 ? countDown : undefined,
  };
}
