import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { required } from '#/core/analytics/parameters';
import { Tagger } from '#/core/analytics/Tagger';

const { BannerType, Slug, EntryPoint, MerchantName, BillPaymentRail, IsSuccessful, ErrorReason } =
  EventTaggingAttributeName;

export const BillPaymentEventNames = {
  BILL_CLICK_BANNER: 'bill_click_banner',
  BILL_INPUT_DETAILS: 'bill_input_details',
  BILL_SUBMIT_PAYMENT: 'bill_submit_payment',
} as const;

export const BillPaymentEventAttributes = {
  SUCCESSFUL: 'Successful',
  ERRORED: 'Errored',
  NO_ERROR: 'No error',
} as const;

function event<Parameter>(eventName: string, trigger: string, description: string, parameters: readonly Parameter[]) {
  const block = { eventName, parameters };
  return { eventName, trigger, description, amplitude: block, firebase: block };
}

const { BILL_CLICK_BANNER, BILL_INPUT_DETAILS, BILL_SUBMIT_PAYMENT } = BillPaymentEventNames;

export const billPaymentTaggings = {
  [BILL_CLICK_BANNER]: event(BILL_CLICK_BANNER, 'press', 'Presses the campaign of the bills hub', [
    required(BannerType, 'What the campaign offers'),
    required(Slug, 'The campaign'),
  ]),
  [BILL_INPUT_DETAILS]: event(BILL_INPUT_DETAILS, 'view', 'Reaches the details of a bill payment', [
    required(EntryPoint, 'Where the customer came from'),
    required(MerchantName, 'Whose bill it is'),
    required(BillPaymentRail, 'How it is paid'),
  ]),
  [BILL_SUBMIT_PAYMENT]: event(BILL_SUBMIT_PAYMENT, 'answer', 'The bank has decided a bill payment', [
    required(IsSuccessful, 'Whether it was made'),
    required(BillPaymentRail, 'How it is paid'),
    required(ErrorReason, 'Why not'),
  ]),
};

export function tagBillPayment(isSuccessful: boolean, rail: string, kind: string, errorReason?: string): void {
  Tagger.track(billPaymentTaggings[BILL_SUBMIT_PAYMENT], {
    [IsSuccessful]: isSuccessful ? BillPaymentEventAttributes.SUCCESSFUL : BillPaymentEventAttributes.ERRORED,
    [BillPaymentRail]: `${rail} - ${kind}`,
    [ErrorReason]: errorReason ?? BillPaymentEventAttributes.NO_ERROR,
  });
}

export function tagBillBanner(type: string | undefined, slug: string | undefined): void {
  Tagger.track(billPaymentTaggings[BILL_CLICK_BANNER], {
    [BannerType]: type ?? 'Not Provided',
    [Slug]: slug ?? 'Not Provided',
  });
}

export function tagBillDetails(entryPoint: string | undefined, merchantName: string | undefined, rail: string): void {
  Tagger.track(billPaymentTaggings[BILL_INPUT_DETAILS], {
    [EntryPoint]: `${entryPoint ?? 'New Bill Payment'} - (Bill Payment screen)`,
    [MerchantName]: merchantName || 'Not provided',
    [BillPaymentRail]: rail,
  });
}
