import './texts';
import { useState } from 'react';
import { CreditApplicationContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import { useDocumentVersions } from '#/components/legalDocument/useDocumentVersions';
import { AppError } from '#/core/errors/AppError';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { OnboardingAppErrorCodes } from '#/domain/onboarding/OnboardingErrors';
import { rereadIfOutdated } from '#/domain/onboarding/rereadIfOutdated';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { ConsentItem } from './ConsentItem';
import { setPiplVersion } from './consentActions';
import { useNavigateToDocument } from './useNavigateToDocument';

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
    await dispatch(setPiplVersion(version)).catch((error) =>
      rereadIfOutdated(error, () => {
        // They were given to the text before.
        setGiven({});
        return refetch();
      }),
    );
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
