import { takeTurns } from '#/platform/storage/takeTurns';
import { type ChannelListener, type ChannelMessage, type ChatChannel, type ChatUser, TwilioErrors } from '../types';

export type Line = {
  call<Answer>(name: string, fields: object): Promise<Answer>;
  announceExpiry(): void;
  isOpen(): boolean;
};

type Position = { cursor: number; agent: string; typist?: string | null };
type News = Position & { messages: ChannelMessage[]; isOpen: boolean; isTokenExpiring: boolean };

const RETRY_DELAY = 2000;

/** Follows one conversation with requests that the bank holds open until it has something to tell. */
export async function openChannel(line: Line, sid: string, listener: ChannelListener): Promise<ChatChannel> {
  let known = await line.call<Position>('open', { sid });
  let isClosed = false;
  let retry: ReturnType<typeof setTimeout> | undefined;
  const inTurn = takeTurns();

  function report(news: News) {
    const before = known;
    known = news;
    listener.onInterrupted(false);
    listener.onTyping(news.typist ?? null);
    for (const message of news.messages) listener.onMessage(message);
    if (news.agent !== before.agent) listener.onMemberLeft(before.agent);
    if (!news.isOpen) return listener.onEnded();
    if (news.isTokenExpiring) line.announceExpiry();
    void watch();
  }

  function recover(error: unknown) {
    if (error instanceof Error && error.message === TwilioErrors.notFound) return listener.onEnded();
    listener.onInterrupted(true);
    // Unlike anything that the bank holds, so that it answers at once and the interruption ends.
    known = { ...known, typist: '' };
    retry = setTimeout(watch, RETRY_DELAY);
  }

  async function watch() {
    const fields = { sid, cursor: known.cursor, typist: known.typist ?? null };
    const answer = await line.call<News>('watch', fields).then(
      (news) => ({ news }),
      (error: unknown) => ({ error }),
    );
    if (isClosed || !line.isOpen()) return;
    if ('error' in answer) recover(answer.error);
    else if (Array.isArray(answer.news.messages)) report(answer.news);
    else recover(new Error('The answer is empty.'));
  }

  void watch();

  return {
    getMembers: async () => (await line.call<{ members: ChatUser[] }>('members', { sid })).members,
    join: () => line.call('join', { sid }),
    removeMember: (identity) => line.call('leave', { sid, identity }),
    // One after the other, so that messages arrive in the order in which they were written.
    async send(message) {
      const { id } = await inTurn(() => line.call<{ id?: string }>('send', { sid, ...message }));
      if (id !== message.id) throw new Error('The chat service did not confirm the message.');
    },
    close() {
      isClosed = true;
      clearTimeout(retry);
    },
  };
}
