import type { DomainContent } from '../content/DomainContent.ts';

export const content: DomainContent = {
  documentSections: [
    {
      document: 'Investments',
      id: 'fundPortfolioRiskVaRDetailedExplanation',
      title: { en: 'Value at risk', zh: '風險值' },
      content: {
        en: `**Value at risk (VaR)** answers one question: how much could this fund lose in a bad month?

A VaR of 5% means that in 95 months out of 100, we expect the fund to lose no more than 5% of its value. In the other five it may lose more.

- A low figure means smaller swings, not a safe investment.
- It is worked out from how the fund has moved in the past, and the future may be different.
- It does not tell how large a loss can get in the very worst month.`,
        zh: `**風險值（VaR）** 回答一個問題：在市況不佳的月份，這隻基金可能虧損多少？

風險值為 5%，代表在 100 個月當中，我們預期有 95 個月的虧損不會超過基金價值的 5%；其餘五個月的虧損則可能更大。

- 數字較低代表波幅較小，並不代表投資沒有風險。
- 風險值根據基金過往的波動計算，將來的情況可能不同。
- 風險值並不反映最壞月份的最大虧損。`,
      },
    },
  ],
};
