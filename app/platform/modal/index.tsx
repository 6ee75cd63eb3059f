import { useLayoutEffect, useState } from 'react';
import { Modal as SystemModal, Platform } from 'react-native';

import { FADE_OUT_MS, noteLeaving, onceLeft } from './leaving';
import type { ModalProps } from './types';

/** On iOS, it waits until the others have left. */
function PatientModal(props: ModalProps) {
  const [isDue, setDue] = useState(false);
  // In an effect, because a modal that this one replaces hasn't left yet while this one is first drawn.
  useLayoutEffect(() => onceLeft(() => setDue(true)), []);
  useLayoutEffect(() => (isDue ? () => noteLeaving(FADE_OUT_MS) : undefined), [isDue]);
  return isDue ? <SystemModal {...props} /> : null;
}

export const Modal = (props: ModalProps) =>
  Platform.OS === 'ios' ? <PatientModal {...props} /> : <SystemModal {...props} />;
