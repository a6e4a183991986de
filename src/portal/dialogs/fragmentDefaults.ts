import { refreshCaptcha } from './formFields.ts';
import { groupDigits } from './numbers.ts';

// What the dialogs call in the portal's pages. A page that brings its own function takes the place of the one here.

const refreshIn = (selector: string) => (): void => {
  const form = document.querySelector(selector);
  if (form) refreshCaptcha(form);
};

export const refeshRegisterCaptcha = refreshIn('#fr-register');
export const refeshInboxCaptcha = refreshIn('#form_send_inbox');

/** Before the star exchange opens; a page that has one reads the player's stars here. */
export function loadInfoStar(): void {}

/** The coins for a number of stars, as the exchange writes them. */
export const NumberToText = (value: string | number): string => groupDigits(value, '.');
