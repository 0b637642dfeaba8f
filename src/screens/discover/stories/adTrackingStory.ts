import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';

/** The story is offered until it has been read, once in an installation. */
export const rememberAdTrackingStory = () => setItem(AsyncStorageKeys.HAS_VIEWED_ADTRACKING_STORY, true);
