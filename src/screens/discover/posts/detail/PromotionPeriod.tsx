/*
 * Shows a finished date text beside an icon, and nothing at all when the text is missing or empty.
 */
import { View } from 'react-native';
import { getCommonDiscoverStyles } from '#/components/campaignPage/discoverStyles';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { useDimensions } from '#/designKit/theme/useDimensions';

export function PromotionPeriod({ dateString }: { dateString?: string }) {
  // Hooks have to run in the same order on each render, so the dimensions are read before the
  // early return.
  const styles = getCommonDiscoverStyles(useDimensions().selectOnScreenHeightSize);
  if (!dateString) return null;
  return (
    <View style={styles.dateContainer}>
      <Icon name="date" size={16} color={Colors.Supporting.grey700} />
      <Text type="Label2LightGrey700">{dateString}</Text>
    </View>
  );
}
