/*
 * Builds the rows for corporate actions, cash dividends and cash patching. For the first two,
 * useCorporateAction turns the record into a title with cash or shares, and the row decides what
 * stands as the amount and what goes beneath it. Cash patching needs just a title and leaves the
 * rest to RecordRow.
 */
import '../../records/investments/texts';
import { Amount } from '#/components/amount/Amount';
import { amountWithCurrency } from '#/components/numbers/money';
import { ActivityMovement, CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { RecordProps } from '../../records/ActivityRecord';
import {
  formatActivitySharesAmountTitle,
  getInvestmentCashDividendHkdEquivalentAmount,
} from '../../records/investments/corporateActionLabels';
import { type CorporateActionRecord, useCorporateAction } from '../../records/investments/useCorporateAction';
import { getCategoryTransactionIcon } from '../ActivityIcon';
import { RecordRow } from '../RecordRow';

/** Cash is the amount, with shares beneath it. Without cash, the shares are the amount. */
export function CorporateActionListItem({ data }: { data: CorporateActionRecord }) {
  const { title, cash, currency, shares, unit, note } = useCorporateAction(data);
  // Tests the type, not truthiness, so zero still counts as cash. Cash 0 with 10 shares shows 0
  // with the shares beneath, while cash null with 10 shares shows 10 as the amount, in share
  // units.
  const hasCash = typeof cash === 'number';
  const sharesBeneath = hasCash && shares && (
    <Amount
      amount={shares}
      currencyLabel={unit}
      amountFormatter={formatActivitySharesAmountTitle}
      signType="all"
      showColor
      fontSize="s"
      fontType="Label2MediumGrey700"
      currencyFontType="Label2LightGrey700"
    />
  );

  // The amount key is set even when its value is undefined, so the record's own amount can't show
  // through. When no shares go beneath, because there is cash but no shares or no cash at all, the
  // subtitle is the note.
  return (
    <RecordRow
      data={data}
      icon={getCategoryTransactionIcon('InvestCorporateAction')}
      title={title}
      rightProps={{
        amount: hasCash ? cash : (shares ?? undefined),
        currency: hasCash ? currency : unit,
        amountFormatter: hasCash ? undefined : formatActivitySharesAmountTitle,
        subTitle: sharesBeneath || note,
      }}
    />
  );
}

export function InvestmentCashDividendListItem({ data }: RecordProps<'ActivityInvestmentCashDividend'>) {
  const { title, cash, currency } = useCorporateAction(data);
  // A missing or zero equivalent leaves the subtitle out.
  const hkdEquivalent = getInvestmentCashDividendHkdEquivalentAmount(data.corporateAction.cashDistribution);
  return (
    <RecordRow
      data={data}
      icon={getCategoryTransactionIcon('InvestCorporateAction')}
      title={title}
      rightProps={{
        amount: cash ?? undefined,
        currency,
        subTitle: hkdEquivalent ? amountWithCurrency(hkdEquivalent, CurrencyCode.HKD) : undefined,
      }}
    />
  );
}

export function InvestmentCashPatchingListItem({ data }: RecordProps<'ActivityInvestmentCashPatching'>) {
  const t = useTranslation();
  // Any movement other than Debit counts as credit. The result completes the text key, so both
  // variants have to exist.
  const direction = data.movement === ActivityMovement.Debit ? 'debit' : 'credit';
  return <RecordRow data={data} title={t(`transactions.activityList.investmentCashPatching.${direction}.title`)} />;
}
