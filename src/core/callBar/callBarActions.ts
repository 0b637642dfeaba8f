import type { AppThunk } from '#/core/state/types';
import { setIsActive, setType } from './callBarSlice';

export const showCallBarWithType =
  (type: 'voice'): AppThunk =>
  (dispatch) => {
    dispatch(setIsActive(true));
    dispatch(setType(type));
  };

export const hideCallBar = (): AppThunk => (dispatch) => {
  dispatch(setIsActive(false));
  dispatch(setType(null));
};
