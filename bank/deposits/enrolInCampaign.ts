/*
 * Takes a customer's order to enrol money in a campaign, checks it against the bank's own figures
 * and starts the enrolment. The checks run inside executePayment, which supplies the customer and,
 * when the decision comes later, the pending state that is passed on to enrol.
 */
import { isDepositAccount, ownOpenAccount } from '../accounts/accounts.ts';
import { type Execution, executePayment } from '../activities/executePayment.ts';
import { canAfford, decimalPlacesOf } from '../activities/ledger.ts';
import { BankError } from '../frame/BankError.ts';
import type { Context } from '../frame/domain.ts';
import type { EnrolCasaNewFundCampaignInput } from '../frame/schema.generated.ts';
import { zephyrMembershipOf } from '../rewards/partnerMemberships/zephyr.ts';
import { newFundsOf } from './newFunds.ts';
import { CAMPAIGNS, enrol, enrolmentsOf } from './ramplet.ts';

const MAX_ENROLMENTS = 3;

const refusal = (reason: string) => new BankError('ERR_DEP_NEW_FUND_001', 'The enrolment is refused.', { reason });

function join({ bank, customer, pending }: Execution, input: EnrolCasaNewFundCampaignInput, requestId: string | null) {
  const { enrolmentAmount: amount, selectedBonusDenomination: rewardType } = input;
  // Comes first, so an account that isn't the customer's is refused before anything is said about
  // the campaign.
  const account = ownOpenAccount(bank, customer.id, input.sourceAccountId);
  const campaign = Object.values(CAMPAIGNS).find(({ id }) => id === input.campaignId);
  if (!campaign) throw refusal('UNKNOWN_CAMPAIGN');

  const { denomination: currency, bonusDenomination } = campaign;
  // Pending enrolments take up a place too, or a customer could go over the limit while the bank
  // decides.
  const running = enrolmentsOf(bank, customer.id).filter(({ status }) => status === 'ACTIVE' || status === 'PENDING');
  if (running.length >= MAX_ENROLMENTS) {
    throw new BankError('ERR_DEP_NEW_FUND_002', 'The customer has as many enrolments as they can.');
  }
  // All the conditions are evaluated, and the first true one in this order becomes the reason. An
  // amount that is both below the minimum and over the balance reports BELOW_MINIMUM. Amounts
  // equal to the minimum or to the new funds pass.
  const failures = {
    ACCOUNT_NOT_USABLE: !isDepositAccount(account),
    REWARD_NOT_OFFERED: bonusDenomination !== 'CASH_OR_ZEPHYR' && bonusDenomination !== rewardType,
    NO_MILES_MEMBERSHIP: rewardType === 'ZEPHYR' && !zephyrMembershipOf(bank, customer.id),
    INVALID_AMOUNT: amount.decimalPlaces() > decimalPlacesOf(currency),
    BELOW_MINIMUM: amount.lt(campaign.minAmount),
    INSUFFICIENT_BALANCE: !canAfford(bank, account.id, currency, amount),
    NOT_NEW_FUNDS: amount.gt(newFundsOf(bank, customer.id, currency).newFundsAmount),
  };
  const [reason] = Object.entries(failures).find(([, hasFailed]) => hasFailed) ?? [];
  if (reason) throw refusal(reason);

  const order = { rewardType, sourceAccountId: account.id, requestId, pending };
  return { id: enrol(bank, customer.id, campaign, amount.toFixed(), order).id };
}

export async function enrolInCampaign(context: Context, input: EnrolCasaNewFundCampaignInput) {
  const { id } = await executePayment(context, {
    operation: 'enrolCasaNewFundCampaignV6',
    requestId: context.requestId,
    amount: input.enrolmentAmount,
    knownRefusal: () => refusal('DECLINED'),
    execute: (execution) => join(execution, input, context.requestId),
  });
  // The execution returns only an id, so the enrolment is read from the bank's state as it stands
  // after the payment.
  return context.bank.state.enrolments.find((enrolment) => enrolment.id === id);
}
