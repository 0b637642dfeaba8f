import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from './types';

export const useTypedDispatch = useDispatch.withTypes<AppDispatch>();
export const useTypedSelector = useSelector.withTypes<RootState>();
