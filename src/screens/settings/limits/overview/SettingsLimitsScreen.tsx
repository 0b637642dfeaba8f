/*
 * Lists the customer's limits in sections, followed by links to related settings. The limits are
 * required: without them there is a loading wheel or an error with a retry. The transfer lock and
 * the same-name details are extras that get a brief wait, and the outcome of that wait fixes where
 * they appear. Limits come from one query and are handed down to the rows, which fetch nothing
 * here.
 */
import { View } from 'react-native';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { CardRow } from '#/components/groundPage/CardRow';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { useIsInTime } from '#/components/hooks/useBriefWait';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { TransactionLimitCategory } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { usePaymentFeatureLock } from '#/domain/payments/controls/usePaymentFeatureLock';
import { useMcvTransferRestrictionDetails } from '#/domain/payments/sameNameLimit/useMcvTransferRestrictionDetails';
import { LimitLockNote } from '../LimitLockNote';
import { TRANSFER_CATEGORIES } from '../limitCategories';
import { useCategoryLimits } from '../useCategoryLimits';
import { useCheckIsUpdatedTransactionLimit } from '../useCheckIsUpdatedTransactionLimit';
import { TransactionLimit } from './TransactionLimit';
import '../texts';

/**
 * The order is that of the screen, and each name ends the text key of its heading.
 */
const SECTIONS = [
  { name: 'transfers', categories: TRANSFER_CATEGORIES },
  { name: 'cash', categories: [TransactionLimitCategory.Atm, TransactionLimitCategory.AtmOverseas] },
  {
    name: 'purchases',
    categories: [
      TransactionLimitCategory.PosEcomDebit,
      TransactionLimitCategory.PosEcomDebitNonRecurringCardNotPresent,
    ],
  },
] as const;

export function SettingsLimitsScreen() {
  const t = useTranslation();
  const { data, isLoading, refetch } = useCategoryLimits();
  const lock = usePaymentFeatureLock();
  const mcv = useMcvTransferRestrictionDetails();
  // With the flag off, the same-name details are neither waited for nor shown.
  const mayHaveSameNameLimit = useIsCustomerFeatureFlagEnabled('mcv_same_name_transfer_limit');
  // What comes later takes a place below the rows, and moves none of them.
  const isInTime = useIsInTime(lock.isLoading || (mayHaveSameNameLimit && mcv.isLoading), data !== undefined);
  // Hooks must run in the same order on each render, so this one stays above the early returns.
  useCheckIsUpdatedTransactionLimit();

  // Once there is data, only the brief wait can keep the wheel up, so a refetch does not hide
  // limits already on screen. An undefined isInTime means the wait is not settled; true and false
  // both let the page appear.
  if (data ? isInTime === undefined : isLoading) return <FullscreenLoadingWheel withNavbar />;
  // Reached when loading has ended without data. An error that comes along with data does not
  // replace the page.
  if (!data) return <FullscreenError withNavbar refetch={refetch} />;
  // A lock that is loading or has failed counts as not locked, so the note appears only on a
  // definite answer. The order matters: the setting is read after both checks have passed.
  const isLocked = !lock.isLoading && !lock.error && !lock.paymentFeatureLock.isTransferLimitSettingEnable;
  const lockNote = isLocked && <LimitLockNote />;
  // Gives false or undefined when the row does not apply, which React renders as nothing. The
  // element is built once and placed above the controls row if it was in time, below it if not.
  const sameNameRow = mayHaveSameNameLimit && mcv.data?.isMcvCustomer && (
    <CardRow
      leftIcon="bankTransfer"
      rightIcon="chevronForward"
      title={t('settings.limits.sameName')}
      onPress={() => NavigationService.navigateWithParams(Routes.MCVSameNameTransferStack)}
    />
  );

  return (
    <GroundPage>
      <StepTemplate>
        <PageHeading title={t('settings.limits.title')} description={t('settings.limits.description')} />
        {isInTime && lockNote}
        {SECTIONS.map(({ name, categories }) => (
          <View key={name}>
            <Text type="Label1MediumGrey700" role="heading" mb="S">
              {t(`settings.limits.section.${name}`)}
            </Text>
            <Card disableShadow>
              <DividedRows>
                {categories.map((category) => {
                  const limit = data.limits[category];
                  // A category without a limit gets no row, but the heading of its section stays.
                  return limit && <TransactionLimit key={category} category={category} limit={limit} />;
                })}
              </DividedRows>
            </Card>
          </View>
        ))}
        <Card disableShadow>
          <DividedRows>
            {isInTime && sameNameRow}
            <CardRow
              leftIcon="lockOn"
              rightIcon="chevronForward"
              title={t('settings.limits.controls')}
              onPress={() => NavigationService.navigateWithParams(Routes.PaymentFeatureSetting)}
            />
            {!isInTime && sameNameRow}
          </DividedRows>
        </Card>
        {!isInTime && lockNote}
      </StepTemplate>
    </GroundPage>
  );
}
