import type { RouteName } from '#/core/navigation/routes';
import type { CardNotice } from './CardNotice';
import { NoticeTray } from './NoticeTray';

/** The most pressing notice, on top of the others. What stands below waits until they are known. */
export function Notices({ notices, sourceScreen }: { notices: readonly CardNotice[]; sourceScreen: RouteName }) {
  const [first] = notices;
  return first && <NoticeTray notice={first} sourceScreen={sourceScreen} count={notices.length} />;
}
