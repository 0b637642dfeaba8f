import type { Feature } from '#/core/features/feature';
import type { StackParams } from '#/core/navigation/routes';

type BackIcon = 'close' | 'chevronBack';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    PICSStack: StackParams<'PICSHome' | 'PICSSection'>;
    PICSHome: { backIcon?: BackIcon; showMoreMenu?: boolean } | undefined;
    PICSSection: { sectionId: string };
    PrivacyPolicyStack: StackParams<'PrivacyPolicyHome' | 'PrivacyPolicySection'>;
    PrivacyPolicyHome: { backIcon?: BackIcon } | undefined;
    PrivacyPolicySection: { sectionId: string };
    TermsAndConditionsStack: StackParams<'TermsAndConditionsHome' | 'TermsAndConditionsSection'>;
    TermsAndConditionsHome: { backIcon?: BackIcon; backAction?: () => void } | undefined;
    TermsAndConditionsSection: { sectionId: string; backIcon?: BackIcon };
  }
}

const load = () => import('./legalScreens');

export const legalFeature: Feature = {
  name: 'legal',
  routes: {
    PICSStack: { load: async () => (await load()).PICSStack, stacks: 'all' },
    PICSHome: { load: async () => (await load()).PICSHomeScreen, stacks: ['PICSStack'] },
    PICSSection: { load: async () => (await load()).PICSSectionScreen, stacks: ['PICSStack'] },
    PrivacyPolicyStack: { load: async () => (await load()).PrivacyPolicyStack, stacks: 'all' },
    PrivacyPolicyHome: { load: async () => (await load()).PrivacyPolicyHomeScreen, stacks: ['PrivacyPolicyStack'] },
    PrivacyPolicySection: {
      load: async () => (await load()).PrivacyPolicySectionScreen,
      stacks: ['PrivacyPolicyStack'],
    },
    TermsAndConditionsStack: { load: async () => (await load()).TermsAndConditionsStack, stacks: 'all' },
    TermsAndConditionsHome: {
      load: async () => (await load()).TermsAndConditionsHomeScreen,
      stacks: ['TermsAndConditionsStack'],
    },
    TermsAndConditionsSection: {
      load: async () => (await load()).TermsAndConditionsSectionScreen,
      stacks: ['TermsAndConditionsStack'],
    },
  },
};
