import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useBusy } from '@/components';
import { t } from '@/i18n';
import { newChild } from '@/rules/account/children';
import { serverText } from '@/rules/failure';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';
import type { Child } from '@/types/account';

/** The list follows `ofAccount` until the first edit; after that no refresh touches it. */
export function useChildren(ofAccount: Child[], inProfile: boolean) {
  const [saving, run] = useBusy();
  const [edited, setEdited] = useState<Child[]>();
  const kids = edited ?? ofAccount;

  return {
    kids,
    saving,
    question: t(`register.new.step3.${inProfile ? 'date_name_label' : 'date_label'}`),
    add: () => setEdited([...kids, newChild()]),
    remove: () => setEdited(kids.slice(0, -1)),
    change: (index: number, patch: Partial<Child>) =>
      setEdited(kids.map((child, place) => (place === index ? { ...child, ...patch } : child))),

    save(onSaved: () => void) {
      Keyboard.dismiss();
      run(() => UserStore.saveChildren(kids, inProfile ? 'profile' : 'register').then(onSaved)).catch((failure) =>
        tell(t('register.error'), serverText(failure)),
      );
    },
  };
}
