import { useEffect } from 'react';
import { Logger } from '#/core/log/Logger';
import { useTypedDispatch } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { type ChatClient, ClientEvents } from '#/platform/chat/types';
import { getChatTokenFromGql } from '../state/chatApi';
import { CHAT_LOGGER_TAG } from '../state/chatConstants';
import { refreshingToken, setChatToken } from '../state/chatSlice';
import { useChatConnection } from './useChatConnection';

const renewToken =
  (client: ChatClient): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(refreshingToken());
    try {
      await client.updateToken(await getChatTokenFromGql());
      dispatch(setChatToken(client.getToken()));
    } catch (error) {
      // The client asks again for as long as it needs one.
      Logger.warn(error, {}, CHAT_LOGGER_TAG);
    }
  };

/** Gives the chat client a new token whenever its own is about to run out. */
export function useChatClient(): void {
  const dispatch = useTypedDispatch();
  const client = useChatConnection((connection) => connection.client);

  useEffect(() => {
    client?.on(ClientEvents.TOKEN_ABOUT_TO_EXPIRE, () => void dispatch(renewToken(client)));
    return () => client?.removeAllListeners(ClientEvents.TOKEN_ABOUT_TO_EXPIRE);
  }, [client, dispatch]);
}
