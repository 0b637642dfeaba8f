/*
 * Draws a heading on a coloured band, with an optional button and an optional label at its end, in
 * that order. The band's colour comes from `useGroundColors`, the rest from fixed styles.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { useGroundColors } from '#/designKit/styleThemes/ground';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * The memo compares props shallowly. A `rightButton` object built anew on each render of the
 * parent counts as a change, so keep it stable where rendering matters.
 */
type Props = { title: string; rightButton?: { label: string; onPress: () => void }; rightLabel?: string };

/**
 * An empty `rightLabel` draws nothing, just like a missing one. The view at the end stays even
 * when it is empty.
 */
export function SectionHeaderComponent({ title, rightButton, rightLabel }: Props) {
  const { band } = useGroundColors();

  return (
    <View style={[styles.band, { backgroundColor: band }]}>
      <Text type="Label2LightGrey700" role="heading">
        {title}
      </Text>
      <View style={styles.end}>
        {rightButton && (
          <PressableOpacity inValue={1} onPress={() => rightButton.onPress()}>
            <Text type="Label2BoldBlack">{rightButton.label}</Text>
          </PressableOpacity>
        )}
        {rightLabel ? <Text type="Label2MediumBlack">{rightLabel}</Text> : null}
      </View>
    </View>
  );
}

/** The grey band above a group of rows. Lists render it anew on every scroll, hence the memo. */
export const SectionHeader = memo(SectionHeaderComponent);

const styles = StyleSheet.create({
  band: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.S,
    paddingVertical: Spacings.S,
    paddingHorizontal: Spacings.L,
  },
  end: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
});
