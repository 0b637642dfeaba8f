/*
 * Lists the saved people as rows to tick and keeps no selection of its own: a row is ticked when
 * findOnTrip matches its person with someone in the trip's travellers. A press on an unticked row
 * adds the person through addTraveler, and a press on a ticked one hands the matched traveller to
 * onRemove. Dismissing the drawer and pressing done come to the same thing, as there is nothing
 * left to save.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDateRange } from '../journey/DateRangeSelectProvider';
import { useTravelers } from '../journey/NumberOfTravelersProvider';
import { useTravelDuration } from '../journey/TravelDurationTypeProvider';
import { formatIdNumber, placeTraveler } from '../travelers/Traveler';
import { getAgeGroupDisplayName } from '../travelers/TravelerAgeGroup';
import { isTravelerTooOld } from '../travelers/travelerRules';
import { type Companion, findOnTrip, toTraveler } from './Companion';
import { AddNewCompanionButton, TravelCompanionListItem } from './companionRows';
import '../travelers/texts';

type Props = {
  isVisible: boolean;
  companions: readonly Companion[];
  /** Missing while the trip has no place left. */
  onAddNew?: () => void;
  onEdit: (companion: Companion) => void;
  /**
   * Takes the id of the traveller on the trip, not that of the saved person.
   */
  onRemove: (travelerId: string) => void;
  onDismiss: () => void;
};

/** A tick puts a saved person on the trip at once. */
export function TravelerCompanionSelectDrawer({ isVisible, companions, onAddNew, onEdit, onRemove, onDismiss }: Props) {
  const t = useTranslation();
  const { travelerDetails, addTraveler } = useTravelers();
  const { firstDay } = useDateRange();
  const { isAnnualTravel } = useTravelDuration();

  function drawRow(companion: Companion) {
    const traveler = toTraveler(companion);
    const onTrip = findOnTrip(companion, travelerDetails);
    // The age limit is checked for annual cover only, by the first day of cover, so on a single
    // trip no row shows the too-old text.
    const isTooOld = isAnnualTravel && isTravelerTooOld(traveler, firstDay);
    // A trial placing whose result isn't stored. includes compares by reference, so the answer is
    // yes only if this very object is in the list that comes back. The row is disabled for people
    // not on the trip alone, so a ticked person can still be unticked when the trip is full.
    const hasPlace = placeTraveler(travelerDetails, traveler).includes(traveler);
    const ageGroup = getAgeGroupDisplayName({ t, ageGroup: companion.ageGroup });
    return (
      <TravelCompanionListItem
        key={companion.id}
        id={companion.id}
        name={companion.name}
        subtitle={
          isTooOld
            ? t('insurance.travel.travelerListItem.tooOld')
            : `${ageGroup} · ${formatIdNumber(companion.personalId)}`
        }
        isSelected={onTrip !== undefined}
        disabled={!onTrip && (isTooOld || !hasPlace)}
        onEdit={() => onEdit(companion)}
        onSelect={() => (onTrip ? onRemove(onTrip.id) : addTraveler(toTraveler(companion)))}
      />
    );
  }

  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('insurance.travel.travelerCompanionSelectDrawer.title')}
      onDismiss={onDismiss}
      contentContainerStyle={styles.body}
      primaryBtn={{ label: t('common.cta.done'), onPress: onDismiss }}
    >
      {onAddNew && <AddNewCompanionButton onPress={onAddNew} />}
      {companions.map(drawRow)}
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Spacings.L } });
