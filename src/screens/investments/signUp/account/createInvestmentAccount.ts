import '#/domain/orders/texts';
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { InvestmentAccountStatus } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { removeItem } from '#/core/storage/storage';
import { done, type Submission } from '#/core/submission/Submission';
import { GetCustomerInvestmentAccountDocument } from '#/domain/investments/investmentAccount.generated';
import { setAcknowledgedRejection, setIsContinueOnboardingForm } from '#/domain/investments/signupState';
import { PROFILE_FIELDS } from '../../profile/questions/PROFILE_FIELDS';
import { getInvestmentPermissions } from '../../state/accountState';
import { setAccountId, setAccountStatus, setUsTrading } from '../../state/investmentsSlice';
import type { DevicePosition } from '../flow/getDevicePosition';
import {
  CreateInvestmentAccountV3Document,
  type CreateInvestmentAccountV3Mutation,
} from './createInvestmentAccount.generated';

type AccountApplication = {
  checkboxW8Ben: boolean;
  checkboxTnC: boolean;
  checkboxUtiliseDepositInfo: boolean;
  onboardingFormId: string;
  reviewedVersion: string;
  /** An image in Base64. */
  esignature: string;
  position?: DevicePosition;
};

type OpenedAccount = Pick<
  CreateInvestmentAccountV3Mutation['createInvestmentAccountV3'],
  'id' | 'status' | 'usTrading'
>;

/** One form becomes one account: the bank answers a repeated form with the account that it has opened. */
export const createInvestmentAccount: Submission<AccountApplication, OpenedAccount> = {
  name: 'CreateInvestmentAccountV3',
  title: 'order.investmentAccount',
  // The same form, signed again, is still the same application.
  tellsApart: {
    onboardingFormId: true,
    reviewedVersion: false,
    checkboxW8Ben: false,
    checkboxTnC: false,
    checkboxUtiliseDepositInfo: false,
    esignature: false,
    position: false,
  },

  async send(application) {
    const { data } = await apolloClient.mutate({
      mutation: CreateInvestmentAccountV3Document,
      variables: {
        input: {
          acknowledgementOfRiskApplicableToOurServicesAndProducts: application.checkboxTnC,
          acknowledgementOfAccountOpeningForm: true,
          acknowledgementOfCustomerAndDisclaimlerAgreement: application.checkboxW8Ben,
          acknowledgementOfUtiliseDepositInfo: application.checkboxUtiliseDepositInfo,
          esignature: application.esignature,
          onboardingFormId: application.onboardingFormId,
          reviewedVersion: application.reviewedVersion,
          isGpsMocked: application.position?.mocked,
        },
      },
    });
    return data?.createInvestmentAccountV3.id ? done(data.createInvestmentAccountV3) : undefined;
  },

  hasNoRequestId: true,
  async find() {
    const { data } = await apolloClient.query({
      query: GetCustomerInvestmentAccountDocument,
      fetchPolicy: 'no-cache',
    });
    const account = data?.customer.investmentAccount;
    // One that was turned down or closed belongs to an earlier application.
    return account &&
      (account.status === InvestmentAccountStatus.Active || account.status === InvestmentAccountStatus.Pending)
      ? done(account)
      : undefined;
  },
};

export const investmentAccountCreated =
  ({ id, status, usTrading }: OpenedAccount): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The application has given the answers anew.
    invalidateCacheAndRefetchQueries(['investmentAccount', 'investmentPermissionBlocks', ...PROFILE_FIELDS]);
    dispatch(setAccountId(id));
    dispatch(setAccountStatus(status));
    dispatch(setUsTrading(usTrading));
    dispatch(setIsContinueOnboardingForm(false));
    dispatch(setAcknowledgedRejection(false));
    await removeItem(AsyncStorageKeys.INVESTMENTS_CONTINUE_ONBOARDING_FORM);
    await removeItem(AsyncStorageKeys.INVESTMENTS_ACKNOWLEDGED_ONBOARDING_REJECTION);
    await dispatch(getInvestmentPermissions());
  };
