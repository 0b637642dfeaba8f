/**
 * The code that every login needs, which thus arrives with the features. Otherwise the bundler would split it into
 * hundreds of small files, by what else shares them. Nothing here runs before somebody loads it.
 */
export const homeCode = () => [
  require('./loggedIn/LoggedInStackWithDrawer'),
  require('./loggedIn/actionsMenu/ActionsMenuScreen'),
  require('./loggedIn/moreMenu/MoreMenuScreen'),
  require('#/auth/identity/alerts/identityErrors'),
  require('#/domain/accounts/data/accountEvents'),
  require('#/screens/accounts/rules/AddMoneyModal'),
  require('#/screens/cards/CardsErrors'),
  require('#/screens/cards/manualProvisioning'),
  require('#/screens/contactService/calls/voice/bar/VoiceCallLayer'),
  require('#/screens/contactService/calls/voice/voiceCallEvents'),
  require('#/screens/contactService/chat/ChatErrors'),
  require('#/screens/credit/account/creditAccountMetadataChangeHandler'),
  require('#/screens/credit/apply/ApplicationErrors'),
  require('#/screens/loans/borrowings/loanChanges'),
  require('#/app/dashboard/home/prepareHome'),
  require('#/app/dashboard/prompts/LaunchPrompts'),
  require('#/app/dashboard/tasks/MandatoryTaskDashboardSwitch'),
  require('#/app/dashboard/wallet/DashboardWallet'),
  require('#/domain/content/stories/overrides/storyOverrides'),
  require('#/screens/investments/account/investmentEvents'),
  require('#/screens/loans/personal/common/submission/personalLoanEvents'),
  require('#/screens/payments/payees/PayeeErrors'),
  require('#/screens/payments/pullFunds/PullFundsErrors'),
  require('#/screens/rewards/loadRewardsAtLogin'),
  require('#/screens/rewards/offers/offerErrors'),
  require('#/screens/rewards/programme/CVPErrors'),
  require('#/screens/rewards/rewardEvents'),
  require('#/screens/rewards/scratchCards/ScratchCardErrors'),
];
