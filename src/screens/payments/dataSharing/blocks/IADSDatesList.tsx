import '../texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { RENEWAL_DAY_TO_EXPIRY } from '../constants';
import { IADSTitleDetailsCell } from './IADSTitleDetailsCell';

export type IADSDatesListProps = { expiryDate?: string; isRenewal?: boolean; isConsumerMode?: boolean };

export function IADSDatesList({ expiryDate, isRenewal, isConsumerMode }: IADSDatesListProps) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  return (
    <>
      {expiryDate ? (
        <IADSTitleDetailsCell
          title={t(
            isRenewal
              ? 'common.iads.authorizeScreen.permission.new.date.end'
              : 'common.iads.authorizeScreen.permission.date.end',
          )}
          details={dates.getLocalisedFormat('dayMonthYear', expiryDate)}
        />
      ) : null}
      {isConsumerMode && (
        <IADSTitleDetailsCell
          title={t(
            isRenewal
              ? 'common.iads.authorizeScreen.permission.new.date.renewal'
              : 'common.iads.authorizeScreen.permission.date.renewal',
          )}
          details={t('common.iads.authorizeScreen.permission.date.renewal.value', {
            days: String(RENEWAL_DAY_TO_EXPIRY),
          })}
        />
      )}
    </>
  );
}
