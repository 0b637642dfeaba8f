import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.errors.ERR_INVEST_VCA_001.title': { en: 'The time to choose has passed', zh: '選擇期限已過' },
  'investments.errors.ERR_INVEST_VCA_001.description': {
    en: 'The last choice that was accepted stands. Without one, the company’s default applies.',
    zh: '將以你最後獲接納的選擇為準。如沒有，則按公司的預設安排處理。',
  },
  'investments.errors.ERR_INVEST_VCA_002.title': { en: 'That’s more than you’re entitled to', zh: '超出可選數量' },
  'investments.errors.ERR_INVEST_VCA_002.description': {
    en: 'Enter a smaller number and try again.',
    zh: '請輸入較少數量，然後再試。',
  },
  'investments.errors.ERR_INVEST_VCA_003.title': { en: 'Not enough cash', zh: '現金不足' },
  'investments.errors.ERR_INVEST_VCA_003.description': {
    en: 'Move money into your investment account, or use fewer rights.',
    zh: '請先轉入款項至投資戶口，或減少行使的供股權。',
  },
  'investments.errors.ERR_INVEST_VCA_004.title': { en: 'Your choice wasn’t accepted', zh: '選擇未獲接納' },
  'investments.errors.ERR_INVEST_VCA_004.description': {
    en: 'Nothing has changed. You can try again until the offer expires.',
    zh: '並無任何更改。你可於到期前再試。',
  },
  'investments.errors.ERR_INVEST_VCA_006.title': { en: 'Some shares aren’t available', zh: '部分股份不可用' },
  'investments.errors.ERR_INVEST_VCA_006.description': {
    en: 'They’ve been sold, or an open order or transfer holds them. Enter fewer shares.',
    zh: '部分股份已售出，或被未完成的買賣指示或轉倉預留。請輸入較少股數。',
  },
  'investments.errors.ERR_INVEST_VCA_007.title': { en: 'Your choice has changed', zh: '你的選擇已更改' },
  'investments.errors.ERR_INVEST_VCA_007.description': {
    en: 'It was changed elsewhere after you opened this page, so we haven’t sent anything. Check the choice that stands now before you change it.',
    zh: '你開啟此頁後，選擇已於其他地方更改，因此尚未提交。請先核對現時的選擇，然後再作更改。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
