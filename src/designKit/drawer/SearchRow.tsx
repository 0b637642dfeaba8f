import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import { useFont } from '#/designKit/typography/useFont';

type Props = { value: string; placeholder: string; autoFocus?: boolean; onChangeText: (text: string) => void };

export function SearchRow({ value, placeholder, autoFocus, onChangeText }: Props) {
  const { lineHeight: _, ...font } = useFont('Label1LightBlack');
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const [hasFocus, setHasFocus] = useState(false);

  const clear = () => {
    onChangeText('');
    input.current?.focus();
  };

  return (
    <View style={[styles.row, hasFocus && styles.focusedRow]}>
      <Icon name="search" size={Spacings.ML} color={hasFocus ? Colors.Primary.brand : Colors.Supporting.grey700} />
      <TextInput
        ref={input}
        role="searchbox"
        aria-label={placeholder}
        value={value}
        placeholder={placeholder}
        placeholderTextColor={Colors.Supporting.grey700}
        onChangeText={onChangeText}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
        allowFontScaling={false}
        autoFocus={autoFocus}
        autoCapitalize="none"
        autoCorrect={false}
        enterKeyHint="search"
        style={[font, styles.field]}
      />
      {value !== '' && (
        <IconButton icon="clear" size={Spacings.ML} padding={0} color={Colors.Supporting.grey700} onPress={clear} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: Spacings.S,
    paddingLeft: Spacings.L,
    paddingRight: Spacings.L + Spacings.S,
    borderBottomWidth: 1,
    borderBottomColor: Colors.Supporting.grey200,
  },
  focusedRow: { borderBottomColor: Colors.Primary.brand },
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
