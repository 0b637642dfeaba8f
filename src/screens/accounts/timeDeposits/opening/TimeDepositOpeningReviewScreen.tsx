/*
 * Shows the quoted deposit for a last check and sends the order when the customer confirms. The
 * order, the quote, the fee and the account name arrive as route params; `useOpenTimeDeposit`
 * sends the order and moves on to the confirmation or the failure page. If the bank refuses
 * because its terms have changed, the screen stays, an alert opens, and the figures are drawn
 * again from the new terms with the quote beside them as the previous ones. `SubmissionFrame` gets
 * the submission state, the headline amount and the wording for an undecided order.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { amountWithCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { DepositSummary } from '#/domain/deposits/opening/DepositSummary';
import type { DepositTerms } from '#/domain/deposits/opening/depositOrder';
import { TimeDepositErrorCodes } from '#/domain/deposits/TimeDepositErrors';
import { ConfirmationInfoRows } from '../ConfirmationInfoRows';
import { renewsAutomatically } from '../timeDepositRules';
import { DepositTermsLink } from './DepositTermsLink';
import { OpeningStep } from './OpeningStep';
import { useOpenTimeDeposit } from './useOpenTimeDeposit';

/** Nothing, where the summary has said it. */
function whatFollows(terms: DepositTerms): TextKey | undefined {
  // Renewal is tested first because it changes the text with and without miles. A deposit with
  // miles that does not renew gets `paysMiles`, and one with neither gets undefined, so the page
  // shows no second row. A reward of 0 miles counts as none.
  if (renewsAutomatically(terms)) {
    return terms.zephyrReward
      ? 'accounts.timeDeposit.review.info.renewsMiles'
      : 'accounts.timeDeposit.review.info.renews';
  }
  return terms.zephyrReward ? 'accounts.timeDeposit.review.info.paysMiles' : undefined;
}

export function TimeDepositOpeningReviewScreen({ route }: ScreenProps<'TimeDepositOpeningReview'>) {
  const { order, terms: quoted, earlyWithdrawalFee, fromAccountName } = route.params;
  const t = useTranslation();
  const dates = useDayjsi18n();
  const leaveFlow = useLeaveFlow();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // The alert also keeps a late second tap from confirming figures that nobody has read.
  const { submission, changedTerms, confirm } = useOpenTimeDeposit(order, () =>
    openErrorAlert({ errorCodeToTranslate: TimeDepositErrorCodes.termsChanged }),
  );
  // Changed terms override the quote field by field; before any arrive, spreading undefined adds
  // nothing. What is drawn below has to read `terms`, not `quoted`, or the customer would confirm
  // figures that the bank has already refused.
  const terms = { ...quoted, ...changedTerms };

  // One element serves both the frame's headline and the page, so the two cannot show different
  // amounts.
  const amount = <Amount fontSize="l" amount={terms.principalAmount} currencyLabel={terms.currencyCode} />;
  const fee = amountWithCurrency(earlyWithdrawalFee, terms.currencyCode);
  const next = whatFollows(terms);
  // Without a maturity date the `&&` stops here and nothing is formatted.
  const date = terms.maturityDate && dates.getLocalisedFormat('dayMonthYear', terms.maturityDate);

  return (
    <SubmissionFrame
      submission={submission}
      onLeave={leaveFlow}
      headline={amount}
      wording={{
        processing: { title: t('accounts.timeDeposit.opening.processing.title') },
        unanswered: { description: t('accounts.timeDeposit.opening.unanswered.description') },
      }}
    >
      <OpeningStep
        title={t('accounts.timeDeposit.review.title')}
        progress={2 / 3}
        canGoBack
        primaryBtn={{
          label: t('accounts.timeDeposit.review.confirm'),
          isLoading: submission.isSubmitting,
          onPress: confirm,
        }}
      >
        <View style={styles.sections}>
          <View style={styles.amount}>
            <Text type="Label1LightGrey700">{t('accounts.timeDeposit.opening.amount')}</Text>
            {amount}
          </View>
          <Card disableShadow px="M" py="XS">
            <DepositSummary terms={terms} previousTerms={quoted} fromAccountName={fromAccountName} />
          </Card>
          <ConfirmationInfoRows
            items={[
              { icon: 'lockOn', label: t('accounts.timeDeposit.review.info.locked', { date, fee }) },
              ...(next
                ? [{ icon: renewsAutomatically(terms) ? 'recurringPayment' : 'wallet', label: t(next) } as const]
                : []),
            ]}
          />
          {!submission.isSubmitting && <DepositTermsLink />}
        </View>
        {errorAlert}
      </OpeningStep>
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  sections: { gap: Spacings.L, padding: Spacings.L },
  amount: { alignItems: 'center', gap: Spacings.XS, paddingVertical: Spacings.S },
});
