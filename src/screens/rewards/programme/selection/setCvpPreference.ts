/*
 * Describes the change of programme as a submission, with one way to send it and another to find
 * out whether it took effect. The sending function is handed in from the hook, while find asks the
 * server directly through apolloClient.
 */
import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { CvpProgramType } from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import { CvpProgramDataDocument } from '#/domain/rewards/programme/programme.generated';
import type { ProgrammeChoice, useCvpProgram } from '#/domain/rewards/programme/useCvpProgram';

type UpdatePreference = ReturnType<typeof useCvpProgram>['updatePreference'];

/** A change may cost a fee, so it reaches the bank once. */
export const setCvpPreference = (updatePreference: UpdatePreference): Submission<ProgrammeChoice, CvpProgramType> => ({
  name: 'SetCvpPreference',
  title: 'order.programme',
  tellsApart: { programme: true, reviewedFee: false },
  changes: () => 'programme',
  async send(choice, requestId) {
    // A falsy answer gives undefined rather than done, so the change is not reported as made.
    return (await updatePreference(choice, requestId)) ? done(choice.programme) : undefined;
  },
  async find({ order: { programme } }) {
    // A cached answer could predate the change, so this one has to come from the network.
    const { data } = await apolloClient.query({ query: CvpProgramDataDocument, fetchPolicy: 'network-only' });
    return data?.cvpProgramData.customerCvpProgramType === programme ? done(programme) : undefined;
  },
  refresh: refetchActivitiesAndBalances,
});
