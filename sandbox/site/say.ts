import { siteTexts } from '../lang/site.ts';
import type { SiteText } from '../lang/site.ts';
import { inLanguage } from '../lang/Texts.ts';
import type { Language } from '../lang/Texts.ts';

/** A text of the site, with `{0}`, `{1}` filled in. */
export const say = (language: Language, key: SiteText, ...values: (string | number)[]): string =>
  values.reduce<string>(
    (text, value, i) => text.replaceAll(`{${i}}`, String(value)),
    inLanguage(siteTexts[key], language),
  );

export const coins = (amount: number): string => String(amount).replace(/\B(?=(\d{3})+$)/g, '.');

export const dateText = (date: Date): string => {
  const two = (value: number): string => String(value).padStart(2, '0');
  const day = [two(date.getDate()), two(date.getMonth() + 1), date.getFullYear()].join('/');
  return `${day} ${two(date.getHours())}:${two(date.getMinutes())}`;
};
