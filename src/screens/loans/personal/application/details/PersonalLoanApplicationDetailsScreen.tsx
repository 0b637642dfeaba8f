import '../texts';
import '../../common/review/texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { PersonalLoanCard } from '../../common/PersonalLoanCard';
import { PersonalLoanApplicationCancellationModal } from '../PersonalLoanApplicationCancellationModal';
import { PersonalLoanApplicationEnded } from '../PersonalLoanApplicationEnded';
import { PersonalLoanApplicationDetailsAction } from './PersonalLoanApplicationDetailsAction';
import { PersonalLoanApplicationDetailsCsCta } from './PersonalLoanApplicationDetailsCsCta';
import { PersonalLoanApplicationDetailsMoreMenu } from './PersonalLoanApplicationDetailsMoreMenu';
import { PersonalLoanApplicationDetailsProgressSection } from './PersonalLoanApplicationDetailsProgressSection';
import { usePersonalLoanApplicationDetailsScreenPresenter } from './usePersonalLoanApplicationDetailsScreenPresenter';

export function PersonalLoanApplicationDetailsScreen({ route }: ScreenProps<'PersonalLoanApplicationDetailsScreen'>) {
  const t = useTranslation();
  const { applicationId } = route.params;
  const {
    loanApplication: application,
    componentVisibility,
    hasError,
    refetch,
  } = usePersonalLoanApplicationDetailsScreenPresenter({ applicationId });
  const menu = useIsVisible();
  const cancellation = useIsVisible();

  if (!application)
    return hasError ? <FullscreenError withNavbar refetch={refetch} /> : <FullscreenLoadingWheel withNavbar />;
  if (application.ending)
    return <PersonalLoanApplicationEnded applicationId={applicationId} ending={application.ending} />;

  return (
    <>
      <TopNavBar
        leftComponent={{ icon: 'chevronBack', onPress: NavigationService.goBack }}
        centerComponent={application.loanType && t(`personalLoan.${application.loanType}.name`)}
        rightComponent={{ icon: 'moreHz', onPress: menu.show }}
        headerBackgroundColor={Colors.Primary.white}
      />
      <LoanStepPage>
        <View style={styles.content}>
          <View style={styles.headline}>
            <Text type="Label1LightGrey700">{t('personalLoan.applicationDetails.appliedFor')}</Text>
            <Amount amount={application.principal} currencyLabel={CurrencyCode.HKD} fontSize="l" />
            <Text type="BodyLightGrey700">{t('personalLoan.figures.months', { tenor: application.tenor })}</Text>
          </View>
          <PersonalLoanCard>
            <PersonalLoanApplicationDetailsProgressSection
              currentProgress={application.progress}
              isProgressInfoButtonVisible={componentVisibility.isProgressInfoButtonVisible}
            />
          </PersonalLoanCard>
          <PersonalLoanApplicationDetailsAction
            applicationId={applicationId}
            currentProgress={application.progress}
            reuploadMessages={application.reuploadMessages}
            isDocumentUploadCaseActive={application.isDocumentUploadCaseActive}
          />
          {componentVisibility.isCallSalesButtonVisible && <PersonalLoanApplicationDetailsCsCta />}
        </View>
      </LoanStepPage>
      <PersonalLoanApplicationDetailsMoreMenu
        isVisible={menu.isVisible}
        onDismiss={menu.hide}
        onSelectCancelLoanApplication={cancellation.show}
      />
      <PersonalLoanApplicationCancellationModal
        applicationId={applicationId}
        isVisible={cancellation.isVisible}
        onDismiss={cancellation.hide}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.L, padding: Spacings.L },
  headline: { alignItems: 'center', gap: Spacings.XS },
});
