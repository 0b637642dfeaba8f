/*
 * Shows a label in a rounded pill, followed by an info button if the drawer has a title.
 * Explanation makes that decision, so with a blank title the label stands alone.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { Explanation } from './Explanation';

type Props = { label: string; drawerTitle: string; drawerDescription: string };

export function ZephyrPill({ label, drawerTitle, drawerDescription }: Props) {
  return (
    <View style={styles.pill}>
      <Text type="Label2MediumBlack" numberOfLines={1} adjustsFontSizeToFit>
        {label}
      </Text>
      <Explanation title={drawerTitle} description={drawerDescription} />
    </View>
  );
}

/**
 * There is no top margin, as the padding of the button's content above already leaves the gap.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: Spacings.SM,
    marginBottom: Spacings.SM,
    paddingVertical: Spacings.XXS,
    paddingHorizontal: Spacings.S,
    borderRadius: Theme.borderRadius.ml,
    backgroundColor: Colors.Supporting.selection,
  },
});
