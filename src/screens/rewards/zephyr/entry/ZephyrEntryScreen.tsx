/*
 * Decides what a customer sees on the miles page and lays it out. Membership, credit account and
 * programme load side by side, and together they lead to an error page, the landing page for those
 * without credit, or the full page. A member gets the full page whatever the other two say. Below
 * the header and membership card, the campaign sections load out of sight until the enrolled
 * campaigns and the programme are settled.
 */
import '#/domain/rewards/texts';
import '../texts';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { combineQueries } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { navigateToCVP3Selection } from '#/domain/rewards/programme/navigation';
import { useCvpProgramData } from '#/domain/rewards/programme/useCvpProgramData';
import { setShouldRedirectToZephyr } from '#/domain/rewards/zephyr/cashbackSlice';
import { RewardSpendingProgressLoading } from '../../campaigns/progress/card/ProgressItem';
import { PartnerInvitationCard } from '../../partners/PartnerInfoCard';
import { useEnrolledZephyrCampaigns } from '../campaigns/useEnrolledZephyrCampaigns';
import { usePersonalZephyrInfo } from '../membership/usePersonalZephyrInfo';
import { ZephyrInputType } from '../membership/zephyrMembership';
import { Header } from './Header';
import { InfoCard } from './InfoCard';
import { JoinableCampaignsSection } from './JoinableCampaignsSection';
import { RewardSpendingProgressSection } from './RewardSpendingProgressSection';
import { useMoreMenu } from './useMoreMenu';
import { ZephyrDebitEntryScreen } from './ZephyrDebitEntryScreen';

const editMembership = () =>
  NavigationService.navigateWithParams(Routes.ZephyrAccountInputScreen, { inputType: ZephyrInputType.EDIT });

export function ZephyrLanding() {
  const t = useTranslation();
  const { menuItems, moreMenuIsVisible, closeMoreMenu, onMoreMenuPress } = useMoreMenu();
  const zephyr = usePersonalZephyrInfo();
  // The rest of the result is kept as one query state, to be combined with the others below.
  const { creditAccount, ...credit } = useCreditAccount({ fetchPolicy: 'cache-and-network' });
  // Membership, miles and credit may each have changed on a screen opened from here. The promises
  // are left to run, as the new answers arrive through the hooks.
  useRefetchOnReturn(() => {
    void zephyr.membershipRefetch();
    void zephyr.milesSummaryRefetch();
    void credit.refetch();
  });

  // An application for credit that began here leads back to miles. One that begins after this page is left doesn’t.
  const dispatch = useTypedDispatch();
  // The effect does nothing on mount; its cleanup clears the flag on unmount. Going forward to the
  // application normally keeps this screen mounted in the stack, so the flag survives the trip.
  useEffect(() => () => void dispatch(setShouldRedirectToZephyr(false)), [dispatch]);

  // Whoever earns miles already needs a membership, and no credit line.
  const programme = useCvpProgramData();
  // False while the programme is unknown, so code that takes this as a no must also check that the
  // programme has loaded.
  const earnsMiles = programme.data?.customerCvpProgramType === CvpProgramType.Zephyr;
  const { accountExists } = zephyr;
  // Loading is worked out separately below, so this entry brings just its error and its refetch.
  const membership = { isLoading: false, hasError: zephyr.hasMembershipError, refetch: zephyr.membershipRefetch };
  // Without a credit line, the programme decides what the page is.
  const { hasError, refetch } = combineQueries(membership, credit, {
    isLoading: false,
    hasError: !creditAccount && !programme.data && Boolean(programme.error),
    refetch: programme.refetch,
  });
  // Who is a member sees the membership, whatever became of the credit account.
  const isLoading = zephyr.isLoading || (!accountExists && (credit.isLoading || programme.loading));
  // Both lists come at once, so that neither moves away from a finger.
  const enrolled = useEnrolledZephyrCampaigns();
  // Waits for the programme even for a member, because the invitation to change programme depends
  // on it and would push the lists down if it came late.
  const isWaiting = useBriefWait(isLoading || enrolled.isLoading || programme.loading, FOR_TWO_ANSWERS);
  // While loading, the full page shows its placeholders instead. Once settled, a failure is
  // handled before the landing page, since a credit account that failed to load looks the same as
  // none.
  if (!accountExists && !isLoading) {
    if (hasError) return <FullscreenError withNavbar refetch={refetch} />;
    // Someone with a credit account or the miles programme but no membership stays on the full
    // page, where the header and card invite them to link one.
    if (!creditAccount && !earnsMiles) return <ZephyrDebitEntryScreen />;
  }

  // The programme invitation needs loaded data as well as earnsMiles being false, so it does not
  // appear on a guess. The campaign sections are rendered during the wait too, which lets their
  // own queries start.
  return (
    <View style={styles.page}>
      <TopNavBar
        isTransparent
        leftComponent={BackButtonProps}
        centerComponent={t('cards.zephyr.title')}
        rightComponent={{ icon: 'moreHz', onPress: onMoreMenuPress }}
      />
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <Header {...zephyr} isLoading={isLoading} />
        <View style={styles.card}>
          <InfoCard {...zephyr} isLoading={isLoading} onEditPress={editMembership} />
        </View>
        {isWaiting && <RewardSpendingProgressLoading />}
        <View style={isWaiting ? styles.waiting : styles.campaigns}>
          {programme.data && !earnsMiles && (
            <View style={styles.card}>
              <PartnerInvitationCard
                testID="CardEarnsNoMiles"
                title={t('cards.zephyr.landing.title.nonCreditHolder')}
                link={t('cards.cvp3.intro.cta')}
                picture="programmeMiles"
                onPress={() => navigateToCVP3Selection()}
              />
            </View>
          )}
          <RewardSpendingProgressSection />
          <JoinableCampaignsSection />
        </View>
      </ScrollView>
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
    </View>
  );
}

/**
 * The waiting style hides the sections without unmounting them, so their state and queries carry
 * over when the placeholder goes.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { gap: Spacings.L, paddingBottom: Theme.bottomSpace + Spacings.L },
  card: { paddingHorizontal: Spacings.L },
  campaigns: { gap: Spacings.L },
  waiting: { display: 'none' },
});
