/*
 * Lays out the inside of a bubble: a title with room for something beside it, a description, and a
 * row of buttons with an optional footnote. It holds no state; what a press does comes with the
 * button records.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export interface BubbleContentProps {
  title?: string;
  description?: string;
  /**
   * The bottom row appears if there is at least one button, so a footnote without a button is not
   * shown.
   */
  primaryButton?: ButtonRecord;
  tertiaryButton?: ButtonRecord;
  /** At the end of the title's row. */
  titleAccessory?: ReactNode;
  /** At the start of the buttons' row. */
  footnote?: string;
}

export function BubbleContent({
  title,
  description,
  primaryButton,
  tertiaryButton,
  titleAccessory,
  footnote,
}: BubbleContentProps) {
  // The size comes after the spread and wins over the record's own, while the tertiary type comes
  // before it and can be replaced by the record. The footnote's box stays when empty, and its
  // growth keeps the buttons at the end of the row.
  return (
    <View style={styles.content}>
      <View style={styles.titleRow}>
        <Text type="H4BoldBlack" role="heading">
          {title}
        </Text>
        {titleAccessory}
      </View>
      <Text type="Label1LightGrey700">{description}</Text>
      {(primaryButton || tertiaryButton) && (
        <View style={styles.buttons}>
          <View style={styles.footnote}>
            {footnote ? (
              <Text type="Label2LightGrey700" hasTabularFigures>
                {footnote}
              </Text>
            ) : null}
          </View>
          {tertiaryButton && <Button type="tertiary" {...tertiaryButton} size="SM" />}
          {primaryButton && <Button {...primaryButton} size="SM" />}
        </View>
      )}
    </View>
  );
}

/**
 * The buttons' side margin takes back the content's padding: ML + (L - ML) leaves L on either
 * side.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: Spacings.L, paddingHorizontal: Spacings.ML },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: Spacings.S,
    marginBottom: Spacings.XS,
  },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Spacings.XS,
    marginTop: Spacings.L,
    marginHorizontal: Spacings.L - Spacings.ML,
  },
  footnote: { flexGrow: 1 },
});
