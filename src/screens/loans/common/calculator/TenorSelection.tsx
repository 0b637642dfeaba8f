import '../texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { animations } from '#/assets/animations/animations';
import { Slider } from '#/components/slider/Slider';
import { useTranslation } from '#/core/texts/useTranslation';
import { LottieAnimation } from '#/designKit/lottie/LottieAnimation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanPill } from '../LoanPill';
import { type TenorBoxCell, TenorBoxes } from './TenorBoxes';

const LOTTIE_SIZE = 35;
const THUMB = {
  size: LOTTIE_SIZE,
  // It covers the thumb's own edge.
  drawing: (
    <LottieAnimation
      source={animations.sliderThumb}
      style={{ width: LOTTIE_SIZE, height: LOTTIE_SIZE, marginLeft: -1, marginTop: -1 }}
    />
  ),
};

type Props = {
  tenor: number;
  minTenor: number;
  maxTenor: number;
  cells: readonly TenorBoxCell[];
  isTenorBoxesVisible: boolean;
  onToggleBoxes: () => void;
  onChange: (tenor: number) => void;
  onPressUnavailable: (tenor: number) => void;
};

/** The usual tenors as boxes, or every month on a slider. */
export function TenorSelection({ tenor, minTenor, maxTenor, cells, isTenorBoxesVisible, ...actions }: Props) {
  const t = useTranslation();
  const inMonths = (count: number) => t('loanOnCard.months', { tenor: count });
  return (
    <View>
      <View style={styles.titleRow}>
        <Text type="H4BoldBlack" role="heading">
          {t('loanOnCard.cashloc.calculator.tenorTitle')}
        </Text>
        <LoanPill
          icon={null}
          text={t(`loanOnCard.cashloc.calculator.${isTenorBoxesVisible ? 'otherTenor' : 'usualTenors'}`)}
          onPress={actions.onToggleBoxes}
        />
      </View>
      {isTenorBoxesVisible ? (
        <TenorBoxes
          cells={cells}
          tenor={tenor}
          onPress={(cell) => (cell.isAvailable ? actions.onChange : actions.onPressUnavailable)(cell.tenor)}
        />
      ) : (
        <View style={styles.slider}>
          <Text type="H2BoldBlack" textAlign="center" hasTabularFigures>
            {inMonths(tenor)}
          </Text>
          <Slider
            aria-label={t('loanOnCard.tenor')}
            minValue={minTenor}
            maxValue={maxTenor}
            value={tenor}
            getLabel={inMonths}
            thumb={THUMB}
            onValueChange={actions.onChange}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacings.L,
  },
  slider: { gap: Spacings.S, paddingHorizontal: Spacings.L, paddingVertical: Spacings.SM },
});
