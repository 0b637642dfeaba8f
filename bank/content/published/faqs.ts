/*
 * Provides the bank's general questions and answers in English and Chinese. Each goes through
 * faq(), which turns two pairs, one for each language, into the shape that the content service
 * reads. The published domain contributes the list to the bank, and its resolver later filters by
 * tag, cuts to the limit and picks the language. Limits, fees and the age for a video call come
 * from the domains that apply them and are written into the text when the module loads. Other
 * figures are part of the wording and have to be kept in step by hand.
 */
import { CARD_FEES, FOREIGN_PURCHASE_RATE } from '../../cards/fees.ts';
import { ELDERLY_AGE } from '../../identity/journeys.ts';
import { MAX_LIMITS } from '../../payments/limits/limits.ts';
import { NEW_CUSTOMER } from '../../payments/limits/restrictions.ts';
import type { Faq } from '../DomainContent.ts';
import { grouped, inPercent } from '../figures.ts';

/**
 * A question and its answer in one language, in that order. The labels only help the reader: both
 * parts are strings, so the compiler accepts them the wrong way round, though it does reject a
 * missing answer or a third part. Keeping the two together lets an entry be read and translated as
 * a whole.
 */
type Pair = readonly [question: string, answer: string];

/**
 * Regroups the wording: entries are written language by language, but a Faq holds its question in
 * both languages and its answer in both. For 'what-is-kiv', en[0] becomes question.en and zh[1]
 * becomes answer.zh. English must come first, because both arguments have the same type and a swap
 * would compile. The id goes out as sys.id in the answer, and nothing here checks that it is
 * unique, so a new entry needs one that isn't taken. It is exported so that entries elsewhere can
 * be built in the same way.
 */
export const faq = (id: string, tags: Faq['tags'], en: Pair, zh: Pair): Faq => ({
  id,
  tags,
  question: { en: en[0], zh: zh[0] },
  answer: { en: en[1], zh: zh[1] },
});

/**
 * Order matters, because the resolver keeps it and cuts from the end: of these entries,
 * 'main-accounts' with a limit of 2 gives 'deposit-protection' and 'add-money', and leaves out
 * 'savings-interest'. Tags decide where an entry is found, and one with two tags is found under
 * either. Answers are Markdown, so the line breaks in numbered steps have to stay. Amounts such as
 * the 800,000 HKD of deposit protection, the minimum age of 18 and the 7 and 30 days for
 * complaints are typed into both languages, so a change to one needs the same change in the other.
 */
export const faqs: readonly Faq[] = [
  faq(
    'what-is-kiv',
    ['main-about'],
    [
      'What is Kiv Bank?',
      'Kiv is a Hong Kong bank that lives on your phone. There are no branches and no minimum balance, and we are open at any hour.',
    ],
    ['Kiv Bank 是甚麼？', 'Kiv 是一間在手機上運作的香港銀行，不設分行及最低結餘要求，全天候為你服務。'],
  ),
  faq(
    'who-can-join',
    ['main-about', 'main-check-status'],
    [
      'Who can open an account?',
      'You need to be 18 or older, with a Hong Kong or mainland identity card and a mobile number. Most applications are decided within minutes; the app shows where yours stands.',
    ],
    [
      '誰可以開立戶口？',
      '你須年滿 18 歲，並持有香港身份證或內地居民身份證，以及手機號碼。大部分申請數分鐘內便有結果，你可在應用程式查看進度。',
    ],
  ),
  faq(
    'deposit-protection',
    ['main-about', 'main-accounts'],
    [
      'Is my money protected?',
      'Eligible deposits are protected by the Deposit Protection Scheme, up to **800,000 HKD** for each depositor. Investments and insurance are not deposits and are not covered.',
    ],
    [
      '我的存款受保障嗎？',
      '合資格存款受存款保障計劃保障，每名存款人的保障上限為 **800,000 港元**。投資及保險產品並非存款，不在保障之列。',
    ],
  ),
  faq(
    'add-money',
    ['main-accounts', 'main-payments'],
    [
      'How do I add money?',
      '1. Open your main account and copy its number.\n2. Make a transfer to it from your other bank.\n3. With FPS, the money arrives within seconds.',
    ],
    [
      '如何存入款項？',
      '1. 開啟主要戶口並複製戶口號碼。\n2. 從你的其他銀行轉賬至該號碼。\n3. 使用轉數快，款項數秒內即可到賬。',
    ],
  ),
  faq(
    'savings-interest',
    ['main-accounts'],
    [
      'When is interest paid?',
      'Interest is worked out on your balance each day and paid once a month. Investment cash and shared accounts earn none.',
    ],
    ['利息何時派發？', '利息按每日結餘計算，每月派發一次。投資現金及共享戶口不獲利息。'],
  ),
  faq(
    'transfer-time',
    ['main-payments', 'main-check-status'],
    [
      'How long does a transfer take?',
      'Transfers to Kiv customers and by FPS usually arrive within seconds, day or night. If one shows as pending, **do not send it again**: we will tell you when it is done.',
    ],
    [
      '轉賬需時多久？',
      '轉賬予 Kiv 客戶或經轉數快轉賬，一般數秒內到賬，不分晝夜。如顯示處理中，**請勿重複轉賬**，完成後我們會通知你。',
    ],
  ),
  faq(
    'wrong-payee',
    ['main-payments', 'main-something-is-wrong'],
    [
      'I paid the wrong person. What now?',
      'Contact us straight away with the reference number. A payment cannot be recalled, but we will ask the other bank to seek its return.',
    ],
    ['轉錯賬怎麼辦？', '請立即聯絡我們並提供參考編號。款項不能撤回，但我們會請收款銀行協助追討。'],
  ),
  faq(
    'transfer-limits',
    ['main-payments', 'main-need-some-help'],
    [
      'How much can I send in a day?',
      `That depends on your daily limit, which you can change in the settings. The highest is **${grouped(MAX_LIMITS.localTransfer)} HKD**, or ${grouped(NEW_CUSTOMER.localTransfer)} HKD in your first ${NEW_CUSTOMER.days} days. Payees whom you haven’t registered can get at most ${grouped(MAX_LIMITS.nonRegisteredPayee)} HKD of it. To raise yours, we ask you to confirm that it is you.`,
    ],
    [
      '每日可轉賬多少？',
      `視乎你的每日限額，你可在設定中更改。最高為 **${grouped(MAX_LIMITS.localTransfer)} HKD**，開戶首 ${NEW_CUSTOMER.days} 日則為 ${grouped(NEW_CUSTOMER.localTransfer)} HKD；當中最多 ${grouped(MAX_LIMITS.nonRegisteredPayee)} HKD 可轉給未登記的收款人。提高限額前，我們會先核實你的身份。`,
    ],
  ),
  faq(
    'lost-card',
    ['main-cards', 'main-something-is-wrong'],
    [
      'I have lost my card. What should I do?',
      'Lock it in the app at once. If it turns up, unlock it again; if not, order a replacement. Tell us about any payment that you do not recognise.',
    ],
    ['遺失了卡怎麼辦？', '請立即在應用程式鎖卡。尋回後可解鎖，否則可申請補發。如有不明交易，請通知我們。'],
  ),
  faq(
    'card-abroad',
    ['main-cards', 'main-fx'],
    [
      'Can I use my card abroad?',
      `Yes. A purchase there costs a fee of ${inPercent(FOREIGN_PURCHASE_RATE)}, which is part of the amount that you see. To take out cash, first set an overseas limit under Daily limits. Each withdrawal costs ${grouped(CARD_FEES.overseasWithdrawal)} HKD, and nothing for KivPlus members. When a shop or cash machine offers a choice, paying in the local currency is usually cheaper.`,
    ],
    [
      '可以在海外使用 Kiv 卡嗎？',
      `可以。海外簽賬收取 ${inPercent(FOREIGN_PURCHASE_RATE)} 手續費，已包括在所示金額內。如要提款，請先在「每日限額」設定海外提款限額。每次提款收費 ${grouped(CARD_FEES.overseasWithdrawal)} 港元，KivPlus 會員免費。如商戶或自動櫃員機讓你選擇貨幣，以當地貨幣付款通常較划算。`,
    ],
  ),
  faq(
    'exchange-rate',
    ['main-fx'],
    [
      'Which exchange rate do I get?',
      'The one on the screen when you confirm. Rates move with the market, so a quote holds only for a short time.',
    ],
    ['兌換時採用甚麼匯率？', '以你確認時畫面顯示的匯率為準。匯率隨市場變動，報價只在短時間內有效。'],
  ),
  faq(
    'scams',
    ['main-security'],
    [
      'How do I know that a message is from Kiv?',
      'We **never** ask for your passcode, PIN or a one-time code, and never send a link to log in. If in doubt, hang up and contact us through the app.',
    ],
    [
      '如何分辨訊息是否來自 Kiv？',
      '我們**絕不會**索取你的密碼、卡密碼或一次性驗證碼，亦不會發送登入連結。如有懷疑，請掛線並透過應用程式聯絡我們。',
    ],
  ),
  faq(
    'new-phone',
    ['main-security', 'main-need-some-help'],
    [
      'I have a new phone. How do I log in?',
      `Install Kiv and say that you are already a customer. You will need your identity number and two of these: your passcode, a selfie, a code that we send by SMS. From the age of ${ELDERLY_AGE}, or if your account needs reactivating, one of our team also meets you on a video call.`,
    ],
    [
      '換了新手機，如何登入？',
      `安裝 Kiv 後選擇你已是客戶，輸入身份證號碼，再以登入密碼、自拍、短訊驗證碼其中兩項核實身份。如你年滿 ${ELDERLY_AGE} 歲，或戶口需要重新啟動，我們亦會以視像通話核實你的身份。`,
    ],
  ),
  faq(
    'data-sale',
    ['main-privacy'],
    [
      'Do you sell my data?',
      'Never. We share it only to run your accounts, when the law requires it, or when you ask us to.',
    ],
    ['你們會出售我的資料嗎？', '絕對不會。我們只會為管理你的戶口、按法律規定或應你要求而分享資料。'],
  ),
  faq(
    'biometric-data',
    ['main-privacy', 'main-security'],
    ['Does Kiv store my fingerprint?', 'No. Your phone checks it, and tells us only whether it matched.'],
    ['Kiv 會儲存我的指紋嗎？', '不會。指紋由你的手機核對，我們只會得知是否吻合。'],
  ),
  faq(
    'credit-record',
    ['main-lending', 'main-lending-personal-loan'],
    [
      'Does applying affect my credit record?',
      'With your consent, we ask a credit reference agency for your report, and it notes the enquiry. Borrow only what you can repay.',
    ],
    [
      '申請會影響我的信貸紀錄嗎？',
      '我們會在你同意下向信貸資料服務機構索取報告，該查詢會被記錄。借定唔借？還得到先好借！',
    ],
  ),
  faq(
    'investment-risk',
    ['main-investment'],
    [
      'Can I lose money by investing?',
      'Yes. Prices go down as well as up, and an investment can lose all its value. Read each product’s documents before you decide.',
    ],
    ['投資會虧損嗎？', '會。價格可升可跌，甚至變成毫無價值。作出決定前，請細閱產品文件。'],
  ),
  faq(
    'insurer',
    ['main-insurance'],
    [
      'Who provides the insurance?',
      'Our partner insurer issues the policies and settles claims. Kiv acts as its licensed agent.',
    ],
    ['保險由誰承保？', '保單由我們的合作保險公司簽發及理賠，Kiv 為其持牌保險代理。'],
  ),
  faq(
    'card-rewards',
    ['main-rewards'],
    [
      'What do I earn when I spend?',
      'Cashback or Zephyr miles, whichever programme you choose. Cash withdrawals, transfers and bills earn nothing, and a refund takes its share back.',
    ],
    [
      '消費可賺取甚麼獎賞？',
      '視乎你所選的計劃，可賺取現金回贈或 Zephyr 里數。提款、轉賬及繳費不獲獎賞，退款時會按比例扣回獎賞。',
    ],
  ),
  faq(
    'referral',
    ['main-mgm', 'main-rewards'],
    [
      'How do I invite a friend?',
      'Share your invitation code. Once your friend has joined with it and met the offer’s conditions, you are both rewarded.',
    ],
    ['如何邀請朋友？', '分享你的邀請碼。朋友以該邀請碼開戶並符合推廣條件後，你們均可獲得獎賞。'],
  ),
  faq(
    'kiv-plus',
    ['main-kiv-plus'],
    ['What is KivPlus?', 'Our premium plan, with better deposit rates, more rewards and a metal card.'],
    ['KivPlus 是甚麼？', '這是我們的尊尚計劃，提供更高存款利率、更多獎賞及金屬卡。'],
  ),
  faq(
    'complaints',
    ['main-other'],
    [
      'How do I make a complaint?',
      'Tell us by chat or by phone. We acknowledge it within 7 days, and answer in full within 30.',
    ],
    ['如何作出投訴？', '請透過對話或電話告訴我們。我們會在 7 日內確認收到，並在 30 日內詳細回覆。'],
  ),
];
