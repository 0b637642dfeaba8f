import type { RouteName } from '#/core/navigation/routes';
import type { CustomerLoaderProps } from '../staging/CustomerLoader';
import { CustomerLoader } from '../staging/CustomerLoader';
import {
  useClearCustomerErrorMessage,
  useClearCustomerStagingState,
  useSetInitialRouteStagingProfile,
} from '../staging/stagedEditHooks';

type Props<Customer> = CustomerLoaderProps<Customer> & { entryRoute: RouteName | undefined };

/** Starts a fresh edit, and shows its form once the customer's record is there. */
export function ContactEditLoader<Customer>({ entryRoute, query, children }: Props<Customer>) {
  useClearCustomerStagingState();
  useClearCustomerErrorMessage();
  useSetInitialRouteStagingProfile(entryRoute);

  return <CustomerLoader query={query}>{children}</CustomerLoader>;
}
