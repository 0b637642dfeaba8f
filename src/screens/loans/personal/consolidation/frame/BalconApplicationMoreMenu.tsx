/*
 * Shows the more menu of the application and the cancellation dialog that can follow from it. The
 * menu's visibility and the exit popup come from the step context, while the dialog's visibility
 * is local. Finishing later only opens the exit popup, which does the leaving itself.
 */
import '../texts';
import '../../application/texts';
import { use } from 'react';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { PersonalLoanApplicationCancellationModal } from '../../application/PersonalLoanApplicationCancellationModal';
import { usePersonalLoanMenuItems } from '../../common/usePersonalLoanMenuItems';
import { BalconApplicationDataContext, BalconApplicationStepContext } from './balconContexts';

export function BalconApplicationMoreMenu() {
  const t = useTranslation();
  // The id gates both the cancel item and its dialog: until an application exists there is nothing
  // to cancel. It can appear midway, once a step has stored it in the context.
  const { applicationId } = use(BalconApplicationDataContext);
  const { moreMenuModalManager: menu, confirmExitModalManager: exit } = use(BalconApplicationStepContext);
  const cancellation = useIsVisible();
  const runInFront = useRunInFront();
  const general = usePersonalLoanMenuItems();
  // Covers use outside the provider. It stands after the hooks, because they must run in the same
  // order on each render.
  if (!menu || !exit) return null;

  const finishLater = { name: t('personalLoan.balcon.application.moreMenu.finishLater'), onPress: exit.show };
  const cancel = {
    name: t('personalLoan.balcon.applicationDetails.moreMenu.cancelApplication'),
    onPress: cancellation.show,
  };

  return (
    <>
      <MoreMenuModal
        isVisible={menu.isVisible}
        onClose={menu.hide}
        menuItems={[finishLater, ...(applicationId ? [cancel] : []), ...general]}
      />
      {applicationId ? (
        <PersonalLoanApplicationCancellationModal
          applicationId={applicationId}
          isVisible={cancellation.isVisible}
          onDismiss={cancellation.hide}
          onCancelled={() => runInFront(() => NavigationService.popTo(Routes.Dashboard))}
        />
      ) : null}
    </>
  );
}
