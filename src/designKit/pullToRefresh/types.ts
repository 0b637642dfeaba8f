import type { ReactElement } from 'react';
import type { ScrollViewProps } from 'react-native';

export const PULL_TO_REFRESH_LOADING_WHEEL_SIZE = 24;
export const WHEEL_BAND_HEIGHT = 60;

export type RefreshableProps = {
  /** One scroll view or list. */
  children: ReactElement<Pick<ScrollViewProps, 'refreshControl'>>;
  refetchQueries: () => Promise<unknown>;
  isRefetching: boolean;
  backgroundColor?: string;
  loadingWheelPaddingTop?: number;
  /** For screens that draw a wheel of their own. */
  disableLoadingWheelIos?: boolean;
};
