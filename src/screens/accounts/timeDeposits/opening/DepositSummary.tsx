/*
 * Turns the terms of a deposit into a list of labelled rows separated by dividers. It first builds
 * every possible row, with an empty value where a row does not apply, and then drops the empty
 * ones before drawing.
 */
import './texts';
import { Fragment } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercentage } from '#/components/numbers/percentages';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { useTimeDepositProductLabel } from '../useTimeDepositProductLabel';
import type { DepositTerms } from './depositOrder';

/** The same rows before and after the opening, so that the customer can hold one against the other. */
export function DepositSummary({ terms, fromAccountName }: { terms: DepositTerms; fromAccountName?: string }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const term = useTimeDepositProductLabel(terms);
  const { interestRate, interestAmount, zephyrReward, currencyCode, maturityDate, renewalStrategy } = terms;
  // Interest is left out only for a deposit that pays a reward and no interest. With a rate of 0
  // and a reward of 5000 the rate and interest rows disappear; with a rate of 0 and no reward they
  // stay and show zero, so the summary still says what the deposit earns.
  const paysInterest = interestRate > 0 || !zephyrReward;

  const rows: [TextKey, string | null | undefined][] = [
    ['accounts.timeDeposit.opening.from', fromAccountName],
    ['accounts.timeDeposit.summary.term', term],
    [
      'accounts.timeDeposit.summary.rate',
      paysInterest ? t('accounts.timeDeposit.summary.rate.value', { rate: floatToPercentage(interestRate) }) : null,
    ],
    ['accounts.timeDeposit.summary.interest', paysInterest ? amountWithCurrency(interestAmount, currencyCode) : null],
    ['accounts.timeDeposit.summary.miles', formatDecimal(zephyrReward)],
    [
      'accounts.timeDeposit.summary.maturityDate',
      maturityDate && dates.getLocalisedFormat('dayMonthYear', maturityDate),
    ],
    ['accounts.timeDeposit.summary.atMaturity', t(`accounts.timeDeposit.summary.atMaturity.${renewalStrategy}`)],
  ];

  // The filter runs before the map, so position counts the rows actually shown. If fromAccountName
  // is missing, the term row comes first and gets no divider above it. The labels are unique,
  // which lets them serve as keys.
  return rows
    .filter(([, value]) => value)
    .map(([label, value], position) => (
      <Fragment key={label}>
        {position > 0 && <Divider />}
        <KeyValueField py="SM" keyTitle={t(label)} value={value} dynamicFlex={{ key: 0 }} />
      </Fragment>
    ));
}
