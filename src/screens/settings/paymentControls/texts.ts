import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'settings.paymentFeature.title': { en: 'Payment controls', zh: '付款保障' },
  'settings.paymentFeature.description': {
    en: 'Locks that stop a scammer, even one who has talked you into acting fast.',
    zh: '為戶口加上鎖，即使騙徒催促你行事，也難以得手。',
  },
  'settings.paymentFeature.on': { en: 'On', zh: '已啟用' },
  'settings.paymentFeature.off': { en: 'Off', zh: '未啟用' },
  'settings.paymentFeature.lock': { en: 'Switch on lock', zh: '啟用鎖定' },
  'settings.paymentFeature.lockNow': { en: 'Lock now', zh: '立即鎖定' },
  'settings.paymentFeature.lockNow.description': {
    en: 'It works at once and stays on until you unlock it with a security check.',
    zh: '鎖定即時生效，直至你通過安全驗證解除為止。',
  },
  'settings.paymentFeature.unlock': { en: 'Unlock', zh: '解鎖' },
  'settings.paymentFeature.unlock.title': { en: 'Switch off this lock?', zh: '解除此鎖定？' },
  'settings.paymentFeature.unlock.change': { en: 'On → Off', zh: '啟用 → 停用' },
  'settings.paymentFeature.insight.title': { en: 'How does it protect me?', zh: '如何保障我？' },
  'settings.paymentFeature.insight.button': { en: 'Learn more', zh: '了解更多' },
  'settings.paymentFeature.scam.title': { en: 'Is somebody asking you to do this?', zh: '是否有人要求你這樣做？' },
  'settings.paymentFeature.scam.description': {
    en: 'Kiv, the police and government offices never ask you to unlock your account or your money. If somebody does, stop and contact us.',
    zh: 'Kiv、警方及政府部門絕不會要求你解除戶口或資金的鎖定。如有人提出，請立即停止並聯絡我們。',
  },
  'settings.paymentFeature.scam.continue': { en: 'It’s my own decision', zh: '這是我自己的決定' },
  'settings.paymentFeature.payeeRegistrationLock.title': { en: 'New payee lock', zh: '新收款人鎖定' },
  'settings.paymentFeature.payeeRegistrationLock.summary': {
    en: 'Stop new payees from being registered',
    zh: '停止登記新收款人',
  },
  'settings.paymentFeature.payeeRegistrationLock.whileOff': {
    en: 'New payees can be registered. Lock this, and large transfers can only go to payees you’ve already registered.',
    zh: '現時可登記新收款人。鎖定後，大額轉賬只可轉給已登記的收款人。',
  },
  'settings.paymentFeature.payeeRegistrationLock.whileOn': {
    en: 'Locked. No new payee can be registered.',
    zh: '已鎖定，現時無法登記新收款人。',
  },
  'settings.paymentFeature.payeeRegistrationLock.insight': {
    en: 'Scammers need a new payee to take a large amount. With this lock, anyone you haven’t registered can get no more than your limit for non-registered payees.',
    zh: '騙徒要取得大額款項，便須登記新收款人。啟用鎖定後，未登記的收款人最多只可收到你為其設定的每日限額。',
  },
  'settings.paymentFeature.payeeRegistrationLock.pageTitle': {
    en: 'Before you lock new payees',
    zh: '鎖定新收款人前請確認',
  },
  'settings.paymentFeature.payeeRegistrationLock.checkboxes.1': {
    en: 'I won’t be able to register new payees, in Hong Kong or overseas.',
    zh: '我將無法登記本地或海外的新收款人。',
  },
  'settings.paymentFeature.payeeRegistrationLock.checkboxes.2': {
    en: 'I can still pay my registered payees, and others within my limit for them.',
    zh: '我仍可轉賬給已登記的收款人，或在限額內轉給其他人。',
  },
  'settings.paymentFeature.payeeRegistrationLock.checkboxes.3': {
    en: 'I’ll need to pass a security check to unlock it.',
    zh: '我須通過安全驗證才可解除鎖定。',
  },
  'settings.paymentFeature.payeeRegistrationLock.confirm': { en: 'Lock new payees?', zh: '鎖定新收款人？' },
  'settings.paymentFeature.payeeRegistrationLock.locked': { en: 'New payees are locked', zh: '已鎖定新收款人' },
  'settings.paymentFeature.payeeRegistrationLock.unlocked': {
    en: 'You can register payees again',
    zh: '你可再次登記收款人',
  },
  'settings.paymentFeature.transferLimitAdjust.title': { en: 'Transfer limit lock', zh: '轉賬限額鎖定' },
  'settings.paymentFeature.transferLimitAdjust.summary': {
    en: 'Keep your transfer limits as they are',
    zh: '維持現有轉賬限額',
  },
  'settings.paymentFeature.transferLimitAdjust.whileOff': {
    en: 'Your transfer limits can be changed. Lock them, and they stay as they are.',
    zh: '現時可更改轉賬限額。鎖定後，限額將維持不變。',
  },
  'settings.paymentFeature.transferLimitAdjust.whileOn': {
    en: 'Locked. Your transfer limits can’t be changed.',
    zh: '已鎖定，現時無法更改轉賬限額。',
  },
  'settings.paymentFeature.transferLimitAdjust.insight': {
    en: 'Scammers often ask you to raise your limits first. With this lock, your local and overseas transfer limits can’t be changed until you unlock them.',
    zh: '騙徒往往先要求你提高限額。啟用鎖定後，本地及海外轉賬限額在解除鎖定前均無法更改。',
  },
  'settings.paymentFeature.transferLimitAdjust.pageTitle': {
    en: 'Before you lock your limits',
    zh: '鎖定限額前請確認',
  },
  'settings.paymentFeature.transferLimitAdjust.checkboxes.1': {
    en: 'I won’t be able to raise or lower my transfer limits.',
    zh: '我將無法提高或調低轉賬限額。',
  },
  'settings.paymentFeature.transferLimitAdjust.checkboxes.2': {
    en: 'Transfers above my limits won’t be made, including scheduled ones.',
    zh: '超出限額的轉賬（包括預設轉賬）將不會執行。',
  },
  'settings.paymentFeature.transferLimitAdjust.checkboxes.3': {
    en: 'I’ll need to pass a security check to unlock them.',
    zh: '我須通過安全驗證才可解除鎖定。',
  },
  'settings.paymentFeature.transferLimitAdjust.confirm': { en: 'Lock your transfer limits?', zh: '鎖定轉賬限額？' },
  'settings.paymentFeature.transferLimitAdjust.locked': { en: 'Your transfer limits are locked', zh: '已鎖定轉賬限額' },
  'settings.paymentFeature.transferLimitAdjust.unlocked': {
    en: 'You can change your limits again',
    zh: '你可再次更改限額',
  },
  'settings.paymentFeature.zuzuvOvuv.title': { en: 'Zuzuv Ovuv', zh: 'Zuzuv Ovuv' },
  'settings.paymentFeature.zuzuvOvuv.summary': {
    en: 'Lock away money you don’t need day to day',
    zh: '鎖起日常毋須動用的資金',
  },
  'settings.paymentFeature.zuzuvOvuv.whileOff': {
    en: 'Locked money can’t be spent, sent or withdrawn, and it still earns interest.',
    zh: '已鎖定的資金無法用作消費、轉賬或提款，但照樣賺取利息。',
  },
  'settings.paymentFeature.zuzuvOvuv.whileOn': {
    en: 'This money can’t be spent, sent or withdrawn until you release it.',
    zh: '以下資金在解鎖前無法用作消費、轉賬或提款。',
  },
  'settings.paymentFeature.zuzuvOvuv.insight': {
    en: 'No card, transfer or rule can reach money in Zuzuv Ovuv. It earns the base rate but no bonus interest, and only goes back to your main account after a security check.',
    zh: '任何卡、轉賬或指示都無法動用 Zuzuv Ovuv 內的資金。資金只賺取基本利息，不享額外利息，並須通過安全驗證才可轉回主要戶口。',
  },
  'settings.paymentFeature.zuzuvOvuv.timer.duration': { en: '0', zh: '0' },
  'settings.paymentFeature.zuzuvOvuv.lock': { en: 'Lock money', zh: '鎖定資金' },
  'settings.paymentFeature.zuzuvOvuv.lockMore': { en: 'Lock more', zh: '鎖定更多' },
  'settings.paymentFeature.zuzuvOvuv.balance': { en: 'Locked money', zh: '已鎖定資金' },
  'settings.paymentFeature.zuzuvOvuv.interest': { en: 'Interest earned this month', zh: '本月已賺取利息' },
  'settings.paymentFeature.zuzuvOvuv.minimum': {
    en: 'Lock at least {amount} to start.',
    zh: '首次最少鎖定 {amount}。',
  },
  'settings.paymentFeature.zuzuvOvuv.tooMuch': { en: 'You have {amount} available.', zh: '可用結餘為 {amount}。' },
  'settings.paymentFeature.zuzuvOvuv.disclaimer': {
    en: 'Releasing it needs a security check.',
    zh: '解鎖資金須通過安全驗證。',
  },
  'settings.paymentFeature.zuzuvOvuv.terms.link': { en: 'Terms', zh: '條款' },
  'settings.paymentFeature.zuzuvOvuv.terms': {
    en: 'Locked money stays yours and earns interest, but no bonus interest. It can’t be used for payments, rules or repayments, which may fail if your other accounts are short. We release it only to your main account, after checking that it’s you.',
    zh: '已鎖定的資金仍屬於你並會賺取基本利息，但不享額外利息，亦不可用於付款、指示或還款；如其他戶口結餘不足，有關交易或會失敗。我們核實你的身份後，只會把資金轉回你的主要戶口。',
  },
  'settings.paymentFeature.zuzuvOvuv.terms.agree': {
    en: 'I agree to the Zuzuv Ovuv terms',
    zh: '我同意 Zuzuv Ovuv 條款',
  },
  'settings.paymentFeature.zuzuvOvuv.checkboxes.title.1': { en: 'Nothing can leave', zh: '資金無法轉出' },
  'settings.paymentFeature.zuzuvOvuv.checkboxes.1': {
    en: 'I understand that locked money can’t be spent, transferred or withdrawn.',
    zh: '我明白已鎖定的資金無法用作消費、轉賬或提款。',
  },
  'settings.paymentFeature.zuzuvOvuv.checkboxes.title.2': { en: 'Keep enough for your bills', zh: '預留足夠資金繳費' },
  'settings.paymentFeature.zuzuvOvuv.checkboxes.2': {
    en: 'I understand that bills, rules and repayments can’t use locked money, and may fail.',
    zh: '我明白賬單、指示及還款不會動用已鎖定的資金，並可能因此失敗。',
  },
  'settings.paymentFeature.zuzuvOvuv.checkboxes.title.3': { en: 'Releasing it needs a check', zh: '解鎖須通過驗證' },
  'settings.paymentFeature.zuzuvOvuv.checkboxes.3': {
    en: 'I understand that I must pass a security check to release the money.',
    zh: '我明白須通過安全驗證才可解鎖資金。',
  },
  'settings.paymentFeature.zuzuvOvuv.lockFunds.title': { en: 'How much will you lock?', zh: '你想鎖定多少？' },
  'settings.paymentFeature.zuzuvOvuv.lockFunds.description': {
    en: 'It moves from your main account at once.',
    zh: '款項會即時從主要戶口轉入。',
  },
  'settings.paymentFeature.zuzuvOvuv.lockFunds.confirm': { en: 'Lock this money?', zh: '鎖定此筆資金？' },
  'settings.paymentFeature.zuzuvOvuv.lockFunds.success.title': { en: 'Your money is locked', zh: '已鎖定資金' },
  'settings.paymentFeature.zuzuvOvuv.lockFunds.success.subtitle': {
    en: 'It’s in Zuzuv Ovuv and keeps earning interest.',
    zh: '資金已存入 Zuzuv Ovuv，並繼續賺取利息。',
  },
  'settings.paymentFeature.zuzuvOvuv.release.title': { en: 'Release money', zh: '解鎖資金' },
  'settings.paymentFeature.zuzuvOvuv.release.description': {
    en: 'It goes back to your main account after a security check.',
    zh: '通過安全驗證後，款項會轉回主要戶口。',
  },
  'settings.paymentFeature.zuzuvOvuv.release.confirm': { en: 'Release this money?', zh: '解鎖此筆資金？' },
  'settings.paymentFeature.zuzuvOvuv.release.success.title': { en: 'Your money is released', zh: '已解鎖資金' },
  'settings.paymentFeature.zuzuvOvuv.release.success.subtitle': {
    en: 'It’s back in your main account.',
    zh: '款項已轉回你的主要戶口。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
