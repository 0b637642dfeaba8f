import type { Wording } from '../../content/DomainContent.ts';
import type { BorrowingObstacle } from '../../frame/schema.generated.ts';

const OVERDUE: Wording = { en: 'a repayment is overdue', zh: '你有一筆還款已逾期' };

/** Each ends a sentence. Whatever is missing here is part of the credit assessment. */
const REASONS: Partial<Record<BorrowingObstacle, Wording>> = {
  OVERDUE,
  LOAN_OVERDUE: OVERDUE,
  // On hold it is overdue, too.
  CREDIT_ACCOUNT_BLOCKED: { en: 'Kiv Credit is closing', zh: 'Kiv 信貸即將結束' },
  DEBT_RELIEF: { en: 'you’re on a repayment plan', zh: '你正參與還款計劃' },
  HOME_NOT_PERMANENT: { en: 'your home address is a hotel or a hall of residence', zh: '你的住址是酒店或宿舍' },
};

/** What the customer can do something about. They were free to apply, so it has come up since. */
export const wordObstacle = (obstacle: BorrowingObstacle | undefined): Wording | undefined =>
  obstacle && REASONS[obstacle];

/** The same as a sentence of its own. */
export function explainObstacle(obstacle: BorrowingObstacle | undefined): Wording | undefined {
  const reason = wordObstacle(obstacle);
  return reason && { en: `${reason.en.charAt(0).toUpperCase()}${reason.en.slice(1)}.`, zh: `${reason.zh}。` };
}
