/*
 * Lays out an activity row: icon, title with an optional line below it, and the amount column on
 * the right. The middle column takes the width left over, and its texts are cut to one line each.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SMALL_ICON_SIZE } from './ActivityIcon';
import { ActivityListItemRightComponent, type RightProps } from './ActivityListItemRightComponent';

/**
 * The icon's 40 plus the same spacing above and below. The row uses it as a minimum, so taller
 * content can still stretch it.
 */
export const ACTIVITY_ROW_HEIGHT = SMALL_ICON_SIZE + 2 * Spacings.SM;

type Props = { icon: ReactNode; title: string; timeInfo?: string; rightProps: RightProps };

export function ActivityListItemView({ icon, title, timeInfo, rightProps }: Props) {
  return (
    <View accessible role="listitem" style={styles.row}>
      {icon}
      <View style={styles.center}>
        <Text type="Label1MediumBlack" numberOfLines={1}>
          {title}
        </Text>
        {timeInfo ? (
          <Text type="Label2LightGrey700" numberOfLines={1}>
            {timeInfo}
          </Text>
        ) : null}
      </View>
      <ActivityListItemRightComponent {...rightProps} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: ACTIVITY_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingHorizontal: Spacings.M,
  },
  center: { flex: 1 },
});
