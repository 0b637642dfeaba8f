/*
 * Draws a card with one counter row for each group of travellers and, when there is an error, a
 * banner that sticks out from under the card. Texts, counts and handlers come from the parent, and
 * presses go straight back to it.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Counter, type CounterProps } from './Counter';
import { TravelerErrorInfoBanner, type TravelersError } from './TravelerErrorInfoBanner';

type TravelersCounter = { title: string; subtitle: string; counter: CounterProps };

export type NumberOfTravelersModuleProps = {
  title: string;
  subtitle: string;
  travelersCounters: readonly TravelersCounter[];
  error?: TravelersError;
};

/**
 * The title also serves as the group name that screen readers get with the plus and minus buttons.
 */
function NumberOfTravelersItem({ title, subtitle, counter }: TravelersCounter) {
  return (
    <View style={styles.item}>
      <View style={styles.names}>
        <Text type="Label1MediumBlack">{title}</Text>
        <Text type="Label2LightBlack">{subtitle}</Text>
      </View>
      <Counter {...counter} group={title} />
    </View>
  );
}

/**
 * Rows are keyed by title, so no two counters may share one.
 */
export function NumberOfTravelersModule({ title, subtitle, travelersCounters, error }: NumberOfTravelersModuleProps) {
  return (
    <View style={styles.bottomUp}>
      {error && <TravelerErrorInfoBanner {...error} />}
      <Module headerTitle={title} moduleBodyStyle={styles.body}>
        <Text type="BodyLightGrey700">{subtitle}</Text>
        {travelersCounters.map((row) => (
          <NumberOfTravelersItem key={row.title} {...row} />
        ))}
      </Module>
    </View>
  );
}

/**
 * column-reverse shows the banner below the card although it comes first in the tree. Coming first
 * it is also painted first, so the card covers the part that the banner's negative margin pulls
 * up. In a plain column with the two swapped, the banner would lie over the card.
 */
const styles = StyleSheet.create({
  bottomUp: { flexDirection: 'column-reverse' },
  body: { padding: Spacings.M, gap: Spacings.M },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Primary.brand,
    borderRadius: Spacings.M,
    backgroundColor: Colors.Primary.white,
  },
  names: { flex: 1 },
});
