import type { ReactNode } from 'react';
import { use } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteArguments, RouteName } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { DEFAULT_HORIZONTAL_PADDING } from '#/designKit/theme/Theme';
import { ActivityListContext } from '../list/ActivityListContext';
import { SMALL_ICON_SIZE } from './ActivityIcon';
import type { RightProps } from './ActivityListItemRightComponent';
import { ActivityListItemRightComponent } from './ActivityListItemRightComponent';

export const ACTIVITY_ROW_HEIGHT = SMALL_ICON_SIZE + 2 * Spacings.SM;

type Props<Name extends RouteName> = {
  id: string;
  icon: ReactNode;
  title: ReactNode;
  timeInfo?: string;
  rightProps?: RightProps;
  /** The route and its parameters, for a row that does not lead to its record's detail. */
  customNavigationParams?: RouteArguments<Name>;
};

export function ActivityListItemView<Name extends RouteName>({
  id,
  icon,
  title,
  timeInfo,
  rightProps,
  customNavigationParams,
}: Props<Name>) {
  const open = () =>
    customNavigationParams
      ? NavigationService.navigateWithParams<Name>(...customNavigationParams)
      : NavigationService.push(Routes.ActivityDetail, { activityId: id });

  return (
    <ActivityListItemBase onPress={open}>
      <View style={styles.icon}>{icon}</View>
      <View style={styles.center}>
        {typeof title === 'string' ? (
          <Text type="Label1MediumBlack" numberOfLines={2}>
            {title}
          </Text>
        ) : (
          title
        )}
        {timeInfo ? <Text type="Label2LightGrey700">{timeInfo}</Text> : null}
      </View>
      {rightProps && <ActivityListItemRightComponent {...rightProps} />}
    </ActivityListItemBase>
  );
}

function ActivityListItemBase({ onPress, children }: { onPress: () => void; children: ReactNode }) {
  const { isPressDisabled, isInCard } = use(ActivityListContext);
  const row = [styles.row, isInCard && styles.inCard];

  return isPressDisabled ? (
    <View accessible testID="ActivityRow" style={row}>
      {children}
    </View>
  ) : (
    <Pressable
      role="button"
      testID="ActivityRow"
      onPress={onPress}
      style={({ pressed }) => [row, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Spacings.SM,
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
  },
  inCard: { paddingHorizontal: Spacings.M },
  pressed: { backgroundColor: Colors.Supporting.grey100 },
  icon: { width: SMALL_ICON_SIZE, height: SMALL_ICON_SIZE, justifyContent: 'center' },
  center: { flex: 1, marginLeft: Spacings.M, marginRight: Spacings.S },
});
