import { expect, test } from 'vitest';
import { PreLoaderConfig } from '../PreLoaderConfig.ts';
import { messageText } from '../texts.ts';

test("the portal's text comes first, then the app's own", () => {
  PreLoaderConfig.MessagesConfig = { ButtonBack: { toolTip: 'Home' }, SpamChat: '' };
  expect(
    ['ButtonBack.toolTip', 'ButtonBack.confirmMessage', 'SpamChat', 'txtAnswerYes', 'LogoutMessage'].map((key) =>
      messageText(key),
    ),
  ).toEqual(['Home', 'Do you want to leave?', '', 'Agree', '']);
});
