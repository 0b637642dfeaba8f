import type { Wording } from '../content/DomainContent.ts';

export const disclaimer = (product: Wording) => ({
  title: { en: 'Disclaimer', zh: '免責聲明' },
  content: {
    en: `${product.en} is underwritten by Ostrel Insurance (Hong Kong) Limited. Kiv Bank Limited is its licensed agent, and receives a commission.

The policy is a product of Ostrel, not of Kiv. It is not a deposit, and the Deposit Protection Scheme does not apply to it. Ostrel alone decides on applications and claims.

What you see in the app is a summary. Where it differs from the policy wording, the wording holds.`,
    zh: `${product.zh}由 Ostrel Insurance (Hong Kong) Limited 承保。Kiv Bank Limited 為其持牌保險代理，並會收取佣金。

此保單為 Ostrel 而非 Kiv 的產品，並非存款，不受存款保障計劃保障。投保申請及索償均由 Ostrel 全權決定。

應用程式內的資料只屬概要，如與保單條款有異，概以保單條款為準。`,
  },
});

/** `statement` is what the applicant declares for this product in particular. */
export const declarations = (statement: Wording) => ({
  title: { en: 'Declarations', zh: '投保聲明' },
  content: {
    en: `1. ${statement.en}
2. I hold a Hong Kong identity card and am applying in Hong Kong.
3. My answers are true and complete. If they are not, Ostrel may refuse a claim or void the policy.
4. Kiv may take each premium by the payment method that I have chosen.
5. Kiv may give Ostrel my name, identity number, date of birth, occupation and contact details for this policy.`,
    zh: `1. ${statement.zh}
2. 本人持有香港身份證，並在香港提交申請。
3. 本人提供的資料均屬真實及完整，否則 Ostrel 可拒絕賠償或撤銷保單。
4. Kiv 可按本人所選的付款方式收取每期保費。
5. Kiv 可就此保單向 Ostrel 提供本人的姓名、身份證號碼、出生日期、職業及聯絡資料。`,
  },
});
