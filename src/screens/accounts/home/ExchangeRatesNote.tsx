import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { useLiveBalance } from '#/domain/accounts/data/useLiveBalance';

/** The bank converts as it adds up, so the rates are as old as the total. */
export function ExchangeRatesNote() {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { timestamp } = useLiveBalance();
  if (!timestamp) return null;

  return (
    <Text type="Label2LightGrey700" textAlign="center">
      {t('accounts.screen.balance.exchangeRates', { time: dates.getLocalisedFormat('timeDayMonth', timestamp) })}
    </Text>
  );
}
