/*
 * Adds to useChat what the chat screen shows around the timeline: translated topic choices, the
 * customer id and whether the input toolbar is visible. It also tells the store when the chat is
 * entered and left, following the mounting of the screen.
 */
import { useEffect } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { useTranslation } from '#/core/texts/useTranslation';
import { removeDeliveredCopies } from '../files/fileTransfer';
import { enterChat, leaveChat } from '../state/chatV3Slice';
import { TOPICS } from '../state/topics';
import { type ChatOpening, useChat } from './useChat';
import '../state/topicTexts';

/**
 * The messages are read after leaveChat has run, so the clean-up sees the state that action leaves
 * behind. It is not awaited and does not delay leaving.
 */
const leave: AppThunk = (dispatch, getState) => {
  dispatch(leaveChat());
  void removeDeliveredCopies(getState().chatV3.messages);
};

export function useChatView(opening: ChatOpening) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const customerId = useTypedSelector((state) => state.auth.customerId);
  const chat = useChat(opening);

  useEffect(() => {
    dispatch(enterChat());
    return () => dispatch(leave);
  }, [dispatch]);

  const topics = TOPICS.map((topic) => ({ topic, label: t(`contactService.chat.v3.topic.${topic}`) }));
  return { ...chat, customerId, topics, showInputToolbar: !chat.isLoading };
}

export type ChatViewModel = ReturnType<typeof useChatView>;
