/*
 * Draws a title band with a button that toggles between two figures, the percentage change and the
 * net change. The component keeps no choice of its own: the parent passes in the selected figure
 * and receives the other one through the callback. The label therefore changes only once the
 * parent hands down the new value.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { StatDisplayOption } from './statDisplay';

type Props = {
  title?: string;
  selectedStat: StatDisplayOption;
  onSelectStat: (stat: StatDisplayOption) => void;
};

/** The grey band above the rows. Its button changes the figure that they show. */
export function InvestmentStockListHeader({ title, selectedStat, onSelectStat }: Props) {
  const t = useTranslation();
  // With PERCENTAGE_CHANGE selected this gives NET_CHANGE, and otherwise PERCENTAGE_CHANGE. Both
  // values also form the end of a text key below, so an option added later needs a text of its own
  // as well as a place in this toggle.
  const other =
    selectedStat === StatDisplayOption.PERCENTAGE_CHANGE
      ? StatDisplayOption.NET_CHANGE
      : StatDisplayOption.PERCENTAGE_CHANGE;

  return (
    <View style={styles.band}>
      <View style={styles.title}>
        <Text type="Label2MediumGrey700">{title ?? t('investments.stockList.name')}</Text>
      </View>
      <PressableOpacity
        aria-label={t('investments.stockList.stat.switch', {
          shown: t(`investments.stockList.stat.${selectedStat}`),
          other: t(`investments.stockList.stat.${other}`),
        })}
        onPress={() => onSelectStat(other)}
        viewStyle={styles.button}
      >
        <Text type="Label2MediumBlack">{t(`investments.stockList.stat.${selectedStat}`)}</Text>
        <Icon name="switch" size={14} />
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.M,
    paddingVertical: Spacings.S,
    paddingHorizontal: Spacings.L,
    backgroundColor: Colors.Supporting.grey100,
  },
  title: { flex: 1 },
  button: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
});
