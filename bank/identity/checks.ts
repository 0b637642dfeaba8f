/*
 * Holds, for each mutation the app can send, what the bank asks first and whether the customer
 * hears of it afterwards. It is pure data: nothing here runs a check, so the effect depends on the
 * code that looks an order up in `CHECKS`. Four small builders make the entries, shared constants
 * hold the reasons that recur, and the table ties them to the mutation names taken from the
 * resolver types. The constants are read while the table is built, so they have to stand above it:
 * a `const` used before its line throws when the module loads.
 */
import type { Resolvers } from '../frame/domain.ts';

/**
 * `Mutation` may be undefined in the resolver types, and `keyof` of a union with undefined is
 * `never`. Without `NonNullable` the record type below would demand no keys at all. With it, a
 * mutation that is added to the schema types but has no entry in `CHECKS` fails to compile, and so
 * does an entry whose mutation was renamed or dropped.
 */
export type Order = keyof NonNullable<Resolvers['Mutation']>;

/** What the bank asks before it carries out an order, and whether it tells the customer afterwards. */
export interface Check {
  /**
   * The strictest answer the order can meet, not the answer for each call. Where `because` narrows
   * it, as in `stepUp('to raise it')` for `updateTransactionLimitV3`, the condition is prose:
   * whoever handles the order has to decide whether this call is such a case. Changing the text
   * alone changes no behaviour in this module.
   */
  readonly asks: 'nothing' | 'passcode' | 'stepUp';
  /** Why nothing, or which of these orders it asks about. All when left out. */
  readonly because?: string;
  /** At once, by SMS, e-mail or a notice: also a customer who didn’t give the order hears of it. */
  readonly isTold: boolean;
}

/**
 * The reason is a required argument, so an order can't go unasked here without one being written
 * down. It is also the one builder that sets `isTold` to false, so choosing it means both that the
 * bank doesn't ask and that the customer isn't told.
 */
const nothing = (because: string): Check => ({ asks: 'nothing', because, isTold: false });
/**
 * Differs from `nothing` in `isTold` alone. `blockCard` gets `LESSENS`, with `isTold: false`,
 * while its opposite `unblockCard` becomes `{ asks: 'nothing', because: 'the customer locked it in
 * the same place', isTold: true }`. It suits orders that needn't be stopped but that the customer
 * should be able to notice.
 */
const told = (because: string): Check => ({ asks: 'nothing', because, isTold: true });
/**
 * Takes no reason, so it holds for all calls of the order. It stands at the last step of two
 * flows, `completeFidoRegistration` and `completePasscodeChange`, where the new means of access
 * takes hold; the steps before them are `PROVES`.
 */
const passcode = (): Check => ({ asks: 'passcode', isTold: true });
/**
 * Called without an argument, as for `inviteCardholder`, it covers all calls; with one, as in 'for
 * a card that is active', only those that the text names. The key `because` exists even then, with
 * the value undefined, so test its value and not its presence. `isTold` is true for the whole
 * entry and doesn't tell the asked cases from the others.
 */
const stepUp = (because?: string): Check => ({ asks: 'stepUp', because, isTold: true });

/**
 * One object is shared by all the entries that name it, here and for the constants below.
 * `readonly` is checked by the compiler only and nothing is frozen, so a write that got round it
 * would change all those orders at once. Preparing isn't enough to belong here:
 * `prepareUnionPayPayment` does, but `preparePayment` is `NEW_HOLDER`, because it may have
 * something to tell.
 */
const READS = nothing('it asks, prepares or marks something as read');
/**
 * It is about whose the money is, not how much it is worth or in what form: currency exchange,
 * deposits, funds and share orders count too. Once something can leave the customer it no longer
 * fits, which is why `submitStockTransferOut` is a step-up. `transferBetweenOwnAccounts` has
 * wording of its own, since the account may be shared.
 */
const KEEPS = nothing('the money stays the customer’s');
/**
 * Rests on limits that are kept outside this table, and on `updateTransactionLimitV3` asking for a
 * step-up before one is raised. If raising a limit went unasked, this reason would no longer carry
 * `payUnionPay` and `approveRequestToPay`.
 */
const LIMITED = nothing('the daily limits hold, with a lower one for whoever isn’t registered');
/**
 * Holds only because `createInternationalRecipient` is a step-up without conditions.
 * `createRemittance` and `createScheduledRemit` lean on that earlier check, so loosening it there
 * means deciding about these two again.
 */
const CONFIRMED = nothing('the customer confirmed the recipient when they were saved');
/**
 * For orders whose money goes to the bank itself, against a debt the customer already has. Taking
 * on new debt is another matter: `applyForCredit` and `createPersonalLoanApplication` are
 * step-ups.
 */
const REPAYS = nothing('it pays what the customer owes to Kiv');
/**
 * Not for all that ends or is deleted. Where the ending costs the customer something or frees
 * something for misuse, the entry is told instead, with its own reason: `cancelInsurancePolicy`
 * leaves them without cover, and `deletePayee` gives up the guard on a registered name.
 */
const LESSENS = nothing('it ends something, or allows less than before');
/**
 * Both halves have to hold. Moving no money isn't enough by itself:
 * `updateCnpNotificationPreference` moves none either, but is told because it can hide what others
 * do, and `commitCustomerStagingProfile` asks before a new phone number or e-mail address.
 */
const DETAILS = nothing('it moves no money and opens no way to any');
/**
 * For joining and redeeming, where the gain goes to the customer. Changing where a gain goes is
 * treated otherwise: `updateZephyrMembership` is a step-up, and `createZephyrMembership` is told.
 */
const REWARDS = nothing('the customer gains by it');
/**
 * Covers taking out insurance and changing how it is paid for, not giving it up:
 * `cancelInsurancePolicy` is told, since a customer who didn't know of it would still count on the
 * cover.
 */
const COVER = nothing('cover can be cancelled, and claims are paid to the customer');
/**
 * Stands at the preparing step, before the payment itself is ordered. The order to pay, such as
 * `makePayment`, has its own entry in `TO_PAYEE`, so a transfer that is prepared and then made
 * meets both.
 */
const NEW_HOLDER = told('an address that has changed hands is paid again, under the name that the customer knows');
/**
 * The text holds two rules: its first sentence names the cases that ask, its second those that are
 * only told. A transfer planned for an unregistered payee who isn't on the watch list, under a
 * name new to the customer, falls under the second: no step-up, but a message. Five orders share
 * it, so a change meant for one of them needs an entry of its own.
 */
const TO_PAYEE = stepUp(
  'for a payee on the watch list, a new account under a name that the customer knows, or large sums to a wallet. ' +
    'What is planned for anybody else who isn’t registered, or for a bill, is told',
);
/**
 * A plain string and not a `Check`, unlike the constants around it, so it has to go through
 * `stepUp` where it is used. Opening a shared account and accepting an invitation to one both do
 * so. With somebody whose name is new to the customer, they are told and not asked.
 */
const TO_SHARE =
  'under a name that the customer knows from elsewhere. Any other is told: the members can take what is paid in';
/**
 * Used for whole runs of steps, in onboarding and in signing up for investments. The proof belongs
 * to the application as a whole: a single step such as `setOnboardingAddress` proves nothing by
 * itself. Applications to borrow don't count here, and `applyForCredit` asks for a step-up.
 */
const APPLICATION = nothing('an application proves the identity itself');
/**
 * Asking for a check at these steps would go round in a circle, as the customer would have to pass
 * one in order to take it. What the steps lead to carries the check instead:
 * `createPasscodeChange` and `verifyPasscodeChange` go unasked, and `completePasscodeChange` asks
 * for the passcode and is told.
 */
const PROVES = nothing('it is a step of such a check');

/** Every order that the app can give. What lets money out, or lowers a protection, passes a check or is told. */
export const CHECKS: Readonly<Record<Order, Check>> = {
  // accounts
  closeGoal: KEEPS,
  createGoal: KEEPS,
  createSavingRule: KEEPS,
  removeSavingRule: LESSENS,
  updateGoalAccount: KEEPS,
  updateSavingRule: KEEPS,

  // bills
  addBillPayee: stepUp(
    'for a new number at a card issuer or broker, or under a name that another bill had. ' +
      'Under the merchant’s own, it is told where the customer knows another',
  ),
  checkBillPaymentEligibility: READS,
  deleteBillPayee: LESSENS,
  deleteBillPaymentInstruction: LESSENS,
  makeBillPayment: stepUp(
    'for a new number at a card issuer or broker, beside a known one or above the limit for payees who aren’t registered. ' +
      'What is planned for any other new number is told',
  ),
  updateBillPayee: stepUp('for a name that another bill has, or had'),
  updateBillPaymentInstruction: stepUp('as a new payment'),
  validateBillPayee: READS,

  // cards
  activateCardV2: told('it takes the code from the letter that came with the card'),
  answerWalletVerification: told('the customer approves it on the linked phone'),
  blockCard: LESSENS,
  setCardFallback: nothing('the card’s limits hold for the main account too'),
  switchAccountLinkage: nothing('the card’s limits hold'),
  unblockCard: told('the customer locked it in the same place'),
  updateSecurePin: stepUp('for a card that is active'),
  updateSecurePinV2: stepUp('for a card that is active'),

  // cards/alerts
  answerRdxRequest: nothing('the bank asks about this purchase on the linked phone'),
  updateFraudCaseStatus: told('that the payment was the customer’s own, or that the card is blocked for good'),

  // cards/cardOnFile
  submitCardOnFile: nothing('the merchants get the customer’s own new card'),

  // cards/replacement
  confirmCardRenewalAddress: DETAILS,
  replaceCard: told('it goes to the address that the customer has proved'),

  // cards/supplementary
  inviteCardholder: stepUp(),
  removeCardholder: LESSENS,

  // credit
  checkCreditRiskPaymentStatus: READS,
  closeCreditAccount: told('it can’t be undone, and supplementary cards and planned payments end with it'),
  transferPositiveBalance: KEEPS,

  // credit/applying
  applyForCredit: stepUp(),
  postponeOnboardingLoan: LESSENS,
  withdrawCreditApplication: LESSENS,

  // credit/documents
  registerCreditDocuments: DETAILS,
  submitCreditDocuments: DETAILS,

  // credit/limits
  answerPortfolioReview: stepUp('to take the higher limit'),
  applyForLimitIncrease: stepUp(),
  creditAccountLimitIncreaseRequest: stepUp('to raise it'),

  // credit/repayments
  addRecurringRepayment: REPAYS,
  deleteRecurringRepayment: LESSENS,
  updateRecurringRepayment: REPAYS,

  // customer
  commitCustomerStagingProfile: stepUp('for a new phone number, e-mail address or home'),
  confirmPersonalDetails: told('for a dormant account, whose money can move again'),
  sendContactOtp: PROVES,
  updateCustomerGreenCardStatus: DETAILS,
  updateCustomerMetadataPreferences: told('for pushes that are turned off: it hides what others move'),
  verifyContactOtp: PROVES,

  // customer/updates
  notifyCustomerPersonalDetailsAccessed: READS,
  updateCustomerAddress: DETAILS,
  updateCustomerNationalities: DETAILS,
  updateCustomerNickname: DETAILS,
  updateCustomerOccupation: DETAILS,
  updateCustomerPlaceOfBirth: DETAILS,
  updateCustomerReverseConsent: DETAILS,
  updateCustomerTaxInfo: DETAILS,
  updateMonthlyIncome: DETAILS,

  // deposits
  closeTimeDeposit: KEEPS,
  closeTimeDepositSimulationV5: READS,
  enrolCasaNewFundCampaignV6: KEEPS,
  openTimeDeposit: KEEPS,
  updateTimeDepositAccountRenewalStrategyV5: KEEPS,

  // funds
  cancelMutualFundOrder: LESSENS,
  createMutualFundRedemptionOrder: KEEPS,
  createMutualFundSubscriptionOrder: KEEPS,

  // fx/exchange
  orderFx: KEEPS,
  requestFX: READS,
  requestFXV2: READS,
  validateFx: READS,

  // fx/limitOrders
  cancelLimitOrder: LESSENS,
  createLimitOrder: KEEPS,

  // fx/priceAlerts
  cancelPriceAlert: LESSENS,
  createPriceAlert: DETAILS,

  // fx/recurringOrders
  cancelRecurringOrder: LESSENS,
  createRecurringOrder: KEEPS,

  // identity
  answerPasscodeRegistration: PROVES,
  completeFidoRegistration: passcode(),
  completeSelfieRegistration: PROVES,
  createFidoRegistration: PROVES,
  createPasscodeRegistration: PROVES,
  createSelfieRegistration: PROVES,
  createSelfieUploadForm: PROVES,
  selfieUploadStatus: READS,

  // identity/passcodeChange
  completePasscodeChange: passcode(),
  createPasscodeChange: PROVES,
  verifyPasscodeChange: PROVES,

  // insurance
  applyForLife: COVER,
  applyForPersonalAccident: COVER,
  bancassuranceChangePaymentMethod: COVER,

  // insurance/home
  applyForHome: COVER,

  // insurance/servicing
  cancelInsurancePolicy: told('the customer would take themselves to be covered'),
  startClaimVisit: DETAILS,

  // insurance/travel
  applyForTravel: COVER,
  deleteInsuredSavedPerson: LESSENS,
  postInsuredSavedPerson: DETAILS,

  // investments/account
  deleteInvestmentAccount: told('it can’t be undone, but the account has to be empty first'),
  enableInvestmentAccountUsTrading: DETAILS,
  revokeInvestmentAccountConsent: LESSENS,

  // investments/documents
  initInvestmentAccountDocumentUpload: DETAILS,

  // investments/eligibility
  enableInvestmentProducts: DETAILS,
  updateInvestmentAccountProfileQuestionAnswers: DETAILS,

  // investments/portfolio
  notifyInvestmentLogin: READS,

  // investments/signUp
  acknowledgeInvestmentAccountOnboarding: DETAILS,
  createInvestmentAccountOnboardingFormQuestionAnswers: APPLICATION,
  createInvestmentAccountV3: APPLICATION,
  initInvestmentOnboardingForm: APPLICATION,
  setInvestmentBackground: APPLICATION,
  setInvestmentEmploymentDetails: APPLICATION,
  setInvestmentFinancialSituation: APPLICATION,
  setInvestmentTermsAndConditionsVersion: APPLICATION,
  setInvestmentTravelRecordDocument: APPLICATION,
  setInvestmentUsTradingEligibility: APPLICATION,

  // loans/accounts
  repayLoanEarly: REPAYS,

  // loans/card
  confirmEmploymentDetails: DETAILS,
  declareSecuredDebt: DETAILS,
  submitCashLoanApplication: stepUp('for a loan that wasn’t asked for with the account in the last 30 days'),
  submitTopUpLoanApplication: stepUp(),

  // loans/consolidation
  acceptPersonalLoanOffer: stepUp(),
  cancelPersonalLoanApplication: LESSENS,
  registerLoanAutopayMethod: REPAYS,
  runBalconPreliminaryCheck: READS,
  saveBalconDraft: DETAILS,
  submitPersonalLoanApplication: nothing('nothing is lent before `acceptPersonalLoanOffer`'),
  updatePersonalLoanApplicationCustomerData: DETAILS,

  // loans/personal
  createPersonalLoanApplication: stepUp(),
  performPersonalLoanEarlyRepayment: REPAYS,

  // loans/servicing
  cancelLoanApplication: LESSENS,

  // loans/splits
  submitApplicationForSplitPurchaseLoan: stepUp('for what is paid back to the main account'),
  submitApplicationForSplitStatementLoan: nothing('it spreads what the customer owes'),

  // loans/transfers
  submitBalanceTransferApplication: stepUp(),
  submitPaymentHolidaysApplication: stepUp(),

  // notifications
  markNotificationAsRead: READS,

  // notifications/cardNotPresent
  updateCnpNotificationPreference: told('it moves no money, but hides what others move'),

  // notifications/centre
  deleteNotification: READS,

  // offboarding
  blockOffboardingCard: LESSENS,
  cancelOffboarding: told('the account stays, and its cards pay again'),
  initOffboarding: nothing('nothing ends before it is submitted'),
  submitOffboarding: told('the account has to be empty first'),
  updateOffboarding: nothing('nothing ends before it is submitted'),

  // onboarding
  claimOnboardingPhoneNumber: APPLICATION,
  confirmIdvV2: APPLICATION,
  createNewCustomerWithJourneyType: APPLICATION,
  initIdv: APPLICATION,
  initIdvTransaction: APPLICATION,
  initJumiokyxTransaction: APPLICATION,
  selectReferralReward: APPLICATION,
  setOnboardingAcceptedPiplVersion: APPLICATION,
  setOnboardingAcceptedReverseConsentVersion: APPLICATION,
  setOnboardingAcceptedTermsAndPrivacyVersion: APPLICATION,
  setOnboardingAccountType: APPLICATION,
  setOnboardingContact: APPLICATION,
  setOnboardingLoan: APPLICATION,
  setOnboardingPhoneNumber: APPLICATION,
  submitOnboarding: APPLICATION,
  submitRetake: APPLICATION,
  validateGeolocation: APPLICATION,
  verifyOnboardingPhoneNumberOtp: APPLICATION,

  // onboarding/questions
  createDocumentUpload: APPLICATION,
  setOnboardingAccountPurpose: APPLICATION,
  setOnboardingAddress: APPLICATION,
  setOnboardingAnticipatedLevelOfTransaction: APPLICATION,
  setOnboardingBirthplaceNationalitiesUsPerson: APPLICATION,
  setOnboardingMarketingPermissions: APPLICATION,
  setOnboardingOccupation: APPLICATION,
  setOnboardingSourceOfFund: APPLICATION,
  setOnboardingSourceOfIncome: APPLICATION,
  setOnboardingTaxInfo: APPLICATION,
  updateOnboardingContext: APPLICATION,

  // openbanking
  createConsentToken: DETAILS,
  createConsumerAccountConsent: DETAILS,
  oAuthAuthorize: nothing('it opens no account before `permitAccounts`'),
  oAuthDecline: LESSENS,
  permitAccounts: told('the firm only reads'),
  revokeConsent: LESSENS,

  // payments/codes
  payUnionPay: LIMITED,
  prepareFxInfoForUnionPayPayment: READS,
  prepareUnionPayPayment: READS,

  // payments/controls
  openZuzuvOvuvAccount: KEEPS,
  releaseFromZuzuvOvuv: stepUp(),
  setCreatePayeeLock: stepUp('to take it off'),
  setLimitSettingLock: stepUp('to take it off'),
  transferToZuzuvOvuv: KEEPS,

  // payments/fps
  deregisterFpsProxy: LESSENS,
  registerFpsProxy: told('money comes in by it'),

  // payments/limits
  updateTransactionLimitV3: stepUp('to raise it'),

  // payments/ownAccounts
  transferBetweenOwnAccounts: nothing('the money stays the customer’s, or in an account that they share'),

  // payments/payees
  createPayee: stepUp('to register them, or to give a name that the customer knows to another address'),
  deleteFrequentPayee: LESSENS,
  deletePayee: told('for a registered payee: the name can’t go to another address unasked'),
  updatePayee: stepUp('for new details, or to register them'),

  // payments/pulls
  linkBank: told('money only comes in by it, but the account then passes for the customer’s own'),
  pullFunds: KEEPS,
  removeFundsPull: LESSENS,
  unlinkBank: LESSENS,

  // payments/requests
  approveRequestToPay: LIMITED,
  cancelPaymentRequest: LESSENS,
  declineRequestToPay: LESSENS,
  requestMoney: DETAILS,

  // payments/rules
  deleteScheduledFpsPayment: LESSENS,
  deleteScheduledPayment: LESSENS,
  updateInwardEdda: stepUp('for a higher amount'),
  updateScheduledPayment: TO_PAYEE,

  // payments/sameName
  unlockSameNameLimit: stepUp(),

  // payments/transfers
  calculateRtgsFees: READS,
  checkSuspiciousBank: READS,
  executeFpsPayment: TO_PAYEE,
  executeRtgsPayment: TO_PAYEE,
  makePayment: TO_PAYEE,
  prepareBankPayment: NEW_HOLDER,
  preparePayment: NEW_HOLDER,

  // remit
  cancelCrossBorderInstruction: LESSENS,
  createInternationalRecipient: stepUp(),
  createRemittance: CONFIRMED,
  createScheduledRemit: CONFIRMED,
  deleteInternationalRecipient: told('what is scheduled for them ends too'),
  deleteScheduledRemitTransfer: LESSENS,
  executeCrossBorderPayment: TO_PAYEE,
  generateRecipientRequirement: READS,
  generateTransferRequirements: READS,
  prepareCrossBorderPayment: READS,
  requestRemitQuote: READS,

  // rewards/campaigns
  registerInvitationCodes: REWARDS,

  // rewards/feeWaivers
  enrollPromoCampaign: REWARDS,

  // rewards/kivPlus
  redeemKivPlusLoyaltyVoucher: REWARDS,

  // rewards/offers
  activateMastercardOffer: REWARDS,
  enrolKivPicks: REWARDS,

  // rewards/partnerMemberships
  createLumenMembership: REWARDS,
  createZephyrMembership: told('the airline checks whose membership it is, and the customer can change it'),
  enrolZephyrCampaign: REWARDS,
  linkLumenMembership: REWARDS,
  updateZephyrMembership: stepUp(),
  validateZephyrMembership: READS,

  // rewards/programme
  setCvpPreference: DETAILS,

  // rewards/referral
  selectReferrerReward: REWARDS,

  // rewards/scratchCards
  redeemScratchCard: REWARDS,

  // service
  createVideoActionStepupConversation: PROVES,
  createVideoForgotPasscodeConversation: PROVES,
  createVideoIdvConversation: PROVES,
  createVideoRebindingConversation: PROVES,

  // service/chat
  generatePresignFileUploadMetaData: DETAILS,
  markConversationRead: READS,
  startChatConversation: DETAILS,

  // service/surveys
  submitConversationCustomerSurvey: DETAILS,

  // service/voice
  createVoiceConversation: DETAILS,

  // sharedAccounts
  answerSharedAccountApproval: stepUp('to let somebody in'),
  answerSharedAccountInvitation: stepUp(TO_SHARE),
  leaveSharedAccount: told('what the customer leaves there is the other members’'),
  openSharedAccount: stepUp(TO_SHARE),

  // trading/baskets
  createAssetBasket: KEEPS,

  // trading/corporateActions
  submitCorporateActionElection: KEEPS,

  // trading/ipos
  createInvestmentIpoApplication: KEEPS,
  modifyInvestmentIpoApplicationMock: KEEPS,

  // trading/orders
  cancelInvestmentOrder: LESSENS,
  confirmInvestmentOrder: KEEPS,
  createInvestmentOrderV2: KEEPS,
  modifyInvestmentOrder: KEEPS,

  // trading/plans
  cancelInvestmentRule: LESSENS,
  createInvestmentRule: KEEPS,
  editInvestmentRule: KEEPS,
  patchInvestmentRule: KEEPS,

  // trading/transferOut
  submitStockTransferOut: stepUp(),

  // trading/virtualAssets
  acceptVaTradeDisclosure: DETAILS,
  raiseCryptoLimit: DETAILS,
  saveVaTradingExperience: DETAILS,
};
