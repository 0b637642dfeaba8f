import { randomUUID } from 'node:crypto';
import { findMainAccount } from '../../accounts/accounts.ts';
import { CAST } from '../../customer/cast.ts';
import type { ActivityStatus } from '../../frame/schema.generated.ts';
import { DAY, later } from '../../frame/time.ts';
import { planNameKeyOf } from '../../insurance/plans.ts';
import { REASONS } from '../../notifications/reasons.ts';
import { record } from '../activities.ts';
import type { ActivityKinds } from '../kinds.ts';
import { BankAccounts, sum } from '../ledger.ts';
import type { Diary } from './Diary.ts';

const failed = { status: 'FAILED', failureReason: REASONS.unavailable } as const;

const POLICY = [
  { keyString: 'BANCASSURANCE_POLICY_ID', fieldValue: 'PA-2204-8831' },
  { keyString: 'BANCASSURANCE_BUY_PRODUCT_PLAN_NAME', fieldValue: 'Accident Cushion Value_B2' },
  { keyString: 'BANCASSURANCE_BUY_PRODUCT_PLAN_NAME_CONTENTFUL_ID', fieldValue: planNameKeyOf({ planId: 'B2' }) },
];

const byPhone = (
  counterPartyName: string,
  number: string,
  more?: Partial<ActivityKinds['ActivityFpsPaymentTransaction']>,
) =>
  ({
    __typename: 'ActivityFpsPaymentTransaction',
    counterPartyName,
    counterPartyIdentifier: { identifierType: 'PHONE', identifierValue: `+852 ${number}` },
    ...more,
  }) as const;

const friend = (message: string, more?: Partial<ActivityKinds['ActivityFpsPaymentTransaction']>) =>
  byPhone('Lau Ka Ho', '55500202', { message, ...more });

const bill = (merchantNo: string, merchantName: string, merchantNameTC: string, billAccount: string) =>
  ({ __typename: 'ActivityBillPaymentTransaction', merchantNo, merchantName, merchantNameTC, billAccount }) as const;

const POWER = { ...bill('9101', 'Harbour Power', '海港電力', '44021187350'), merchantLogo: 'power' };
const BROADBAND = {
  ...bill('9105', 'Beacon Broadband', '燈塔寬頻', '80553176'),
  billTypeCode: '01',
  merchantLogo: 'broadband',
};
const OTHER_CARD = bill('9102', 'Summit Card', '峰匯信用卡', '**** 4821');

function writeRequests({ bank, out, into }: Diary) {
  const expiresAt = later(bank.clock.now(), 5 * DAY);
  const asked = (daysAgo: number, amount: string, message: string, status: ActivityStatus) =>
    out(
      daysAgo,
      amount,
      'PeerTransfer',
      {
        __typename: 'ActivityIncomingPaymentRequestItem',
        paymentRequestItemId: randomUUID(),
        counterPartyName: 'Carmen Lee',
        counterPartyCustomerId: CAST.carmen.id,
        message,
        expiresAt,
      },
      { status },
    );
  const ask = (
    daysAgo: number,
    message: string,
    status: ActivityStatus,
    shares: [name: string, amount: string, status?: ActivityStatus][],
  ) => {
    const requestees = shares.map(([name, amount, own = status]) => ({
      id: randomUUID(),
      name,
      amount,
      status: own,
      isKiv: true,
    }));
    const kind = {
      __typename: 'ActivityOutgoingPaymentRequestGroup',
      paymentRequestId: randomUUID(),
      requestees,
      message,
      expiresAt,
    } as const;
    into(daysAgo, sum(requestees.map(({ amount }) => amount)), 'PeerTransfer', kind, { status });
  };

  asked(1, '280', 'Dim sum on Sunday', 'TO_BE_PAID');
  asked(52, '450', 'Karaoke', 'EXPIRED');
  asked(88, '120', 'Taxi', 'REJECTED');
  asked(140, '760', 'Birthday cake', 'CANCELLED');
  ask(2, 'Junk trip', 'REQUESTED', [
    ['Daniel Ho', '600'],
    ['Emily Lam', '600'],
    ['Grace Cheung', '600', 'REJECTED'],
  ]);
  ask(97, 'Film tickets', 'CANCELLED', [['Daniel Ho', '130']]);
  ask(160, 'Hotpot', 'EXPIRED', [['Emily Lam', '240']]);
}

export function writeRecentPayments(diary: Diary) {
  const { out, into } = diary;
  out(2, '320', 'PeerTransfer', friend('Badminton court'));
  into(
    4,
    '200',
    'PeerTransfer',
    friend('生日快樂！Happy birthday', { purpose: 'E_LAISEE', laisee: { coverId: 'cny202601' } }),
  );
  out(10, '742', 'BillsUtilities', POWER);
  out(12, '1200', 'PeerTransfer', byPhone('Mum', '55500201'), failed);
  out(14, '48', 'Insurance', {
    __typename: 'ActivityInsurance',
    transactionId: 'INS-58203117',
    customFields: POLICY,
  });
  writeRequests(diary);
}

export function writeOlderPayments({ bank, out, into }: Diary) {
  const carmens = findMainAccount(bank, CAST.carmen.id);
  const carmen = {
    __typename: 'ActivityInternalPaymentTransaction',
    counterPartyName: 'Carmen Lee',
    counterPartyCustomerId: CAST.carmen.id,
    counterPartyAccountNumber: carmens?.kind === 'main' ? carmens.accountNumber : undefined,
  } as const;
  const ada = {
    __typename: 'ActivityInternalPaymentTransaction',
    counterPartyName: 'Ada Chan',
    counterPartyCustomerId: CAST.ada.id,
  } as const;
  // The loan is paid back in full, so Carmen's balance ends where it was.
  const withCarmen = { other: carmens?.id };
  const payments = [
    into(62, '1600', 'PeerTransfer', { ...carmen, message: 'For the concert tickets' }, withCarmen),
    out(36, '1600', 'PeerTransfer', { ...carmen, message: 'Paying you back, thanks!' }, withCarmen),
  ];
  for (const { timestamp, fromAccountId: from, toAccountId: to, amount, movement } of payments) {
    const theirs = {
      ...ada,
      customerId: CAST.carmen.id,
      category: 'PeerTransfer',
      movement: movement === 'DEBIT' ? 'CREDIT' : 'DEBIT',
    } as const;
    bank.clock.at(timestamp, () => record(bank, { from, to, unit: 'HKD', amount }, theirs, 'COMPLETED'));
  }

  out(58, '1000', 'PeerTransfer', friend('百年好合', { purpose: 'E_LAISEE', laisee: { coverId: 'cny202603Pair' } }));
  out(40, '815', 'BillsUtilities', POWER);
  out(70, '930', 'BillsUtilities', POWER, failed);
  out(69, '930', 'BillsUtilities', POWER);
  out(104, '6000', 'CreditPayment', { ...OTHER_CARD, loanType: 'BALANCE_TRANSFER', locEligibility: 'USED' });
  out(112, '198', 'BillsUtilities', BROADBAND);
  out(142, '198', 'BillsUtilities', BROADBAND);
  out(205, '18640', 'Taxes', bill('9103', 'Inland Revenue', '稅務局', '6110 2938 471'));
  out(33, '68', 'MerchantPayment', {
    __typename: 'ActivityFpsPaymentTransaction',
    counterPartyName: 'Temple Street Fruit',
    counterPartyIdentifier: { identifierType: 'FPS_ID', identifierValue: '160418233' },
    merchantReferenceNumber: 'TSF-00418',
  });
  into(119, '64', 'Insurance', {
    __typename: 'ActivityInsurance',
    transactionId: 'INS-47110562',
    customFields: POLICY,
  });

  const remittance = {
    __typename: 'ActivityUnifiedTransaction',
    transactionType: 'EXPRESS_REMIT',
    description: 'Oliver Chan',
  } as const;
  out(85, '5166', 'ExpressRemit', remittance);
  out(150, '3100', 'ExpressRemit', remittance, { status: 'CANCELLED' });

  const usd = { unit: 'USD' } as const;
  const fee = out(
    90,
    '5',
    'FeesCharges',
    { __typename: 'ActivityFeeTransaction', activityFeeType: 'RTGS' },
    { ...usd, other: BankAccounts.fees },
  );
  const rtgs = {
    __typename: 'ActivityRtgsPaymentTransaction',
    counterPartyName: 'Northfield Education Ltd',
    counterPartyBankAccountNumber: '880214573001',
    counterPartyBankCode: '804',
    counterPartyBankName: 'Lion Peak Bank',
    counterPartyBIC: 'LIONHKHH',
    message: 'Summer course',
  } as const;
  out(91, '1500', 'PeerTransfer', rtgs, { ...usd, ...failed });
  out(90, '1500', 'PeerTransfer', { ...rtgs, relatedActivityId: fee.id }, usd);
}
