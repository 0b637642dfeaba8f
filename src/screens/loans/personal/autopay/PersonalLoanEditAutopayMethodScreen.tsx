import './texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Icon } from '#/designKit/icon/Icon';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { PersonalLoanApplicationConfirmationReviewSectionCard as SectionCard } from '../common/review/PersonalLoanApplicationConfirmationReviewSectionCard';
import { getBankName } from './autopayMappers';
import {
  usePersonalLoanAutopayProfileByAccountUseCase,
  useRegisterPersonalLoanAutopayMethodUseCase,
} from './autopayUseCases';

type Options = { personalLoanId: string; onCompleteRegistration: () => void };

function usePersonalLoanEditAutopayMethodPresenter({
  personalLoanId: beneficiaryAccountId,
  onCompleteRegistration,
}: Options) {
  const locale = useLocale();
  const { data, isLoading, refetch } = usePersonalLoanAutopayProfileByAccountUseCase({ beneficiaryAccountId });
  const registration = useRegisterPersonalLoanAutopayMethodUseCase({
    beneficiaryAccountId,
    onCompleted: onCompleteRegistration,
  });
  const method = data?.repaymentMethod;
  return {
    data: data && {
      currentRepaymentMethod: method && {
        bankName: getBankName({ locale, autopayMethod: method }),
        accountNumber: method.accountNumber,
      },
    },
    isLoading,
    refetch,
    isRegistrationInProgress: registration.isInProgress,
    registrationFailure: registration.failure,
    performRegistration: registration.registerAutopayMethod,
  };
}

export function PersonalLoanEditAutopayMethodScreen({ route }: ScreenProps<'PersonalLoanEditAutopayMethodScreen'>) {
  const t = useTranslation();
  const success = useIsVisible();
  const { data, ...view } = usePersonalLoanEditAutopayMethodPresenter({
    personalLoanId: route.params.loanId,
    onCompleteRegistration: success.show,
  });

  if (success.isVisible) {
    return (
      <ConfirmationTemplate
        headerDisplay={{
          iconName: 'tick',
          title: t('personalLoan.autopay.done.title'),
          description: t('personalLoan.autopay.done.description'),
        }}
        primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
      />
    );
  }
  if (!data)
    return view.isLoading ? (
      <FullscreenLoadingWheel withNavbar />
    ) : (
      <FullscreenError withNavbar refetch={view.refetch} />
    );

  const current = data.currentRepaymentMethod;
  return (
    <>
      <TopNavBar
        leftComponent={{ icon: 'chevronBack', onPress: NavigationService.goBack }}
        centerComponent={t('personalLoan.autopay.change')}
        headerBackgroundColor={Colors.Primary.white}
      />
      <LoanStepPage
        title={t('personalLoan.autopay.edit.title')}
        description={t('personalLoan.autopay.edit.description')}
        primaryBtn={{
          label: t('personalLoan.autopay.edit.confirm'),
          isLoading: view.isRegistrationInProgress,
          onPress: view.performRegistration,
        }}
      >
        <View style={styles.content}>
          <SectionCard
            heading={t('personalLoan.autopay.edit.current')}
            items={[
              {
                label: current?.accountNumber,
                value: current?.bankName ?? t('personalLoan.autopayMethodType.fallback'),
              },
            ]}
          />
          <Icon name="arrowDown" size={24} color={Colors.Primary.brand} isTextAlignCenter />
          <SectionCard
            heading={t('personalLoan.autopay.edit.next')}
            items={[
              {
                label: t('personalLoan.autopayMethodType.CASA'),
                value: t('personalLoan.loanDetails.section.repayment.bankName.kivBank'),
              },
            ]}
          />
          <Text type="Label2LightGrey700">{t('personalLoan.autopay.edit.note')}</Text>
          {view.registrationFailure && (
            <Text type="Label1LightNegative" role="alert">
              {t(view.registrationFailure)}
            </Text>
          )}
        </View>
      </LoanStepPage>
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacings.SM, marginHorizontal: Spacings.L } });
