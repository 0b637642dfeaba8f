import { unansweredCasesOf } from '../../../bank/cards/alerts/fraudCases.ts';
import { pendingVerificationsOf } from '../../../bank/cards/alerts/verifications.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const next = { press: 'common.cta.next' } as const;

const raising =
  (scenario: string) =>
  ({ practice, customer }: Setting) =>
    practice.scenario(customer, scenario);
const fraudCase = { caseId: 'case', transactionId: 'payment' };

export const tour: Tour = [
  {
    route: 'RdxOobVerification',
    prepare: raising('card-verification'),
    params: ({ bank, customerId }) => ({
      stepUpRequestId: pendingVerificationsOf(bank, customerId)[0]?.stepUpRequestId ?? '',
    }),
  },
  {
    route: 'TransactionReviewStack',
    prepare: raising('fraud-alert-severe'),
    params: ({ bank, customerId }) => ({
      screen: 'TransactionReviewDetails',
      params: { ...unansweredCasesOf(bank, customerId)[0], currency: 'USD', riskLevel: 2 },
    }),
    reaches: 'TransactionReviewDetails',
  },
  { route: 'TransactionReviewApproved', within: 'TransactionReviewStack', params: {} },
  { route: 'TransactionReviewRejected', within: 'TransactionReviewStack', params: fraudCase },
  { route: 'TransactionReviewRejectedLater', within: 'TransactionReviewStack' },
  { route: 'CardReplacement' },
  { route: 'CardReplacement', name: 'card', steps: [{ press: 'cards.replacement.reason.LOST' }, next] },
  {
    route: 'CardReplacement',
    name: 'name',
    steps: [{ press: 'cards.replacement.reason.LOST' }, next, next],
    isFlagged: true,
  },
  {
    route: 'CardReplacement',
    name: 'ordered',
    // It ends the card that other stops use.
    isAlone: true,
    steps: [
      { press: 'cards.replacement.reason.STOLEN' },
      next,
      next,
      next,
      next,
      next,
      { press: 'cards.replacement.wallet.review' },
      { press: 'common.cta.confirm' },
    ],
  },
  { route: 'CardRenewalVerifyAddress', customer: 'grace' },
  { route: 'CardRenewalActivated', customer: 'grace', prepare: raising('card-renewed') },
  { route: 'CardRenewalVerifyAddress', name: 'no renewal' },
  { route: 'CardOnFile' },
  { route: 'CardOnFile', name: 'bills', steps: [next, { press: 'cards.cardOnFile.consent.agree' }] },
  { route: 'CardOnFile', name: 'main account', customer: 'grace' },
  { route: 'SupplementaryCards' },
  { route: 'SupplementaryCards', name: 'introduction', customer: 'carmen' },
  { route: 'SupplementaryCardInvite' },
  { route: 'SupplementaryCardInvite', name: 'without credit', customer: 'ben' },
  { route: 'FeeWaiverCampaignDetail', params: { campaignId: 'waiver-overseas' } },
  { route: 'FeeWaiverCampaignEnrolled', params: { campaignId: 'waiver-cash' } },
];
