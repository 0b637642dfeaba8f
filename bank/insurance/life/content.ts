import type { DocumentSection } from '../../content/DomainContent.ts';
import { declarations, disclaimer } from '../legalWording.ts';
import { COOLING_OFF_DAYS, GRACE_DAYS } from '../lifecycle.ts';
import { DAYS_TO_CLAIM_AFTER_THE_END } from '../servicing/claims.ts';
import { CLAIMS_EMAIL } from '../servicing/insurerLetter.ts';

export const lifeSections: DocumentSection[] = [
  { document: 'Insurance', id: 'lifeDisclaimer', ...disclaimer({ en: 'Life Cover', zh: '人壽保' }) },
  {
    document: 'Insurance',
    id: 'lifeDeclarations',
    ...declarations({
      en: 'I am between 18 and 60, and what I have said of my health and of smoking is up to date.',
      zh: '本人年齡介乎 18 至 60 歲，所申報的健康及吸煙狀況均為最新資料。',
    }),
  },
  {
    document: 'Insurance',
    id: 'lifeWording',
    title: { en: 'Life Cover policy wording', zh: '人壽保保單條款' },
    content: {
      en: `### What is covered
If you die within the ten-year term, Ostrel pays the sum insured to your estate. On the diagnosis of a terminal illness it pays you early, and the policy ends.

### What is not covered
- Suicide in the first year
- A condition that your health statement should have named

### Premiums
The premium depends on your age and on whether you smoke when you apply, and stays the same for the term. If it cannot be paid, we try again daily for ${GRACE_DAYS} days; after that the policy lapses.

### Claims
Your family needs no app: they email the policy number and the death certificate to ${CLAIMS_EMAIL}, at the latest ${DAYS_TO_CLAIM_AFTER_THE_END} days after the cover ends. Keep the policy schedule where they will find it. For a terminal illness, claim in the app.

### When it ends
The policy has no cash value, and does not renew. You can cancel it in the app at any time: within ${COOLING_OFF_DAYS} days of its start we refund all that you have paid, unless a claim of yours is still open, or we have refunded a Life Cover policy to you before. After that you stay covered to the end of the month that you have paid for.`,
      zh: `### 保障範圍
如你在十年保障期內身故，Ostrel 會將保額支付予你的遺產承辦人。如確診末期疾病，保額會提前支付給你，保單隨即終止。

### 不保事項
- 首年內自殺
- 應在健康聲明中申報而未有申報的病況

### 保費
保費按你投保時的年齡及吸煙狀況釐定，保障期內維持不變。如未能扣款，我們會在 ${GRACE_DAYS} 日內每日重試，其後保單即告失效。

### 索償
家人毋須使用應用程式，只須將保單編號及死亡證電郵至 ${CLAIMS_EMAIL}，最遲為保障終止後 ${DAYS_TO_CLAIM_AFTER_THE_END} 日。請將承保表存放在家人找得到的地方。如確診末期疾病，可在應用程式內索償。

### 保單終止
保單不設現金價值，亦不會自動續保。你可隨時在應用程式取消保單：於生效後 ${COOLING_OFF_DAYS} 日內取消，如沒有處理中的索償，亦未曾獲退還人壽保保費，我們會全數退還已繳保費；其後取消，保障會維持至已繳費的月份完結。`,
    },
  },
];
