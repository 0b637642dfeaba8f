/*
 * Shows a title that can be pressed to unfold or fold the text below it. The caller passes text
 * keys rather than words, and each item keeps its own open state, so several can be open at once.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOptionalText } from '#/core/texts/optionalText';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Collapsible } from '#/designKit/collapsible/Collapsible';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const CHEVRON_SIZE = 20;

/** A question that opens on its answer. Editors may leave it out by clearing its title. */
export function Item({ item }: { item: { title: string; content: string } }) {
  const text = useOptionalText();
  const [isOpen, setIsOpen] = useState(false);
  const title = text(item.title);
  // Has to stay below the hooks, since React needs the same hooks in the same order on each
  // render. Returning here drops the divider as well, so no stray line is left behind.
  if (!title) return null;

  return (
    <View>
      <PressableOpacity aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} viewStyle={styles.title}>
        <View style={styles.words}>
          <Text type="Label1BoldBlack">{title}</Text>
        </View>
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={CHEVRON_SIZE} color={Colors.Primary.black} />
      </PressableOpacity>
      <Collapsible isCollapsed={!isOpen}>
        <Text type="Label1LightGrey700" mb="M">
          {text(item.content)}
        </Text>
      </Collapsible>
      <Divider />
    </View>
  );
}

/**
 * `flex: 1` on the words gives them the width that the chevron leaves, so a long title wraps
 * instead of pushing the icon out of the row.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, paddingVertical: Spacings.M },
  words: { flex: 1 },
});
