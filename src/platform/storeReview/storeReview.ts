import { hasAction, requestReview } from 'expo-store-review';

/** The store's own rating dialog, or else the app's page there. A browser has neither. */
export const storeReview = { isAvailable: hasAction, open: requestReview };
