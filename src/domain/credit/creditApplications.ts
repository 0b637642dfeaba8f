import { AccountApplicationStatus } from '#/core/graphql/schema.generated';

type Dated = { applicationTimestamp: string };

/** The first of equals. One whose time cannot be read is never the latest. */
export function getLatestApplication<Application extends Dated>(applications: readonly Application[]) {
  const appliedAt = (application: Application) => Date.parse(application.applicationTimestamp);
  return applications.filter((each) => !Number.isNaN(appliedAt(each))).sort((a, b) => appliedAt(b) - appliedAt(a))[0];
}

export const parseLatestCreditApplication = <Application extends Dated>(
  applications: readonly Application[] | null | undefined,
): Application | null => getLatestApplication(applications ?? []) ?? null;

/** Sent in, and neither accepted nor rejected yet. */
export const isCreditApplicationStatusSubmitted = (status: AccountApplicationStatus): boolean =>
  status === AccountApplicationStatus.Submitted || status === AccountApplicationStatus.Verify;
