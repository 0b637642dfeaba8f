/*
 * Centres an icon in the coin that Skeleton draws and hands the other badge props on to it. A
 * dimmed badge turns the icon grey; otherwise no colour is passed and Icon uses its own.
 */
import { StyleSheet, View } from 'react-native';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { type BadgeProps, Skeleton } from './Skeleton';

const ICON_SIZE = 24;

type Props = BadgeProps & {
  iconName: KivIconName;
  /** For a figure in the caption whose unit is the icon. */
  'aria-label'?: string;
};

/** A reward other than money. */
export function CoinBadgeWithIcon({ iconName, 'aria-label': label, ...badge }: Props) {
  // The label is taken out of the badge props, so it names the icon and does not reach Skeleton.
  return (
    <Skeleton {...badge}>
      <View style={coinWithIconStyle.container}>
        <Icon
          name={iconName}
          size={ICON_SIZE}
          color={badge.dimmed ? ColorsHex.GREY400 : undefined}
          aria-label={label}
        />
      </View>
    </Skeleton>
  );
}

export const coinWithIconStyle = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
