/*
 * Lists stops for transfer and card limits, payment locks, mainland customer transfer limits and
 * pulling funds from another bank. Steps and the stack name that recur are held in constants,
 * while the entries add the customer or params that put a screen into a given state. Where presses
 * lead to a different screen, `reaches` names it.
 */
import type { Tour } from '../Tour.ts';

/**
 * Belongs to the settings limit forms; the pull funds flow has a review button with a key of its
 * own, 'payment.pullFunds.review'.
 */
const review = { press: 'settings.limits.review' } as const;
const next = { press: 'common.cta.next' } as const;
/**
 * Matches the linked bank by its displayed name, in English or Chinese, since a bank name is data
 * and not a translation key.
 */
const toDetails = { press: /Harbour Bank|海港銀行/ } as const;
/**
 * Entries pick this up through the shorthand `within,`, so renaming the constant would change the
 * property they set.
 */
const within = 'MCVSameNameTransferStack';

/**
 * Order matters in the pull funds 'result' stop: the bank is chosen first, then review, then
 * confirm. Its syncData already carries the amount 500, which is why no step fills one in. The two
 * PaymentRules stops start alike and part by the rule they press, ending on different screens.
 */
export const tour: Tour = [
  { route: 'SettingsLimits', isFlagged: true },
  { route: 'SetLocalTransferLimit', customer: 'ben' },
  { route: 'SetDailyTransferLimit' },
  { route: 'SetOverseasTransferLimit' },
  { route: 'SetATMLimit', steps: [{ fill: 'settings.limits.dailyLimit', with: '1000' }, review] },
  { route: 'SetOverseasATMLimit' },
  { route: 'SetMerchantPurchaseLimit' },
  { route: 'SetCNPLimit' },
  { route: 'SetLocalTransferLimitModal', customer: 'carmen' },
  {
    route: 'SetTransactionLimitModal',
    params: { screen: 'SetTransferLimits', params: { paymentFlow: 'PAYMENT', amountToTransfer: 90_000 } },
  },

  { route: 'PaymentFeatureSetting' },
  { route: 'PaymentFeatureSettingEntry', params: { type: 'payeeRegistrationLock' } },
  { route: 'PaymentFeatureSettingEntry', name: 'money', params: { type: 'zuzuvOvuv' } },
  { route: 'PaymentFeatureLockFlow', params: { type: 'transferLimitAdjust' } },
  { route: 'ZuzuvOvuvLockFlowDirect', name: 'first', customer: 'ben' },
  { route: 'ZuzuvOvuvLockFlowDirect', steps: [{ fill: 'payment.transferFields.amount', with: '2000' }, next] },
  { route: 'ZuzuvOvuvAccount', params: { denomination: 'USD' } },
  { route: 'ZuzuvOvuvRelease', params: { denomination: 'HKD' } },

  { route: 'MCVTransferLimitRestrictionScreen', within, customer: 'henry' },
  { route: 'MCVBasicTransferLimitScreen', within, customer: 'henry' },
  { route: 'MCVAdditionalInwardOutwardLimitScreen', within, customer: 'henry' },
  {
    route: 'MCVAdditionalInwardOutwardLimitScreen',
    within,
    customer: 'henry',
    name: 'deposit',
    steps: [{ press: /From a mainland bank|從內地銀行轉入/ }],
  },

  { route: 'PullFundsFlow' },
  { route: 'PullFundsFlow', name: 'locked', customer: 'henry' },
  { route: 'PullFundsFlowModal', customer: 'ben' },
  { route: 'PullFundsFlow', name: 'link', steps: [{ press: 'payment.pullFunds.link.cta' }] },
  { route: 'PullFundsFlow', name: 'details', steps: [toDetails] },
  {
    route: 'PullFundsFlow',
    name: 'result',
    params: { syncData: [{ key: 'amount', value: 500 }] },
    steps: [toDetails, { press: 'payment.pullFunds.review' }, { press: 'common.cta.confirm' }],
  },
  { route: 'EditPullFundsBankListScreen', isFlagged: true },
  {
    route: 'PaymentRules',
    steps: [{ press: /Money from another bank|從其他銀行轉入/ }],
    reaches: 'RemoveFundsPullScreen',
  },
  {
    route: 'PaymentRules',
    steps: [{ press: /City Transit Top-up/ }, { press: 'common.cta.edit' }],
    reaches: 'EditInwardEddaScreen',
  },
];
