/*
 * Declares the analytics events of a local transfer and offers a shortcut for tracking how a step
 * ended. Event names key the definitions, and each definition lists the parameters that its event
 * carries. tagLocalTransfer looks a definition up by name and sends it with the outcome.
 */
import type { EventDefinition, ParameterDeclaration } from '#/core/analytics/EventDefinition';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';

export const LocalTransferEventNames = {
  LOCT_SCAN_QR_CODE: 'loct_scan_qr_code',
  LOCT_INPUT_TRANSFER_DETAILS: 'loct_input_transfer_details',
  LOCT_TRANSFER_RESULT: 'loct_transfer_result',
  LOCT_RETENTION_BANNER: 'loct_retention_banner',
} as const;
/**
 * Type and constant share a name; the type is the union of the values, such as
 * 'loct_transfer_result', not of the keys.
 */
export type LocalTransferEventNames = (typeof LocalTransferEventNames)[keyof typeof LocalTransferEventNames];

export const LocalTransferEventAttributes = {
  SUCCESSFUL: 'successful',
  ERRORED: 'errored',
  NO_ERROR: 'no_error',
  SAVED_PAYEE: 'saved_payee',
  NEW_BANK_TRANSFER: 'new_bank_transfer',
  NEW_MOBILE_NUMBER_OR_EMAIL: 'new_mobile_number_or_email',
  NEW_FPS_ID: 'new_fps_id',
} as const;

const { EntryPoint, ErrorReason, IsSuccessful, PayeeType, Source } = EventTaggingAttributeName;
const { LOCT_SCAN_QR_CODE, LOCT_INPUT_TRANSFER_DETAILS, LOCT_TRANSFER_RESULT, LOCT_RETENTION_BANNER } =
  LocalTransferEventNames;

/**
 * Shared by the two events that report a success or a failure.
 */
const OUTCOME = [
  { key: IsSuccessful, description: 'Whether the step succeeded', isRequired: true },
  { key: ErrorReason, description: 'Why it did not', isRequired: true },
];

function define(eventName: LocalTransferEventNames, description: string, parameters: ParameterDeclaration[]) {
  // Both analytics targets get the very same block, so a change to it reaches both.
  const block = { eventName, parameters };
  return { eventName, trigger: 'press', description, amplitude: block, firebase: block } satisfies EventDefinition;
}

/**
 * With satisfies, a new event name without a definition does not compile.
 */
export const localTransferTaggings = {
  [LOCT_SCAN_QR_CODE]: define(LOCT_SCAN_QR_CODE, 'Scans a payment code', OUTCOME),
  [LOCT_TRANSFER_RESULT]: define(LOCT_TRANSFER_RESULT, 'Learns how a transfer ended', OUTCOME),
  [LOCT_INPUT_TRANSFER_DETAILS]: define(LOCT_INPUT_TRANSFER_DETAILS, 'Reaches the details of a transfer', [
    { key: PayeeType, description: 'What kind of payee it is', isRequired: true },
    { key: EntryPoint, description: 'How the payee was chosen, and from where', isRequired: true },
  ]),
  [LOCT_RETENTION_BANNER]: define(LOCT_RETENTION_BANNER, 'Follows the offer beside a transfer', [
    { key: Source, description: 'Which offer', isRequired: true },
  ]),
} satisfies Record<LocalTransferEventNames, EventDefinition>;

/**
 * Fills just the two OUTCOME parameters, so it suits the events declared with them.
 * tagLocalTransfer(true) sends 'loct_scan_qr_code' with 'successful' and 'no_error'; a failure
 * should bring its own reason, as the default stays 'no_error'.
 */
export function tagLocalTransfer(
  isSuccessful: boolean,
  errorReason: string = LocalTransferEventAttributes.NO_ERROR,
  eventName: LocalTransferEventNames = LOCT_SCAN_QR_CODE,
): void {
  Tagger.track(localTransferTaggings[eventName], {
    [IsSuccessful]: isSuccessful ? LocalTransferEventAttributes.SUCCESSFUL : LocalTransferEventAttributes.ERRORED,
    [ErrorReason]: errorReason,
  });
}
