/*
 * Asks the two questions a home quote starts from: how the customer occupies the home and how
 * large it is. Both selects read the chosen value from the store and write a new one straight
 * back, with no local state or submit button. That is why the product page can react as soon as
 * the second answer is given.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { CheckboxOptions } from '#/components/checkbox/CheckboxOptions';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { choiceCardStyles } from '../../common/choiceCardStyles';
import { OccupancyType, SaleableFloorArea } from '../journey/homeAnswers';
import { useHomeInsuranceQuoteActions } from '../journey/useHomeInsuranceQuoteActions';
import '../homeAnswerTexts';
import '../texts';

/**
 * Draws one radio card for each occupancy type, in the order of the `OccupancyType` object. The
 * value itself completes the text key, so a new type also needs its own text.
 */
function OccupancyTypeSelect() {
  const t = useTranslation();
  // `null` until the first choice, which matches no card, so none starts out checked.
  const chosen = useTypedSelector(({ homeInsurance }) => homeInsurance.occupancyType);
  const { setOccupancyType } = useHomeInsuranceQuoteActions();
  return (
    <View role="radiogroup" aria-label={t('insurance.home.occupancy.label')} style={styles.occupancies}>
      {Object.values(OccupancyType).map((occupancyType) => (
        <Pressable
          key={occupancyType}
          role="radio"
          aria-checked={occupancyType === chosen}
          onPress={() => setOccupancyType({ occupancyType })}
          style={[choiceCardStyles.card, styles.occupancy, occupancyType === chosen && choiceCardStyles.chosen]}
        >
          <Text type={occupancyType === chosen ? 'Label1BoldBrand' : 'Label1MediumBlack'} textAlign="center">
            {t(`insurance.home.occupancy.${occupancyType}`)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Offers the floor area bands as round options of which one can be chosen. The store holds a
 * single band, so a new choice replaces the old one.
 */
function FloorAreaSelect() {
  const t = useTranslation();
  // The option list expects an array of selected entries: `SF_401_560` becomes one entry with that
  // key, and `null` becomes an empty array.
  const chosen = useTypedSelector(({ homeInsurance }) => homeInsurance.saleableFloorArea);
  const { setSaleableFloorArea } = useHomeInsuranceQuoteActions();
  return (
    <>
      <Text type="BodyLightGrey700" mt="L" mb="XS">
        {t('insurance.home.floorArea.label')}
      </Text>
      <View style={styles.bands}>
        <CheckboxOptions
          aria-label={t('insurance.home.floorArea.label')}
          circular
          options={Object.values(SaleableFloorArea).map((key) => ({
            key,
            label: t(`insurance.home.floorArea.${key}`),
          }))}
          selectedOptions={chosen ? [{ key: chosen }] : []}
          onSelect={({ key }) => setSaleableFloorArea({ saleableFloorArea: key })}
        />
      </View>
    </>
  );
}

/**
 * The occupancy label appears here as visible text and again as the radio group's `aria-label`,
 * which ties the name to the group for screen readers.
 */
export function HomeInsuranceQuoteModule() {
  const t = useTranslation();
  return (
    <Module moduleBodyStyle={styles.body}>
      <Text type="H3MediumBlack" role="heading">
        {t('insurance.home.quote.step1.title')}
      </Text>
      <Text type="BodyLightGrey700" mt="M">
        {t('insurance.home.occupancy.label')}
      </Text>
      <OccupancyTypeSelect />
      <FloorAreaSelect />
    </Module>
  );
}

/**
 * `flex: 1` gives the occupancy cards equal widths in their row, and `minHeight` lets a card grow
 * when its label wraps.
 */
const styles = StyleSheet.create({
  body: { paddingBottom: Spacings.S },
  occupancies: { flexDirection: 'row', gap: Spacings.S, marginTop: Spacings.SM },
  occupancy: {
    flex: 1,
    minHeight: 56,
    justifyContent: 'center',
    paddingVertical: Spacings.S,
    paddingHorizontal: Spacings.M,
    borderRadius: Theme.borderRadius.l,
  },
  // The options bring their own side margins.
  bands: { marginHorizontal: -Spacings.L },
});
