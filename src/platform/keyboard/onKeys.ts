import type { KeyDownEvent } from 'react-native';

/** An `onKeyDown` that runs the action of a key, named as in "ArrowLeft", in place of what the key would do. */
export function onKeys(actions: Readonly<Record<string, () => void>>) {
  return (event: KeyDownEvent) => {
    const { key, ctrlKey, metaKey } = event.nativeEvent;
    const action = actions[key];
    if (!action || ctrlKey || metaKey) return;
    event.preventDefault();
    action();
  };
}
