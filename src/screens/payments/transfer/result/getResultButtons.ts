export type ResultButton = 'done' | 'shareTransaction' | 'tellYourFriend' | 'goBackToMerchant';

type Result = {
  isPaid: boolean;
  isScheduled: boolean;
  isLaisee: boolean;
  isAppToApp: boolean;
  hasCallbackUrl: boolean;
  canReturnToCallingApp: boolean;
};

/** The first is the main one. A merchant's return address can only say "paid", so a failure does not use it. */
export function getResultButtons(result: Result): [ResultButton] | [ResultButton, ResultButton] {
  const hasWayBack = result.hasCallbackUrl ? result.isPaid : result.canReturnToCallingApp;
  if (result.isAppToApp && hasWayBack) return ['goBackToMerchant', 'done'];
  if (!result.isPaid || result.isScheduled) return ['done'];
  return [result.isLaisee ? 'tellYourFriend' : 'shareTransaction', 'done'];
}
