import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { StepTemplate } from '#/screens/payments/transfer/flow/StepTemplate';
import { TransitionTypes } from '#/store/pullFunds/pullFundsFlow';
import { moveToNextStep } from '#/store/pullFunds/pullFundsSlice';
import '../texts';

export function LinkBankInformation() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  return (
    <StepTemplate
      primaryBtn={{
        label: t('payment.pullFunds.link.cta'),
        onPress: () => dispatch(moveToNextStep(TransitionTypes.ADD_BANK)),
      }}
    >
      <NoItemsView
        imageType="payByCredit"
        imageSize="FULL_PAGE"
        title={t('payment.pullFunds.intro.title')}
        description={t('payment.pullFunds.intro.subtitle')}
      />
    </StepTemplate>
  );
}
