/*
 * Presents the home premium by passing the amount and the loading flag unchanged to the shared
 * quote section, with the home icon and wording added.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { InsuranceQuoteInfoSection } from '../../common/productPage/InsuranceQuoteInfoSection';
import '../texts';

export function HomeQuoteInfoSection(props: { quoteAmount?: number | null; loading: boolean }) {
  const t = useTranslation();
  return (
    <InsuranceQuoteInfoSection
      {...props}
      iconName="Homecontent"
      quote={t('insurance.home.quote.description')}
      paymentFrequency={t('insurance.home.quote.perYear')}
    />
  );
}
