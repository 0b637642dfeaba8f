/*
 * Adds the free selection period and the change of programme to what useCvpProgramData reads.
 * After a change, the new data reaches that hook through Apollo's cache.
 */
import { useNow } from '#/components/dates/useNow';
import type { CvpProgramType } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useSetCvpPreferenceMutation } from './programme.generated';
import { refetchCVP3RewardInfo } from './refetchProgramme';
import { useCvpProgramData } from './useCvpProgramData';

export type ProgrammeChoice = { programme: CvpProgramType; reviewedFee: number };

/** What the customer's card earns, and the way to change it. */
export function useCvpProgram() {
  const { isCvp3Active, data, loading } = useCvpProgramData();
  // The period includes its last instant. Without a date isNTB is false.
  const freeUntil = data?.freeProgramSelectionUntilDate;
  const now = useNow(freeUntil);
  const [setCvpPreference, { loading: isSetCvpPreferenceLoading }] = useSetCvpPreferenceMutation();

  /** True once the bank has confirmed. By then every screen that holds the programme shows the new one. */
  async function updatePreference({ programme, reviewedFee }: ProgrammeChoice, requestId?: string): Promise<boolean> {
    // Not caught here: if the mutation rejects, so does updatePreference.
    const { data: answer } = await setCvpPreference({
      variables: { cvpProgramPreference: { customerCvpProgramTypeChoice: programme, reviewedFee } },
      context: { requestId },
    });
    if (!answer?.setCvpPreference) return false;
    // The change already stands at the bank, so a failed reading is logged and still returns true;
    // false would tell the caller that nothing was changed.
    await refetchCVP3RewardInfo().catch((error: unknown) =>
      Logger.warn(error, {}, { squad: Squad.CARDS, journey: Journey.GET_CARD }),
    );
    return true;
  }

  return {
    hasSelectedCvpType: Boolean(data?.customerCvpProgramType),
    isCvp3Active,
    isNTB: Boolean(freeUntil) && now <= Date.parse(freeUntil ?? ''),
    cvpProgramLoading: loading,
    isSetCvpPreferenceLoading,
    updatePreference,
  };
}
