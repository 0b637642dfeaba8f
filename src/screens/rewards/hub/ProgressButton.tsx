/*
 * Draws a gradient bar with a small round picture, a title, an optional call to action and a
 * chevron, all one pressable area. What a press does is left to the parent. The title is a fixed
 * translation, whereas the call to action comes from the hub's dynamic texts and may be absent.
 */
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Coordinates } from '#/designKit/gradientView/gradientDirections';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { useImages } from '#/designKit/theme/useImages';
import { CHEVRON_ICON_SIZE } from './hubSizes';
import { useRewardHubScreenDynamicTranslation } from './useRewardHubScreenDynamicTranslation';

/** The way to the campaigns that the customer takes part in. */
export function ProgressButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  const translate = useRewardHubScreenDynamicTranslation();
  const images = useImages();
  // An empty string is the fallback, and trimming makes a text of spaces count as empty too. In
  // both cases the element is left out, so it takes up no gap in the row.
  const callToAction = translate('progress.cta', '').trim();
  return (
    <SafeLinearGradient
      colors={Gradients.RewardsHub.MyProgressCard}
      start={Coordinates.left}
      end={Coordinates.right}
      style={styles.bar}
    >
      <PressableOpacity onPress={onPress} viewStyle={styles.row}>
        <View style={styles.disc}>
          <Image aria-hidden source={images?.getImage('newFundDoubleRate')} style={styles.picture} />
        </View>
        <View style={styles.title}>
          <Text type="Label1MediumGrey700">{t('discover.rewards.hub.screen.progress.title')}</Text>
        </View>
        {callToAction ? <Text type="Label1BoldGrey700">{callToAction}</Text> : null}
        <Icon name="chevronForward" size={CHEVRON_ICON_SIZE} color={Colors.Supporting.grey700} />
      </PressableOpacity>
    </SafeLinearGradient>
  );
}

/**
 * Width, height and corner radius of the disc all derive from this: 32 / 2 = 16 makes it a full
 * circle.
 */
const DISC_SIZE = 32;

/**
 * The bar's radius is the disc's 16 plus the row's padding, so both curves share a centre; the 16
 * is written out and must follow DISC_SIZE. The picture is 37 wide in a disc of 32 and sits 2 from
 * the right, so it starts at 32 - 2 - 37 = -7. `overflow: 'hidden'` on the disc cuts off that part
 * and the 5 points below.
 */
const styles = StyleSheet.create({
  bar: { marginHorizontal: Spacings.L, borderRadius: 16 + Spacings.XS, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    padding: Spacings.XS,
    paddingRight: Spacings.M,
  },
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    overflow: 'hidden',
    borderRadius: DISC_SIZE / 2,
    backgroundColor: Colors.SpendingCategories.RemitInstructionBanner,
  },
  picture: { position: 'absolute', top: 0, right: 2, width: 37, height: 37 },
  title: { flex: 1 },
});
