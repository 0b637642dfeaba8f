/*
 * Stacks a title, an optional eye button and an amount in a frame of fixed height, with a skeleton
 * in their place during loading. The outer component chooses between skeleton and content; the
 * inner one picks the figure and draws it, or draws nothing after an error. Whether the amount is
 * hidden is the caller's state: the eye reports the press, and the new value has to come back as a
 * prop.
 */
import { StyleSheet, View } from 'react-native';
import { TouchableIcon } from '#/components/cornerIcon/TouchableIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { Spacings } from '#/designKit/theme/Spacings';
import { type AmountOptions, BalanceAmount } from './BalanceAmount';
import { BalanceTitle, GradientBalanceTitle } from './BalanceTitle';
import { LoadingBalance } from './LoadingBalance';
import './texts';

/** The same while it loads, shows or has failed, so that nothing under it moves. */
export const CENTERED_BALANCE_HEIGHT = 72;

type Props = {
  balance?: number;
  /**
   * Read in place of the balance when showAsset is set; the two are not added up here.
   */
  asset?: number;
  showAsset?: boolean;
  isHidden?: boolean;
  /** Puts the eye beside the title. */
  onToggleHidden?: () => void;
  isLoading?: boolean;
  hasError?: boolean;
  amountOptions?: AmountOptions;
  balanceTitleGradient?: GradientColors;
};

/**
 * Loading wins over hasError, because the inner component is not rendered until loading ends.
 */
export function CenteredBalance({ isLoading, ...props }: Props) {
  return (
    <View aria-busy={isLoading} style={styles.frame}>
      {isLoading ? <LoadingBalance /> : <TitledAmount {...props} />}
    </View>
  );
}

function TitledAmount({
  balance,
  asset,
  showAsset,
  isHidden,
  onToggleHidden,
  hasError,
  amountOptions,
  balanceTitleGradient,
}: Props) {
  const t = useTranslation();
  // The title follows the same flag, so a missing asset leaves the frame empty; the plain balance
  // does not step in under the wrong title.
  const value = showAsset ? asset : balance;
  // Compared with undefined, because 0 is a real balance and has to be shown.
  if (hasError || value === undefined) return null;

  return (
    <>
      <View style={[styles.title, onToggleHidden && styles.withEye]}>
        {balanceTitleGradient ? (
          <GradientBalanceTitle
            showAsset={showAsset}
            fontType="Label1LightGrey700"
            textGradient={balanceTitleGradient}
          />
        ) : (
          <BalanceTitle showAsset={showAsset} fontType="Label1LightGrey700" />
        )}
        {onToggleHidden && (
          <TouchableIcon
            iconName={isHidden ? 'hidePassword' : 'seePassword'}
            accessibilityLabel={t(isHidden ? 'accounts.general.liveBalance.show' : 'accounts.general.liveBalance.hide')}
            size={18}
            color={balanceTitleGradient ? Colors.KivPlus.kivPlus : Colors.Supporting.grey700}
            onPress={onToggleHidden}
          />
        )}
      </View>
      <BalanceAmount balance={value} isHidden={isHidden} amountOptions={amountOptions} />
    </>
  );
}

const styles = StyleSheet.create({
  frame: { height: CENTERED_BALANCE_HEIGHT, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  title: { flexDirection: 'row', alignItems: 'center' },
  // The eye's touch area is wider than its drawing.
  withEye: { paddingLeft: Spacings.S },
});
