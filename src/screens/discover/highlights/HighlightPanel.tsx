/*
 * Lays out a highlight as a row of gradient icon, title and description. The same content goes
 * into a pressable card or a plain one, depending on whether the caller gives a press handler.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { TouchableScale } from '../thumbs/TouchableScale';
import type { HighlightItem } from './formatHighlightItem';
import { gradientMapping } from './gradientMapping';

/**
 * Only four fields are asked for, so a caller can show a panel without having a full highlight.
 */
type Props = {
  item: Pick<HighlightItem, 'title' | 'description' | 'iconName' | 'gradient'>;
  /** Without it, the panel only tells. */
  onPress?: () => void;
};

/** A highlight over the full width. */
export function HighlightPanel({ item, onPress }: Props) {
  // Built once, so that both variants below look the same. The chevron appears only with a
  // handler, as it promises that a press leads somewhere. An empty description renders null rather
  // than the bare string, which React Native does not allow outside a `Text`.
  const content = (
    <>
      <View style={styles.icon}>
        <GradientIcon iconName={item.iconName} width={24} height={24} gradient={gradientMapping(item.gradient)} />
      </View>
      <View style={styles.words}>
        <Text type="Label1BoldBlack">{item.title}</Text>
        {item.description ? <Text type="Label2LightGrey700">{item.description}</Text> : null}
      </View>
      {onPress && <Icon name="chevronForward" size={16} color={Colors.Supporting.grey700} />}
    </>
  );
  // Without a handler a plain `View` is used, so nothing reacts to touch.
  return onPress ? (
    <TouchableScale onPress={onPress} style={styles.card}>
      {content}
    </TouchableScale>
  ) : (
    <View style={styles.card}>{content}</View>
  );
}

/**
 * `flex: 1` on the words gives them the width left between icon and chevron, so long texts wrap
 * instead of pushing the chevron out. The icon stays at the top while the row centres the rest.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.M,
    borderWidth: 1,
    borderRadius: Theme.borderRadius.xl,
    borderColor: Colors.Supporting.grey200,
    backgroundColor: Colors.Primary.white,
  },
  icon: { alignSelf: 'flex-start' },
  words: { flex: 1, gap: Spacings.XXS },
});
