/*
 * Lists stops for paying by code, sending laisee, and requesting or approving payments. Most of
 * them enter a flow partway: syncStep names the step to open at and syncData supplies the answers
 * that earlier steps would have collected. Params that depend on the bank's data are functions of
 * the stop's setting. The steps then press on or check a figure that the prepared data leads to.
 */
import { sampleCodes } from '../../../bank/payments/codes/sampleCodes.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

/**
 * Builds params for a code that has just been scanned. The name is limited to the keys of
 * sampleCodes, so a misspelt one fails to compile. The second element of that sample, index 1,
 * becomes the paymentObject.
 */
const scanned =
  (name: keyof ReturnType<typeof sampleCodes>) =>
  ({ bank }: Setting) =>
    ({ syncStep: 'SET_QR_CODE', defaultAction: 'SHOW', paymentObject: sampleCodes(bank)[name][1] }) as const;

/**
 * With isPair true the amount counts twice: 88 in syncData becomes the 176 that both laisee stops
 * look for.
 */
const laisee = { coverId: 'cny202601', message: '恭喜發財', isPair: true };
const account = { bankCode: '801', accountNumber: '412907753', accountHolderName: 'Chan Mei Ling' };
/**
 * Has to hold payee, amount and laisee together, because the flow opens at CHOOSE_LAISEE with
 * those choices already made.
 */
const asLaisee = {
  syncStep: 'CHOOSE_LAISEE',
  syncData: [
    { key: 'payee', value: { name: 'Mum', currency: 'HKD', account } },
    { key: 'amount', value: 88 },
    { key: 'laisee', value: laisee },
    { key: 'selectedEvent', value: 'CHOOSE_LAISEE' },
  ],
} as const;

/**
 * The number doubles as the key, so two requestees must not share one. The amount starts at 0 and
 * is marked as not customized.
 */
const asked = (name: string, number: string) =>
  ({
    name,
    key: number,
    phoneNumber: { countryCode: '+852', number },
    currency: 'HKD',
    amount: 0,
    amountCustomized: false,
  }) as const;
const requestees = [asked('Carmen Lee', '55500103'), asked('Daniel Ho', '55500104')];
/**
 * The total is given once for the whole request, apart from the requestees, whose own amounts are
 * still 0.
 */
const request = {
  syncStep: 'INPUT_DETAILS',
  syncData: [
    { key: 'requestees', value: requestees },
    { key: 'totalAmount', value: 12_860 },
  ],
} as const;
const receivedRequest = {
  requestId: '1',
  requesterName: 'Carmen Lee',
  amount: 280,
  currency: 'HKD',
  description: 'Dim sum',
};
/**
 * Shared by both approval stops; they differ in the customer, and ben's is the one expected to
 * offer setting a transfer limit.
 */
const approval = {
  syncStep: 'CHOOSE_PAYMENT_ACCOUNT',
  syncData: [{ key: 'receivedRequest', value: receivedRequest }],
} as const;

/**
 * The 'code with a fee' stop types 50 and expects 51.50, so the sample's fee comes to 1.50. The
 * request stops that go past the note press 'common.cta.gotIt' first, since the note comes before
 * everything else in that flow.
 */
export const tour: Tour = [
  { route: 'PaymentFlow', name: 'scanner', params: { syncStep: 'SET_QR_CODE' }, isFlagged: true },
  {
    route: 'PaymentFlow',
    name: 'own code',
    params: { syncStep: 'SET_QR_CODE', defaultAction: 'SHOW' },
    steps: [{ see: 'payment.qrCode.own.share' }],
  },
  { route: 'PaymentFlow', name: 'UnionPay', params: scanned('unionpay-tip'), steps: [{ press: /^10%$/ }] },
  {
    route: 'PaymentFlow',
    name: 'UnionPay confirmation',
    params: scanned('unionpay-fee'),
    steps: [{ see: /1\sHKD/ }, { press: 'payment.inputDetails.review' }, { see: 'payment.upiPayment.confirm.pay' }],
  },
  { route: 'PaymentFlow', name: 'laisee', params: asLaisee, steps: [{ see: /176/ }] },
  {
    route: 'PaymentFlow',
    name: 'laisee confirmation',
    params: asLaisee,
    steps: [{ press: /176/ }, { see: 'payment.confirmMenu.send' }],
  },
  { route: 'LaiseeSummaryScreen', steps: [{ see: 'payment.sendLaisee.summary.title' }] },
  {
    route: 'LaiseeDetails',
    // Finds the customer's first activity with a laisee. The `in` test comes before the property
    // is read because not every kind of activity declares it. With no match the id is an empty
    // string.
    params: ({ bank, customerId }) => ({
      activityId:
        bank.state.activities.find((entry) => entry.customerId === customerId && 'laisee' in entry && entry.laisee)
          ?.id ?? '',
    }),
  },
  { route: 'RequestPaymentFlow', name: 'note', steps: [{ see: 'payment.request.disclaimer.title' }] },
  { route: 'RequestPaymentFlow', isAlone: true, steps: [{ press: 'common.cta.gotIt' }, { press: /Daniel/ }] },
  {
    route: 'RequestPaymentFlow',
    name: 'details',
    isAlone: true,
    params: request,
    steps: [{ press: 'common.cta.gotIt' }],
  },
  {
    route: 'RequestPaymentFlow',
    name: 'shares',
    isAlone: true,
    params: request,
    steps: [{ press: 'common.cta.gotIt' }, { press: 'payment.request.multiple.customize' }, { see: 'common.cta.done' }],
  },
  {
    route: 'RequestPaymentFlow',
    name: 'to own code',
    isAlone: true,
    steps: [
      { press: 'common.cta.gotIt' },
      { press: 'payment.chooseRequestees.qrCode' },
      { see: 'payment.qrCode.own.share' },
    ],
    reaches: 'PaymentFlow',
  },
  { route: 'PaymentFlow', name: 'bill code', params: scanned('bill'), steps: [{ see: /Brightway/ }] },
  {
    route: 'PaymentFlow',
    name: 'code with a fee',
    params: scanned('counter'),
    steps: [{ fill: 'payment.inputDetails.amount', with: '50' }, { see: /51\.50/ }],
  },
  { route: 'ApproveRequestFlow', params: approval, steps: [{ see: 'payment.inputDetails.review' }] },
  {
    route: 'ApproveRequestFlow',
    name: 'no limit',
    customer: 'ben',
    params: approval,
    steps: [{ see: 'payment.setTransferLimit.cta' }],
  },
];
