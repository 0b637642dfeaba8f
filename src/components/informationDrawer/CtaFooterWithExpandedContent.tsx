/*
 * Adds an optional panel with texts and an element to the shared footer. Three flags build on one
 * another: texts count as content, and content brings the background. The buttons and the layout
 * callback pass straight through.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CtaFooter, type CtaFooterProps } from '#/designKit/userInputTemplate/CtaFooter';

export type CtaFooterWithExpandedContentProps = Pick<CtaFooterProps, 'primaryBtn' | 'tertiaryBtn' | 'onLayout'> & {
  title?: string;
  description?: string;
  leftElement?: ReactNode;
  /**
   * Asks for the panel's look even with nothing to show in it; content brings that look by itself.
   */
  withBackground?: boolean;
};

/** The footer with an information panel above its buttons. */
export function CtaFooterWithExpandedContent({
  title,
  description,
  leftElement,
  withBackground = false,
  ...footer
}: CtaFooterWithExpandedContentProps) {
  // `Boolean` turns an empty string into false, so that no bare string ends up among the footer's
  // children. A title alone sets all three flags, `withBackground` alone just the last.
  const hasTexts = Boolean(title || description);
  const hasContent = hasTexts || Boolean(leftElement);
  const hasBackground = withBackground || hasContent;

  return (
    <CtaFooter
      {...footer}
      isBlurred={hasBackground}
      contentContainerStyle={hasBackground && styles.panel}
      childrenContainerStyle={styles.row}
    >
      {hasContent && (
        <>
          {leftElement}
          {hasTexts && (
            <View style={styles.texts}>
              {title ? <Text type="Label1MediumBlack">{title}</Text> : null}
              {description ? <Text type="Label2LightGrey700">{description}</Text> : null}
            </View>
          )}
        </>
      )}
    </CtaFooter>
  );
}

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: Colors.Primary.white },
  row: { flexDirection: 'row', gap: Spacings.M, paddingTop: Spacings.XS, paddingBottom: Spacings.L },
  texts: { flex: 1, gap: Spacings.XS },
});
