import '#/domain/fx/exchange/texts';
import './texts';
import '#/domain/fx/flow/texts';
import '#/domain/activities/detail/texts';
import { useEffect, useState } from 'react';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { amountWithCurrency, formatCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { useSideAccount } from '#/domain/fx/pickers/useSideAccount';
import { writeRate } from '#/domain/fx/rates/useRateInfo';
import { FactList } from '../exchange/FactList';
import { useCloseResult } from '../exchange/useCloseResult';
import { TimeDepositConfirmationModal } from './TimeDepositConfirmationModal';
import { TimeDepositOffer } from './TimeDepositOffer';
import { type ExchangeOffer, useExchangeOffers } from './useExchangeOffers';
import { usePendingExchange } from './usePendingExchange';

export function ForeignExchangeConfirmationScreen({ route }: ScreenProps<'ForeignExchangeConfirmation'>) {
  const { onClose, ...result } = route.params;
  const { sellCurrency, buyCurrency, sellAmount, buyAmount, feeAmount, timestamp } = result;
  const t = useTranslation();
  const dates = useDayjsi18n();
  const close = useCloseResult(onClose);
  const isShown = useIsShown();
  const { activityId, isPending, hasFailed } = usePendingExchange(result);
  const destination = useSideAccount({ id: result.buyAccountId, currency: buyCurrency });
  const [selected, setSelected] = useState<ExchangeOffer>();
  const hasOffer = !isPending && buyCurrency === CurrencyCode.USD;
  const { offers, isLoading } = useExchangeOffers({ currency: buyCurrency, amount: buyAmount, skip: !hasOffer });
  // The offer would push the button down.
  const isAwaitingOffer = useBriefWait(isLoading, FOR_TWO_ANSWERS);
  const state = isPending ? 'pending' : 'done';

  useEffect(() => {
    if (hasFailed && isShown) NavigationService.replace(Routes.ForeignExchangeFail);
  }, [hasFailed, isShown]);

  return (
    <>
      <ConfirmationTemplate
        headerDisplay={{
          iconName: isPending ? 'timer' : 'tick',
          title: t(`accounts.fx.result.${state}.title`),
          description: t(
            !isPending && result.isNewForeignCurrency
              ? 'accounts.fx.result.newCurrency'
              : `accounts.fx.result.${state}.description`,
            { currency: buyCurrency },
          ),
          headline: (
            <Amount
              fontSize="l"
              amount={buyAmount}
              currencyLabel={buyCurrency}
              amountFormatter={(value) => formatCurrency(value, buyCurrency)}
            />
          ),
        }}
        viewDetails={
          activityId && !isAwaitingOffer
            ? { onPress: () => NavigationService.navigateWithParams(Routes.ActivityDetail, { activityId }) }
            : undefined
        }
        belowCard={
          hasOffer && (
            <TimeDepositOffer
              setSelected={setSelected}
              accountId={result.buyAccountId}
              currency={buyCurrency}
              offers={offers}
            />
          )
        }
        primaryBtn={{ label: t('common.cta.done'), onPress: close }}
      >
        <FactList
          facts={[
            [
              t(`transactions.activityDetail.fields.${isPending ? 'sell' : 'sold'}`),
              amountWithCurrency(sellAmount, sellCurrency),
            ],
            [t('accounts.fx.result.from'), result.sellAccountName],
            [t('accounts.fx.result.to'), destination.name],
            [t('payment.fx.info.rate.short'), writeRate(result)],
            [t('payment.fx.info.fee'), feeAmount > 0 && amountWithCurrency(feeAmount, sellCurrency)],
            [t('accounts.fx.result.time'), timestamp && dates.getLocalisedFormat('timeDayMonth', timestamp)],
          ]}
        />
      </ConfirmationTemplate>
      {hasOffer && (
        <TimeDepositConfirmationModal
          offer={selected}
          accountId={result.buyAccountId}
          onClose={() => setSelected(undefined)}
        />
      )}
    </>
  );
}
