import type { CasaNewFundCampaignRewardType } from '#/core/graphql/schema.generated';
import type { StackParams } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';
import type { CasaNewFundEnrolmentFragment } from '#/domain/deposits/newFunds/enrolments.generated';
import type { Campaign } from '#/domain/deposits/newFunds/useCasaNewFundCampaign';
import type { Registration } from './registration/enrolInCampaign';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    CasaNewFundStack: StackParams<'CasaNewFundDetail' | 'CasaNewFundDirect' | 'CasaNewFundEnrolment'>;
    CasaNewFundDetail: { initDenomination?: string } | undefined;
    CasaNewFundDirect: { initDenomination?: string } | undefined;
    CasaNewFundRegistration: { campaign: Campaign; rewardType: CasaNewFundCampaignRewardType };
    CasaNewFundRegistrationLoading: Registration;
    CasaNewFundSuccess: { enrolment: CasaNewFundEnrolmentFragment };
    CasaNewFundEnrolment: { targetId: string };
    CasaNewFundSummary: { id: string };
  }
}

const stacks = ['CasaNewFundStack'] as const;

export const rampletRoutes = routesOf(async () => (await import('./screens')).screens, {
  CasaNewFundStack: {},
  CasaNewFundDetail: { stacks },
  CasaNewFundDirect: { stacks },
  CasaNewFundRegistration: { stacks },
  CasaNewFundRegistrationLoading: { stacks, options: { animation: 'fade' } },
  CasaNewFundSuccess: { stacks, options: { animation: 'fade' } },
  CasaNewFundEnrolment: { stacks },
  CasaNewFundSummary: { stacks },
});
