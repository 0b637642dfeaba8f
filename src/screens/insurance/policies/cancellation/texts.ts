import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.common.cancelPolicyButton': { en: 'Cancel policy', zh: '取消保單' },
  'insurance.travel.confirmPolicyDrawer.key.tripType': { en: 'Trip type', zh: '行程類別' },
  'insurance.travel.confirmPolicyDrawer.value.annualPlan': { en: 'Annual plan', zh: '全年計劃' },
  'insurance.common.plan.template': { en: '{planName}, {planType}', zh: '{planName}{planType}' },
  'insurance.common.plan.personalAccident': { en: 'Accident Cushion', zh: '意外保' },
  'insurance.cancelPolicy.title': { en: 'Cancel this policy?', zh: '取消此保單？' },
  'insurance.cancelPolicy.description': {
    en: 'You stay covered for the days that you have paid for. After that, no more premiums are taken.',
    zh: '已繳付保費的期間仍受保障，其後我們不會再收取保費。',
  },
  'insurance.cancelPolicy.rebate': {
    en: 'By cancelling now, you give up the {amount} that we pay back after {count} premiums.',
    zh: '現在取消，將不獲繳付第 {count} 期保費後的 {amount} 回贈。',
  },
  'insurance.cancelPolicy.refund': {
    en: 'Your cover ends at once, and we give back the {amount} that you have paid for it.',
    zh: '保障會即時終止，我們會全數退還已繳保費 {amount}。',
  },
  'insurance.cancelPolicy.confirm': { en: 'Yes, cancel policy', zh: '確認取消保單' },
  'insurance.cancelPolicy.keep': { en: 'Keep my policy', zh: '保留保單' },
  'insurance.cancelPolicy.refused.title': { en: 'We couldn’t cancel this policy', zh: '未能取消此保單' },
  'insurance.cancelPolicy.refused.description': {
    en: 'Check its status, and contact us if it is still active.',
    zh: '請查看保單狀況。如保單仍然生效，請聯絡我們。',
  },
  'insurance.cancelPolicy.notRefunded.title': { en: 'This policy is no longer refunded', zh: '此保單已不設退款' },
  'insurance.cancelPolicy.notRefunded.description': {
    en: 'The time for a refund has passed, or a claim of yours is still open. So we haven’t cancelled it. If you cancel now, you stay covered until the end of what you’ve paid for.',
    zh: '退款期限已過，或你有處理中的索償，因此我們未有取消保單。如你現在取消，保障將維持至已繳保費的期限完結為止。',
  },
  'insurance.cancelPolicy.successModal.title': { en: 'Your policy is cancelled', zh: '你的保單已取消' },
  'insurance.cancelPolicy.successModal.subtitle': {
    en: 'No more premiums will be taken. Your documents stay in the app.',
    zh: '我們不會再收取保費，保單文件仍會保留在應用程式內。',
  },
  'insurance.cancelPolicy.successModal.refunded': {
    en: 'We’ve given back the {amount} that you had paid. Your documents stay in the app.',
    zh: '我們已退還你繳付的保費 {amount}，保單文件仍會保留在應用程式內。',
  },
  'insurance.cancelPolicy.successModal.cta': { en: 'Done', zh: '完成' },
  'insurance.cancelPolicy.travel.stepsTitle': {
    en: 'To end your cover early, with a refund',
    zh: '提早終止保障並退還保費',
  },
  'insurance.cancelPolicy.travel.step.1': {
    en: 'Email Ostrel your **policy number** and the **last day** on which you need cover.',
    zh: '把**保單編號**及所需保障的**最後一日**電郵給 Ostrel。',
  },
  'insurance.cancelPolicy.travel.step.2': {
    en: 'Ostrel replies within **5 working days**, and refunds the unused months if you have not claimed.',
    zh: 'Ostrel 會於 **5 個工作天**內回覆；如沒有索償紀錄，會退還未使用月份的保費。',
  },
  'insurance.cancelPolicy.travel.email': { en: 'Ostrel’s email', zh: 'Ostrel 電郵地址' },
  'insurance.cancelPolicy.travel.stopRenewal': {
    en: '**Or cancel here.** You stay covered for the time that you have paid for, and the policy will not renew.',
    zh: '**你亦可在此取消。** 已繳付保費的期間仍受保障，保單其後不會續期。',
  },
  'insurance.cancelPolicy.travel.overdue': {
    en: 'The premium for this year hasn’t been paid, so **your cover ends today**.',
    zh: '由於本年度保費尚未繳付，**保障會於今日終止**。',
  },
  'insurance.cancelPolicy.travel.notBegun': {
    en: '**Or cancel here.** Your cover has not begun, so we refund the whole premium of {refund} at once.',
    zh: '**你亦可在此取消。** 保障尚未生效，我們會即時全數退還保費 {refund}。',
  },
  'insurance.cancelPolicy.travel.runsOut': {
    en: 'This policy **does not renew**. If you do nothing, it ends on {date}.',
    zh: '此保單**不會續期**。如你不作任何處理，保單將於 {date}終止。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
