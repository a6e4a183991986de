import type { Fields, Values } from '../../../../src/net/protocol/fields.ts';
import { formsInUse } from '../../../../src/net/protocol/fish/reports.ts';
import type { GuardSwitches, Report } from '../../../../src/net/protocol/fish/reports.ts';
import type { BinaryPeer } from '../../../master/BinaryPeer.ts';
import type { FishPlayer } from '../FishPlayer.ts';

/** The check words begin here; the Main id before them depends on the configuration. */
const GUARD_OFFSET = 12;

const guardedBytes = ({ buffer, byteOffset, byteLength }: DataView): Buffer =>
  Buffer.from(buffer, byteOffset + GUARD_OFFSET, byteLength - GUARD_OFFSET);

/** Answers a shot or a hit in the forms that the served switches ask for, and refuses a wrong guard. */
export function onReport<F extends Fields>(
  peer: BinaryPeer,
  player: FishPlayer,
  report: Report<F>,
  answer: (values: Values<F>) => void,
): void {
  const switches: GuardSwitches = player.portal.overrides.app;
  const signer = { userId: player.id, usesSecondCheck: switches.EnalbeGoogleShare === true };
  // Shots that no real pointer fired keep their plain form, and an equal id goes to the later form.
  for (const form of [report.usual, ...formsInUse(report, switches)]) {
    peer.on(form.message, (values, view) => {
      if (!guardedBytes(form.encode(values, signer)).equals(guardedBytes(view))) throw new RangeError('a wrong guard');
      answer(values);
    });
  }
}
