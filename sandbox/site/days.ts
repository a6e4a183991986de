const two = (value: number): string => String(value).padStart(2, '0');

/** As forms and calendars read it: "2026-01-06", by this machine's clock. */
export const dayText = (date: Date): string =>
  [date.getFullYear(), two(date.getMonth() + 1), two(date.getDate())].join('-');

/** Days since 1970. A day begins at midnight on this machine. */
export const today = (): number => Date.parse(dayText(new Date())) / 86_400_000;
