import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { getCookie } from '../../../../core/utilities/cookies.ts';
import { TienLenRequests } from '../../../../net/protocol/tienlen/messages.ts';

export const TienLenLoginMessageBuilder = {
  login: (token: string): DataView => {
    const language = getCookie('lang') || PreLoaderConfig.DefaultLanguage.language.key;
    return TienLenRequests.login.encode({ token, language, flag: true });
  },

  loginDev: (email: string, password: string): DataView => {
    const language = getCookie('lang') || (PreLoaderConfig.LanguageSetting?.default ?? '');
    return TienLenRequests.loginDev.encode({ email, password, language });
  },
};
