import '../texts';
import { type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { LoadingIndicator } from '#/designKit/loadingWheel/LoadingIndicator';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export const DEFAULT_ACTIONS_PANEL_WIDTH = 160;
export const DEFAULT_ITEM_BACKGROUND_COLOR = Colors.Primary.white;
const ICON_SIZE = 16;

export type QuickAction = {
  key: string;
  label: string;
  icon: KivIconName;
  onPress: () => void;
  isDisabled?: boolean;
  isLoading?: boolean;
};

export type QuickProductActionsSwipeableProps = {
  /** Names the row for whoever cannot see it. */
  label: string;
  actions: readonly QuickAction[];
  itemBackgroundColor?: string;
  children: ReactNode;
};

/** A row that gives way to its quick actions when it is swiped, or when its handle is pressed. */
export function ProductQuickActionsSwipeable({
  label,
  actions,
  itemBackgroundColor = DEFAULT_ITEM_BACKGROUND_COLOR,
  children,
}: QuickProductActionsSwipeableProps) {
  const t = useTranslation();
  const swipeable = useRef<SwipeableMethods>(null);
  const [isOpen, setIsOpen] = useState(false);

  return (
    <Swipeable
      ref={swipeable}
      overshootRight={false}
      rightThreshold={DEFAULT_ACTIONS_PANEL_WIDTH / 3}
      onSwipeableOpenStartDrag={() => setIsOpen(true)}
      onSwipeableWillOpen={() => setIsOpen(true)}
      onSwipeableClose={() => setIsOpen(false)}
      renderRightActions={() => (
        <View style={[styles.panel, { width: DEFAULT_ACTIONS_PANEL_WIDTH }]}>
          {/* A closed row's buttons would be met by the keyboard and by screen readers. */}
          {isOpen &&
            actions.map(({ key, ...action }) => (
              <ActionButton
                key={key}
                {...action}
                onPress={() => {
                  swipeable.current?.close();
                  action.onPress();
                }}
              />
            ))}
        </View>
      )}
    >
      <View style={[styles.item, { backgroundColor: itemBackgroundColor }]}>
        <View style={styles.row}>{children}</View>
        <Pressable
          role="button"
          aria-label={t('investments.stockList.actions', { stock: label })}
          aria-expanded={isOpen}
          onPress={() => (isOpen ? swipeable.current?.close() : swipeable.current?.openRight())}
          style={styles.handle}
        >
          <View style={styles.grip} />
        </Pressable>
      </View>
    </Swipeable>
  );
}

function ActionButton({ label, icon, onPress, isDisabled, isLoading }: Omit<QuickAction, 'key'>) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isLoading}
      disabled={isDisabled || isLoading}
      onPress={onPress}
      style={({ pressed }) => [styles.action, (isDisabled || pressed) && styles.dimmed]}
    >
      {isLoading ? <LoadingIndicator size="SM" /> : <Icon name={icon} size={ICON_SIZE} />}
      <Text type="Label2MediumBlack">{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.S,
    backgroundColor: Colors.Supporting.grey100,
  },
  action: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.XS,
    minHeight: 48,
    borderRadius: 12,
    backgroundColor: Colors.Primary.white,
  },
  dimmed: { opacity: 0.4 },
  item: { flexDirection: 'row' },
  row: { flex: 1 },
  handle: { alignItems: 'center', justifyContent: 'center', width: Spacings.L },
  grip: { width: 3, height: 20, borderRadius: 2, backgroundColor: Colors.Supporting.grey300 },
});
