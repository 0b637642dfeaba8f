import '../texts';
import { useState } from 'react';
import { PageNote } from '#/components/groundPage/PageNote';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import { notifyCustomerPersonalDetailsAccessed } from './detailsActions';
import { ProfileCards } from './ProfileCards';
import { useRecentPhoneNumberChange } from './phoneNumberNotice';
import type { PersonalDetails } from './WithPersonalDetails';
import { WithPersonalDetails } from './WithPersonalDetails';

export function PersonalDetailsScreen({ route }: ScreenProps<'PersonalDetailsScreen'>) {
  const dispatch = useTypedDispatch();
  const isModal = route.params?.navAnimation === NavigationAnimation.FromBottom;
  useEffectOnce(() => dispatch(notifyCustomerPersonalDetailsAccessed()));

  return (
    <WithPersonalDetails>
      {(customer) => <PersonalDetailsScreenComponent customer={customer} isModal={isModal} />}
    </WithPersonalDetails>
  );
}

function PersonalDetailsScreenComponent({ customer, isModal }: { customer: PersonalDetails; isModal: boolean }) {
  const t = useTranslation();
  const updatedTime = useRecentPhoneNumberChange();
  const [isAcknowledged, setIsAcknowledged] = useState(false);

  return (
    <SettingsPage
      title={t('settings.personalDetails.title')}
      leftComponent={isModal ? CloseButtonProps : BackButtonProps}
    >
      {updatedTime && !isAcknowledged && (
        <PageNote
          isVisible
          title={t('settings.confirmPersonalDetailsConfirmation.phoneUpdatedToolbox.title', { updatedTime })}
          description={t('settings.confirmPersonalDetailsConfirmation.phoneUpdatedToolbox.description')}
          primaryBtn={{ label: t('settings.personalDetails.phoneNotice.mine'), onPress: () => setIsAcknowledged(true) }}
          secondaryBtn={{
            label: t('settings.personalDetails.phoneNotice.notMine'),
            onPress: () => NavigationService.navigateWithParams(Routes.ContactUs),
          }}
        />
      )}
      <ProfileCards customer={customer} />
    </SettingsPage>
  );
}
