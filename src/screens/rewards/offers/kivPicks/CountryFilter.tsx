/*
 * Lets the customer choose the country whose offers they see, through a pill that opens a drawer
 * of options. The choice itself belongs to the parent, which passes it in as a code and receives
 * the new one; only the drawer's visibility is kept here. Until the code matches a listed country,
 * a skeleton takes the pill's place.
 */
import '../texts';
import { StyleSheet } from 'react-native';
import { OptionsDrawer } from '#/components/drawerOptionsInput/OptionsDrawer';
import type { LocalizedCountry } from '#/core/referenceData/countries';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { CHEVRON_ICON_SIZE } from '../../hub/hubSizes';
import { SKELETON_HEIGHT } from '../categories/CategoryListLoadingSkeleton';

const LOADING_SKELETON_WIDTH = 80;

type Props = {
  countries: readonly LocalizedCountry[];
  /** A code of three letters, or "EVERYWHERE". None while the first choice is being made. */
  value: string | undefined;
  /**
   * Receives the code of the chosen entry, in the same form as the value above.
   */
  onChange: (code: string) => void;
};

export function CountryFilter({ countries, value, onChange }: Props) {
  const t = useTranslation();
  const drawer = useIsVisible();
  // The name comes from the list, so "EVERYWHERE" needs an entry of its own there. A code without
  // an entry is treated like no choice at all.
  const selected = countries.find(({ isoAlpha3Code }) => isoAlpha3Code === value);
  // Covers both a choice not yet made and a list not yet filled, as neither gives a name to show.
  if (!selected) {
    return <RectangleLoadingSkeleton width={LOADING_SKELETON_WIDTH} height={SKELETON_HEIGHT} borderRadius="circular" />;
  }

  return (
    <>
      <PressableOpacity
        aria-label={t('discover.rewards.hub.kivPicksOffers.country.label', { country: selected.name })}
        onPress={drawer.show}
        viewStyle={styles.pill}
      >
        <Text type="Label1MediumBlack">{selected.name}</Text>
        <Icon name="chevronDown" size={CHEVRON_ICON_SIZE} />
      </PressableOpacity>
      <OptionsDrawer
        title={t('discover.rewards.hub.kivPicksOffers.country.title')}
        options={countries.map(({ isoAlpha3Code: key, name }) => ({ key, title: name }))}
        selectedOption={{ key: selected.isoAlpha3Code }}
        onChange={({ key }) => {
          // Reports the choice, then closes the drawer. The pill shows the new name only when the
          // parent passes the code back.
          onChange(key);
          drawer.hide();
        }}
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.S,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey300,
    borderRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Primary.white,
  },
});
