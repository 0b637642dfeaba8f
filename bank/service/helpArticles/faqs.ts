import { faq } from '../../content/published/faqs.ts';
import { HOTLINE } from '../../content/texts.ts';
import { TARIFFS } from '../../loans/pricing/tariffs.ts';
import { DAYS_TO_SPLIT } from '../../loans/splits/purchases.ts';

const DIAL = `tel:${HOTLINE.replaceAll(' ', '')}`;
/** With the number, for whoever reads this on a computer, or has no phone of their own left. */
const CALL_NOW = { en: `**[call us now on ${HOTLINE}](${DIAL})**`, zh: `**[立即致電 ${HOTLINE}](${DIAL})**` };
const LEAST = TARIFFS.SPLIT_PURCHASE.minAmount;

/** The questions that customers ask the contact centre most, about ways to borrow and about things gone wrong. */
export const FAQS = [
  faq(
    'split-which-purchases',
    ['main-lending-split-purchase'],
    [
      'Which purchases can I split?',
      `Purchases of ${LEAST} HKD or more, made with Kiv Credit in the last ${DAYS_TO_SPLIT} days, that you have not yet repaid. The app lists the ones that qualify. An overdue repayment has to be paid first.`,
    ],
    [
      '哪些簽賬可以分期？',
      `過去 ${DAYS_TO_SPLIT} 日內以 Kiv 信貸簽賬滿 ${LEAST} HKD 而尚未償還的交易。應用程式會列出合資格的簽賬。如有逾期還款，請先繳付。`,
    ],
  ),
  faq(
    'instalments-billed',
    ['main-lending-split-purchase', 'main-lending-instant-clear', 'main-lending-merchant-split'],
    [
      'How do I pay my instalments?',
      'Each instalment is billed to Kiv Credit, and is part of that statement’s minimum payment.',
    ],
    ['如何繳付每期還款？', '每期還款會記入 Kiv 信貸，並計入該期月結單的最低還款額。'],
  ),
  faq(
    'instalments-early',
    [
      'main-lending-instant-loan',
      'main-lending-split-purchase',
      'main-lending-instant-clear',
      'main-lending-merchant-split',
    ],
    [
      'Can I repay early?',
      'Yes. Open the loan and choose to repay it early. You see the full amount, with any fee, before you confirm.',
    ],
    ['可以提早還款嗎？', '可以。開啟貸款並選擇提早還款，確認前會顯示連同任何費用的總金額。'],
  ),
  faq(
    'instant-clear-what',
    ['main-lending-instant-clear'],
    [
      'What does a balance transfer do?',
      'We pay the bill of your card at another bank, and you repay us in monthly instalments. Keep paying that card until the money has reached it.',
    ],
    ['甚麼是結餘轉戶？', '我們為你繳付其他銀行的信用卡結欠，你再按月分期還款。款項到賬前，請繼續按時繳付該卡的賬單。'],
  ),
  faq(
    'credit-boost-what',
    ['main-lending-credit-boost'],
    [
      'What is a credit boost?',
      'It lets a loan go above your credit limit. If you have one, the loan calculator shows how much it adds.',
    ],
    ['甚麼是額外信貸？', '額外信貸讓你的貸款可超出信貸額。如你獲批額外信貸，貸款計算機會顯示可增加的金額。'],
  ),
  faq(
    'credit-boost-cost',
    ['main-lending-credit-boost'],
    [
      'Does a credit boost cost anything?',
      'Nothing beyond the loan’s own interest. It can be used for cash loans and top-ups only.',
    ],
    ['額外信貸要收費嗎？', '除貸款本身的利息外不另收費，只限用於現金貸款及加借。'],
  ),
  faq(
    'unknown-purchase',
    ['main-something-is-wrong', 'main-cards'],
    [
      'I don’t recognise a purchase.',
      'Shops sometimes bill under another name, so check the date and the amount. If it still isn’t yours, lock your card and contact us at once.',
    ],
    [
      '發現不明簽賬怎麼辦？',
      '商戶有時會以其他名稱收款，請先核對日期及金額。如確定並非你的交易，請立即鎖卡並聯絡我們。',
    ],
  ),
  faq(
    'card-declined',
    ['main-something-is-wrong', 'main-need-some-help', 'main-cards'],
    ['Why was my card declined?', 'Open the payment in your activity: it says why.'],
    ['為甚麼簽賬被拒？', '請在交易紀錄開啟該項交易，查看被拒原因。'],
  ),
  faq(
    'lost-phone',
    ['main-something-is-wrong', 'main-security'],
    [
      'My phone has been lost or stolen. What should I do?',
      `Log in on another phone or a computer, which logs the old one out at once. Then change your passcode: whoever has seen it could move your account back. If your card was in the old phone’s wallet, lock it and order a new one too. If you can’t log in, or don’t recognise a payment or a planned transfer, ${CALL_NOW.en}.`,
    ],
    [
      '手機遺失或被盜怎麼辦？',
      `請在另一部手機或電腦登入，舊手機會即時登出。然後更改登入密碼，以免看過密碼的人把戶口移回舊手機。如舊手機的錢包內有你的卡，請一併鎖卡並申請補發。如未能登入，或發現不明交易或預設轉賬，請${CALL_NOW.zh}。`,
    ],
  ),
  faq(
    'shared-a-code',
    ['main-something-is-wrong', 'main-security'],
    [
      'I think I have been scammed.',
      `Please ${CALL_NOW.en}. Then lock your card, change your passcode and report it to the police.`,
    ],
    ['懷疑受騙怎麼辦？', `請${CALL_NOW.zh}，然後鎖卡、更改登入密碼並向警方報案。`],
  ),
];
