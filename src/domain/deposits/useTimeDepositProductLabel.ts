import { Journey, Squad } from '#/core/log/Logger';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import type { Tenor } from './products/types';

export function useGetTimeDepositProductLabel() {
  const translate = useDynamicTranslation();

  return (product: Tenor | null | undefined): string | null => {
    if (!product) return null;
    const unit = product.tenorUnit.toLowerCase();
    return translate(
      `accounts.timeDeposit.tenor.countUnit.${unit}`,
      {
        fallback: `${product.tenor}-${unit}`,
        squad: Squad.FX_AND_DEPOSITS,
        journey: Journey.TIME_DEPOSIT,
        logNamespace: 'getTimeDepositProductLabel',
      },
      { count: String(product.tenor) },
    );
  };
}

export function useTimeDepositProductLabel(product: Tenor | null | undefined): string | null {
  return useGetTimeDepositProductLabel()(product);
}
