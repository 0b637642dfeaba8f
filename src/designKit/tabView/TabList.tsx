/*
 * Draws a row of tabs whose selection is held by the parent. A key press raises a flag in a ref
 * and reports the new key. Once the parent renders that tab as selected, the tab's effect takes
 * the flag through the context and moves the focus to itself. Pressing a tab raises no flag, so
 * this effect leaves the focus alone.
 */
import { type ComponentRef, createContext, use, useEffect, useRef } from 'react';
import { type KeyDownEvent, Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';

/** Tells the newly selected tab, once, that a key chose it and that the focus should follow. */
const TabListContext = createContext<() => boolean>(() => false);

interface TabListProps<Key extends string> extends Pick<ViewProps, 'style' | 'onLayout' | 'children' | 'aria-label'> {
  /** Of the tabs that can be chosen, in their order. */
  tabKeys: readonly Key[];
  selectedTab: Key;
  onSelect: (key: Key) => void;
}

/** A row of `Tab`s. With a keyboard it is one stop, and the arrow keys choose within it. */
export function TabList<Key extends string>({ tabKeys, selectedTab, onSelect, ...props }: TabListProps<Key>) {
  const isChosenByKey = useRef(false);

  function choose(event: KeyDownEvent) {
    // This is -1 when the selected tab cannot be chosen; ArrowRight then leads to 0, the first
    // tab.
    const index = tabKeys.indexOf(selectedTab);
    const targets: Record<string, number> = { ArrowLeft: index - 1, ArrowRight: index + 1, Home: 0, End: -1 };
    const target = targets[event.nativeEvent.key];
    if (target === undefined) return;
    event.preventDefault();
    // The remainder wraps past the end, and `at` counts negatives from the end. With 3 tabs, right
    // of the last gives 3 % 3 = 0, and left of the first gives -1, the last. Without tabs the
    // result is undefined.
    const key = tabKeys.at(target % tabKeys.length);
    if (key === undefined || key === selectedTab) return;
    // Raised before the parent is told, so that the flag is there when the new tab's effect runs.
    isChosenByKey.current = true;
    onSelect(key);
  }

  // Reading lowers the flag. The selected tab's effect reruns whenever it gets a new function from
  // the context, and must not pull the focus back then.
  function takeFocusRequest(): boolean {
    const isRequested = isChosenByKey.current;
    isChosenByKey.current = false;
    return isRequested;
  }

  return (
    <TabListContext value={takeFocusRequest}>
      <View role="tablist" onKeyDown={choose} {...props} />
    </TabListContext>
  );
}

interface TabProps extends Pick<ViewProps, 'style' | 'onLayout' | 'children'> {
  isSelected: boolean;
  isDisabled?: boolean;
  onPress: () => void;
}

export function Tab({ isSelected, isDisabled, style, ...props }: TabProps) {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const takeFocusRequest = use(TabListContext);
  useEffect(() => {
    if (isSelected && takeFocusRequest()) ref.current?.focus();
  }, [isSelected, takeFocusRequest]);

  return (
    <Pressable
      ref={ref}
      role="tab"
      aria-selected={isSelected}
      tabIndex={isSelected ? 0 : -1}
      disabled={isDisabled}
      style={({ pressed }) => [styles.tab, style, pressed && styles.pressed, isDisabled && styles.disabled]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: MIN_TOUCH_TARGET,
    outlineOffset: -2,
  },
  pressed: { opacity: 0.4 },
  disabled: { opacity: 0.7 },
});
