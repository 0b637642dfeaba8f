import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { GradientCircleSvg } from '#/components/successScreen/GradientCircleSvg';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useParallelTiming } from './useParallelTiming';

export interface Coin {
  readonly rate: string;
  readonly label: string;
  readonly isEarned: boolean;
}

const COIN_SIZE = 86;
/** By which two coins lean towards each other. */
const LEAN = 11;

function CoinFace({ rate, label, isEarned, isBehind }: Coin & { isBehind: boolean }) {
  return (
    <View accessible role="img" aria-label={`${rate}, ${label}`} style={styles.coin}>
      <GradientCircleSvg size={COIN_SIZE} colors={isEarned ? Gradients.Main.BrandDebit : UNEARNED} />
      <View style={[styles.rate, isBehind && styles.rateBehind]}>
        <Text type="H3BoldWhite" hasTabularFigures>
          {rate}
        </Text>
      </View>
      <View style={styles.pill}>
        {isEarned && <View style={styles.pillColour} />}
        <Text type="Label2MediumBlack" numberOfLines={1}>
          {label}
        </Text>
      </View>
    </View>
  );
}

const UNEARNED = [Colors.Supporting.grey700, Colors.Supporting.grey700] as const;

/** A card of progress, crowned with one or two coins that come together as it appears. */
export function RewardProgressCardWrapper({ coins, children }: { coins: readonly Coin[]; children: ReactNode }) {
  const first = useSharedValue(0);
  const second = useSharedValue(0);
  const { animateIn } = useParallelTiming(Theme.duration.calm, [
    { animatedValue: first, valueIn: LEAN, valueOut: 0 },
    { animatedValue: second, valueIn: -LEAN, valueOut: 0 },
  ]);
  const leanTogether = useEffectEvent(animateIn);
  const isPair = coins.length > 1;
  useEffect(() => {
    if (isPair) leanTogether();
  }, [isPair]);

  const firstStyle = useAnimatedStyle(() => ({ transform: [{ translateX: first.get() }] }));
  const secondStyle = useAnimatedStyle(() => ({ transform: [{ translateX: second.get() }] }));

  return (
    <View style={styles.card}>
      <View style={styles.area}>
        <View style={styles.coins}>
          {coins.map((coin, index) => (
            <Animated.View
              key={coin.label}
              style={index === 0 ? [styles.first, firstStyle] : [styles.second, secondStyle]}
            >
              <CoinFace {...coin} isBehind={index > 0} />
            </Animated.View>
          ))}
        </View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: COIN_SIZE / 2,
    paddingTop: 64,
    paddingBottom: 24,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  area: { position: 'absolute', top: -COIN_SIZE / 2, width: '100%', alignItems: 'center' },
  coins: { flexDirection: 'row', zIndex: 100 },
  first: { zIndex: 2 },
  second: { zIndex: 1 },
  coin: { height: COIN_SIZE, alignItems: 'center' },
  rate: { position: 'absolute', top: 0, height: COIN_SIZE - Spacings.S, justifyContent: 'center' },
  // In the middle of what the first coin leaves to be seen.
  rateBehind: { paddingLeft: 2 * LEAN },
  pill: {
    position: 'absolute',
    bottom: -Spacings.XS,
    zIndex: 101,
    paddingHorizontal: 8,
    borderRadius: 100,
    overflow: 'hidden',
    backgroundColor: Colors.Supporting.grey300,
  },
  pillColour: { ...StyleSheet.absoluteFill, borderRadius: 100, backgroundColor: Colors.Supporting.highlight },
});
