import { AppInfo } from '../AppInfo.ts';
import { english } from './english.ts';
import { vietnamese } from './vietnamese.ts';

declare module '../AppInfo.ts' {
  interface AppInfoOperations {
    /** For an operator's own page. The phone's region says nothing of the language that the player has chosen. */
    isLocaleVN?: boolean;
  }
}

export type BuiltInTexts = Record<string, string | number | Record<string, string>>;

/** Stands in for texts that neither the portal nor the game brings: "ButtonBack.toolTip". */
export function builtInText(path: string): string {
  const globalLanguageConfig = AppInfo.isLocaleVN ? vietnamese : english;
  const [key = '', member] = path.split('.');
  const found = globalLanguageConfig[key];
  if (typeof found === 'object') return (member && found[member]) || '';
  return found === undefined ? '' : String(found);
}
