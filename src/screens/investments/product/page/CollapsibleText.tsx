/*
 * Shows a text whole or clipped, with a toggle only when it has more lines than the clip allows.
 * To find out, it lays out an invisible, unclipped copy, takes its height once and then removes
 * it.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CollapsibleToggle } from '#/components/toggle/CollapsibleToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { Collapsible } from '#/designKit/collapsible/Collapsible';
import { Text } from '#/designKit/text/Text';
import { useTextGrowth } from '#/designKit/text/useTextGrowth';
import { useFont } from '#/designKit/typography/useFont';

const FONT = 'BodyLightGrey700';

type Props = { children: string; numberOfLinesToClip: number; isExpanded: boolean; onPress: () => void };

/** A long text that can be folded to its first lines. The caller holds whether it is. */
export function CollapsibleText({ children, numberOfLinesToClip, isExpanded, onPress }: Props) {
  const t = useTranslation();
  // The height is divided by this to count lines, so it has to grow with the user's text size. A
  // height of 120 at 24 a line makes 5, which is more than a clip of 4.
  const lineHeight = useFont(FONT).lineHeight * useTextGrowth();
  // Kept with the text it belongs to: when another text comes in, the old answer no longer counts
  // and the copy is laid out again.
  const [measured, setMeasured] = useState<{ text: string; needsToggle: boolean }>();
  const isMeasured = measured?.text === children;

  // By its height: a browser does not count lines.
  const measure = (height: number) =>
    setMeasured({ text: children, needsToggle: Math.round(height / lineHeight) > numberOfLinesToClip });

  return (
    <View>
      <Collapsible isCollapsed={!isExpanded}>
        <Text type={FONT}>{children}</Text>
      </Collapsible>
      {!isExpanded && (
        <Text type={FONT} numberOfLines={numberOfLinesToClip}>
          {children}
        </Text>
      )}
      {!isMeasured && (
        <View aria-hidden style={styles.measure} onLayout={(event) => measure(event.nativeEvent.layout.height)}>
          <Text type={FONT}>{children}</Text>
        </View>
      )}
      {isMeasured && measured.needsToggle && (
        <CollapsibleToggle
          icon={isExpanded ? 'chevronUp' : 'chevronDown'}
          text={t(isExpanded ? 'investments.stockDetails.cta.showLess' : 'investments.stockDetails.cta.showMore')}
          onPress={onPress}
        />
      )}
    </View>
  );
}

/**
 * Pinned to both sides, the copy wraps at the full width of the container, and being absolute it
 * pushes nothing down.
 */
const styles = StyleSheet.create({
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
