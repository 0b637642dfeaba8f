/*
 * Draws a card with a title bar, an optional edit link, an optional error and the rows passed as
 * children. It keeps no state: `errorMessage` alone switches the bar to the negative colour, its
 * texts to white ones, and adds the alert beneath.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

type Props = {
  title: string;
  /**
   * Left out for what can't be changed from here, such as the personal details; the bar then has
   * no link.
   */
  onPressEdit?: () => void;
  /** Puts the section into its error state, and stands below the title. */
  errorMessage?: string;
  children?: ReactNode;
};

/** A titled block of what the customer entered, with the way back to change it. */
export function ConfirmationSection({ title, onPressEdit, errorMessage, children }: Props) {
  const t = useTranslation();

  // The link's label includes the section's title, because several sections on a page show the
  // same word and would sound alike in a screen reader. An empty `errorMessage` counts as no
  // error.
  return (
    <View style={styles.section}>
      <View style={[styles.bar, Boolean(errorMessage) && styles.barWithError]}>
        <View style={styles.title}>
          <Text type={errorMessage ? 'Label1BoldWhite' : 'Label1BoldBlack'} role="heading">
            {title}
          </Text>
        </View>
        {onPressEdit && (
          <PressableOpacity aria-label={`${t('common.cta.edit')}: ${title}`} onPress={onPressEdit}>
            <Text type={errorMessage ? 'Label1MediumWhite' : 'Label1MediumBrand'}>{t('common.cta.edit')}</Text>
          </PressableOpacity>
        )}
      </View>
      {errorMessage ? (
        <Text type="Label2LightNegative" role="alert" mx="M" mt="S">
          {errorMessage}
        </Text>
      ) : null}
      <View style={styles.rows}>{children}</View>
    </View>
  );
}

/**
 * Hiding the overflow clips the coloured bar to the rounded corners. `title` takes the free width,
 * which keeps the edit link at the far end.
 */
const styles = StyleSheet.create({
  section: { borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Primary.white, overflow: 'hidden' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    minHeight: 44,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.S,
    backgroundColor: Colors.Supporting.selection,
  },
  barWithError: { backgroundColor: Colors.State.negative },
  title: { flex: 1 },
  rows: { paddingHorizontal: Spacings.M, paddingVertical: Spacings.S },
});
