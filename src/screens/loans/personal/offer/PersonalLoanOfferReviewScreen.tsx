/*
 * Lets the customer read a loan offer in full and accept it. The presenter hook supplies the
 * offer, the lines, the confirmation state and the submission; the screen chooses a page from
 * these, and OfferReview draws it while the offer is active. Accepting takes two steps: the main
 * button only opens a popup, and the popup's button calls accept. A submission frame surrounds
 * whichever page is chosen, so it stays in place when the offer changes status along the way.
 */
import './texts';
import '../common/texts';
import '../common/review/texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { inHkd } from '#/components/numbers/inHkd';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Icon } from '#/designKit/icon/Icon';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { FigureRow } from '../common/FigureRow';
import { PersonalLoanCard } from '../common/PersonalLoanCard';
import { PersonalLoanCoolingOffPeriodDisclaimerSection } from '../common/PersonalLoanCoolingOffPeriodDisclaimerSection';
import { PersonalLoanKfsChip } from '../common/PersonalLoanKfsChip';
import { PricingRows } from '../common/PricingRows';
import { PersonalLoanOfferStatus, PersonalLoanType } from '../common/personalLoanEnums';
import { showPersonalLoanFAQ } from '../common/personalLoanNavigation';
import { LinesToConsolidate } from './LinesToConsolidate';
import { OfferNoLongerOpen } from './OfferNoLongerOpen';
import type { PersonalLoanOffer } from './offerMappers';
import { usePersonalLoanOfferReviewScreenPresenter } from './usePersonalLoanOfferReviewScreenPresenter';

/**
 * Takes everything the presenter returns but requires the offer to be present, which lets
 * OfferReview read its terms without further checks. The screen must therefore test the offer
 * before rendering it.
 */
type Props = ReturnType<typeof usePersonalLoanOfferReviewScreenPresenter> & { offer: PersonalLoanOffer };

/**
 * The amount applied for appears only if it is known and differs from the offer: applied for
 * 100,000 and offered 80,000 shows both, while two equal amounts show one. The breakdown link has
 * three states. It is faint and disabled while the breakdown loads, can be pressed once
 * showBreakdown exists, and is absent if loading ends without one.
 */
function OfferReview({ offer, appliedAmount, lines, showBreakdown, confirmation, accept, submission, ...page }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // Only an offer with a balance consolidation has a split. Without it, the closing date and the
  // list of lenders drop out, while the amount, the pricing and the accept button remain.
  const { terms, pricing, balanceConsolidation: split } = offer;
  const { principalAmount, tenor } = terms;
  return (
    <>
      <TopNavBar
        leftComponent={{ icon: 'chevronBack', onPress: NavigationService.goBack }}
        centerComponent={t('personalLoan.offer.review.title')}
        rightComponent={{ icon: 'help2', label: t('personalLoan.moreMenu.FAQ'), onPress: showPersonalLoanFAQ }}
        headerBackgroundColor={Colors.Primary.white}
      />
      <LoanStepPage
        primaryBtn={{
          label: t('personalLoan.offer.review.accept'),
          isLoading: submission.isSubmitting,
          onPress: confirmation.show,
        }}
      >
        <View style={styles.content}>
          <View style={styles.headline}>
            <Amount amount={principalAmount} currencyLabel={CurrencyCode.HKD} fontSize="l" />
            {appliedAmount !== undefined && appliedAmount !== principalAmount && (
              <Text type="Label1LightGrey700" textAlign="center">
                {t('personalLoan.offer.appliedFor', { amount: inHkd(appliedAmount) })}
              </Text>
            )}
            {split && (
              <Text type="Label1MediumBrand">
                {t('personalLoan.offer.review.openUntil', { date: formatStatementDate(split.expiresAt, dates) })}
              </Text>
            )}
          </View>
          <PersonalLoanCard containerStyle={styles.rows}>
            <FigureRow label={t('personalLoan.figures.tenor')} value={t('personalLoan.figures.months', { tenor })} />
            <PricingRows pricing={pricing} />
            {(showBreakdown || page.isBreakdownLoading) && (
              <PressableOpacity
                onPress={() => showBreakdown?.()}
                disabled={!showBreakdown}
                viewStyle={[styles.link, !showBreakdown && styles.faint]}
              >
                <Text type="Label1MediumBrand">{t('personalLoan.offer.review.breakdown')}</Text>
                <Icon name="chevronForward" size={16} color={Colors.Primary.brand} />
              </PressableOpacity>
            )}
          </PersonalLoanCard>
          {split && <LinesToConsolidate lines={lines} split={split} />}
          <PersonalLoanCoolingOffPeriodDisclaimerSection />
          <PersonalLoanKfsChip loanType={PersonalLoanType.BALANCE_CONSOLIDATION} />
        </View>
      </LoanStepPage>
      <PopupAlert
        isVisible={confirmation.isVisible}
        title={t('personalLoan.offer.confirm.title', { amount: inHkd(principalAmount) })}
        description={t('personalLoan.offer.confirm.description', {
          monthly: inHkd(pricing.monthlyRepaymentAmount),
          tenor,
        })}
        primaryButton={{ label: t('personalLoan.offer.confirm.accept'), onPress: accept }}
        secondaryButton={{ label: t('personalLoan.offer.notNow'), onPress: confirmation.hide }}
        onCancel={confirmation.hide}
      />
    </>
  );
}

/**
 * Reads the presenter once and keeps the frame and the error alert outside the chosen page, so an
 * alert can show over the loading wheel or a closed offer as well as over the review.
 */
export function PersonalLoanOfferReviewScreen({ route }: ScreenProps<'PersonalLoanOfferReviewScreen'>) {
  const { applicationId } = route.params;
  const presenter = usePersonalLoanOfferReviewScreenPresenter({ applicationId });
  const { offer, submission, isLoading, refetch, errorAlert } = presenter;

  // The order of these checks matters. An active offer comes first, so reloading it or submitting
  // the acceptance doesn't swap the review for a loading wheel.
  function page() {
    // The offer is passed again after the spread because the check narrows only this variable, not
    // the presenter's own field, and the later prop wins.
    if (offer?.terms.status === PersonalLoanOfferStatus.ACTIVE) return <OfferReview {...presenter} offer={offer} />;
    // An acceptance closes the offer before its own answer is in.
    if (isLoading || submission.isSubmitting) return <FullscreenLoadingWheel withNavbar />;
    // Reached only when nothing is loading or being submitted. An offer with another status, or
    // with none that could be mapped, counts as no longer open; having no offer at all is treated
    // as a failed load that can be tried again.
    return offer ? (
      <OfferNoLongerOpen applicationId={applicationId} />
    ) : (
      <FullscreenError withNavbar refetch={refetch} />
    );
  }

  // The headline is the offered amount, and is left undefined while no offer has been loaded.
  return (
    <SubmissionFrame
      submission={submission}
      onLeave={NavigationService.goBack}
      headline={offer && <Amount fontSize="l" amount={offer.terms.principalAmount} currencyLabel={CurrencyCode.HKD} />}
    >
      {page()}
      {errorAlert}
    </SubmissionFrame>
  );
}

/**
 * The faint style is laid over the link style, so the breakdown link keeps its layout when it
 * changes from disabled to enabled.
 */
const styles = StyleSheet.create({
  content: { gap: Spacings.L, padding: Spacings.L },
  headline: { alignItems: 'center', gap: Spacings.XS },
  rows: { gap: Spacings.S },
  faint: { opacity: 0.6 },
  link: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS, marginTop: Spacings.XS },
});
