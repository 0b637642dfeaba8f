/*
 * Asks for confirmation before a saved companion is deleted, and shows a loading state while that
 * runs. The parent does the deleting and decides when the alert goes away.
 */
import { useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import '../travelers/texts';

type Props = { isVisible: boolean; onPressRemove: () => Promise<void>; onPressGoBack: () => void };

export function DeleteTravelerCompanionAlert({ isVisible, onPressRemove, onPressGoBack }: Props) {
  const t = useTranslation();
  const [isLoading, setIsLoading] = useState(false);
  // Loading ends on success and on failure alike, so the customer can try again after an error. A
  // rejection still reaches whoever awaits the returned promise, as finally does not swallow it.
  const remove = () => {
    setIsLoading(true);
    return onPressRemove().finally(() => setIsLoading(false));
  };

  return (
    <PopupAlert
      isVisible={isVisible}
      isLoading={isLoading}
      title={t('insurance.travel.deleteTravelerCompanionAlert.title')}
      description={t('insurance.travel.deleteTravelerCompanionAlert.description')}
      primaryButton={{ label: t('insurance.travel.deleteTravelerCompanionAlert.primaryButton'), onPress: remove }}
      secondaryButton={{
        label: t('insurance.travel.deleteTravelerCompanionAlert.secondaryButton'),
        onPress: onPressGoBack,
      }}
      onCancel={onPressGoBack}
    />
  );
}
