/*
 * Asks which identity document the applicant holds and sends each answer on its way. The Hong Kong
 * and mainland cards lead to the choice of product together with the journey type already in
 * state, while the third card leads to the page for people who cannot apply yet. Whether the
 * mainland card appears depends on a selector and on that journey type.
 */
import './texts';
import { IdDocumentType as Document, OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { isMcvEnabledSelector } from '../selectors';
import { IdDocumentType } from './IdDocumentType';
import { navigateToJourneyTypesScreen } from './navigateToJourneyTypesScreen';
import { StartPage } from './StartPage';

export function OnboardingIdDocumentTypesScreen() {
  const t = useTranslation();
  const journeyType = useTypedSelector(({ onboarding }) => onboarding.journeyType);
  // The selector hook has to stay on the left of the condition, because on the right it would be
  // called in some renders and not in others, which breaks the rules of hooks. With the selector
  // true, a Default journey shows the mainland card and a Loan journey hides it.
  const offersMainland = useTypedSelector(isMcvEnabledSelector) && journeyType !== OnboardingJourneyType.Loan;

  return (
    <StartPage>
      <UserInputTemplate title={t('onboarding.idDocument.title')} description={t('onboarding.idDocument.description')}>
        <IdDocumentType
          imageType="idDocumentHk"
          title={t('onboarding.idDocument.HKID.title')}
          description={t('onboarding.idDocument.HKID.description')}
          onPress={() => navigateToJourneyTypesScreen(Document.Hkid, journeyType)}
        />
        {offersMainland && (
          <IdDocumentType
            imageType="idDocumentChina"
            title={t('onboarding.idDocument.CNID.title')}
            description={t('onboarding.idDocument.CNID.description')}
            onPress={() => navigateToJourneyTypesScreen(Document.Cnid, journeyType)}
          />
        )}
        <IdDocumentType
          imageType="idDocumentOther"
          title={t('onboarding.idDocument.other.title')}
          description={t('onboarding.idDocument.other.description')}
          onPress={() => NavigationService.navigateWithParams(Routes.AppUnavailable)}
        />
      </UserInputTemplate>
    </StartPage>
  );
}
