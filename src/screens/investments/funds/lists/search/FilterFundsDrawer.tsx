/*
 * Lets the user edit the asset class and currency filters in a drawer. Each change goes into the
 * edited copy held by the state that the parent passes in, and reaches the results only through
 * the apply button. The currency opens a second drawer, rendered beside the first rather than
 * inside it.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { OptionsDrawer } from '#/components/drawerOptionsInput/OptionsDrawer';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { PlaceholderButton } from '../../../explore/searchDrawer/PlaceholderButton';
import { useAssetClassOptions, useFundCurrencyOptions } from '../filters';
import { FilterButtonOptions } from './FilterButtonOptions';
import type { useFundsFiltersState } from './useFundsFiltersState';
import { useSelection } from './useSelection';

type Props = { isVisible: boolean; onClose: () => void; state: ReturnType<typeof useFundsFiltersState> };

export function FilterFundsDrawer({ isVisible, onClose, state }: Props) {
  const t = useTranslation();
  // Reset clears only the edited copy and leaves the drawer open, so the results stay as they are
  // until apply is pressed.
  const { edited, edit, discard, apply, reset } = state;
  const currency = useSelection(useFundCurrencyOptions(), {
    value: edited.currency,
    // Closing the currency drawer is left to useSelection, which does so after this call.
    onChange: (value) => edit({ currency: value }),
  });

  // The asset class options come from a hook called within this markup, so that part must not be
  // rendered conditionally.
  return (
    <>
      <ScrollViewDrawer
        isVisible={isVisible}
        title={t('mutualFunds.filter.title')}
        onDismiss={() => {
          // The state outlives the drawer, so without this step abandoned edits would still be
          // there at the next opening.
          discard();
          onClose();
        }}
        primaryBtn={{
          label: t('mutualFunds.filter.apply'),
          onPress() {
            apply();
            onClose();
          },
        }}
        secondaryBtn={{ label: t('mutualFunds.filter.reset'), onPress: reset }}
      >
        <Text type="Label1BoldBlack" mx="L" mb="S">
          {t('mutualFunds.filter.assetClass.title')}
        </Text>
        <FilterButtonOptions
          wrap
          options={useAssetClassOptions()}
          value={edited.assetClass}
          onChange={(assetClass) => edit({ assetClass })}
        />
        <View style={styles.field}>
          <Text type="Label1BoldBlack" mb="S">
            {t('mutualFunds.filter.currency.title')}
          </Text>
          <PlaceholderButton placeholder={currency.valueLabel} icon="chevronDown" onPress={currency.drawer.show} />
        </View>
      </ScrollViewDrawer>
      <OptionsDrawer
        title={t('mutualFunds.filter.currency.title')}
        options={currency.drawerOptions}
        selectedOption={currency.selectedOption}
        isVisible={currency.drawer.isVisible}
        onDismiss={currency.drawer.hide}
        onChange={currency.onChange}
      />
    </>
  );
}

const styles = StyleSheet.create({ field: { marginTop: Spacings.L, paddingHorizontal: Spacings.L } });
