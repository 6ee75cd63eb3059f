import { alert } from '.';

/** The dialog of a stand-in that plays an outside party: answers the key of the choice made. */
export function choose<Key extends string>(title: string, message: string, choices: Record<Key, string>): Promise<Key> {
  return new Promise((resolve) =>
    alert(
      title,
      message,
      (Object.keys(choices) as Key[]).map((key) => ({
        text: choices[key],
        style: key === 'cancel' ? 'cancel' : key === 'fail' ? 'destructive' : 'default',
        onPress: () => resolve(key),
      })),
    ),
  );
}
