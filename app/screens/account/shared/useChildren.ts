/*
 * Keeps an editable list of children and saves it together with the list it started from. `add`,
 * `remove` and `change` all go through `setKids`, which makes the first edit a private copy.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useSend } from '@/components';
import { t } from '@/i18n';
import { newChild } from '@/rules/account/children';
import { UserStore } from '@/stores';
import type { Child } from '@/types/account';

/** The list follows `ofAccount` until the first edit; after that no refresh touches it. */
export function useChildren(ofAccount: Child[], inProfile: boolean) {
  const [saving, send] = useSend();
  // `before` is fixed at the first edit, so a save passes on the list that the edits were really
  // based on.
  const [edit, setEdit] = useState<{ before: Child[]; kids: Child[] }>();
  const unedited = { before: ofAccount, kids: ofAccount };
  const { before, kids } = edit ?? unedited;
  // Builds on the latest state rather than the rendered one, so two `add` calls before a redraw
  // give two children. The default covers the first edit, when there is no state yet.
  const setKids = (change: (kids: Child[]) => Child[]) =>
    setEdit((last = unedited) => ({ ...last, kids: change(last.kids) }));

  return {
    kids,
    saving,
    question: t(`register.new.step3.${inProfile ? 'date_name_label' : 'date_label'}`),
    add: () => setKids((last) => [...last, newChild()]),
    // Takes off the last child; an empty list stays empty, yet counts as edited.
    remove: () => setKids((last) => last.slice(0, -1)),
    change: (index: number, patch: Partial<Child>) =>
      setKids((last) => last.map((child, place) => (place === index ? { ...child, ...patch } : child))),

    save(onSaved: () => void) {
      Keyboard.dismiss();
      void send(() => UserStore.saveChildren(kids, inProfile ? 'profile' : 'register', before), {
        next: onSaved,
        errorTitle: t('register.error'),
      });
    },
  };
}
