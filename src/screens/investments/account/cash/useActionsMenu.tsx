import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useTransferInvestmentCash } from '../useTransferInvestmentCash';
import './texts';

export type CashMenu = 'in' | 'out';

/** Ways for money into and out of the investment cash. Dollars are mostly exchanged, so that comes first for them. */
export function useActionsMenu(
  currencyCode: string,
  onClose: () => void,
  openMenu: CashMenu | undefined,
  tmAccountId: string,
) {
  const t = useTranslation();
  const isHkd = currencyCode === CurrencyCode.HKD;
  const currency = isHkd ? CurrencyCode.HKD : CurrencyCode.USD;
  const transfer = useTransferInvestmentCash({ currencyCode: currency, tmAccountId });
  const cash = { currency, id: tmAccountId, isStaticAccount: true };

  const exchange = (sides: ParamsOf<'ForeignExchangeInputs'>) =>
    NavigationService.navigateWithParams(Routes.ForeignExchangeStack, {
      screen: 'ForeignExchangeInputs',
      params: sides,
    });

  const actions = {
    in: {
      move: {
        name: t(`investments.cashAccountDetails.menu.moveFrom${isHkd ? 'Hkd' : 'Usd'}`),
        onPress: transfer.moveToInvestmentCashAccount,
      },
      exchange: {
        name: t(`investments.cashAccountDetails.menu.exchangeFrom${isHkd ? 'Hkd' : 'Usd'}`),
        onPress: () => exchange({ initBuySelection: cash }),
      },
    },
    out: {
      move: {
        name: t(`investments.cashAccountDetails.menu.moveTo${isHkd ? 'Hkd' : 'Usd'}`),
        onPress: transfer.moveFromInvestmentCashAccount,
      },
      exchange: {
        name: t(`investments.cashAccountDetails.menu.exchangeTo${isHkd ? 'Hkd' : 'Usd'}`),
        onPress: () => exchange({ initSellSelection: cash }),
      },
    },
  };
  const { move, exchange: exchangeItem } = actions[openMenu ?? 'in'];

  return (
    <MoreMenuModal
      isVisible={openMenu !== undefined}
      onClose={onClose}
      menuItems={isHkd ? [move, exchangeItem] : [exchangeItem, move]}
    />
  );
}
