import type { Feature } from '#/core/features/feature';
import type { LinkedAccountType } from '#/core/graphql/schema.generated';
import { routesOf } from '#/core/navigation/routesOf';
import type { ActivationSource } from '#/domain/cards/activation/ActivationSource';
import type { CardDeliveryStatus } from '#/domain/cards/delivery/deliveryEstimate';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    CardHub: undefined;
    CardSettings: Record<never, never> | undefined;
    CardUnlock: { cardId: string };
    CardDeliveryStatus: {
      cardId: string;
      deliveryStatus: CardDeliveryStatus;
      activateCard?: (cardId: string) => void;
      /** ISO instants. Absent until the card is posted. */
      estimatedDeliveryTime?: { from: string; to: string };
    };
    GooglePay: { cardId: string };
    CardActivation: { cardId: string; sourceScreen: ActivationSource };
    CardActivationSuccess: { sourceScreen: ActivationSource };
    AutoCardActivation: { cardId: string };
    ChangeCardPin: { cardId: string };
    AuthFallbackIntro: undefined;
    AuthFallbackHowItWorks: undefined;
    AuthFallbackSetting: undefined;
    AuthFallbackDocument: { hasProgressButton: boolean; onPress?: () => Promise<void> };
    SwitchSpendingAccountScreen: { currentLinkedAccountType: LinkedAccountType };
  }
}

export const cardRoutes: Feature['routes'] = {
  CardHub: {
    load: async () => (await import('./hub/CardHubScreen')).CardHubScreen,
    prefetch: async () => (await import('./hub/prefetchCardHub')).prefetchCardHub(),
  },
  CardDeliveryStatus: {
    load: async () => (await import('./delivery/CardDeliveryStatusScreen')).CardDeliveryStatusScreen,
  },
  GooglePay: { load: async () => (await import('./phoneWallet/GooglePayScreen')).GooglePayScreen },
  SwitchSpendingAccountScreen: {
    load: async () => (await import('./spendingAccount/SwitchSpendingAccountScreen')).SwitchSpendingAccountScreen,
  },
  ...routesOf(async () => (await import('./settings/screens')).screens, { CardSettings: {}, CardUnlock: {} }),
  ...routesOf(async () => (await import('./activation/screens')).screens, {
    CardActivation: {},
    CardActivationSuccess: {},
    AutoCardActivation: {},
    ChangeCardPin: {},
  }),
  ...routesOf(async () => (await import('./fallback/screens')).screens, {
    AuthFallbackIntro: {},
    AuthFallbackHowItWorks: {},
    AuthFallbackSetting: {},
    AuthFallbackDocument: {},
  }),
};
