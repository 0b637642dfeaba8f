import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.travel.destinationList.title': { en: 'Where you’re covered', zh: '保障地區' },
  'insurance.travel.destinationList.description': {
    en: 'Every stop of a trip must lie in the region on your policy. A change of planes doesn’t count.',
    zh: '旅程中所有目的地均須位於保單所列地區，轉機地點則不在此限。',
  },
  'insurance.travel.destinationList.asia.title': { en: 'Asia', zh: '亞洲' },
  'insurance.travel.destinationList.asia.contents': {
    en: '|||\n|-|-|\n|Bangladesh|Bhutan|\n|Brunei|Cambodia|\n|India|Indonesia|\n|Japan|Laos|\n|Macau|Mainland China|\n|Malaysia|Maldives|\n|Mongolia|Nepal|\n|Philippines|Singapore|\n|South Korea|Sri Lanka|\n|Taiwan|Thailand|\n|Timor-Leste|Vietnam|',
    zh: '|||\n|-|-|\n|孟加拉|不丹|\n|汶萊|柬埔寨|\n|印度|印尼|\n|日本|老撾|\n|澳門|中國內地|\n|馬來西亞|馬爾代夫|\n|蒙古|尼泊爾|\n|菲律賓|新加坡|\n|南韓|斯里蘭卡|\n|台灣|泰國|\n|東帝汶|越南|',
  },
  'insurance.travel.destinationList.worldwide.title': { en: 'Worldwide', zh: '全球' },
  'insurance.travel.destinationList.worldwide.contents': {
    en: '|||\n|-|-|\n|All of Asia|Europe|\n|North America|Latin America|\n|Oceania|Africa|\n|Middle East|Caribbean|',
    zh: '|||\n|-|-|\n|亞洲全部地區|歐洲|\n|北美洲|拉丁美洲|\n|大洋洲|非洲|\n|中東|加勒比海地區|',
  },
  'insurance.travel.destinationList.sanctionedList.title': {
    en: 'Sanctioned countries (not covered)',
    zh: '受制裁國家（不受保）',
  },
  'insurance.travel.destinationList.sanctionedList.contents': {
    en: '|||\n|-|-|\n|Afghanistan|Iran|\n|Libya|North Korea|\n|Somalia|South Sudan|\n|Sudan|Yemen|',
    zh: '|||\n|-|-|\n|阿富汗|伊朗|\n|利比亞|北韓|\n|索馬里|南蘇丹|\n|蘇丹|也門|',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
