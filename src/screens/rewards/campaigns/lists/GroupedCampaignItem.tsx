/*
 * Draws one row of a campaign list: thumbnail, title, optional subtitle, optional status pill and
 * a chevron, all inside a single pressable area. Texts and picture come straight from the campaign
 * record, while the pill's look is worked out by a hook from the same record. The caller decides
 * whether the row is the default one, and that changes nothing but the colour of the frame.
 */
import { Image, StyleSheet, View } from 'react-native';
import { dynamicContainer } from '#/components/gradientShapes/CircleView';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Pill } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';
import { useCampaignStatusPillConfig } from '../cards/useCampaignStatusPillConfig';

const ICON_SIZE = 16;
/**
 * Radius of the white item. The frame around it takes this plus 1, equal to its padding, so that
 * the two curves stay parallel.
 */
const ITEM_BORDER_RADIUS = Theme.borderRadius.ml;
/**
 * Also sets the width asked of the image service: 3 * 48 = 144, enough pixels for a screen of
 * density 3.
 */
const THUMBNAIL_SIZE = 48;

/** One campaign of a group. The default one has a frame in the brand's colour. */
export function GroupedCampaignItem({
  campaign,
  isDefault,
  onPress,
}: {
  campaign: CampaignRecord;
  isDefault: boolean;
  onPress: () => void;
}) {
  // A falsy config leaves the pill out.
  const pill = useCampaignStatusPillConfig(campaign);
  const { title, subTitle, coverImage } = campaign;
  return (
    <View style={[styles.frame, isDefault && styles.defaultFrame]}>
      <PressableOpacity onPress={onPress} viewStyle={styles.item}>
        <View style={styles.thumbnail}>
          {coverImage.uri ? (
            <Image
              source={{ uri: capContentfulImageWidth(coverImage.uri, 3 * THUMBNAIL_SIZE) }}
              resizeMode="cover"
              aria-hidden
              style={styles.picture}
            />
          ) : null}
        </View>
        <View style={styles.words}>
          <Text type="Label1BoldBlack">{title}</Text>
          {subTitle ? <Text type="Label2LightGrey700">{subTitle}</Text> : null}
          {pill && <Pill {...pill} containerStyle={styles.pill} />}
        </View>
        <Icon name="chevronForward" size={ICON_SIZE} color={Colors.Supporting.grey700} />
      </PressableOpacity>
    </View>
  );
}

/**
 * The frame is a filled box, not a border: its padding of 1 lets the background show around the
 * item. The default frame swaps only that background, so both kinds of row keep the same size.
 */
const styles = StyleSheet.create({
  frame: { padding: 1, borderRadius: ITEM_BORDER_RADIUS + 1, backgroundColor: Colors.Supporting.grey200 },
  defaultFrame: { backgroundColor: Colors.Primary.brand },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    padding: Spacings.M,
    borderRadius: ITEM_BORDER_RADIUS,
    backgroundColor: Colors.Primary.white,
  },
  thumbnail: { ...dynamicContainer(THUMBNAIL_SIZE, Colors.Supporting.selection), overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  words: { flex: 1, gap: Spacings.XXS },
  pill: { gap: Spacings.XS, marginTop: Spacings.XS },
});
