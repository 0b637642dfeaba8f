import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'remit.form.optional': { en: '{name} (optional)', zh: '{name}（選填）' },
  'remit.form.example': { en: 'For example: {example}', zh: '例如：{example}' },
  'remit.form.invalid': { en: 'That doesn’t look right.', zh: '格式不正確。' },
  'remit.form.refused': { en: 'We couldn’t accept this. Please check it.', zh: '未能接納此項資料，請再檢查。' },
  'remit.form.failed': { en: 'We couldn’t load the details that this transfer needs.', zh: '未能載入匯款所需資料。' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
