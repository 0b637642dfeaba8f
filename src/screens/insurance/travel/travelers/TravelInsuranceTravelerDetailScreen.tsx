import { useState } from 'react';
import { View } from 'react-native';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { type Companion, findOnTrip, toTraveler } from '../companions/Companion';
import { DeleteTravelerCompanionAlert } from '../companions/DeleteTravelerCompanionAlert';
import { TravelerCompanionSelectDrawer } from '../companions/TravelerCompanionSelectDrawer';
import { useCompanions, useDeleteCompanion } from '../companions/useCompanions';
import { useTravelersError } from '../counters/useTravelersError';
import { useTravelers } from '../journey/NumberOfTravelersProvider';
import { TravelStepPage } from '../steps/TravelStepPage';
import { TravelerDetailsDrawer } from './form/TravelerDetailsDrawer';
import { RemoveTravelerAlert, useTravelerRemoval } from './RemoveTravelerAlert';
import { findFreePlace, type Traveler } from './Traveler';
import { TravelerDetailsSection } from './TravelerDetailsSection';
import { useGetTravelersList } from './useGetTravelersList';
import { useSubmitTraveler } from './useSubmitTraveler';
import './texts';

/** Whom the details drawer is about. It outlasts the drawer, whose content stays while it slides away. */
type DrawerItem = { title: string; traveler: Traveler; isEditingCompanion: boolean };

export function TravelInsuranceTravelerDetailScreen() {
  const t = useTranslation();
  const { travelerDetails } = useTravelers();
  const travelerList = useGetTravelersList(travelerDetails);
  const error = useTravelersError();
  const removal = useTravelerRemoval();
  const companions = useCompanions();
  const deleteCompanion = useDeleteCompanion();
  const deletionAlert = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [openDrawer, setOpenDrawer] = useState<'companions' | 'details'>();
  const [item, setItem] = useState<DrawerItem>({ title: '', traveler: { id: '' }, isEditingCompanion: false });
  const submitTraveler = useSubmitTraveler(companions, item.isEditingCompanion);

  function showDetails(title: string, traveler: Traveler, isEditingCompanion = false) {
    setItem({ title, traveler, isEditingCompanion });
    setOpenDrawer('details');
  }

  const detailsTitle = t('insurance.travel.travelerDetailInput.title');
  const addNewTraveler = () => {
    const place = findFreePlace(travelerDetails);
    if (place) showDetails(t('insurance.travelerDetailsList.addTraveler'), place);
  };
  const onPressAddTraveler = () => (companions.length > 0 ? setOpenDrawer('companions') : addNewTraveler());
  const editTraveler = (id: string) =>
    showDetails(detailsTitle, travelerDetails.find((traveler) => traveler.id === id) ?? { id });
  const editCompanion = (companion: Companion) =>
    showDetails(detailsTitle, toTraveler(companion, findOnTrip(companion, travelerDetails)?.id), true);
  const leaveDetails = () => setOpenDrawer(item.isEditingCompanion ? 'companions' : undefined);

  const deleteEditedCompanion = () =>
    deleteCompanion(item.traveler.companionId ?? '')
      .then(leaveDetails, () => openErrorAlert({ description: t('insurance.travel.travelerDetailInput.deleteFailed') }))
      .finally(deletionAlert.hide);

  function getSecondaryButton(): ButtonRecord | undefined {
    if (item.isEditingCompanion) {
      const label = t('insurance.travel.travelerDetailInput.deleteCompanion');
      return { label, type: 'tertiary', onPress: deletionAlert.show };
    }
    if (companions.length === 0 || item.traveler.fullName) return undefined;
    const label = t('insurance.travel.travelerDetailInput.pickCompanion');
    return { label, type: 'tertiary', onPress: () => setOpenDrawer('companions') };
  }

  return (
    <TravelStepPage step="TravelInsuranceTravelerDetailScreen">
      <PageHeading
        title={t('insurance.travelerDetailsList.title')}
        description={t('insurance.travelerDetailsList.description')}
      />
      {error?.variant === 'error' && (
        <Text type="Label1MediumNegative" role="alert">
          {error.errorMessage}
        </Text>
      )}
      <View>
        <TravelerDetailsSection
          travelerList={travelerList}
          onPressAddTraveler={onPressAddTraveler}
          onEdit={editTraveler}
          onRemove={removal.remove}
        />
        <TravelerCompanionSelectDrawer
          isVisible={openDrawer === 'companions'}
          companions={companions}
          onAddNew={findFreePlace(travelerDetails) && addNewTraveler}
          onEdit={editCompanion}
          onRemove={removal.remove}
          onDismiss={() => setOpenDrawer(undefined)}
        />
        <TravelerDetailsDrawer
          {...item}
          isVisible={openDrawer === 'details'}
          onSubmit={(traveler, shouldSave) => submitTraveler(traveler, shouldSave).then(leaveDetails)}
          onDismiss={leaveDetails}
          secondaryBtn={getSecondaryButton()}
        />
        <DeleteTravelerCompanionAlert
          isVisible={deletionAlert.isVisible}
          onPressRemove={deleteEditedCompanion}
          onPressGoBack={deletionAlert.hide}
        />
        <RemoveTravelerAlert {...removal.alertProps} />
        {errorAlert}
      </View>
    </TravelStepPage>
  );
}
