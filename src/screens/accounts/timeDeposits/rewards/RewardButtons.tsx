/*
 * Shows the choice between cash and miles: a title with an optional explanation, and a radio group
 * of the two buttons below it. The caller owns the selection. It comes down as rewardType, and a
 * press reports the wanted type through setRewardType; the buttons change once the caller passes
 * the new value back.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { type CurrencyCode, TimeDepositInterestType } from '#/core/graphql/schema.generated';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { EffectiveRewards } from '#/domain/deposits/products/getEffectiveRewards';
import { Explanation } from './Explanation';
import { CashButton, ZephyrButton } from './RewardButton';

type Props = {
  effectiveRewards: EffectiveRewards;
  denomination: CurrencyCode;
  rewardType: TimeDepositInterestType;
  setRewardType: (rewardType: TimeDepositInterestType) => void;
  /**
   * Hiding a reward leaves rewardType alone, so if the hidden one is selected, no button shows as
   * selected.
   */
  hideCash?: boolean;
  hideZephyr?: boolean;
  isDisabled?: boolean;
};

export function RewardButtons({ effectiveRewards, rewardType, setRewardType, hideCash, hideZephyr, ...shared }: Props) {
  const t = useTranslation();
  const optionalText = useOptionalText();
  const { interestPayoutMode, cash, zephyr } = effectiveRewards;
  const title = t('accounts.timeDeposit.openingV2.rewards.title', { interestPayoutMode });
  // Builds the props for one button. Here shared holds the denomination and isDisabled, so both
  // rewards are disabled together.
  const choiceOf = (type: TimeDepositInterestType) => ({
    ...shared,
    isSelected: rewardType === type,
    // Runs for the selected button too, so setRewardType can receive the type that is already set.
    onPress: () => setRewardType(type),
  });

  return (
    <View>
      <View style={styles.title}>
        <Text type="Label1LightBlack">{title}</Text>
        <Explanation
          title={optionalText('accounts.timeDeposit.openingV2.rewards.drawer.title')}
          description={t('accounts.timeDeposit.openingV2.rewards.drawer.description')}
        />
      </View>
      <View role="radiogroup" aria-label={title} style={styles.buttons}>
        {!hideCash && <CashButton reward={cash} {...choiceOf(TimeDepositInterestType.Cash)} />}
        {!hideZephyr && <ZephyrButton reward={zephyr} {...choiceOf(TimeDepositInterestType.Zephyr)} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginBottom: Spacings.SM },
  buttons: { flexDirection: 'row', gap: Spacings.S },
});
