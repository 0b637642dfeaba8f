/*
 * Draws a card's heading as a pressable row, with a chevron to show that it leads somewhere.
 */
import { StyleSheet } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import { CARD_PADDING_HORIZONTAL } from './CardsCarousel';

const CARD_TITLE_ICON_SIZE = 16;

export function CardTitle({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <PressableOpacity onPress={onPress} viewStyle={styles.row}>
      <Text type="H4MediumBlack" numberOfLines={1}>
        {label}
      </Text>
      <Icon name="chevronForward" size={CARD_TITLE_ICON_SIZE} />
    </PressableOpacity>
  );
}

/**
 * The top padding counts within the fixed height, since React Native sizes boxes with their
 * padding included. It therefore lowers the text a little without enlarging the touch target.
 */
const styles = StyleSheet.create({
  row: {
    height: MIN_TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingTop: Spacings.XS,
    paddingHorizontal: CARD_PADDING_HORIZONTAL,
  },
});
