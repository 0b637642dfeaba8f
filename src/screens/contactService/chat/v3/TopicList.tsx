/*
 * Lists the topics a customer can ask about, under a heading with an optional cross to close it. A
 * press hands the topic to the caller, and the list keeps no choice of its own. Its height is
 * limited to a share of the screen, and it scrolls beyond that.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET, Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import '../texts';

/**
 * From the top of one row to the top of the next. It must match the minimum height and the gap in
 * the styles below, or the cut falls elsewhere in a row.
 */
const ROW_PITCH = MIN_TOUCH_TARGET + Spacings.S;
const SHARE_OF_SCREEN = 0.45;

type Props = {
  topics: readonly { topic: string; label: string }[];
  /**
   * Receives the topic and not the label, which is text for the customer.
   */
  onSelect: (topic: string) => void;
  onCancel?: () => void;
};

export function TopicList({ topics, onSelect, onCancel }: Props) {
  // With a height of 800 and a pitch of 50, the share is 360, which holds 7 whole rows, and 7.5
  // rows give 375. The limit may thus pass the share by up to half a row.
  const t = useTranslation();
  // Half a row shows at the bottom, which says that there are more.
  const maxHeight = (Math.floor((useDimensions().height * SHARE_OF_SCREEN) / ROW_PITCH) + 0.5) * ROW_PITCH;

  // Topics serve as keys, so one topic must not appear twice in the list.
  return (
    <>
      <View style={styles.heading}>
        <Text type="H4MediumBlack" role="heading">
          {t('contactService.chat.v3.chooseTopic')}
        </Text>
        {onCancel && <IconButton icon="close" size={Spacings.M} onPress={onCancel} />}
      </View>
      <ScrollView style={{ maxHeight }} contentContainerStyle={styles.list}>
        {topics.map(({ topic, label }) => (
          <PressableOpacity key={topic} aria-label={label} onPress={() => onSelect(topic)} viewStyle={styles.topic}>
            <Text type="Label1MediumBlack">{label}</Text>
            <Icon name="chevronForward" size={Spacings.M} color={Colors.Primary.brand} />
          </PressableOpacity>
        ))}
      </ScrollView>
    </>
  );
}

/**
 * `as const` keeps the literal types that the style properties ask for. Without it they would
 * widen to string.
 */
const spread = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const;

const styles = StyleSheet.create({
  heading: { ...spread, padding: Spacings.XS },
  list: { gap: Spacings.S },
  topic: {
    ...spread,
    minHeight: MIN_TOUCH_TARGET,
    paddingHorizontal: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.selection,
  },
});
