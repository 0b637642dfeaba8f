import '#/domain/investments/corporateActions/texts';
import './texts';
import { Decimal } from 'decimal.js';
import { addCommas } from '#/components/numbers/decimalText';
import { ActivityInvestmentCorporateActionKind as Kind } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { mapRicToTradingCurrency } from '#/domain/investments/instruments/markets';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { getIssuePriceFormatter } from '#/domain/investments/ipos/getIssuePriceFormatter';
import { injectSlashToTicker } from '#/domain/investments/virtualAssets/symbols';
import { useBaseAsset } from '#/domain/investments/virtualAssets/useDigitalAssets';
import type { ActivityOf } from '../ActivityRecord';
import {
  getActivityShareUnit,
  getInvestmentCorporateActionFeeTypeLabel,
  getInvestmentCorporateActionTypeLabel,
  toLowerCaseWords,
} from './corporateActionLabels';

export type CorporateActionRecord = ActivityOf<
  | 'ActivityInvestmentCashDividend'
  | 'ActivityInvestmentCorporateAction'
  | 'ActivityInvestmentChoiceDividendIssue'
  | 'ActivityInvestmentRightsIssue'
  | 'ActivityInvestmentTenderIssue'
>;

/** What a corporate action brought or cost. */
type CorporateAction = {
  ric: string;
  title: string;
  /** Signed. */
  cash?: number | null;
  currency?: string;
  /** Signed. */
  shares?: number | null;
  /** What the shares are counted in. */
  unit?: string;
  note?: string;
};

const SHARE_UNIT = 'transactions.activityList.investmentStockDividend.shareUnit';

const SHARE_TITLES: Partial<Record<Kind, TextKey>> = {
  [Kind.Delist]: 'transactions.activityList.investmentDelist.title',
  [Kind.IssueChange]: 'transactions.activityList.investmentIssueChange.title',
  [Kind.Merger]: 'transactions.activityList.investmentMerger.title',
  [Kind.SpinOff]: 'transactions.activityList.investmentSpinOff.title',
};

function useCompanyAction() {
  const t = useTranslation();
  const translate = useDynamicTranslation();
  const baseAssetOf = useBaseAsset();

  return ({ kind, corporateAction }: ActivityOf<'ActivityInvestmentCorporateAction'>): CorporateAction => {
    const { type, cashDistribution, stockDistribution, fee } = corporateAction;
    const typeLabel = (description?: string | null) =>
      type ? getInvestmentCorporateActionTypeLabel(translate, type, description) : '';

    if (cashDistribution) {
      const { ric, netAmount, currency, description } = cashDistribution;
      const label = kind === Kind.CashDistribution ? toLowerCaseWords(typeLabel()) : typeLabel(description);
      const title = t('transactions.activityList.investmentCashDistribution.title', {
        stock: formatStockTitle(ric),
        type: label,
      });
      return { ric, title: title.trim(), cash: netAmount, currency };
    }
    if (fee) {
      const title = t('transactions.activityList.investmentCorporateActionFee.title.dynamicFee', {
        stock: formatStockTitle(fee.ric),
        type: typeLabel(),
        feeType: type ? getInvestmentCorporateActionFeeTypeLabel(translate, fee.feeName) : '',
      });
      return { ric: fee.ric, title, cash: 0 - fee.feeAmount, currency: fee.currency };
    }

    const { ric = '', distributedShares = 0, entitledShare, description } = stockDistribution ?? {};
    const shares = Decimal.sub(distributedShares, entitledShare ?? 0).toNumber();
    const stock = formatStockTitle(ric);
    if (kind === Kind.CorporateActionDigitalAssetsDistribution) {
      const unit = baseAssetOf(ric);
      const title = t('transactions.activityList.investmentDigitalAssetsDistribution.title', {
        crypto: injectSlashToTicker(stock, unit),
        type: typeLabel(description),
      });
      return { ric, title: title.trim(), shares, unit };
    }
    const titleKey = SHARE_TITLES[kind];
    const title = titleKey
      ? t(titleKey, { stock })
      : t('transactions.activityList.investmentCashDistribution.title', { stock, type: typeLabel(description) });
    return { ric, title: title.trim(), shares, unit: getActivityShareUnit(t, SHARE_UNIT, shares) };
  };
}

export function useCorporateAction(record: CorporateActionRecord): CorporateAction {
  const t = useTranslation();
  const describeCompanyAction = useCompanyAction();

  switch (record.__typename) {
    case 'ActivityInvestmentCorporateAction':
      return describeCompanyAction(record);
    case 'ActivityInvestmentCashDividend': {
      const { ric = '', netAmount, currency } = record.corporateAction.cashDistribution ?? {};
      const title = t('transactions.activityList.investmentCashDividend.title', { stock: formatStockTitle(ric) });
      return { ric, title, cash: netAmount, currency };
    }
    case 'ActivityInvestmentChoiceDividendIssue': {
      const { ric = '', amount, obtainedShares } = record.voluntaryCorporateAction.choiceDividendIssue ?? {};
      const title = t('transactions.activityList.investmentChoiceDividendIssue.title', {
        ticker: formatStockTitle(ric),
      });
      return {
        ric,
        title,
        cash: amount || undefined,
        currency: mapRicToTradingCurrency(ric),
        shares: obtainedShares,
        unit: getActivityShareUnit(t, SHARE_UNIT, obtainedShares),
      };
    }
    case 'ActivityInvestmentRightsIssue': {
      const issue = record.voluntaryCorporateAction.rightsIssue;
      const { ric = '', receivedShares, subscriptionPrice = 0, netAmount = 0 } = issue ?? {};
      const currency = mapRicToTradingCurrency(ric);
      return {
        ric,
        title: t('transactions.activityList.investmentRightsIssue.title', { ticker: formatStockTitle(ric) }),
        cash: 0 - netAmount,
        currency,
        note: t('transactions.activityList.investmentRightsIssue.subtitle', {
          numberOfShares: addCommas(receivedShares ?? ''),
          price: getIssuePriceFormatter({ ric, currency }).formatIssuePrice(subscriptionPrice),
        }),
      };
    }
    case 'ActivityInvestmentTenderIssue': {
      const {
        preTenderRic: ric = '',
        postTenderSharesGained = 0,
        netAmount,
      } = record.voluntaryCorporateAction.tenderIssue ?? {};
      return {
        ric,
        title: t('transactions.activityList.investmentTenderOffer.title', { ticker: formatStockTitle(ric) }),
        cash: netAmount || undefined,
        currency: mapRicToTradingCurrency(ric),
        shares: postTenderSharesGained,
        unit: getActivityShareUnit(t, SHARE_UNIT, postTenderSharesGained),
      };
    }
  }
}
