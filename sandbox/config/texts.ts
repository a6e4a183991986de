import { captionTexts, messageTexts } from '../lang/index.ts';
import { languages, textsIn } from '../lang/Texts.ts';
import type { Language, Texts } from '../lang/Texts.ts';
import type { ConfigPart, ConfigRecord } from './ConfigPart.ts';

/** "Lobby.title" stands as `title` in the table `Lobby`. */
function nested(texts: ReturnType<typeof textsIn>): ConfigRecord {
  const root: ConfigRecord = {};
  for (const [path, text] of Object.entries(texts)) {
    const keys = path.split('.');
    const last = keys.pop()!;
    const table = keys.reduce<ConfigRecord>((part, key) => (part[key] ??= {}) as ConfigRecord, root);
    table[last] = text;
  }
  return root;
}

const members = (language: Language): ConfigRecord => {
  const table = (texts: readonly Texts[]): ConfigRecord => nested(textsIn(language, texts));
  const messages = table(messageTexts);
  return { MessagesConfig: messages, ListTextConfig: table(captionTexts), currency: messages['currency'] };
};

/** The texts that the configuration itself carries: English, until the player's language takes their place. */
export const textsConfig: ConfigPart = () => ({
  ...members('en'),
  linkRequireConfigGame: Object.fromEntries(languages.map((language) => [language, members(language)])),
});
