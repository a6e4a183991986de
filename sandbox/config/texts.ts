import { captionTexts, messageTexts } from '../lang/index.ts';
import { nestedTextsIn } from '../lang/Texts.ts';
import type { ConfigPart } from './ConfigPart.ts';
import { membersByLanguage } from './membersByLanguage.ts';

/** The texts that the configuration itself carries: English, until the player's language takes their place. */
export const textsConfig: ConfigPart = membersByLanguage((language) => {
  const messages = nestedTextsIn(language, messageTexts);
  return {
    MessagesConfig: messages,
    ListTextConfig: nestedTextsIn(language, captionTexts),
    currency: messages['currency'],
  };
});
