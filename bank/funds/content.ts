import type { DomainContent } from '../content/DomainContent.ts';

interface LocalizedText {
  en: string;
  zh: string;
}

const section = (id: string, title: LocalizedText, content: LocalizedText) =>
  ({ document: 'Investments', id, title, content }) as const;

export const content: DomainContent = {
  documentSections: [
    section(
      'fundsHubModuleDescription',
      { en: 'Investing in funds', zh: '投資基金' },
      {
        en: '- One fund holds many investments\n- Run by professionals\n- From 100 HKD, once or every month',
        zh: '- 一隻基金，分散投資\n- 由專業團隊管理\n- 100 港元起，可單次或每月投資',
      },
    ),
    section(
      'fundsHubTopReturns',
      { en: 'Highest returns', zh: '最高回報' },
      {
        en: 'These funds rose the most over the period that you choose, dividends included.\n\nReturns are those of the share class in the currency shown. What a fund did in the past says little about what it will do next, and the highest returns often come with the largest swings.',
        zh: '這些基金在你所選期間的升幅最大，回報已包括派息。\n\n回報以所示貨幣的股份類別計算。過往表現並不代表將來，而回報最高的基金，波幅往往亦較大。',
      },
    ),
    section(
      'fundsHubTopDividends',
      { en: 'Highest dividends', zh: '最高派息' },
      {
        en: 'These funds paid the most in the past year, compared with the value of a unit.\n\nDividends are not guaranteed. They may be paid out of capital, which lowers the value of your units.',
        zh: '這些基金過去一年的派息率最高（相對每單位價值）。\n\n派息並無保證，並可能從資本中派付，令你持有的單位價值下跌。',
      },
    ),
    section(
      'cioFundsIntroduction',
      { en: 'Picked by our experts', zh: '專家為你精選' },
      {
        en: '- Ready-made mixes for four kinds of investors\n- Watched and adjusted by Quillmere’s investment office\n- With classes that pay dividends to your account',
        zh: '- 為四類投資者而設的現成組合\n- 由昆美雅投資總監辦公室持續監察及調整\n- 設派息類別，股息直接存入你的戶口',
      },
    ),
    section(
      'cioFundsExplanation',
      { en: 'How we pick', zh: '如何挑選' },
      {
        en: '# Who picks them\n\nThe chief investment officer (CIO) of Quillmere and a team of analysts.\n\n# How to choose one\n\nA conservative mix moves little and earns little. A growth mix can lose a good part of its value in a bad year. Choose by how long you can wait, and how much loss you can bear.',
        zh: '# 由誰挑選\n\n由昆美雅投資總監及其分析團隊挑選。\n\n# 如何選擇\n\n保守型組合波幅較小，回報亦較低；增長型組合在市況欠佳的年份可能大幅下跌。請按你的投資年期及可承受的虧損作選擇。',
      },
    ),
    section(
      'cioWeeklyMarketView',
      { en: 'This week’s market view', zh: '本週市場觀點' },
      {
        en: '**Calm markets, careful steps**\n\n- **Shares** ended the week little changed. We like companies that earn steadily.\n- **Bonds** pay more than they have in years. Short terms carry the least risk.\n- **Cash** is useful for what you need within a year, not for longer.\n\nThis is our general view, not advice for you.',
        zh: '**市況平穩，審慎部署**\n\n- **股票**：全週變動不大，我們看好盈利穩定的企業。\n- **債券**：利率為多年來較高水平，短年期債券風險最低。\n- **現金**：適合一年內需要動用的資金，不宜長期持有過多。\n\n以上為一般市場觀點，並非個人投資建議。',
      },
    ),
    section(
      'cioWeeklyMarketViewExplanation',
      { en: 'About the market view', zh: '關於市場觀點' },
      {
        en: 'Quillmere’s investment office writes it every Monday. It is for information only and doesn’t take your own situation into account.',
        zh: '由昆美雅投資總監辦公室逢星期一撰寫，只供參考，並未考慮你的個人情況。',
      },
    ),
    section(
      'cioFundsRelatedDisclosure',
      { en: 'Disclosure', zh: '披露' },
      {
        en: '### Important information\n\n- Quillmere is the parent of Kiv Bank and manages these funds together with Orsano.\n- Kiv Bank may receive part of the management fee.\n- Investments can lose value, and you may get back less than you put in.',
        zh: '### 重要資料\n\n- 昆美雅為 Kiv Bank 的母公司，並與奧薩諾共同管理這些基金。\n- Kiv Bank 可能收取部分管理費。\n- 投資涉及風險，你取回的金額可能少於投資本金。',
      },
    ),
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
