import type { ImageType } from '#/assets/images/imageTable';
import { floatToPercentage } from '#/components/numbers/percentages';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { useCasaNewFundCampaign } from '#/domain/deposits/newFunds/useCasaNewFundCampaign';
import { useTimeDepositProductsV2 } from '#/domain/deposits/products/useTimeDepositProductsV2';
import { navigateToTimeDepositOpening } from '../timeDeposits/navigateToTimeDepositOpening';
import { getHighestTDBestRate } from '../timeDeposits/rates/getHighestTDBestRate';
import { navigateToRamplet, RAMPLET_FX_CURRENCIES, TIME_DEPOSIT_FX_CURRENCIES } from './fxActions';
import './texts';

export type MoreAction = {
  title: string;
  subtitle: string;
  /** Whether the bank has told a rate. */
  hasRate: boolean;
  onSetUpClick: () => void;
} & ({ iconName: KivIconName } | { image: ImageType });

export function useFxMainAccountDetailScreenV2MoreActions(currencyCode: CurrencyCode) {
  const t = useTranslation();
  const shouldShowTimeDepositMoreAction = TIME_DEPOSIT_FX_CURRENCIES.includes(currencyCode);
  const shouldShowRampletMoreAction = RAMPLET_FX_CURRENCIES.includes(currencyCode);
  const deposits = useTimeDepositProductsV2({ skip: !shouldShowTimeDepositMoreAction });
  const ramplet = useCasaNewFundCampaign();
  const depositRate = getHighestTDBestRate(
    0,
    deposits.products.filter(({ denomination }) => denomination === currencyCode),
  )?.totalRate;
  const rampletRate = ramplet.campaigns[currencyCode]?.upToReward.cashInterestRate;

  const deposit: MoreAction = {
    title: t('accounts.fx.detailScreen.moreAction.timeDeposit.title'),
    subtitle: t('accounts.fx.detailScreen.moreAction.timeDeposit.upToRate.label', {
      rate: floatToPercentage(depositRate ?? 0),
    }),
    hasRate: Boolean(depositRate),
    iconName: 'timer',
    onSetUpClick: () => navigateToTimeDepositOpening({ denomination: currencyCode }),
  };
  const bonus: MoreAction = {
    title: t('accounts.fx.detailScreen.moreAction.ramplet.title'),
    subtitle: t('accounts.fx.detailScreen.moreAction.ramplet.upToRate.label', {
      rate: floatToPercentage(rampletRate ?? 0),
    }),
    hasRate: Boolean(rampletRate),
    image: 'rampletAccountIcon',
    onSetUpClick: () => navigateToRamplet(currencyCode),
  };

  return {
    moreButtonList: [
      ...(shouldShowTimeDepositMoreAction ? [deposit] : []),
      ...(shouldShowRampletMoreAction ? [bonus] : []),
    ],
    moreActionButtonLoading: deposits.isLoading || (shouldShowRampletMoreAction && ramplet.isLoading),
  };
}
