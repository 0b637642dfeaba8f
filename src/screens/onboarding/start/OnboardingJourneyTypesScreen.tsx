/*
 * Offers the products open to the chosen document and turns the choice into a journey. Debit and
 * credit go straight to the terms, while a loan needs an estimate in state first and otherwise
 * opens the calculator. The document type comes from the route, and without a Hong Kong card the
 * loan is not listed.
 */
import './texts';
import { Tagger } from '#/core/analytics/Tagger';
import { IdDocumentType as Document, OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';
import { IdDocumentType } from './IdDocumentType';
import { openTerms } from './navigateToJourneyTypesScreen';
import { StartPage } from './StartPage';

/**
 * Each name is also part of an image name and of text keys: Credit gives
 * onboardingJourneyTypeCredit and onboarding.journeyType.Credit.title. Renaming one means renaming
 * those as well.
 */
const PRODUCTS = ['Debit', 'Credit', 'Loan'] as const;

export function OnboardingJourneyTypesScreen({ route }: ScreenProps<'OnboardingJourneyTypesScreen'>) {
  const t = useTranslation();
  const { idDocumentType } = route.params;
  const hasEstimate = useTypedSelector(({ app }) => app.loanOnboardingEstimatedCalculatorValues !== null);
  const isHkid = idDocumentType === Document.Hkid;

  // Debit passes false with the Default journey, Credit passes true with Default, and Loan with an
  // estimate passes true with the Loan journey. Only holders of a Hong Kong card are tracked, with
  // the name in capitals such as CREDIT.
  function choose(product: (typeof PRODUCTS)[number]) {
    if (isHkid) Tagger.track(onboardingTaggings.HK_SELECT_PRODUCT, { productType: product.toUpperCase() });
    if (product !== 'Loan') openTerms(idDocumentType, product === 'Credit', OnboardingJourneyType.Default);
    else if (hasEstimate) openTerms(idDocumentType, true, OnboardingJourneyType.Loan);
    else NavigationService.push(Routes.OnboardingLoanEstimationCalculatorScreen);
  }

  return (
    <StartPage>
      <UserInputTemplate title={t('onboarding.journeyType.title')}>
        {PRODUCTS.filter((product) => isHkid || product !== 'Loan').map((product) => (
          <IdDocumentType
            key={product}
            imageSize={80}
            imageType={`onboardingJourneyType${product}`}
            title={t(`onboarding.journeyType.${product}.title`)}
            description={t(`onboarding.journeyType.${product}.description`)}
            onPress={() => choose(product)}
          />
        ))}
      </UserInputTemplate>
    </StartPage>
  );
}
