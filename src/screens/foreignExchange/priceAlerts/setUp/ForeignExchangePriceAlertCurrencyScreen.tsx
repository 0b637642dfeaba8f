/*
 * Lets the customer choose the currency pair for a new price alert and shows its live rate. The
 * pair is kept in this screen's state, which feeds the picker and the rate alike, and travels to
 * the target screen as route parameters together with the completion settings.
 */
import '../texts';
import { useState } from 'react';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import type { SavedRate } from '#/domain/accounts/depositsSlice';
import { useIsFxMaintenanceEnabled } from '#/domain/fx/exchange/flags';
import { MaintenanceError } from '#/domain/fx/exchange/MaintenanceError';
import { LiveRateInfo } from '../../liveRate/LiveRateInfo';
import { CurrencyPairPicker } from '../../rates/CurrencyPairPicker';
import { PriceAlertTypes } from '../PriceAlertTypes';

/**
 * Opens the target screen with a price movement alert as the kind to start from. The selling
 * currency comes first; both have the same type, so the compiler would not notice them swapped.
 */
function navigateToPriceAlertTarget(
  sellCurrency: CurrencyCode,
  buyCurrency: CurrencyCode,
  popToTopOnComplete?: boolean,
  onCompleteFlow?: () => void,
) {
  NavigationService.navigateWithParams(Routes.ForeignExchangePriceAlertTarget, {
    sellCurrency,
    buyCurrency,
    priceAlertType: PriceAlertTypes.PRICE_MOVEMENT,
    popToTopOnComplete,
    onCompleteFlow,
  });
}

export function ForeignExchangePriceAlertCurrencyScreen({
  route: { params },
}: ScreenProps<'ForeignExchangePriceAlertCurrency'>) {
  const t = useTranslation();
  const [pair, setPair] = useState<SavedRate>({ buyCurrency: CurrencyCode.USD, sellCurrency: CurrencyCode.HKD });
  // Has to stay below the other hooks: returning before one of them would change the number of
  // hooks when the flag switches, which React does not allow.
  if (useIsFxMaintenanceEnabled()) return <MaintenanceError />;

  // `params` is undefined when the screen was opened without any, and both completion settings are
  // then passed on as undefined.
  const goOn = () =>
    navigateToPriceAlertTarget(pair.sellCurrency, pair.buyCurrency, params?.popToTopOnComplete, params?.onCompleteFlow);

  return (
    <GroundPage>
      <StepTemplate
        imageComponent={<Illustration imageType="exchangeRate" />}
        subtitle={t('accounts.fx.priceAlert.intro')}
        subtitleFontType="BodyLightGrey700"
        title={t('accounts.fx.priceAlert.currency.title')}
        primaryBtn={{ label: t('common.cta.next'), onPress: goOn }}
      >
        <CurrencyPairPicker pair={pair} onChange={setPair} />
        <LiveRateInfo {...pair} />
      </StepTemplate>
    </GroundPage>
  );
}
