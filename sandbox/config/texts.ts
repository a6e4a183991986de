import { captionTexts, messageTexts } from '../lang/index.ts';
import { languages, nestedTextsIn } from '../lang/Texts.ts';
import type { Language } from '../lang/Texts.ts';
import type { ConfigPart, ConfigRecord } from './ConfigPart.ts';

const members = (language: Language): ConfigRecord => {
  const messages = nestedTextsIn(language, messageTexts);
  return {
    MessagesConfig: messages,
    ListTextConfig: nestedTextsIn(language, captionTexts),
    currency: messages['currency'],
  };
};

/** The texts that the configuration itself carries: English, until the player's language takes their place. */
export const textsConfig: ConfigPart = () => ({
  ...members('en'),
  linkRequireConfigGame: Object.fromEntries(languages.map((language) => [language, members(language)])),
});
