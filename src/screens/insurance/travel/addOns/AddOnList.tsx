/*
 * Lists the add-ons on offer and lets the customer switch each on or off. Offers, selection and
 * loading state come from the add-on provider, so a tap goes to toggleAddOn and comes back as a
 * new addOns list.
 */
import { StyleSheet, View } from 'react-native';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Spacings } from '#/designKit/theme/Spacings';
import { useTravelAddOns } from '../journey/TravelInsuranceAddOnProvider';
import { AddOnListItem, AddOnListItemSkeleton } from './AddOnListItem';

export function AddOnList() {
  const { offers, addOns, toggleAddOn, isLoading, hasError, refetch } = useTravelAddOns();
  // An error replaces the whole list, including offers that were loaded before.
  if (hasError) return <ErrorBlock onRetryPress={refetch} />;

  return (
    <View style={styles.list}>
      {isLoading && [1, 2, 3].map((place) => <AddOnListItemSkeleton key={place} />)}
      {offers.map((offer) => (
        <AddOnListItem
          key={offer.addOnId}
          offer={offer}
          isSelected={addOns.includes(offer.addOnId)}
          onToggle={() => toggleAddOn(offer.addOnId)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: Spacings.M } });
