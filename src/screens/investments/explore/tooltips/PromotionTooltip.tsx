/*
 * Lays out the shared look of the promotion tooltips: a blue box with title and description, a
 * faint icon behind, and a text link. The wrappers supply words and icon, while the hub's props
 * pass through to InsightsBox.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { HubTooltipProps } from '../../hub/InvestmentsHubContext';

type Props = HubTooltipProps & {
  title: string;
  description: string;
  linkText: string;
  /** Drawn large and faint behind the words. */
  icon: KivIconName;
  containerExtraPadding?: boolean;
};

const ICON_SIZE = 104;

/** A call-out that shows the customer a feature until they dismiss it. */
export function PromotionTooltip({ title, description, linkText, icon, onPress, ...box }: Props) {
  // onPress is taken out of the rest props so that it goes to the text link and is not spread onto
  // the box.
  return (
    <InsightsBox
      {...box}
      hasPointer={false}
      borderRadius={Theme.borderRadius.xl}
      type="blue"
      title={title}
      description={description}
    >
      <View style={styles.drawing}>
        <Icon name={icon} size={ICON_SIZE} color={Colors.Primary.blue} />
      </View>
      <View style={styles.link}>
        <TextLink type="Label2BoldBlack" withUnderline={false} text={linkText} onPress={onPress} style={styles.text} />
      </View>
    </InsightsBox>
  );
}

/**
 * The drawing is laid over its whole parent, so pointerEvents none is needed to let touches
 * through. Its content sits in the bottom right corner, and whatever sticks out is clipped.
 */
const styles = StyleSheet.create({
  drawing: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    opacity: 0.06,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  link: { alignItems: 'flex-start' },
  text: { paddingVertical: Spacings.SM },
});
