/*
 * A search field with an icon before it and, once there is text, a clear button after it. The text
 * belongs to the owner: typing and clearing both go through `onChangeText`, and the field shows
 * whatever `value` comes back. Only the focus is kept here, to colour the border and the icon.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { MAX_TEXT_GROWTH } from '#/designKit/text/textGrowth';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET, Theme } from '#/designKit/theme/Theme';
import { useFont } from '#/designKit/typography/useFont';

/**
 * The picked props are spread over the field's defaults, so a caller's `enterKeyHint` wins over
 * "search". The focus handlers are left out of the pick because `hasFocus` depends on them.
 */
type Props = Pick<TextInputProps, 'autoFocus' | 'keyboardType' | 'enterKeyHint' | 'readOnly' | 'onSubmitEditing'> & {
  value: string;
  /**
   * Also the field's accessible name, so it must make sense when read aloud.
   */
  placeholder: string;
  /** On a page's ground it is a white box; in a drawer, a line. */
  isBoxed?: boolean;
  onChangeText: (text: string) => void;
};

export function SearchRow({ value, placeholder, isBoxed, onChangeText, ...field }: Props) {
  // The line height is taken out so that it does not reach the input; the rest of the font becomes
  // part of its style.
  const { lineHeight: _, ...font } = useFont(isBoxed ? 'BodyLightBlack' : 'Label1LightBlack');
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const [hasFocus, setHasFocus] = useState(false);

  // Pressing the button can take the focus from the field, so it is given back and the customer
  // can type the next search at once.
  const clear = () => {
    onChangeText('');
    input.current?.focus();
  };

  return (
    <View style={[styles.row, isBoxed ? styles.box : styles.line, hasFocus && styles.focusedRow]}>
      <Icon name="search" size={Spacings.ML} color={hasFocus ? Colors.Primary.brand : Colors.Supporting.grey700} />
      <TextInput
        ref={input}
        // A field whose text can be sent as it is does more than search.
        role={field.onSubmitEditing ? undefined : 'searchbox'}
        aria-label={placeholder}
        value={value}
        placeholder={placeholder}
        placeholderTextColor={Colors.Supporting.grey700}
        onChangeText={onChangeText}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
        maxFontSizeMultiplier={MAX_TEXT_GROWTH}
        autoCapitalize="none"
        autoCorrect={false}
        enterKeyHint="search"
        {...field}
        style={[font, styles.field, isBoxed && styles.boxedField]}
      />
      {value !== '' && (
        <IconButton icon="clear" size={Spacings.ML} padding={0} color={Colors.Supporting.grey700} onPress={clear} />
      )}
    </View>
  );
}

/**
 * `row` sets only the colour of the border, and `line` or `box` gives it a width. Focus therefore
 * changes the colour without moving anything, and `focusedRow` must stay last in the style list to
 * win. `minWidth: 0` lets the field shrink so that the icons beside it keep their room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderColor: Colors.Supporting.grey200 },
  line: {
    paddingTop: Spacings.S,
    paddingLeft: Spacings.L,
    paddingRight: Spacings.L + Spacings.S,
    borderBottomWidth: 1,
  },
  box: {
    paddingVertical: Spacings.XS,
    paddingHorizontal: Spacings.M,
    borderWidth: 1,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Primary.white,
  },
  boxedField: { paddingHorizontal: Spacings.S },
  focusedRow: { borderColor: Colors.Primary.brand },
  // The row's line shows the focus.
  field: {
    flex: 1,
    minWidth: 0,
    height: MIN_TOUCH_TARGET,
    paddingHorizontal: Spacings.M,
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
