import type { ModalProps as SystemProps } from 'react-native';

/** Of a layer over the whole window, shown for as long as it is mounted. */
export type ModalProps = Omit<SystemProps, 'visible' | 'onRequestClose'> & {
  /** Run by the back button, which reaches nothing beneath the modal. */
  onRequestClose?: () => void;
};
