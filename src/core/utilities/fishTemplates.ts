/** A group of fish and its paths, timed from the start of its context. */
export interface FishTraceTemplate {
  contextID: number;
  runningTime: number;
  fishes: { fishType: number; quantity: number; time: number; path: { x: number; y: number }[] }[];
}

/** Fish type, quantity, time and three points. */
const FIELDS_PER_GROUP = 9;

function chunks(numbers: number[], size: number): number[][] {
  return Array.from({ length: Math.ceil(numbers.length / size) }, (_, i) => numbers.slice(i * size, (i + 1) * size));
}

/** Reads templates that are written as numbers with bars between them. */
export function parseTemplatesFish(files: Record<string, { data: string }>): FishTraceTemplate[] {
  return Object.values(files).map(({ data }) => {
    const [contextID = 0, runningTime = 0, ...groups] = data.split('|').map(Number);
    const fishes = chunks(groups, FIELDS_PER_GROUP).map(([fishType = 0, quantity = 0, time = 0, ...points]) => ({
      fishType,
      quantity,
      time,
      path: chunks(points, 2).map(([x = 0, y = 0]) => ({ x, y })),
    }));
    return { contextID, runningTime, fishes };
  });
}

/** A file holds one template: as JSON, or as numbers with bars between them. */
export function readTemplate(text: string): FishTraceTemplate | undefined {
  if (text.trimStart().startsWith('{')) return JSON.parse(text) as FishTraceTemplate;
  return parseTemplatesFish({ file: { data: text } })[0];
}
