/*
 * Asks for confirmation before the user drops out of the application, then returns to the
 * dashboard. Whether it is visible is held in the step context, so the top bar and the more menu
 * can open it, and this component only hides it.
 */
import '../texts';
import { use } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { BalconApplicationStepContext } from './balconContexts';

export function BalconApplicationDropOffConfirmationModal() {
  const t = useTranslation();
  const { confirmExitModalManager: popup } = use(BalconApplicationStepContext);

  function dropOff() {
    // Hidden first, because the visibility belongs to the provider and is not reset by navigating.
    popup?.hide();
    NavigationService.popTo(Routes.Dashboard);
  }

  return (
    <PopupAlert
      isVisible={popup?.isVisible ?? false}
      title={t('personalLoan.balcon.application.confirmDropOff.title')}
      description={t('personalLoan.balcon.application.confirmDropOff.description')}
      primaryButton={{ label: t('personalLoan.balcon.application.confirmDropOff.confirm'), onPress: dropOff }}
      secondaryButton={{ label: t('personalLoan.balcon.application.confirmDropOff.cancel'), onPress: popup?.hide }}
      onCancel={popup?.hide}
    />
  );
}
