import type { EventDefinition } from '#/core/analytics/EventDefinition';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';

export const BillPaymentEventNames = { BILL_INPUT_DETAILS: 'bill_input_details' } as const;
export type BillPaymentEventNames = (typeof BillPaymentEventNames)[keyof typeof BillPaymentEventNames];

const inputDetails = {
  eventName: BillPaymentEventNames.BILL_INPUT_DETAILS,
  parameters: [
    { key: EventTaggingAttributeName.EntryPoint, description: 'Where the customer came from', isRequired: true },
    { key: EventTaggingAttributeName.MerchantName, description: 'Whose bill it is', isRequired: true },
    { key: EventTaggingAttributeName.BillPaymentRail, description: 'How it is paid', isRequired: true },
  ],
};

export const billPaymentTaggings = {
  [BillPaymentEventNames.BILL_INPUT_DETAILS]: {
    eventName: BillPaymentEventNames.BILL_INPUT_DETAILS,
    trigger: 'view',
    description: 'Reaches the details of a bill payment',
    amplitude: inputDetails,
    firebase: inputDetails,
  },
} satisfies Record<BillPaymentEventNames, EventDefinition>;
