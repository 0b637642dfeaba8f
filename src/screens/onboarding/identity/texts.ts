/*
 * Supplies the English and Chinese wording for the identity part of onboarding: the scan
 * introductions, the chip reading step, the capture screen and the page for applicants under 18.
 * The strings go to `defineTexts` when the module is loaded, and the declaration at the end adds
 * the same keys to the shared `Texts` type. Nothing is exported, so a module that needs these
 * texts imports this one for its side effect and looks the strings up by key.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Keys are flat strings, not paths into a tree, which is why `onboarding.capture.sample` can be a
 * text of its own and also the beginning of four longer keys. The number of instructions differs
 * by document: three for `hkidScan`, four for `cnidScan` and two for `eepScan`, so a list built
 * from them can't assume a fixed length.
 */
const texts = defineTexts({
  'onboarding.scan.cta': { en: 'Start scan', zh: '開始掃描' },
  'onboarding.hkidScan.title': { en: 'Scan your ID card', zh: '掃描你的身份證' },
  'onboarding.hkidScan.firstInstruction': {
    en: 'Find a bright spot without glare',
    zh: '找個光線充足、沒有反光的地方',
  },
  'onboarding.hkidScan.secondInstruction': { en: 'Use the card itself, not a copy', zh: '請使用證件正本，而非副本' },
  'onboarding.hkidScan.thirdInstruction': { en: 'Then take a quick selfie', zh: '然後拍一張自拍照' },
  'onboarding.cnidScan.title': { en: 'Scan your ID card', zh: '掃描你的居民身份證' },
  'onboarding.cnidScan.firstInstruction': {
    en: 'Find a bright spot without glare',
    zh: '找個光線充足、沒有反光的地方',
  },
  'onboarding.cnidScan.secondInstruction': { en: 'Use the card itself, not a copy', zh: '請使用證件正本，而非副本' },
  'onboarding.cnidScan.thirdInstruction': { en: 'Then take a quick selfie', zh: '然後拍一張自拍照' },
  'onboarding.cnidScan.fourthInstruction': { en: 'Take off your hat, mask and glasses', zh: '請除下帽子、口罩及眼鏡' },
  'onboarding.eepScan.title': { en: 'Now your travel permit', zh: '掃描往來港澳通行證' },
  'onboarding.eepScan.firstInstruction': { en: 'Lay it flat, in good light', zh: '將證件平放在光線充足的地方' },
  'onboarding.eepScan.secondInstruction': { en: 'Show the side with your photo', zh: '展示印有相片的一面' },
  'onboarding.nfc.title': { en: 'Read the permit’s chip', zh: '讀取通行證晶片' },
  'onboarding.nfc.description': {
    en: 'Hold the permit against the back of your phone.',
    zh: '請將通行證貼近手機背面。',
  },
  'onboarding.nfc.failed': {
    en: 'We couldn’t read it. Take off the phone’s case and try again.',
    zh: '未能讀取晶片，請除下手機殼再試。',
  },
  'onboarding.nfc.cta': { en: 'Read chip', zh: '讀取晶片' },
  'onboarding.capture.HKID': { en: 'Front of your ID card', zh: '身份證正面' },
  'onboarding.capture.CNID': { en: 'Photo side of your ID card', zh: '身份證人像面' },
  'onboarding.capture.EEP': { en: 'Front of your permit', zh: '通行證正面' },
  'onboarding.capture.selfie': { en: 'Now a selfie', zh: '現在自拍' },
  'onboarding.capture.hint': { en: 'Fill the frame, and hold still.', zh: '對準框線，保持穩定。' },
  'onboarding.capture.sample': { en: 'This practice scanner reads it as:', zh: '此練習掃描器會將證件讀作：' },
  'onboarding.capture.sample.adult': { en: 'Adult', zh: '成年人' },
  'onboarding.capture.sample.longName': { en: 'Long name', zh: '長姓名' },
  'onboarding.capture.sample.minor': { en: 'Under 18', zh: '未滿 18 歲' },
  'onboarding.capture.sample.unreadable': { en: 'Unreadable', zh: '無法辨識' },
  'onboarding.notApplicable.title': { en: 'Come back when you’re 18', zh: '歡迎你年滿 18 歲後再申請' },
  'onboarding.notApplicable.description': {
    en: 'We can open accounts for adults only. We’ll remove your application from this phone.',
    zh: '我們只可為成年人開立戶口。你的申請將從此手機移除。',
  },
  'onboarding.capture.take': { en: 'Take photo', zh: '拍攝' },
});

/**
 * Merges into the interface of the shared module by declaration merging. It exists for the type
 * checker only and registers nothing at run time.
 */
declare module '#/core/texts/defineTexts' {
  // Derived from the object above, so adding or renaming a key there changes the type without a
  // second edit here.
  interface Texts extends TextsOf<typeof texts> {}
}
