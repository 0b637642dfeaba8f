/*
 * Holds the texts, in English and Traditional Chinese, that go with enabling crypto and
 * derivatives ETFs. Each of the two kinds has an explanation, a disclosure of risks and a
 * declaration, and one more declaration covers both kinds together. The list is built once, when
 * the module loads, with section giving every entry its common shape. It joins the bank's content
 * through the documentSections of the investmentEligibility domain, and no code here decides which
 * text a customer is shown.
 */
import type { DocumentSection } from '../../content/DomainContent.ts';

/**
 * Taken from DocumentSection, so it follows that type; titles and bodies both use it. The English
 * and the Chinese text carry the same figures and have to change together. The loss of about 2% in
 * the derivatives text comes from this: an index at 100 falls by 10% to 90 and rises by 11.1% to
 * about 100, while a 2x fund falls by 20% to 80 and rises by 22.2% to 97.76.
 */
type Wording = DocumentSection['content'];

/**
 * Sets the document name in one place, so the entries cannot differ in it; no two of them share an
 * id. The bodies are Markdown in template literals, where line breaks and leading spaces are part
 * of the text. That is why their lines start at the left margin: indented with the code, by four
 * spaces or more, Markdown would take paragraphs and headings for code blocks. Blank lines keep
 * headings, lists and paragraphs apart. A backtick inside a body would end the literal and has to
 * be escaped.
 */
const section = (id: string, title: Wording, content: Wording): DocumentSection => ({
  document: 'Investments',
  id,
  title,
  content,
});

/** What an investor reads before crypto and derivatives ETFs are enabled, and what they declare after it. */
export const enablementDocuments: readonly DocumentSection[] = [
  section(
    'cryptoEnablementEducation',
    { en: 'What is a crypto ETF?', zh: '甚麼是加密貨幣 ETF？' },
    {
      en: `A crypto ETF is a fund that trades on an exchange like a stock. Its price follows a virtual asset, such as Bitcoin or Ether.

## How it works
- A **spot** ETF holds the virtual asset itself, with a licensed custodian.
- A **futures** ETF holds contracts on its price. These have to be renewed, which costs money, so the fund can lag behind the asset.
- You own units of the fund, not the virtual asset. You can’t move them to a wallet.

## What moves its price
- Virtual assets trade all day, every day. The ETF trades in exchange hours only, and can open far from its last price.
- The fund’s fees are taken from its value every day.

## Good to know
- A virtual asset earns nothing. Its price depends on what others will pay.
- Most advisers suggest that only a small part of your money goes into it.`,
      zh: `加密貨幣 ETF 是在交易所買賣的基金，買賣方式與股票相同，價格跟隨比特幣、以太幣等虛擬資產。

## 運作方式
- **現貨** ETF 直接持有虛擬資產，並由持牌託管人保管。
- **期貨** ETF 持有與價格掛鈎的合約。合約須不時轉倉並涉及成本，因此基金表現可能落後於資產本身。
- 你持有的是基金單位，並非虛擬資產，不能轉移至錢包。

## 價格如何變動
- 虛擬資產全年無休買賣，而 ETF 只在交易所開市時段買賣，開市價可能與上日收市價相距甚遠。
- 基金費用每日從資產淨值中扣除。

## 小提示
- 虛擬資產本身不會帶來收益，價格取決於其他人願意支付多少。
- 一般建議只以小部分資金投資。`,
    },
  ),
  section(
    'cryptoEnablementRiskDisclosure',
    { en: 'Risks of crypto ETFs', zh: '加密貨幣 ETF 的風險' },
    {
      en: `**You may lose everything that you invest in a crypto ETF.**

1. **Price.** Virtual assets have lost more than half of their value within weeks, several times.
2. **Trading.** In a falling market you may find no buyer, or only at a much lower price.
3. **Custody.** Virtual assets can be stolen or lost by technical failure. The fund may not be able to make this good.
4. **Law.** New rules can limit or end trading in a virtual asset or in the ETF.
5. **Futures.** A fund that holds futures can lose money while the asset’s price stands still.
6. **Protection.** Neither the Deposit Protection Scheme nor the Investor Compensation Fund may cover your loss.

Invest only what you could lose without changing how you live.`,
      zh: `**投資加密貨幣 ETF 可能令你損失全部本金。**

1. **價格風險：**虛擬資產曾多次在數星期內下跌超過一半。
2. **流通風險：**跌市時可能沒有買家，或只能以遠低於預期的價格賣出。
3. **託管風險：**虛擬資產可能被盜或因技術故障而遺失，基金未必能夠補償。
4. **法規風險：**新法規可限制甚至終止虛擬資產或有關 ETF 的買賣。
5. **期貨風險：**即使資產價格不變，持有期貨的基金仍可能錄得虧損。
6. **保障範圍：**存款保障計劃及投資者賠償基金未必涵蓋你的損失。

請只以不影響日常生活的資金作投資。`,
    },
  ),
  section(
    'derivativesEnablementEducation',
    { en: 'What is a derivatives ETF?', zh: '甚麼是衍生產品 ETF？' },
    {
      en: `A derivatives ETF is a fund that uses contracts, such as futures and swaps, in place of holding shares.

## Leveraged funds
- A **2x** fund aims at twice the change of its index, **on one day**. If the index rises by 1%, the fund rises by about 2%.
- Over several days the result differs. After a fall of 10% and a rise of 11.1%, the index is back where it was. A 2x fund has lost about 2%.

## Inverse funds
- A **-1x** fund gains when its index falls, and loses when it rises.

## Good to know
- These funds are made to be held for a day or a few, not for years.
- Their fees are higher than those of plain ETFs.`,
      zh: `衍生產品 ETF 透過期貨、掉期等合約追蹤指數，而非直接持有股票。

## 槓桿產品
- **兩倍**槓桿產品的目標是在**單日**內取得指數兩倍的變幅。指數上升 1%，產品約升 2%。
- 持有多於一日，結果便會不同：指數先跌 10%，再升 11.1%，便回到原位；兩倍槓桿產品則約虧損 2%。

## 反向產品
- **負一倍**反向產品在指數下跌時獲利，在指數上升時虧損。

## 小提示
- 這類產品只適合持有一日或數日，不宜長期持有。
- 費用較一般 ETF 為高。`,
    },
  ),
  section(
    'derivativesEnablementRiskDisclosure',
    { en: 'Risks of derivatives ETFs', zh: '衍生產品 ETF 的風險' },
    {
      en: `**You may lose all of your money in a short time, also when the index hardly moves.**

1. **Leverage** multiplies losses as it does gains.
2. **Daily reset.** Held for longer than a day, the fund can lose money although you were right about the market.
3. **Counterparty.** If the other side of a contract cannot pay, the fund bears the loss.
4. **Renewal.** Replacing contracts that run out costs money.
5. **Closing.** The fund can be closed at short notice after a sharp move.

Check a position in these funds every day.`,
      zh: `**即使指數變動不大，你亦可能在短時間內損失全部資金。**

1. **槓桿風險：**槓桿會放大利潤，同樣會放大虧損。
2. **每日重新平衡：**持有超過一日，即使看對市況，亦可能錄得虧損。
3. **交易對手風險：**如合約的另一方未能付款，損失由基金承擔。
4. **轉倉成本：**更換到期合約會產生費用。
5. **提早終止：**市況急劇波動後，基金可在短時間內終止。

如持有這類產品，請每日檢視。`,
    },
  ),
  section(
    'cryptoEnablementAcknowledgement',
    { en: 'Your declaration: crypto ETFs', zh: '聲明：加密貨幣 ETF' },
    {
      en: `I declare that

- I have read what crypto ETFs are and which risks they carry,
- I understand that I may lose everything that I invest in them, and
- I decide on each purchase myself. The bank does not advise me.`,
      zh: `本人聲明：

- 本人已閱讀加密貨幣 ETF 的介紹及風險披露；
- 本人明白可能損失全部投資本金；及
- 每項買入決定均由本人作出，銀行並無提供投資意見。`,
    },
  ),
  section(
    'derivativesEnablementAcknowledgement',
    { en: 'Your declaration: derivatives ETFs', zh: '聲明：衍生產品 ETF' },
    {
      en: `I declare that

- I have read how leveraged and inverse funds work and which risks they carry,
- I understand that they are not made to be held for long, and
- I decide on each purchase myself. The bank does not advise me.`,
      zh: `本人聲明：

- 本人已閱讀槓桿及反向產品的運作方式及風險披露；
- 本人明白這類產品不宜長期持有；及
- 每項買入決定均由本人作出，銀行並無提供投資意見。`,
    },
  ),
  section(
    'cryptoDerivativesEnablementAcknowledgement',
    { en: 'Your declaration: crypto and derivatives ETFs', zh: '聲明：加密貨幣及衍生產品 ETF' },
    {
      en: `I declare that

- I have read what crypto ETFs and derivatives ETFs are and which risks they carry,
- I understand that I may lose everything that I invest in them, and that leveraged and inverse funds are not made to be held for long, and
- I decide on each purchase myself. The bank does not advise me.`,
      zh: `本人聲明：

- 本人已閱讀加密貨幣 ETF 及衍生產品 ETF 的介紹及風險披露；
- 本人明白可能損失全部投資本金，而槓桿及反向產品不宜長期持有；及
- 每項買入決定均由本人作出，銀行並無提供投資意見。`,
    },
  ),
];
