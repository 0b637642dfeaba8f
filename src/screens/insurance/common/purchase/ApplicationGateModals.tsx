/*
 * Turns the state of an application gate into one of two alerts: a service notice, or a refusal
 * with its reason. The gate decides what stands in the way; this component only shows it and
 * reports back through dismiss.
 */
import '../texts';
import { InsuranceIneligibility } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { getRefusalText } from './refusalTexts';
import type { ApplicationGate } from './useApplicationGate';

export function ApplicationGateModals({ gate: { obstacle, notice, dismiss } }: { gate: ApplicationGate }) {
  const t = useTranslation();
  // Undefined also when an applicant is refused without a reason; the alert then uses the
  // "unchecked" text.
  const reason = obstacle?.kind === 'cannotApply' ? obstacle.reason : undefined;
  const close = { label: t('common.cta.gotIt'), onPress: dismiss };

  // Dismisses first, so the alert does not stay open above the occupation page.
  function editOccupation() {
    dismiss();
    NavigationService.navigateWithParams(Routes.EditOccupation);
  }

  // Only a refusal over occupation offers something to correct; any other gets a single closing
  // button.
  const buttons =
    reason === InsuranceIneligibility.Occupation
      ? {
          primaryButton: { label: t('insurance.cannotApply.editOccupation'), onPress: editOccupation },
          secondaryButton: { label: t('common.notNow'), onPress: dismiss },
        }
      : { primaryButton: close };

  // Both alerts stay mounted and differ in visibility. A notice obstacle shows nothing until its
  // notice is there, and the empty strings merely fill the required props until then.
  return (
    <>
      <PopupAlert
        isVisible={obstacle?.kind === 'notice' && notice !== undefined}
        title={notice?.title ?? ''}
        description={notice?.content ?? ''}
        primaryButton={close}
        onCancel={dismiss}
      />
      <PopupAlert
        isVisible={obstacle?.kind === 'cannotApply'}
        title={t('insurance.cannotApply.title')}
        description={t(reason ? getRefusalText(reason) : 'insurance.cannotApply.unchecked')}
        onCancel={dismiss}
        {...buttons}
      />
    </>
  );
}
