import '../investmentErrorTexts';
import './texts';
import { InvestmentAccountStatus } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { InvestmentsInsightBox } from '../common/InvestmentsInsightBox';

export function NoAccountNotice() {
  const t = useTranslation();
  const isPending = useTypedSelector(
    ({ investments }) => investments.accountStatus === InvestmentAccountStatus.Pending,
  );
  const key = isPending ? 'investments.product.accountPending' : 'investments.errors.ERR_IAMS_140';
  return <InvestmentsInsightBox isVisible title={t(`${key}.title`)} description={t(`${key}.description`)} />;
}
