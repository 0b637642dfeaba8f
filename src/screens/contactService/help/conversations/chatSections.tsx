/*
 * Renders the conversation list in two parts: the active chat with ended chats that have unread
 * messages, and below them the ended chats already read. Both take their props straight from the
 * result of useGetConversationChatList, which has done the sorting into groups.
 */
import '../helpCentreTexts';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { ChatListItem } from './ChatListItem';
import type { useGetConversationChatList } from './useGetConversationChatList';

/**
 * Picks props from the hook's return type, so a renamed or changed field there shows up here as a
 * type error.
 */
type Props<Name extends keyof List> = Pick<List, Name | 'resetUnreadCount'>;
type List = ReturnType<typeof useGetConversationChatList>;

/**
 * The active row gets no resetUnreadCount, so opening it marks nothing as read from here. Ended
 * chats with unread messages do get it.
 */
export function ActiveChatSection({
  activeChat,
  endedChatWithNewResponse,
  resetUnreadCount,
}: Props<'activeChat' | 'endedChatWithNewResponse'>) {
  return (
    <>
      {activeChat && <ChatListItem item={activeChat} />}
      {endedChatWithNewResponse.map((item) => (
        <ChatListItem key={item.channelSid} item={item} resetUnreadCount={resetUnreadCount} />
      ))}
    </>
  );
}

export function EndedChatSection({ endedChat, showMore, resetUnreadCount }: Props<'endedChat' | 'showMore'>) {
  const t = useTranslation();
  // Without this the grey heading band would stand above an empty list. It also hides the button
  // for more, which belongs to this section.
  if (endedChat.length === 0) return null;

  return (
    <View>
      <View style={styles.band}>
        <Text type="Label2MediumGrey700" role="heading" mx="L" my="S">
          {t('contactService.helpCentre.chat.endedChat')}
        </Text>
      </View>
      {endedChat.map((item, index) => (
        <Fragment key={item.channelSid || index}>
          {index > 0 && <Divider mx="L" />}
          <ChatListItem item={item} resetUnreadCount={resetUnreadCount} />
        </Fragment>
      ))}
      {showMore && <Button type="tertiary" label={t('contactService.helpCentre.chat.showMore')} onPress={showMore} />}
    </View>
  );
}

const styles = StyleSheet.create({ band: { backgroundColor: Colors.Supporting.grey100 } });
