import { nameWithAddition } from '#/core/texts/nameWithAddition';
import './texts';
import '#/domain/investments/instruments/shareUnitTexts';
import { Decimal } from 'decimal.js';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { InvestmentVoluntaryCorporateActionType as Type } from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { mapRicToTradingCurrency } from '#/domain/investments/instruments/markets';
import { getShareUnit } from '#/domain/investments/instruments/shareUnit';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { type CorporateAction, isUndecided } from '../corporateActionStatuses';
import {
  getEligibleSharesAmount,
  getRightIssueSubscribedShares,
  getTotal,
  type InputField,
  isCovered,
} from './inputFields';

export type CostEstimate = { fee: { amount: number }; totalAmount: { amount: number } };

export const HEADER_MAP = {
  [Type.ChoiceDividendIssue]: 'investments.voluntaryCorporateActions.details.choiceDividend.header',
  [Type.RightsIssue]: 'investments.voluntaryCorporateActions.details.rightsIssue.header',
  [Type.TenderIssue]: 'investments.voluntaryCorporateActions.details.tender.header',
} as const;

export const TITLE_MAP = {
  [Type.ChoiceDividendIssue]: 'investments.voluntaryCorporateActions.details.choiceDividend.title',
  [Type.RightsIssue]: 'investments.voluntaryCorporateActions.details.rightsIssue.title',
  [Type.TenderIssue]: 'investments.voluntaryCorporateActions.details.tender.title',
} as const;

export const SUBTITLE_MAP = {
  [Type.ChoiceDividendIssue]: 'investments.voluntaryCorporateActions.details.choiceDividend.subtitle',
  [Type.RightsIssue]: 'investments.voluntaryCorporateActions.details.rightsIssue.subtitle',
  [Type.TenderIssue]: 'investments.voluntaryCorporateActions.details.tender.subtitle',
} as const;

export function getPillDescription(t: TranslationFunction, type: Type, entitledAmount: number): string | undefined {
  const amount = formatDecimal(getEligibleSharesAmount(entitledAmount));
  switch (type) {
    case Type.ChoiceDividendIssue:
    case Type.TenderIssue:
      return t('investments.voluntaryCorporateActions.details.holdingsOnRecordV2', { amount });
    case Type.RightsIssue:
      return t('investments.voluntaryCorporateActions.details.availableRightsV2', { amount });
    default:
      return undefined;
  }
}

export function getInputPlaceholder(
  t: TranslationFunction,
  locale: SupportedLanguages,
  type: Type,
  descriptionEn: string,
  descriptionZhHk: string,
): string | undefined {
  const description = locale === SupportedLanguages.ZhHant ? descriptionZhHk : descriptionEn;
  switch (type) {
    case Type.ChoiceDividendIssue:
    case Type.TenderIssue:
      return t('investments.voluntaryCorporateActions.details.input.description.numberOfShares', { description });
    case Type.RightsIssue:
      return t('investments.voluntaryCorporateActions.details.input.description.rights', { description });
    default:
      return undefined;
  }
}

function getCompanyName(locale: SupportedLanguages, { ric, stockNameEn, stockNameZhHk }: CorporateAction): string {
  const name = locale === SupportedLanguages.ZhHant ? (stockNameZhHk ?? stockNameEn) : stockNameEn;
  return nameWithAddition(locale, name, formatStockTitle(ric));
}

export function getFooterKeyValues(
  t: TranslationFunction,
  locale: SupportedLanguages,
  action: CorporateAction,
  currency: string,
  buyingPower: number | undefined,
  totalEstimatedAmount: number | undefined,
  setAside = 0,
): KeyValueItemType[] {
  const { choiceDividendDetails, rightsIssueDetails } = action;
  const rows: KeyValueItemType[] = [];

  if (!rightsIssueDetails) {
    rows.push({
      keyTitle: t('investments.voluntaryCorporateActions.details.footer.key.companyName'),
      value: getCompanyName(locale, action),
      multipleLines: true,
    });
  }
  if (choiceDividendDetails) {
    rows.push({
      keyTitle: t('investments.voluntaryCorporateActions.details.footer.key.dividendPerShare'),
      value: `${choiceDividendDetails.dividendPerShare} ${currency}`,
    });
  }
  if (rightsIssueDetails) {
    rows.push({
      keyTitle: t('investments.voluntaryCorporateActions.details.footer.key.subscriptionPrice'),
      value: `${rightsIssueDetails.subscriptionPrice} ${currency}`,
    });
    if (typeof buyingPower === 'number') {
      rows.push({
        keyTitle: t('investments.voluntaryCorporateActions.details.footer.key.buyingPower'),
        value: amountWithCurrency(buyingPower, currency),
        // What has been paid for needs no more cash.
        hasError: isUndecided(action) && (buyingPower <= 0 || !isCovered(totalEstimatedAmount, buyingPower, setAside)),
      });
    }
    rows.push({
      keyTitle: t('investments.voluntaryCorporateActions.details.footer.key.totalEstimatedAmount'),
      value: amountWithCurrency(totalEstimatedAmount ?? 0, currency),
    });
  }
  return rows;
}

/** In cents at least: what one share brings or costs may be a part of one. */
const getPerShare = (amount: number, currency: string) =>
  amountWithCurrency(amount, currency, Math.max(2, new Decimal(amount).decimalPlaces()));

const getSharesText = (t: TranslationFunction, amount: number) =>
  t('investments.voluntaryCorporateActions.details.confirmationModal.value.inputShares', {
    amount: formatDecimal(amount),
    shareUnit: getShareUnit(t, amount),
  });

const getCompanyRow = (t: TranslationFunction, locale: SupportedLanguages, action: CorporateAction) => ({
  keyTitle: t('investments.voluntaryCorporateActions.details.confirmationModal.key.companyName'),
  value: getCompanyName(locale, action),
  multipleLines: true,
});

export function getSubscriptionKeyValues(
  t: TranslationFunction,
  locale: SupportedLanguages,
  action: CorporateAction,
  subscribedShares: number,
  totalAmount: number,
): KeyValueItemType[] {
  const currency = mapRicToTradingCurrency(action.ric);
  return [
    getCompanyRow(t, locale, action),
    {
      keyTitle: t('investments.voluntaryCorporateActions.details.confirmationModal.key.subscribedShares'),
      value: getSharesText(t, subscribedShares),
    },
    {
      keyTitle: t('investments.voluntaryCorporateActions.details.confirmationModal.key.subscribedPrice'),
      value: getPerShare(action.rightsIssueDetails?.subscriptionPrice ?? 0, currency),
    },
    {
      keyTitle: t('investments.voluntaryCorporateActions.details.confirmationModal.key.totalEstimatedAmount'),
      value: amountWithCurrency(totalAmount, currency),
    },
  ];
}

export function getConfirmationModalKeyValues(
  t: TranslationFunction,
  locale: SupportedLanguages,
  action: CorporateAction,
  inputFields: readonly InputField[],
  costEstimate: CostEstimate | undefined,
): KeyValueItemType[] {
  const { ric, type, choiceDividendDetails, rightsIssueDetails } = action;
  const currency = mapRicToTradingCurrency(ric);
  if (rightsIssueDetails && costEstimate) {
    const shares = getRightIssueSubscribedShares(getTotal(inputFields), rightsIssueDetails);
    return getSubscriptionKeyValues(t, locale, action, shares, costEstimate.totalAmount.amount);
  }

  const dividend = choiceDividendDetails && {
    keyTitle: t('investments.voluntaryCorporateActions.details.footer.key.dividendPerShare'),
    value: getPerShare(choiceDividendDetails.dividendPerShare, currency),
  };
  const choices = inputFields.map(({ amount, descriptionEn, descriptionZhHk }) => ({
    keyTitle: getInputPlaceholder(t, locale, type, descriptionEn, descriptionZhHk) ?? '',
    value: getSharesText(t, amount),
  }));
  return [getCompanyRow(t, locale, action), ...(dividend ? [dividend] : []), ...choices];
}

/** What a subscription's total is made of. */
export function getRightsIssueConfirmationBreakdownKeyValues(
  t: TranslationFunction,
  ric: string,
  totalAmount: number,
  fee: number,
): KeyValueItemType[] {
  const currency = mapRicToTradingCurrency(ric);
  return [
    {
      keyTitle: t('investments.voluntaryCorporateActions.details.confirmationModal.key.subscriptionAmount'),
      value: amountWithCurrency(Decimal.sub(totalAmount, fee).toNumber(), currency),
    },
    {
      keyTitle: t('investments.voluntaryCorporateActions.details.confirmationModal.key.fee'),
      value: amountWithCurrency(fee, currency),
    },
  ];
}
