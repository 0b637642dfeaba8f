/*
 * Draws the two rewards as radio buttons, one for cash interest and one for miles. Each turns the
 * figures of its reward into text parameters and looks up its wording with them. Both then hand
 * their content to one shared frame, which handles the press, the selected background and the
 * state for screen readers. Neither button keeps the selection: it comes in as isSelected, and a
 * press just calls onPress.
 */
import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDecimal } from '#/components/numbers/decimalText';
import { formatCurrency } from '#/components/numbers/money';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { EffectiveRewards } from '#/domain/deposits/products/getEffectiveRewards';
import { ZephyrText } from '#/domain/rewards/zephyr/ZephyrText';
import { ZephyrPill } from './ZephyrPill';

const ZEPHYR_ICON_SIZE = 28;
/**
 * The cash amount stays on one line and shrinks to fit, but not below 40% of its font size.
 */
const SMALLEST_SCALE = 0.4;
const NOT_OFFERED = '–';

/**
 * The buttons pass this on to the frame as it is, and read isSelected themselves to pick colours
 * that show on the selected background.
 */
type Choice = { isSelected: boolean; isDisabled?: boolean; onPress: () => void };
type Props<Reward> = Choice & { reward: Reward; denomination: CurrencyCode };

export function CashButton({ reward, denomination, ...choice }: Props<EffectiveRewards['cash']>) {
  const t = useTranslation();
  const tone = choice.isSelected ? 'White' : 'Grey700';
  // The raw figure and the flag go in as strings beside the formatted amount, so that a text can
  // use either form. An unsupported reward shows a dash, whatever its earnedInterest holds.
  const params = {
    denomination,
    interestAmount: String(reward.earnedInterest),
    formattedAmount: reward.isSupported ? formatCurrency(reward.earnedInterest, denomination) : NOT_OFFERED,
    isCashInterestSupported: String(reward.isSupported),
  };

  return (
    <RewardButton {...choice} title={t('accounts.timeDeposit.openingV2.rewards.cash.title')}>
      <View style={styles.amount}>
        <Text
          type={`H2Bold${tone}`}
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={SMALLEST_SCALE}
          hasTabularFigures
        >
          {t('accounts.timeDeposit.openingV2.rewards.cash.amount', params)}
        </Text>
        <View>
          <Text type={`H4Light${tone}`}>{t('accounts.timeDeposit.openingV2.rewards.cash.denomination', params)}</Text>
        </View>
      </View>
    </RewardButton>
  );
}

export function ZephyrButton({ reward, denomination, ...choice }: Props<EffectiveRewards['zephyr']>) {
  const t = useTranslation();
  const optionalText = useOptionalText();
  // For 1250 miles, zephyrAmount is "1250" and formattedAmount is "1,250".
  const params = {
    denomination,
    zephyrAmount: String(reward.zephyrAmount),
    formattedAmount: reward.isSupported ? formatDecimal(reward.zephyrAmount) : NOT_OFFERED,
    isZephyrSupported: String(reward.isSupported),
  };
  // Without a label there is no pill, and its drawer goes with it, whatever the drawer texts say.
  // With a label but a blank drawer title, the pill stays and loses its info button.
  const pillLabel = optionalText('accounts.timeDeposit.openingV2.rewards.zephyr.pill.label', params);
  const pill = pillLabel ? (
    <ZephyrPill
      label={pillLabel}
      drawerTitle={optionalText('accounts.timeDeposit.openingV2.rewards.zephyr.pill.drawer.title', params)}
      drawerDescription={optionalText('accounts.timeDeposit.openingV2.rewards.zephyr.pill.drawer.description', params)}
    />
  ) : null;

  return (
    <RewardButton {...choice} title={t('accounts.timeDeposit.openingV2.rewards.zephyr.title', params)} footer={pill}>
      <ZephyrText
        isNamed
        iconSize={ZEPHYR_ICON_SIZE}
        iconColor={choice.isSelected ? Colors.Primary.white : Colors.Supporting.grey700}
        fontType={choice.isSelected ? 'H2BoldWhite' : 'H2BoldGrey700'}
        postIconText={t('accounts.timeDeposit.openingV2.rewards.zephyr.amount', params)}
      />
    </RewardButton>
  );
}

type FrameProps = Choice & { title: string; footer?: ReactNode; children: ReactNode };

/** The footer lies outside the pressable, so that a screen reader reaches the button in it. */
function RewardButton({ title, isSelected, isDisabled, onPress, footer, children }: FrameProps) {
  // The selected background is on the outer view, so that it runs behind the footer as well. The
  // pressable grows into the height that the footer leaves, so a press counts anywhere above it.
  return (
    <View style={[styles.frame, isSelected && styles.selected]}>
      <PressableOpacity
        role="radio"
        aria-checked={isSelected}
        disabled={isDisabled}
        onPress={onPress}
        rootStyle={styles.pressable}
        viewStyle={styles.content}
      >
        <Text type={isSelected ? 'Label2LightWhite' : 'Label2LightGrey700'}>{title}</Text>
        {children}
      </PressableOpacity>
      {footer}
    </View>
  );
}

/**
 * The flex of the frame shares the row equally between two buttons, and gives one button the whole
 * row when the other is hidden.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, borderRadius: Theme.borderRadius.l, backgroundColor: Colors.Primary.white },
  selected: { backgroundColor: Colors.Primary.brand },
  pressable: { flexGrow: 1, borderRadius: Theme.borderRadius.l },
  amount: { flexDirection: 'row', alignItems: 'baseline', gap: Spacings.XS },
  content: { padding: Spacings.SM },
});
