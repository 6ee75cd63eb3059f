import { addressParameter, deviceMemory, setup } from '../standIn';
import type { Device } from './types';

/** The page is never wider than this, so that it looks like a phone on a desktop too. */
const PAGE_WIDTH = 430;

const os = (setup().os ?? addressParameter('os')) === 'ios' ? 'ios' : 'android';

export const device: Device = {
  os,
  osVersion: os === 'ios' ? 18 : 15,
  brand: os === 'ios' ? 'Apple' : 'generic',
  hasNotch: setup().notch ?? false,
  statusBarHeight: 0,
  window: { width: Math.min(window.innerWidth, PAGE_WIDTH), height: window.innerHeight },
  async id() {
    const id =
      deviceMemory.get('id') ??
      Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) => byte.toString(16).padStart(2, '0')).join('');
    deviceMemory.set('id', id);
    return id;
  },
};
