import { FREE, fee, type Tariff } from './Tariff.ts';

const IN_ORDER = { en: 'See order', zh: '見交易指示' };
const commission = fee(['Commission', '經紀佣金'], IN_ORDER, [
  'It depends on your tier. You see it before you confirm an order.',
  '視乎你的收費級別，確認交易指示前會清楚顯示。',
]);

export const investmentTariff: Tariff = {
  id: 'LLzvhhIDtbwyNGL6JNh4C',
  title: { en: 'Kiv Invest', zh: 'Kiv 投資' },
  sections: [
    {
      id: '3sr2STo2wTdyhvUO0xQR8n',
      title: { en: 'Hong Kong market', zh: '香港市場' },
      items: [
        commission,
        fee(['Stamp duty', '印花稅'], '0.1%', ['Collected for the government.', '代政府收取。']),
        fee(['Trading fee', '交易費'], '0.00565%', ['Collected for the exchange.', '代交易所收取。']),
        fee(['Transaction levies', '交易徵費'], '0.00285%', ['Collected for the regulators.', '代監管機構收取。']),
      ],
    },
    {
      id: 'usMarket',
      title: { en: 'US market', zh: '美國市場' },
      items: [
        commission,
        fee(['Tax on dividends', '股息預扣稅'], '30%', ['Withheld before the dividend is paid.', '於派發股息前預扣。']),
      ],
    },
    {
      id: 'investmentAccount',
      title: { en: 'Investment account', zh: '投資戶口' },
      items: [
        fee(['Custody', '託管'], FREE, ['For shares and funds.', '適用於股票及基金。']),
        fee(['Moving money in and out', '存入及提取款項'], FREE, [
          'To and from your main account.',
          '與主要戶口互轉。',
        ]),
      ],
    },
  ],
};
