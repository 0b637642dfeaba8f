/*
 * Confirms a finished action with the given label and then leaves the screen.
 */
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';

export function SuccessModal({ modal, label }: { modal: Visibility; label: string }) {
  const t = useTranslation();

  // The button, closing and going back all end here, so none of them skips the refetch of
  // activities and balances. Leaving does not wait for its result.
  function leave() {
    modal.hide();
    refetchActivitiesAndBalances();
    NavigationService.goBack();
  }

  return (
    <SuccessMenuModal
      isVisible={modal.isVisible}
      menuTitle={label}
      primaryButton={{ label: t('common.cta.done'), onPress: leave }}
      onClose={leave}
      onBackButtonPress={leave}
    />
  );
}
