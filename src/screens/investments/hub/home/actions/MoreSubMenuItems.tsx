/*
 * Lists the items of the “More” drawer as pressable rows with dividers between them. A press
 * closes the drawer through the manager it was given and then runs the item's own action.
 */
import { Pressable, StyleSheet } from 'react-native';
import { PressableOverlay } from '#/designKit/button/PressableOverlay';
import { Divider } from '#/designKit/divider/Divider';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { MoreMenuItem } from './useMoreMenuItems';

/**
 * A minimum, so a row can grow when its text needs more height.
 */
const ITEM_HEIGHT = 64;

/**
 * Only hide is asked for, so whatever can close the surrounding drawer will do.
 */
type Props = { moreMenuItems: readonly MoreMenuItem[]; moreMenuManager: { hide: () => void } };

export function MoreSubMenuItems({ moreMenuItems, moreMenuManager }: Props) {
  // Rows are keyed by their index, which holds as long as the items keep their order, as those of
  // useMoreMenuItems do.
  return (
    <NonScrollableList
      data={moreMenuItems}
      keyExtractor={({ index }) => `index_${index}`}
      rowSeparator={<Divider mx="L" />}
      renderItem={({ item }) => (
        <Pressable
          role="button"
          style={styles.item}
          onPress={() => {
            // Closing comes first because an action may navigate or raise an alert, and neither
            // should have to share the screen with an open drawer.
            moreMenuManager.hide();
            // The result is not awaited. The stock transfer's action goes on with its check after
            // the drawer has been told to close.
            item.onPress();
          }}
        >
          {({ pressed }) => (
            <>
              <Text type="BodyLightBlack">{item.name}</Text>
              {pressed && <PressableOverlay />}
            </>
          )}
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  item: { justifyContent: 'center', minHeight: ITEM_HEIGHT, paddingHorizontal: Spacings.L },
});
