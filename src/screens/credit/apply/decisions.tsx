/*
 * Holds the three screens a credit application can end on: pending, declined and approved. Each
 * gets its facts through props or hooks and doesn't ask for the decision itself. The two final
 * ones report the result to analytics once, when they are first shown. The approved screen also
 * updates the store and offers ways on, each of which goes back to the dashboard first, so the
 * finished application is not left underneath.
 */
import './texts';
import '#/components/moreMenu/texts';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedText } from '#/components/animatedText/AnimatedText';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { inHkd } from '#/components/numbers/inHkd';
import { spaceAfter } from '#/components/strings/spaceAfter';
import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import { FloatingPicture } from '#/components/waitingScreen/FloatingPicture';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { Markdown } from '#/designKit/markdown/Markdown';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { navigateToCreditHomeV2 } from '#/domain/credit/navigation/accountNavigation';
import { CreditOnboardingChatMessageBox } from '#/domain/onboarding/success/CreditOnboardingChatMessageBox';
import { setShouldRedirectToZephyr, setTermsAndConditionsAcceptance } from '#/domain/rewards/zephyr/cashbackSlice';
import { rememberWelcome } from '../home/useOverlayBannerOnce';
import { applicationTaggings } from './applicationTaggings';
import { useCreditPostSubmittingWaitingTime } from './useCreditPostSubmittingWaitingTime';
import { type Declined, useDeclineReason } from './useDeclineReason';

/**
 * Pops to the dashboard rather than opening a new one, which removes the application screens from
 * the stack.
 */
export const backToDashboard = () => NavigationService.popTo(Routes.Dashboard);

/**
 * Opens the questions already filtered to lending, with no related tags.
 */
const openFaqs = () =>
  NavigationService.navigateWithParams(Routes.FaqFiltered, { primaryTags: [FaqMainTags.LENDING], relatedTags: [] });

/**
 * Tied to mounting, so renders caused by new props or state don't count the same decision twice.
 * The void makes the effect return nothing, since React would take a returned value for a cleanup.
 */
const useResultEvent = (approvalStatus: 'approved' | 'declined') =>
  useEffectOnce(() => void Tagger.track(applicationTaggings.KICR_CREDIT_APPLICATION_RESULT, { approvalStatus }));

/**
 * Shown both before the first answer and during polling, so it takes no props and claims nothing
 * about the application.
 */
export function DecisionPending() {
  const t = useTranslation();
  useCreditPostSubmittingWaitingTime();
  // The steps 1, 2 and 3 become the keys ending in processing1 to processing3. The const assertion
  // keeps them as literals, so the compiler can check that these keys exist.
  return (
    <View style={styles.page}>
      <TopNavBar isTransparent centerComponent={t('lending.creditAccount.applyForCredit.title')} />
      <View style={styles.waiting}>
        <FloatingPicture picture="waiting2" size={190} />
        <AnimatedText
          values={([1, 2, 3] as const).map((step) => t(`lending.creditAccount.process.processing${step}`))}
          textProps={{ type: 'H3LightGrey700', textAlign: 'center' }}
        />
      </View>
    </View>
  );
}

/**
 * The date is optional and may be null, as the server doesn't have to give one.
 */
type DeclinedProps = Declined & { reapplyAt?: string | null };

/**
 * Takes the reapply date out of the props and passes the rest to useDeclineReason, which turns it
 * into the reason shown.
 */
export function DecisionDeclined({ reapplyAt, ...declined }: DeclinedProps) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const reason = useDeclineReason(declined);
  useResultEvent('declined');
  // The description puts the reason first and then what can be done: with a reapply date, when to
  // try again; without one, the text that the matter may be corrected. spaceAfter separates the
  // two sentences.
  return (
    <SorryScreen
      title={t('lending.creditDeclined.title')}
      description={
        spaceAfter(reason) +
        (reapplyAt
          ? t('lending.creditDeclined.subTitle', { date: formatStatementDate(reapplyAt, dates) })
          : t('lending.creditDeclined.mayCorrect'))
      }
      primaryBtn={{ label: t('lending.button.backToDashboard'), onPress: backToDashboard }}
      tertiaryBtn={{ label: t('common.moreMenu.cta.FAQ'), onPress: openFaqs }}
    />
  );
}

/**
 * creditLimit is what the customer has now, and fullLimit the approved maximum. The second is
 * shown only when creditIsLimited is true.
 */
type ApprovedProps = { accountId: string; creditIsLimited: boolean; creditLimit: number; fullLimit: number };

/**
 * Besides showing the result, this screen changes stored state when it mounts, so it should be
 * rendered only for a real approval.
 */
export function DecisionApproved({ accountId, creditIsLimited, creditLimit, fullLimit }: ApprovedProps) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // Keeps the flag as it was on the first render, because the effect below clears it in the store.
  // With true stored, the state stays true after the store turns false; reading the store directly
  // would swap the second button right after opening.
  const [leadsToZephyr] = useState(useTypedSelector(({ cashback }) => cashback.shouldRedirectToZephyr));
  useResultEvent('approved');
  // Records the welcome for this account, keyed by its id, as the customer is being welcomed here.
  useEffectOnce(() => rememberWelcome(accountId));
  // Clears the flag as soon as it has been read, so it counts for one approval and doesn't steer a
  // later visit.
  useEffect(() => void dispatch(setShouldRedirectToZephyr(false)), [dispatch]);

  // The order matters: popping to the dashboard first clears the application away, and the credit
  // home then opens from there. The other way round, the pop would close the page just opened.
  function openAccount() {
    backToDashboard();
    navigateToCreditHomeV2();
  }

  // Resets the stored acceptance before the campaign screen opens, so an earlier yes isn't carried
  // into this enrolment. As in openAccount, the pop to the dashboard has to come before the
  // navigation.
  function linkZephyr() {
    dispatch(setTermsAndConditionsAcceptance(false));
    backToDashboard();
    NavigationService.navigateWithParams(Routes.ZephyrAddAccountForCampaignEnrollScreen, {});
  }

  // The subtitle names the current limit. When that is limited, the footer names the full one as
  // well: with 10000 now and 50000 approved, both figures appear and the chat box is visible.
  // Otherwise the switch text takes the place of the second figure and the chat box is told to
  // stay hidden.
  return (
    <SuccessScreen
      animate
      image="cardSuccessfulPageCardActivated"
      title={t('lending.creditApproved.title')}
      subtitle={t('lending.creditApproved.subtitle', { limit: inHkd(creditLimit) })}
      primaryBtn={{ label: t('lending.credit.noAccount.open'), onPress: openAccount }}
      secondaryBtn={
        leadsToZephyr
          ? { label: t('lending.creditApproved.linkZephyr'), onPress: linkZephyr }
          : { label: t('lending.button.backToDashboard'), onPress: backToDashboard }
      }
      footer={
        <View style={styles.body}>
          <View style={styles.insight}>
            <KivIcon name="insight" size={Spacings.L} color={Colors.Primary.brand} />
            <View style={styles.grow}>
              <Markdown>
                {creditIsLimited
                  ? t('lending.creditApproved.limited', { limit: inHkd(fullLimit) })
                  : t('lending.creditApproved.switch')}
              </Markdown>
            </View>
          </View>
          <CreditOnboardingChatMessageBox isVisible={creditIsLimited} />
        </View>
      }
    />
  );
}

/**
 * grow gives the Markdown the width left beside the icon, so its text wraps within the tinted box.
 * The waiting block fills the space under the bar and centres its content there.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  waiting: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.L,
    paddingHorizontal: 45,
    paddingBottom: Spacings.XXL,
  },
  body: { gap: Spacings.S, paddingHorizontal: Spacings.L, paddingBottom: Spacings.M },
  insight: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.S,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.selection,
  },
  grow: { flex: 1 },
});
