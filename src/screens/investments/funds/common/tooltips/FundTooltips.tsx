/*
 * Provides the boxes that explain why a fund cannot be traded, and the hooks that choose their
 * words. Texts come from fixed translation keys or from keys that contain the fund's ISIN; the
 * second kind needs a fallback, as a fund may have no text. Visibility is decided outside the
 * boxes, except for the service message, which follows the stored trading status, and the editors'
 * banner, which follows its own texts. The buttons lead to the profile editor or to the enablement
 * flow.
 */
import './texts';
import '../errorTexts';
import type { ReactNode } from 'react';
import { Journey, Squad } from '#/core/log/logTags';
import type { RouteName } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { InvestmentsInsightBox } from '../../../common/InvestmentsInsightBox';
import { openProfileEditor } from '../../../common/openProfileEditor';
import { navigateToSingleFundsEnablement } from '../gates/useSingleFundsEligibilityCheck';

/**
 * Visibility stands next to the element so that a list can tell whether a hint applies without
 * rendering it.
 */
export type TooltipItem = { isVisible: boolean; element: ReactNode };

type Visible = { isVisible: boolean };

/**
 * The description depends on bcpTriggered: true gives the key that ends in bcpEnabled, false the
 * one in bcpDisabled. Title and description are filled even while trading is open, so isVisible
 * has to be respected.
 */
export function useFundTradingUnavailableMessage() {
  const t = useTranslation();
  const { tradingAllowed, bcpTriggered } = useTypedSelector((state) => state.mutualFunds.serviceStatus);
  return {
    tradingAllowed,
    bcpTriggered,
    isVisible: !tradingAllowed,
    title: t('mutualFunds.trade.service.status.unavailable.title'),
    description: t(
      `mutualFunds.trade.service.status.unavailable.description.${bcpTriggered ? 'bcpEnabled' : 'bcpDisabled'}`,
    ),
  };
}

type UnavailableProps = Visible & { title: string; description: string; marginBottom?: number };

/**
 * Passes every prop on, so an optional marginBottom reaches the box.
 */
export const FundTradingUnavailableTooltip = (props: UnavailableProps) => <InvestmentsInsightBox {...props} />;

/**
 * The box is a component of its own so that its hooks and the lookup by ISIN run only for a
 * suspended fund.
 */
export const FundSuspensionTooltip = ({ isVisible, isin }: Visible & { isin: string }) =>
  isVisible ? <SuspensionBox isin={isin} /> : null;

function SuspensionBox({ isin }: { isin: string }) {
  const t = useTranslation();
  const translate = useDynamicTranslation();
  // Title and description are looked up separately. A fund with nothing but a title of its own
  // gets that title with the shared fallback description.
  const textOf = (part: 'title' | 'description') =>
    translate(`mutualFunds.tooltip.specificFundSuspended.${isin}.${part}`, {
      fallback: t(`mutualFunds.tooltip.specificFundSuspended.fallback.${part}`),
      logNamespace: 'FundSuspensionTooltip',
      squad: Squad.MF,
      journey: Journey.MF_PRODUCT_DETAIL,
    });
  return <InvestmentsInsightBox isVisible title={textOf('title')} description={textOf('description')} />;
}

/**
 * Offers the same way out as the alert for this error code: the button opens the profile editor.
 */
export function InvestmentHorizonMismatchedTooltip({ isVisible }: Visible) {
  const t = useTranslation();
  return (
    <InvestmentsInsightBox
      isVisible={isVisible}
      title={t('mutualFunds.errors.InvestmentHorizonMismatched.title')}
      description={t('mutualFunds.errors.InvestmentHorizonMismatched.description')}
      primaryBtn={{ label: t('mutualFunds.errors.InvestmentHorizonMismatched.cta'), onPress: openProfileEditor }}
    />
  );
}

/**
 * Shares its button text with the popup of the eligibility check, and opens the profile editor as
 * that popup does when no upgrade is needed.
 */
export function ProductTypeIneligibleTooltip({ isVisible }: Visible) {
  const t = useTranslation();
  return (
    <InvestmentsInsightBox
      isVisible={isVisible}
      title={t('mutualFunds.errors.ProductIneligibleForThisAccount.SINGLE_FUNDS.title')}
      description={t('mutualFunds.errors.ProductIneligibleForThisAccount.SINGLE_FUNDS.description')}
      primaryBtn={{ label: t('mutualFunds.errors.ProductIneligibleForThisAccount.cta'), onPress: openProfileEditor }}
    />
  );
}

/**
 * Needs originRoute, unlike its neighbours, because the enablement flow has to know where to
 * return.
 */
export function SingleFundsEligibilityUpgradeTooltip({ isVisible, originRoute }: Visible & { originRoute: RouteName }) {
  const t = useTranslation();
  return (
    <InvestmentsInsightBox
      isVisible={isVisible}
      title={t('mutualFunds.singleFunds.eligibility.upgradeNeeded.title')}
      description={t('mutualFunds.singleFunds.eligibility.upgradeNeeded.description')}
      primaryBtn={{
        label: t('mutualFunds.singleFunds.eligibility.upgradeNeeded.cta'),
        onPress: () => navigateToSingleFundsEnablement(originRoute),
      }}
    />
  );
}

/** A word that editors have for one fund. Most have none. */
export function useFundInformativeInsightBox(isin: string | undefined) {
  const translate = useDynamicTranslation();
  // Without an ISIN there is no key to build, so the text is empty. A missing text is the normal
  // case here, hence the empty fallback and skipLog.
  const textOf = (part: 'title' | 'description') =>
    isin ? translate(`mutualFunds.singleFund.page.alert.banner.${isin}.${part}`, { fallback: '', skipLog: true }) : '';
  const [title, description] = [textOf('title'), textOf('description')];
  // Both parts have to contain more than spaces: a title of "Notice" with a description of " "
  // shows nothing. The texts themselves are returned untrimmed.
  return { shouldDisplay: Boolean(title.trim() && description.trim()), title, description };
}

/**
 * After shouldDisplay is taken out, message holds just the title and description, which fit the
 * box's props.
 */
export function FundInformativeInsightBox({ isin }: { isin: string | undefined }) {
  const { shouldDisplay, ...message } = useFundInformativeInsightBox(isin);
  return <InvestmentsInsightBox {...message} isVisible={shouldDisplay} />;
}
