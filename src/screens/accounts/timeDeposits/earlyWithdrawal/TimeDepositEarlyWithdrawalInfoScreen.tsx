import './texts';
import '../detail/texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { FactCard } from '#/components/cardPage/FactRows';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { ConfirmationInfoRows } from '../ConfirmationInfoRows';
import { closeTimeDeposit } from './closeTimeDeposit';
import { getWithdrawalFigures } from './getWithdrawalFigures';
import { useLeaveDeposit } from './useLeaveDeposit';

export function TimeDepositEarlyWithdrawalInfoScreen({ route }: ScreenProps<'TimeDepositEarlyWithdrawalInfo'>) {
  const { timeDepositAccount: deposit, simulationResponse: simulation, zephyr, isZuzuvOvuvDestination } = route.params;
  const t = useTranslation();
  const modal = useIsVisible();
  const leaveDeposit = useLeaveDeposit();
  const { fee, payout } = getWithdrawalFigures(simulation);
  const { currencyCode } = deposit;
  const money = (amount: number) => amountWithCurrency(amount, currencyCode);

  const submission = useSubmission(closeTimeDeposit, {
    onDone: (closure) => NavigationService.replace(Routes.TimeDepositEarlyWithdrawalConfirmation, { closure }),
    onRefused: ({ errorCode }) =>
      NavigationService.replace(Routes.TimeDepositEarlyWithdrawalFail, {
        errorCode,
        descriptionParams: { currencyCode, feeAmount: money(fee) },
      }),
  });

  function confirm() {
    modal.hide();
    submission.submit({
      accountId: deposit.id,
      reviewedFee: simulation.earlyClosureFee,
      reviewedMaturityDate: deposit.maturityDate,
    });
  }

  const loss = zephyr
    ? t('accounts.timeDeposit.earlyWithdrawal.losesMiles', { miles: formatDecimal(zephyr) })
    : t('accounts.timeDeposit.earlyWithdrawal.losesInterest', { amount: money(deposit.interestAmount) });
  const destination = t(`accounts.timeDeposit.earlyWithdrawal.to.${isZuzuvOvuvDestination ? 'locked' : 'main'}`);
  const { upfrontInterestAmount: upfront } = simulation;

  return (
    <SubmissionFrame
      submission={submission}
      onLeave={leaveDeposit}
      headline={<Amount fontSize="l" amount={payout} currencyLabel={currencyCode} />}
    >
      <AccountPage
        title={t('accounts.timeDeposit.detail.withdraw')}
        primaryBtn={{ label: t('common.cta.continue'), isLoading: submission.isSubmitting, onPress: modal.show }}
      >
        <View style={styles.opening}>
          <Illustration imageType="extraFees" imageSize="MODULE" />
          <Text type="BodyLightGrey700" textAlign="center">
            {t('accounts.timeDeposit.earlyWithdrawal.description')}
          </Text>
        </View>
        <FactCard
          facts={[
            [t('accounts.timeDeposit.detail.principal'), money(simulation.principalAmount)],
            [t('accounts.timeDeposit.earlyWithdrawal.fee'), money(-simulation.earlyClosureFee)],
            [t('accounts.timeDeposit.earlyWithdrawal.upfront'), upfront > 0 && money(-upfront)],
            [t('accounts.timeDeposit.earlyWithdrawal.payout'), money(payout)],
          ]}
        />
        <ConfirmationInfoRows
          items={[
            { icon: 'errorCircle', label: loss },
            { icon: 'wallet', label: destination },
          ]}
        />
        <KeyValueMenuModal
          cancelLabel={t('common.cta.keep')}
          isVisible={modal.isVisible}
          onClose={modal.hide}
          onBackButtonPress={modal.hide}
          menuTitle={t('accounts.timeDeposit.earlyWithdrawal.confirm.title')}
          menuElement={
            <View style={styles.disclaimer}>
              <Text type="Label1LightBlack">{t('accounts.timeDeposit.earlyWithdrawal.confirm.disclaimer')}</Text>
            </View>
          }
          keyValues={[
            { keyTitle: t('accounts.timeDeposit.earlyWithdrawal.fee'), value: money(fee) },
            { keyTitle: t('accounts.timeDeposit.earlyWithdrawal.payout'), value: money(payout) },
          ]}
          primaryButton={{ label: t('common.cta.confirm'), onPress: confirm }}
        />
      </AccountPage>
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  opening: { alignItems: 'center', gap: Spacings.S },
  disclaimer: {
    marginHorizontal: Spacings.L,
    marginBottom: Spacings.M,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.lightAmber,
  },
});
