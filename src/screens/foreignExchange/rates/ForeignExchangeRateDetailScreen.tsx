/*
 * Shows the rate of one currency pair with its change and chart, and lets the customer save the
 * pair or go on to exchange it. The outer component restarts the inner one whenever new route
 * params arrive. The inner one holds the pair as state, seeded from the params and changed by the
 * picker, and the history, the save button and the exchange button all work from that state.
 * Saving ends in a success sheet or an error popup, and both outcomes are tracked.
 */
import './texts';
import '../hub/texts';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tagger } from '#/core/analytics/Tagger';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import type { SavedRate } from '#/domain/accounts/depositsSlice';
import { DoneSheet } from '#/domain/fx/exchange/DoneSheet';
import { getSelectionCurrencies } from '#/domain/fx/exchange/selectionCurrencies';
import { exchangeTaggings, outcomeAttributes } from '#/domain/fx/fxTaggings';
import { formatRate } from '#/domain/fx/rates/useRateInfo';
import { CurrencyPairPicker } from './CurrencyPairPicker';
import { CurrencyRatesLoading } from './CurrencyRatesList';
import { getPairName } from './getPairName';
import { RateChangeText } from './RateChangeText';
import { RateChart } from './RateChart';
import { SaveRateErrorCodes } from './SaveRateErrors';
import { useRateInfoHistory } from './useHistoricalFxRates';
import { useSaveRateToAsyncStorageButton } from './useSaveRateToAsyncStorageButton';

type Props = ScreenProps<'ForeignExchangeRateDetail'>;

/** A price alert opens its own pair, also over the page of another, or once the customer has chosen another here. */
export function ForeignExchangeRateDetailScreen(props: Props) {
  const { params } = props.route;
  // Remembers which params object the page was last opened with, and counts the openings to make a
  // key.
  const [opening, setOpening] = useState({ params, count: 0 });
  // Setting state during render makes React render again at once, before any child is shown with
  // the old key. The condition is needed to end this, as the next pass finds the params equal.
  // Opening USD gives key 0, and an alert for JPY then gives key 1.
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  // A new key discards the old RateDetail with its state. Without it, useState would ignore the
  // new params and keep the pair chosen earlier.
  return <RateDetail key={opening.count} {...props} />;
}

function RateDetail({ route }: Props) {
  const { initBuyCurrency, initSellCurrency, showExchangeButton, getLatestRate, replacedPair } = route.params;
  const t = useTranslation();
  // The params count only for the first render; from then on the picker decides the pair.
  const [pair, setPair] = useState<SavedRate>(getSelectionCurrencies(initBuyCurrency, initSellCurrency));
  const {
    rateInfoHistory: history,
    hasError,
    refetch,
  } = useRateInfoHistory({ ...pair, fetchPolicy: 'cache-and-network' });
  // The mode comes first, then the pair to save and the one that it replaces. Since new params
  // remount this component, the mode cannot change during its life.
  const behaviour = useSaveRateToAsyncStorageButton(replacedPair ? 'replaceRate' : 'addNewRate')(pair, replacedPair);
  const success = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // The last entry is the newest. An empty history gives undefined, and the page then shows the
  // text for no history instead of the headline and chart.
  const latest = history?.at(-1);

  useEffect(() => {
    // The callback is optional. Promise.resolve accepts a plain value as well as a promise, and a
    // rejection is dropped, so it neither reaches the customer nor stays unhandled.
    if (typeof getLatestRate === 'function') Promise.resolve(getLatestRate()).catch(() => undefined);
  }, [getLatestRate]);

  function onSaved() {
    Tagger.track(exchangeTaggings.EXCH_SUBMIT_ADD_CURRENCY_PAIR_REQUEST, outcomeAttributes());
    success.show();
  }

  // Tracking gets the code as it came. The popup gets it only if it has a definition, and
  // otherwise the generic code for saving a rate.
  function onFailed(error: unknown) {
    const code = ErrorService.getErrorCode(error);
    Tagger.track(exchangeTaggings.EXCH_SUBMIT_ADD_CURRENCY_PAIR_REQUEST, outcomeAttributes(code));
    openErrorAlert({
      errorCodeToTranslate: ErrorService.getErrorDefinitionByCode(code) ? code : SaveRateErrorCodes.generic,
    });
  }

  function closeSuccess() {
    success.hide();
    // Without the exchange button, saving is the main action of the page, so closing the sheet
    // also leaves it. With the button, the customer stays and can still exchange.
    if (!showExchangeButton) NavigationService.goBack();
  }

  const save = {
    label: t('accounts.fx.savedRates.saveButton.label'),
    isDisabled: behaviour.isDisabled,
    // Both handlers go into one then, so onFailed answers only a failed save and not an error
    // thrown by onSaved.
    onPress: () => behaviour.onPress().then(onSaved, onFailed),
  };
  const exchange = {
    label: t('accounts.fx.hub.action.exchange'),
    // Hands on the pair as it stands on the page, which may differ from the one in the params.
    onPress: () =>
      NavigationService.navigateWithParams(Routes.ForeignExchangeStack, {
        screen: 'ForeignExchangeCurrencies',
        params: pair,
      }),
  };

  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={getPairName(pair)} />
      <UserInputTemplate
        useDefaultVerticalPadding={false}
        primaryBtn={showExchangeButton ? exchange : save}
        secondaryBtn={showExchangeButton ? save : undefined}
      >
        <CurrencyPairPicker pair={pair} onChange={setPair} />
        {!history && (hasError ? <ErrorBlock onRetryPress={refetch} /> : <CurrencyRatesLoading count={3} />)}
        {history && latest && (
          <>
            <View style={styles.headline}>
              <Text
                type="H2BoldBlack"
                textAlign="center"
                hasTabularFigures
              >{`1 ${pair.buyCurrency} = ${formatRate(latest.rate)} ${pair.sellCurrency}`}</Text>
              <RateChangeText rates={history} />
            </View>
            <RateChart history={history} />
          </>
        )}
        {history && (
          <Text type="Label2LightGrey700" textAlign="center" m="L">
            {t(latest ? 'accounts.fx.rates.midRates' : 'accounts.fx.rates.noHistory')}
          </Text>
        )}
      </UserInputTemplate>
      <DoneSheet
        isVisible={success.isVisible}
        onClose={closeSuccess}
        title={t('accounts.fx.savedRates.saved')}
        description={t('accounts.fx.savedRates.saved.description', { pair: getPairName(pair) })}
      />
      {errorAlert}
    </>
  );
}

const styles = StyleSheet.create({
  headline: { alignItems: 'center', gap: Spacings.XS, paddingHorizontal: Spacings.M },
});
