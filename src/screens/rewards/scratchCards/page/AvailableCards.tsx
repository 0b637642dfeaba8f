import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { CardLook } from '../cards/cardBackgrounds';
import { FanOfCards } from './FanOfCards';
import './texts';

type Props = CardLook & { count: number; onPress: () => void };

/** The cards that wait to be scratched, and the way to them. */
export function AvailableCards({ count, onPress, ...look }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.block}>
      <FanOfCards {...look} />
      <Text type="H3BoldBlack" role="heading" textAlign="center">
        {count === 0 && t('discover.scratchCards.available.none')}
        {count === 1 && t('discover.scratchCards.available.one')}
        {count > 1 && t('discover.scratchCards.available.many', { count })}
      </Text>
      {count > 0 && <Button type="primary" label={t('discover.scratchCards.available.cta')} onPress={onPress} />}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: Spacings.M } });
