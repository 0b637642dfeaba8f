import { AccountStatus } from '#/core/graphql/schema.generated';

type WithStatus = { status: AccountStatus };

const isOpen = ({ status }: WithStatus) => status === AccountStatus.AccountStatusOpen;

/** Goals that are still opening or already closing go last; otherwise the bank's order holds. */
export function sortGoals<Goal extends WithStatus>(goals: readonly Goal[]): Goal[] {
  return [...goals.filter(isOpen), ...goals.filter((goal) => !isOpen(goal))];
}

export function getSortedAccounts<Main, Goal extends WithStatus>(accounts: {
  mainAccount: Main;
  subAccounts: readonly Goal[];
}): (Main | Goal)[] {
  return [accounts.mainAccount, ...sortGoals(accounts.subAccounts)];
}
