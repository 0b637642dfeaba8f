import { HIGHEST_CREDIT_FEE_RATE } from '../../bills/merchants.ts';
import { CARD_FEES, FOREIGN_PURCHASE_RATE } from '../../cards/fees.ts';
import { INTEREST_RATE } from '../../credit/billing.ts';
import { FPS_TERMS } from '../../credit/creditAccounts.ts';
import { HIGHEST_LATE_FEE } from '../../credit/dayEnd.ts';
import { MIN_FEE_IN_HKD, YEARLY_FEE_IN_PERCENT } from '../../deposits/earlyClosureFee.ts';
import { STANDARD_FEE } from '../../fx/pricing.ts';
import { TARIFFS } from '../../loans/pricing/tariffs.ts';
import { RTGS_FEE } from '../../payments/transfers/rails.ts';
import { FLAT_FEES_IN_HKD, FX_FEE, RENMINBI_FEE, US_BANK_FEE } from '../../remit/pricing.ts';
import { SWITCHING_FEE } from '../../rewards/programme/preference.ts';
import { inHkd, inPercent } from '../figures.ts';
import { FREE, fee, type Tariff, upTo } from './Tariff.ts';

const highest = (rates: readonly string[]) => inPercent(Math.max(...rates.map(Number)));

const earlyRepaymentRate = highest(Object.values(TARIFFS).map(({ earlyRepaymentFeeRate }) => earlyRepaymentFeeRate));
const flatRate = highest(Object.values(TARIFFS).flatMap(({ rates }) => rates.map(([, rate]) => rate)));
const [lowestRemittanceFee = 0] = FLAT_FEES_IN_HKD;

export const generalTariff: Tariff = {
  id: '3jmyDZGdjqDv0UrXdqKMMN',
  title: { en: 'Banking', zh: '銀行服務' },
  sections: [
    {
      id: 'accounts',
      title: { en: 'Accounts and deposits', zh: '戶口及存款' },
      items: [
        fee(['Keeping or closing an account', '維持或結束戶口'], FREE, [
          'There is no minimum balance.',
          '不設最低結餘。',
        ]),
        fee(['Monthly statement', '月結單'], FREE, ['As a PDF in the app.', '於應用程式以 PDF 提供。']),
        fee(
          ['Early withdrawal of a time deposit', '提早提取定期存款'],
          { en: `${YEARLY_FEE_IN_PERCENT}% a year`, zh: `年率 ${YEARLY_FEE_IN_PERCENT}%` },
          [
            `On the principal, for the days left. At least ${inHkd(MIN_FEE_IN_HKD)} or its equivalent.`,
            `按本金及餘下日數計算，最低 ${inHkd(MIN_FEE_IN_HKD)} 或等值。`,
          ],
        ),
      ],
    },
    {
      id: 'payments',
      title: { en: 'Transfers and exchange', zh: '轉賬及兌換' },
      items: [
        fee(['FPS transfers and bills', '轉數快及繳費'], FREE, ['From your main account.', '由主要戶口支付。']),
        fee(['US dollars to another bank', '轉賬美元至其他銀行'], inPercent(RTGS_FEE.rate), [
          `By RTGS. At least ${RTGS_FEE.least} and at most ${RTGS_FEE.most} USD.`,
          `經 RTGS 轉賬，最低 ${RTGS_FEE.least} USD，最高 ${RTGS_FEE.most} USD。`,
        ]),
        fee(['Currency exchange', '外幣兌換'], upTo(inPercent(STANDARD_FEE)), [
          'You see the exact cost before you confirm.',
          '確認前會顯示實際費用。',
        ]),
        fee(
          ['Sending money abroad', '海外匯款'],
          { en: `From ${inHkd(lowestRemittanceFee)}`, zh: `${inHkd(lowestRemittanceFee)} 起` },
          [
            `By currency, or ${inPercent(RENMINBI_FEE)} for renminbi, plus up to ${inPercent(FX_FEE)} for the exchange. Your quote shows every fee.`,
            `視乎貨幣而定，人民幣為 ${inPercent(RENMINBI_FEE)}，另加最高 ${inPercent(FX_FEE)} 兌換費。報價會列出所有費用。`,
          ],
        ),
        fee(['Renminbi to the mainland by FPS', '經轉數快轉賬人民幣至內地'], FREE, [
          'From renminbi that you hold.',
          '由你持有的人民幣支付。',
        ]),
        fee(['US dollars to a bank abroad', '美元匯款：收款銀行費用'], inHkd(US_BANK_FEE), [
          'For the payee’s bank, on top of our fee.',
          '由收款銀行收取，另加於匯款費用之上。',
        ]),
      ],
    },
    {
      id: 'card',
      title: { en: 'Kiv card', zh: 'Kiv 卡' },
      items: [
        fee(['Annual fee', '年費'], FREE, ['For every kind of card.', '適用於所有卡種。']),
        fee(['Purchases abroad or in another currency', '海外或外幣簽賬'], inPercent(FOREIGN_PURCHASE_RATE), [
          'Part of the amount that you see under Activity.',
          '已包括在交易紀錄所示的金額內。',
        ]),
        fee(['Cash in Hong Kong', '本地提款'], FREE, [
          'From the account that your card uses. On Kiv Credit it counts as borrowing.',
          '由你的卡所用的戶口提取；以 Kiv 信貸提款則視作借款。',
        ]),
        fee(['Cash overseas', '海外提款'], inHkd(CARD_FEES.overseasWithdrawal), [
          'For each withdrawal, and free for KivPlus members. The machine’s owner may add a fee.',
          '每次提款計算，KivPlus 會員免費。櫃員機營運商或會另外收費。',
        ]),
        fee(['Replacement card', '補發卡'], inHkd(CARD_FEES.plastic), [
          'Delivery is included. The first replacement is free.',
          '已包括郵遞費用。首次補發免費。',
        ]),
        fee(['Replacement metal card', '補發金屬卡'], inHkd(CARD_FEES.metal), [
          'Delivery is included. The first metal card is free for full KivPlus members.',
          '已包括郵遞費用。KivPlus 正式會員首張金屬卡免費。',
        ]),
        fee(['Changing between cashback and miles', '轉換現金回贈或里數計劃'], inHkd(SWITCHING_FEE), [
          'Free for KivPlus members, half price during a trial, and free for everybody in the month of joining and the next.',
          'KivPlus 會員免費，試用期間半價；所有客戶於開戶當月及翌月均可免費轉換。',
        ]),
      ],
    },
    {
      id: 'credit',
      title: { en: 'Kiv Credit', zh: 'Kiv 信貸' },
      items: [
        fee(
          ['Interest', '利息'],
          { en: `${inPercent(INTEREST_RATE)} a year`, zh: `年利率 ${inPercent(INTEREST_RATE)}` },
          ['By the day. None if you pay each statement in full and on time.', '按日計算。每期準時全數還款，毋須付息。'],
        ),
        fee(['FPS transfer from Kiv Credit', '以 Kiv 信貸作轉數快轉賬'], inPercent(FPS_TERMS.chargeRate), [
          `On what goes beyond your free monthly allowance. At least ${inHkd(FPS_TERMS.fixedFee)}.`,
          `按超出每月免費額度的金額計算，最低 ${inHkd(FPS_TERMS.fixedFee)}。`,
        ]),
        fee(['Bills paid from Kiv Credit', '以 Kiv 信貸繳費'], upTo(inPercent(HIGHEST_CREDIT_FEE_RATE)), [
          'It depends on the merchant. You see it before you confirm.',
          '視乎商戶而定，確認前會顯示實際費用。',
        ]),
        fee(['Late payment', '逾期還款'], inHkd(HIGHEST_LATE_FEE), [
          'Or your minimum payment, if that is less.',
          '或最低還款額，以較低者為準。',
        ]),
        fee(['Payment holiday', '還款假期'], inPercent(TARIFFS.PAYMENT_HOLIDAYS.initialFeeRate ?? 0), [
          'Of the amount, once, with the first instalment.',
          '按金額計算，於第一期一次過收取。',
        ]),
        fee(['Repaying a loan early', '提早清還貸款'], upTo(earlyRepaymentRate), [
          'On the principal that is left. You see the exact cost before you confirm.',
          '按未償還本金計算，確認前會顯示實際費用。',
        ]),
        fee(['Interest on loans', '貸款利息'], { en: `Up to ${flatRate} a month`, zh: `每月最高 ${flatRate}` }, [
          'A flat rate on the amount borrowed. It depends on the loan and its amount, and you see it before you confirm.',
          '以貸款額按平息計算，視乎貸款種類及金額而定，確認前會顯示。',
        ]),
      ],
    },
  ],
};
