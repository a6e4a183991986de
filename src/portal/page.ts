import type { PageBridge } from './PageBridge.ts';

/** Values on the page's global object that the portal's pages read and write too. */
export interface PageValues {
  /** The popup style, sent as `type`: 2 and 4 are the portal theme, others the plain dialogs. */
  STYLE_POPUP: number;
  IS_BC3D: boolean;
  IS_UPDATE_PROFILE: boolean;
  /** The prize wheel's entry: `Code` 1 opens it, another one says why not. */
  VQ_CONFIG: { Code?: number; Message?: string } | undefined;
  TypeShowPopupLogin: string | number;
  HTML_WEB_CONFIG: { ButtonSupport: number };
  /** The player's stars, the most that the star exchange takes. */
  CURRENT_SAO: number;
  Language: Record<string, string>;
  /** A form may be sent; false while its last submission is under way. */
  FLAG_SubmitRegister: boolean;
  FLAG_ChangePass: boolean;
  FLAG_UpdateInfo: boolean;
  /** The inbox's current page. */
  inbox_index: number;
  _ISLOGIN: boolean;
  oldIE: boolean;
}

interface PageObjects {
  ClientHtmlGameHelper?: PageBridge;
  isMobilePage?: boolean;
}

/**
 * The global object, shared by the canvas app and the portal's pages. The pages' members are looked up at each call,
 * because they may be defined late or replaced.
 */
export const page = globalThis as unknown as PageValues & PageObjects;

export function resetPageValues(): void {
  const values: PageValues = {
    STYLE_POPUP: 4,
    IS_BC3D: false,
    IS_UPDATE_PROFILE: true,
    VQ_CONFIG: undefined,
    TypeShowPopupLogin: '',
    HTML_WEB_CONFIG: { ButtonSupport: 1 },
    CURRENT_SAO: 0,
    Language: {},
    FLAG_SubmitRegister: true,
    FLAG_ChangePass: true,
    FLAG_UpdateInfo: true,
    inbox_index: 1,
    _ISLOGIN: false,
    oldIE: false,
  };
  Object.assign(page, values);
}

/** Called when a dialog for a sign-in or registration closes: which popup asked for it no longer matters. */
export function clearLoginKind(): void {
  page.TypeShowPopupLogin = '';
}
