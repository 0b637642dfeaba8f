import { showSnackbar } from '#/core/state/appActions';
import type { AppThunk } from '#/core/state/types';
import { translationOf } from '../service/chatMessages';
import '../service/texts';

export const reportRefusedFile = (): AppThunk => (dispatch, getState) =>
  dispatch(showSnackbar({ message: translationOf(getState())('contactService.chat.fileRefused'), isAboveCta: true }));
