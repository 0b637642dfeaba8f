/*
 * Words the messages about Lumen points and Zephyr miles and hands them to `notify`. The
 * declaration below ties each message code to the shape of its `data`, so the type checker catches
 * a sender whose data doesn't fit its code.
 */
import { grouped } from '../../content/figures.ts';
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import type { ZephyrCampaign } from './zephyrCatalogue.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    LUMEN_POINT_CREDIT: { transactionId: string };
    /** `campaign_type` says that investing earns them, and not the card. */
    ZEPHYR_CAMPAIGN: { campaign_id: string; campaign_type?: NonNullable<ZephyrCampaign['type']> };
    /**
     * Admits no properties at all: this message has nothing to carry but its code.
     */
    ZEPHYR_LANDING: Record<string, never>;
  }
}

export const notifyPoints = (bank: Bank, customerId: string, points: string, transactionId: string) =>
  notify(bank, customerId, 'LUMEN_POINT_CREDIT', {
    title: { en: 'Lumen points added', zh: '已存入 Lumen 積分' },
    body: {
      en: `Lumen points earned by your purchase: ${grouped(points)}.`,
      zh: `你的簽賬為你賺得 ${grouped(points)} Lumen 積分。`,
    },
    data: { transactionId },
  });

/**
 * For a card campaign `type` is undefined, and spreading that adds nothing, so the `campaign_type`
 * key is absent rather than present without a value.
 */
export const notifyCampaignMiles = (
  bank: Bank,
  customerId: string,
  { id, title, type }: ZephyrCampaign,
  miles: number,
) =>
  notify(bank, customerId, 'ZEPHYR_CAMPAIGN', {
    title: { en: 'Your miles are here', zh: '里數已到賬' },
    body: {
      en: `“${title.en}” earned you ${grouped(miles)} Zephyr miles.`,
      zh: `你從「${title.zh}」賺得 ${grouped(miles)} Zephyr 里數。`,
    },
    data: { campaign_id: id, ...(type && { campaign_type: type }) },
  });

export const notifyMissingMembership = (bank: Bank, customerId: string) =>
  notify(bank, customerId, 'ZEPHYR_LANDING', {
    title: { en: 'Where shall your miles go?', zh: '你的里數要存到哪裏？' },
    body: {
      en: 'You’ve chosen Zephyr miles. Link your membership to use them.',
      zh: '你已選擇 Zephyr 里數。連結會籍，即可使用里數。',
    },
    data: {},
  });
