/*
 * Heads the rate table, in the same four-cell row that the rates use, and words the heading of the
 * large-ticket column.
 */
import './texts';
import { Decimal } from 'decimal.js';
import { roundDownToThousands } from '#/components/numbers/rounding';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { RateRow } from './RateRow';

export function useThresholdLabel(currency: CurrencyCode, threshold = 0): string {
  const t = useTranslation();
  // Rounds down first, so 1999 becomes 1000 and then 1, and the label reads HKD 1K, the K being
  // part of the text. Without a threshold the figure is 0. toFixed keeps it out of exponent
  // notation.
  const thousands = Decimal.div(roundDownToThousands(threshold), 1000).toFixed();
  return t('accounts.deposit.td.rateTable.thresholdLabel', { thresholdValue: `${currency} ${thousands}` });
}

export function RateColumnHeadings({ thresholdLabel }: { thresholdLabel: string }) {
  const t = useTranslation();

  return (
    <RateRow
      left={<Heading text={t('accounts.deposit.td.rateTable.tenor')} />}
      centerLeft={<Heading text={t('accounts.deposit.td.rateTable.existingFund')} />}
      centerRight={<Heading text={t('accounts.deposit.td.rateTable.newFund')} />}
      right={<Heading text={thresholdLabel} />}
    />
  );
}

function Heading({ text }: { text: string }) {
  return (
    <Text type="Label2LightGrey700" textAlign="center">
      {text}
    </Text>
  );
}
