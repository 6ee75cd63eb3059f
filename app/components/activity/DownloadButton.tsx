/*
 * Shows a download button for an activity with a document address, and nothing for one without. A
 * press first makes sure that the page is still in front, then that the user is logged in, and
 * only then records the download and pushes the Pdf screen with the address.
 */
import { StyleSheet } from 'react-native';

import { t } from '@/i18n';
import { askToLogIn } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { Segment } from '@/services/analytics';
import { UserStore } from '@/stores';
import { Colors } from '@/theme';
import type { Activity } from '@/types/activity';

import { SingleLineButton } from '../buttons/SingleLineButton';

/** Leads a member to the activity's document, if it has one. */
export function DownloadButton({ activity: { id, name, annex_pdf_url: url } }: { activity: Activity }) {
  const nav = useNav();
  if (!url) return null;

  const download = () => {
    if (!nav.isInFront()) return;
    // A guest's press ends here, so it isn't counted as a download.
    if (!UserStore.isLoggedIn) return askToLogIn(nav, { showback: false });
    void Segment.track('downloadfile', { activity: { name, id } });
    nav.push('Pdf', { url });
  };
  return <SingleLineButton title={t('activity.download')} icon="download" onPress={download} style={styles.button} />;
}

// Red is kept for the buttons that book.
const styles = StyleSheet.create({ button: { backgroundColor: Colors.positivedarker } });
