/*
 * Keeps the chosen status group in local state and uses it twice: as the selected option of the
 * toggle and as the group the list fetches. The toggle is handed to the list as its header, so it
 * scrolls with the offerings.
 */
import '../texts';
import { useState } from 'react';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { TapToggle } from '#/components/toggle/TapToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import type { IpoStatusGroup } from '../ipoStatuses';
import { buildTapToggleOptions } from './buildTapToggleOptions';
import { IpoList } from './IpoList';

export function InvestmentsIpoHubScreen() {
  const t = useTranslation();
  const [group, setGroup] = useState<IpoStatusGroup>('available');

  const selector = (
    <TapToggle
      options={buildTapToggleOptions<IpoStatusGroup>([
        { key: 'available', label: t('investments.ipo.group.available') },
        { key: 'applied', label: t('investments.ipo.group.applied') },
        { key: 'completed', label: t('investments.ipo.group.completed') },
      ])}
      selectedKey={group}
      onPressTap={setGroup}
      testID="IpoGroup"
    />
  );

  // The key ties a list to its group, so a change of group mounts a fresh list that starts at the
  // top.
  return (
    <GroundPage title={t('investments.ipo.hub.title')}>
      <IpoList key={group} statusGroup={group} header={selector} onSeeAvailable={() => setGroup('available')} />
    </GroundPage>
  );
}
