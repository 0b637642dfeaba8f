/*
 * Opens the one-time form for the currencies and accounts named in the route. The gate turns them
 * into sides, and the remaining parameters travel on as the completion options.
 */
import type { ScreenProps } from '#/core/navigation/routes';
import { ExchangeGate } from '#/domain/fx/exchange/ExchangeGate';
import { OneTimeForm } from './OneTimeForm';

export function ForeignExchangeInputScreen({ route }: ScreenProps<'ForeignExchangeInput'>) {
  const { sellCurrency, buyCurrency, fromAccountId, toAccountId, ...completion } = route.params;
  return (
    <ExchangeGate sell={{ currency: sellCurrency, id: fromAccountId }} buy={{ currency: buyCurrency, id: toAccountId }}>
      {(sides) => <OneTimeForm sides={sides} completion={completion} />}
    </ExchangeGate>
  );
}
