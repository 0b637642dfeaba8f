/*
 * Shows a short explanation in a drawer, a bold header above its description. Visibility belongs
 * to the caller's `drawer`; dismissing and the back button both end in its `hide`.
 */
import { StyleSheet, View } from 'react-native';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { drawer: Visibility; title: string; header: string; description: string };

/** Why something cannot be done with a plan. */
export function DisabledActionsInfoModal({ drawer, title, header, description }: Props) {
  // `tabIndex: 0` puts the scroll area in the tab order, so a keyboard user can reach text that
  // holds no control of its own.
  return (
    <ScrollViewDrawer
      title={title}
      isVisible={drawer.isVisible}
      onDismiss={drawer.hide}
      onBackButtonPress={drawer.hide}
      scrollViewProps={{ tabIndex: 0 }}
    >
      <View style={styles.texts}>
        <Text type="Label2BoldBlack">{header}</Text>
        <Text type="Label2LightBlack">{description}</Text>
      </View>
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ texts: { gap: Spacings.S, marginHorizontal: Spacings.L } });
