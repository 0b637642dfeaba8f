/*
 * Folds its children behind a centred link that opens and closes them. One visibility flag drives
 * the fold, the link's label, its chevron and its expanded state, so these can't disagree.
 */
import '../../common/productTexts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Collapsible } from '#/designKit/collapsible/Collapsible';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { CenteredLink } from './CenteredLink';

/**
 * The negative margin undoes a parent's side padding of Spacings.L and the inset puts the same
 * amount back. Content therefore lines up with its surroundings only inside a parent that has that
 * padding.
 */
export function ViewMore({ children }: { children: ReactNode }) {
  const t = useTranslation();
  const { isVisible, toggle } = useIsVisible();
  return (
    <>
      <View style={styles.fullWidth}>
        <Collapsible isCollapsed={!isVisible}>
          <View style={styles.inset}>{children}</View>
        </Collapsible>
      </View>
      <CenteredLink
        label={t(isVisible ? 'insurance.common.viewLess' : 'insurance.common.viewMore')}
        font="Label2BoldBlack"
        icon={isVisible ? 'chevronUp' : 'chevronDown'}
        isExpanded={isVisible}
        onPress={toggle}
      />
    </>
  );
}

// What folds is clipped, and its headers reach to the card's edges.
const styles = StyleSheet.create({
  fullWidth: { marginHorizontal: -Spacings.L },
  inset: { gap: Spacings.XS, paddingHorizontal: Spacings.L, paddingTop: Spacings.SM },
});
