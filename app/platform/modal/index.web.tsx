import { useLayoutEffect, type MouseEvent } from 'react';
import { Modal as PageModal } from 'react-native';

import { modalHandlers } from '../hardwareBack/modalHandlers';
import { useEvent } from '../useEvent';
import type { ModalProps } from './types';

const stop = (event: MouseEvent) => event.stopPropagation();

export function Modal(props: ModalProps) {
  // The page's modal hears Escape only some time after it has faded in; Android's takes the back button at once.
  const takeBack = useEvent(() => props.onRequestClose?.());
  useLayoutEffect(() => {
    modalHandlers.add(takeBack);
    return () => void modalHandlers.delete(takeBack);
  }, [takeBack]);
  // React hands a click on to the modal's owner, such as a card that opens something itself.
  return (
    <div style={{ display: 'contents' }} onClick={stop}>
      <PageModal {...props} />
    </div>
  );
}
