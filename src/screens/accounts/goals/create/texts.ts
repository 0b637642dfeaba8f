import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.create.title': { en: 'New goal', zh: '新目標' },
  'accounts.create.goal.title': { en: 'Set a target', zh: '訂立目標' },
  'accounts.create.goal.description': {
    en: 'Both are optional, and you can change them later.',
    zh: '兩項均可留空，日後亦可更改。',
  },
  'accounts.create.fromAndStartDate.title': { en: 'Set up your saving rule', zh: '設定儲蓄指示' },
  'accounts.create.fromAndStartDate.description': {
    en: 'We’ll move {amount} into your goal each time.',
    zh: '我們每次會把 {amount} 轉入你的目標。',
  },
  'accounts.create.confirm.none': { en: 'Not set', zh: '未設定' },
  'accounts.create.confirm.cta': { en: 'Create goal', zh: '建立目標' },
  'accounts.create.success.title.new': { en: '{goalName} is ready', zh: '已建立「{goalName}」' },
  'accounts.create.success.subtitle': {
    en: 'It earns the base rate every day, and you can take money out at any time.',
    zh: '目標內的存款每日按基本利率計息，亦可隨時轉出。',
  },
  'accounts.create.success.addMoney.text': { en: 'Make a start today', zh: '今日就開始儲蓄' },
  'accounts.edit.viewMyAccount.CTA': { en: 'View my goal', zh: '查看目標' },
  'common.addMoney.cta': { en: 'Add money', zh: '存入款項' },
  'accounts.create.pending.title': { en: 'We’re setting up your goal', zh: '正在建立你的目標' },
  'accounts.create.pending.description': {
    en: 'It will appear with your accounts shortly. There’s no need to create it again.',
    zh: '目標稍後會在你的戶口中顯示，毋須再次建立。',
  },
  'accounts.create.limit.title': { en: 'You already have {count} goals', zh: '你已有 {count} 個目標' },
  'accounts.create.limit.description': {
    en: 'That’s the most you can have at a time. Close one that you no longer need to make room for another.',
    zh: '已達可同時持有的上限。結束不再需要的目標後，便可建立新目標。',
  },
  'accounts.create.error.title': { en: 'We couldn’t create your goal', zh: '未能建立目標' },
  'accounts.create.error.description': {
    en: 'Nothing was set up and no money has moved. Check that your dates are still to come, and that the account you save from is still open. You can have up to five goals at a time.',
    zh: '目標並未建立，亦沒有轉出任何款項。請確認所選日期尚未到，轉出戶口仍未結束，並留意你最多可同時持有五個目標。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
