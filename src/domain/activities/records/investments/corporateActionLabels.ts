import './texts';
import { addCommas } from '#/components/numbers/decimalText';
import {
  ActivityInvestmentCorporateActionTypeV2 as ActionType,
  ActivityInvestmentCorporateActionKind as Kind,
} from '#/core/graphql/schema.generated';
import { Journey, Squad } from '#/core/log/logTags';
import type { TextKey } from '#/core/texts/defineTexts';
import type { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { getShareUnit } from '#/domain/investments/instruments/shareUnit';
import type { ActivityRecord } from '../ActivityRecord';
import type { CorporateActionPartsFragment } from '../investments.generated';

type Translate = ReturnType<typeof useDynamicTranslation>;

const LOG_PROPS = {
  squad: Squad.INVESTMENTS,
  journey: Journey.TRANSACTION_DETAILS,
  logNamespace: 'Activities',
} as const;

const isTold = (type: string | null | undefined) =>
  type === ActionType.CreditDebitNote || type === ActionType.PositionAdjustment;

export function getInvestmentCorporateActionTypeLabel(
  translate: Translate,
  type: string | null | undefined,
  description?: string | null,
): string {
  const keys = 'transactions.activityList.investmentCorporateAction';
  // The custodian writes in English. There are texts for what it writes often.
  if (isTold(type)) {
    return description ? translate(`${keys}.description.${description}`, { fallback: description, skipLog: true }) : '';
  }
  return translate(`${keys}.type.${type}`, { ...LOG_PROPS, fallback: type ?? '' });
}

export const getInvestmentCorporateActionFeeTypeLabel = (translate: Translate, feeName: string): string =>
  translate(`transactions.activityList.investmentCorporateAction.fee.${feeName}`, { ...LOG_PROPS, fallback: feeName });

/** "SpecialDividend" and "Special Dividend" both become "special dividend". */
export const toLowerCaseWords = (label: string): string =>
  label
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)
    .join(' ')
    .toLowerCase();

type ShareUnitKey = Extract<TextKey, `transactions.${string}.shareUnit`>;

/** The word behind a signed number of shares. */
export const getActivityShareUnit = (t: TranslationFunction, key: ShareUnitKey, shares: number | null | undefined) =>
  Math.abs(shares ?? 0) === 1 ? getShareUnit(t, 1) : t(key, { shares: String(shares ?? '') });

/** A number of shares, as the headline of a row or page. */
export const formatActivitySharesAmountTitle = (shares: number): string => addCommas(shares);

export const getInvestmentCashDividendHkdEquivalentAmount = (
  distribution: CorporateActionPartsFragment['cashDistribution'],
): number | null | undefined => distribution?.netAmountHkd;

export const isInvestmentStockDistributionListItem = (record: ActivityRecord) =>
  record.__typename === 'ActivityInvestmentCorporateAction' && record.kind === Kind.CorporateActionStockDistribution;

/** Nothing uses it yet. */
export const isInvestmentStockSplitListItem = (record: ActivityRecord): boolean =>
  record.__typename === 'ActivityInvestmentCorporateAction' &&
  isInvestmentStockDistributionListItem(record) &&
  (record.corporateAction.type === ActionType.ForwardSplit || record.corporateAction.type === ActionType.ReverseSplit);
