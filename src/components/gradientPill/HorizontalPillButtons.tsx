/*
 * Shows a row of buttons that scrolls sideways and acts as a radio group. It keeps no choice of
 * its own: a press hands the item to `onPressPill`, and the pill looks chosen once the caller
 * passes its value back as `activeValue`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '#/designKit/button/Button';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Spacings } from '#/designKit/theme/Spacings';

interface PillButton<Value> {
  /**
   * Serves as the React key, so it must be unique in the list, and as the title when there is
   * none.
   */
  key: string;
  value: Value;
  title?: string;
}

interface HorizontalPillButtonsProps<Item extends PillButton<unknown>> {
  buttons: readonly Item[];
  getTitle?: (item: Item) => string;
  onPressPill?: (item: Item) => void;
  /**
   * Compared with ===, so an object must be the same instance, and two items with the same value
   * both show as chosen.
   */
  activeValue?: Item['value'];
  /** What is chosen here, for screen readers. */
  'aria-label': string;
  containerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  footerStyle?: StyleProp<ViewStyle>;
}

function getDefaultTitle({ title, key }: PillButton<unknown>): string {
  return title ?? key;
}

export function HorizontalPillButtons<Item extends PillButton<unknown>>({
  buttons,
  getTitle = getDefaultTitle,
  onPressPill,
  activeValue,
  containerStyle,
  headerStyle,
  footerStyle,
  ...rest
}: HorizontalPillButtonsProps<Item>) {
  // With no buttons even the container is left out, so its style takes up no space.
  if (buttons.length === 0) return null;
  // The edge spacers scroll along with the pills. A `headerStyle` or `footerStyle` replaces the
  // default width rather than adding to it.
  return (
    <View style={containerStyle}>
      <SidewaysScrollView keyboardShouldPersistTaps="handled">
        <View style={headerStyle ?? styles.edge} />
        <View {...rest} role="radiogroup" style={styles.buttons}>
          {buttons.map((item) => (
            <Button
              key={item.key}
              role="radio"
              aria-checked={item.value === activeValue}
              size="SM"
              type={item.value === activeValue ? 'primary' : 'secondary'}
              label={getTitle(item)}
              onPress={() => onPressPill?.(item)}
            />
          ))}
        </View>
        <View style={footerStyle ?? styles.edge} />
      </SidewaysScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  edge: { width: Spacings.L },
  buttons: { flexDirection: 'row', gap: Spacings.S },
});
