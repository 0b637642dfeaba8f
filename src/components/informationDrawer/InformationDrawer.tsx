/*
 * Shows content in a scrolling drawer whose visibility belongs to the caller: `modal` says whether
 * it is open, and a dismissal is reported through `modal.hide`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';

export type InformationDrawerProps = {
  modal: Pick<Visibility, 'isVisible' | 'hide'>;
  title?: string;
  children?: ReactNode;
};

/** The drawer in which a screen explains a term. */
export function InformationDrawer({ modal, title, children }: InformationDrawerProps) {
  // `tabIndex` 0 lets the scroll area take keyboard focus, so that long text can be scrolled
  // without touch.
  return (
    <ScrollViewDrawer
      isVisible={modal.isVisible}
      title={title}
      onDismiss={modal.hide}
      contentContainerStyle={styles.content}
      scrollViewProps={{ tabIndex: 0 }}
    >
      {children}
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: Spacings.L } });
