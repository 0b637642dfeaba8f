/*
 * Wraps a SettingsList in a rounded card, with a heading above it if the title is not empty.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';
import { SettingsList } from './SettingsList';

/** Rows on a white card, under an optional heading. */
export function SettingsCard({ title, children }: { title?: string; children: ReactNode }) {
  // toArray drops null and false before SettingsList counts positions. A row followed by false
  // thus counts as one, and no divider is left hanging under it.
  return (
    <View>
      {title ? (
        <Text type="Label1MediumGrey700" role="heading" mb="S" ml="XS">
          {title}
        </Text>
      ) : null}
      <View style={styles.card}>
        <SettingsList>{Children.toArray(children)}</SettingsList>
      </View>
    </View>
  );
}

/**
 * Clips the rows to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Primary.white },
});
