import { useFocusEffect, useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useCallback } from 'react';

import { hardwareBack } from '@/platform/hardwareBack';
import { useEvent } from '@/platform/useEvent';

/** While `held` and on top, the screen takes the back button for itself, and no back gesture closes it or its stack. */
export function useHoldBack(held: boolean, onBack?: () => void): void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const back = useEvent(() => onBack?.());

  useFocusEffect(
    useCallback(() => {
      if (!held) return undefined;
      const allowGestures = (gestureEnabled: boolean | undefined) => {
        for (let level = navigation; level; level = level.getParent()) level.setOptions({ gestureEnabled });
      };
      allowGestures(false);
      const stop = hardwareBack.listen(() => {
        back();
        return true;
      });
      return () => {
        stop();
        allowGestures(undefined);
      };
    }, [held, navigation, back]),
  );
}
