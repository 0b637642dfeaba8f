/*
 * Draws the icon of a category inside a small circle. The circle's size is exported because
 * ActivityListItemView builds its row height from it.
 */
import { CircleView } from '#/components/gradientShapes/CircleView';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { getCategoryIconName } from '#/screens/activity/records/activityCategories';

export const SMALL_ICON_SIZE = 40;

export function ActivityIcon({ categoryId }: { categoryId: string }) {
  return (
    <CircleView size={SMALL_ICON_SIZE} backgroundColor={Colors.Supporting.selection}>
      <Icon name={getCategoryIconName(categoryId)} size={20} color={Colors.Primary.brand} />
    </CircleView>
  );
}
