/*
 * Lays out the payroll hub around one salary figure from usePayroll. Until that figure is there,
 * the whole page is replaced by a loading wheel or an error with a retry. Afterwards the salary
 * card, the action buttons, the missions and the rows of further offers are drawn together, and
 * the buttons and rows look after their own texts and presses.
 */
import { ListingCard } from '#/components/listingCard/ListingCard';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Icon } from '#/designKit/icon/Icon';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useShownAmount } from '#/domain/accounts/data/useShownAmount';
import { BrandCard } from '../detail/BrandCard';
import { ScrollPage } from '../detail/ScrollPage';
import { MissionBonusCard } from '../missions/MissionBonusCard';
import { PayrollActionButtons } from './PayrollActionButtons';
import { ActionModuleKey } from './payrollActions';
import {
  PayrollMoreActionHighlight,
  PayrollMoreActionRamplet,
  PayrollMoreActionTimeDeposit,
} from './payrollMoreActions';
import { usePayroll } from './usePayroll';
import './texts';
import { Text } from '#/designKit/text/Text';

export function PayrollHubScreen() {
  const t = useTranslation();
  const show = useShownAmount();
  const { data: payroll, hasError, refetch } = usePayroll();
  // Data is tested before the error, so a failed read does not blank a page that still has its
  // figure. The value is an object, so a salary of 0 also passes this test.
  if (!payroll)
    return hasError ? <FullscreenError withNavbar refetch={refetch} /> : <FullscreenLoadingWheel withNavbar />;

  // The heading follows isPrevMonth: with 0 this month and 30000 last month it says "Salary last
  // month" above 30000. The investment row passes no rate and no loading state, so its fixed
  // description shows at once.
  return (
    <ScrollPage title={t('accounts.payroll.title')}>
      <BrandCard>
        <Text type="Label1LightWhite">
          {t(payroll.isPrevMonth ? 'accounts.payroll.lastMonth' : 'accounts.payroll.thisMonth')}
        </Text>
        <Text type="H1BoldWhite" hasTabularFigures numberOfLines={1} adjustsFontSizeToFit>
          {show(payroll.totalSalary, CurrencyCode.HKD)}
        </Text>
      </BrandCard>
      <Card disableShadow py="M">
        <PayrollActionButtons />
      </Card>
      <MissionBonusCard />
      <ListingCard title={t('accounts.payroll.moreActions')}>
        <PayrollMoreActionRamplet />
        <PayrollMoreActionTimeDeposit />
        <PayrollMoreActionHighlight item={ActionModuleKey.Investment}>
          <Icon name="investments" size={20} />
        </PayrollMoreActionHighlight>
      </ListingCard>
      <Button
        type="tertiary"
        label={t('accounts.payroll.detail.title')}
        onPress={() => NavigationService.navigateWithParams(Routes.PayrollDetailScreen)}
      />
    </ScrollPage>
  );
}
