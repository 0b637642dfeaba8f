import '#/domain/remit/texts';
import '#/domain/remit/progress/texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { type ProgressStep, StepStatus } from '#/domain/remit/progress/progressSteps';

const DATE_WIDTH = 83;
const MARK_WIDTH = 40;
const CIRCLE_SIZE = 20;

const { brand, white } = Colors.Primary;
const grey = Colors.Supporting.grey300;
const CIRCLES: Record<
  StepStatus,
  { borderColor: string; backgroundColor: string; icon?: KivIconName; iconColor?: string }
> = {
  Active: { borderColor: brand, backgroundColor: Colors.Supporting.selection },
  Tick: {
    borderColor: Colors.Supporting.selection,
    backgroundColor: Colors.Supporting.selection,
    icon: 'tickBold',
    iconColor: brand,
  },
  End: { borderColor: brand, backgroundColor: brand, icon: 'tickBold', iconColor: white },
  Fail: { borderColor: Colors.State.negative, backgroundColor: Colors.State.negative, icon: 'close', iconColor: white },
  Inactive: { borderColor: grey, backgroundColor: white },
};

export function RemitVerticalProgress({ steps }: { steps: readonly ProgressStep[] }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { getResponsiveValue } = useDimensions();
  const size = getResponsiveValue(CIRCLE_SIZE);

  return (
    <View role="list" style={styles.list}>
      {steps.map(({ stage, status, date }, position) => {
        const { icon, iconColor, ...colors } = CIRCLES[status];
        const isAhead = status === StepStatus.Inactive;
        const isLast = position === steps.length - 1;
        return (
          <View key={stage} role="listitem" style={styles.step}>
            <View style={{ width: getResponsiveValue(DATE_WIDTH) }}>
              {date && (
                <Text
                  type="Label2LightGrey700"
                  textAlign="right"
                >{`${dates.getLocalisedFormat('dayMonth', date)}\n${dates.getLocalisedFormat('time', date)}`}</Text>
              )}
            </View>
            <View style={[styles.mark, { width: getResponsiveValue(MARK_WIDTH) }]} aria-hidden>
              <View style={[styles.circle, colors, { width: size, height: size, borderRadius: size / 2 }]}>
                {icon && <Icon name={icon} size={size / 2} color={iconColor} />}
              </View>
              {!isLast && (
                <View style={[styles.line, { backgroundColor: status === StepStatus.Tick ? brand : grey }]} />
              )}
            </View>
            <View style={[styles.text, !isLast && styles.spaced]}>
              <Text type={isAhead ? 'Label1LightGrey700' : 'Label1MediumBlack'}>
                {t(isAhead && stage === 'COMPLETED' ? 'remit.progress.expected' : `remit.progress.${stage}`)}
              </Text>
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    paddingVertical: Spacings.ML,
    paddingRight: Spacings.M,
    borderTopLeftRadius: Theme.borderRadius.xl,
    borderTopRightRadius: Theme.borderRadius.xl,
    borderBottomWidth: 1,
    borderColor: Colors.Supporting.grey200,
    backgroundColor: white,
  },
  step: { flexDirection: 'row' },
  mark: { alignItems: 'center' },
  circle: { borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
  line: { flex: 1, width: 2, marginVertical: Spacings.XXS, borderRadius: 1 },
  text: { flex: 1 },
  spaced: { paddingBottom: Spacings.XL },
});
