/*
 * Lists the fixed FAQ topics and, below them, the hotline if there is one to dial. Pressing a
 * topic hands its tags and translated title to the owner, which decides where to go.
 */
import './texts';
import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { FaqMainTags, type FaqTopics } from '#/components/moreMenu/FaqMainTags';
import { useHotline } from '#/core/device/useHotline';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { ListItem } from '#/designKit/listItem/ListItem';
import { SectionHeaderComponent } from '#/designKit/sectionHeader/SectionHeader';

/**
 * Each row holds the title key, the icon, the primary tag and the related tag, in screen order.
 * The title key doubles as the React key, so it must stay unique. Pressing the cards row, for
 * example, reports CARDS as the primary and SECURITY as the related tag. The const assertion keeps
 * the literal types, so a mistyped key or icon can be caught at compile time.
 */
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

type Props = { shouldHideHotline?: boolean; onTopicPress: (topic: FaqTopics & { title: string }) => void };

export function FaqView({ shouldHideHotline = false, onTopicPress }: Props) {
  const t = useTranslation();
  const hotline = useHotline();

  // Dividers stand between topics: index 0 gets none, so the eight topics have seven. The hotline
  // section needs both permission from the owner and a hotline from the hook, and without either
  // it leaves no heading behind.
  return (
    <ScrollView>
      {TOPICS.map(([title, icon, primary, related], index) => (
        <Fragment key={title}>
          {index > 0 && <Divider mx="L" />}
          <ListItem
            title={t(title)}
            leftIcon={icon}
            rightIcon="chevronForward"
            onPress={() => onTopicPress({ title: t(title), primaryTags: [primary], relatedTags: [related] })}
          />
        </Fragment>
      ))}
      {!shouldHideHotline && hotline ? (
        <>
          <SectionHeaderComponent title={t('faqs.hotline.heading')} />
          <ListItem
            title={hotline.number}
            description={t('faqs.hotline.description')}
            leftIcon="phone"
            onPress={hotline.dial}
          />
        </>
      ) : null}
    </ScrollView>
  );
}
