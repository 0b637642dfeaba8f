/*
 * Draws the footer pinned to the bottom of the order form: the share allocated so far, how far it
 * is from 100, a button for an equal split, and the buttons passed as children. The caller
 * supplies the total and does the splitting. While the keyboard is open the children are dropped
 * and the summary remains.
 */
import '#/domain/investments/baskets/texts';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useKeyboardShowHide } from '#/components/hooks/useKeyboardShowHide';
import { formatPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { AllocationPercentage } from './AllocationPercentage';

type Props = {
  /**
   * Set on the outer view, so the measured height takes in the summary as well as the buttons, and
   * changes when the keyboard hides them.
   */
  onLayout: ViewProps['onLayout'];
  allocatedPercentage: number;
  onEqualSplitPress: () => void;
  /** The buttons, which give way to the keyboard. */
  children: ReactNode;
};

/** Keeps in view, above the keyboard too, how much of the order is shared out. */
export function AssetBasketOrderFooterWrapper({ onLayout, allocatedPercentage, onEqualSplitPress, children }: Props) {
  const t = useTranslation();
  const { isKeyboardShow } = useKeyboardShowHide();
  // The distance from 100 without its sign; the sign survives in isAllocationOverTarget. A total
  // of 85 gives 15 under, 112.5 gives 12.5 over, and exactly 100 gives 0, which hides the line.
  const difference = Math.abs(100 - allocatedPercentage);
  // Whole numbers go without decimals, others get two. Rounding matters here, as 100 - 99.99 in
  // floating point is slightly more than 0.01.
  const percentage = formatPercentage(difference, Number.isInteger(difference) ? 0 : 2);
  const isAllocationOverTarget = allocatedPercentage > 100;

  return (
    <View onLayout={onLayout} style={styles.footer}>
      <View style={styles.summary}>
        <View style={styles.figures}>
          <AllocationPercentage
            theme="light"
            displayPercentage={formatPercentage(allocatedPercentage, Number.isInteger(allocatedPercentage) ? 0 : 2)}
          />
          {difference > 0 && (
            <Text type={isAllocationOverTarget ? 'Label2MediumNegative' : 'Label2LightGrey700'} aria-live="polite">
              {t(
                isAllocationOverTarget
                  ? 'investments.assetBasket.order.allocationSummary.over'
                  : 'investments.assetBasket.order.allocationSummary.under',
                { percentage },
              )}
            </Text>
          )}
        </View>
        <Button
          type="secondary"
          size="SM"
          label={t('investments.assetBasket.order.allocationSummary.equalSplit')}
          onPress={onEqualSplitPress}
        />
      </View>
      {!isKeyboardShow && children}
    </View>
  );
}

/**
 * Being absolute, the footer takes no room in the layout and covers what lies beneath it, which is
 * why its height is reported through onLayout.
 */
const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: Theme.borderRadius.xl,
    borderTopRightRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
    ...Shadows.cardStackShadow,
  },
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.S,
    paddingTop: Spacings.M,
    paddingHorizontal: Spacings.L,
  },
  figures: { flex: 1, gap: Spacings.XXS },
});
