/*
 * Draws one campaign as a radio card. The parent owns the selection and passes it in, and the card
 * only reports a press. Whether the campaign can be joined decides the rest: if so, the card shows
 * a round mark and, given an end date, the days left; if not, it is disabled and shows a status
 * pill in place of the mark.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useNow } from '#/components/dates/useNow';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Pill } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { CampaignEnrolmentStatus, type CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';
import { getDaysCount } from '#/domain/rewards/campaigns/getDaysCount';
import { CompletionStatusPill } from '../cards/CompletionStatusPill';
import { useCampaignStatusPillConfig } from '../cards/useCampaignStatusPillConfig';

/**
 * Upper limit for the width of the requested picture, so that a card does not load a needlessly
 * large one.
 */
const PICTURE_WIDTH = 800;
/**
 * Half of it, 12, is the corner radius that makes the mark a circle.
 */
const MARK_SIZE = 24;

/**
 * isDisabled locks the card from outside, in addition to its own check of the enrolment status;
 * either one is enough.
 */
type Props = { campaign: CampaignRecord; isSelected: boolean; isDisabled: boolean; onSelect: () => void };

/** One reward to choose. What can no longer be joined says why. */
export function CampaignItem({ campaign, isSelected, isDisabled, onSelect }: Props) {
  const { title, subTitle, coverImage, enrolmentEndDate, enrolmentStatus } = campaign;
  // The days left are counted from this moment.
  const now = useNow();
  const canJoin = enrolmentStatus === CampaignEnrolmentStatus.canJoin;
  // Called for joinable cards too, although they do not show it, because a hook must not depend on
  // a condition. Without a pill the row holds only the words.
  const pill = useCampaignStatusPillConfig(campaign);
  // The picture is hidden from screen readers, as the title already names the campaign. Without a
  // picture the coloured frame stays, so the card keeps its shape.
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      disabled={isDisabled || !canJoin}
      onPress={onSelect}
      style={[styles.card, isSelected && styles.selected]}
    >
      <View style={styles.frame}>
        {coverImage.uri ? (
          <Image
            source={{ uri: capContentfulImageWidth(coverImage.uri, PICTURE_WIDTH) }}
            resizeMode="cover"
            aria-hidden
            style={styles.picture}
          />
        ) : null}
        {enrolmentEndDate && canJoin && (
          <CompletionStatusPill
            completionStatus={{ completed: false, dayLeft: getDaysCount(enrolmentEndDate, undefined, now) }}
          />
        )}
      </View>
      <View style={styles.row}>
        <View style={styles.words}>
          <Text type="H4BoldBlack">{title}</Text>
          {subTitle ? <Text type="Label1LightGrey700">{subTitle}</Text> : null}
        </View>
        {canJoin ? (
          <View style={[styles.mark, isSelected && styles.chosenMark]}>
            {isSelected && <Icon name="tickBold" size={14} color={Colors.Primary.white} />}
          </View>
        ) : (
          pill && <Pill {...pill} containerStyle={styles.pill} />
        )}
      </View>
    </Pressable>
  );
}

/**
 * An unselected card has a white border of the same width as the selected one, so choosing it
 * changes the colour and moves nothing. The ratio of the frame fixes its height before the picture
 * has loaded: 329 wide gives 132 high.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 2,
    borderColor: Colors.Primary.white,
    borderRadius: Theme.borderRadius.xl,
    overflow: 'hidden',
    backgroundColor: Colors.Primary.white,
  },
  selected: { borderColor: Colors.Primary.brand },
  frame: { aspectRatio: 329 / 132, backgroundColor: Colors.Supporting.selection },
  picture: { width: '100%', height: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, padding: Spacings.M },
  words: { flex: 1, gap: Spacings.XS },
  mark: {
    width: MARK_SIZE,
    height: MARK_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.Supporting.grey500,
    borderRadius: MARK_SIZE / 2,
  },
  chosenMark: { borderColor: Colors.Primary.brand, backgroundColor: Colors.Primary.brand },
  pill: { gap: Spacings.XS, paddingVertical: Spacings.XS },
});
