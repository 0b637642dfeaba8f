import { useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useTravelers } from '../journey/NumberOfTravelersProvider';
import './texts';

type Props = { isVisible: boolean; onPressRemove: () => void; onPressGoBack: () => void };

export function RemoveTravelerAlert({ isVisible, onPressRemove, onPressGoBack }: Props) {
  const t = useTranslation();
  return (
    <PopupAlert
      isVisible={isVisible}
      title={t('insurance.removeTraveler.alert.title')}
      description={t('insurance.removeTraveler.alert.description')}
      primaryButton={{ label: t('insurance.removeTraveler.alert.primaryButton'), onPress: onPressRemove }}
      secondaryButton={{ label: t('insurance.removeTraveler.alert.secondaryButton'), onPress: onPressGoBack }}
      onCancel={onPressGoBack}
    />
  );
}

/** Somebody who is only counted goes at once; a named traveller after the alert. */
export function useTravelerRemoval() {
  const { travelerDetails, removeTraveler } = useTravelers();
  const [leaverId, setLeaverId] = useState<string>();

  const remove = (id: string) =>
    travelerDetails.some((traveler) => traveler.id === id && traveler.fullName) ? setLeaverId(id) : removeTraveler(id);

  const alertProps: Props = {
    isVisible: leaverId !== undefined,
    onPressGoBack: () => setLeaverId(undefined),
    onPressRemove() {
      if (leaverId) removeTraveler(leaverId);
      setLeaverId(undefined);
    },
  };
  return { remove, alertProps };
}
