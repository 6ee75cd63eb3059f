/*
 * Lists the terms in an overlay and reports the picked one by its index. Pressing a row calls
 * choose and then close, and this holds for the active row too. Whether the overlay is visible is
 * up to the parent.
 */
import { ModalContent, Overlay, TapArea, Touchable } from '@/components';
import { t } from '@/i18n';
import type { ActivityTerm } from '@/types/activity';

import { TimesRow } from '../shared/TimesRow';
import { termLinesOf } from './scheduleTexts';

type Props = {
  visible: boolean;
  terms: ActivityTerm[];
  /**
   * Compared by identity, so it has to be an object out of terms and not a copy. When undefined,
   * no row is marked.
   */
  active?: ActivityTerm;
  choose: (index: number) => void;
  close: () => void;
};

export function TermsModal({ visible, terms, active, choose, close }: Props) {
  function row(term: ActivityTerm, index: number) {
    const onPress = () => {
      choose(index);
      close();
    };
    // The active row holds a button, so it can't be one.
    const [Frame, button] = term === active ? [TapArea, { title: t('shared.picked'), onPress }] : [Touchable];
    return (
      <Frame key={index} onPress={onPress}>
        <TimesRow {...termLinesOf(term)} button={button} last={index === terms.length - 1} />
      </Frame>
    );
  }

  return (
    <Overlay visible={visible}>
      <ModalContent title={t('datepicker.title')} close={close}>
        {terms.map(row)}
      </ModalContent>
    </Overlay>
  );
}
