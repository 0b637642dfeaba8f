/*
 * Names the settlement accounts by type and currency. useInvestmentSettlementAccount puts each key
 * together from those two parts, so a further type or currency needs an entry for every
 * combination.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.order.settlementAccount.ICA.HKD': { en: 'HKD investment cash', zh: '港元投資現金' },
  'investments.order.settlementAccount.ICA.USD': { en: 'USD investment cash', zh: '美元投資現金' },
  'investments.order.settlementAccount.CASA.HKD': { en: 'HKD main account', zh: '港元主要戶口' },
  'investments.order.settlementAccount.CASA.USD': { en: 'USD main account', zh: '美元主要戶口' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
