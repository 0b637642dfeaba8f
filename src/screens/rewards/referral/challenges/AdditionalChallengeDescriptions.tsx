/*
 * Shows the bonus challenges of a referral with the steps that the content service has for them.
 * The challenges are mapped to slugs, the slugs are fetched in one query, and the answers are
 * matched back to their challenges; one without an entry is left out. Each remaining one is drawn
 * as a box whose title and reward come from the app's own texts and data and whose steps come from
 * the service.
 */
import { amountWithCurrency } from '#/components/numbers/money';
import { APP_ENV, config } from '#/core/config/config';
import { Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useLocale } from '#/core/texts/useLocale';
import { Gradients } from '#/designKit/colors/Gradients';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { isKivIcon } from '#/designKit/icon/KivIconName';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { Spacings } from '#/designKit/theme/Spacings';
import { MGMSection } from '../page/MGMSection';
import { type TimelineFieldsFragment, useGetMgmAdditionChallengeDescriptionsQuery } from '../page/mgmPage.generated';
import { ChallengeDescriptionBox } from './ChallengeDescriptionBox';
import { MGMSteps } from './MGMSteps';
import { getSlugs, type MgmChallenge, mapAdditionBonusTypeToSlug } from './slugs';
import './texts';

/** The currency of cash rewards. */
const DEFAULT_DENOMINATION = 'HKD';

/** For texts of a challenge that must be there, and for those that may be left out. */
const REQUIRED = {
  fallback: '',
  logNamespace: 'MGM additional challenges',
  squad: Squad.MARKETING_TECH,
  journey: Journey.MGM,
} as const;
const OPTIONAL = { fallback: '', skipLog: true } as const;

export function useMgmAdditionalChallengeDescriptions(slugs: readonly string[]) {
  // With no slugs there is nothing to ask for, so the query is skipped and descriptions stays
  // undefined. The array is copied because slugs is read-only.
  const { data, loading, error, refetch } = useGetMgmAdditionChallengeDescriptionsQuery({
    variables: {
      slugs: [...slugs],
      locale: useLocale(),
      preview: config.contentful.enablePreview,
      env: APP_ENV,
    },
    skip: slugs.length === 0,
  });
  return {
    descriptions: data?.contentfulListTimelineCollection?.items,
    isLoading: loading,
    hasError: Boolean(error),
    refetch,
  };
}

type Props = { title: string; challenges: readonly MgmChallenge[]; isReferee?: boolean };

/** The bonus challenges whose steps the content service describes. */
export function AdditionalChallengeDescriptions({ title, challenges, isReferee = false }: Props) {
  const slugs = getSlugs(challenges, isReferee);
  const { descriptions = [], isLoading, hasError, refetch } = useMgmAdditionalChallengeDescriptions(slugs);
  // Nothing is drawn while loading, not even the title, since it isn't known yet whether there
  // will be a section at all.
  if (isLoading) return null;

  // Entries can be null and are dropped here. Were two to share a slug, the later one would win.
  const bySlug = new Map(descriptions.flatMap((entry) => (entry ? [[entry.slug, entry]] : [])));
  // Going through the challenges rather than the entries keeps the order of the challenges. The
  // slug must be made with the same isReferee as those asked for above, or the lookup finds
  // nothing.
  const items = challenges.flatMap((challenge) => {
    const bonusType = challenge.criteria.additionalBonusType;
    const contents = bonusType ? bySlug.get(mapAdditionBonusTypeToSlug(bonusType, isReferee)) : undefined;
    return contents ? { challenge, contents, isReferee } : [];
  });
  // An error alone doesn't bring up the retry block: if the query failed but still gave usable
  // entries, those are shown. No error and no items means there is nothing to tell, and the whole
  // section disappears.
  const isMissing = hasError && items.length === 0;
  if (!isMissing && items.length === 0) return null;
  return (
    <MGMSection title={title}>
      {isMissing && <ErrorBlock imageSize="MODULE" onRetryPress={() => void refetch()} />}
      <NonScrollableList
        data={items}
        gap={Spacings.M}
        keyExtractor={({ item }) => item.challenge.criteria.additionalBonusType ?? ''}
        renderItem={({ item }) => <ChallengeDescription {...item} />}
      />
    </MGMSection>
  );
}

type DescriptionProps = { challenge: MgmChallenge; contents: TimelineFieldsFragment; isReferee: boolean };

export function ChallengeDescription({ challenge, contents, isReferee }: DescriptionProps) {
  const t = useDynamicTranslation();
  // For NEW_FUND the title's key is discover.mgm.challenge.NEW_FUND.title. The key is known only
  // at run time, hence the dynamic translation with its fallbacks.
  const key = `discover.mgm.challenge.${challenge.criteria.additionalBonusType}`;
  // Both sides of a referral have a reward for the same challenge, and the reader is shown their
  // own.
  const { rewardAmount } = isReferee ? challenge.refereeReward : challenge.referrerReward;
  const amount = amountWithCurrency(rewardAmount, DEFAULT_DENOMINATION, 0);

  // A step needs a title and must name the current environment in envs; one without that list is
  // dropped too. An unknown icon name leaves the step without an icon but keeps the step.
  const items = (contents.itemsCollection?.items ?? []).flatMap((item) =>
    item?.title && item.envs?.includes(APP_ENV)
      ? {
          title: item.title,
          content: item.content ?? undefined,
          type: item.type,
          icon: isKivIcon(item.iconName) ? { name: item.iconName, gradient: Gradients.Main.S5PurpleBlue } : undefined,
        }
      : [],
  );
  return (
    <ChallengeDescriptionBox
      gradient="S5PurpleBlue"
      title={t(`${key}.title`, REQUIRED, { amount })}
      titleGradient="T3PurpleBlue"
    >
      <MGMSteps
        title={t(`${key}.steps`, OPTIONAL)}
        items={items}
        stringsToInterpolate={{ amount }}
        isReferee={isReferee}
      />
    </ChallengeDescriptionBox>
  );
}
