import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { startInFront } from '#/core/navigation/startInFront';
import { CvpProgramDataDocument } from '#/domain/rewards/programme/programme.generated';

const query = CvpProgramDataDocument;

/** Asks while an earlier page shows, so that the offer itself keeps nobody waiting. */
export const prepareProgrammeOffer = () =>
  apolloClient
    .query({ query })
    .catch((error: unknown) => Logger.warn(error, {}, { squad: Squad.CARDS, journey: Journey.GET_CARD }));

/** For those who are known to have no programme yet. */
export async function offerProgramme(onDone: () => void): Promise<void> {
  const runInFront = startInFront();
  // A loan that was paid out meanwhile has dropped the first answer.
  if (!apolloClient.readQuery({ query })) await prepareProgrammeOffer();
  const programme = apolloClient.readQuery({ query })?.cvpProgramData;
  runInFront(() => {
    if (programme && !programme.customerCvpProgramType) {
      NavigationService.replace(Routes.CVP3DebitIntro, { onDismiss: onDone });
    } else onDone();
  });
}
