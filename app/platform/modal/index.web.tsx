import { useLayoutEffect } from 'react';
import { Modal as PageModal } from 'react-native';

import { modalHandlers } from '../hardwareBack/modalHandlers';
import { useEvent } from '../useEvent';
import type { ModalProps } from './types';

export function Modal(props: ModalProps) {
  // The page's modal hears Escape only some time after it has faded in; Android's takes the back button at once.
  const takeBack = useEvent(() => props.onRequestClose?.());
  useLayoutEffect(() => {
    modalHandlers.add(takeBack);
    return () => void modalHandlers.delete(takeBack);
  }, [takeBack]);
  return <PageModal {...props} />;
}
