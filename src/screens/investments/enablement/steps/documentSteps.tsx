/*
 * Shows the legal documents of an enablement as steps with a button at the end. Education and risk
 * pages need nothing but reading, while the declaration also has a checkbox. Both go through one
 * wrapper around the versioned document screen, so the rules for the button are kept in one place.
 */
import type { ReactNode } from 'react';
import { Checkbox } from '#/components/checkbox/Checkbox';
import type { InvestmentsContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import './texts';

/**
 * The names of the sections, not their values, although the two lookups in the purchase steps hand
 * over values. Both must therefore be spelled alike for the types to fit.
 */
export type InvestmentsSectionId = keyof typeof InvestmentsContenfulSectionIds;

type DocumentProps = {
  sectionId: InvestmentsSectionId;
  ctaProps: { label: string; onPress: () => void; isLoading?: boolean };
  /**
   * Leaving this out means there is no box, which differs from a box that is not ticked.
   */
  checkboxProps?: { onChange: (checked: boolean) => void; checked: boolean; contentComponent: ReactNode };
};

/** Its button waits until the customer has read to the end and, where there is a box, has ticked it. */
export function InvestmentsVersionedDocumentWithProgress({ sectionId, ctaProps, checkboxProps }: DocumentProps) {
  // The key changes with the section, so React mounts a fresh screen for the next document and no
  // state of the previous one is kept. The button is disabled just when a box exists and is not
  // ticked: without checkboxProps the condition is false, and with checked false it is true.
  return (
    <VersionedDocumentScreen
      key={sectionId}
      versionedDocumentType={VersionedDocumentTypes.Investments}
      documentId={sectionId}
      hasTopBar={false}
      hasProgressButton
      progressButtonLabel={ctaProps.label}
      isProgressButtonLoading={ctaProps.isLoading}
      isProgressButtonDisabled={checkboxProps !== undefined && !checkboxProps.checked}
      elementBeforeProgressButton={checkboxProps && <Checkbox {...checkboxProps} />}
      onNextPress={ctaProps.onPress}
    />
  );
}

/**
 * Shared by both kinds of page, so the button reads the same throughout.
 */
const CTA_LABEL = 'investments.cryptoDerivativesEnablement.educationRiskDisclosure.ctaFooter.label';

type StepProps = { onPressNext: () => void; sectionId: InvestmentsSectionId; isLoading?: boolean };

export function EducationRiskDisclosure({ onPressNext, sectionId, isLoading }: StepProps) {
  const t = useTranslation();
  return (
    <InvestmentsVersionedDocumentWithProgress
      sectionId={sectionId}
      ctaProps={{ label: t(CTA_LABEL), onPress: onPressNext, isLoading }}
    />
  );
}

type AcknowledgementProps = StepProps & { hasAcknowledged: boolean; setHasAcknowledged: (checked: boolean) => void };

/**
 * The tick is held by the caller, not here, so it can outlast this page when the customer steps
 * away and returns.
 */
export function Acknowledgement({
  onPressNext,
  sectionId,
  isLoading,
  hasAcknowledged,
  setHasAcknowledged,
}: AcknowledgementProps) {
  const t = useTranslation();
  return (
    <InvestmentsVersionedDocumentWithProgress
      sectionId={sectionId}
      ctaProps={{ label: t(CTA_LABEL), onPress: onPressNext, isLoading }}
      checkboxProps={{
        checked: hasAcknowledged,
        onChange: setHasAcknowledged,
        contentComponent: (
          <Text type="Label2LightBlack">
            {t('investments.cryptoDerivativesEnablement.acknowledgement.description')}
          </Text>
        ),
      }}
    />
  );
}
