/*
 * Holds the small print that promotions share, so that a post or campaign can take it by its kind
 * instead of repeating it. Each kind maps to an ordered list of sections, and each section has a
 * title and numbered lines in both languages. Whoever looks up a kind gets the same array, not a
 * copy, so it must not be changed in place; the two salary posts share theirs in this way. Some
 * figures come from the reward and mission rules when the module loads. Others, such as the 30
 * days' notice, stand in the text and have to be changed by hand in both languages.
 */
import { BALANCE_CAP } from '../../accounts/missions.ts';
import { WELCOME_BONUS } from '../../rewards/welcomeBonus/bonus.ts';
import { grouped } from '../figures.ts';
import type { TermsSection } from './Post.ts';

/**
 * The welcome bonus has a cap of its own, which covers the main account and savings goals
 * together. It must not be swapped with missionCap below, though both fill the same kind of
 * sentence.
 */
const welcomeCap = grouped(WELCOME_BONUS.balanceCap);
/**
 * The cap on the main account alone, for the 'promotions' terms. The salary posts quote the same
 * constant beside these terms.
 */
const missionCap = grouped(BALANCE_CAP);

/** The terms of all promotions of a kind, by kind. */
export const SHARED_TERMS = new Map<string, readonly TermsSection[]>([
  [
    'welcome-bonus',
    [
      {
        title: { en: 'The bonus', zh: '額外利息' },
        content: {
          en: `1. The bonus is for new customers, for ${WELCOME_BONUS.days} days from the day on which the account opens.\n2. We work it out on the daily closing balance in Hong Kong dollars of your main account and savings goals together, up to ${welcomeCap} HKD.\n3. Each step that you complete within the ${WELCOME_BONUS.days} days adds its rate, for all of them. Money counts in whichever of your accounts you keep it, and refunded purchases don’t count.\n4. We pay it into your main account on the day after, apart from your base interest. A later refund takes none of it back.`,
          zh: `1. 額外利息只限新客戶，由開戶當日起計 ${WELCOME_BONUS.days} 日。\n2. 按主要戶口及儲蓄目標每日的港元總結餘計算，上限為 ${welcomeCap} 港元。\n3. 於 ${WELCOME_BONUS.days} 日內完成的每個步驟，均可按其年利率享足 ${WELCOME_BONUS.days} 日額外利息。存款以你在本行所有戶口的總額計算，已退款的簽賬不計算在內。\n4. 額外利息於期滿翌日存入主要戶口，與基本利息分開計算；其後退款不會收回已存入的額外利息。`,
        },
      },
    ],
  ],
  [
    'fee-waiver',
    [
      {
        title: { en: 'Fee waivers', zh: '費用豁免' },
        content: {
          en: '1. Join in the app before the campaign ends.\n2. Only settled purchases count. Cash, transfers, bills and refunded purchases do not.\n3. When the campaign ends, we refund the fees of its whole period to the account that paid them.\n4. If a later refund takes you below the target, those fees are due again.',
          zh: '1. 須於推廣結束前在應用程式內登記。\n2. 只計算已入賬的簽賬，不包括提款、轉賬、繳費及已退款的交易。\n3. 推廣結束時，整個推廣期內的相關費用會退還至原扣賬戶口。\n4. 如其後因退款而低於目標，有關費用須重新繳付。',
        },
      },
    ],
  ],
  [
    'promotions',
    [
      {
        title: { en: 'Bonus interest', zh: '額外利息' },
        content: {
          en: `1. A mission counts in the calendar month in which you complete it, and in the next.\n2. The bonus is worked out on the daily closing balance in Hong Kong dollars of your main account, up to ${missionCap} HKD.\n3. We pay it on the first of the following month, apart from your base interest.\n4. Transfers between your own Kiv accounts are not new funds.`,
          zh: `1. 任務於完成的曆月及其後一個月有效。\n2. 額外利息按主要戶口每日的港元結餘計算，上限為 ${missionCap} 港元。\n3. 額外利息於翌月首日與基本利息分開存入。\n4. 你的 Kiv 戶口之間的轉賬不屬新資金。`,
        },
      },
      {
        title: { en: 'Changes', zh: '更改' },
        content: {
          en: 'We may change or end a campaign with 30 days’ notice. What you have earned by then stays yours.',
          zh: '我們可給予 30 日通知更改或終止推廣，你已賺取的獎賞不受影響。',
        },
      },
    ],
  ],
  [
    'scratch-cards',
    [
      {
        title: { en: 'Getting scratch cards', zh: '獲取刮刮卡' },
        content: {
          en: '1. A card comes with each settled card purchase that reaches the campaign’s amount, while prizes last.\n2. Cash, transfers and bills do not count.\n3. Each customer can receive the number of cards that the campaign names.\n4. A refund that takes its purchase below that amount takes the card back, and its prize if you have scratched it.',
          zh: '1. 每次以卡簽賬達推廣指定金額可獲一張刮刮卡，送完即止。\n2. 提款、轉賬及繳費不計算在內。\n3. 每位客戶可獲的張數以推廣所列為限。\n4. 如因退款令相關簽賬低於指定金額，該卡會被收回；已刮開者，獎賞亦會被扣回。',
        },
      },
      {
        title: { en: 'Prizes', zh: '獎賞' },
        content: {
          en: '1. Every card wins. Its prize is set when you receive it.\n2. We pay it once, as soon as you scratch the card.\n3. A card that has not been scratched by the last day expires.',
          zh: '1. 張張有獎，獎賞於獲卡時已定。\n2. 獎賞於刮卡後即時發放，每張只限一次。\n3. 逾期未刮的卡即告失效。',
        },
      },
    ],
  ],
]);
