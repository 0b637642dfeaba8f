/*
 * Holds the privacy texts as plain data, with no logic of its own. The document field sorts the
 * sections into three documents: four belong to Pics, two to PrivacyPolicy and one to
 * ReverseMarketingConsent. Within a document the id tells sections apart, and a test in this
 * folder fails when two domains' sections share both document and id. Titles are plain text while
 * the contents are Markdown, so tables, numbered lists and bold marks depend on their exact line
 * breaks.
 */
import type { DocumentSection } from '../DomainContent.ts';

/**
 * The long texts are template literals whose lines start at the left margin, because indentation
 * would become part of the text. A table needs its blank line before it and one row on each line.
 * The languages run in parallel: five rows in the table of collected data, five kinds of recipient
 * and three points in the marketing consent, so a row or point added to one belongs in the other
 * too. Periods such as 40 days and seven years are typed separately in each language. None of
 * these sections sets isFile, the flag by which the PDF test picks what it compares.
 */
export const privacySections: readonly DocumentSection[] = [
  {
    document: 'Pics',
    id: 'whatWeCollect',
    title: { en: 'What we collect, and why', zh: '收集的資料及目的' },
    content: {
      en: `We ask for personal data when you open or use an account. Without it, we may be unable to provide the service.

| Data | Purpose |
|-|-|
| Identity document and selfie | To confirm who you are and prevent fraud |
| Contact details | To send codes, statements and notices |
| Job, income and tax residence | To meet legal duties and assess credit |
| Transactions | To run your accounts |
| Device and location | To keep your account safe, and to show what helps you abroad |

Your fingerprint and the face data that unlock your phone stay on your phone. We never receive them.`,
      zh: `當你開立或使用戶口時，我們會收集你的個人資料。如未能提供，我們可能無法為你提供服務。

| 資料 | 目的 |
|-|-|
| 身份證明文件及自拍照 | 核實身份及防止欺詐 |
| 聯絡資料 | 發送驗證碼、月結單及通知 |
| 職業、收入及稅務居民身份 | 履行法律責任及評估信貸 |
| 交易紀錄 | 管理你的戶口 |
| 裝置及位置 | 保障戶口安全，以及在你身處海外時提供相關資訊 |

用作解鎖手機的指紋及面容資料只會儲存在你的手機，我們不會收到。`,
    },
  },
  {
    document: 'Pics',
    id: 'whoReceivesIt',
    title: { en: 'Who may receive it', zh: '資料的轉移' },
    content: {
      en: `We keep your data confidential and never sell it. We share only what is needed, in or outside Hong Kong, with:

1. companies that work for us under a duty of confidence;
2. the banks and payment networks that carry your payments;
3. insurers, brokers, fund houses and reward programmes, if you use them through us;
4. credit reference agencies, if you apply for credit; and
5. courts, regulators and tax authorities, where the law requires it.

We use your data for direct marketing **only with your consent**, which you may withdraw free of charge at any time.`,
      zh: `我們會將你的資料保密，絕不出售。我們只會在有需要時，向香港境內或境外的以下各方提供：

1. 對我們負有保密責任的服務供應商；
2. 處理你款項的銀行及支付網絡；
3. 保險公司、券商、基金公司及獎賞計劃（如你透過我們使用其服務）；
4. 信貸資料服務機構（如你申請信貸）；及
5. 法院、監管機構及稅務機關（如法律規定）。

我們**只會在你同意下**將資料用於直接促銷，你可隨時免費撤回同意。`,
    },
  },
  {
    document: 'Pics',
    id: 'iadsPics',
    title: { en: 'Sharing account data', zh: '分享戶口資料' },
    content: {
      en: 'When you link Kiv with another bank or provider, we share or receive only the accounts and kinds of data that you select, for the period shown.\n\nYou can withdraw your consent in the app at any time. Data that has already been shared stays subject to the recipient’s own privacy policy.',
      zh: '當你將 Kiv 連結至其他銀行或服務供應商，我們只會在所示期限內，分享或接收你所選的戶口及資料類別。\n\n你可隨時在應用程式撤回同意。已分享的資料仍受接收方的私隱政策約束。',
    },
  },
  {
    document: 'Pics',
    id: 'yourRights',
    title: { en: 'Your rights', zh: '你的權利' },
    content: {
      en: 'You may ask whether we hold data about you, request a copy, and have mistakes corrected. Write to our Data Protection Officer through the app. We reply within 40 days, and may charge a reasonable fee for copies.',
      zh: '你有權查詢我們是否持有你的資料、索取副本及要求更正。請透過應用程式聯絡我們的資料保障主任。我們會在 40 日內回覆，並可能就副本收取合理費用。',
    },
  },
  {
    document: 'PrivacyPolicy',
    id: 'protection',
    title: { en: 'How we protect your data', zh: '我們如何保障你的資料' },
    content: {
      en: 'Your data is encrypted on its way to us and while we store it. Staff see only what their work requires, and every access is recorded.\n\nWe keep account records for **seven years** after an account is closed, and erase them when the law no longer requires them.',
      zh: '你的資料在傳送及儲存期間均經過加密。員工只可查閱工作所需的資料，每次查閱均有紀錄。\n\n戶口結束後，我們會保留紀錄**七年**，並在法律不再要求時刪除。',
    },
  },
  {
    document: 'PrivacyPolicy',
    id: 'analytics',
    title: { en: 'Analytics and advertising', zh: '數據分析及廣告' },
    content: {
      en: 'We measure how the app is used, so that we can improve it. Your phone’s advertising identifier is used only if you allow tracking, which you can change in its settings.',
      zh: '我們會分析應用程式的使用情況，以改善服務。只有在你允許追蹤時，我們才會使用手機的廣告識別碼；你可隨時在手機設定中更改。',
    },
  },
  {
    document: 'ReverseMarketingConsent',
    id: 'reverseMarketingConsent',
    title: { en: 'Hearing from us outside Hong Kong', zh: '在香港境外接收資訊' },
    content: {
      en: 'I confirm that:\n\n1. I approached Kiv Bank on my own initiative;\n2. I ask to receive information about its products, also while I am outside Hong Kong; and\n3. I understand that these products are provided in Hong Kong, under Hong Kong law.\n\nI may withdraw this request at any time.',
      zh: '本人確認：\n\n1. 本人主動聯絡 Kiv Bank；\n2. 本人要求接收其產品資訊，包括身處香港境外期間；及\n3. 本人明白該等產品於香港提供，並受香港法律管轄。\n\n本人可隨時撤回此要求。',
    },
  },
];
