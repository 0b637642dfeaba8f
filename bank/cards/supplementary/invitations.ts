import { languageOf, type Wording } from '../../content/DomainContent.ts';
import { formatPhoneNumber, fullNameOf } from '../../customer/customer.ts';
import { sendLetter } from '../../customer/sendLetter.ts';
import { printedDay, printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { sendMessage } from '../../frame/inbox.ts';
import { addDays, dayOf, startOfDay } from '../../frame/time.ts';
import { notify } from '../../notifications/notify.ts';
import { type Card, lastDayOf, makeSupplementaryCard } from '../cards.ts';
import { renewalTimeOf } from '../replacement/renewals.ts';
import type { Cardholder } from './cardholders.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    SUPPLEMENTARY_CARD_INVITATION: Record<string, never>;
    SUPPLEMENTARY_CARD_ANSWER: Record<string, never>;
  }
}

const DAYS_TO_ANSWER = 30;

/** After that, the account holder may no longer mean it. */
const lastDayToAnswer = ({ invitedAt }: Cardholder) => addDays(dayOf(invitedAt), DAYS_TO_ANSWER);

/** The invited customer answers by SMS, which the practice page's scenarios play. */
export function sendInvitation(bank: Bank, holder: Cardholder): void {
  const { ownerId, customerId, spendingLimit } = holder;
  const invited = bank.state.customers[customerId];
  if (!invited?.phoneNumber) return;
  const name = fullNameOf(bank, ownerId);
  const limit = printedMoney(spendingLimit, 'HKD');
  const lastDay = printedDay(lastDayToAnswer(holder));
  const body = {
    en: `${name} offers you a supplementary card for up to ${limit} a month. Reply YES or NO to our SMS by ${lastDay.en}.`,
    zh: `${name} 邀請你成為附屬卡持卡人，每月限額 ${limit}。請於 ${lastDay.zh}或之前以 YES 或 NO 回覆我們的短訊。`,
  };
  const title = { en: 'A supplementary card for you', zh: '附屬卡邀請' };
  notify(bank, customerId, 'SUPPLEMENTARY_CARD_INVITATION', { title, body, data: {} });
  sendMessage(bank, {
    channel: 'sms',
    to: formatPhoneNumber(invited.phoneNumber),
    customerId,
    text: body[languageOf(invited.preferences.locale)],
  });
}

export function notifyRemoved(bank: Bank, { ownerId, customerId, isPending }: Cardholder): void {
  const name = fullNameOf(bank, ownerId);
  notify(bank, customerId, 'SUPPLEMENTARY_CARD_INVITATION', {
    title: { en: 'Supplementary card', zh: '附屬卡' },
    body: isPending
      ? { en: `${name} has taken back the offer of a supplementary card.`, zh: `${name} 已撤回附屬卡邀請。` }
      : { en: `Your supplementary card from ${name} has ended.`, zh: `${name} 提供的附屬卡已終止。` },
    data: {},
  });
}

/** Also the one that follows a card whose years are over. */
function sendCard(bank: Bank, { ownerId, customerId, card: before }: Cardholder): Card {
  const [owner, invited] = [bank.state.customers[ownerId], bank.state.customers[customerId]];
  if (!owner || !invited) throw new Error('A supplementary card needs two customers.');
  const card = makeSupplementaryCard(bank, owner, invited);
  const [from, { last4 }] = [fullNameOf(bank, ownerId), card];
  const sent = {
    en: `Your supplementary card from ${from}, ending ${last4}, is in the post. You can use it as soon as it arrives.`,
    zh: `${from} 為你申請的附屬卡（尾號 ${last4}）已寄出，收到後即可使用。`,
  };
  const lastDay = before && printedDay(lastDayOf(before));
  const body = lastDay
    ? {
        en: `${sent.en} The one ending ${before.last4} works until ${lastDay.en}.`,
        zh: `${sent.zh}尾號 ${before.last4} 的舊卡有效至 ${lastDay.zh}。`,
      }
    : {
        en: `${sent.en} If you lose it, lock your own card in the app, which stops this one too, and ask ${from} to end it.`,
        zh: `${sent.zh}如有遺失，請在應用程式鎖定你自己的卡，附屬卡亦會一併鎖定，然後請 ${from} 終止此卡。`,
      };
  notify(bank, invited.id, 'SUPPLEMENTARY_CARD_INVITATION', {
    title: { en: 'Supplementary card', zh: '附屬卡' },
    body,
    data: {},
  });
  sendLetter(bank, customerId, body);
  return card;
}

const tellOwner = (bank: Bank, { ownerId }: Cardholder, body: Wording) =>
  notify(bank, ownerId, 'SUPPLEMENTARY_CARD_ANSWER', {
    title: { en: 'Supplementary card', zh: '附屬卡' },
    body,
    data: {},
  });

function lapse(bank: Bank, holder: Cardholder): void {
  const { name } = holder;
  bank.state.cardholders = bank.state.cardholders.filter((other) => other !== holder);
  tellOwner(bank, holder, {
    en: `${name} hasn’t answered your invitation, so it has ended.`,
    zh: `${name} 未有回覆你的附屬卡邀請，邀請已失效。`,
  });
}

/** Whoever gave the card may no longer want them to have one. */
function renew(bank: Bank, holder: Cardholder): void {
  const { name } = holder;
  holder.nextCard = sendCard(bank, holder);
  tellOwner(bank, holder, {
    en: `${name}’s card expires soon, so we’ve sent them a new one. You can remove them under “Supplementary cards”.`,
    zh: `${name} 的附屬卡即將到期，我們已寄出新卡。你可在「附屬卡」移除持卡人。`,
  });
}

/**
 * An invitation ends without an answer. The next card is sent well before the old one ends, and takes its place then.
 */
export function* dueCardholders(bank: Bank): Iterable<DueWork> {
  for (const holder of bank.state.cardholders) {
    const { card, nextCard, isPending } = holder;
    if (isPending) yield { at: startOfDay(addDays(lastDayToAnswer(holder), 1)), run: () => lapse(bank, holder) };
    if (!card) continue;
    yield nextCard
      ? {
          at: startOfDay(addDays(lastDayOf(card), 1)),
          run: () => void Object.assign(holder, { card: nextCard, nextCard: undefined }),
        }
      : { at: renewalTimeOf(card), run: () => renew(bank, holder) };
  }
}

export function answerInvitation(bank: Bank, holder: Cardholder, isAccepted: boolean): void {
  const { name } = holder;
  if (isAccepted) {
    holder.isPending = false;
    holder.card = sendCard(bank, holder);
  } else {
    bank.state.cardholders = bank.state.cardholders.filter((other) => other !== holder);
  }
  const accepted = {
    en: `${name} has accepted your invitation. Their card is in the post.`,
    zh: `${name} 已接受你的附屬卡邀請，附屬卡已寄出。`,
  };
  const declined = { en: `${name} has declined your invitation.`, zh: `${name} 已婉拒你的附屬卡邀請。` };
  tellOwner(bank, holder, isAccepted ? accepted : declined);
}
