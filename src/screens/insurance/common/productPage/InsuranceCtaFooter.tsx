/*
 * Draws the fixed footer of a product page as two layers: an outer box that can hold a banner, and
 * a white panel with the children and the button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { CtaFooterProps } from '#/designKit/userInputTemplate/CtaFooter';

type Props = Pick<CtaFooterProps, 'primaryBtn' | 'onLayout' | 'children'> & {
  /** An `InsuranceCtaFooterBanner`, on a coloured strip. */
  banner?: ReactNode;
};

/** Pinned to the bottom of a product page. Its children stand right above the button. */
export function InsuranceCtaFooter({ banner, primaryBtn, onLayout, children }: Props) {
  // The coloured background is set only with a banner; without one the footer has none of its own.
  // The onLayout callback sits on the outer box, so the height it reports includes the banner.
  return (
    <View style={[styles.footer, Boolean(banner) && styles.strip]} onLayout={onLayout}>
      {banner}
      <View style={styles.panel}>
        {children}
        {primaryBtn && <Button {...primaryBtn} />}
      </View>
    </View>
  );
}

/**
 * Shared by the footer and the panel: with a banner, the strip's colour shows behind the panel's
 * rounded corners.
 */
const roundedTop = { borderTopLeftRadius: Spacings.L, borderTopRightRadius: Spacings.L };

/**
 * Absolute positioning takes the footer out of the page's flow, so the page must leave room for it
 * at its end.
 */
const styles = StyleSheet.create({
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0, ...roundedTop, ...Shadows.cardStackShadow },
  strip: { backgroundColor: Colors.Primary.blue },
  panel: {
    ...roundedTop,
    gap: Spacings.SM,
    paddingTop: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingBottom: Theme.bottomSpace,
    backgroundColor: Colors.Primary.white,
  },
});
