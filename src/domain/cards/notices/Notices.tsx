import type { RouteName } from '#/core/navigation/routes';
import { LoadingNoticeTray, NoticeTray } from './NoticeTray';
import { useNoticeTray } from './useNoticeTray';

/** The most pressing notice, on top of the others. */
export function Notices({ sourceScreen }: { sourceScreen: RouteName }) {
  const { noticeTrayList, isLoading } = useNoticeTray();
  const [first] = noticeTrayList;
  if (isLoading) return <LoadingNoticeTray />;
  return first && <NoticeTray notice={first} sourceScreen={sourceScreen} count={noticeTrayList.length} />;
}
