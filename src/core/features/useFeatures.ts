import { useSyncExternalStore } from 'react';
import { getFeatures, watchFeatures } from './registry';

export const useFeatures = () => useSyncExternalStore(watchFeatures, getFeatures);
