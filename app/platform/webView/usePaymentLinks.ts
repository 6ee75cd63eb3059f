import Constants from 'expo-constants';
import { type RefObject, useRef } from 'react';
import type { WebView } from 'react-native-webview';

import { links } from '../links';
import { linkCourse, type LinkCourse } from './linkCourse';
import type { PaymentView } from './types';

const { scheme, android, ios } = Constants.expoConfig ?? {};
const ownSchemes = [scheme, android?.package, ios?.bundleIdentifier].flat().filter((name) => name !== undefined);

/** Answers whether another app took the link. */
async function openApp([address, ...others]: string[]): Promise<boolean> {
  if (!address) return false;
  return links.open(address).then(
    () => true,
    () => openApp(others),
  );
}

/** Answers whether a payment's page may load a link itself, and hands the others to the phone. */
export function usePaymentLinks(view: RefObject<WebView | null>, payment?: PaymentView) {
  const unopened = useRef(new Set<string>());

  async function follow({ apps, page }: LinkCourse, link: string) {
    const isTaken = await openApp(apps);
    if (isTaken || !view.current) return;
    // Only Android knows links with a page, and only there does it work with Apple Pay switched on.
    if (page) return view.current.injectJavaScript(`location.assign(${JSON.stringify(page)})`);
    const kind = (apps[0] ?? link).replace(/:.*/s, '');
    if (!unopened.current.has(kind)) payment?.onUnopened();
    unopened.current.add(kind);
  }

  /** Must answer at once: Android loads the link after a quarter of a second. */
  return (link: string): boolean => {
    const course = linkCourse(link, ownSchemes);
    if (course?.page === link) return true;
    if (course) void follow(course, link);
    return false;
  };
}
