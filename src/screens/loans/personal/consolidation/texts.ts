/*
 * Holds the wording of the consolidation application in English and Chinese, under keys that share
 * one prefix. Importing the module runs defineTexts on the table, and the declaration at the end
 * adds the table's type to the app-wide Texts, so screens import it for its effect and read it
 * through useTranslation. Some entries carry placeholders in braces, such as {min} and {max}, and
 * both languages must name the same ones, since a caller passes each value under that name. The
 * intro card states its limits as plain text, so they don't follow a change in the calculator's
 * range.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The intro's example figures are typed in, not computed, and must change together with the note.
 * Cards: 100,000 at 2.5% a month over 48 months costs about 3,600.6 a month, shown as 3,601, and
 * 72,829 in interest. Loan: 100,000 × 0.18% × 48 = 8,640 interest, and 108,640 / 48 = 2,263 a
 * month. The pill is 1 − 8,640 / 72,829, about 88%. In the preliminary result, English says in the
 * description that the check is passed while Chinese says it in the title, so edit those two
 * entries as a pair.
 */
const texts = defineTexts({
  'personalLoan.balcon.application.next': { en: 'Next', zh: '下一步' },
  'personalLoan.balcon.application.agree': { en: 'I agree', zh: '我同意' },
  'personalLoan.balcon.application.save': { en: 'Save', zh: '儲存' },
  'personalLoan.balcon.application.edit': { en: 'Edit', zh: '更改' },
  'personalLoan.balcon.application.moreMenu.finishLater': { en: 'Finish later', zh: '稍後繼續' },
  'personalLoan.balcon.application.confirmDropOff.title': { en: 'Leave the application?', zh: '離開申請？' },
  'personalLoan.balcon.application.confirmDropOff.description': {
    en: 'While the application is open, we keep the steps that you have saved, so you can carry on later.',
    zh: '只要申請尚未結束，已儲存的步驟便會保留，你可稍後繼續。',
  },
  'personalLoan.balcon.application.confirmDropOff.confirm': { en: 'Leave', zh: '離開' },
  'personalLoan.balcon.application.confirmDropOff.cancel': { en: 'Keep going', zh: '繼續申請' },
  'personalLoan.balcon.application.resume.intro.title': { en: 'Welcome back', zh: '歡迎回來' },
  'personalLoan.balcon.application.resume.intro.description': {
    en: 'You have passed our first check. A few questions about your work and your debts, and you are done.',
    zh: '你已通過初步評估。只需再回答幾條有關工作及債務的問題，即可完成申請。',
  },
  'personalLoan.balcon.application.intro.title': { en: 'Many debts, one repayment', zh: '多筆欠款，每月只還一筆' },
  'personalLoan.balcon.application.intro.description': {
    en: 'Clear your cards and loans at other banks with one loan at a fixed rate.',
    zh: '以一筆固定利率的貸款，清還其他銀行的卡數及貸款。',
  },
  'personalLoan.balcon.application.intro.start': { en: 'Start application', zh: '開始申請' },
  'personalLoan.balcon.application.intro.card.content': {
    en: 'Borrow up to 2,000,000 HKD\nRepay over as long as 72 months\nNo handling fee\nWe pay your other lenders for you',
    zh: '貸款額高達 2,000,000 HKD\n還款期長達 72 個月\n免手續費\n我們直接代你清還其他欠款',
  },
  'personalLoan.balcon.application.intro.example.heading': { en: 'What could change', zh: '可以有甚麼改變' },
  'personalLoan.balcon.application.intro.example.becomes': { en: 'becomes', zh: '變為' },
  'personalLoan.balcon.application.intro.example.monthly.label': { en: 'Monthly repayment', zh: '每月還款額' },
  'personalLoan.balcon.application.intro.example.monthly.before': { en: '3,601 HKD', zh: '3,601 HKD' },
  'personalLoan.balcon.application.intro.example.monthly.after': { en: '2,263 HKD', zh: '2,263 HKD' },
  'personalLoan.balcon.application.intro.example.interest.label': { en: 'Total interest', zh: '總利息' },
  'personalLoan.balcon.application.intro.example.interest.pill': { en: 'Save 88%', zh: '節省 88%' },
  'personalLoan.balcon.application.intro.example.interest.before': { en: '72,829 HKD', zh: '72,829 HKD' },
  'personalLoan.balcon.application.intro.example.interest.after': { en: '8,640 HKD', zh: '8,640 HKD' },
  'personalLoan.balcon.application.intro.example.bills.label': { en: 'Bills each month', zh: '每月賬單' },
  'personalLoan.balcon.application.intro.example.bills.before': { en: '3', zh: '3 張' },
  'personalLoan.balcon.application.intro.example.bills.after': { en: '1', zh: '1 張' },
  'personalLoan.balcon.application.intro.example.note': {
    en: 'An example: 100,000 HKD on three cards at 2.5% a month, against our loan at a monthly flat rate of 0.18%, each repaid in 48 months. Your own figures may differ.',
    zh: '例子：三張信用卡共欠 100,000 HKD，月息 2.5%；對比每月平息 0.18% 的貸款，兩者均分 48 個月還清。實際數字因人而異。',
  },
  'personalLoan.balcon.application.intro.steps.heading': { en: 'How it works', zh: '申請流程' },
  'personalLoan.balcon.application.intro.steps.1.description': {
    en: 'Apply in about five minutes',
    zh: '約五分鐘填妥申請',
  },
  'personalLoan.balcon.application.intro.steps.2.description': {
    en: 'Upload proof of income and address',
    zh: '上載入息及住址證明',
  },
  'personalLoan.balcon.application.intro.steps.3.description': {
    en: 'We review and make you an offer',
    zh: '我們審批並提供貸款方案',
  },
  'personalLoan.balcon.application.intro.steps.4.description': {
    en: 'Accept, and we pay off your debts',
    zh: '接受方案，我們即代你清還欠款',
  },
  'personalLoan.balcon.application.intro.notice': {
    en: 'Next come the Key Facts Statement and the terms. Please read them before you apply. To borrow or not to borrow? Borrow only if you can repay!',
    zh: '申請前請先細閱產品資料概要及條款。借定唔借？還得到先好借！',
  },
  'personalLoan.balcon.application.calculator.title': {
    en: 'How much do you want to clear?',
    zh: '你想清還多少欠款？',
  },
  'personalLoan.balcon.application.calculator.label.amount': {
    en: 'Loan amount ({currency})',
    zh: '貸款額（{currency}）',
  },
  'personalLoan.balcon.application.calculator.label.tenor': { en: 'Repay over', zh: '還款期' },
  'personalLoan.balcon.application.calculator.option.tenor': { en: '{tenor} months', zh: '{tenor} 個月' },
  'personalLoan.balcon.application.calculator.price.empty': {
    en: 'Enter an amount from {min} to {max} and pick a term to see your repayments.',
    zh: '輸入 {min} 至 {max} 的金額並選擇還款期，即可查看還款額。',
  },
  'personalLoan.balcon.application.calculator.price.loading': {
    en: 'Working out your repayments…',
    zh: '正在計算還款額…',
  },
  'personalLoan.balcon.application.calculator.price.failed': {
    en: 'We couldn’t work out your repayments.',
    zh: '未能計算還款額。',
  },
  'personalLoan.balcon.application.calculator.note': {
    en: 'These figures are a guide. Your offer states the final ones.',
    zh: '以上數字僅供參考，以最終貸款方案為準。',
  },
  'personalLoan.balcon.application.residentialDetails.title': { en: 'Tell us about your home', zh: '你的居住狀況' },
  'personalLoan.balcon.application.residentialDetails.updateAddress': { en: 'Update', zh: '更新' },
  'personalLoan.balcon.application.residentialDetails.options.OWNED': {
    en: 'Owned, no mortgage',
    zh: '自置（無按揭）',
  },
  'personalLoan.balcon.application.residentialDetails.options.MORTGAGED': {
    en: 'Owned, with a mortgage',
    zh: '自置（有按揭）',
  },
  'personalLoan.balcon.application.residentialDetails.options.RENTED': { en: 'Rented', zh: '租住' },
  'personalLoan.balcon.application.residentialDetails.options.LIVING_WITH_FAMILY_MEMBERS': {
    en: 'Living with family',
    zh: '與家人同住',
  },
  'personalLoan.balcon.application.residentialDetails.options.PROVIDED_BY_EMPLOYER': {
    en: 'Provided by my employer',
    zh: '由僱主提供',
  },
  'personalLoan.balcon.application.editResidentialDetails.title': { en: 'Edit home details', zh: '修改居住資料' },
  'personalLoan.balcon.application.preliminaryConfirmation.title': {
    en: 'Is this right so far?',
    zh: '以下資料是否正確？',
  },
  'personalLoan.balcon.application.preliminaryConfirmation.name': { en: 'Name', zh: '姓名' },
  'personalLoan.balcon.application.preliminaryConfirmation.birthday': { en: 'Date of birth', zh: '出生日期' },
  'personalLoan.balcon.application.preliminaryConfirmation.email': { en: 'Email', zh: '電郵地址' },
  'personalLoan.balcon.application.preliminaryConfirmation.residentialDetails.title': {
    en: 'Your home',
    zh: '居住資料',
  },
  'personalLoan.balcon.application.preliminaryConfirmation.residentialDetails.label.address': {
    en: 'Home address',
    zh: '住址',
  },
  'personalLoan.balcon.application.preliminaryConfirmation.residentialDetails.label.status': {
    en: 'Type of home',
    zh: '居住狀況',
  },
  'personalLoan.balcon.application.preliminaryConfirmation.consent': {
    en: 'By continuing, you let us read your credit report for a first check. It doesn’t commit you to the loan.',
    zh: '繼續即表示你同意我們查閱你的信貸報告以作初步評估。這不代表你必須接受貸款。',
  },
  'personalLoan.balcon.application.preliminaryConfirmation.check': { en: 'Agree and check', zh: '同意並評估' },
  'personalLoan.balcon.application.preliminaryResult.title': { en: 'Looking good', zh: '初步評估已通過' },
  'personalLoan.balcon.application.preliminaryResult.description': {
    en: 'You have passed our first check. Next, a few questions about your work and your debts.',
    zh: '接下來，請回答幾條有關工作及債務的問題。',
  },
  'personalLoan.balcon.application.office.title': { en: 'Where do you work?', zh: '你的工作地點' },
  'personalLoan.balcon.application.office.phone': { en: 'Office phone', zh: '辦公室電話' },
  'personalLoan.balcon.application.office.phone.invalid': { en: 'Check this phone number.', zh: '請檢查電話號碼。' },
  'personalLoan.balcon.application.office.note': {
    en: 'No office? Tell us where we can reach you during the day.',
    zh: '沒有辦公室？請填寫日間可聯絡你的地址及電話。',
  },
  'personalLoan.balcon.application.other.title': { en: 'A little more about you', zh: '其他個人資料' },
  'personalLoan.balcon.application.other.dependents': {
    en: 'People who rely on your income',
    zh: '由你供養的人數',
  },
  'personalLoan.balcon.application.debts.title': { en: 'What do you owe elsewhere?', zh: '你在其他機構的欠款' },
  'personalLoan.balcon.application.confirmation.title': { en: 'Check and submit', zh: '核對並提交' },
  'personalLoan.balcon.application.confirmation.employment': { en: 'Employment', zh: '就業資料' },
  'personalLoan.balcon.application.confirmation.submit': { en: 'Submit application', zh: '提交申請' },
  'personalLoan.balcon.application.confirmation.failed': {
    en: 'We couldn’t submit your application. Close it and open it again to see how it stands.',
    zh: '未能提交申請。請關閉申請後再次開啟，以查看最新狀況。',
  },
  'personalLoan.balcon.application.submitted.title': { en: 'Application submitted', zh: '申請已提交' },
  'personalLoan.balcon.application.submitted.description': {
    en: 'We will ask for your documents in a moment, and tell you of every step.',
    zh: '我們稍後會請你上載文件，並會通知你每一步的進度。',
  },
  'personalLoan.balcon.application.submitted.follow': { en: 'View progress', zh: '查看申請進度' },
});

/**
 * This augments the module that declares Texts instead of declaring a new one, which works because
 * the file has an import and is therefore a module itself. The block is erased when compiled: it
 * gives the type checker the new entries, while the call above does the work at run time. The path
 * has to name the same module as the import at the top, or the entries would join a different
 * interface.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because all it adds comes through extends. Interfaces of one name merge, so
  // other modules can each add their own table in the same way. As the type is derived from the
  // table, a new entry needs no second declaration. If two tables give the same key incompatible
  // types, the merged interface fails to compile.
  interface Texts extends TextsOf<typeof texts> {}
}
