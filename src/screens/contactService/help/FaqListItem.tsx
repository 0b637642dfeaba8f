/*
 * Shows one question as a pressable row with its answer folded beneath it. The row keeps no state:
 * a press only calls onPress, and the owner answers by changing isOpen, which turns the chevron
 * and unfolds the content.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Collapsible } from '#/designKit/collapsible/Collapsible';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { question: string; answer: string; isOpen: boolean; onPress: () => void; showSeparator?: boolean };

/**
 * showSeparator decides where the divider sits, not whether there is one. When true it stays
 * visible under the question; when false it moves into the folding part and appears only while the
 * answer is open. FaqViewV2 passes false for the last entry of a list, so a closed list does not
 * end in a line.
 */
export function FaqListItem({ question, answer, isOpen, onPress, showSeparator = true }: Props) {
  return (
    <View>
      <PressableOpacity aria-expanded={isOpen} onPress={onPress} viewStyle={styles.row}>
        <View style={styles.question}>
          <Text type="Label1LightBlack">{question}</Text>
        </View>
        <Image aria-hidden source={getImage('chevronDown')} style={[styles.chevron, isOpen && styles.turned]} />
      </PressableOpacity>
      {showSeparator && <Divider mx="L" />}
      <FaqItemContent isOpen={isOpen} showDivider={!showSeparator}>
        <Markdown>{answer}</Markdown>
      </FaqItemContent>
    </View>
  );
}

type ContentProps = { isOpen: boolean; showDivider: boolean; children: ReactNode };

/**
 * The children are mounted only while open, so a long list of closed questions does not render the
 * Markdown of its answers.
 */
export function FaqItemContent({ isOpen, showDivider, children }: ContentProps) {
  return (
    <Collapsible isCollapsed={!isOpen}>
      {showDivider && <Divider mx="L" />}
      {isOpen && <View style={styles.answer}>{children}</View>}
    </Collapsible>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacings.M, paddingHorizontal: Spacings.L },
  question: { flex: 1 },
  chevron: { width: 16, height: 16, marginLeft: Spacings.S },
  turned: { transform: [{ rotate: '180deg' }] },
  answer: { paddingVertical: Spacings.M, paddingHorizontal: Spacings.L, backgroundColor: Colors.Supporting.background },
});
