import { DrawerOptionsInput } from '#/components/drawerOptionsInput/DrawerOptionsInput';
import { safeGetObjectKeys } from '#/components/strings/safeGetObjectKeys';

type Props<Source extends object> = {
  title: string;
  /** What to choose from, by name. */
  source: Source;
  onPick: (name: keyof Source & string) => void;
};

/** The field keeps its title, since what was picked shows below it. */
export function KeyPicker<Source extends object>({ title, source, onPick }: Props<Source>) {
  return (
    <DrawerOptionsInput
      title={title}
      placeholder={title}
      options={safeGetObjectKeys(source).map((key) => ({ key, title: key }))}
      onChange={({ key }) => onPick(key)}
    />
  );
}
