/*
 * Lets the user write to the business behind an activity from a sheet. The text lives in this
 * component's state, not in the sheet, so closing leaves it alone and only a successful send
 * empties it. Either outcome closes the sheet first and is then reported in an alert.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Footer, Sheet, SingleLineButton, TextInputBlock, useBusy, useFocusOnShow } from '@/components';
import { t } from '@/i18n';
import { tell, tellWhy } from '@/services/tell';
import { DataStore } from '@/stores';

// iOS takes an alert away with a modal that is just closing.
const ALERT_DELAY_MS = 100;

type Props = { activityId: number; visible: boolean; close: () => void };

/** A message to the business behind an activity. What couldn't be sent is still there when it opens again. */
export function MessageForm({ activityId, visible, close }: Props) {
  const [message, setMessage] = useState('');
  const [sending, run] = useBusy();
  const { input, onShow } = useFocusOnShow();

  // Both outcomes go through here, so the order stays the same: close first, then alert after the
  // delay.
  function endWith(alert: () => void) {
    close();
    setTimeout(alert, ALERT_DELAY_MS);
  }

  // A rejected send skips the clearing line, so the draft survives.
  async function send() {
    try {
      await DataStore.tutorSendMessage(activityId, message);
      setMessage('');
      endWith(() => tell(t('sendMessage.thanks'), t('sendMessage.thanks_message')));
    } catch (failure) {
      endWith(() => tellWhy(t('shared.error'), failure));
    }
  }

  // A message of blanks only trims to nothing and keeps the button disabled, though the text is
  // sent untrimmed.
  const footer = (
    <Footer>
      <SingleLineButton
        title={t('sendMessage.send_message')}
        loading={sending}
        disabled={sending || !message.trim()}
        onPress={() => run(send)}
      />
    </Footer>
  );
  return (
    <Sheet visible={visible} title={t('sendMessage.message')} close={close} onShow={onShow} footer={footer}>
      <View style={styles.form}>
        <TextInputBlock
          inputRef={input}
          multiline
          autoCapitalize="sentences"
          placeholder={t('sendMessage.type_message')}
          onChangeText={setMessage}
          inputProps={{ value: message, autoFocus: true }}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ form: { padding: 16 } });
