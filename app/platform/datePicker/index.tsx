import SystemPicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useState } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';

import { device } from '../device';
import { Modal } from '../modal';
import { useEvent } from '../useEvent';
import type { DatePickerProps } from './types';

function AndroidDialog({ date, minimumDate, maximumDate, texts, onConfirm, onCancel }: DatePickerProps) {
  const confirm = useEvent(onConfirm);
  const cancel = useEvent(onCancel);
  const limits = useEvent(() => ({
    value: date,
    minimumDate,
    maximumDate,
    positiveButton: { label: texts.confirm },
    negativeButton: { label: texts.cancel },
  }));
  // Opened once: the picker's own component would put the day back whenever the screen behind it is drawn again.
  useEffect(() => {
    DateTimePickerAndroid.open({ ...limits(), onValueChange: (_, day) => confirm(day), onDismiss: () => cancel() });
    return () => void DateTimePickerAndroid.dismiss('date');
  }, [cancel, confirm, limits]);
  return null;
}

function IosDialog({ date, minimumDate, maximumDate, locale, texts, onConfirm, onCancel }: DatePickerProps) {
  const [day, setDay] = useState(date);
  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <View style={styles.backdrop}>
        <View style={styles.box}>
          <Text role="heading" style={styles.title}>
            {texts.title}
          </Text>
          <SystemPicker
            value={day}
            display="spinner"
            themeVariant="light"
            locale={locale}
            minimumDate={minimumDate}
            maximumDate={maximumDate}
            onValueChange={(_, picked) => setDay(picked)}
          />
          <View style={styles.buttons}>
            <Button title={texts.cancel} onPress={onCancel} />
            <Button title={texts.confirm} onPress={() => onConfirm(day)} />
          </View>
        </View>
      </View>
    </Modal>
  );
}

const Dialog = device.os === 'ios' ? IosDialog : AndroidDialog;

const atNoon = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate(), 12);

/**
 * After a flight the engine stays in the old time zone until the next start, while the system's picker is in the new one.
 * At noon it is the same day in both.
 */
export const DatePicker = ({ date, minimumDate, maximumDate, ...props }: DatePickerProps) => (
  <Dialog
    {...props}
    // The iPhone's would show the last day, and hand on the later one.
    date={atNoon(maximumDate && date > maximumDate ? maximumDate : date)}
    minimumDate={minimumDate && atNoon(minimumDate)}
    maximumDate={maximumDate && atNoon(maximumDate)}
  />
);

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#00000066' },
  box: { padding: 12, borderRadius: 16, backgroundColor: '#fff' },
  title: { padding: 8, fontSize: 17, fontWeight: '600', textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-around' },
});
