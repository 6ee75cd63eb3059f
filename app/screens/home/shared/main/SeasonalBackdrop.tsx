import { observer } from 'mobx-react-lite';

import { Animation, Animations } from '@/components';
import { backdropOf } from '@/rules/home/season';
import { ConfigStore, UserStore } from '@/stores';

/** A strip with room of its own: behind the list, only scraps of it would show. */
export const SeasonalBackdrop = observer(function SeasonalBackdrop({
  choose = backdropOf,
}: {
  choose?: typeof backdropOf;
}) {
  const name = choose(ConfigStore.app_theme, UserStore.account.tenant.id);
  if (!name) return null;
  const { src } = Animations[name];
  return <Animation source={src} style={{ width: '100%', aspectRatio: src.w / src.h }} />;
});
