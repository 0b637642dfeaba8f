import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.travelerDetailsList.title': { en: 'Who’s covered?', zh: '受保旅客' },
  'insurance.travelerDetailsList.description': {
    en: 'Enter each name as it appears on the travel document.',
    zh: '請按旅行證件填寫每名旅客的姓名。',
  },
  'insurance.travelerDetailsList.addTraveler': { en: 'Add traveller', zh: '新增旅客' },
  'insurance.travel.travelerListItem.title': { en: 'Traveller', zh: '旅客' },
  'insurance.travel.travelerListItem.subtitle': { en: 'Tap to add their details', zh: '輕按填寫資料' },
  'insurance.travel.travelerListItem.you': { en: 'You', zh: '本人' },
  'insurance.travel.travelerListItem.tooOld': {
    en: 'Over the age limit of annual cover',
    zh: '超過全年計劃的年齡上限',
  },
  'insurance.travel.travelerListItem.remove': { en: 'Remove {name}', zh: '移除 {name}' },

  'insurance.removeTraveler.alert.title': { en: 'Remove this traveller?', zh: '移除此旅客？' },
  'insurance.removeTraveler.alert.description': {
    en: 'They won’t be covered by this policy, and we’ll update the price.',
    zh: '此旅客將不受本保單保障，保費亦會相應更新。',
  },
  'insurance.removeTraveler.alert.primaryButton': { en: 'Remove', zh: '移除' },
  'insurance.removeTraveler.alert.secondaryButton': { en: 'Keep', zh: '保留' },

  'insurance.travel.travelerDetailInput.title': { en: 'Traveller’s details', zh: '旅客資料' },
  'insurance.travel.travelerDetailInput.accountHolder': { en: 'This traveller is me', zh: '此旅客是我本人' },
  'insurance.travel.travelerDetailInput.pickCompanion': { en: 'Choose a saved traveller', zh: '選擇已儲存的旅客' },
  'insurance.travel.travelerDetailInput.fullName': { en: 'Full name in English', zh: '英文全名' },
  'insurance.travel.travelerDetailInput.fullName.invalid': {
    en: 'Use English letters, as on the travel document.',
    zh: '請按旅行證件以英文字母填寫。',
  },
  'insurance.travel.travelerDetailInput.dateOfBirth': { en: 'Date of birth', zh: '出生日期' },
  'insurance.travel.travelerDetailInput.document': { en: 'Identity document', zh: '身份證明文件' },
  'insurance.travel.travelerDetailInput.HKID': { en: 'HKID card', zh: '香港身份證' },
  'insurance.travel.travelerDetailInput.PASSPORT': { en: 'Passport', zh: '護照' },
  'insurance.travel.travelerDetailInput.passportNumber': { en: 'Passport number', zh: '護照號碼' },
  'insurance.travel.travelerDetailInput.passportNumber.invalid': {
    en: 'Enter 6 to 15 letters and digits.',
    zh: '請輸入 6 至 15 個英文字母或數字。',
  },
  'insurance.travel.travelerDetailInput.alreadyOnTrip': {
    en: 'A traveller with this number is already on the policy.',
    zh: '保單內已有旅客使用此號碼。',
  },
  'insurance.travel.travelerDetailInput.saveCompanion': {
    en: 'Save this traveller for next time',
    zh: '儲存此旅客，方便下次投保',
  },
  'insurance.travel.travelerDetailInput.deleteCompanion': { en: 'Delete saved traveller', zh: '刪除已儲存的旅客' },
  'insurance.travel.travelerDetailInput.saveFailed': {
    en: 'We couldn’t save this traveller. Check the details and try again.',
    zh: '未能儲存此旅客，請檢查資料後再試。',
  },
  'insurance.travel.travelerDetailInput.deleteFailed': {
    en: 'We couldn’t delete this traveller. Please try again.',
    zh: '未能刪除此旅客，請再試一次。',
  },

  'insurance.travel.travelerCompanionSelectDrawer.title': { en: 'Saved travellers', zh: '已儲存的旅客' },
  'insurance.travel.travelerCompanionSelectDrawer.addNewCompanion': { en: 'Add someone new', zh: '新增其他旅客' },
  'insurance.travel.travelerCompanionSelectDrawer.edit': { en: 'Edit {name}', zh: '修改 {name}' },

  'insurance.travel.deleteTravelerCompanionAlert.title': {
    en: 'Delete this saved traveller?',
    zh: '刪除已儲存的旅客？',
  },
  'insurance.travel.deleteTravelerCompanionAlert.description': {
    en: 'You’d have to enter their details again next time. Policies that cover them don’t change.',
    zh: '下次投保時須重新輸入資料，現有保單不受影響。',
  },
  'insurance.travel.deleteTravelerCompanionAlert.primaryButton': { en: 'Delete', zh: '刪除' },
  'insurance.travel.deleteTravelerCompanionAlert.secondaryButton': { en: 'Go back', zh: '返回' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
