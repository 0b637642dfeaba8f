/*
 * Lets the applicant choose between a bank account and one with credit. A single boolean in local
 * state marks the chosen card, brings up the small print for credit and is what gets submitted.
 * The saved answer arrives through withAnswers, while isLoadingApi from the store disables the
 * cards and links.
 */
import { useState } from 'react';
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { Tagger } from '#/core/analytics/Tagger';
import { IdDocumentType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';
import { ChoiceCard } from '../frame/ChoiceCard';
import { QuestionStep } from '../frame/QuestionStep';
import { useOnboardingScreenStartViewLazy } from '../frame/useOnboardingScreenStartView';
import { withAnswers } from '../frame/withAnswers';
import { Benefits } from './Benefits';
import { Disclaimer } from './Disclaimer';
import { submitAccountType } from './submitAccountType';
import './texts';

/**
 * The literal types kept by as const let the text keys and icon names be checked where they are
 * used. hasCredit must differ between the entries, or two cards would be marked at once.
 */
const PRODUCTS = [
  {
    hasCredit: false,
    title: 'onboarding.selectProduct.bank.title',
    gradient: Gradients.Main.BrandDebit,
    benefits: [
      ['goals', 'onboarding.selectProduct.bank.interest'],
      ['bankTransfer', 'onboarding.selectProduct.bank.transfers'],
      ['currencies', 'onboarding.selectProduct.bank.currencies'],
    ],
  },
  {
    hasCredit: true,
    title: 'onboarding.selectProduct.credit.title',
    gradient: Gradients.Main.Credit,
    benefits: [
      ['bank', 'onboarding.selectProduct.credit.account'],
      ['creditCard', 'onboarding.selectProduct.credit.card'],
      ['splitInstalments', 'onboarding.selectProduct.credit.instalments'],
    ],
  },
] as const;

export const SelectAccount = withAnswers(function SelectAccountForm({ applicant }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { currentState, idDocumentType, isLoadingApi } = useTypedSelector((state) => state.onboarding);
  // Credit is preselected for a saved consent of exactly true; otherwise the plain bank account
  // is. One card is thus marked from the start, and the step needs no validity check. The initial
  // value counts on the first render only.
  const [accountWithCredit, setAccountWithCredit] = useState(applicant.creditConsent === true);
  useOnboardingScreenStartViewLazy(OnboardingScreens.OnboardingAccountType);

  function submit() {
    // Tracking covers applicants with an HKID and comes before the request, so a submission that
    // fails is recorded as well.
    if (idDocumentType === IdDocumentType.Hkid) {
      Tagger.track(onboardingTaggings.HK_SELECT_PRODUCT, { productType: accountWithCredit ? 'CREDIT' : 'DEBIT' });
    }
    // The second argument is true when the flow stands at the contact details. Choosing credit
    // there passes true and true, and the thunk then returns to that screen.
    return dispatch(submitAccountType(accountWithCredit, currentState === OnboardingStates.NICKNAME_EMAIL_PHONE));
  }

  return (
    <QuestionStep
      title={t('onboarding.selectProduct.title')}
      description={t('onboarding.selectProduct.description')}
      onSubmit={submit}
    >
      {PRODUCTS.map(({ hasCredit, title, gradient, benefits }) => (
        <ChoiceCard
          key={title}
          title={t(title)}
          isChosen={hasCredit === accountWithCredit}
          onChoose={() => setAccountWithCredit(hasCredit)}
          isDisabled={isLoadingApi}
        >
          <Benefits data={benefits.map(([iconName, key]) => ({ key, iconName, gradient, description: t(key) }))} />
        </ChoiceCard>
      ))}
      {accountWithCredit && (
        <Disclaimer
          isDisabled={isLoadingApi}
          onPressKeyFactStatement={() => NavigationService.navigateWithParams(Routes.CreditKeyFactStatements)}
          onPressCreditCardTerms={() => NavigationService.navigateWithParams(Routes.CreditTermsAndConditions)}
        />
      )}
    </QuestionStep>
  );
});
