import { findMainAccount } from '../../accounts/accounts.ts';
import { executePayment } from '../../activities/executePayment.ts';
import { quotable } from '../../content/DomainContent.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain, Resolvers, Scenario } from '../../frame/domain.ts';
import { tellOfDeed } from '../../identity/stepUp.ts';
import { type Card, isBlocked, mainCardOf, ownCard, UNLOCK_DEED } from '../cards.ts';
import {
  alertLockOf,
  answerFraudCase,
  dueReports,
  openFraudCase,
  ownFraudCase,
  reportsInTheWay,
  unansweredCasesOf,
} from './fraudCases.ts';
import {
  answerVerification,
  describeVerification,
  ownVerification,
  pendingVerificationsOf,
  requestVerification,
} from './verifications.ts';

const resolvers: Resolvers = {
  Query: {
    getUnrespondedNotifications: (_, __, context) => ({
      unrespondedNotificationsList: unansweredCasesOf(context.bank, currentCustomer(context).id),
    }),
    getTransactionReviewStatus: (_, { input }, context) =>
      ownFraudCase(context.bank, currentCustomer(context).id, input),
    rdxPendingValidationRequests: (_, __, context) => pendingVerificationsOf(context.bank, currentCustomer(context).id),
    rdxRequest: (_, { stepUpRequestId }, context) =>
      describeVerification(context.bank, ownVerification(context.bank, currentCustomer(context).id, stepUpRequestId)),
  },
  Mutation: {
    updateFraudCaseStatus(_, { input }, context) {
      const { bank } = context;
      const customer = currentCustomer(context);
      const fraudCase = ownFraudCase(bank, customer.id, input);
      const card = ownCard(bank, customer.id, fraudCase.cardId);
      const [wasBlocked, wasRetired, isFirstAnswer] = [isBlocked(bank, card), card.isRetired, !fraudCase.respondedAt];
      const isAccepted = answerFraudCase(bank, fraudCase, input);
      const merchant = quotable(fraudCase.tranMerchantName);
      if (card.isRetired && !wasRetired)
        tellOfDeed(bank, customer, {
          en: `Block your card ending ${card.last4} for good`,
          zh: `永久停用尾號 ${card.last4} 的卡`,
        });
      else if (wasBlocked && !isBlocked(bank, card)) tellOfDeed(bank, customer, UNLOCK_DEED);
      // The question came to the phone alone, and whoever holds that may be who has paid.
      else if (isFirstAnswer && !input.isFraud)
        tellOfDeed(bank, customer, { en: `Your card payment at ${merchant}`, zh: `你在 ${merchant} 的卡交易` });
      return isAccepted;
    },
    answerRdxRequest: (_, { stepUpRequestId, approve }, context) =>
      executePayment(context, {
        operation: 'answerRdxRequest',
        requestId: context.requestId,
        amount: null,
        knownRefusal: () => forbidden('verification'),
        execute: ({ bank, customer }) =>
          answerVerification(bank, ownVerification(bank, customer.id, stepUpRequestId), approve),
      }),
  },
};

const withCard = (name: string, description: string, apply: (bank: Bank, card: Card) => void): Scenario => ({
  name,
  group: 'Cards',
  description,
  apply(bank, { id }) {
    const card = mainCardOf(bank, id);
    // An applicant's card has no account to pay from yet.
    if (card && findMainAccount(bank, id)) apply(bank, card);
  },
});

export const cardAlerts: Domain = {
  name: 'cardAlerts',
  schema: new URL('./schema.graphql', import.meta.url),
  seed({ state }) {
    state.fraudCases = [];
    state.cardVerifications = [];
  },
  resolvers,
  cardLock: alertLockOf,
  dueWork: dueReports,
  closure: { requirements: reportsInTheWay },
  scenarios: [
    withCard(
      'fraud-alert',
      'The bank asks about a payment of medium risk, whose currency it does not know.',
      (bank, card) =>
        openFraudCase(bank, card, {
          riskLevel: 'MedRisk',
          tranMerchantName: 'Nightjar Games',
          tranAmount: '389',
          currency: null,
        }),
    ),
    withCard(
      'fraud-alert-severe',
      'The bank locks the card, and asks about a payment of very high risk.',
      (bank, card) =>
        openFraudCase(bank, card, {
          riskLevel: 'VeryHighRisk',
          tranMerchantName: 'Goldcrest Watches',
          tranAmount: '2480',
          currency: 'USD',
        }),
    ),
    withCard('card-verification', 'An online purchase of HKD 1,288 waits two minutes for approval.', (bank, card) =>
      requestVerification(bank, card, 'Pixel Harbour', '1288.00'),
    ),
  ],
};
