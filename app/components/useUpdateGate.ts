/*
 * Puts an alert over the screen when the supplier's tickets meet an installed app that is too old,
 * with a way to the store and a way back.
 */
import { useEffect } from 'react';

import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { alert } from '@/platform/alert';
import { device } from '@/platform/device';
import { openOutside } from '@/services/openOutside';
import { DataStore } from '@/stores';
import { Constants } from '@/theme';

/**
 * Matched as exact texts, not as a range, so versions between or below these two pass.
 */
const TOO_OLD_FOR_SUPPLIER = ['3.0.0', '2.6.1'];

/** Sends a phone whose installed app can't book the supplier's tickets to the store, or back. */
export function useUpdateGate(backEnd: string | null | undefined): void {
  const { goBack } = useNav();
  useEffect(() => {
    // An unknown version becomes an empty text, which isn't in the list, so no alert comes.
    if (backEnd !== 'rayna' || !TOO_OLD_FOR_SUPPLIER.includes(DataStore.coreVersion ?? '')) return;
    const openStorePage = () => {
      openOutside(device.os === 'ios' ? Constants.appStorePageUrl : Constants.playStorePageUrl);
      // Leaves the screen behind the store page too, so both buttons end the booking here.
      goBack();
    };
    const buttons = [
      { text: `${t('shared.open.title')} ${t(`tickets.${device.os}`)}`, onPress: openStorePage },
      { text: t('shared.back'), onPress: goBack },
    ];
    alert(t('tickets.update.title'), t('tickets.update.desc'), buttons);
  }, [backEnd, goBack]);
}
