import { type CurrencyCode, FeeType, FxOrderOriginType, MarkupCategory } from '#/core/graphql/schema.generated';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ExchangeDrawer } from '#/domain/fx/exchange/ExchangeDrawer';

type Props = {
  drawer: Visibility;
  currency: CurrencyCode;
  /** The main account when left out. */
  accountId?: string;
};

/** Buys a currency at the price for money that goes into a deposit, which is lower than anywhere else in the app. */
export const DepositExchangeDrawer = ({ drawer, currency, accountId }: Props) => (
  <ExchangeDrawer
    drawer={drawer}
    initBuySelection={{ id: accountId, currency, defaultAmount: 0, isStaticAccount: true }}
    origin={FxOrderOriginType.TimeDeposit}
    feeType={FeeType.TimeDeposit}
    markupCategory={MarkupCategory.TimeDeposit}
  />
);
