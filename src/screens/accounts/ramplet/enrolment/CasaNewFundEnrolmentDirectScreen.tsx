/*
 * Shows one new-funds enrolment, found by its id among those that useCasaNewFundProgress returns.
 * The outer screen settles loading, failure and a missing enrolment, then sends a completed one to
 * the summary and the rest to the detail page. That page draws the phases as a progress bar, with
 * the held balance, the reward so far and the facts below. The setting that hides balances reaches
 * every part that would reveal the amount.
 */
import { useNow } from '#/components/dates/useNow';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { FactRows } from '#/components/cardPage/FactRows';
import { Headline } from '#/components/cardPage/Headline';
import { OptionItemView } from '#/components/cardPage/OptionItemView';
import { SectionView } from '#/components/cardPage/SectionView';
import { MultiProgressBar } from '#/components/progressBar/MultiProgressBar';
import { CasaNewFundCampaignRewardType, CasaNewFundEnrolmentStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import type { CasaNewFundEnrolmentFragment } from '#/domain/deposits/newFunds/enrolments.generated';
import { HoldFundsAmountDrawer } from '../ExplainingDrawer';
import { getPhaseValues } from '../offer/offerRules';
import { useFormatReward } from '../useFormatReward';
import { CasaNewFundSummaryScreenComponent } from './CasaNewFundSummaryScreen';
import { EnrolmentFacts } from './EnrolmentFacts';
import { getEnrolmentDays } from './getEnrolmentDays';
import { useCasaNewFundProgress } from './useCasaNewFundProgress';

/**
 * Starts at the choice of the account to transfer from.
 */
function openTransfer() {
  NavigationService.navigateWithParams(Routes.OwnAccountTransferStack, {
    screen: Routes.OwnAccountTransferFromAccount,
    params: {
      // The order matters: popToTop first returns to the start of the transfer stack, so that
      // goBack then leaves it instead of stepping back to an earlier transfer screen.
      onConfirmationComplete() {
        NavigationService.popToTop();
        NavigationService.goBack();
      },
    },
  });
}

export function CasaNewFundEnrolmentDirectScreen({ targetId }: { targetId: string }) {
  const t = useTranslation();
  const { casaNewFundProgress, loading, error, refetch } = useCasaNewFundProgress();
  const found = casaNewFundProgress.find(({ enrolment }) => enrolment.id === targetId);

  // Has to come before the search result is judged, or an enrolment that has not arrived yet would
  // be reported as not found.
  if (loading) return <FullscreenLoadingWheel withNavbar />;
  if (error) return <FullscreenError withNavbar leftButtonType="back" refetch={refetch} />;
  // The bank may have refused it while its page was open.
  if (!found) {
    // The retry reads the list again, so an enrolment that has since appeared there opens its
    // page.
    return (
      <FullscreenError
        withNavbar
        leftButtonType="back"
        title={t('accounts.newFunds.enrolment.notFound.title')}
        description={t('accounts.newFunds.enrolment.notFound.description')}
        refetch={refetch}
      />
    );
  }
  // Everything else the hook returns, pending enrolments included, takes the detail page. The
  // summary is handed the id alone and not the enrolment found here.
  if (found.enrolment.status === CasaNewFundEnrolmentStatus.Completed)
    return <CasaNewFundSummaryScreenComponent id={targetId} />;
  return <CasaNewFundEnrolmentScreenComponent enrolmentInfo={found.enrolment} label={found.label} />;
}

type Props = { enrolmentInfo: CasaNewFundEnrolmentFragment; label: string };

/**
 * A component of its own because its hooks need an enrolment, and hooks may not follow the early
 * returns above.
 */
function CasaNewFundEnrolmentScreenComponent({ enrolmentInfo, label }: Props) {
  const t = useTranslation();
  const now = useNow();
  const formatReward = useFormatReward();
  const heldFunds = useIsVisible();
  const { hasHiddenAccountBalance: isHidden } = useHideAccountBalance();
  const { balance, denomination, earnedAmount, rewardType, phases } = enrolmentInfo;
  // Completes the id of the text under each bar. Whatever is not cash is worded as miles.
  const reward = rewardType === CasaNewFundCampaignRewardType.Cash ? 'cash' : 'zephyr';

  // One bar for each phase, measured in days: phases of 10 and 20 days get the values 10 and 20.
  // The reward figures under a bar are worked out from the balance held now.
  const bars = phases.map((phase, index) => {
    const figures = getPhaseValues(phase, index, balance);
    // The miles would give the balance away.
    const values = isHidden ? { ...figures, miles: HIDDEN_AMOUNT } : figures;
    // Used twice, as the bar's label and as the visible line beneath it, so both say the same.
    const days = t('accounts.newFunds.enrolment.header.progress.day.v2', values);
    return {
      value: phase.dayDuration,
      label: days,
      bottomComponent: (
        <>
          <Text type="Label2MediumWhite" textAlign="center" mt="S">
            {days}
          </Text>
          <Text type="Label1LightWhite" textAlign="center">
            {t(`accounts.newFunds.enrolment.header.progress.${reward}`, values)}
          </Text>
        </>
      ),
    };
  });

  // Hidden amounts are swapped for the mask before they are passed on, while the currency stays
  // visible. EnrolmentFacts gets the flag and the whole enrolment instead, so the masking of its
  // rows is up to it. The progress is undefined when getEnrolmentDays has no result.
  return (
    <AccountPage title={t('accounts.newFunds.enrolment.card.title')}>
      <View style={styles.header}>
        <Text type="H2MediumWhite" role="heading" textAlign="center">
          {label}
        </Text>
        <MultiProgressBar
          bars={bars}
          progress={getEnrolmentDays(enrolmentInfo, now)?.progress}
          unfilledColor={Colors.Supporting.grey700}
          incrementalHeightFactor={Spacings.XS}
        />
      </View>
      <Headline
        label={t('accounts.newFunds.held')}
        amount={isHidden ? HIDDEN_AMOUNT : balance}
        currency={denomination}
      />
      <Card disableShadow px="M" py="XS">
        <FactRows
          facts={[
            [t('accounts.newFunds.earned'), isHidden ? HIDDEN_AMOUNT : formatReward(earnedAmount, enrolmentInfo)],
          ]}
        />
        <Divider />
        <EnrolmentFacts enrolment={enrolmentInfo} isHidden={isHidden} />
      </Card>
      <SectionView>
        <OptionItemView
          iconName="lockOn"
          label={t('accounts.newFund.holdFundsAmountDrawer.title')}
          onPress={heldFunds.show}
        />
        <OptionItemView
          iconName="bankTransfer"
          label={t('accounts.newFunds.registration.accountsDrawer.button')}
          onPress={openTransfer}
        />
      </SectionView>
      <HoldFundsAmountDrawer {...heldFunds} />
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  header: {
    gap: Spacings.M,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.L,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.black,
  },
});
