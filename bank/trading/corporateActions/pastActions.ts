import { book, note } from '../../activities/activities.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import type { ContentTexts } from '../../frame/domain.ts';
import type {
  ActivityInvestmentCorporateActionKind as Kind,
  ActivityInvestmentCorporateActionTypeV2 as Type,
} from '../../frame/schema.generated.ts';
import { daysAgo } from '../../frame/seeding.ts';
import { cashAccountOf } from '../../investments/cash/cashAccount.ts';
import { searchWordsOf } from '../../investments/instruments/catalogue.ts';

interface Action {
  type?: Type;
  cashDistribution?: { ric: string; netAmount: string; currency: string; description?: string };
  stockDistribution?: { ric: string; distributedShares: string; entitledShare?: string; description?: string };
  fee?: { ric: string; feeAmount: string; currency: string; feeName: string };
}

declare module '../../activities/kinds.ts' {
  interface ActivityKinds {
    ActivityInvestmentCorporateAction: { kind: Kind; corporateAction: Action };
    ActivityInvestmentCashPatching: unknown;
  }
}

const labelsOf = (prefix: string, labels: ContentTexts): ContentTexts =>
  Object.fromEntries(Object.entries(labels).map(([name, text]) => [prefix + name, text]));

export const pastActionTexts: ContentTexts = {
  ...labelsOf('transactions.activityList.investmentCorporateAction.type.', {
    SPECIAL_DIVIDEND: { en: 'Special Dividend', zh: '特別股息' },
    RETURN_OF_CAPITAL: { en: 'return of capital', zh: '資本回撥' },
    BONUS_ISSUE: { en: 'bonus issue', zh: '派送紅股' },
    FORWARD_SPLIT: { en: 'stock split', zh: '股份拆細' },
    REVERSE_SPLIT: { en: 'reverse split', zh: '股份合併' },
    NETWORK_REWARD: { en: 'network reward', zh: '網絡獎勵' },
  }),
  ...labelsOf('transactions.activityList.investmentCorporateAction.description.', {
    'liquidation payment': { en: 'liquidation payment', zh: '清盤分派' },
    'taken back': { en: 'taken back', zh: '收回' },
  }),
  ...labelsOf('transactions.activityList.investmentCorporateAction.fee.', {
    SCRIP_FEE: { en: 'scrip fee', zh: '登記過戶費' },
    HANDLING_FEE: { en: 'handling fee', zh: '手續費' },
  }),
};

const sharesOf = (ric: string, distributedShares: string, type?: Type, description?: string): Action => ({
  type,
  stockDistribution: { ric, distributedShares, description },
});

/** A small position came with a spin-off, and went again. */
const ADA: readonly (readonly [age: number, Kind, Action])[] = [
  [142, 'SPIN_OFF', sharesOf('01977.HK', '40')],
  [121, 'ISSUE_CHANGE', sharesOf('01977.HK', '-40')],
  [121, 'ISSUE_CHANGE', sharesOf('01978.HK', '40')],
  [
    110,
    'CORPORATE_ACTION_STOCK_DISTRIBUTION',
    {
      type: 'FORWARD_SPLIT',
      stockDistribution: { ric: '01978.HK', entitledShare: '40', distributedShares: '80' },
    },
  ],
  [103, 'MERGER', sharesOf('01978.HK', '-80')],
  [103, 'MERGER', sharesOf('01979.HK', '20')],
  [89, 'DELIST', sharesOf('01979.HK', '-20')],
  [88, 'CORPORATE_ACTION_STOCK_DISTRIBUTION', sharesOf('00005.HK', '50', 'BONUS_ISSUE')],
  [
    86,
    'CASH_DISTRIBUTION',
    { type: 'SPECIAL_DIVIDEND', cashDistribution: { ric: '00700.HK', netAmount: '180', currency: 'HKD' } },
  ],
  [
    79,
    'CORPORATE_ACTION_CASH_DISTRIBUTION',
    {
      type: 'CREDIT_DEBIT_NOTE',
      cashDistribution: { ric: '01979.HK', netAmount: '64.5', currency: 'HKD', description: 'liquidation payment' },
    },
  ],
  [
    79,
    'CORPORATE_ACTION_FEE',
    {
      type: 'SPECIAL_DIVIDEND',
      fee: { ric: '00700.HK', feeAmount: '15', currency: 'HKD', feeName: 'HANDLING_FEE' },
    },
  ],
  [55, 'CORPORATE_ACTION_DIGITAL_ASSETS_DISTRIBUTION', sharesOf('ETHUSD.DA', '0.0004', 'NETWORK_REWARD')],
  [
    55,
    'CORPORATE_ACTION_DIGITAL_ASSETS_DISTRIBUTION',
    sharesOf('ETHUSD.DA', '-0.0004', 'POSITION_ADJUSTMENT', 'taken back'),
  ],
];

function keywordsOf({ type, ...parts }: Action): string[] {
  const { ric = '', description = '', feeName = '' } = Object.assign({}, ...Object.values(parts));
  const labels = Object.entries(pastActionTexts).filter(([key]) =>
    [type, description, feeName].some((name) => name && key.endsWith(`.${name}`)),
  );
  return [...searchWordsOf(ric), ...labels.flatMap(([, { en, zh }]) => [en, zh])];
}

/** What the cash came to was paid twice, and corrected. */
const CORRECTION = { age: 77, amount: '229.5' };

/** Ada's holdings and cash are what they were: the shares that stayed are among them. */
export function seedPastActions(bank: Bank): void {
  const customerId = CAST.ada.id;
  const account = cashAccountOf(bank, customerId).id;
  const paidIn = { from: BankAccounts.markets, to: account, unit: 'HKD' } as const;
  const paidOut = { from: account, to: BankAccounts.markets, unit: 'HKD' } as const;

  for (const [age, kind, corporateAction] of ADA) {
    const { cashDistribution, fee, stockDistribution } = corporateAction;
    const transfer = { ...(fee ? paidOut : paidIn), amount: cashDistribution?.netAmount ?? fee?.feeAmount ?? 0 };
    const isOut = Boolean(fee) || stockDistribution?.distributedShares.startsWith('-');
    daysAgo(bank, age, () =>
      (stockDistribution ? note : book)(
        bank,
        transfer,
        {
          __typename: 'ActivityInvestmentCorporateAction',
          customerId,
          category: 'InvestCorporateAction',
          movement: isOut ? 'DEBIT' : 'CREDIT',
          kind,
          corporateAction,
          keywords: keywordsOf(corporateAction),
        },
        'COMPLETED',
      ),
    );
  }
  daysAgo(bank, CORRECTION.age, () =>
    book(
      bank,
      { ...paidOut, amount: CORRECTION.amount },
      {
        __typename: 'ActivityInvestmentCashPatching',
        customerId,
        category: 'InvestCorporateAction',
        movement: 'DEBIT',
      },
    ),
  );
}
