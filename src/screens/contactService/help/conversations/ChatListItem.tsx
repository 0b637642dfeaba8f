/*
 * Renders one conversation as a row with topic, time, last message and unread badge, and opens the
 * chat on a press. The active chat appears as a highlighted card, and the others as plain rows.
 * Topic icon and time text come from conversationRules, which needs the row's clock and a date
 * writer passed in.
 */
import { useNowEach } from '#/components/dates/useNow';
import '../helpCentreTexts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { CountBadge } from '#/components/countBadge/CountBadge';
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { Conversation } from '../../chat/state/ChatListEntry';
import { getTopicText } from '../../chat/state/getTopicText';
import { getDisplayTimeFromDate, getKivIconFromTopic } from './conversationRules';

/**
 * Without resetUnreadCount the row still opens the chat but leaves the unread count alone.
 */
type Props = { item: Conversation; resetUnreadCount?: (chatThreadId: string) => void };

export function ChatListItem({ item, resetUnreadCount }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const dates = useDayjsi18n();
  // Renders the row again as the clock moves on, so a relative time does not go stale. At 23 hours
  // and 59 minutes the text is still relative, and from 24 hours it is the written date.
  const now = useNowEach('minute');
  // The unread count and media type are split off because only the remaining chat fields go into
  // the route params.
  const { unreadCount, mediaType, ...chat } = item;
  const isActive = chat.status === ChatLifecycleStatus.Active;
  // Every other media type gets the camera icon and the photo text. Without a media type, the
  // message itself is shown.
  const isPdf = mediaType === 'Pdf';
  // One text style covers both the time and the message line, so they stand out together when the
  // chat is active or has something unread.
  const detailType = isActive || unreadCount > 0 ? 'Label2MediumBlack' : 'Label2LightGrey700';

  function open() {
    // Nothing is sent for a chat that is already read. The reset is not awaited, so the chat opens
    // without delay.
    if (unreadCount > 0) resetUnreadCount?.(chat.chatThreadId);
    NavigationService.navigateWithParams(Routes.ChatV2, { chat });
  }

  return (
    <PressableOpacity onPress={open} viewStyle={[styles.row, isActive && styles.active]}>
      <View style={isActive && styles.lowered}>
        <Icon name={getKivIconFromTopic(chat.topic)} size={Spacings.L} />
        {unreadCount > 0 && <CountBadge count={unreadCount} style={styles.badge} />}
      </View>
      <View style={styles.lines}>
        <View style={styles.line}>
          <View style={styles.wide}>
            <Text type="Label1MediumBlack" numberOfLines={1}>
              {getTopicText(t, chat.topic)}
            </Text>
          </View>
          <Text type={detailType}>
            {getDisplayTimeFromDate(chat.date, locale, (day) => dates.getLocalisedFormat('dayMonthYear', day), now)}
          </Text>
        </View>
        <View style={styles.line}>
          {mediaType ? <Icon name={isPdf ? 'file' : 'camera'} size={Spacings.M} /> : null}
          <View style={styles.wide}>
            <Text type={detailType} numberOfLines={1}>
              {mediaType
                ? t(isPdf ? 'contactService.helpCentre.media.pdf' : 'contactService.helpCentre.media.photo')
                : chat.message}
            </Text>
          </View>
        </View>
      </View>
    </PressableOpacity>
  );
}

/**
 * The active style comes after the row style in the list, so its alignment and vertical padding
 * override those of the plain row. The icon is lowered only there, because that row aligns its
 * items to the top and not to the centre.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingVertical: Spacings.M,
    paddingHorizontal: Spacings.L,
  },
  active: {
    alignItems: 'flex-start',
    marginVertical: Spacings.S,
    marginHorizontal: Spacings.L,
    paddingVertical: Spacings.L,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.highlight,
  },
  lowered: { marginTop: Spacings.SM },
  badge: { top: -8, right: -8 },
  lines: { flex: 1, gap: Spacings.XXS },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  wide: { flex: 1 },
});
