import '#/domain/activities/detail/texts';
import { StyleSheet, View } from 'react-native';
import { Flag } from '#/components/cornerIcon/Flag';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { RateProps } from './useRateInfo';
import { formatRate, useRateInfo } from './useRateInfo';

const RATE_FLAG_SIZE = 40;
const SWITCH_SIZE = 24;
const EDIT_TOUCH_MARGIN = 10;

export function CurrencyRate(props: RateProps) {
  const { leftCurrency, rightCurrency, displayRate, flipCurrencies } = useRateInfo(props);
  return (
    <View style={styles.rate}>
      <FlagRate currency={leftCurrency} amount={1} />
      <SwitchButton onPress={flipCurrencies} />
      <FlagRate currency={rightCurrency} amount={displayRate} />
    </View>
  );
}

export function FlagRate({
  currency,
  amount,
  onEditPress,
}: {
  currency: string;
  amount: number;
  onEditPress?: () => void;
}) {
  const t = useTranslation();
  return (
    <View style={styles.side}>
      <Flag currency={currency} size={RATE_FLAG_SIZE} />
      <View style={styles.figure}>
        <Text type="H4BoldBlack" hasTabularFigures>
          {formatRate(amount)} <Text type="Label1LightGrey700">{currency}</Text>
        </Text>
        {onEditPress && (
          <PressableOpacity aria-label={t('common.cta.edit')} hitSlop={EDIT_TOUCH_MARGIN} onPress={onEditPress}>
            <Icon name="edit" size={16} />
          </PressableOpacity>
        )}
      </View>
    </View>
  );
}

type SwitchButtonProps = { onPress: () => void; icon?: KivIconName; 'aria-label'?: string };

export function SwitchButton({ onPress, icon = 'switch', 'aria-label': label }: SwitchButtonProps) {
  const t = useTranslation();
  return (
    <PressableOpacity aria-label={label ?? t('transactions.activityDetail.cta.flipRate')} onPress={onPress}>
      <CircleView size={SWITCH_SIZE} backgroundColor={Colors.Primary.black}>
        <Icon name={icon} size={14} color={Colors.Primary.white} />
      </CircleView>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  rate: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: Spacings.S },
  side: { flex: 1, alignItems: 'center', gap: Spacings.S },
  figure: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
});
