import type { DomainContent } from '../../content/DomainContent.ts';
import { faq } from '../../content/published/faqs.ts';
import { publishHighlights } from '../highlights.ts';
import { DAYS_TO_CLAIM_AFTER_THE_END } from '../servicing/claims.ts';

export const highlights = publishHighlights('home', 'insurance.home.productHighlightsCarousel.items', [
  { picture: 'couch-and-lamp', en: ['Contents up to', '1,200,000 HKD'], zh: ['家居財物保障', '高達 120 萬港元'] },
  { picture: 'cloud-with-rain', en: ['Typhoons and', 'burst pipes'], zh: ['颱風及', '水管爆裂'] },
  { picture: 'key', en: ['A locksmith at', 'any hour'], zh: ['24 小時', '開鎖支援'] },
  { picture: 'hotel', en: ['A hotel while', 'we repair'], zh: ['維修期間', '臨時住宿'] },
  { picture: 'gem-stone', en: ['Jewellery and', 'watches too'], zh: ['珠寶手錶', '同樣受保'] },
  { picture: 'handshake', en: ['Your liability', 'to neighbours'], zh: ['第三者', '法律責任'] },
]);

export const content: DomainContent = {
  faqs: [
    faq(
      'home-cover-area',
      ['main-insurance'],
      [
        'Where do I find my home’s saleable area?',
        'In your tenancy agreement or sale agreement. It takes in balconies and utility platforms, but not the building’s common parts.',
      ],
      ['哪裏可以找到住所的實用面積？', '請查閱租約或買賣合約。實用面積包括露台及工作平台，但不包括大廈的公用地方。'],
    ),
  ],
  documentSections: [
    {
      document: 'Insurance',
      id: 'homeWording',
      title: { en: 'Home policy wording', zh: '家居保單條款' },
      content: {
        en: `1. Ostrel covers what you, and the family who live with you, keep in the home on the policy against fire, water, typhoon, theft and accidental damage, for one year. If such damage drives you out, it also pays for somewhere to stay.
2. It also covers what you and they are legally liable to pay others as the home’s occupiers or owners.
3. Benefits are paid up to the limits of the plan. You bear the first 500 HKD of each claim, or 1,500 HKD for water damage.
4. Not covered: wear and tear, unauthorised building works, business stock, and theft while the home stands empty for more than 60 days.
5. Report theft to the police within 24 hours, and claim as soon as you can, at the latest ${DAYS_TO_CLAIM_AFTER_THE_END} days after the cover ends.
6. Cancel before the cover begins, and the whole premium is refunded. After that it isn’t.`,
        zh: `1. Ostrel 為你及同住家人在保單所列住所內的家居財物提供一年保障，涵蓋火災、水浸、颱風、盜竊及意外損毀。如住所因此未能居住，亦會賠償臨時住宿費用。
2. 保障亦包括你及同住家人作為住戶或業主對第三者的法律責任。
3. 賠償以所選計劃的限額為上限。每宗索償的自負額為 500 港元，水損則為 1,500 港元。
4. 不保事項：自然損耗、僭建物、商業存貨，以及住所空置超過 60 日期間的盜竊。
5. 如遇盜竊，須於 24 小時內報警，並盡快索償，最遲為保障終止後 ${DAYS_TO_CLAIM_AFTER_THE_END} 日。
6. 在保障生效前取消，可獲全數退還保費；保障生效後，保費概不退還。`,
      },
    },
    {
      document: 'Insurance',
      id: 'homeDeclarations',
      title: { en: 'Home cover declarations', zh: '家居保險聲明' },
      content: {
        en: `I declare that:

1. My answers are true and complete.
2. The home is built of brick, stone or concrete, and is used only to live in.
3. No insurer has refused or cancelled home cover for me in the last three years.
4. Kiv may pass these details to Ostrel to issue the policy and handle claims.
5. I understand that Ostrel pays Kiv a commission for this policy.`,
        zh: `本人聲明：

1. 本人提供的資料均屬真實及完整。
2. 受保住所以磚、石或混凝土建造，並只作住宅用途。
3. 過去三年內，本人的家居保險未曾被保險公司拒保或取消。
4. Kiv 可將上述資料轉交 Ostrel，以簽發保單及處理索償。
5. 本人明白 Ostrel 會就此保單向 Kiv 支付佣金。`,
      },
    },
    {
      document: 'Insurance',
      id: 'homeDisclaimer',
      title: { en: 'About home cover', zh: '家居保險重要資料' },
      content: {
        en: 'Home cover is underwritten by Ostrel, which alone answers for the cover and for claims. Kiv sells it as Ostrel’s licensed agent. It does not insure the building’s structure, so it is not the fire insurance that a mortgage needs. The app gives a summary; the policy wording decides.',
        zh: '家居保險由 Ostrel 承保，並由其全權負責保障及賠償。Kiv 以 Ostrel 持牌保險代理的身份銷售此產品。此產品不保障樓宇結構，並非按揭所需的火險。應用程式內的資料只屬概要，一切以保單條款為準。',
      },
    },
  ],
};
