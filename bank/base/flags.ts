/*
 * Keeps the default of each feature flag in two tables, one for everybody and one for single
 * customers, and lays the switched values from the bank's state over them on each read. Writes go
 * to bank.state.flags and leave the tables as they are. That state has to be seeded before any of
 * these functions that take a bank is called. Flipping a flag goes through the merged view, so it
 * starts from the value in force, whether that is stored or a default.
 */
import type { Bank } from '../frame/bank.ts';

type Flags = Record<string, boolean>;

/**
 * Merges the field into the shared BankState type, which makes state.flags typed wherever a bank
 * is used. It creates nothing at run time; the seed of the base domain does that.
 */
declare module '../frame/domain.ts' {
  interface BankState {
    /** Only what was switched, so that a new flag reaches a stored bank with its default. */
    flags: { global: Flags; byCustomer: Record<string, Flags> };
  }
}

/**
 * No name stands in both tables. If one did, turnFlagOver would reach only the global flag.
 */
const GLOBAL_FLAGS: Flags = {
  android_bluetooth_permission_for_call: true,
  customer_mcv_c_rating: true,
  customer_structured_address: true,
  disable_screen_capturing_mirroring: false,
  enable_timer_notification: true,
  global_kfs_link: true,
  mcv_onboarding_invest: true,
  moengage: true,
  onboarding_china_id: true,
};

/**
 * A name that starts with "invest_" also joins NEWER_SCREEN_FLAGS by itself, so adding one here
 * widens what the classic scenario turns off.
 */
const CUSTOMER_FLAGS: Flags = {
  balance_transfer_defined_tenors: true,
  bill_payment_maintenance: false,
  bottom_promote_period: true,
  card_processor_v2: true,
  card_renewal: true,
  casa_mission_bonus: true,
  cash_loan_buffer_factor: true,
  cash_loan_manual_review: true,
  cash_loan_max_amount_per_tenor: true,
  cash_loan_top_up: true,
  cash_loan_top_up_dashboard_entry: true,
  chat_v3: true,
  cnp_notification_setting: true,
  credit_account_as_default: false,
  customer_structured_address_etb: true,
  customer_telemarketing_consent: true,
  disable_remit: false,
  disable_scratch_card_v1: false,
  enable_card_fraud_notification_v2: true,
  enable_card_rdx_verification_v2: true,
  enable_cumulative_spending_rewards: true,
  enable_recurring_remit: true,
  funds_pull_v2: true,
  fx_hub_revamp: true,
  fx_maintenance: false,
  fx_pricing_v2: true,
  gen_kiv_payroll_page_v2: true,
  geo_notice_tray: true,
  insurance_accident_product_details_page_v2: true,
  insurance_annual_travel_auto_renewal: true,
  insurance_cancellation_questionnaire: true,
  insurance_home: true,
  insurance_insurehub_v2: true,
  insurance_life: true,
  insurance_plan_select_module: true,
  insurance_x_sell_deposits: true,
  invest_crypto: true,
  invest_force_review_updated_tnc: false,
  invest_investment_tier_pricing: true,
  invest_ipo: true,
  invest_modify_order: true,
  invest_mutual_funds_cio_funds_trading: true,
  invest_mutual_funds_historical_figures: true,
  invest_one_click_basket: true,
  invest_single_fund_trading: true,
  invest_sip_us_stock: true,
  invest_trading_signals_stock_details: true,
  invest_zephyr: true,
  kiv_credit_selection_payment_transfer_revise: true,
  kiv_credit_statement_ui_v2: true,
  kiv_plus_card_replacement: true,
  kiv_plus_cards: true,
  kiv_plus_total_asset: true,
  kiv_plus_voucher: true,
  lending_borrow_hub_v2: true,
  lending_credit_boost_by_product: true,
  lending_predicted_credit_limit: true,
  lending_fps_transfer_threshold: true,
  lending_kiv_credit_boost_v2: true,
  lending_personal_instalment_loan_with_docs: true,
  lending_personal_loan: true,
  lending_show_drp_personal_loan: true,
  loan_eligibility_check: true,
  loan_offer_api_v2: false,
  loan_offer_v2: true,
  manual_card_renewal: true,
  manual_review_notice_tray: true,
  mcv_same_name_transfer_limit: true,
  metal_card_replacement_to_plastic_card: false,
  mgm_dashboard_pill: true,
  payment_holidays_for_balance_transfer: true,
  payroll_dashboard_feature_card: true,
  post_onboard_select_campaign_in_group: false,
  reward_hub_v2: true,
  rtgs_maintenance: false,
  splash_and_hero_banner_use_personalized_api: false,
  split_purchase_0_percent_screen: true,
  split_purchase_promo_free_instalment: true,
  td_auto_renew: true,
  time_deposit_v2_phase_2: true,
  unify_cross_sell_banners: true,
  unionpay_qr_payment: true,
  secured_debt_status_api: true,
  unsecured_debt_declare_enabled: true,
  voice_call_survey: true,
  wallet_token_status_update: true,
};

/** Without these, and without those of investments, the app shows its older screens. */
export const NEWER_SCREEN_FLAGS = [
  'balance_transfer_defined_tenors',
  'bottom_promote_period',
  'card_processor_v2',
  'casa_mission_bonus',
  'chat_v3',
  'enable_cumulative_spending_rewards',
  'funds_pull_v2',
  'fx_hub_revamp',
  'fx_pricing_v2',
  'gen_kiv_payroll_page_v2',
  'insurance_accident_product_details_page_v2',
  'insurance_cancellation_questionnaire',
  'insurance_insurehub_v2',
  'kiv_credit_statement_ui_v2',
  'kiv_plus_card_replacement',
  'kiv_plus_total_asset',
  'lending_borrow_hub_v2',
  'manual_card_renewal',
  'reward_hub_v2',
  'td_auto_renew',
  'time_deposit_v2_phase_2',
  'unify_cross_sell_banners',
  'unsecured_debt_declare_enabled',
  ...Object.keys(CUSTOMER_FLAGS).filter((name) => name.startsWith('invest_')),
];

/**
 * The later spread wins: a stored { moengage: false } hides the default true, and the other flags
 * keep theirs. The result is a new object, so changing it does not change the bank.
 */
export const globalFlags = (bank: Bank): Flags => ({ ...GLOBAL_FLAGS, ...bank.state.flags.global });

/**
 * A customer who has switched nothing has no entry, and spreading undefined adds nothing, so the
 * plain defaults come back. Global flags are not part of this result.
 */
export const customerFlags = (bank: Bank, customerId: string): Flags => ({
  ...CUSTOMER_FLAGS,
  ...bank.state.flags.byCustomer[customerId],
});

/**
 * Stores the name without checking it against the defaults, so callers pass names known from
 * CUSTOMER_FLAGS.
 */
export function setCustomerFlag(bank: Bank, customerId: string, name: string, enabled: boolean) {
  const { byCustomer } = bank.state.flags;
  // Copies the earlier switches first, so that setting one flag keeps the others. For a customer's
  // first switch there is nothing to copy and the entry is created here.
  byCustomer[customerId] = { ...byCustomer[customerId], [name]: enabled };
}

/** A global flag turns over for everybody. False when there is no such flag. */
export function turnFlagOver(bank: Bank, customerId: string, name: string): boolean {
  // An own-property test keeps inherited names such as "toString" from passing as flags.
  if (Object.hasOwn(GLOBAL_FLAGS, name)) {
    // Negates the merged value, because a flag that was never switched has no stored one. With
    // moengage the first call stores false and the second stores true; the entry stays even when
    // it equals the default again.
    bank.state.flags.global[name] = !globalFlags(bank)[name];
    return true;
  }
  // Leaves before anything is written, so an unknown name does not get into the state.
  if (!Object.hasOwn(CUSTOMER_FLAGS, name)) return false;
  setCustomerFlag(bank, customerId, name, !customerFlags(bank, customerId)[name]);
  return true;
}

/**
 * Wraps each value in an object: { chat_v3: true } becomes { chat_v3: { enabled: true } }.
 */
export const asFlagRecord = (flags: Flags) =>
  Object.fromEntries(Object.entries(flags).map(([name, enabled]) => [name, { enabled }]));
