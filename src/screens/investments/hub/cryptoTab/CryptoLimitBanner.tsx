import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { RemainingExposureLimitFragment } from '#/domain/investments/virtualAssets/virtualAssets.generated';

type Props = { investmentRemainingExposureLimit?: Partial<RemainingExposureLimitFragment>; onPress: () => void };

/** Only while the profile allows more than the customer has chosen. */
export function CryptoLimitBanner({ investmentRemainingExposureLimit: limit, onPress }: Props) {
  const t = useTranslation();
  const highest = limit?.exposureLimitPreviewUsd?.amount;
  const unlocked = limit?.unlockedExposureLimitPreviewUsd?.amount;
  if (highest === undefined || unlocked === undefined || highest <= unlocked) return null;

  return (
    <Card
      gradient="Gradients.Investments.Crypto.Fill"
      gradientDirection="topToBottom"
      borderRadius="xl"
      onPress={onPress}
    >
      <View style={styles.row}>
        <Text type="Label1MediumWhite">{t('investments.explore.va.cryptoLimit.increaseLimit.description')}</Text>
        <Icon name="chevronForward" size={24} color={Colors.Primary.white} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.M,
    padding: Spacings.M,
  },
});
