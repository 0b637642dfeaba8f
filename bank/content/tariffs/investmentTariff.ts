import { FUND_FEE_RATES, TRADING_FEES } from '../../investments/tiers/tierFees.ts';
import { SUBSCRIPTION_FEE } from '../../trading/corporateActions/corporateActions.ts';
import { US_TAX } from '../../trading/corporateActions/dividends.ts';
import { IPO_FEE } from '../../trading/ipos/applications.ts';
import { LEVIES, MAX_TRADING_ACTIVITY_FEE } from '../../trading/orders/fees.ts';
import { inHkd, inPercent } from '../figures.ts';
import { FREE, fee, type Tariff } from './Tariff.ts';

const { HK, US, DA } = TRADING_FEES.TIER_1;
const { subscription, plan } = FUND_FEE_RATES.TIER_1;

const commission = (value: Parameters<typeof fee>[1], minimum: string, { en, zh } = { en: '', zh: '' }) =>
  fee(['Commission', '經紀佣金'], value, [
    `At least ${minimum} an order.${en} You pay less from the Advance tier on.`,
    `每項指示最低 ${minimum}。${zh}「進階」或以上級別可享較低收費。`,
  ]);

export const investmentTariff: Tariff = {
  id: 'LLzvhhIDtbwyNGL6JNh4C',
  title: { en: 'Kiv Invest', zh: 'Kiv 投資' },
  sections: [
    {
      id: '3sr2STo2wTdyhvUO0xQR8n',
      title: { en: 'Hong Kong market', zh: '香港市場' },
      items: [
        commission(inPercent(HK.fee), inHkd(HK.minimum)),
        fee(['Stamp duty', '印花稅'], inPercent(LEVIES.STAMP_DUTY), [
          'Collected for the government, in whole dollars. ETFs are exempt.',
          '代政府收取，不足一元亦作一元計算。ETF 獲豁免。',
        ]),
        fee(['Trading fee', '交易費'], inPercent(LEVIES.TRADING_FEE), [
          'Collected for the exchange.',
          '代交易所收取。',
        ]),
        fee(['Transaction levies', '交易徵費'], inPercent(LEVIES.TRANSACTION_LEVY), [
          'Collected for the regulators.',
          '代監管機構收取。',
        ]),
        fee(['Settlement fee', '交收費'], inPercent(LEVIES.SETTLEMENT_FEE), [
          'Collected for the clearing house.',
          '代結算所收取。',
        ]),
        fee(['New share application', '認購新股'], inHkd(IPO_FEE), [
          'For each application, also if you are allotted none.',
          '每份申請計算，未獲分配亦須繳付。',
        ]),
        fee(['Taking up rights', '行使供股權'], inHkd(SUBSCRIPTION_FEE), [
          'For each subscription to a rights issue.',
          '每次供股認購計算。',
        ]),
      ],
    },
    {
      id: 'usMarket',
      title: { en: 'US market', zh: '美國市場' },
      items: [
        commission({ en: `${US.fee} USD a share`, zh: `每股 ${US.fee} USD` }, `${US.minimum} USD`, {
          en: ' Each stock of a basket is an order of its own.',
          zh: '投資組合內每隻股票各計作一項指示。',
        }),
        fee(['US regulatory fee', '美國監管費'], inPercent(LEVIES.SEC_FEE), [
          'On sales, collected for the US regulator. At least 0.01 USD.',
          '只限賣出，代美國證券交易委員會收取，最低 0.01 USD。',
        ]),
        fee(
          ['Trading activity fee', '交易活動費'],
          { en: `${LEVIES.TRADING_ACTIVITY_FEE} USD a share`, zh: `每股 ${LEVIES.TRADING_ACTIVITY_FEE} USD` },
          [
            `On sales, collected for FINRA. At least 0.01 USD, at most ${MAX_TRADING_ACTIVITY_FEE} USD an order.`,
            `只限賣出，代 FINRA 收取，每項指示最低 0.01 USD，最高 ${MAX_TRADING_ACTIVITY_FEE} USD。`,
          ],
        ),
        fee(['Tax on dividends', '股息預扣稅'], inPercent(US_TAX), [
          'Withheld before the dividend is paid.',
          '於派發股息前預扣。',
        ]),
      ],
    },
    {
      id: 'virtualAssets',
      title: { en: 'Virtual assets', zh: '虛擬資產' },
      items: [commission(inPercent(DA.fee), `${DA.minimum} USD`)],
    },
    {
      id: 'funds',
      title: { en: 'Funds', zh: '基金' },
      items: [
        fee(['One-time purchase', '單次認購'], inPercent(subscription), [
          'Taken out of the amount. You pay less from the Advance tier on.',
          '從認購金額中扣除。「進階」或以上級別可享較低收費。',
        ]),
        fee(['Purchase by a monthly plan', '月供計劃認購'], inPercent(plan), [
          'Taken out of the amount. You pay less from the Advance tier on.',
          '從認購金額中扣除。「進階」或以上級別可享較低收費。',
        ]),
        fee(['Selling units', '贖回'], FREE, [
          'The fund’s own yearly charges are part of its price.',
          '基金本身的年度收費已反映在單位價格中。',
        ]),
      ],
    },
    {
      id: 'investmentAccount',
      title: { en: 'Investment account', zh: '投資戶口' },
      items: [
        fee(['Custody', '託管'], FREE, ['For shares and funds.', '適用於股票及基金。']),
        fee(['Moving shares to another broker', '轉出股票至其他券商'], FREE, [
          'The broker that receives them may charge a fee.',
          '接收股票的券商或會收費。',
        ]),
        fee(['Moving money in and out', '存入及提取款項'], FREE, [
          'To and from your main account.',
          '與主要戶口互轉。',
        ]),
      ],
    },
  ],
};
