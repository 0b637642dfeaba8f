import { Decimal } from 'decimal.js';
import { CARD_FEES } from '../../cards/fees.ts';
import { HIGHEST_LATE_FEE } from '../../credit/dayEnd.ts';
import { FREE, fee, type Tariff } from './Tariff.ts';

const inHkd = (amount: Decimal.Value) => `${new Decimal(amount).toFixed(2)} HKD`;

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
        fee(['Early withdrawal of a time deposit', '提早提取定期存款'], { en: '1% a year', zh: '年率 1%' }, [
          'On the principal, for the days left. At least 500.00 HKD or its equivalent.',
          '按本金及餘下日數計算，最低 500.00 HKD 或等值。',
        ]),
      ],
    },
    {
      id: 'payments',
      title: { en: 'Transfers and exchange', zh: '轉賬及兌換' },
      items: [
        fee(['FPS transfers and bills', '轉數快及繳費'], FREE, ['From your main account.', '由主要戶口支付。']),
        fee(['RTGS transfer', 'RTGS 轉賬'], '0.1%', [
          'At least 5 and at most 25, in the currency that you send.',
          '以轉賬貨幣計算，最低 5，最高 25。',
        ]),
        fee(['Currency exchange', '外幣兌換'], { en: 'Up to 0.3%', zh: '最高 0.3%' }, [
          'You see the exact cost before you confirm.',
          '確認前會顯示實際費用。',
        ]),
        fee(['Sending money abroad', '海外匯款'], { en: 'From 15.00 HKD', zh: '15.00 HKD 起' }, [
          'By currency, or 0.2% for renminbi, plus up to 0.4% for the exchange. Your quote shows every fee.',
          '視乎貨幣而定，人民幣為 0.2%，另加最高 0.4% 兌換費。報價會列出所有費用。',
        ]),
      ],
    },
    {
      id: 'card',
      title: { en: 'Kiv card', zh: 'Kiv 卡' },
      items: [
        fee(['Annual fee', '年費'], FREE, ['For every kind of card.', '適用於所有卡種。']),
        fee(['Cash in Hong Kong', '本地提款'], FREE, ['From your main account.', '由主要戶口提取。']),
        fee(['Cash overseas', '海外提款'], inHkd(CARD_FEES.overseasWithdrawal), [
          'For each withdrawal, and free for KivPlus members. The machine’s owner may add a fee.',
          '每次提款計算，KivPlus 會員免費。櫃員機營運商或會另外收費。',
        ]),
        fee(['Replacement card', '補發卡'], inHkd(CARD_FEES.plastic), ['Delivery is included.', '已包括郵遞費用。']),
        fee(['Replacement metal card', '補發金屬卡'], inHkd(CARD_FEES.metal), [
          'Delivery is included.',
          '已包括郵遞費用。',
        ]),
      ],
    },
    {
      id: 'credit',
      title: { en: 'Kiv Credit', zh: 'Kiv 信貸' },
      items: [
        fee(['FPS transfer from your credit line', '以信貸額作轉數快轉賬'], '1%', [
          'On what goes beyond your free monthly allowance. At least 5.00 HKD.',
          '按超出每月免費額度的金額計算，最低 5.00 HKD。',
        ]),
        fee(['Bills paid from your credit line', '以信貸額繳費'], { en: 'Up to 1%', zh: '最高 1%' }, [
          'It depends on the merchant. You see it before you confirm.',
          '視乎商戶而定，確認前會顯示實際費用。',
        ]),
        fee(['Late payment', '逾期還款'], inHkd(HIGHEST_LATE_FEE), [
          'Or your minimum payment, if that is less.',
          '或最低還款額，以較低者為準。',
        ]),
        fee(['Repaying a loan early', '提早清還貸款'], { en: 'Up to 2%', zh: '最高 2%' }, [
          'On the principal that is left. You see the exact cost before you confirm.',
          '按未償還本金計算，確認前會顯示實際費用。',
        ]),
        fee(['Interest and loan fees', '利息及貸款費用'], { en: 'Personal', zh: '因人而異' }, [
          'They stand in your key facts statement and in each loan offer.',
          '詳見你的產品資料概要及每份貸款方案。',
        ]),
      ],
    },
  ],
};
