import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    GroupedCampaignsScreen: { campaigns: readonly CampaignRecord[]; title: string };
    MGMCampaignsScreen: undefined;
    PostOnboardCampaignsScreen: { groupId: string };
    CampaignProgressScreen: undefined;
    JoinByCodeScreen: undefined;
    CampaignRegistrationSuccess: undefined;
    WelcomeBonus: undefined;
  }
}

export const campaignRoutes = {
  GroupedCampaignsScreen: {
    load: async () => (await import('./lists/GroupedCampaignsScreen')).GroupedCampaignsScreen,
  },
  MGMCampaignsScreen: { load: async () => (await import('./lists/MGMCampaignsScreen')).MGMCampaignsScreen },
  PostOnboardCampaignsScreen: {
    load: async () => (await import('./lists/PostOnboardCampaignsScreen')).PostOnboardCampaignsScreen,
  },
  CampaignProgressScreen: {
    load: async () => (await import('./progress/CampaignProgressScreen')).CampaignProgressScreen,
  },
  WelcomeBonus: { load: async () => (await import('./welcomeBonus/WelcomeBonusScreen')).WelcomeBonusScreen },
  ...routesOf(async () => (await import('./registration/screens')).screens, {
    JoinByCodeScreen: {},
    CampaignRegistrationSuccess: {},
  }),
} satisfies Feature['routes'];
