/*
 * Gives a rate banner its button label, its prompt and its press handler for one currency. One
 * comparison, isHKD, picks all three, so the words on the button and the action behind it can't
 * drift apart. Both actions record their own tracking event before they do anything else.
 */
import './texts';
import { Tagger } from '#/core/analytics/Tagger';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { TimeDepositEvents, timeDepositTaggings } from '../timeDepositTaggings';

/** How the customer comes by more of a currency: Hong Kong dollars are brought in, the others are bought. */
export function useBannerConfig(currency: CurrencyCode, showExchange: () => void) {
  const t = useTranslation();
  const isHKD = currency === CurrencyCode.HKD;

  function addFunds() {
    Tagger.track(timeDepositTaggings[TimeDepositEvents.TIME_DEPOSIT_HUB_RATE_ADD_FUNDS_BUTTON]);
    NavigationService.navigateWithParams(Routes.PullFundsFlow, {});
  }

  // The hook doesn't navigate here. The caller decides how the exchange is shown, and this adds
  // the tracking.
  function exchange() {
    Tagger.track(timeDepositTaggings[TimeDepositEvents.TIME_DEPOSIT_HUB_RATE_EXCHANGE_BUTTON]);
    showExchange();
  }

  return {
    isHKD,
    onPress: isHKD ? addFunds : exchange,
    buttonLabel: t(isHKD ? 'accounts.timeDeposit.newFund.btn.addFunds' : 'accounts.timeDeposit.newFund.btn.exchange'),
    bannerPromptLabel: t(
      isHKD ? 'accounts.timeDepositV2.newFund.prompt.label' : 'accounts.timeDepositV2.exchange.prompt.label',
    ),
  };
}
