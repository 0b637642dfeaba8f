import './texts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { LoanOnCardLegalScreens, type LoanType } from '#/domain/loans/loanTypes';
import { LoanPill } from '../LoanPill';
import { showLoanLegalDocument } from '../legal/showLoanLegalDocument';
import { setIsKeyFactsStatementAccepted, setIsTermsAndConditionsAccepted } from '../state/cashLoanSlice';

/** The two consents of the slice, under the names that the submissions send. */
export function useLoanConsents() {
  return {
    keyFactStatementConsent: useTypedSelector((state) => state.cashLoan.isKeyFactsStatementAccepted),
    termsAndConditionsConsent: useTypedSelector((state) => state.cashLoan.isTermsAndConditionsAccepted),
  };
}

export function LoanOnCardLegal({ loanType, onNextPress }: { loanType: LoanType; onNextPress: () => void }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { keyFactStatementConsent, termsAndConditionsConsent } = useLoanConsents();
  const isAgreed = keyFactStatementConsent && termsAndConditionsConsent;
  return (
    <LoanStepPage
      title={t('loanOnCard.legal.title')}
      primaryBtn={{ label: t('common.cta.next'), isDisabled: !isAgreed, onPress: onNextPress }}
    >
      <View style={styles.content}>
        <Markdown>{t('loanOnCard.legal.text')}</Markdown>
        <View style={styles.documents}>
          <LoanPill
            text={t('loanOnCard.keyFactStatement')}
            onPress={() => showLoanLegalDocument(LoanOnCardLegalScreens.KEY_FACT_STATEMENT, loanType)}
          />
          <LoanPill
            text={t('loanOnCard.legal.terms')}
            onPress={() => showLoanLegalDocument(LoanOnCardLegalScreens.TERMS_AND_CONDITIONS, loanType)}
          />
        </View>
        <Checkbox
          text={t('loanOnCard.legal.agreeKeyFacts')}
          checked={keyFactStatementConsent}
          onChange={(isChecked) => dispatch(setIsKeyFactsStatementAccepted(isChecked))}
        />
        <Checkbox
          text={t('loanOnCard.legal.agreeTerms')}
          checked={termsAndConditionsConsent}
          onChange={(isChecked) => dispatch(setIsTermsAndConditionsAccepted(isChecked))}
        />
      </View>
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.ML, paddingHorizontal: Spacings.L, paddingBottom: Spacings.S },
  documents: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.S },
});
