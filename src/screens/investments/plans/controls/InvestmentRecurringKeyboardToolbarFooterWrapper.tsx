/*
 * Stacks the screen's own footer over a toolbar pinned to the same bottom edge. The footer's
 * content gives way while the keyboard is shown; the toolbar does the reverse, shifted down by
 * `toolbarHeight` while the keyboard is closed and back at 0 once it opens. No height is kept
 * here: the caller gets the layout events through `onToolbarLayout` and hands the number back.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Theme } from '#/designKit/theme/Theme';
import { KeyboardHiddenView } from './KeyboardHiddenView';
import { RecurringOrderKeyboardToolbar } from './RecurringOrderKeyboardToolbar';
import type { RecurringOrderToggleProps } from './RecurringOrderToggle';

type Props = Pick<RecurringOrderToggleProps, 'isRecurring' | 'onToggle' | 'title' | 'description'> & {
  /** The screen's own footer. */
  children: ReactNode;
  hasToolbar: boolean;
  /** As `onToolbarLayout` measured it. */
  toolbarHeight: number;
  onToolbarLayout: ViewProps['onLayout'];
  childrenHeight: number;
};

/** The footer of an order form. While an amount is typed, the recurring switch takes its place on the keyboard. */
export function InvestmentRecurringKeyboardToolbarFooterWrapper({
  children,
  hasToolbar,
  toolbarHeight,
  onToolbarLayout,
  childrenHeight,
  ...toggle
}: Props) {
  return (
    <>
      <View style={styles.footer}>
        <KeyboardHiddenView customChildrenHeight={childrenHeight}>{children}</KeyboardHiddenView>
      </View>
      {hasToolbar && (
        <RecurringOrderKeyboardToolbar
          {...toggle}
          offset={{ closed: toolbarHeight, opened: 0 }}
          onLayout={onToolbarLayout}
          containerStyle={styles.toolbar}
          gradientStyle={styles.panel}
        />
      )}
    </>
  );
}

/**
 * The footer's higher zIndex draws it over the toolbar where the two overlap at the bottom edge.
 */
const styles = StyleSheet.create({
  footer: { zIndex: 2 },
  toolbar: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 1 },
  panel: { borderTopLeftRadius: Theme.borderRadius.xl, borderTopRightRadius: Theme.borderRadius.xl },
});
