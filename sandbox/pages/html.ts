/** A piece of a page. What goes into it is text unless it is such a piece itself. */
export class Html {
  constructor(
    private readonly _text: string,
    readonly type = 'text/html; charset=utf-8',
  ) {}

  toString(): string {
    return this._text;
  }
}

type Value = string | number | Html | readonly Html[];

export function html(parts: TemplateStringsArray, ...values: Value[]): Html {
  return new Html(parts.reduce((text, part, i) => text + insert(values[i - 1] as Value) + part));
}

function insert(value: Value): string {
  if (value instanceof Html) return value.toString();
  if (typeof value === 'object') return value.join('');
  return String(value).replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
}

export const picture = (svg: Html): Html => new Html(String(svg), 'image/svg+xml');

type PageFunction = (...values: never[]) => unknown;

/** Functions that a page brings along, by name; they may use nothing but the page's own globals. */
export const script = (functions: Record<string, PageFunction>): Html =>
  new Html(
    `<script>${Object.entries(functions)
      .map(([name, code]) => `window.${name} = ${String(code)};`)
      .join('\n')}</script>`,
  );
