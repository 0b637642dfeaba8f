/*
 * Offers the horizons of the trading signals as a row of pills and reports the one pressed. It
 * holds no selection of its own: the parent passes the selected horizon back in, and until it does
 * the highlight stays where it was.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Tab, TabList } from '#/designKit/tabView/TabList';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { HORIZONS, type Horizon } from './signalScores';

type Props = { selected: Horizon; onSelect: (horizon: Horizon) => void };

export function ChartHorizonSelector({ selected, onSelect }: Props) {
  const t = useTranslation();
  // A third of the window less three times the ML spacing, so a window of 390 gives 130 minus
  // that. It is applied as a minimum, so a longer label can still widen its pill.
  const optionWidth = useDimensions().width / 3 - 3 * Spacings.ML;
  return (
    <TabList tabKeys={HORIZONS} selectedTab={selected} onSelect={onSelect} style={styles.row}>
      {HORIZONS.map((horizon) => {
        const isSelected = horizon === selected;
        return (
          <Tab key={horizon} isSelected={isSelected} onPress={() => onSelect(horizon)}>
            <View style={[styles.option, { minWidth: optionWidth }, isSelected && styles.selected]}>
              <Text type={isSelected ? 'Label2BoldWhite' : 'Label2MediumGrey700'} textAlign="center">
                {t(`investments.tradingSignal.horizon.${horizon}`)}
              </Text>
            </View>
          </Tab>
        );
      })}
    </TabList>
  );
}

/**
 * The selected style comes last in the array above, so it adds its black background without
 * replacing the pill's padding or radius.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  option: {
    alignItems: 'center',
    paddingHorizontal: Spacings.SM,
    paddingVertical: Spacings.S,
    borderRadius: Theme.borderRadius.xxl,
  },
  selected: { backgroundColor: Colors.Primary.black },
});
