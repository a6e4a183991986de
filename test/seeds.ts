/** For the tests that play at random. More seeds find more: `SEEDS=1-100 npx vitest run --project node FILE`. */
const [first = 1, last = first] = (process.env['SEEDS'] ?? '1-3').split('-').map(Number);

export const seeds = Array.from({ length: last - first + 1 }, (_, index) => first + index);
