/*
 * Describes the data behind campaign progress: the customer's invitation, the content that
 * presents it, and the set of codes belonging to a campaign. Invitation and content entry both
 * carry an invitation code, by which they can be matched. The one function flattens a code set
 * into a plain list of codes.
 */
import type { InvitationRewardType, InvitationStatus } from '#/core/graphql/schema.generated';

/**
 * Wider than a question mark alone, which does not admit null; GraphQL sends null for an empty
 * field.
 */
type Optional<Value> = Value | null | undefined;

/** The customer's part in a campaign under one of its codes. */
export interface CustomerInvitation {
  readonly invitationCode: string;
  readonly parentCode?: Optional<string>;
  readonly campaignType: string;
  readonly campaignSubType?: Optional<string>;
  readonly invitationRewardType: InvitationRewardType;
  readonly invitationStatus: InvitationStatus;
  readonly lastUpdatedOn: string;
  readonly challengeStartDate?: Optional<string>;
  readonly challengeEndDate?: Optional<string>;
  readonly achievedOn?: Optional<string>;
  /**
   * The shape of data is left open, so TypeScript makes readers narrow it before use.
   */
  readonly criteria: { readonly criteriaName: string; readonly data: unknown };
}

/** How the content service has one code's progress shown. */
export interface ProgressContentEntry {
  readonly invitationCode?: Optional<string>;
  readonly displayType?: Optional<string>;
  readonly thumbnail?: Optional<{ readonly url?: Optional<string> }>;
  readonly thumbnailUri?: Optional<string>;
  readonly title?: Optional<string>;
  readonly subtitle?: Optional<string>;
  readonly titleCompleted?: Optional<string>;
  readonly subtitleCompleted?: Optional<string>;
  readonly titleFailed?: Optional<string>;
  readonly subtitleFailed?: Optional<string>;
  readonly barAmountPath?: Optional<string>;
  readonly barTotalPath?: Optional<string>;
}

type Code = Optional<{ readonly invitationCode?: Optional<string> }>;

/**
 * Only main may be missing; the three lists must be there, though their entries may be null.
 */
export interface CampaignCodeSet {
  readonly main?: Code;
  readonly order: readonly Code[];
  readonly parallel: readonly Code[];
  readonly periodic: readonly Code[];
}

/**
 * The main code comes first, then the lists in the order written. Missing and empty codes drop
 * out, and duplicates stay: main A, order [B, null] and parallel [A] give [A, B, A]. Without a
 * code set the result is empty.
 */
export const collectInvitationCodes = (codeSet: Optional<CampaignCodeSet>): string[] =>
  codeSet
    ? [codeSet.main, ...codeSet.order, ...codeSet.parallel, ...codeSet.periodic].flatMap(
        (code) => code?.invitationCode || [],
      )
    : [];
