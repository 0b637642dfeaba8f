import './texts';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import type { SubmissionState } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { useStepFocus } from '#/platform/accessibility/useStepFocus';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { CashLocTopNavBar } from './CashLocTopNavBar';

type Props = ComponentProps<typeof CashLocTopNavBar> & {
  submission: SubmissionState;
  /** In HKD: what is applied for, once it is chosen. */
  amount: number | undefined;
  /** The page that ends the flow. It takes the whole screen, and back leaves from it. */
  lastPage?: ReactNode;
  children: ReactNode;
};

/** A loan flow's steps under its bar. The system's back does what the bar's left button does. */
export function LoanFlowFrame({ submission, amount, lastPage, children, ...bar }: Props) {
  const t = useTranslation();
  const back = (lastPage ? undefined : bar.onBack) ?? bar.onClose;
  useBackHandler({ backHandler: () => submission.isSubmitting || back(), isDisabled: submission.page !== undefined });
  const step = useStepFocus(String(bar.progress));
  if (lastPage) return lastPage;

  // The earlier application may have been declined, so nothing is said to have been carried out.
  const earlierDone = { title: t('loanOnCard.earlier.title'), description: t('loanOnCard.earlier.description') };
  return (
    <SubmissionFrame
      submission={submission}
      onLeave={bar.onClose}
      headline={amount !== undefined && <Amount fontSize="l" amount={amount} currencyLabel={CurrencyCode.HKD} />}
      wording={{ earlierDone }}
    >
      <View style={styles.screen}>
        <CashLocTopNavBar {...bar} />
        <View ref={step} style={styles.step}>
          {children}
        </View>
        <DoubleTapShield key={bar.progress} />
      </View>
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  step: { flex: 1 },
});
