import type { DocumentSection } from '../../content/DomainContent.ts';

/** What an investor agrees to. Whoever changes a text raises the version of the investment documents. */
export const legalSections: readonly DocumentSection[] = [
  {
    document: 'Investments',
    id: 'investmentTermsAndConditions',
    title: { en: 'Investment account terms and risks', zh: '投資戶口條款及風險披露' },
    content: {
      en: `These terms apply to your investment account with Kiv Bank Limited, next to the bank’s general terms.

## 1. Your account
1. We open one investment account for you, in your name alone. Nobody else may trade in it.
2. Your orders are paid from the investment cash account, or from your main account where you choose it for a plan or a basket. What a sale brings goes to the investment cash account.
3. We hold your securities with a custodian, apart from the bank’s own.

## 2. Your orders
1. You place, change and cancel orders in the app. An order that the market has carried out is final.
2. We may refuse an order that your answers, your balance or the rules of the exchange do not allow. We tell you why.
3. Orders show the price and the fees that we expect. The market may carry out an order at market price at a different one.

## 3. The risks
1. **Prices fall as well as rise.** You may lose some or all of what you invest. Past results say nothing about the future.
2. Investments are not deposits. The Deposit Protection Scheme does not cover them.
3. Securities in another currency also gain or lose with the exchange rate.
4. Markets can close or stop trading. You may then be unable to sell.

## 4. We do not advise
1. We carry out your orders. We do not recommend what to buy or sell, and the lists and figures in the app are no advice.
2. Your answers help us keep unsuitable products away from you. Please keep them up to date.

## 5. Fees
1. The fees are in the list of investment fees in the app. We tell you of a change 30 days ahead.

## 6. Ending the agreement
1. You can close the account at any time once it is empty. We give you 30 days’ notice if we close it.
2. The law of Hong Kong applies.`,
      zh: `本條款與銀行一般條款一併適用於你在 Kiv Bank Limited 開立的投資戶口。

## 1. 你的戶口
1. 我們以你個人名義開立一個投資戶口，其他人不得使用該戶口進行買賣。
2. 買入款項由投資現金戶口支付；設定月供計劃或買入投資組合時，你亦可選擇由主要戶口支付。賣出所得存入投資現金戶口。
3. 你的證券由託管人持有，並與銀行自有資產分開存放。

## 2. 你的指示
1. 你可於應用程式內落盤、修改及取消指示。已成交的指示不可撤回。
2. 如你的問卷答案、戶口結餘或交易所規則不容許，我們可拒絕執行指示，並會說明原因。
3. 落盤前顯示的價格及費用為預計數字；市價盤的成交價可能不同。

## 3. 投資風險
1. **價格可升可跌。**你可能損失部分甚至全部投資本金。過往表現並不代表將來表現。
2. 投資產品並非存款，不受存款保障計劃保障。
3. 以其他貨幣計價的證券亦會受匯率影響。
4. 市場可能休市或停牌，屆時你或未能賣出。

## 4. 我們不提供投資意見
1. 我們只執行你的指示，不會建議你買入或賣出任何產品；應用程式內的名單及數據均非投資意見。
2. 你的問卷答案有助我們避免向你提供不適合的產品，請保持資料準確。

## 5. 費用
1. 收費詳見應用程式內的投資服務收費表。如有更改，我們會於 30 日前通知你。

## 6. 終止協議
1. 戶口清空後，你可隨時結束戶口。如由我們結束戶口，會給予 30 日通知。
2. 本條款受香港法律管轄。`,
    },
  },
  {
    document: 'Investments',
    id: 'w8BenDeclaration',
    title: { en: 'W-8BEN declaration', zh: 'W-8BEN 聲明' },
    content: {
      en: `US law asks everybody who earns income from US securities to say whether they are a US taxpayer. Form W-8BEN is that statement. With it, tax on US dividends is 30% or less, and profit from selling shares is not taxed in the US.

By ticking the box you declare that:

1. you are the owner of all the income from this account;
2. you are **not** a US citizen, a US resident or otherwise a US taxpayer;
3. the income has nothing to do with a business in the United States;
4. your name, address, date of birth and tax numbers in our records are correct.

The form is valid until the end of the third calendar year after you sign it. Then sign it again to go on trading US stocks. Tell us within 30 days if anything in it changes.`,
      zh: `根據美國法例，從美國證券賺取收入的人士，須申報是否為美國納稅人，W-8BEN 表格即為有關聲明。提交後，美股股息的預扣稅率最高為 30%，出售股票的利潤則毋須在美國繳稅。

勾選方格即表示你聲明：

1. 你是此戶口所有收入的實益擁有人；
2. 你**並非**美國公民、美國居民或其他美國納稅人；
3. 有關收入與美國境內的業務無關；
4. 本行紀錄中你的姓名、地址、出生日期及稅務編號均屬正確。

表格有效至簽署後第三個曆年的年底，其後須重新簽署方可繼續買賣美股。如資料有變，請於 30 日內通知我們。`,
    },
  },
  {
    document: 'Investments',
    id: 'cryptoAndFundAcknowledgement',
    title: { en: 'What a loss can mean', zh: '了解投資虧損' },
    content: {
      en: `The share that you choose is the most that you are ready to lose in one year. You can buy only virtual assets whose expected loss in a bad year stays within it, and it decides how much you can hold in them.

1. It is **not** a limit on what you can lose. In a bad year a product can fall further than it ever has.
2. A loss of 20% needs a gain of 25% to make up for it; a loss of 50% needs 100%.
3. Virtual assets move far more than funds. Days with a fall of 10% are nothing unusual.
4. A higher share opens riskier products. Choose it only if you could live with the loss.`,
      zh: `你選擇的百分比，是你在一年內最多願意承受的虧損。你只可買入潛在虧損不高於此百分比的虛擬資產，而你可持有的上限亦按此計算。

1. 這**並非**虧損上限。市況欠佳時，產品跌幅可能超過以往紀錄。
2. 虧損 20% 後，須上升 25% 才能回本；虧損 50% 則須上升 100%。
3. 虛擬資產的波幅遠高於基金，單日下跌 10% 並不罕見。
4. 百分比愈高，可選的高風險產品愈多。請只在你能承受有關虧損時選擇。`,
    },
  },
];
