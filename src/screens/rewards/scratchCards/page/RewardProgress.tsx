/*
 * Renders a bordered row with the number of scratched cards beside the total won. The reward type
 * affects only how the total is written, not the counter. CardsCount is exported and needs nothing
 * but a number, so it can also stand outside the row.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { GradientPatternCard } from '#/components/gradientShapes/GradientPatternCard';
import { addCommas } from '#/components/numbers/decimalText';
import { ScratchCardRewardType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { ZephyrText } from '#/domain/rewards/zephyr/ZephyrText';
import './texts';

type Props = { totalAmount: number; totalCardsCount: number; rewardType?: ScratchCardRewardType };

/** How many cards the customer has scratched, and what was behind them. */
export function RewardProgress({ totalAmount, totalCardsCount, rewardType }: Props) {
  // A missing reward type, like every type other than ZephyrFlat, shows the total in HKD. A caller
  // with a Zephyr total must therefore pass the type, or 5000 would read as 5000 dollars.
  const t = useTranslation();
  return (
    <View style={styles.root}>
      <CardsCount count={totalCardsCount} />
      <View style={styles.total}>
        <Text type="Label1LightGrey700">{t('discover.scratchCards.rewardProgress.totalRewards')}</Text>
        {rewardType === ScratchCardRewardType.ZephyrFlat ? (
          <ZephyrText postIconText={addCommas(totalAmount)} fontType="H4BoldBlack" />
        ) : (
          <Amount amount={totalAmount} currencyLabel="HKD" fontSize="m" />
        )}
      </View>
    </View>
  );
}

/**
 * The number and the label are laid over the image by absolute position. Both have font scaling
 * off because the box has a fixed size, which larger system text would outgrow.
 */
export function CardsCount({ count }: { count: number }) {
  const t = useTranslation();
  return (
    <View style={styles.counter}>
      <Image aria-hidden source={getImage('scratchedCardsCount')} resizeMode="contain" style={styles.image} />
      <View style={styles.countContainer}>
        <Text type="H3BoldBlack" allowFontScaling={false}>
          {count}
        </Text>
      </View>
      <GradientPatternCard borderRadius="l" gradient="S5PurpleBlue" style={styles.labelContainer}>
        <Text type="Label2LightWhite" numberOfLines={1} allowFontScaling={false}>
          {t('discover.scratchCards.rewardProgress.counterLabel')}
        </Text>
      </GradientPatternCard>
    </View>
  );
}

/**
 * The counter is 96 high and its image 84, so the label pinned to the bottom ends 12 below the
 * image. The counter's alignItems also centres the absolute children, which set no left or right.
 */
const styles = StyleSheet.create({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.L,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
  total: { flex: 1, gap: Spacings.XS },
  counter: { width: 104, height: 96, alignItems: 'center' },
  image: { width: 104, height: 84 },
  countContainer: { position: 'absolute', top: 26 },
  labelContainer: { position: 'absolute', bottom: 0, paddingHorizontal: Spacings.S, paddingVertical: Spacings.XXS },
});
