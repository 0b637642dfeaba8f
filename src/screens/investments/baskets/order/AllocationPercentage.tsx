/*
 * Shows a label and a percentage side by side, in text styles picked by the theme. It does no
 * arithmetic or formatting of its own.
 */
import '#/domain/investments/baskets/texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/** `displayPercentage` is written already. On a dark ground `theme` is anything but "light". */
export function AllocationPercentage({
  displayPercentage,
  theme,
}: {
  displayPercentage: string;
  theme: 'light' | 'dark';
}) {
  const t = useTranslation();
  // In both themes the figure is one weight heavier than its label: medium beside light, or bold
  // beside medium.
  const isLight = theme === 'light';

  return (
    <View style={styles.row}>
      <Text type={isLight ? 'Label2LightBlack' : 'Label2MediumWhite'}>
        {t('investments.assetBasket.order.allocationSummary.label')}
      </Text>
      <Text type={isLight ? 'Label2MediumBlack' : 'Label2BoldWhite'} hasTabularFigures>
        {displayPercentage}
      </Text>
    </View>
  );
}

/**
 * Wrapping lets the figure drop below a long label.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.XS } });
