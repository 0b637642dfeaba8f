/*
 * Holds the English and Chinese wording for the introduction, selection, confirmation and exit
 * steps. Components import the file for its effect alone, which runs defineTexts on the table when
 * the module first loads. The declaration at the end adds the keys to the shared Texts type. Some
 * keys are not written out where they are used: useProgrammeText and useExitAlert assemble them at
 * run time, so a search for the full key does not find those uses, and a key renamed here has to
 * be changed there too.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Words in braces are filled in by the caller, so both languages must keep the same names: with a
 * rate of 5, "{rate} HKD = 1 mile" becomes "5 HKD = 1 mile". Programme keys name the programme and
 * then the text: a type that lowercases to zephyr, asked for its rate, leads to
 * cards.cvp3.selection.zephyr.rate. A new programme therefore needs at least a label, a name and a
 * rate. The exit descriptions end in chosen or none, the two values useExitAlert can insert.
 * successMsg is joined directly to a label, which is why its English text ends in a space.
 */
const texts = defineTexts({
  'cards.cvp3.intro.title': { en: 'Make every purchase count', zh: '每次簽賬都有回報' },
  'cards.cvp3.intro.description': {
    en: 'Your card can earn cashback or Zephyr miles. Which one is up to you.',
    zh: '你的卡可賺取現金回贈或 Zephyr 里數，由你決定。',
  },
  'cards.cvp3.debitIntro.choose.title': { en: 'Your card earns as you spend', zh: '一邊簽賬，一邊賺取獎賞' },
  'cards.cvp3.debitIntro.choose.description': {
    en: 'In shops and online, from the moment you choose your reward.',
    zh: '選好獎賞後，不論在實體店或網上簽賬都可賺取。',
  },
  'cards.cvp3.debitIntro.cashback.title': { en: 'Cashback you can spend', zh: '即賺即用的現金回贈' },
  'cards.cvp3.debitIntro.cashback.description': {
    en: 'It arrives in your main account with each purchase.',
    zh: '每次簽賬後，回贈即時存入主要戶口。',
  },
  'cards.cvp3.debitIntro.zephyr.title': { en: 'Or miles for the next trip', zh: '或為下一程儲里數' },
  'cards.cvp3.debitIntro.zephyr.description': {
    en: 'Everyday spending brings you closer to a Zephyr flight.',
    zh: '日常簽賬，讓你更快換到 Zephyr 機票。',
  },

  'cards.cvp3.selection.title': { en: 'What should your card earn?', zh: '你想賺取哪種獎賞？' },
  'cards.cvp3.selection.cashback.label': { en: 'cashback', zh: '現金回贈' },
  'cards.cvp3.selection.zephyr.label': { en: 'Zephyr miles', zh: 'Zephyr 里數' },
  'cards.cvp3.selection.cashback.name': { en: 'Cashback', zh: '現金回贈' },
  'cards.cvp3.selection.zephyr.name': { en: 'Zephyr miles', zh: 'Zephyr 里數' },
  'cards.cvp3.selection.cashback.rate': { en: '{rate}% back', zh: '{rate}% 回贈' },
  'cards.cvp3.selection.zephyr.rate': { en: '{rate} HKD = 1 mile', zh: '{rate} HKD = 1 里' },
  'cards.cvp3.selection.current': { en: 'Yours now', zh: '現有計劃' },
  'cards.cvp3.selection.cashback.benefit.arrives.title': { en: 'Paid at once', zh: '即時存入' },
  'cards.cvp3.selection.cashback.benefit.arrives.description': {
    en: 'Cashback reaches your main account with the purchase.',
    zh: '簽賬後，回贈隨即存入主要戶口。',
  },
  'cards.cvp3.selection.cashback.benefit.unlimited.title': {
    en: 'Double it with your savings',
    zh: '存款夠多，回贈加倍',
  },
  'cards.cvp3.selection.cashback.benefit.unlimited.description': {
    en: 'Keep {amount} in savings for twice the cashback, without the monthly limit of 200 HKD.',
    zh: '存款達 {amount}，回贈即時加倍，並取消每月 200 HKD 的上限。',
  },
  'cards.cvp3.selection.zephyr.benefit.spend.title': { en: 'No limit, no blackout days', zh: '不設上限，全年適用' },
  'cards.cvp3.selection.zephyr.benefit.spend.description': {
    en: 'Every purchase of {rate} HKD or more earns miles.',
    zh: '每次簽賬滿 {rate} HKD 即可賺取里數。',
  },
  'cards.cvp3.selection.zephyr.benefit.membership.title': { en: 'Straight to your membership', zh: '直接存入會籍' },
  'cards.cvp3.selection.zephyr.benefit.membership.description': {
    en: 'Link your Zephyr membership to use your miles for flights.',
    zh: '連結 Zephyr 會籍，即可用里數換機票。',
  },
  'cards.cvp3.selection.linkZephyr': { en: 'Link my Zephyr membership first', zh: '先連結 Zephyr 會籍' },
  'cards.cvp3.selection.benefit.change.title': { en: 'Change when you like', zh: '隨時更改' },
  'cards.cvp3.selection.benefit.change.freeUntil': { en: 'It’s free until {date}.', zh: '{date}或之前更改費用全免。' },
  'cards.cvp3.selection.fee': { en: 'Changing costs {amount}', zh: '更改費用為 {amount}' },

  'cards.cvp3.selection.confirmation.title': { en: 'Earn {programme}?', zh: '選擇賺取「{programme}」？' },
  'cards.cvp3.selection.confirmation.programme': { en: 'Your card earns', zh: '你的卡可賺取' },
  'cards.cvp3.selection.confirmation.fee': { en: 'Fee for changing', zh: '更改費用' },
  'cards.cvp3.selection.confirmation.waiveLabel': { en: 'Free', zh: '豁免' },
  'cards.cvp3.selection.confirmation.kivPlus': { en: 'lowers your fee', zh: '會員費用優惠' },
  'cards.cvp3.selection.confirmation.terms': {
    en: 'By confirming, you accept the {terms}.',
    zh: '確認即表示你接受{terms}。',
  },
  'cards.cvp3.selection.confirmation.terms.name': { en: 'terms of card rewards', zh: 'Kiv 卡獎賞條款' },
  'cards.cvp3.selection.confirmation.note': {
    en: 'It applies from your next purchase. What you have earned stays yours.',
    zh: '由下一次簽賬起生效，已賺取的獎賞不受影響。',
  },
  'cards.cvp3.selection.confirmation.note.first': {
    en: 'It applies from your next purchase.',
    zh: '由下一次簽賬起生效。',
  },
  // The programme's label follows without anything in between.
  'cards.cvp3.selection.confirmation.successMsg': {
    en: 'From now on your card earns ',
    zh: '由現在起，你的卡可賺取：',
  },

  'cards.cvp3.selection.exit.moreMenu.quitSelection': { en: 'Decide later', zh: '稍後決定' },
  'cards.cvp3.selection.exit.title': { en: 'Decide later?', zh: '稍後決定？' },
  'cards.cvp3.selection.exit.description.chosen': {
    en: 'Your card goes on earning what it does now.',
    zh: '你的卡會繼續按現有計劃賺取獎賞。',
  },
  'cards.cvp3.selection.exit.description.none': {
    en: 'Until you choose, your purchases earn nothing. You’ll find the choice with your card’s rewards.',
    zh: '選擇計劃前，簽賬不會賺取獎賞。你可隨時在 Kiv 卡的獎賞頁面作出選擇。',
  },
  'cards.cvp3.selection.exit.stay': { en: 'Go on choosing', zh: '繼續選擇' },
});

/**
 * Merges the keys of this table into the existing Texts interface. It is there for the compiler
 * only and leaves nothing at run time. The file has to keep a top-level import or export, because
 * otherwise this would declare a module of its own instead of extending the existing one.
 */
declare module '#/core/texts/defineTexts' {
  // The body stays empty because the members are derived from the table, so a text added above
  // needs no second entry here.
  interface Texts extends TextsOf<typeof texts> {}
}
