import type { DomainContent } from '../content/DomainContent.ts';

export const content: DomainContent = {
  documentSections: [
    {
      document: 'TermsAndConditions',
      id: 'cardAuthFallbackTnC',
      title: { en: 'Backup payment', zh: '後備付款' },
      content: {
        en: `1. Backup payment applies while your card spends from Kiv Credit.
2. When your available credit does not cover a card transaction, we take its whole amount from your main account. We never split a transaction.
3. The daily limits of your main account apply to it. We decline it if that account cannot pay either.
4. A refund goes back to the account that paid.
5. You can turn backup payment off at any time in your card settings.`,
        zh: `1. 後備付款適用於你的卡以 Kiv 信貸消費期間。
2. 如可用信貸額不足以支付一筆卡交易，我們會從你的主要戶口扣除全數金額，不會分拆交易。
3. 該交易受主要戶口的每日限額約束。如該戶口亦不足以支付，交易會被拒絕。
4. 退款會存回付款的戶口。
5. 你可隨時在卡設定關閉後備付款。`,
      },
    },
  ],
};
