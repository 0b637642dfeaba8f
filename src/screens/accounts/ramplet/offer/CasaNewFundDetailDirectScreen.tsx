/*
 * Presents the running campaigns as an offer to join. State keeps only what was asked for, a
 * currency and a reward type, and each render derives from it the campaign and reward type that
 * actually apply. Those feed the heading, the pricing section and the join button, so that all of
 * them describe the same offer. The customer's own enrolments follow below.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { floatToPercentNumber } from '#/components/numbers/percentages';
import { CurrencyToggle } from '#/components/toggle/CurrencyToggle';
import type { CasaNewFundCampaignRewardType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { useCasaNewFundCampaign } from '#/domain/deposits/newFunds/useCasaNewFundCampaign';
import { EnrolmentProgressList } from '../enrolment/EnrolmentProgressList';
import { getDenominationMap, resolveRewardType } from './offerRules';
import { PricingSection } from './PricingSection';

/**
 * Both serve only as starting values of state, so changing them after the first render has no
 * effect.
 */
type Props = { initDenomination?: string; initRewardType?: CasaNewFundCampaignRewardType };

export function CasaNewFundDetailDirectScreen({ initDenomination, initRewardType }: Props) {
  const t = useTranslation();
  const { campaigns, denominations, isLoading, hasError, refetch } = useCasaNewFundCampaign();
  const [askedDenomination, setDenomination] = useState(initDenomination);
  const [askedRewardType, setRewardType] = useState(initRewardType);

  // Keeps the order of the denominations and drops those without a campaign. The currency toggle
  // shows only when more than one campaign remains.
  const running = denominations.flatMap((denomination) => campaigns[denomination] ?? []);
  // An unknown or missing currency falls back to the first campaign; with no campaign at all, the
  // error screen below follows.
  const campaign = running.find(({ denomination }) => denomination === askedDenomination) ?? running[0];
  if (isLoading) return <FullscreenLoadingWheel withNavbar useCloseButton />;
  if (hasError || !campaign) return <FullscreenError withNavbar leftButtonType="close" refetch={refetch} />;

  // Derived anew instead of stored: after a choice of Zephyr, switching to a cash-only currency
  // gives Cash, and switching back gives Zephyr again.
  const rewardType = resolveRewardType(campaign, askedRewardType);
  // Numbered values describe all the campaigns, while rate, days and denomination describe the
  // selected one.
  const values = {
    ...getDenominationMap(running),
    rate: String(floatToPercentNumber(campaign.upToReward.cashInterestRate)),
    days: String(campaign.campaignPhases.at(-1)?.cumulativeDayDuration),
    denomination: campaign.denomination,
  };

  return (
    <AccountPage
      title={t('accounts.newFunds.enrolment.card.title')}
      leftComponent={CloseButtonProps}
      primaryBtn={{
        label: t('accounts.newFunds.detail.join'),
        // Hands over the resolved reward type, not the asked one, so registration gets a type that
        // the campaign offers.
        onPress: () => NavigationService.navigateWithParams(Routes.CasaNewFundRegistration, { campaign, rewardType }),
      }}
    >
      <View style={styles.opening}>
        <Illustration imageType="rampletLogo" imageSize="MODULE" />
        <Text type="H2MediumBlack" role="heading" textAlign="center">
          {t('accounts.newFunds.detail.title', values)}
        </Text>
        <Text type="Label1LightGrey700" textAlign="center">
          {t('accounts.newFunds.detail.description', values)}
        </Text>
      </View>
      {running.length > 1 && (
        <CurrencyToggle currencies={denominations} selected={campaign.denomination} onSelect={setDenomination} />
      )}
      <PricingSection campaign={campaign} rewardType={rewardType} setRewardType={setRewardType} />
      <EnrolmentProgressList />
    </AccountPage>
  );
}

const styles = StyleSheet.create({ opening: { alignItems: 'center', gap: Spacings.S } });
