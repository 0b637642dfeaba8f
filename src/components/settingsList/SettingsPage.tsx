/*
 * Places a scrolling column of cards in a GroundPage, which receives the remaining props. The
 * footer is a sibling of the ScrollView, so it stays put while the cards scroll.
 */
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { Spacings } from '#/designKit/theme/Spacings';
import type { CtaFooterProps } from '#/designKit/userInputTemplate/CtaFooter';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';

type Props = ComponentProps<typeof GroundPage> & { footer?: CtaFooterProps };

/** A scrolling column of cards, with buttons below it if there is something to confirm. */
export function SettingsPage({ children, footer, ...bar }: Props) {
  // footerStyle follows the spread, so it replaces one that comes with the footer props.
  return (
    <GroundPage {...bar}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.column}>
        {children}
      </ScrollView>
      {footer && <CtaFooter {...footer} footerStyle={styles.footer} />}
    </GroundPage>
  );
}

/**
 * flexGrow lets a short column fill the height of the page. The relative position keeps the footer
 * in the flow, where it takes up room instead of covering the last card.
 */
const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    gap: Spacings.ML,
    paddingTop: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.XXL,
  },
  footer: { position: 'relative' },
});
