/*
 * Announces an approved loan offer with its amount and leads on to the review. A presenter hook
 * loads the application details and reduces them to the amount to show and whether the offer is
 * closed. The screen then picks one of four views: error, loading, closed offer or introduction.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { CurrencyCode, PersonalLoanOfferStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { LoanPicture } from '../../common/steps/LoanPicture';
import { usePersonalLoanApplicationDetailsRepository } from '../application/usePersonalLoanApplicationDetailsUseCase';
import { OfferNoLongerOpen } from './OfferNoLongerOpen';

/**
 * The amount falls back step by step. With an offer of 80,000, an approved 90,000 and an initial
 * 100,000 it is 80,000; without the offer it is 90,000, and without an approved amount as well it
 * is 100,000. A missing offer doesn't count as closed, since only the Closed status does.
 */
function usePersonalLoanOfferIntroScreenPresenter(application: { applicationId: string }) {
  const { data: details, ...status } = usePersonalLoanApplicationDetailsRepository(application);
  const offer = details?.balanceConsolidation?.approvedOffer;
  const data = details && {
    approvedLoanAmount:
      offer?.principalAmount ?? details.terms.approvedPrincipalAmount ?? details.terms.initialPrincipalAmount,
    isClosed: offer?.status === PersonalLoanOfferStatus.Closed,
  };
  return { data, ...status };
}

export function PersonalLoanOfferIntroScreen({ route }: ScreenProps<'PersonalLoanOfferIntroScreen'>) {
  const t = useTranslation();
  const { applicationId } = route.params;
  const { data, hasError, refetch } = usePersonalLoanOfferIntroScreenPresenter({ applicationId });
  // Data is tested before the error, so details that are already loaded stay on screen even if a
  // later fetch fails.
  if (!data) return hasError ? <FullscreenError withNavbar refetch={refetch} /> : <FullscreenLoadingWheel withNavbar />;
  if (data.isClosed) return <OfferNoLongerOpen applicationId={applicationId} />;

  return (
    <>
      <TopNavBar
        leftComponent={{ icon: 'close', onPress: NavigationService.goBack }}
        headerBackgroundColor={Colors.Primary.white}
      />
      <LoanStepPage
        centerVertically
        imageComponent={<LoanPicture image="ploanOfferIntro" />}
        title={t('personalLoan.offer.intro.title')}
        description={t('personalLoan.offer.intro.description')}
        primaryBtn={{
          label: t('personalLoan.offer.intro.review'),
          // Replaces this screen instead of stacking the review on it, so going back from the
          // review doesn't return to the introduction.
          onPress: () => NavigationService.replace(Routes.PersonalLoanOfferReviewScreen, { applicationId }),
        }}
        tertiaryBtn={{ label: t('personalLoan.offer.notNow'), onPress: NavigationService.goBack }}
      >
        <View style={styles.amount}>
          <Amount amount={data.approvedLoanAmount} currencyLabel={CurrencyCode.HKD} fontSize="l" />
        </View>
      </LoanStepPage>
    </>
  );
}

const styles = StyleSheet.create({ amount: { alignItems: 'center' } });
