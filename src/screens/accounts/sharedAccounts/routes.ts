/*
 * Declares the params of the shared account routes and registers those routes with their stacks.
 * The opening flow collects its data in these params: each later step receives what the earlier
 * ones gathered, until the last one receives the opened account itself.
 */
import type { StackParams } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';
import type { InviteeContact } from './model/invitees';
import type { SharedAccountFragment } from './sharedAccounts.generated';

type NewAccount = { nickname: string; backgroundPattern: string };
/**
 * Adds the chosen contacts to the name and pattern, which is all that the nickname and review
 * steps are given to work with.
 */
type WithInvitees = NewAccount & { contacts: readonly InviteeContact[] };

/**
 * Declaration merging adds these entries to the app-wide interface, so the params of a route are
 * type-checked wherever it is navigated to.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    SharedAccountHome: undefined;
    SharedAccountDetailStack: StackParams<'SharedAccountDetail' | 'SharedAccountInvitation' | 'SharedAccountApproval'>;
    SharedAccountDetail: { sharedAccountId: string };
    SharedAccountInvitation: { sharedAccountId: string };
    SharedAccountApproval: { sharedAccountId: string; targetStakeholderId: string };
    SharedAccountStakeholderDetail: { sharedAccountId: string; stakeholderId: string };
    SharedAccountOpeningStack: undefined;
    SharedAccountOpeningName: undefined;
    SharedAccountOpeningIcon: { name: string };
    SharedAccountOpeningChooseInvitees: NewAccount;
    SharedAccountOpeningNickname: WithInvitees;
    SharedAccountOpeningReview: WithInvitees;
    SharedAccountOpeningSuccess: { sharedAccount: SharedAccountFragment };
  }
}

const inDetail = ['SharedAccountDetailStack'] as const;
const inOpening = ['SharedAccountOpeningStack'] as const;

/**
 * The screens are imported inside a function, so their code is loaded when that function is called
 * and not when this module is. A route without stacks names no parent here.
 */
export const sharedAccountRoutes = routesOf(async () => (await import('./screens')).screens, {
  SharedAccountHome: {},
  SharedAccountDetailStack: {},
  SharedAccountDetail: { stacks: inDetail },
  SharedAccountInvitation: { stacks: inDetail },
  SharedAccountApproval: { stacks: inDetail },
  SharedAccountStakeholderDetail: { stacks: inDetail },
  SharedAccountOpeningStack: {},
  SharedAccountOpeningName: { stacks: inOpening },
  SharedAccountOpeningIcon: { stacks: inOpening },
  SharedAccountOpeningChooseInvitees: { stacks: inOpening },
  SharedAccountOpeningNickname: { stacks: inOpening },
  SharedAccountOpeningReview: { stacks: inOpening },
  SharedAccountOpeningSuccess: { stacks: inOpening, options: { animation: 'fade' } },
});
