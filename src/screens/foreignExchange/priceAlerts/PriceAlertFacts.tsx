/*
 * Lists the pair, the type, the condition and the expiry of an alert, each with its label.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { FactList } from '../exchange/FactList';
import { getPairName } from '../rates/getPairName';
import type { AlertTerms } from './describeCondition';
import { describeCondition } from './describeCondition';
import { getAlertType } from './PriceAlertTypes';

/**
 * `decimalPlaces` is a minimum for the target rate: with 4, a target of 7.75 is written with four
 * places.
 */
export function PriceAlertFacts({ alert, decimalPlaces }: { alert: AlertTerms; decimalPlaces: number }) {
  const t = useTranslation();
  // Undefined for a type that has no wording here; the type row then gets no value instead of a
  // missing text key.
  const kind = getAlertType(alert.priceAlertType, alert.referenceRate);
  return (
    <FactList
      facts={[
        [t('accounts.fx.priceAlert.pair'), getPairName(alert)],
        [t('accounts.fx.priceAlert.type'), kind && t(`accounts.fx.priceAlert.type.${kind}`)],
        [t('accounts.fx.priceAlert.condition'), describeCondition(alert, decimalPlaces)],
        [t('accounts.fx.priceAlert.expiry'), t(`accounts.fx.priceAlert.expiry.${alert.expirationType}`)],
      ]}
    />
  );
}
