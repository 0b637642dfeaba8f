/*
 * Turns a bank activity into bilingual words, by looking up its category, its type name and
 * whichever typed fields it carries in the tables below. titleWordsOf builds a list with one fixed
 * slot for each lookup, and a slot with no match holds undefined, so a caller has to expect gaps.
 * Several slots can be filled at once: a fund order gives its category words and also "Buy 買入" or
 * "Sell 賣出". A "#" in the category is removed before the lookup, so the keys here are written
 * without it.
 */
import type {
  ActivityCashbackType,
  ActivityFeeType,
  ActivityInvestmentCorporateActionKind,
  ActivityLoanType,
  InterestBonus,
  ManualTransferReason,
  TransactionType,
} from '../frame/schema.generated.ts';
import type { Activity } from './activities.ts';

// What the app calls a record that has no name of its own, in both languages. A search finds it by these words.

const CATEGORIES: Record<string, string> = {
  Zephyr: 'Zephyr miles 里數',
  ATM: 'Cash withdrawals 現金提款',
  BillsUtilities: 'Bills and utilities 賬單及公用事業',
  Borrowed: 'Borrowing 借貸',
  CashAdvance: 'Cash advance 現金透支',
  Cashback: 'Cashback 現金回贈',
  LumenPoints: 'Lumen points 積分',
  CreditPayment: 'Credit repayment 信貸還款',
  CurrencyConversion: 'Currency exchange 貨幣兌換',
  DigitalWallets: 'Digital wallets 電子錢包',
  Education: 'Education 教育',
  Entertainment: 'Entertainment 娛樂',
  ExpressRemit: 'Overseas transfers 海外匯款',
  FeesCharges: 'Fees and charges 收費 手續費',
  FoodDrinks: 'Food and drinks 餐飲',
  GiftsDonations: 'Gifts and donations 禮物及捐款',
  Groceries: 'Groceries 日常雜貨',
  Insurance: 'Insurance premium paid back 保險 退還保費',
  Interest: 'Interest 利息',
  Investments: 'Investments 投資',
  InvestCorporateAction: 'Corporate actions 公司行動',
  InvestDigitalAssetTrading: 'Virtual asset trading 虛擬資產買賣',
  InvestStockTrading: 'Stock trading 股票買賣',
  InvestMutualFundTrading: 'Fund trading 基金買賣',
  LoanRepayment: 'Loan repayment 貸款還款',
  MerchantPayment: 'Merchant payments 商戶付款',
  MilesRewardReversal: 'Miles taken back 里數撤回',
  Octopus: 'Travel card 交通卡',
  Others: 'Other 其他',
  OwnAccountTransfer: 'Between own accounts 戶口互轉',
  Paycation: 'Payment holiday 還款假期',
  PeerTransfer: 'Transfers 轉賬',
  Promotions: 'Campaigns 推廣獎賞',
  Rent: 'Rent 租金',
  Salary: 'Salary 薪金',
  Shopping: 'Shopping 購物',
  Taxes: 'Taxes 稅項',
  TimeDeposit: 'Time deposit 定期存款',
  TransportAuto: 'Transport 交通',
  Travel: 'Travel 旅遊',
  Wellness: 'Health and wellness 健康',
};

/**
 * Keyed by the type name of the record. One entry holds the words for each wording its type can
 * have, such as "to" and "from" together for an internal transfer, so both directions carry the
 * same words. A type without an entry gives undefined and leans on its category.
 */
const KINDS: Partial<Record<Activity['__typename'], string>> = {
  ActivityCampaignReward: 'campaign reward 推廣獎賞',
  ActivityFxConversionTransaction: 'to recurring 定期兌換',
  ActivityIncomingPaymentRequestItem: 'request from asks you to pay 要求你付款 的收款要求',
  ActivityInternalTransferTransaction: 'to from 轉至 由 轉入',
  ActivityInvestmentBasketOrder: 'basket 組合',
  ActivityInvestmentCashDividend: 'dividend 股息',
  ActivityInvestmentCashPatching: 'cash correction 現金結餘調整',
  ActivityInvestmentChoiceDividendIssue: 'dividend: cash or shares 股息 現金或股份',
  ActivityInvestmentIpoRefund: 'IPO refund 新股退款',
  ActivityInvestmentIpoSubscription: 'IPO application 認購新股',
  ActivityInvestmentRightsIssue: 'rights issue 供股',
  ActivityInvestmentStockTransferOutGroup: 'stocks to 轉出股票至',
  ActivityInvestmentStockTransferOutItem: 'transfer out 轉出',
  ActivityInvestmentTenderIssue: 'tender offer 收購要約',
  ActivityLoCDelinquencyRemainingTransaction: 'closed 已結束',
  ActivityLoCEarlyRepaymentRemainingTransaction: 'closed 已結束',
  ActivityLoCManualWriteOffRemainingTransaction: 'closed 已結束',
  ActivityOtherTransaction: 'Other 其他',
  ActivityJetcoInterbankTransfer: 'JETCO transfer 銀通跨行轉賬',
  ActivityMutualFundCorePortfolio: 'invest in sell core portfolio rebalanced 投資 賣出 調整 核心組合',
  ActivityMutualFundDividend: 'dividend 派息',
  ActivityOutgoingPaymentRequestGroup: 'request to 向 及另外 人收款',
  ActivityTimeDepositTransaction: 'to from time deposit earnings 轉至定期存款 由定期存款轉入 定期存款收益',
};

/**
 * Read when a record has an activityFeeType. The table is partial, so a fee type that is not
 * listed adds nothing and causes no error.
 */
const FEES: Partial<Record<ActivityFeeType, string>> = {
  CARD_REPLACEMENT: 'Card replacement 補發新卡費用',
  CASH_ADVANCE: 'Overseas cash advance 海外現金透支手續費',
  CASH_WITHDRAWAL: 'Overseas withdrawal 海外提款手續費',
  CREDIT_TRANSFER: 'Credit transfer 信貸轉賬手續費',
  EARLY_REPAYMENT: 'Early repayment 提早還款手續費',
  EARLY_WITHDRAWAL: 'Early withdrawal 提早提取手續費',
  LATE_PAYMENT: 'Late fee 逾期費用',
  PROGRAMME_SWITCH: 'Reward programme change fee 更改獎賞計劃費用',
  RTGS: 'RTGS',
};

/**
 * A full Record, unlike the partial tables: a loan type added to the schema fails the type check
 * until it has words here. The lookup skips a record whose loanType is empty.
 */
const LOANS: Record<ActivityLoanType, string> = {
  BALANCE_TRANSFER: 'Balance transfer 結餘轉戶',
  CASH_LOAN: 'Cash loan 現金貸款',
  DEBT_RELIEF_PLAN: 'Debt relief plan 債務紓緩計劃',
  MERCHANT_INSTALMENT: 'Merchant instalments 商戶分期',
  SPLIT_PURCHASE: 'Split purchase 簽賬分期',
  SPLIT_STATEMENT: 'Statement split 月結單分期',
};

/**
 * A reason without an entry gives undefined, which leaves the record with the words from its other
 * slots.
 */
const REASONS: Partial<Record<ManualTransferReason, string>> = {
  ADJUSTMENT: 'Adjustment 賬項調整',
  ATM_TRANSACTION: 'Cash machine refund 自動櫃員機退款',
  GOODWILL: 'Goodwill payment 心意補償',
  MANUAL_TRANSFER: 'Transfer by Kiv 由 Kiv 轉賬',
};

/**
 * These words come on top of those of the category. A CASHBACK_CLAWBACK in the category Cashback
 * gives both "Cashback 現金回贈" and "Reward taken back 獎賞撤回".
 */
const CASHBACKS: Partial<Record<ActivityCashbackType, string>> = {
  CASHBACK_CLAWBACK: 'Reward taken back 獎賞撤回',
  SCRATCH_CARD_PRIZE: 'Scratch card prize 刮刮卡獎賞',
};

/**
 * Looked up by the field `kind`, which is tested by its presence and not by the type of the
 * record. A kind that is not listed gives undefined.
 */
const CORPORATE_ACTIONS: Partial<Record<ActivityInvestmentCorporateActionKind, string>> = {
  DELIST: 'delisted 除牌',
  ISSUE_CHANGE: 'code change 更改代號',
  MERGER: 'merger 合併',
  SPIN_OFF: 'spin-off 分拆',
};

/**
 * Covers each InterestBonus, so the type check asks for words when one is added. Interest without
 * a bonus skips this table.
 */
const BONUSES: Record<InterestBonus, string> = {
  MISSIONS: 'Missions bonus 任務獎賞利息',
  WELCOME: 'Welcome bonus 迎新利息',
};

/**
 * Only these transaction types add words of their own; the others give undefined.
 */
const UNIFIED: Partial<Record<TransactionType, string>> = {
  EXPRESS_REMIT: 'to 匯款至',
  MASTER_CARD_TRAVEL_REWARDS: 'Travel reward 旅遊獎賞',
  NEW_FUND_CAMPAIGN_REWARD: 'Ramplet bonus 獎賞',
};

/**
 * Both order types share the rule for direction: a DEBIT movement reads as a purchase, and any
 * other movement as a sale.
 */
const isOrder = ({ __typename }: Activity) =>
  __typename === 'ActivityInvestmentOrder' || __typename === 'ActivityMutualFundOrder';

/**
 * Gives the short month in English and then in Chinese, as in "Feb 2月". The time zone is fixed so
 * that the result does not depend on the machine: 2024-01-31T17:00:00Z is already 1 February in
 * Hong Kong. A date without a time is read as midnight UTC, which is 08:00 there on the same day,
 * so its month stays the same.
 */
const monthOf = (day: string) =>
  ['en', 'zh-HK']
    .map((locale) => new Date(day).toLocaleDateString(locale, { month: 'short', timeZone: 'Asia/Hong_Kong' }))
    .join(' ');

/** On the credit line, cash from a machine is an advance. */
export const titleWordsOf = (activity: Activity, isOnCredit: boolean): (string | undefined)[] => [
  CATEGORIES[isOnCredit && activity.category === 'ATM' ? 'CashAdvance' : activity.category.replace('#', '')],
  KINDS[activity.__typename],
  'activityFeeType' in activity ? FEES[activity.activityFeeType] : undefined,
  'loanType' in activity && activity.loanType ? LOANS[activity.loanType] : undefined,
  'manualTransferReason' in activity ? REASONS[activity.manualTransferReason] : undefined,
  'transactionType' in activity ? UNIFIED[activity.transactionType] : undefined,
  'cashbackType' in activity ? CASHBACKS[activity.cashbackType] : undefined,
  'stageEndDate' in activity ? monthOf(activity.stageEndDate) : undefined,
  'kind' in activity ? CORPORATE_ACTIONS[activity.kind] : undefined,
  'bonus' in activity && activity.bonus ? BONUSES[activity.bonus] : undefined,
  'purpose' in activity && activity.purpose === 'E_LAISEE' ? 'Laisee from to 利是 由 至' : undefined,
  isOrder(activity) ? (activity.movement === 'DEBIT' ? 'Buy 買入' : 'Sell 賣出') : undefined,
  isOrder(activity) && 'customFields' in activity && activity.customFields ? 'Monthly 每月買入' : undefined,
];
