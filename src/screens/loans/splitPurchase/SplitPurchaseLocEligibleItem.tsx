/*
 * Draws one purchase as a checkbox row, with its icon, name, date, amount and a tick box. It holds
 * no state: the parent says whether it is selected or disabled and decides what a press changes.
 */
import './texts';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ActivityIcon } from '#/domain/activities/rows/ActivityIcon';
import type { EligiblePurchaseFragment } from './splitPurchase.generated';

/**
 * The two flags are independent, and a row that is both shows its tick faded and can't be pressed.
 * A parent that blocks further choices must leave selected rows enabled if they are to be
 * unticked.
 */
type Props = { purchase: EligiblePurchaseFragment; isSelected: boolean; isDisabled: boolean; onPress: () => void };

export function SplitPurchaseLocEligibleItem({ purchase, isSelected, isDisabled, onPress }: Props) {
  const t = useTranslation();
  // The formatter is a plain function and can't call a hook, so the date helper is obtained here
  // and passed in.
  const dates = useDayjsi18n();
  // The whole row is the checkbox, for touch and for screen readers, and the small box only
  // pictures its state. A purchase that hasn't settled shows a label where its date would be.
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.row, isSelected && styles.selected, isDisabled && styles.disabled]}
    >
      <ActivityIcon categoryId={purchase.category} merchantLogoId={purchase.merchantLogo} />
      <View style={styles.texts}>
        <Text type="Label1MediumBlack" numberOfLines={2}>
          {purchase.name}
        </Text>
        <Text type="Label2LightGrey700">
          {purchase.settled
            ? formatStatementDate(purchase.timestamp, dates)
            : t('loanOnCard.splitPurchase.list.unsettled')}
        </Text>
      </View>
      <Text type="Label1MediumBlack" hasTabularFigures>
        {inHkd(purchase.amount)}
      </Text>
      <View style={[styles.box, isSelected && styles.ticked]}>
        {isSelected && <Icon name="tickBold" size={12} color={Colors.Primary.white} />}
      </View>
    </Pressable>
  );
}

/**
 * State styles come after the base style in each array, so their values win. The ticked style
 * changes only colours and keeps the border width, and the empty box is drawn too, so nothing
 * moves when a row is ticked.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.L,
  },
  selected: { backgroundColor: Colors.Supporting.selection },
  disabled: { opacity: 0.3 },
  texts: { flex: 1 },
  box: {
    width: Spacings.ML,
    height: Spacings.ML,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Colors.Supporting.grey500,
    borderRadius: 6,
  },
  ticked: { borderColor: Colors.Primary.brand, backgroundColor: Colors.Primary.brand },
});
