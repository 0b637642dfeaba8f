import type { StackParams } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';
import type { InitialSelection } from '#/domain/fx/exchange/ExchangeGate';
import type { ForeignExchangeInputExchangeType } from '#/domain/fx/exchange/ForeignExchangeInputExchangeType';
import type { CompletionOptions } from './exchange/completeFlow';
import type { LimitOrderFragment } from './limitOrders/limitOrders.generated';
import type { ExchangeResult } from './result/describeResult';

type Closing = { onClose?: () => void };
type Accounts = Record<'sellCurrency' | 'buyCurrency' | 'fromAccountId' | 'toAccountId', string>;

declare module '#/core/navigation/routes' {
  interface RouteParams {
    ForeignExchangeStack: StackParams<'ForeignExchangeInputs' | 'ForeignExchangeInput' | 'ForeignExchangeCurrencies'>;
    ForeignExchangeInputs:
      | (CompletionOptions & {
          initSellSelection?: InitialSelection;
          initBuySelection?: InitialSelection;
          exchangeType?: ForeignExchangeInputExchangeType;
        })
      | undefined;
    ForeignExchangeInput: Accounts & CompletionOptions;
    ForeignExchangeCurrencies: Partial<Accounts> | undefined;
    ForeignExchangeConfirmation: ExchangeResult & Closing;
    ForeignExchangeFail: undefined;
    ForeignExchangeTargetPriceConfirmation: LimitOrderFragment & Closing;
    ForeignExchangeLimitOrderList: undefined;
    ForeignExchangeLimitOrderDetail: { id: string };
  }
}

const stacks = ['ForeignExchangeStack'] as const;
const result = { stacks, options: { animation: 'fade' } } as const;

export const exchangeRoutes = routesOf(async () => (await import('./screens')).screens, {
  ForeignExchangeStack: {},
  ForeignExchangeInputs: { stacks },
  ForeignExchangeInput: { stacks },
  ForeignExchangeCurrencies: { stacks },
  ForeignExchangeConfirmation: result,
  ForeignExchangeFail: result,
  ForeignExchangeTargetPriceConfirmation: result,
  ForeignExchangeLimitOrderList: {},
  ForeignExchangeLimitOrderDetail: {},
});
