import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ProgressCircle } from './ProgressCircle';

const CONNECTOR_WIDTH = 3;

export interface StepperItem {
  isCompleted: boolean;
  title: string;
  description?: string;
  /** Shown in a column of its own, in the vertical form only. */
  rightLabel?: string;
}

interface StepperItemProps extends StepperItem {
  isLastItem: boolean;
  isNextStepCompleted?: boolean;
}

export function VerticalStepperItem({
  isCompleted,
  title,
  description,
  rightLabel,
  isLastItem,
  isNextStepCompleted,
  rightContainerStyle,
}: StepperItemProps & { rightContainerStyle?: StyleProp<ViewStyle> }) {
  return (
    <View style={styles.verticalItem}>
      <View style={styles.rail}>
        <ProgressCircle isCompleted={isCompleted} ringColor={Colors.Supporting.grey400} />
        {!isLastItem && (
          <View style={styles.verticalSlot}>
            {isCompleted && <View style={[styles.fill, !isNextStepCompleted && styles.upperHalf]} />}
          </View>
        )}
      </View>
      <View style={[styles.content, !isLastItem && styles.contentBeforeNext]}>
        <View style={styles.centre}>
          <Text type={isCompleted ? 'Label1MediumBlack' : 'Label1MediumGrey700'}>{title}</Text>
          {description ? <Text type="Label2LightGrey700">{description}</Text> : null}
        </View>
        {rightLabel ? (
          <View style={[styles.right, rightContainerStyle]}>
            <Text type="Label1LightGrey700" textAlign="right">
              {rightLabel}
            </Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

export function HorizontalStepperItem({
  isCompleted,
  title,
  description,
  isFirstItem,
  isLastItem,
  isNextStepCompleted,
}: StepperItemProps & { isFirstItem: boolean }) {
  return (
    <View style={styles.horizontalItem}>
      <View style={styles.markRow}>
        <View style={[styles.horizontalSlot, isFirstItem && styles.unseen]}>
          {isCompleted && <View style={styles.fill} />}
        </View>
        <ProgressCircle isCompleted={isCompleted} ringColor={Colors.Supporting.grey400} />
        <View style={[styles.horizontalSlot, isLastItem && styles.unseen]}>
          {isCompleted && <View style={[styles.fill, !isNextStepCompleted && styles.roundEnd]} />}
        </View>
      </View>
      <View style={styles.caption}>
        <Text type={isCompleted ? 'Label2MediumBlack' : 'Label2MediumGrey700'} textAlign="center">
          {title}
        </Text>
        {description ? (
          <Text type="Label2LightGrey700" textAlign="center">
            {description}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  verticalItem: { flexDirection: 'row' },
  rail: { alignItems: 'center' },
  content: { flex: 1, flexDirection: 'row', marginTop: -3 },
  contentBeforeNext: { paddingBottom: Spacings.M },
  centre: { flex: 1, marginLeft: Spacings.M },
  right: { maxWidth: '50%', alignItems: 'flex-end', marginLeft: Spacings.M },
  horizontalItem: { flex: 1, alignItems: 'center' },
  markRow: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  caption: { alignSelf: 'stretch', marginTop: Spacings.XS, paddingHorizontal: Spacings.XS },
  verticalSlot: { flex: 1, width: CONNECTOR_WIDTH, backgroundColor: Colors.Supporting.grey200 },
  horizontalSlot: { flex: 1, height: CONNECTOR_WIDTH, backgroundColor: Colors.Supporting.grey200 },
  unseen: { opacity: 0 },
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: Colors.Primary.brand },
  upperHalf: { bottom: '50%', borderBottomLeftRadius: CONNECTOR_WIDTH, borderBottomRightRadius: CONNECTOR_WIDTH },
  roundEnd: { borderTopRightRadius: CONNECTOR_WIDTH, borderBottomRightRadius: CONNECTOR_WIDTH },
});
