/*
 * Draws the page around a remittance form: the amount as the headline of the submission frame, the
 * caller's fields, and one primary button. Reviewing closes the keyboard and shows the form's
 * confirmation, whose visibility the form hands on to its quote as `isHeld`. Nothing is stored
 * here; amount, readiness and the way to a higher limit come from `form`.
 */
import '#/domain/remit/gate/texts';
import '#/domain/payments/texts';
import './texts';
import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import type { SubmissionState } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import type { RemitForm } from './useRemitForm';

type Props = {
  form: RemitForm;
  title: string;
  submission: SubmissionState;
  /**
   * The caller's own condition on top of `form.isReady`. Left out, it counts as met and the form
   * decides alone.
   */
  isComplete?: boolean;
  /**
   * While this is true the notes under the fields are held back; left out, they show at once.
   */
  isAwaited?: boolean;
  children: ReactNode;
};

/** The frame of both inputs. */
export function RemitFormPage({ form, title, submission, isComplete = true, isAwaited, children }: Props) {
  const t = useTranslation();
  const { money } = form;
  const leaveFlow = useLeaveFlow();

  function review() {
    Keyboard.dismiss();
    form.confirmation.show();
  }

  // An amount over the daily limit makes the form unready, so the review button would be dead.
  // `raiseLimit` is set in that case and takes its place.
  return (
    <SubmissionFrame
      submission={submission}
      onLeave={leaveFlow}
      headline={
        <Amount
          fontSize="l"
          amount={money.amount}
          currencyLabel={money.side === 'source' ? money.sourceCurrency : money.targetCurrency}
        />
      }
    >
      <GroundPage title={title}>
        <StepTemplate
          primaryBtn={
            money.raiseLimit
              ? { label: t('remit.limit.raise'), onPress: money.raiseLimit }
              : { label: t('payment.inputDetails.review'), isDisabled: !form.isReady || !isComplete, onPress: review }
          }
        >
          {children}
          {!isAwaited && (
            <>
              {money.targetCurrency === CurrencyCode.CNY && (
                <Text type="Label2LightGrey700">{t('remit.input.cheaperByFps')}</Text>
              )}
              <Text type="Label2LightGrey700">{t('remit.input.riskNote')}</Text>
            </>
          )}
        </StepTemplate>
      </GroundPage>
    </SubmissionFrame>
  );
}
