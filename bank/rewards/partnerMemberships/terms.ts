/*
 * Holds the terms that a customer accepts when linking a Zephyr or Lumen membership or creating a
 * Lumen one, in English and Chinese. The sections are plain data that the domain passes on as
 * `documentSections`. Only the Lumen rate is taken from the code; other rules are written out in
 * words, such as the two Zephyr changes a year that `CHANGES_A_YEAR` enforces, so a change to such
 * a rule has to be made here too, in both languages.
 */
import type { DocumentSection } from '../../content/DomainContent.ts';
import { HKD_PER_POINT } from './lumen.ts';

/**
 * Shared by the four sections below, which makes them parts of one document that differ by `id`.
 */
const document = 'TermsAndConditionsKivCredit';

/**
 * The clauses are template strings, so their line breaks are part of the text. That is why the
 * later clauses start at the left margin: indenting them would put the spaces into what the
 * customer reads. The promise that a new Lumen membership is linked at once is kept by
 * `createLumen`, which ends in `linkLumen`.
 */
export const terms: readonly DocumentSection[] = [
  {
    document,
    id: 'zephyrLinkageTnC',
    title: { en: 'Linking your Zephyr membership', zh: '連結 Zephyr 會籍' },
    content: {
      en: `1. You link a membership of your own. The name has to be the one that Zephyr has on file.
2. We send Zephyr your name, your membership number and the miles that you earn with us, and nothing else.
3. Miles are credited to the membership that is linked on the day of crediting. We can’t move them to another one afterwards.
4. You may change the linked membership twice in each year from the day of linking.
5. Once credited, miles follow Zephyr’s own rules, including how long they last.`,
      zh: `1. 你只可連結本人的會籍，姓名須與 Zephyr 的紀錄相同。
2. 我們只會向 Zephyr 提供你的姓名、會員號碼及你在 Kiv 賺取的里數。
3. 里數會存入發放當日已連結的會籍，其後不能轉往其他會籍。
4. 由連結當日起計，每年最多可更改會籍兩次。
5. 里數存入後須受 Zephyr 的規則約束，包括有效期。`,
    },
  },
  {
    document,
    id: 'accountLinkageTnC',
    title: { en: 'Linking your Lumen membership', zh: '連結 Lumen 會籍' },
    content: {
      en: `1. By linking, you ask us to tell Lumen your name, phone number and email address, so that it can find your membership.
2. From then on, each purchase with your Kiv card earns 1 Lumen point for every ${HKD_PER_POINT} HKD. Cash, transfers and bills earn none.
3. A refund takes its share of the points back.
4. Points belong to your Lumen membership and follow Lumen’s own rules.
5. The link ends when you close your account with us. Points that you have earned stay yours.`,
      zh: `1. 連結即表示你要求我們向 Lumen 提供你的姓名、電話號碼及電郵地址，以便找出你的會籍。
2. 連結後，以 Kiv 卡每簽賬 ${HKD_PER_POINT} HKD 可獲 1 Lumen 積分。提款、轉賬及繳費不獲積分。
3. 退款時會按比例扣回積分。
4. 積分屬於你的 Lumen 會籍，並受 Lumen 的規則約束。
5. 連結於你結束本行戶口時終止，已賺取的積分不受影響。`,
    },
  },
  {
    document,
    id: 'createAccountLumenTnC',
    title: { en: 'Lumen’s membership terms', zh: 'Lumen 會籍條款' },
    content: {
      en: `1. Membership is free, personal and open to anyone aged 18 or over who lives in Hong Kong.
2. Each person may hold one membership.
3. Points last 24 months from the end of the month in which you earn them.
4. Lumen may send you messages about your points. You decide in the Lumen app whether it may send you offers.
5. You can close your membership at any time. Points that are left then lapse.`,
      zh: `1. 會籍費用全免，只限本人使用，凡年滿 18 歲的香港居民均可申請。
2. 每人只可持有一個會籍。
3. 積分由賺取當月月底起計 24 個月內有效。
4. Lumen 或會向你發送積分通知。你可在 Lumen 應用程式選擇是否接收優惠資訊。
5. 你可隨時取消會籍，餘下積分將隨之作廢。`,
    },
  },
  {
    document,
    id: 'createAccountKivTnC',
    title: { en: 'Creating a membership through Kiv', zh: '透過 Kiv 建立會籍' },
    content: {
      en: `1. We ask Lumen to create a membership in your name, with the details that we hold for you.
2. The new membership is linked to Kiv at once, and your card purchases earn points from then on.
3. We don’t tell Lumen your balances, your identity number or what you buy.
4. If Lumen can’t create the membership, nothing changes at Kiv.`,
      zh: `1. 我們會以你在 Kiv 登記的資料，要求 Lumen 以你的名義建立會籍。
2. 新會籍會即時連結至 Kiv，其後的卡簽賬即可賺取積分。
3. 我們不會向 Lumen 透露你的結餘、身份證號碼或消費內容。
4. 如 Lumen 未能建立會籍，你在 Kiv 的服務不受影響。`,
    },
  },
];
