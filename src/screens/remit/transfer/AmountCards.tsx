import '#/domain/remit/progress/texts';
import '../texts';
import './texts';
import '../quote/texts';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { SpokenResult } from '#/components/spokenValue/SpokenResult';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { Divider } from '#/designKit/divider/Divider';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { FlagIndicatorComponent } from '#/domain/fx/pickers/CurrencyIndicators';
import { CurrencyInput } from '#/domain/fx/pickers/CurrencyInput';
import { extractKey } from '#/domain/fx/pickers/pickerSections';
import { SectionListDrawer } from '#/domain/fx/pickers/SectionListDrawer';
import { Flow } from '#/domain/remit/quote/Flow';
import { mapAvailableRemitCurrencies } from '#/domain/remit/remitCurrencies';
import { useRemitCurrencyFeatureFlags } from '#/domain/remit/useRemitCurrencyFeatureFlags';
import { RemitFeeDetailsDrawer } from '../quote/quoteDrawers';
import { UpdateCountdownPill } from '../quote/UpdateCountdownPill';
import { SAMPLE_AMOUNT } from '../quote/useFreshQuote';
import { CurrencyPicker } from '../recipients/CurrencyPicker';
import type { RemitSide } from './RecurringRemittanceInputType';
import type { RemitForm } from './useRemitForm';
import { useSellCurrencySections } from './useSellCurrencySections';

type CardProps = { money: RemitForm['money']; side: RemitSide; note?: string; onPressCurrency: () => void };

function AmountCard({ money, side, note, onPressCurrency }: CardProps) {
  const t = useTranslation();
  const errorId = useId();
  const isSource = side === 'source';
  const label = t(isSource ? 'remit.field.youSend' : 'remit.field.theyGet');
  const currency = isSource ? money.sourceCurrency : money.targetCurrency;
  const errorMessage = money.side === side ? money.errorMessage : undefined;
  const isWaiting = money.side !== side && Boolean(money.amount) && !money.live.quote && !money.live.hasFailed;

  return (
    <View style={styles.side}>
      <Text type="Label1LightGrey700" aria-hidden>
        {label}
      </Text>
      <View style={styles.line}>
        <FlagIndicatorComponent
          currency={currency}
          aria-label={`${t(isSource ? 'remit.field.payFrom' : 'remit.field.sendIn')}: ${currency}`}
          onPressDropdown={onPressCurrency}
        />
        <CurrencyInput
          label={label}
          currency={currency}
          value={isSource ? money.sourceAmount : money.targetAmount}
          onChange={(amount) => money.setAmount(side, amount)}
          isLoading={isWaiting}
          errorMessage={errorMessage}
          errorId={errorId}
        />
      </View>
      {note && (
        <Text type="Label2LightGrey700" hasTabularFigures>
          {note}
        </Text>
      )}
      {errorMessage && (
        <Text id={errorId} type="Label2MediumNegative" role="alert">
          {errorMessage}
        </Text>
      )}
    </View>
  );
}

/** Both amounts, of which either can be typed, with the sum between them. */
export function AmountCards({ form }: { form: RemitForm }) {
  const { money } = form;
  const t = useTranslation();
  const sellPicker = useIsVisible();
  const buyPicker = useIsVisible();
  const feeDetails = useIsVisible();
  const { To } = useRemitCurrencyFeatureFlags();
  const { live, sourceCurrency, targetCurrency } = money;
  const sellSections = useSellCurrencySections({
    buyCurrency: targetCurrency,
    selection: { id: form.mainAccountId, currency: sourceCurrency },
    setSelection({ currency }) {
      sellPicker.hide();
      money.setSourceCurrency(currency);
    },
  });
  const isTypedAtSource = money.side === 'source';
  const [result, resultCurrency] = isTypedAtSource
    ? [money.targetAmount, targetCurrency]
    : [money.sourceAmount, sourceCurrency];
  const sample = amountWithCurrency(SAMPLE_AMOUNT, isTypedAtSource ? sourceCurrency : targetCurrency);

  return (
    <Card disableShadow>
      <AmountCard
        money={money}
        side="source"
        onPressCurrency={sellPicker.show}
        note={t('remit.input.balance', { balance: amountWithCurrency(money.balance, sourceCurrency) })}
      />
      <Divider mx="M" />
      <View style={styles.sum}>
        {live.hasFailed ? (
          <View style={styles.failure}>
            <Text type="Label1MediumBlack" role="alert">
              {t('remit.quote.failed')}
            </Text>
            <Button type="secondary" size="SM" label={t('common.tryAgain')} onPress={live.renew} />
          </View>
        ) : (
          <>
            {!money.amount && <Text type="Label2LightGrey700">{t('remit.quote.sample', { amount: sample })}</Text>}
            <Flow isLive quote={live.quote} onPressFees={feeDetails.show} />
            <UpdateCountdownPill endsAt={live.endsAt} hasRunOut={live.hasRunOut} isEstimate={form.isRecurring} />
          </>
        )}
      </View>
      <Divider mx="M" />
      <AmountCard money={money} side="target" onPressCurrency={buyPicker.show} />
      <SpokenResult entry={[money.side, money.amount, sourceCurrency, targetCurrency].join()}>
        {money.amount && result
          ? `${t(isTypedAtSource ? 'remit.field.theyGet' : 'remit.field.youSend')} ${amountWithCurrency(result, resultCurrency)}`
          : undefined}
      </SpokenResult>
      <SectionListDrawer
        {...sellSections}
        title={t('remit.field.payFrom')}
        isVisible={sellPicker.isVisible}
        hide={sellPicker.hide}
        keyExtractor={extractKey}
      />
      <CurrencyPicker
        title={t('remit.field.sendIn')}
        isVisible={buyPicker.isVisible}
        hide={buyPicker.hide}
        currencies={mapAvailableRemitCurrencies(To)}
        onPress={form.setTargetCurrency}
      />
      {live.latestQuote && (
        <RemitFeeDetailsDrawer
          quote={live.quote ?? live.latestQuote}
          isVisible={feeDetails.isVisible}
          hide={feeDetails.hide}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  side: { gap: Spacings.XS, padding: Spacings.M },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  sum: { gap: Spacings.S, paddingHorizontal: Spacings.M, paddingVertical: Spacings.SM },
  failure: { alignItems: 'center', gap: Spacings.S },
});
