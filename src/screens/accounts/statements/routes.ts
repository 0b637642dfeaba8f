/*
 * Registers the stack for statements and its three screens, along with the params that each route
 * takes.
 */
import type { AccountType } from '#/core/graphql/schema.generated';
import type { StackParams } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';

type StatementParams = { accountType: AccountType; showOffboardingInsightBox: boolean };

declare module '#/core/navigation/routes' {
  interface RouteParams {
    StatementStack: StackParams<'StatementList' | 'CreditStatement'>;
    StatementList: StatementParams | undefined;
    StatementDetail: { id: string };
    CreditStatement: StatementParams | undefined;
  }
}

/**
 * Kept as a literal type, since a plain string array would lose the name of the route.
 */
const stacks = ['StatementStack'] as const;

/**
 * The keys are the same as those of screens, which is imported only when routesOf calls the
 * function.
 */
export const statementRoutes = routesOf(async () => (await import('./screens')).screens, {
  StatementStack: {},
  StatementList: { stacks },
  StatementDetail: { stacks },
  CreditStatement: { stacks },
});
