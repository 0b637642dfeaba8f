import '../texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Tab, TabList } from '#/designKit/tabView/TabList';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ChartType } from '../chart/ChartType';
import { BUTTON_GAP, useSelectorButtonWidth } from './useSelectorButtonWidth';

const BUTTON_HEIGHT = 32;
const MIN_BUTTON_WIDTH = 32;

const CHART_TYPES = Object.values(ChartType);

type Props = {
  selected: ChartType;
  onSelect: (chartType: ChartType) => void;
  isDisabled?: boolean;
};

export function ChartTypeSelector({ selected, onSelect, isDisabled = false }: Props) {
  const t = useTranslation();
  const { onContainerLayout, buttonWidth, containerAvailableWidth } = useSelectorButtonWidth(CHART_TYPES.length);
  const width = Math.max(buttonWidth, MIN_BUTTON_WIDTH);
  // On a narrow phone the buttons move together, or the last would lie out of sight.
  const room = (containerAvailableWidth - CHART_TYPES.length * width) / (CHART_TYPES.length - 1);
  const gap = Math.min(Math.max(room, 0), BUTTON_GAP);

  return (
    <View onLayout={onContainerLayout} style={styles.container}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <TabList
          tabKeys={isDisabled ? [] : CHART_TYPES}
          selectedTab={selected}
          onSelect={onSelect}
          aria-label={t('investments.stockDetails.chart.periods')}
          style={[styles.row, { gap }]}
        >
          {CHART_TYPES.map((chartType) => {
            const isSelected = chartType === selected;
            return (
              <Tab key={chartType} isSelected={isSelected} isDisabled={isDisabled} onPress={() => onSelect(chartType)}>
                <View style={[styles.button, { width }, isSelected && styles.selected]}>
                  <Text type={isSelected ? 'Label2BoldWhite' : 'Label2MediumGrey700'}>
                    {t(`investments.stockDetails.chart.period.${chartType}`)}
                  </Text>
                </View>
              </Tab>
            );
          })}
        </TabList>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginHorizontal: Spacings.L },
  row: { flexDirection: 'row' },
  button: {
    height: BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON_HEIGHT / 2,
  },
  selected: { backgroundColor: Colors.Primary.black },
});
