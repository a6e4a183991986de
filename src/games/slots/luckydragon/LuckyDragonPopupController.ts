/*
 * Keeps the popup behaviour of the base class entirely unchanged.
 */
import { SlotPopupsBase } from '../framework/SlotPopupsBase.ts';

export class LuckyDragonPopupController extends SlotPopupsBase {}
