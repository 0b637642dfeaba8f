/*
 * A drawer that explains what add-ons are and repeats which ones the customer has chosen. The
 * choice is read from the add-on provider on every render, so it follows the list on the page
 * without being passed in.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useTravelAddOns } from '../journey/TravelInsuranceAddOnProvider';
import { useAddOnNames } from './useAddOnNames';
import './texts';

export type AddOnDrawerProps = { isVisible: boolean; onDismiss: () => void };

export function AddOnDrawer({ isVisible, onDismiss }: AddOnDrawerProps) {
  const t = useTranslation();
  // The provider holds ids, which the hook turns into one text of names. An empty text is falsy
  // and selects the wording for no choice below. An id that has no matching offer adds no name, so
  // it alone also leads to that wording.
  const names = useAddOnNames(useTravelAddOns().addOns);
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('insurance.travel.addOns.drawer.title')}
      onDismiss={onDismiss}
      contentContainerStyle={styles.body}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: onDismiss }}
    >
      <Text type="BodyLightGrey700">{t('insurance.travel.addOns.drawer.description')}</Text>
      <View style={styles.selected}>
        <Text type="Label1MediumBlack">
          {names
            ? t('insurance.travel.addOns.drawer.selected', { names })
            : t('insurance.travel.addOns.drawer.noneSelected')}
        </Text>
      </View>
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: Spacings.L, gap: Spacings.M },
  selected: { padding: Spacings.M, borderRadius: Theme.borderRadius.l, backgroundColor: Colors.Supporting.selection },
});
