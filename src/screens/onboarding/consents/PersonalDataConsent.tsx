import './texts';
import { AppError } from '#/core/errors/AppError';
import { Button } from '#/designKit/button/Button';
import { ConsentItem } from './ConsentItem';
import { CreditApplicationContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import { OnboardingAppErrorCodes } from '../OnboardingErrors';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { setPiplVersion } from './consentActions';
import { useDocumentVersions } from '#/components/legalDocument/useDocumentVersions';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { useNavigateToDocument } from '#/screens/credit/legal/useNavigateToDocument';
import { useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { useTypedDispatch } from '#/core/state/hooks';


const CONSENTS = ['sensitive', 'crossBorder', 'providers'] as const;

export function PersonalDataConsent() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useIsStepBusy();
  const navigateToDocument = useNavigateToDocument();
  const { versions, refetch } = useDocumentVersions([VersionedDocumentTypes.Pics]);
  const [given, setGiven] = useState<Record<string, boolean>>({});

  async function agree() {
    const version = versions[0] ?? (await refetch())[0];
    if (!version) throw new AppError(OnboardingAppErrorCodes.generic, { debugMessage: 'No consent version' });
    await dispatch(setPiplVersion(version));
  }

  return (
    <UserInputTemplate
      title={t('onboarding.personalDataConsent.title')}
      description={t('onboarding.personalDataConsent.description')}
      primaryBtn={{
        label: t('onboarding.personalDataConsent.cta'),
        isDisabled: !CONSENTS.every((consent) => given[consent]),
        isLoading: isBusy,
        onPress: agree,
      }}
    >
      {CONSENTS.map((consent) => (
        <ConsentItem
          key={consent}
          title={t(`onboarding.personalDataConsent.${consent}`)}
          checked={given[consent] === true}
          onCheckboxChange={(isGiven) => setGiven({ ...given, [consent]: isGiven })}
        />
      ))}
      <Button
        type="tertiary"
        label={t('onboarding.personalDataConsent.read')}
        onPress={() => navigateToDocument(CreditApplicationContenfulSectionIds.Pics)}
      />
    </UserInputTemplate>
  );
}
