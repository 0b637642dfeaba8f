/*
 * Centres a step's title above its description, with an optional tooltip beside the title.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { title: string; description: string; tooltip?: ReactNode };

export function StepHeading({ title, description, tooltip }: Props) {
  return (
    <View style={styles.heading}>
      <View style={styles.row}>
        <View style={styles.title}>
          <Text type="H2MediumBlack" role="heading" textAlign="center">
            {title}
          </Text>
        </View>
        {tooltip}
      </View>
      <Text type="Label1LightGrey700" textAlign="center">
        {description}
      </Text>
    </View>
  );
}

/**
 * `flexShrink` on the title lets a long one wrap within the row, where it would otherwise push the
 * tooltip out. Without a tooltip the title stands alone in the centre.
 */
const styles = StyleSheet.create({
  heading: { gap: Spacings.XS, marginBottom: Spacings.S },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1 },
});
