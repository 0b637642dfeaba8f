import './texts';
import { useState } from 'react';
import { Amount } from '#/components/amount/Amount';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { formatCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useRiskProfiled } from '#/core/submission/useRiskProfiled';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { StepPicture } from '../account/StepPicture';
import { transferPositiveBalance } from './transferPositiveBalance';

type Props = {
  positiveBalance: number;
  title: string;
  onBack: () => void;
  onCompleted: (transfer: { transactionId: string; amount: number }) => void;
};

/** A whole page, its bar included: the first step of the stand-alone flow, and a step of the closure. */
export function TransferPositiveBalance({ positiveBalance, title, onBack, onCompleted }: Props) {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // The refresh after the transfer must not turn the page into an offer to move nothing.
  const [amount, setAmount] = useState(positiveBalance);
  const [hasMoved, setHasMoved] = useState(false);
  const submission = useSubmission(useRiskProfiled(transferPositiveBalance), {
    onDone(transactionId, order) {
      setHasMoved(true);
      onCompleted({ transactionId, amount: order.amount });
    },
    onRefused: ({ errorCode }) => openErrorAlert({ errorCodeToTranslate: errorCode }),
  });
  const isUnderWay = hasMoved || submission.isSubmitting || submission.page !== undefined;
  if (!isUnderWay && positiveBalance !== amount) setAmount(positiveBalance);
  const currency = CurrencyCode.HKD;

  return (
    <SubmissionFrame
      submission={submission}
      onLeave={NavigationService.goBack}
      headline={<Amount fontSize="l" amount={amount} currencyLabel={currency} />}
    >
      <FlowWrapper hasHeader centerComponent={title} leftComponent={{ icon: 'chevronBack', onPress: onBack }}>
        <UserInputTemplate
          useDefaultVerticalPadding={false}
          imageComponent={<StepPicture name="generalMoneyTransfer" />}
          subtitle={t('lending.credit.transferPositiveBalance.title', {
            amount: formatCurrency(amount, currency),
            currency,
          })}
          description={t('lending.credit.transferPositiveBalance.description')}
          primaryBtn={{
            label: t('common.cta.next'),
            isDisabled: amount === 0,
            isLoading: submission.isSubmitting,
            onPress: () => submission.submit({ amount, currency }),
          }}
        />
      </FlowWrapper>
      {errorAlert}
    </SubmissionFrame>
  );
}
