/*
 * Declares the parameters of the three scratch-card screens and registers their routes.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { ScratchCardTheme } from './cards/ScratchCardTheme';

/**
 * Both redeem screens take the same parameters, and each of them may be left out.
 */
type RedeemParams = { campaignId?: string; themeType?: ScratchCardTheme };

declare module '#/core/navigation/routes' {
  interface RouteParams {
    /** Shows the campaign whose cards have to be scratched first, unless one is named. */
    DiscoverScratchCardsScreen: { campaignId?: string } | undefined;
    ScratchCardsRedeemScreen: RedeemParams;
    ScratchCardsRedeemScreenV2: RedeemParams;
  }
}

/**
 * The screens are imported on demand, so this module stays light. The names here must match the
 * keys of the screens object.
 */
export const scratchCardRoutes: Feature['routes'] = routesOf(async () => (await import('./screens')).screens, {
  DiscoverScratchCardsScreen: {},
  ScratchCardsRedeemScreen: {},
  ScratchCardsRedeemScreenV2: {},
});
