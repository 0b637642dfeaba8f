/*
 * Builds the handler for a tap on Buy. A tap is first recorded for analytics and then sent on by
 * the divertsTo value of the blocking reason: to a step the customer still has to complete, to an
 * alert, or to the buy screen. The caller supplies the ways that are not plain navigation, so this
 * hook holds no state of its own.
 */
import '../../common/permissions/texts';
import '../../lists/trade/texts';
import './texts';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import type { ErrorAlertOptions } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { stripSuffix } from '#/domain/investments/virtualAssets/symbols';
import type { BlockedReason } from '../../common/permissions/blockedReasons';
import { TradingEventNames, vaTradingTaggings } from '../vaTradingTaggings';

/**
 * Shared by both directions, so that buy and sell taps carry the same attributes. Without a
 * baseAsset the name is derived from the ric by stripSuffix; an empty string counts as given and
 * is kept.
 */
export function trackTrade(direction: 'BUY' | 'SELL', ric: string, baseAsset: string | undefined) {
  Tagger.track(vaTradingTaggings[TradingEventNames.CLICK_BUY_OR_SELL], {
    [EventTaggingAttributeName.Direction]: direction,
    [EventTaggingAttributeName.Asset]: baseAsset ?? stripSuffix(ric),
    [EventTaggingAttributeName.EntryPoint]: 'crypto_details',
  });
}

type Input = {
  ric: string;
  baseAsset?: string;
  defaultIsRecurring: boolean;
  buyBlockedReason?: BlockedReason;
  handleEmailUnverified: () => void;
  startOnboarding: () => void;
  openErrorAlert: (options: ErrorAlertOptions) => void;
};

/**
 * The rest parameter gathers the three callbacks, which are called only when the matching case is
 * reached.
 */
export function useBuyAction({ ric, baseAsset, defaultIsRecurring, buyBlockedReason, ...ways }: Input) {
  const t = useTranslation();

  return () => {
    // Tracked before the switch, so taps that end in a diversion or an alert are counted as well
    // as those that reach the buy screen.
    trackTrade('BUY', ric, baseAsset);
    switch (buyBlockedReason?.divertsTo) {
      case 'ONBOARDING':
        return ways.startOnboarding();
      case 'TRADING_EXP':
        // This route takes the asset as ric, while the disclosure and buy routes take the same
        // value as symbol. Each also receives defaultIsRecurring, so the choice is not lost on a
        // detour.
        return NavigationService.navigateWithParams(Routes.InvestmentsVATradingExperienceScreen, {
          ric,
          defaultIsRecurring,
        });
      case 'TRADING_DISCLOSURE':
        return NavigationService.navigateWithParams(Routes.InvestmentVATradeDisclosureScreen, {
          symbol: ric,
          defaultIsRecurring,
        });
      case 'EMAIL_VERIFICATION':
        return ways.handleEmailUnverified();
      case 'POP_UP_ALERT':
        return ways.openErrorAlert({
          title: t('investments.stockDetails.error.noUserBuyPermission.title'),
          description: t('investments.stockDetails.error.noCryptoDerivativesPermission.hasNonHkResidentialAddress'),
        });
      // Reached with no blocking reason, and also with one whose divertsTo is absent or not listed
      // above.
      default:
        return NavigationService.navigateWithParams(Routes.InvestmentsVABuyScreen, { symbol: ric, defaultIsRecurring });
    }
  };
}
