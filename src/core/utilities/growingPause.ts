/**
 * The pause before another attempt, after so many vain ones, in the unit of the first. It doubles each time, and chance
 * makes it up to half shorter or longer: else all phones would come back in the same moment, and keep a server down.
 */
export const growingPause = (first: number, vainAttempts: number, longest: number): number =>
  Math.min(longest, first * 2 ** vainAttempts) * (0.5 + Math.random());
