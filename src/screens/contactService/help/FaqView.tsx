import './texts';
import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { openUrlIfPossible } from '#/core/device/urls';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { ListItem } from '#/designKit/listItem/ListItem';
import { SectionHeaderComponent } from '#/designKit/sectionHeader/SectionHeader';

const TOPICS = [
  ['faqs.topic.about', 'moreInfo', FaqMainTags.ABOUT, FaqMainTags.OTHER],
  ['faqs.topic.accounts', 'timeDeposit', FaqMainTags.ACCOUNTS, FaqMainTags.FX],
  ['faqs.topic.payments', 'balanceTransfer', FaqMainTags.PAYMENTS, FaqMainTags.ACCOUNTS],
  ['faqs.topic.cards', 'creditCard', FaqMainTags.CARDS, FaqMainTags.SECURITY],
  ['faqs.topic.lending', 'credit', FaqMainTags.LENDING, FaqMainTags.LENDING_PERSONAL_LOAN],
  ['faqs.topic.investment', 'investments', FaqMainTags.INVESTMENT, FaqMainTags.INSURANCE],
  ['faqs.topic.rewards', 'gift', FaqMainTags.REWARDS, FaqMainTags.KIV_PLUS],
  ['faqs.topic.security', 'security', FaqMainTags.SECURITY, FaqMainTags.PRIVACY],
] as const;

export function FaqView({ shouldHideHotline = false }: { shouldHideHotline?: boolean }) {
  const t = useTranslation();
  const hotline = useOptionalText()('faqs.hotline.number');

  return (
    <ScrollView>
      {TOPICS.map(([title, icon, primary, related], index) => (
        <Fragment key={title}>
          {index > 0 && <Divider mx="L" />}
          <ListItem
            title={t(title)}
            leftIcon={icon}
            rightIcon="chevronForward"
            onPress={() =>
              NavigationService.navigateWithParams(Routes.FaqFiltered, {
                primaryTags: [primary],
                relatedTags: [related],
              })
            }
          />
        </Fragment>
      ))}
      {!shouldHideHotline && hotline ? (
        <>
          <SectionHeaderComponent title={t('faqs.hotline.heading')} />
          <ListItem
            title={hotline}
            description={t('faqs.hotline.description')}
            leftIcon="phone"
            onPress={() => openUrlIfPossible(`tel:${hotline.replace(/[^+\d]/g, '')}`)}
          />
        </>
      ) : null}
    </ScrollView>
  );
}
