/*
 * Draws a centred row of text and a chevron that can be pressed, with grey text while it is
 * disabled.
 */
import { StyleSheet } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';

type Props = { onPress: () => void; text?: string; isDisabled?: boolean };

export function ViewAllButton({ onPress, text, isDisabled = false }: Props) {
  // The wrapper keeps the press event from onPress, so a handler with an optional parameter is not
  // handed one by accident.
  return (
    <PressableOpacity onPress={() => onPress()} disabled={isDisabled} hitSlop={16} inValue={0.3} viewStyle={styles.row}>
      <Text type={isDisabled ? 'Label1BoldGrey500' : 'Label1BoldBlack'}>{text}</Text>
      <Icon name="chevronForward" size={20} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } });
