/*
 * Tells the customer that an order was sent without a known outcome, in one of two forms chosen by
 * `kind`. While it is processing, the single button leaves the flow; when it is unanswered, the
 * customer can try again or leave. The caller owns the retry: it runs it through `onRetry` and
 * reports it through `isRetrying`, which disables the leave button in the meantime.
 */
import './texts';
import '../rates/texts';
import '../rewards/texts';
import '../texts';
import { Amount } from '#/components/amount/Amount';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import type { DepositTerms } from './depositOrder';

type Props = { kind: 'processing' | 'unanswered'; terms: DepositTerms; isRetrying: boolean; onRetry: () => void };

/** The order is out and its outcome is not known. Back leaves the flow: the form would make a second order. */
export function UndecidedOpening({ kind, terms, isRetrying, onRetry }: Props) {
  const t = useTranslation();
  const leaveFlow = useLeaveFlow();
  useBackHandler({ backHandler: leaveFlow, isDisabled: isRetrying });

  const buttons =
    kind === 'processing'
      ? { primaryBtn: { label: t('common.done'), onPress: leaveFlow } }
      : {
          primaryBtn: { label: t('common.tryAgain'), isLoading: isRetrying, onPress: onRetry },
          secondaryBtn: {
            label: t('accounts.timeDeposit.opening.unanswered.leave'),
            isDisabled: isRetrying,
            onPress: leaveFlow,
          },
        };

  // `kind` is spliced into the text keys, so another kind would need a title and a description
  // under its own name, as 'processing' reads `accounts.timeDeposit.opening.processing.title`.
  return (
    <ConfirmationTemplate
      {...buttons}
      showBackground={false}
      headerDisplay={{
        tone: 'waiting',
        iconName: kind === 'processing' ? 'timer' : 'offline',
        title: t(`accounts.timeDeposit.opening.${kind}.title`),
        description: t(`accounts.timeDeposit.opening.${kind}.description`),
        headline: <Amount fontSize="l" amount={terms.principalAmount} currencyLabel={terms.currencyCode} />,
      }}
    />
  );
}
