import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'settings.limits.title': { en: 'Daily limits', zh: '每日限額' },
  'settings.limits.description': {
    en: 'Limits start afresh at midnight, Hong Kong time. Keep them as low as you need.',
    zh: '限額於香港時間每日零時重新計算。按需要設定較低限額，戶口更安全。',
  },
  'settings.limits.section.transfers': { en: 'Transfers', zh: '轉賬' },
  'settings.limits.section.cash': { en: 'Cash withdrawals', zh: '提款' },
  'settings.limits.section.purchases': { en: 'Card purchases', zh: '卡消費' },
  'settings.limits.sameName': { en: 'Same-name transfer limit', zh: '同名轉賬限額' },
  'settings.limits.controls': { en: 'Payment controls', zh: '付款保障' },
  'settings.limits.off': { en: 'Switched off', zh: '已停用' },
  'settings.limits.left': { en: '{amount} left today', zh: '今日尚餘 {amount}' },
  'settings.limits.dailyLimit': { en: 'Daily limit', zh: '每日限額' },
  'settings.limits.usage': { en: 'Used today: {spent}', zh: '今日已用：{spent}' },
  'settings.limits.tooHigh': { en: 'This limit can be {max} at most.', zh: '此限額最高為 {max}。' },
  'settings.limits.aboveLocalLimit': {
    en: 'This can’t be higher than your local transfer limit of {max}. Raise that one first.',
    zh: '此限額不可高於你的本地轉賬限額 {max}，請先提高後者。',
  },
  'settings.limits.review': { en: 'Review', zh: '核對資料' },
  'settings.limits.current': { en: 'Current limit', zh: '現有限額' },
  'settings.limits.new': { en: 'New limit', zh: '新限額' },
  'settings.limits.perDay': { en: '{amount} a day', zh: '每日 {amount}' },
  'settings.limits.raiseNote': {
    en: 'A higher limit needs a security check. Never raise it because a caller or a message tells you to.',
    zh: '提高限額需要安全驗證。切勿按來電或訊息的指示提高限額。',
  },
  'settings.limits.locked.cta': { en: 'Manage lock', zh: '管理鎖定' },
  'settings.limits.tab.LOCAL_TRANSFER': { en: 'All payees', zh: '所有收款人' },
  'settings.limits.tab.NON_REGISTERED_PAYEE': { en: 'Not registered', zh: '未登記收款人' },
  'settings.limits.setOverseasATMWithdrawal.timeLabel': { en: 'Period', zh: '有效期' },
  'settings.limits.period.between': { en: '{start} to {end}', zh: '{start}至{end}' },
  'settings.limits.period.since': { en: 'From {start}', zh: '{start}起' },
  'settings.limits.period.always': { en: 'Every day', zh: '每日適用' },
  'settings.limits.period.startDate': { en: 'First day', zh: '開始日期' },
  'settings.limits.period.endDate': { en: 'Last day', zh: '結束日期' },
  'settings.limits.period.open': { en: 'No end', zh: '沒有期限' },
  'settings.limits.period.toggle': { en: 'Only for a trip', zh: '只限旅程期間' },
  'settings.limits.period.toggle.on': {
    en: 'On other days, Hong Kong time, your usual limit of {amount} applies.',
    zh: '其他日子（以香港時間計）沿用平日的限額 {amount}。',
  },
  'settings.limits.period.toggle.off': {
    en: 'This limit applies every day until you change it.',
    zh: '此限額每日適用，直至你更改為止。',
  },
  'settings.limits.lowerBoundSuggestion': {
    en: 'Below {threshold}, everyday purchases may be declined.',
    zh: '限額低於 {threshold}，日常消費或會被拒。',
  },
  'settings.limits.setLocalTransferLimit.label': { en: 'Local', zh: '本地轉賬' },
  'settings.limits.setLocalTransferLimit.title': { en: 'Local transfer limit', zh: '本地轉賬限額' },
  'settings.limits.setLocalTransferLimit.description': {
    en: 'The most you can send in a day, to all payees together. Bills and money abroad count too.',
    zh: '每日向所有收款人轉賬的總額上限，繳費及海外匯款亦計算在內。',
  },
  'settings.limits.setLocalTransferLimit.success': { en: 'Local transfer limit updated', zh: '已更新本地轉賬限額' },
  'settings.limits.setLocalTransferLimit.zeroReminder.description': {
    en: 'With a limit of 0, we make no transfers and pay no bills, not even scheduled ones. Your other transfer limits are set to 0, too.',
    zh: '限額為 0 時，所有轉賬及繳費（包括預設的）均不會執行，其他轉賬限額亦會一併設為 0。',
  },
  'settings.limits.setDailyTransferLimit.label': { en: 'Non-registered payees', zh: '未登記收款人' },
  'settings.limits.setDailyTransferLimit.title': { en: 'Limit for non-registered payees', zh: '未登記收款人限額' },
  'settings.limits.setDailyTransferLimit.description': {
    en: 'The part of your local transfer limit that can go to payees you haven’t registered.',
    zh: '本地轉賬限額之中，可轉給未登記收款人的上限。',
  },
  'settings.limits.setDailyTransferLimit.success': {
    en: 'Limit for non-registered payees updated',
    zh: '已更新未登記收款人限額',
  },
  'settings.limits.setOverseasTransferLimit.label': { en: 'Overseas', zh: '海外轉賬' },
  'settings.limits.setOverseasTransferLimit.title': { en: 'Overseas transfer limit', zh: '海外轉賬限額' },
  'settings.limits.setOverseasTransferLimit.description': {
    en: 'The most you can send outside Hong Kong in a day. It counts towards your local transfer limit too.',
    zh: '每日轉賬至香港以外的總額上限，同時計入本地轉賬限額。',
  },
  'settings.limits.setOverseasTransferLimit.success': {
    en: 'Overseas transfer limit updated',
    zh: '已更新海外轉賬限額',
  },
  'settings.limits.setATMCashWithdrawal.label': { en: 'ATMs', zh: '櫃員機提款' },
  'settings.limits.setATMCashWithdrawal.title': { en: 'ATM withdrawal limit', zh: '櫃員機提款限額' },
  'settings.limits.setATMCashWithdrawal.description': {
    en: 'The most cash you can take out in a day.',
    zh: '每日提取現金的上限。',
  },
  'settings.limits.setATMCashWithdrawal.success': { en: 'ATM withdrawal limit updated', zh: '已更新櫃員機提款限額' },
  'settings.limits.setATMWithdrawal.reminder': {
    en: 'This is below your overseas ATM limit, which will be lowered to match.',
    zh: '此限額低於你的海外提款限額，後者將一併調低。',
  },
  'settings.limits.setOverseasATMWithdrawal.label': { en: 'Overseas ATMs', zh: '海外提款' },
  'settings.limits.setOverseasATMWithdrawal.title': { en: 'Overseas ATM limit', zh: '海外提款限額' },
  'settings.limits.setOverseasATMWithdrawal.description': {
    en: 'The most cash you can take out abroad in a day. Set it to 0 to switch it off.',
    zh: '每日在海外提取現金的上限。設為 0 即可停用。',
  },
  'settings.limits.setOverseasATMWithdrawal.success': { en: 'Overseas ATM limit updated', zh: '已更新海外提款限額' },
  'settings.limits.setOverseasATMWithdrawal.reminder': {
    en: 'This is above your ATM withdrawal limit, which also applies abroad. Raise that too to take out this much.',
    zh: '此限額高於你的櫃員機提款限額，而後者在海外同樣適用。如需提取此金額，請一併提高。',
  },
  'settings.limits.setMerchantAndOnlinePurchaseLimit.label': { en: 'All purchases', zh: '所有消費' },
  'settings.limits.setMerchantAndOnlinePurchaseLimit.title': { en: 'Purchase limit', zh: '消費限額' },
  'settings.limits.setMerchantAndOnlinePurchaseLimit.description': {
    en: 'The most you can spend with your card in a day, in shops and online.',
    zh: '每日在商戶及網上刷卡消費的上限。',
  },
  'settings.limits.setMerchantAndOnlinePurchaseLimit.success': { en: 'Purchase limit updated', zh: '已更新消費限額' },
  'settings.limits.setCNPLimit.label': { en: 'Online and by phone', zh: '網上及電話消費' },
  'settings.limits.setCNPLimit.title': { en: 'Online and phone purchase limit', zh: '網上及電話消費限額' },
  'settings.limits.setCNPLimit.description': {
    en: 'The part of your purchase limit for one-off purchases made without your card. Subscriptions don’t count.',
    zh: '消費限額之中，可用於毋須出示卡的單次消費的上限，定期付款不計算在內。',
  },
  'settings.limits.setCNPLimit.success': {
    en: 'Online and phone purchase limit updated',
    zh: '已更新網上及電話消費限額',
  },
  'settings.limits.setCNPLimit.reminder': {
    en: 'This is below your online and phone purchase limit, which will be lowered to match.',
    zh: '此限額低於你的網上及電話消費限額，後者將一併調低。',
  },
  'settings.limits.localTransfer.reminder': {
    en: 'This is below your overseas transfer limit, which will be lowered to match.',
    zh: '此限額低於你的海外轉賬限額，後者將一併調低。',
  },
  'settings.limits.localTransfer.reminder.nonRegisteredPayee': {
    en: 'This is below your limit for non-registered payees, which will be lowered to match.',
    zh: '此限額低於你的未登記收款人限額，後者將一併調低。',
  },
  'settings.limits.localTransfer.reminder.both': {
    en: 'This is below your limits for overseas transfers and non-registered payees, which will be lowered to match.',
    zh: '此限額低於你的海外轉賬限額及未登記收款人限額，兩者將一併調低。',
  },
  'settings.limits.localTransfer.mcv.qaNotCompleted.description': {
    en: 'Your highest limit is lower until we’ve confirmed how you use your account. Contact us to answer a few questions.',
    zh: '在我們確認你的戶口用途前，可設定的限額會較低。請聯絡我們回答幾條問題。',
  },
  'settings.limits.localTransfer.restrictions.qaNotCompleted.title': {
    en: 'Need a higher limit?',
    zh: '需要更高限額？',
  },
  'settings.limits.localTransfer.restrictions.qaNotCompleted.description': {
    en: 'Contact us and answer a few questions about your transfers first.',
    zh: '請先聯絡我們，回答幾條有關轉賬的問題。',
  },
  'settings.limits.localTransfer.restrictions.ntbNinetyDays.title': { en: 'New to Kiv', zh: '新客戶保障' },
  'settings.limits.localTransfer.restrictions.ntbNinetyDays.description': {
    en: 'To protect you, your highest limit is lower in your first 90 days.',
    zh: '為保障你的戶口，開戶首 90 日可設定的限額會較低。',
  },
  'payment.dailyLimit.warning.willExceed': {
    en: 'Your limit is {currentLimit} HKD. On its day, this transfer needs a limit of at least {neededLimit} HKD.',
    zh: '你的限額為 {currentLimit} HKD。此轉賬在執行當日需要最少 {neededLimit} HKD 的限額。',
  },
  'payment.dailyLimit.warning.payment.increaseLimitToContinue': {
    en: 'Your limit is {existingLimitWithCurrency}. This transfer needs at least {targetLimitWithCurrency}.',
    zh: '你的限額為 {existingLimitWithCurrency}，此轉賬需要最少 {targetLimitWithCurrency} 的限額。',
  },
  'payment.dailyLimit.warning.payment.insufficientLimit.spentLimit': {
    en: 'You’ve sent {spentLimitWithCurrency} today.',
    zh: '你今日已轉賬 {spentLimitWithCurrency}。',
  },
  'payment.dailyLimit.warning.payment.insufficientLimit.newRemainingLimit': {
    en: 'This limit leaves you {newRemainingLimitWithCurrency} for today.',
    zh: '按此限額，你今日尚可轉賬 {newRemainingLimitWithCurrency}。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
