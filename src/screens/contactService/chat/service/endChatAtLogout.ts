/*
 * Ends the chat at logout in three steps: the connection, the listener for finished uploads, and
 * last the temporary files, whose removal is the only step waited for.
 */
import type { AppThunk } from '#/core/state/types';
import { files } from '#/platform/files/files';
import { getTempFileTransferDirectoryPath } from '../files/tempDirectory';
import { unscribeFileUploadCompletedEvent } from '../v2/actions/sending';
import { TwilioChatService } from './TwilioChatService';

export const endChatAtLogout: AppThunk<Promise<void>> = async (dispatch) => {
  TwilioChatService.shutdownInstance();
  dispatch(unscribeFileUploadCompletedEvent());
  await files.remove(getTempFileTransferDirectoryPath());
};
