/*
 * Lays out a calculator as a scrolling area with a fixed button below it. The measured height of
 * the content drives a scroll indicator, and the measured overlap of the keyboard becomes padding
 * that lifts the button. The button passes on the priced loan it was given, so the page itself
 * keeps no loan state.
 */
import { type ComponentRef, type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { useKeyboardOverlap } from '#/platform/keyboard/useKeyboardOverlap';
import type { PricedLoan } from './PricedLoan';
import { ScrollIndicator } from './ScrollIndicator';
import { CTA_OFFSET, useScrollIndicator } from './useScrollIndicator';

/**
 * While priced is undefined the button is disabled, and its press handler checks again, so
 * onNextPress always receives a loan with a price.
 */
type Props = { priced: PricedLoan | undefined; onNextPress: (loan: PricedLoan) => void; children: ReactNode };

/** A calculator over its button, which waits for a price and stays above the keyboard. */
export function CalculatorPage({ priced, onNextPress, children }: Props) {
  const t = useTranslation();
  // The view behind this ref is marked as not collapsable, because Android may otherwise drop a
  // pure layout view from the native tree and leave nothing to measure.
  const page = useRef<ComponentRef<typeof View>>(null);
  const paddingBottom = useKeyboardOverlap(page);
  // The height stays unusable until the first layout, so the indicator is drawn only once it is
  // above zero.
  const content = useComponentLayout();
  const { scrollViewRef, ...indicator } = useScrollIndicator(content.height, CTA_OFFSET);

  return (
    <View ref={page} collapsable={false} style={[styles.page, { paddingBottom }]}>
      <View style={styles.page}>
        <ScrollView
          ref={scrollViewRef}
          keyboardShouldPersistTaps="handled"
          onScroll={indicator.hideScrollIndicator}
          scrollEventThrottle={100}
        >
          <View style={styles.content} onLayout={content.onLayout}>
            {children}
          </View>
        </ScrollView>
        {content.height > 0 && indicator.scrollIndicatorVisibility && (
          <ScrollIndicator onPress={indicator.onScrollIndicatorPress} />
        )}
      </View>
      <CtaFooter
        isBlurred={false}
        footerStyle={styles.footer}
        primaryBtn={{ label: t('common.cta.next'), isDisabled: !priced, onPress: () => priced && onNextPress(priced) }}
      />
    </View>
  );
}

/**
 * The footer is relative so that it takes its own space under the scrolling area, where the bottom
 * padding of the page can push it up.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: Spacings.M, paddingVertical: Spacings.M },
  footer: { position: 'relative' },
});
