import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.switchSpendingAccount.title': { en: 'Spending account', zh: '消費戶口' },
  'cards.switchSpendingAccount.credit.intro.title': { en: 'Spend from Kiv Credit', zh: '以 Kiv 信貸消費' },
  'cards.switchSpendingAccount.credit.intro.description': {
    en: 'Keep the same card and PIN. Purchases go on your credit statement, and cash withdrawals count as borrowing. You can switch back at any time.',
    zh: '你可沿用同一張卡及卡密碼。簽賬會記入信貸月結單，提款則視作借款。你可隨時轉回。',
  },
  'cards.switchSpendingAccount.credit.confirm': { en: 'Switch to Kiv Credit', zh: '轉用 Kiv 信貸' },
  'cards.switchSpendingAccount.credit.exit': { en: 'Keep my main account', zh: '繼續使用主要戶口' },
  'cards.switchSpendingAccount.credit.success.title': {
    en: 'Your card now spends from Kiv Credit',
    zh: '你的卡現以 Kiv 信貸消費',
  },
  'cards.switchSpendingAccount.credit.success.cardMessage': {
    en: 'You can spend up to your available credit. Your card’s daily limits still apply.',
    zh: '簽賬以可用信貸額為限，卡的每日限額仍然適用。',
  },
  'cards.switchSpendingAccount.credit.success.viewAccount': { en: 'View Kiv Credit', zh: '查看 Kiv 信貸' },
  'cards.switchSpendingAccount.debit.intro.title': { en: 'Spend from your main account', zh: '以主要戶口消費' },
  'cards.switchSpendingAccount.debit.intro.description': {
    en: 'Keep the same card and PIN. Each payment leaves your main account straight away.',
    zh: '你可沿用同一張卡及卡密碼，每筆交易會即時從主要戶口扣除。',
  },
  'cards.switchSpendingAccount.debit.exit': { en: 'Keep Kiv Credit', zh: '繼續使用 Kiv 信貸' },
  'cards.switchSpendingAccount.debit.confirm': { en: 'Switch to main account', zh: '轉用主要戶口' },
  'cards.switchSpendingAccount.debit.balance.title': { en: 'Keep enough in your account', zh: '請保持足夠結餘' },
  'cards.switchSpendingAccount.debit.balance.description': {
    en: 'Payments and subscriptions that your balance can’t cover will be declined.',
    zh: '結餘不足以支付的交易及訂閱將被拒絕。',
  },
  'cards.switchSpendingAccount.debit.owed.title': { en: 'Your credit stays open', zh: '你的信貸維持有效' },
  'cards.switchSpendingAccount.debit.owed.description': {
    en: 'What you already owe is still due by the date on your statement.',
    zh: '現有結欠仍須按月結單到期日償還。',
  },
  'cards.switchSpendingAccount.debit.success.title': {
    en: 'Your card now spends from your main account',
    zh: '你的卡現以主要戶口消費',
  },
  'cards.switchSpendingAccount.debit.success.cardMessage': {
    en: 'Your card’s daily limits stay as they are.',
    zh: '卡的每日限額維持不變。',
  },
  'cards.switchSpendingAccount.debit.success.viewAccount': { en: 'View main account', zh: '查看主要戶口' },
  'cards.switchSpendingAccount.viewLimit': { en: 'View', zh: '查看' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
