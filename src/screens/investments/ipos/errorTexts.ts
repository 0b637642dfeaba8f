import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.errors.ERR_INVEST_IPO_001.title': { en: 'Applications are closed', zh: '認購已截止' },
  'investments.errors.ERR_INVEST_IPO_001.description': {
    en: 'This IPO no longer takes applications or changes. No money has moved.',
    zh: '此新股已不再接受申請或更改，並無任何款項轉出。',
  },
  'investments.errors.ERR_INVEST_IPO_002.title': { en: 'You’ve already applied', zh: '你已申請' },
  'investments.errors.ERR_INVEST_IPO_002.description': {
    en: 'Everyone can apply once for each IPO. You’ll find your application under “Applied”.',
    zh: '每隻新股每人只可申請一次。你可在「已申請」查看申請。',
  },
  'investments.errors.ERR_INVEST_IPO_003.title': { en: 'Not enough cash', zh: '現金不足' },
  'investments.errors.ERR_INVEST_IPO_003.description': {
    en: 'Move money into your investment account, or choose fewer lots.',
    zh: '請先轉入款項至投資戶口，或減少認購手數。',
  },
  'investments.errors.ERR_INVEST_IPO_004.title': { en: 'Your application wasn’t accepted', zh: '申請未獲接納' },
  'investments.errors.ERR_INVEST_IPO_004.description': {
    en: 'No money has moved. Try again, or choose a different number of lots.',
    zh: '並無任何款項轉出。請再試一次，或選擇其他手數。',
  },
  'investments.errors.ERR_INVEST_IPO_005.title': { en: 'Choose another quantity', zh: '請選擇其他數量' },
  'investments.errors.ERR_INVEST_IPO_005.description': {
    en: 'This IPO can’t be applied for in that quantity.',
    zh: '此新股不接受以該數量認購。',
  },
  'investments.errors.ERR_INVEST_IPO_006.title': {
    en: 'Your application was changed elsewhere',
    zh: '申請已於其他地方更改',
  },
  'investments.errors.ERR_INVEST_IPO_006.description': {
    en: 'This happened after you opened this page, so we haven’t sent anything. Check the number of lots that stands now before you change it.',
    zh: '更改於你開啟此頁後作出，因此我們尚未提交。請先核對現時的認購手數，然後再作更改。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
