import type { ReactNode } from 'react';
import { useTypedSelector } from '#/core/state/hooks';
import '#/store/customer/customerSlice';

/** KivPicks are not offered to holders of a mainland identity card. */
export const HideForChinaID = ({ children }: { children: ReactNode }) =>
  useTypedSelector(({ customer }) => customer.isCnidHolder) ? null : children;
