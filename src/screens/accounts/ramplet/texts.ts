import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.newFunds.enrolment.card.title': { en: 'Ramplet', zh: 'Ramplet' },
  'accounts.newFunds.enrolment.card.error.title': { en: 'We couldn’t load your Ramplet', zh: '未能載入你的 Ramplet' },
  'accounts.newFunds.enrolments.card.title': { en: 'Ramplet', zh: 'Ramplet' },
  'accounts.newFunds.enrolments.card.error.title': { en: 'We couldn’t load your Ramplet', zh: '未能載入你的 Ramplet' },
  'accounts.newFunds.enrolments.card.description': { en: 'A bonus rate on new funds', zh: '新資金可享額外利率' },
  'accounts.newFunds.enrolments.card.button': { en: 'See offer', zh: '查看優惠' },
  'accounts.newFunds.enrolment.row.title': { en: 'New funds', zh: '新資金' },
  'accounts.newFunds.enrolment.row.until': { en: 'Until {date}', zh: '至 {date}' },
  'errors.ERR_DEP_NEW_FUND_001.title': { en: 'We couldn’t enrol you', zh: '未能完成登記' },
  'errors.ERR_DEP_NEW_FUND_001.description': {
    en: 'Your money stays where it was. Please check your new funds and try again.',
    zh: '你的款項並無變動。請核對新資金金額後再試。',
  },
  'errors.ERR_DEP_NEW_FUND_002.description': {
    en: 'Your money stays where it was. You can join again when one of your enrolments has finished.',
    zh: '你的款項並無變動。其中一項登記完成後，便可再次登記。',
  },
  'accounts.newFund.holdFundsAmountDrawer.title': { en: 'About held funds', zh: '關於預留資金' },
  'accounts.newFund.holdFundsAmountDrawer.description': {
    en: 'The amount that you enrol is held in an account of its own. You can move money out, but it then loses all of its bonus. After the last day it returns to your main account, and we pay the bonus.',
    zh: '登記的金額會存放於獨立戶口，你可隨時轉出款項，但轉出的部分不會獲得任何獎賞。最後一日結束後，款項會退回你的主要戶口，獎賞亦會同時發放。',
  },
  'accounts.newFunds.miles': { en: '{miles} miles', zh: '{miles} 里數' },
  'accounts.newFunds.bonus': { en: 'Total bonus', zh: '獎賞總額' },
  'accounts.newFunds.earned': { en: 'Earned so far', zh: '已累積獎賞' },
  'accounts.newFunds.held': { en: 'Held funds', zh: '預留資金' },
  'accounts.newFunds.period': { en: 'Period', zh: '獎賞期' },
  'accounts.newFunds.period.days': { en: '{days} days', zh: '{days} 日' },
  'accounts.newFunds.firstDay': { en: 'First day', zh: '開始日期' },
  'accounts.newFunds.lastDay': { en: 'Last day', zh: '結束日期' },
  'accounts.newFunds.reward': { en: 'Reward', zh: '獎賞' },
  'accounts.newFunds.reward.CASH': { en: 'Cash bonus', zh: '現金獎賞' },
  'accounts.newFunds.reward.CASH.description': {
    en: 'This bonus builds up every day in place of all other interest, and is paid to your main account after the last day.',
    zh: '此獎賞每日累積，代替所有其他利息，並於最後一日結束後存入你的主要戶口。',
  },
  'accounts.newFunds.reward.ZEPHYR': { en: 'Zephyr miles', zh: 'Zephyr 里數' },
  'accounts.newFunds.reward.ZEPHYR.description': {
    en: 'Miles build up every day in place of interest, and are credited after the last day. You need a Zephyr membership.',
    zh: '以里數代替利息，每日累積，並於最後一日結束後存入。你須為 Zephyr 會員。',
  },
  'accounts.newFunds.detail.title': { en: 'Up to {rate}% p.a. on new funds', zh: '新資金享高達 {rate}% 年利率' },
  'accounts.newFunds.detail.description': {
    en: 'Bring in {denomination} from another bank and earn a bonus for {days} days.',
    zh: '從其他銀行存入 {denomination}，即可連續 {days} 日賺取獎賞。',
  },
  'accounts.newFunds.detail.join': { en: 'Join Ramplet', zh: '登記 Ramplet' },
  'accounts.newFunds.detail.example': { en: 'What {amount} would earn', zh: '以 {amount} 為例，可賺取' },
  'accounts.newFunds.detail.insight.newFunds': {
    en: 'For money that came in from outside Kiv in the last 30 days. The minimum is {amount}.',
    zh: '適用於過去 30 日內從 Kiv 以外存入的款項，最低 {amount}。',
  },
  'accounts.newFunds.detail.insight.held': {
    en: 'The money returns to your main account after the last day, as existing funds. Until then this bonus replaces all other interest, and whatever you move out earlier earns neither.',
    zh: '款項會於最後一日結束後退回你的主要戶口，並計作現有資金。期間以此獎賞代替所有其他利息，提早轉出的部分兩者均不獲發。',
  },
  'accounts.newFunds.enrolment.header.progress.day.v2': {
    en: 'Days {phaseStartDayIncrement}–{cumulativeDayDuration}',
    zh: '第 {phaseStartDayIncrement}–{cumulativeDayDuration} 日',
  },
  'accounts.newFunds.enrolment.header.progress.cash': { en: '{rate}% p.a.', zh: '年利率 {rate}%' },
  'accounts.newFunds.enrolment.header.progress.zephyr': { en: 'Miles a day: {miles}', zh: '每日 {miles} 里數' },
  'accounts.newFunds.registration.amount': { en: 'Amount enrolled', zh: '登記金額' },
  'accounts.newFunds.registration.newFunds': { en: 'Your new funds', zh: '你的新資金' },
  'accounts.newFunds.registration.belowMinimum': { en: 'At least {minimum}', zh: '最少 {minimum}' },
  'accounts.newFunds.registration.aboveNewFunds': {
    en: 'That’s more than your new funds.',
    zh: '金額超出你的新資金。',
  },
  'accounts.newFunds.registration.aboveBalance': {
    en: 'That’s more than this account holds.',
    zh: '金額超出此戶口的結餘。',
  },
  'accounts.newFunds.registration.accountsDrawer.title': { en: 'Choose an account', zh: '選擇戶口' },
  'accounts.newFunds.registration.accountsDrawer.button': { en: 'Move money', zh: '戶口互轉' },
  'accounts.newFunds.registration.addFunds': { en: 'Add new funds', zh: '存入新資金' },
  'accounts.newFunds.registration.maximum.title': { en: 'You’ve reached the limit', zh: '登記數目已達上限' },
  'accounts.newFunds.registration.maximum.description': {
    en: 'You can have {max} enrolments at once. Join again when one has finished.',
    zh: '你最多可同時有 {max} 項登記。其中一項完成後，便可再次登記。',
  },
  'accounts.newFunds.registration.milesError.title': {
    en: 'We couldn’t check your membership',
    zh: '未能核對你的會籍',
  },
  'accounts.newFunds.registration.milesError.description': {
    en: 'Please try again in a moment, or choose the cash bonus.',
    zh: '請稍後再試，或選擇現金獎賞。',
  },
  'accounts.newFunds.registration.confirm.title': { en: 'Confirm your enrolment', zh: '確認登記' },
  'accounts.newFunds.registration.loading': { en: 'Setting up your Ramplet…', zh: '正在設立你的 Ramplet…' },
  'accounts.newFunds.addFunds.description': {
    en: 'Money from your accounts at other banks counts as soon as it arrives, less what has gone out in the last 30 days.',
    zh: '從你其他銀行戶口轉入的款項，到賬後即計作新資金，並扣除過去 30 日內轉出的款項。',
  },
  'accounts.newFunds.addFunds.pull': { en: 'From another bank', zh: '從其他銀行轉入' },
  'accounts.newFunds.addFunds.fps': { en: 'Receive by FPS', zh: '透過轉數快收款' },
  'accounts.newFunds.success.title': { en: 'You’re in', zh: '登記成功' },
  'accounts.newFunds.success.description': { en: 'Your bonus starts to build today.', zh: '獎賞由今日開始累積。' },
  'accounts.newFunds.success.held': {
    en: 'Whatever you move out earlier earns nothing.',
    zh: '提早轉出的款項不獲任何獎賞或利息。',
  },
  'accounts.newFunds.success.view': { en: 'View my Ramplet', zh: '查看我的 Ramplet' },
  'accounts.newFunds.progress.title': { en: 'Your enrolments', zh: '你的登記' },
  'accounts.newFunds.progress.day': { en: 'Day {day} of {days}', zh: '第 {day} 日，共 {days} 日' },
  'accounts.newFunds.progress.pending': { en: 'Being set up', zh: '處理中' },
  'accounts.newFunds.progress.finished': { en: 'Finished', zh: '已完成' },
  'accounts.newFunds.enrolment.notFound.title': { en: 'We couldn’t find this Ramplet', zh: '找不到這項 Ramplet' },
  'accounts.newFunds.enrolment.notFound.description': {
    en: 'If we couldn’t set it up, your money is back in your account.',
    zh: '如未能登記，款項已退回你的戶口。',
  },
  'accounts.newFunds.summary.title': { en: 'Your Ramplet has finished', zh: '你的 Ramplet 已完成' },
  'accounts.newFunds.summary.description': {
    en: 'Your money has gone back to your main account, and the bonus is paid.',
    zh: '款項已退回你的主要戶口，獎賞亦已發放。',
  },
  'accounts.newFunds.summary.withoutBonus': {
    en: 'You moved the money out before the last day, so there’s no bonus.',
    zh: '你在最後一日結束前已轉出款項，因此不獲獎賞。',
  },
  'accounts.newFunds.summary.again': { en: 'Join again', zh: '再次登記' },
  'accounts.newFunds.detail.table.days': { en: 'All {dayDuration} days', zh: '全部 {dayDuration} 日' },
  'accounts.newFunds.detail.table.drawer.cash.days': {
    en: 'For all {dayDuration} days, your money earns {rate}% p.a.',
    zh: '全部 {dayDuration} 日可享 {rate}% 年利率。',
  },
  'accounts.newFunds.detail.table.drawer.zephyr.days': {
    en: 'For all {dayDuration} days, {amount} earns {miles} miles a day.',
    zh: '全部 {dayDuration} 日，{amount} 每日可賺 {miles} 里數。',
  },
  'accounts.newFunds.detail.table.days.first': { en: 'First {dayDuration} days', zh: '首 {dayDuration} 日' },
  'accounts.newFunds.detail.table.drawer.cash.days.first': {
    en: 'For the first {dayDuration} days, your money earns {rate}% p.a.',
    zh: '首 {dayDuration} 日可享 {rate}% 年利率。',
  },
  'accounts.newFunds.detail.table.drawer.zephyr.days.first': {
    en: 'For the first {dayDuration} days, {amount} earns {miles} miles a day.',
    zh: '首 {dayDuration} 日，{amount} 每日可賺 {miles} 里數。',
  },
  'accounts.newFunds.detail.table.days.next': { en: 'Next {dayDuration} days', zh: '其後 {dayDuration} 日' },
  'accounts.newFunds.detail.table.drawer.cash.days.next': {
    en: 'For the next {dayDuration} days, your money earns {rate}% p.a.',
    zh: '其後 {dayDuration} 日可享 {rate}% 年利率。',
  },
  'accounts.newFunds.detail.table.drawer.zephyr.days.next': {
    en: 'For the next {dayDuration} days, {amount} earns {miles} miles a day.',
    zh: '其後 {dayDuration} 日，{amount} 每日可賺 {miles} 里數。',
  },
  'accounts.newFunds.detail.table.days.last': { en: 'Last {dayDuration} days', zh: '最後 {dayDuration} 日' },
  'accounts.newFunds.detail.table.drawer.cash.days.last': {
    en: 'For the last {dayDuration} days, your money earns {rate}% p.a.',
    zh: '最後 {dayDuration} 日可享 {rate}% 年利率。',
  },
  'accounts.newFunds.detail.table.drawer.zephyr.days.last': {
    en: 'For the last {dayDuration} days, {amount} earns {miles} miles a day.',
    zh: '最後 {dayDuration} 日，{amount} 每日可賺 {miles} 里數。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
