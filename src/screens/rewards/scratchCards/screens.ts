/*
 * Gathers the scratch-card screens under their route names for the lazy import in the routes.
 */
import { DiscoverScratchCardsScreen } from './page/DiscoverScratchCardsScreen';
import { ScratchCardsRedeemScreen, ScratchCardsRedeemScreenV2 } from './redeem/ScratchCardsRedeemScreen';

export const screens = { DiscoverScratchCardsScreen, ScratchCardsRedeemScreen, ScratchCardsRedeemScreenV2 };
