import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Spacings } from '#/designKit/theme/Spacings';
import { MAX_TRAVELERS } from './Traveler';
import { type TravelerActions, TravelerDetailsListItem } from './TravelerDetailsListItem';
import type { TravelerListItem } from './useGetTravelersList';
import './texts';

type Props = TravelerActions & { travelerList: readonly TravelerListItem[]; onPressAddTraveler: () => void };

export function TravelerDetailsSection({ travelerList, onPressAddTraveler, ...actions }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.list}>
      {travelerList.map((item) => (
        <TravelerDetailsListItem key={item.id} {...item} {...actions} />
      ))}
      {travelerList.length < MAX_TRAVELERS && (
        <View style={styles.add}>
          <Button
            type="secondary"
            size="SM"
            label={t('insurance.travelerDetailsList.addTraveler')}
            onPress={onPressAddTraveler}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: Spacings.SM }, add: { alignSelf: 'center', marginTop: Spacings.XS } });
