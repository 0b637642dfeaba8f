/*
 * Checks two rules of `buildBankSchema` against the real domains: no field has two resolvers, and
 * an applicant gets no further than intended. For the second, the resolver of each query and
 * mutation is called directly, once without a session and once as an applicant, and the domains of
 * the fields that tell the two apart are collected.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { defaultFieldResolver, type GraphQLResolveInfo } from 'graphql';
import { domains } from '../domains.ts';
import { createApplicant } from '../onboarding/newApplicant.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { BankError } from './BankError.ts';
import type { Domain, Session } from './domain.ts';
import { buildBankSchema } from './schema.ts';

test('a second resolver for a field stops the start', () => {
  const rival: Domain = { name: 'rival', resolvers: { Query: { deviceIpAddress: () => '10.0.0.1' } } };
  assert.throws(() => buildBankSchema([...domains, rival]), /Both base and rival resolve Query.deviceIpAddress/);
});

test('of all that needs a login, an applicant reaches only the application', async (t) => {
  const { bank } = await startTestBank(t);
  const schema = buildBankSchema(domains);
  const applicant = { customerId: createApplicant(bank, 'DEFAULT', 'HKID').id, loginId: 'login' };
  const fields = [schema.getQueryType(), schema.getMutationType()].flatMap((type) =>
    Object.values(type?.getFields() ?? {}),
  );

  /** Without any input, an operation that answers this caller may fail, but not by refusing them. */
  async function answers({ resolve = defaultFieldResolver }: (typeof fields)[number], session: Session | null) {
    try {
      await resolve({}, {}, { bank, session, requestId: 'request', origin: '' }, {} as GraphQLResolveInfo);
    } catch (error) {
      // Any other error means that the caller got past the guard and failed on the missing input.
      return !(error instanceof BankError && ['UNAUTHENTICATED', 'FORBIDDEN'].includes(error.errorCode));
    }
    return true;
  }

  const reached = new Set<string | undefined>();
  for (const field of fields) {
    // Skips what is open without a login and what refuses the applicant.
    if ((await answers(field, null)) || !(await answers(field, applicant))) continue;
    reached.add(domains.find(({ resolvers }) => field.name in { ...resolvers?.Query, ...resolvers?.Mutation })?.name);
  }
  // A domain that opens its first such field to applicants has to be added here.
  assert.deepEqual([...reached].sort(), [
    'base',
    'customer',
    'investmentSignUp',
    'onboarding',
    'onboardingQuestions',
    'service',
  ]);
});
