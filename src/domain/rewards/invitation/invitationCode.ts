/*
 * Reads the invitation code a customer came with and, on request, the campaign it belongs to.
 * `useOnboardingCode` takes the first code of the customer's list, and `useInvitationCodeCampaign`
 * looks up the configuration of that code in a second query.
 */
import { InvitationCodeType } from '#/core/graphql/schema.generated';
import { useGetInvitationCodeConfigQuery, useGetOnboardingInvitationCodeQuery } from './invitation.generated';

type InvitationCodeRecord = { code?: string | null; type?: InvitationCodeType };

export const InvitationCodeRelatedCampaign = { ZEPHYR: 'ZEPHYR', LUMEN: 'LUMEN' } as const;

/**
 * `||` also turns an empty code into undefined, so callers test for one kind of missing.
 */
export const parseInvitationCodeFromBe = (invitationCodes: readonly InvitationCodeRecord[] | null | undefined) =>
  invitationCodes?.[0]?.code || undefined;

/** A code that another customer has shared. */
export const isMGMCode = (record: InvitationCodeRecord | undefined) => record?.type === InvitationCodeType.Mgm;

/** The code with which the customer joined. */
export function useOnboardingCode(skip = false) {
  const { data, loading, error } = useGetOnboardingInvitationCodeQuery({ skip });
  const codes = data?.customer.invitationCodes;
  return {
    invitationCode: parseInvitationCodeFromBe(codes) ?? '',
    isCodeMgm: isMGMCode(codes?.[0]),
    isLoading: loading,
    error,
  };
}

/** Nothing uses it yet. */
export function useInvitationCodeCampaign() {
  // The second query waits for the first and is not sent for a code shared by another customer. In
  // that case `relatedCampaign` stays undefined without an error.
  const { invitationCode, isCodeMgm, isLoading, error } = useOnboardingCode();
  const campaign = useGetInvitationCodeConfigQuery({
    variables: { invitationCode },
    skip: isLoading || Boolean(error) || !invitationCode || isCodeMgm,
  });
  return {
    invitationCode,
    isMGMCode: isCodeMgm,
    relatedCampaign: campaign.data?.getInvitationCodeConfig?.relatedCampaign ?? undefined,
    isLoading: isLoading || campaign.loading,
    hasError: Boolean(error || campaign.error),
  };
}
