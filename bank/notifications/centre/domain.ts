import { languageOf } from '../../content/DomainContent.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import { seed } from './seed.ts';

declare module '../notify.ts' {
  interface Notification {
    /** It stays in the list, so that a page can still begin after it. */
    isDeleted?: boolean;
  }
}

const MAX_PAGE_SIZE = 100;

const newestFirst = (bank: Bank, customerId: string) =>
  bank.state.notifications
    .filter((item) => item.customerId === customerId)
    .reverse()
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt));

export const notificationCentre: Domain = {
  name: 'notificationCentre',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  resolvers: {
    Query: {
      notifications(_, { first, after, locale }, context) {
        const language = languageOf(locale);
        const all = newestFirst(context.bank, currentCustomer(context).id);
        const start = all.findIndex(({ notificationId }) => notificationId === after) + 1;
        if (first < 1 || (after && start === 0)) throw invalidInput('There is no such page.');

        const rest = all.slice(start).filter(({ isDeleted }) => !isDeleted);
        const items = rest.slice(0, Math.min(first, MAX_PAGE_SIZE)).map((item) => ({
          ...item,
          id: item.notificationId,
          title: item.title[language],
          body: item.body[language],
        }));
        return { items, nextCursor: rest.length > items.length ? items.at(-1)?.id : null };
      },
    },
    Mutation: {
      deleteNotification(_, { notificationId }, context) {
        const own = newestFirst(context.bank, currentCustomer(context).id);
        const item = own.find((known) => known.notificationId === notificationId);
        if (!item) throw forbidden('message');
        item.isDeleted = true;
        return true;
      },
    },
    Customer: {
      unreadNotificationsCount: ({ id }, _, { bank }) =>
        newestFirst(bank, id).filter(({ isRead, isDeleted }) => !isRead && !isDeleted).length,
    },
  },
};
