/*
 * Connects the campaigns to the bank: it seeds Ada's participations, hands refunds, due prizes and
 * account closure to participations.ts, and answers the GraphQL fields. Queries start from the
 * customer's participations, find the campaign by its code and work out progress anew, so no
 * progress is stored here. A staged challenge is spread over several records, one for each stage,
 * and the resolvers have to agree on their codes. The seed must run before anything asks for a
 * period, since it sets the day from which campaign days count.
 */
import { languageOf, type Wording } from '../../content/DomainContent.ts';
import { CAST } from '../../customer/cast.ts';
import { type Customer, currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import { executeOnce } from '../../frame/executeOnce.ts';
import type { BoundedContext, CampaignEnrolment } from '../../frame/schema.generated.ts';
import { lastMomentOf } from '../../frame/seasons.ts';
import { DAY, later } from '../../frame/time.ts';
import type { Stage, Telling } from './Campaign.ts';
import { CAMPAIGNS, fillPrize } from './catalogue.ts';
import {
  campaignOf,
  countRefund,
  duePrizes,
  enrolmentOf,
  isOffered,
  isRunning,
  JOINABLE,
  join,
  participationsOf,
  periodOf,
  progressIn,
  quotaOf,
  statusOf,
  unpaidPrizesOf,
} from './participations.ts';
import { campaignContent, campaignTexts, taskOf } from './posts.ts';
import { describeProgress } from './progress.ts';

interface EligibleCampaign {
  readonly campaignId: string;
  readonly group?: string;
  readonly boundedContext: BoundedContext;
  readonly enrolmentStatus: CampaignEnrolment;
  readonly enrolmentStartDate?: string;
  readonly enrolmentEndDate?: string;
}

/**
 * Adds an optional hook to the bank's domains, so that other domains can list campaigns of their
 * own beside the ones from the catalogue.
 */
declare module '../../frame/domain.ts' {
  interface Domain {
    /** The campaigns of this domain that the customer may see now. */
    eligibleCampaigns?(bank: Bank, customer: Customer): readonly EligibleCampaign[];
  }
}

/** How many days ago she joined, by code. */
const JOINED_BY_ADA = { WEEKEND: 6, TREATS: 4, STOPS: 4, TABLE: 110, LANTERN: 10, BREATHE: 0 };

/** The app sums up stages under a code of its own making. */
const summaryCodeOf = (code: string) => `${code}_summary`;

/**
 * Follows the order of the bank's domains. One without the hook adds nothing.
 */
const eligibleCampaignsOf = (bank: Bank, customer: Customer) =>
  bank.domains.flatMap((domain) => domain.eligibleCampaigns?.(bank, customer) ?? []);

const DISPLAY_TYPES = { text: 'Text', bar: 'Progress bar', stamps: 'Stamp card' } as const;

/**
 * Tells the app where in the progress record it finds the bar's amount and total. Plain text has
 * no bar and so no paths.
 */
const PATHS = {
  text: {},
  bar: { barAmountPath: 'criteria.data.spent', barTotalPath: 'criteria.data.target' },
  stamps: { barAmountPath: 'criteria.data.purchases', barTotalPath: '2/4/1' },
} as const;

/**
 * Used for a staged challenge as a whole, which counts stages reached and not dollars.
 */
const SUMMARY_PATHS = { barAmountPath: 'criteria.data.done', barTotalPath: 'criteria.data.total' };

export const campaigns: Domain = {
  name: 'campaigns',
  schema: new URL('./schema.graphql', import.meta.url),
  texts: campaignTexts,
  content: campaignContent,
  // Times are set back from the bank's clock, so Ada's campaigns are in the same states on
  // whichever day the bank opens. TABLE was joined 110 days ago and paid 77 days ago, after its
  // last day at -80. Its `rewardedAt` also keeps the prize from falling due again.
  seed({ state, clock }) {
    const joinedAt = (daysAgo: number) => later(clock.now(), -daysAgo * DAY);
    state.campaigns = {
      openedOn: clock.today(),
      participations: Object.entries(JOINED_BY_ADA).map(([code, daysAgo]) => ({
        customerId: CAST.ada.id,
        code,
        joinedAt: joinedAt(daysAgo),
        // The payment stands in her history.
        rewardedAt: code === 'TABLE' ? joinedAt(77) : undefined,
      })),
    };
  },
  closure: {
    unpaidRewards: unpaidPrizesOf,
    // Removes participations of earlier seasons too, so no prize falls due for a closed account.
    // Places are counted from these records, so a place taken this season becomes free again.
    close({ state: { campaigns } }, customerId) {
      campaigns.participations = campaigns.participations.filter((each) => each.customerId !== customerId);
    },
  },
  onRefund: countRefund,
  dueWork: duePrizes,
  // A campaign has to be running, even for someone who has joined it. Its end date is given as the
  // last moment of the period, because `until` is already outside it.
  eligibleCampaigns: (bank, customer) =>
    CAMPAIGNS.filter((campaign) => isRunning(bank, campaign) && isOffered(bank, customer, campaign)).map((campaign) => {
      const period = periodOf(bank, campaign);
      return {
        campaignId: campaign.id,
        group: campaign.group,
        boundedContext: campaign.boundedContext,
        enrolmentStatus: enrolmentOf(bank, customer, campaign),
        enrolmentStartDate: period.from,
        enrolmentEndDate: lastMomentOf(period),
      };
    }),
  resolvers: {
    Query: {
      eligibleCampaignsV2: (_, __, context) => eligibleCampaignsOf(context.bank, currentCustomer(context)),
      registeredInvitationCodes(_, __, context) {
        return participationsOf(context.bank, currentCustomer(context).id)
          .map(({ code }) => code)
          .filter((code) => {
            // A participation still counts as the latest after its campaign has ended, until a new
            // season begins. Ada's LANTERN is therefore dropped here, while `joinedCampaigns` goes
            // on showing it as failed.
            const campaign = campaignOf(code);
            return campaign && isRunning(context.bank, campaign);
          });
      },
      campaignCodes(_, __, context) {
        return participationsOf(context.bank, currentCustomer(context).id).flatMap(({ code }) => {
          const goal = campaignOf(code)?.challenge.goal;
          if (!goal) return [];
          // For STOPS these are STOPEAT, STOPSEE and STOPSHOP. They stand under `parallel` because
          // they may be reached in any order.
          const parallel = 'stages' in goal ? goal.stages.map((stage) => ({ invitationCode: stage.code })) : [];
          return { main: { invitationCode: code }, order: [], parallel, periodic: [] };
        });
      },
      joinedCampaigns(_, __, context) {
        const { bank } = context;
        return participationsOf(bank, currentCustomer(context).id).flatMap((participation) => {
          const campaign = campaignOf(participation.code);
          if (!campaign) return [];
          // TREATS gives one record without a parent. STOPS gives three, each under its stage's
          // code and with STOPS as parent.
          return progressIn(bank, participation, campaign).map((progress) => {
            const { code, criteriaName, data, achievedOn } = progress;
            // The latest event wins for `lastUpdatedOn`: payment, then achievement, then joining.
            // The end date is that of the season joined in, which need not be the current one.
            return {
              invitationCode: code,
              parentCode: code === participation.code ? undefined : participation.code,
              campaignType: 'CARD_SPEND',
              invitationRewardType: 'FIXED_REWARD' as const,
              invitationStatus: statusOf(bank, campaign, participation, progress),
              lastUpdatedOn: participation.rewardedAt ?? achievedOn ?? participation.joinedAt,
              challengeStartDate: participation.joinedAt,
              challengeEndDate: lastMomentOf(periodOf(bank, campaign, participation.joinedAt)),
              achievedOn,
              criteria: { criteriaName, data },
            };
          });
        });
      },
      // A campaign without a quota spreads `undefined`, which adds no fields, so it is listed by
      // its code alone.
      getInvitationCodeConfigs: (_, { invitationCodes }, { bank }) =>
        JOINABLE.filter(({ challenge }) => invitationCodes.includes(challenge.code)).map((campaign) => ({
          invitationCode: campaign.challenge.code,
          ...quotaOf(bank, campaign),
        })),
      campaignSteps(_, { invitationCode, locale }, context) {
        const { bank } = context;
        const participation = participationsOf(bank, currentCustomer(context).id).find(
          ({ code }) => code === invitationCode,
        );
        const campaign = campaignOf(invitationCode);
        const task = campaign && taskOf(campaign);
        // Nothing is told to someone who hasn't joined, or when the campaign has no task to
        // describe.
        if (!participation || !task) return [];
        const language = languageOf(locale);
        const { goal, prize } = campaign.challenge;
        const hasEnded = bank.clock.now().toISOString() >= periodOf(bank, campaign, participation.joinedAt).until;
        const isPaid = participation.rewardedAt !== undefined;
        const steps = progressIn(bank, participation, campaign).map((progress) => {
          const stage = 'stages' in goal ? goal.stages.find(({ code }) => code === progress.code) : undefined;
          // Once the prize is paid each step shows as done, even if its progress no longer says
          // so.
          const isDone = isPaid || progress.achievedOn !== undefined;
          const title = (stage?.telling.title ?? task.target)[language];
          return { title, description: describeProgress(progress)[language], isDone, isOver: hasEnded && !isDone };
        });
        // One step that ran out of time loses the prize, since all stages are needed. For a
        // campaign that ended unachieved, the step and the reward after it are both over and
        // neither is done.
        const isLost = steps.some(({ isOver }) => isOver);
        return [...steps, { title: task.reward[language], amount: prize, isDone: isPaid, isOver: isLost }];
      },
      progressContent(_, { codes, locale }, { origin }) {
        const language = languageOf(locale);
        return JOINABLE.flatMap(({ picture, challenge }) => {
          // Stages are filled from the whole challenge too, so `{prize}` would mean its prize and
          // not a share of it.
          const write = (wording: Wording) => fillPrize(wording, challenge)[language];
          const entry = ({ code, telling }: { code: string; telling: Telling }, paths: object) => ({
            invitationCode: code,
            displayType: DISPLAY_TYPES[telling.displayType],
            thumbnail: { url: `${origin}/pictures/${picture}.png?w=168` },
            title: write(telling.title),
            subtitle: write(telling.subtitle),
            subtitleCompleted: write(telling.completed),
            subtitleFailed: write(telling.failed),
            ...paths,
          });
          const stages: readonly Stage[] = 'stages' in challenge.goal ? challenge.goal.stages : [];
          // A staged challenge is written under its summary code, so asking for STOPS_summary
          // gives the count of stops, and STOPS itself gives no entry. Its stages follow as
          // entries of their own, and the filter at the end keeps only the codes asked for.
          const main =
            stages.length > 0
              ? entry({ ...challenge, code: summaryCodeOf(challenge.code) }, SUMMARY_PATHS)
              : entry(challenge, PATHS[challenge.telling.displayType]);
          return [main, ...stages.map((stage) => entry(stage, PATHS[stage.telling.displayType]))];
        }).filter(({ invitationCode }) => codes.includes(invitationCode));
      },
    },
    Mutation: {
      registerInvitationCodes(_, { input: { requestId, codes } }, context) {
        const { bank } = context;
        const customer = currentCustomer(context);
        const intent = { customerId: customer.id, operation: 'registerInvitationCodes', requestId };
        // A repeated request id gets the first answer without joining again. The eligible
        // campaigns are read outside of it, so a repeat still shows the present state.
        const answer = executeOnce(bank, intent, () => {
          join(bank, customer, codes);
          return { codes };
        });
        return { ...answer, eligibleCampaigns: eligibleCampaignsOf(bank, customer) };
      },
    },
  },
};
