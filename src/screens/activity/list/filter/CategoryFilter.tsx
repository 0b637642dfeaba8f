import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { getCategoryLabel } from '#/domain/activities/records/activityCategories';
import { ActivityIcon } from '#/domain/activities/rows/ActivityIcon';
import { ChoicesFilter } from './ChoicesFilter';

type Props = {
  offered: readonly string[];
  categories: readonly string[] | null | undefined;
  onChange: (categories: string[]) => void;
};

export function CategoryFilter({ offered, categories, onChange }: Props) {
  const t = useTranslation();
  const options = offered.map((id) => ({
    key: id,
    value: id,
    label: getCategoryLabel(t, id),
    iconComponent: <ActivityIcon categoryId={id} size="XSM" />,
  }));
  return (
    <ChoicesFilter
      title={t('transactions.filter.categories.label')}
      options={options}
      chosen={categories}
      onChange={onChange}
      enableSearch
    />
  );
}
