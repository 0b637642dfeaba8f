import { languageOf } from '../../content/DomainContent.ts';
import { grouped } from '../../content/figures.ts';
import { formatPhoneNumber } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import { sendMessage } from '../../frame/inbox.ts';
import { notify } from '../../notifications/notify.ts';
import { makeSupplementaryCard } from '../cards.ts';
import type { Cardholder } from './cardholders.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    SUPPLEMENTARY_CARD_INVITATION: Record<string, never>;
    SUPPLEMENTARY_CARD_ANSWER: Record<string, never>;
  }
}

/** The invited customer answers by SMS, which the practice page's scenarios play. */
export function sendInvitation(bank: Bank, { ownerId, customerId, spendingLimit }: Cardholder): void {
  const { customers } = bank.state;
  const [owner, invited] = [customers[ownerId], customers[customerId]];
  if (!owner || !invited?.phoneNumber) return;
  const name = `${owner.firstName} ${owner.lastName}`;
  const limit = `${grouped(spendingLimit)} HKD`;
  const body = {
    en: `${name} offers you a supplementary card for up to ${limit} a month. Reply YES or NO to our SMS.`,
    zh: `${name} 邀請你成為附屬卡持卡人，每月限額 ${limit}。請以 YES 或 NO 回覆我們的短訊。`,
  };
  const title = { en: 'A supplementary card for you', zh: '附屬卡邀請' };
  notify(bank, customerId, 'SUPPLEMENTARY_CARD_INVITATION', { title, body, data: {} });
  sendMessage(bank, {
    channel: 'sms',
    to: formatPhoneNumber(invited.phoneNumber),
    customerId,
    text: body[invited.preferences.locale === 'zh-Hant' ? 'zh' : 'en'],
  });
}

export function notifyRemoved(bank: Bank, { ownerId, customerId, isPending }: Cardholder): void {
  const { firstName, lastName } = bank.state.customers[ownerId] ?? {};
  const name = `${firstName} ${lastName}`;
  notify(bank, customerId, 'SUPPLEMENTARY_CARD_INVITATION', {
    title: { en: 'Supplementary card', zh: '附屬卡' },
    body: isPending
      ? { en: `${name} has taken back the offer of a supplementary card.`, zh: `${name} 已撤回附屬卡邀請。` }
      : { en: `Your supplementary card from ${name} has ended.`, zh: `${name} 提供的附屬卡已終止。` },
    data: {},
  });
}

function sendCard(bank: Bank, holder: Cardholder): void {
  const [owner, invited] = [bank.state.customers[holder.ownerId], bank.state.customers[holder.customerId]];
  if (!owner || !invited) return;
  holder.card = makeSupplementaryCard(bank, owner, invited);
  const [from, { last4 }] = [`${owner.firstName} ${owner.lastName}`, holder.card];
  const body = {
    en: `Your supplementary card from ${from}, ending ${last4}, is in the post. You can use it as soon as it arrives.`,
    zh: `${from} 為你申請的附屬卡（尾號 ${last4}）已寄出，收到後即可使用。`,
  };
  notify(bank, invited.id, 'SUPPLEMENTARY_CARD_INVITATION', {
    title: { en: 'Supplementary card', zh: '附屬卡' },
    body,
    data: {},
  });
  sendMessage(bank, {
    channel: 'letter',
    to: `${invited.firstName} ${invited.lastName}`,
    customerId: invited.id,
    text: body[languageOf(invited.preferences.locale)],
  });
}

export function answerInvitation(bank: Bank, holder: Cardholder, isAccepted: boolean): void {
  const { ownerId, name } = holder;
  if (isAccepted) {
    holder.isPending = false;
    sendCard(bank, holder);
  } else {
    bank.state.cardholders = bank.state.cardholders.filter((other) => other !== holder);
  }
  notify(bank, ownerId, 'SUPPLEMENTARY_CARD_ANSWER', {
    title: { en: 'Supplementary card', zh: '附屬卡' },
    body: isAccepted
      ? {
          en: `${name} has accepted your invitation. Their card is in the post.`,
          zh: `${name} 已接受你的附屬卡邀請，附屬卡已寄出。`,
        }
      : { en: `${name} has declined your invitation.`, zh: `${name} 已婉拒你的附屬卡邀請。` },
    data: {},
  });
}
