/** The desk's chats. Each keeps its form while its messages are redrawn, so that nobody loses what they are typing. */
export function createChatDesk(list, { element, button, small, act, call }) {
  // One card for each chat id, kept from one draw to the next: this is how a draw finds the form
  // that it must leave standing.
  const cards = new Map();
  // Stands after the list and not inside it, so the ratings have no part in the adding and
  // removing of cards.
  const ratingList = element('div', { className: 'hint' });
  list.after(ratingList);

  // The text or the attachment may be absent; element leaves out an empty child.
  function line({ isCustomer, text, attachment }) {
    const href = attachment && `/practice/chat-file?id=${encodeURIComponent(attachment.uploadId)}`;
    const file = attachment && element('a', { href, target: '_blank' }, attachment.fileName);
    return element('p', { className: isCustomer ? 'theirs' : 'ours' }, text, file);
  }

  function createCard({ id, name }) {
    const write = (reply) => call('desk/chat/write', { id, ...reply });
    const quiet = (label, work, successText) =>
      button({ className: 'quiet', onclick: () => act(work, successText) }, label);
    const input = element('input', { required: true, autocomplete: 'off' });
    const form = element(
      'form',
      {},
      element('label', { className: 'full' }, `Reply to ${name}`, input),
      element('button', { type: 'submit' }, 'Send'),
      quiet('Picture', () => write({ file: 'photo' }), 'Sent.'),
      quiet('PDF', () => write({ file: 'pdf' }), 'Sent.'),
      quiet('End chat', () => call('desk/chat/end', { id }), 'The chat has ended.'),
    );
    form.addEventListener('submit', (event) => {
      event.preventDefault();
      // The field is emptied only once the bank has taken the reply. After a refusal the text is
      // still there to send again.
      act(() => write({ text: input.value }).then(() => form.reset()), 'Sent.');
    });
    const heading = element('div', {});
    const log = element('div', { className: 'chat-log', role: 'log', tabIndex: 0, ariaLabel: `Chat with ${name}` });
    const root = element('div', { className: 'chat' }, heading, log, form);
    list.append(root);
    return { root, heading, log };
  }

  // A rating of 4 reads "4 of 5". Without one, the id of the choice is shown, and failing that the
  // written answer.
  const describeAnswer = ({ rating, choiceId, answeredText }) =>
    rating ? `${rating} of 5` : (choiceId ?? answeredText);

  return function draw({ chats, ratings }) {
    for (const [id, card] of cards) {
      // Chats that the bank no longer lists lose their card. Deleting the current entry of a Map
      // while looping over it skips no other.
      if (chats.some((chat) => chat.id === id)) continue;
      card.root.remove();
      cards.delete(id);
    }
    for (const chat of chats) {
      if (!cards.has(chat.id)) cards.set(chat.id, createCard(chat));
      const { heading, log } = cards.get(chat.id);
      const agent = chat.isAutomatic ? 'the automatic agent answers until you write' : 'you answer as Mandy';
      heading.replaceChildren(`${chat.name} is chatting`, small(`${chat.topic} · ${agent}`));
      log.replaceChildren(...chat.messages.map(line));
      // Has to come after the new lines are in, since they decide the height to scroll to.
      log.scrollTop = log.scrollHeight;
    }
    ratingList.replaceChildren(
      ...ratings.map((answers) => element('p', {}, `Rated: ${answers.map(describeAnswer).join(' · ')}`)),
    );
  };
}
