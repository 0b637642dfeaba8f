import '#/domain/rewards/programme/texts';
import { StyleSheet, View } from 'react-native';
import { formatDecimal } from '#/components/numbers/decimalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type MemberProps = {
  title: string;
  icon: KivIconName;
  iconSize: number;
  /** Miles or points, which have no decimals. */
  amount: number;
  /** The reading has failed, so that `amount` says nothing. */
  isAmountUnknown: boolean;
  caption: string;
  /** Opens what they are made of. */
  onPress?: () => void;
};

const Title = ({ children }: { children: string }) => (
  <Text type="H2BoldBlack" role="heading" mx="L">
    {children}
  </Text>
);

/** Whether the customer is a member is not known yet, so it has no words. */
export const PartnerHeaderLoading = () => (
  <View testID="PartnerHeaderLoading" style={styles.header}>
    <RectangleLoadingSkeleton width={200} height={32} borderRadius="circular" containerStyle={styles.skeleton} />
    <RectangleLoadingSkeleton width={100} height={28} borderRadius="circular" containerStyle={styles.skeleton} />
    <RectangleLoadingSkeleton width={150} height={20} borderRadius="circular" containerStyle={styles.skeleton} />
  </View>
);

export function PartnerMembershipSummary({
  title,
  icon,
  iconSize,
  amount,
  isAmountUnknown,
  caption,
  onPress,
}: MemberProps) {
  const t = useTranslation();
  const total = (
    <View style={styles.total}>
      <View style={styles.amount}>
        <Icon name={icon} size={iconSize} />
        {isAmountUnknown ? (
          <Text type="BodyMediumBlack">{t('cards.cvp.entry.earned.unavailable')}</Text>
        ) : (
          <Text type="H2BoldBlack" hasTabularFigures>
            {formatDecimal(amount, 0)}
          </Text>
        )}
        {onPress && <Icon name="chevronForward" size={16} />}
      </View>
      <Text type="Label1LightBlack">{caption}</Text>
    </View>
  );
  return (
    <View testID="MembershipSummary" style={styles.header}>
      <Title>{title}</Title>
      {onPress ? <PressableOpacity onPress={onPress}>{total}</PressableOpacity> : total}
    </View>
  );
}

export const PartnerNonMemberHeader = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <View testID="NonMemberHeader" style={styles.header}>
    <Title>{title}</Title>
    <Text type="H3LightBlack" mx="L">
      {subtitle}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  // As high as a member's in every state, so that the card beneath stays in place.
  header: { gap: Spacings.S, minHeight: 100, marginTop: Spacings.M, paddingTop: Spacings.XS },
  skeleton: { opacity: 0.6, marginHorizontal: Spacings.L },
  total: { gap: Spacings.XS, marginHorizontal: Spacings.L },
  amount: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
});
