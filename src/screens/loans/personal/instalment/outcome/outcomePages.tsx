/*
 * The pages that can end an application: approved, rejected, pending, to be verified and failed to
 * submit. They share one set of props from the presenter, and their button runs its `onPressDone`.
 * Approval lists the figures of the new loan, while the other pages differ mainly in wording and
 * layout and take their texts from a common helper.
 */
import '../texts';
import '../../../common/texts';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { formatCalendarDate } from '#/components/dates/screenFormatters';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { getFullScreenImageTopPadding } from '#/designKit/styleSheet/illustrationStyles';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { WaitingPage } from '../../../common/steps/waitingPages';
import type { OutcomePageProps } from './usePersonalInstalmentLoanApplicationOutcomePresenter';

/**
 * The account may be missing even though the loan is approved. The page then keeps its title and
 * button, and drops the headline amount and the list of figures.
 */
export function PersonalInstalmentLoanApprovedOutcome({ account, onPressDone }: OutcomePageProps) {
  const t = useTranslation();
  // Passed to the date formatter, which writes the first instalment's date. A missing date leaves
  // that value empty without calling the formatter.
  const dates = useDayjsi18n();
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('personalLoan.instalmentLoan.applicationApproved.title'),
        headline: account && <Amount amount={account.principalAmount} fontSize="l" currencyLabel={account.currency} />,
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: onPressDone }}
    >
      {account && (
        <ConfirmationFieldGroup.Category
          categories={[
            { keyTitle: t('loanOnCard.montlyPayment'), value: inHkd(account.pricing.monthlyRepaymentAmount) },
            { keyTitle: t('loanOnCard.tenor'), value: t('loanOnCard.months', { tenor: account.tenor }) },
            {
              keyTitle: t('personalLoan.instalmentLoan.applicationApproved.firstInstalment'),
              value: account.nextInstalmentDate && formatCalendarDate(account.nextInstalmentDate, dates),
            },
            {
              keyTitle: t('personalLoan.instalmentLoan.applicationApproved.reference'),
              value: account.referenceNumber,
            },
          ]}
        />
      )}
    </ConfirmationTemplate>
  );
}

/**
 * Builds the text keys from the page name: 'Pending' reads the title, description and cta under
 * `personalLoan.instalmentLoan.applicationPending`. A new page name therefore needs all three
 * texts. The result has the shape that the waiting page takes, so it can be spread there directly.
 */
function useWording(page: 'Rejected' | 'Pending' | 'Verify' | 'Timeout', onPress: () => void) {
  const t = useTranslation();
  return {
    title: t(`personalLoan.instalmentLoan.application${page}.title`),
    description: t(`personalLoan.instalmentLoan.application${page}.description`),
    button: { label: t(`personalLoan.instalmentLoan.application${page}.cta`), onPress },
  };
}

export function PersonalInstalmentLoanRejectedOutcome({ onPressDone }: OutcomePageProps) {
  // The sorry screen calls its button `primaryBtn`, so the button is taken out and the title and
  // description are spread.
  const { button, ...texts } = useWording('Rejected', onPressDone);
  return <SorryScreen {...texts} primaryBtn={button} />;
}

/**
 * Pending and verify look alike and differ in texts only. What the button does beyond leaving is
 * decided in the presenter, by status.
 */
export function PersonalInstalmentLoanPendingOutcome({ onPressDone }: OutcomePageProps) {
  return <WaitingPage {...useWording('Pending', onPressDone)} />;
}

export function PersonalInstalmentLoanVerifyOutcome({ onPressDone }: OutcomePageProps) {
  return <WaitingPage {...useWording('Verify', onPressDone)} />;
}

/**
 * Shown when there is no outcome at all. It uses the 'Timeout' texts, as no text key is named
 * after the failure itself.
 */
export function PersonalInstalmentLoanSubmissionFailedOutcome({ onPressDone }: OutcomePageProps) {
  const { title, description, button } = useWording('Timeout', onPressDone);
  // Computed from the screen dimensions on render, hence an inline style and not an entry in the
  // style sheet.
  const paddingTop = getFullScreenImageTopPadding(useDimensions().getResponsiveValue);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <View style={{ paddingTop }}>
        <ErrorBlock
          imageSize="FULL_PAGE"
          titleWhenOnline={title}
          descriptionWhenOnline={description}
          backgroundColor={Colors.Supporting.background}
        />
      </View>
      <CtaFooter isBlurred={false} fallbackBackgroundColor={Colors.Supporting.background} primaryBtn={button} />
    </SafeAreaView>
  );
}

/**
 * Spreads the error block to the top and the footer to the bottom. Both are given the same
 * background colour as the page, so no seams show between them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', backgroundColor: Colors.Supporting.background },
});
