import './texts';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { ProductRef } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCardInfo } from '../data/useCardInfo';
import { CardMarks } from '../face/CardMarks';
import { DigitalCard } from '../face/DigitalCard';

const PAUSE = 600;
const TURN = { duration: 700 };

/** The card turns over once, from one account to the other. */
export function SwitchAnimation({ to }: { to: 'credit' | 'main' }) {
  const t = useTranslation();
  const cardType = useCardInfo().mainCard?.productRef ?? ProductRef.PlasticCard;
  const turn = useSharedValue(1);
  const front = useAnimatedStyle(() => ({ transform: [{ scaleX: Math.max(0, turn.get()) }] }));
  const back = useAnimatedStyle(() => ({ transform: [{ scaleX: Math.max(0, -turn.get()) }] }));

  useEffect(() => turn.set(withDelay(PAUSE, withTiming(-1, TURN))), [turn]);

  const face = (account: typeof to) => (
    <DigitalCard cardType={cardType}>
      <CardMarks label={t(`cards.account.${account}`)} />
    </DigitalCard>
  );

  return (
    <View aria-hidden style={styles.stage}>
      <Animated.View style={front}>{face(to === 'credit' ? 'main' : 'credit')}</Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, back]}>{face(to)}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ stage: { marginTop: Spacings.XL, marginBottom: Spacings.M } });
