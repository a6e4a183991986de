const COLORS: Record<number, [string, string, string, string]> = {
  2: ['white', '#ffff4c', '#ff8113', '#ffff3c'],
  3: ['white', '#faa', '#a41413', '#ff233e'],
  4: ['white', '#4bff61', '#02620a', '#4bff61'],
  5: ['white', '#64ffff', '#106dde', '#64ffff'],
};

/** The four fill colours of a player's name, from top to bottom. */
export function formatTextByVip(level: number): [string, string, string, string] {
  if (level === 0 || level === 1) return ['white', 'white', 'white', 'white'];
  return COLORS[level] ?? ['white', '#ff7835', '#c02b1b', '#ff7835'];
}
