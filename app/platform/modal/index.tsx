import { useLayoutEffect, useState } from 'react';
import { Modal as SystemModal, Platform } from 'react-native';

import type { ModalProps } from './types';

const FADE_OUT_MS = 400;

let lastLeftAt = 0;

/** iOS drops a modal that is presented while another fades out, and React Native never tries again. */
function PatientModal(props: ModalProps) {
  const [isDue, setDue] = useState(false);
  // In an effect, because a modal that this one replaces hasn't left yet while this one is first drawn.
  useLayoutEffect(() => {
    const show = () => setDue(true);
    const wait = Math.min(lastLeftAt + FADE_OUT_MS - Date.now(), FADE_OUT_MS);
    if (wait <= 0) return show();
    const timer = setTimeout(show, wait);
    return () => clearTimeout(timer);
  }, []);
  useLayoutEffect(() => (isDue ? () => void (lastLeftAt = Date.now()) : undefined), [isDue]);
  return isDue ? <SystemModal {...props} /> : null;
}

export const Modal = (props: ModalProps) =>
  Platform.OS === 'ios' ? <PatientModal {...props} /> : <SystemModal {...props} />;
