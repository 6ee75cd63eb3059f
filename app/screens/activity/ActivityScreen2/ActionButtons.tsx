/*
 * Draws a band of icon buttons for calling, the website, the map and suggesting an edit. The call
 * goes to the support number from the settings and not to the activity's company. Map and edit
 * open in the modal navigator, with the activity as their param.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Icon, Icons, Touchable, type Picture } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { positionOf } from '@/rules/activity/details';
import { webAddress } from '@/rules/links/webAddress';
import { callNumber } from '@/services/callNumber';
import { openOutside } from '@/services/openOutside';
import { settings } from '@/theme/settings';
import type { Activity } from '@/types/activity';

/**
 * The label gives screen readers something to read, as the button holds an icon and no text.
 */
function Action({ icon, label, onPress }: { icon: Picture; label: string; onPress: () => void }) {
  return (
    <Touchable aria-label={label} onPress={onPress} style={styles.action}>
      <Icon icon={icon} />
    </Touchable>
  );
}

export function ActionButtons({ activity }: { activity: Activity }) {
  const nav = useNav();
  const icons = Icons.activityGroup;
  // The company may be missing, and without an address from webAddress the website button is left
  // out.
  const website = webAddress(activity.company?.website);
  const show = (screen: 'Maps' | 'Edit') => nav.open('ModalNavigator', { screen, params: { activity } });
  // The map button needs a position as well as hide_map being off. The band spaces its buttons
  // evenly, so the others spread out when one is missing.
  return (
    <View style={styles.band}>
      <Action
        icon={icons.activityPhone2}
        label={t('a11y.call')}
        onPress={() => void callNumber(settings.supportPhoneNumber)}
      />
      {website && (
        <Action icon={icons.activityEarth2} label={t('activity.website')} onPress={() => openOutside(website)} />
      )}
      {!activity.hide_map && positionOf(activity) && (
        <Action icon={icons.activityLocation2} label={t('a11y.showMap')} onPress={() => show('Maps')} />
      )}
      <Action icon={icons.activityEdit2} label={t('activity.suggestion')} onPress={() => show('Edit')} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    height: 60,
    backgroundColor: Colors.positive,
  },
  action: { padding: 8 },
});
