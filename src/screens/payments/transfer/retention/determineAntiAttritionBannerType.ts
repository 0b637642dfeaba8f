import { PaymentCurrency } from '#/core/graphql/schema.generated';

export const AntiAttritionBannerType = { WiseTransfer: 'wiseTransfer', Ramplet: 'ramplet', None: 'none' } as const;
export type AntiAttritionBannerType = (typeof AntiAttritionBannerType)[keyof typeof AntiAttritionBannerType];

const THRESHOLDS = { HKD: 50_000, USD: 6000 };

type Transfer = {
  amount?: number;
  currency: PaymentCurrency;
  isCreditAccount: boolean;
  /** The payee is the customer, at another bank. */
  isMatchPerson: boolean;
  payeeName?: string;
};

type Decision = {
  type: AntiAttritionBannerType;
  shouldFetchCampaignData: boolean;
  transferAmountMetHKD?: boolean;
  transferAmountMetUSD?: boolean;
};

export function determineAntiAttritionBannerType({ amount = 0, currency, ...transfer }: Transfer): Decision {
  const none = { type: AntiAttritionBannerType.None, shouldFetchCampaignData: false };
  if (transfer.isCreditAccount) return none;
  if (transfer.payeeName?.includes('wisepayment') && currency === PaymentCurrency.Hkd) {
    return { type: AntiAttritionBannerType.WiseTransfer, shouldFetchCampaignData: false };
  }
  const transferAmountMetHKD = currency === PaymentCurrency.Hkd && amount >= THRESHOLDS.HKD;
  const transferAmountMetUSD = currency === PaymentCurrency.Usd && amount >= THRESHOLDS.USD;
  return transfer.isMatchPerson && (transferAmountMetHKD || transferAmountMetUSD)
    ? {
        type: AntiAttritionBannerType.Ramplet,
        shouldFetchCampaignData: true,
        transferAmountMetHKD,
        transferAmountMetUSD,
      }
    : none;
}

const wordsOf = (name: string) =>
  name
    .toUpperCase()
    .split(/[\s,]+/)
    .filter(Boolean);

/** In any order of its words, which FPS may have masked after their first letter. */
export function isSameName(payeeName: string, ownName: string): boolean {
  const [shown, own] = [wordsOf(payeeName), wordsOf(ownName)];
  const isShown = (word: string) => shown.includes(word) || shown.includes(word.slice(0, 1).padEnd(word.length, '*'));
  return own.length > 0 && shown.length === own.length && own.every(isShown);
}
