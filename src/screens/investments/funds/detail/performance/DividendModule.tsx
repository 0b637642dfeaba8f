/*
 * Shows a fund's dividend frequency, yield, last amount and last ex-date as four rows. The rows
 * are fixed: a missing value turns into a dash instead of removing its row. All values come in as
 * props, and the info button only calls back to the parent.
 */
import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercentage } from '#/components/numbers/percentages';
import type { CurrencyCode, Frequency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { NAV_DECIMAL_PLACES } from '#/domain/funds/fundFigures';
import { screenStyles } from '../screenStyles';

export type DividendProps = {
  dividendFrequency?: Frequency | null;
  /**
   * Tested for truth, so a yield of 0 shows the dash just like null.
   */
  dividendYield?: number | null;
  /**
   * Written with the same number of decimals as fund prices. An empty result from the formatter
   * becomes the dash.
   */
  dividendLastUnit?: number;
  dividendLastExDate?: string;
  dividendCurrency?: CurrencyCode;
  onDividendInfoIconPress: () => void;
};

const DASH = '–';

export function DividendModule({
  dividendFrequency,
  dividendYield,
  dividendLastUnit,
  dividendLastExDate,
  dividendCurrency,
  onDividendInfoIconPress,
}: DividendProps) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // Only these two frequencies are put into a text key. Any other value, null included, shows the
  // dash, so a further frequency needs both a text and a place in this check.
  const isKnownFrequency = dividendFrequency === 'MONTHLY' || dividendFrequency === 'QUARTERLY';

  return (
    <Module
      headerTitle={t('mutualFunds.product.details.dividend.title')}
      headerButtons={[{ icon: 'moreInfo', onPress: onDividendInfoIconPress }]}
      moduleContainerStyle={screenStyles.module}
    >
      <KeyValueItems
        hasMargin={false}
        keyValues={[
          {
            keyTitle: t('mutualFunds.product.details.dividend.frequency'),
            value: isKnownFrequency ? t(`mutualFunds.product.details.dividend.frequency.${dividendFrequency}`) : DASH,
          },
          {
            keyTitle: t('mutualFunds.product.details.dividend.yield'),
            value: dividendYield ? floatToPercentage(dividendYield) : DASH,
          },
          {
            keyTitle: t('mutualFunds.product.details.dividend.last'),
            value: amountWithCurrency(dividendLastUnit, dividendCurrency, NAV_DECIMAL_PLACES) || DASH,
          },
          {
            keyTitle: t('mutualFunds.product.details.dividend.exDate'),
            value: dividendLastExDate ? dates.getLocalisedFormat('dayMonthYear', dividendLastExDate) : DASH,
          },
        ]}
      />
    </Module>
  );
}
