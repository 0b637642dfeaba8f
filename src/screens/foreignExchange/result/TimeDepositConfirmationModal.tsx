import './texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { amountWithCurrency } from '#/components/numbers/money';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { DepositSummary } from '#/domain/deposits/opening/DepositSummary';
import { openTimeDeposit } from '#/domain/deposits/opening/openTimeDeposit';
import { SubmissionCover } from '#/domain/fx/exchange/SubmissionCover';
import type { ExchangeOffer } from './useExchangeOffers';
import { useTimeDepositDaysInYear } from './useTimeDepositDaysInYear';

type Props = { offer: ExchangeOffer | undefined; accountId: string; onClose: () => void };

export function TimeDepositConfirmationModal({ offer, accountId, onClose }: Props) {
  const t = useTranslation();
  const leaveFlow = useLeaveFlow();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { denominationYearMap } = useTimeDepositDaysInYear();

  const submission = useSubmission(openTimeDeposit, {
    onDone(deposit) {
      onClose();
      NavigationService.replace(Routes.TimeDepositOpeningConfirmation, { deposit });
    },
    onRefused({ errorCode }) {
      onClose();
      openErrorAlert({ errorCodeToTranslate: errorCode });
      invalidateCacheAndRefetchQueries(['timeDepositProductsV5']);
    },
  });

  function confirm({ productId, terms }: ExchangeOffer) {
    const { principalAmount: amount, rewardType, renewalStrategy, interestRate, interestAmount, maturityDate } = terms;
    submission.submit({
      productId,
      fromAccountId: accountId,
      amount,
      rewardType,
      renewalStrategy,
      reviewedTerms: { interestRate, interestAmount, maturityDate },
    });
  }

  const days = offer && denominationYearMap[offer.terms.currencyCode];

  return (
    <>
      <CustomMenuModal
        cancelLabel={t('common.cta.cancel')}
        title={
          offer &&
          t('accounts.fx.td.confirm.title', {
            amount: amountWithCurrency(offer.terms.principalAmount, offer.terms.currencyCode),
          })
        }
        isVisible={offer !== undefined && !submission.page}
        isLoading={submission.isSubmitting}
        onClose={onClose}
        primaryBtn={{ label: t('accounts.fx.td.confirm.open'), onPress: () => offer && confirm(offer) }}
      >
        <View style={styles.body}>
          {offer && <DepositSummary terms={offer.terms} />}
          {offer && (
            <Text type="Label2LightGrey700">
              {t('accounts.fx.td.confirm.note', {
                days: days ?? 365,
                fee: amountWithCurrency(offer.earlyWithdrawalFee, offer.terms.currencyCode),
              })}
            </Text>
          )}
        </View>
      </CustomMenuModal>
      <SubmissionCover
        submission={submission}
        onLeave={leaveFlow}
        headline={
          offer && <Amount fontSize="l" amount={offer.terms.principalAmount} currencyLabel={offer.terms.currencyCode} />
        }
      />
      {errorAlert}
    </>
  );
}

const styles = StyleSheet.create({ body: { gap: Spacings.S, paddingHorizontal: Spacings.L } });
