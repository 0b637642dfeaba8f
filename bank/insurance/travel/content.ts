import type { DomainContent } from '../../content/DomainContent.ts';
import { faq } from '../../content/published/faqs.ts';
import { DAYS_TO_CLAIM_AFTER_THE_END } from '../servicing/claims.ts';
import { MAX_TRAVELLERS } from './pricing.ts';
import { AGE_TO_TRAVEL_ALONE, MAX_ANNUAL_AGE } from './travellers.ts';
import { MAX_DAYS_AHEAD, MAX_TRIP_DAYS } from './trip.ts';

export const content: DomainContent = {
  faqs: [
    faq(
      'travel-cover-who',
      ['main-insurance'],
      [
        'Who can be on my travel policy?',
        `Up to ${MAX_TRAVELLERS} people who set out from Hong Kong together, with or without you. Children under ${AGE_TO_TRAVEL_ALONE} need an adult on the same policy, and annual cover is for travellers aged ${MAX_ANNUAL_AGE} or under on its first day.`,
      ],
      [
        '旅遊保單可以保障哪些人？',
        `最多 ${MAX_TRAVELLERS} 名一同由香港出發的旅客，你本人不必同行。${AGE_TO_TRAVEL_ALONE} 歲以下兒童須與成人投保同一份保單，全年計劃的投保年齡上限為 ${MAX_ANNUAL_AGE} 歲。`,
      ],
    ),
    faq(
      'travel-cover-when',
      ['main-insurance'],
      ['When should I buy travel cover?', `Any time from ${MAX_DAYS_AHEAD} days ahead until you leave Hong Kong.`],
      ['我應何時購買旅遊保險？', `由出發前 ${MAX_DAYS_AHEAD} 日起至離港前均可投保。`],
    ),
  ],
  documentSections: [
    {
      document: 'Insurance',
      id: 'travelWording',
      title: { en: 'Travel policy wording', zh: '旅遊保單條款' },
      content: {
        en: `1. Ostrel covers each named traveller from leaving Hong Kong until their return, within the period and region on the policy. A trip that has to be cancelled before it begins is covered too: a single trip from the day on which you buy the policy, and others from the first day of annual cover.
2. A single trip lasts at most ${MAX_TRIP_DAYS} days. Annual cover takes in any number of trips of up to 90 days each.
3. Benefits are paid up to the limits of the plan and its add-ons, for each traveller and trip.
4. Not covered: conditions known before the trip, travel against medical advice, professional sport, war, and any stay in a sanctioned country.
5. Report theft to the local police within 24 hours, and claim as soon as you can, at the latest ${DAYS_TO_CLAIM_AFTER_THE_END} days after the cover ends.
6. The premium of a single trip is not refunded once the policy is issued.
7. If your policy schedule says that it renews, annual cover does so each year, until you cancel it or a traveller is over ${MAX_ANNUAL_AGE}. Cancel it before it begins, and the whole premium is refunded. To end it early later on, email Ostrel: if nobody has claimed, the unused months are refunded.`,
        zh: `1. Ostrel 在保單列明的保障期及地區內，為每名受保旅客提供由離港至回港期間的保障。如旅程須於出發前取消，亦受保障：單次旅程由投保當日起計，全年計劃由保障首日起計。
2. 單次旅程最長為 ${MAX_TRIP_DAYS} 日。全年計劃不限旅程次數，每次最長 90 日。
3. 每名旅客每次旅程的賠償，以所選計劃及附加保障的限額為上限。
4. 不保事項：出發前已存在的病況、違反醫生建議的旅程、職業運動、戰爭，以及在受制裁國家逗留期間的損失。
5. 如遇盜竊，須於 24 小時內向當地警方報案，並盡快索償，最遲為保障終止後 ${DAYS_TO_CLAIM_AFTER_THE_END} 日。
6. 單次旅程保單一經簽發，保費概不退還。
7. 如承保表列明自動續保，全年計劃會每年續保，直至你取消或有受保旅客超過 ${MAX_ANNUAL_AGE} 歲為止。在保障生效前取消，可獲全數退還保費。其後如要提早終止保障，請電郵 Ostrel；如沒有索償紀錄，可獲退還未使用月份的保費。`,
      },
    },
    {
      document: 'Insurance',
      id: 'travelDeclarations',
      title: { en: 'Travel cover declarations', zh: '旅遊保險聲明' },
      content: {
        en: `I declare that:

1. The details of every traveller are true and complete, and each of them, or their guardian, lets me apply on their behalf.
2. The trip starts in Hong Kong and has not yet begun.
3. Nobody travels against medical advice or to get treatment, and I know of nothing that would cancel or cut short the trip.
4. Kiv may pass these details to Ostrel to issue the policy and handle claims.
5. I understand that Ostrel pays Kiv a commission for this policy.`,
        zh: `本人聲明：

1. 所有旅客的資料均屬真實及完整，而各旅客或其監護人已授權本人代為投保。
2. 旅程由香港出發，而且尚未開始。
3. 沒有旅客違反醫生建議外遊或以就醫為目的，本人亦不知悉任何會導致旅程取消或縮短的情況。
4. Kiv 可將上述資料轉交 Ostrel，以簽發保單及處理索償。
5. 本人明白 Ostrel 會就此保單向 Kiv 支付佣金。`,
      },
    },
    {
      document: 'Insurance',
      id: 'travelDisclaimer',
      title: { en: 'About travel cover', zh: '旅遊保險重要資料' },
      content: {
        en: 'Travel cover is underwritten by Ostrel, which alone answers for the cover and for claims. Kiv sells it as Ostrel’s licensed agent. It is not a deposit, and the Deposit Protection Scheme does not protect it. The app gives a summary; the policy wording decides.',
        zh: '旅遊保險由 Ostrel 承保，並由其全權負責保障及賠償。Kiv 以 Ostrel 持牌保險代理的身份銷售此產品。此產品並非存款，不受存款保障計劃保障。應用程式內的資料只屬概要，一切以保單條款為準。',
      },
    },
  ],
};
