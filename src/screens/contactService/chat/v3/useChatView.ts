import { useEffect } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { useTranslation } from '#/core/texts/useTranslation';
import { TOPICS } from '#/store/chat/topics';
import { enterChat, leaveChat } from '#/store/chatV3/chatV3Slice';
import { removeDeliveredCopies } from '../files/fileTransfer';
import { useChat } from './useChat';
import '#/store/chat/topicTexts';

const leave: AppThunk = (dispatch, getState) => {
  dispatch(leaveChat());
  void removeDeliveredCopies(getState().chatV3.messages);
};

export function useChatView(openingTopic?: string) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const customerId = useTypedSelector((state) => state.auth.customerId);
  const chat = useChat(openingTopic);

  useEffect(() => {
    dispatch(enterChat());
    return () => dispatch(leave);
  }, [dispatch]);

  const topics = TOPICS.map((topic) => ({ topic, label: t(`contactService.chat.v3.topic.${topic}`) }));
  return { ...chat, customerId, topics, showInputToolbar: !chat.isLoading };
}

export type ChatViewModel = ReturnType<typeof useChatView>;
