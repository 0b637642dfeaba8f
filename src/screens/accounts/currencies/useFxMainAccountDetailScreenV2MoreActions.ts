/*
 * Works out which extra offers a currency's account screen lists, a time deposit and a Ramplet,
 * each with its best rate when there is one. The currency lists in `fxActions` decide whether an
 * offer is listed; the rates only fill in its subtitle. The list therefore has its full length
 * while rates load, and a skeleton can take its size from it.
 */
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

/**
 * Carries either an icon name or an image, and the row tells them apart by which key is present.
 */
export type MoreAction = {
  title: string;
  /** Left out while there is no rate to offer. */
  subtitle: string | undefined;
  onSetUpClick: () => void;
} & ({ iconName: KivIconName } | { image: ImageType });

export function useFxMainAccountDetailScreenV2MoreActions(currencyCode: CurrencyCode) {
  const t = useTranslation();
  const shouldShowTimeDepositMoreAction = TIME_DEPOSIT_FX_CURRENCIES.includes(currencyCode);
  const shouldShowRampletMoreAction = RAMPLET_FX_CURRENCIES.includes(currencyCode);
  const deposits = useTimeDepositProductsV2({ skip: !shouldShowTimeDepositMoreAction });
  // Called for each currency, so its loading state counts below only when the offer is listed.
  const ramplet = useCasaNewFundCampaign();
  // Deposits in other currencies are dropped first, so a USD rate can't appear on the HKD account.
  const depositRate = getHighestTDBestRate(
    0,
    deposits.products.filter(({ denomination }) => denomination === currencyCode),
  )?.totalRate;
  const rampletRate = ramplet.campaigns[currencyCode]?.upToReward.cashInterestRate;

  // Both offers are built whatever the currency and picked from below. A rate of 0 counts as none
  // and leaves the row with its title alone.
  const deposit: MoreAction = {
    title: t('accounts.fx.detailScreen.moreAction.timeDeposit.title'),
    subtitle: depositRate
      ? t('accounts.fx.detailScreen.moreAction.timeDeposit.upToRate.label', { rate: floatToPercentage(depositRate) })
      : undefined,
    iconName: 'timer',
    onSetUpClick: () => navigateToTimeDepositOpening({ denomination: currencyCode }),
  };
  const bonus: MoreAction = {
    title: t('accounts.fx.detailScreen.moreAction.ramplet.title'),
    subtitle: rampletRate
      ? t('accounts.fx.detailScreen.moreAction.ramplet.upToRate.label', { rate: floatToPercentage(rampletRate) })
      : undefined,
    image: 'rampletAccountIcon',
    onSetUpClick: () => navigateToRamplet(currencyCode),
  };

  // HKD and USD give two entries, the deposit first. Other currencies give an empty list, for
  // which the screen leaves the section out.
  return {
    moreButtonList: [
      ...(shouldShowTimeDepositMoreAction ? [deposit] : []),
      ...(shouldShowRampletMoreAction ? [bonus] : []),
    ],
    moreActionButtonLoading: deposits.isLoading || (shouldShowRampletMoreAction && ramplet.isLoading),
  };
}
