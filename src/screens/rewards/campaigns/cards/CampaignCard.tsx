/*
 * Draws a wide card with the cover picture and status pill on top and the title and call to action
 * beneath. The whole card is one press target, and spacing props go to the view around it.
 * Picture, pill and label can each be missing without the frame or the bottom row losing its
 * place.
 */
import { Image, StyleSheet, View } from 'react-native';
import { PressableCard } from '#/components/pressableCard/PressableCard';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Pill } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { getSpacingStyle, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { Spacings } from '#/designKit/theme/Spacings';
import type { CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';
import { useCampaignStatusPillConfig } from './useCampaignStatusPillConfig';

/**
 * The limit put on the requested image, not a layout size: on screen the picture fills its frame.
 */
const PICTURE_WIDTH = 800;
const CHEVRON_SIZE = 16;

type Props = SpacingProps & { item: CampaignRecord; onPress: () => void };

/** A campaign, or a group of them, across the full width. */
export function CampaignCard({ item, onPress, ...spacing }: Props) {
  // No progress is passed, so the pill here rests on the enrolment status alone and is undefined
  // when that has none to show.
  const pill = useCampaignStatusPillConfig(item);
  const { title, ctaLabel, coverImage } = item;

  return (
    <View style={getSpacingStyle(spacing)}>
      <PressableCard onPress={onPress} testID="CampaignCard">
        <View style={styles.frame}>
          {coverImage.uri ? (
            <Image
              source={{ uri: capContentfulImageWidth(coverImage.uri, PICTURE_WIDTH) }}
              resizeMode="cover"
              aria-hidden
              style={styles.picture}
            />
          ) : null}
          {pill && <Pill {...pill} containerStyle={styles.pill} />}
        </View>
        <View style={styles.strip} />
        <View style={styles.content}>
          <Text type="H4BoldBlack">{title}</Text>
          <View style={styles.action}>
            <View style={styles.label}>{ctaLabel ? <Text type="Label1LightGrey700">{ctaLabel}</Text> : null}</View>
            <Icon name="chevronForward" size={CHEVRON_SIZE} color={Colors.Supporting.grey700} />
          </View>
        </View>
      </PressableCard>
    </View>
  );
}

/**
 * The frame takes its height from its width, so 329 wide gives 132 high, with or without a
 * picture; its colour fills the gap meanwhile. The label keeps its flex and minimum height even
 * when empty, which holds the chevron at the right and the row at its height. The pill is placed
 * against the frame's upper right corner.
 */
const styles = StyleSheet.create({
  frame: { aspectRatio: 329 / 132, backgroundColor: Colors.Supporting.selection },
  picture: { width: '100%', height: '100%' },
  pill: { position: 'absolute', top: Spacings.SM, right: Spacings.SM, gap: Spacings.XS, paddingVertical: Spacings.XS },
  strip: { height: Spacings.XS, backgroundColor: Colors.Primary.white },
  content: { padding: Spacings.M, paddingTop: Spacings.SM },
  action: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacings.S },
  label: { flex: 1, justifyContent: 'center', minHeight: Spacings.XXL },
});
