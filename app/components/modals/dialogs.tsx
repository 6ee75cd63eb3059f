/*
 * Builds an alert and a one-line text prompt on the same `Dialog` shell, with shared wording and
 * cancel button. Visibility belongs to the owner in both: a press or a dismissal only calls back,
 * and the dialog stays until the owner changes `show` or `visible`. The alert keeps no state. The
 * prompt keeps the typed text in an inner component that is mounted only while visible, and hands
 * it out on submit.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { t } from '@/i18n';
import { Colors, Fonts, type IconName, type Picture } from '@/theme';

import { SingleLineButton } from '../buttons/SingleLineButton';
import { field } from '../forms/field';
import { Input, type InputProps } from '../forms/Input';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Dialog } from './Dialog';
import { useFocusOnShow } from './useFocusOnShow';

type Wording = { title?: string; message?: string; titleStyle?: StyleProp<TextStyle> };

/**
 * Callers spread all their props into it, and it reads just these three. The fragment makes
 * heading and message direct children of the dialog, so the dialog's own layout spaces them. A
 * missing or empty text leaves no gap.
 */
function Texts({ title, message, titleStyle }: Wording) {
  return (
    <>
      {!!title && (
        <Text role="heading" style={[styles.title, titleStyle]}>
          {title}
        </Text>
      )}
      {!!message && <Text style={styles.message}>{message}</Text>}
    </>
  );
}

/**
 * The default steps in for undefined, so both dialogs can pass an optional `cancelText` straight
 * on. An empty string would stay empty.
 */
function Cancel({ title = t('shared.cancel'), onPress }: { title?: string; onPress?: () => void }) {
  return (
    <SingleLineButton title={title} color={Colors.royal} onPress={onPress} style={[styles.button, styles.cancel]} />
  );
}

type AlertProps = Wording & {
  show: boolean;
  icon?: IconName | Picture;
  showProgress?: boolean;
  /**
   * Both buttons are off unless asked for. An alert without them goes away only when its owner
   * acts, with or without an `onDismiss`.
   */
  showCancelButton?: boolean;
  showConfirmButton?: boolean;
  cancelText?: string;
  confirmText?: string;
  confirmButtonColor?: string;
  closeOnTouchOutside?: boolean;
  closeOnHardwareBackPress?: boolean;
  onCancelPressed?: () => void;
  onConfirmPressed?: () => void;
  /** Asks the owner to set `show` to false, after a touch outside or the back button. */
  onDismiss?: () => void;
};

/** An alert in the app's own look; the system's is `@/platform/alert`. */
export function AwesomeAlert(props: AlertProps) {
  // Both ways of dismissal are on unless the owner passes false, which withholds `onDismiss` from
  // that one way. The buttons don't call `onDismiss`: each has its own handler, which must also
  // see to `show` if the press is to close the alert.
  const { closeOnTouchOutside = true, closeOnHardwareBackPress = true, confirmButtonColor = Colors.assertive } = props;
  return (
    <Dialog
      visible={props.show}
      onTouchOutside={closeOnTouchOutside ? props.onDismiss : undefined}
      onRequestClose={closeOnHardwareBackPress ? props.onDismiss : undefined}
    >
      {props.icon && <Icon icon={props.icon} style={styles.icon} />}
      {props.showProgress && <ActivityIndicator color={Colors.positive} />}
      <Texts {...props} />
      <View style={styles.buttons}>
        {props.showCancelButton && <Cancel title={props.cancelText} onPress={props.onCancelPressed} />}
        {props.showConfirmButton && (
          <SingleLineButton
            title={props.confirmText ?? t('shared.ok')}
            onPress={props.onConfirmPressed}
            style={[styles.button, { backgroundColor: confirmButtonColor }]}
          />
        )}
      </View>
    </Dialog>
  );
}

/**
 * The picked input props are passed on by name in `OpenPrompt`, so one added here has to be added
 * there too. `defaultValue` is the exception: it seeds the state and never reaches the input,
 * which is controlled through `value`.
 */
type PromptProps = Wording &
  Pick<
    InputProps,
    'placeholder' | 'defaultValue' | 'keyboardType' | 'autoCapitalize' | 'secureTextEntry' | 'returnKeyType'
  > & {
    inputStyle?: StyleProp<TextStyle>;
    visible: boolean;
    cancelText?: string;
    submitText?: string;
    /** While set, the answer can't be sent again. */
    loading?: boolean;
    /**
     * Called by the cancel button and by the system's request to close, such as Android's back
     * button.
     */
    onCancel: () => void;
    /**
     * Gets the text just as typed: not trimmed, and possibly empty.
     */
    onSubmit: (text: string) => void;
  };

/** Holds what is typed, also while another screen hides the dialog. */
function OpenPrompt(props: PromptProps) {
  const { title, placeholder, keyboardType, secureTextEntry, returnKeyType, autoCapitalize = 'none', loading } = props;
  const { input, onShow } = useFocusOnShow();
  // Read on mount alone, so a `defaultValue` that changes while the prompt is open doesn't
  // overwrite what has been typed.
  const [text, setText] = useState(props.defaultValue ?? '');
  // The button and the keyboard's return key both end up here. `disabled` holds back the button
  // only, so the check of `loading` is what stops the return key from sending an answer twice.
  const submit = () => void (loading || props.onSubmit(text));
  return (
    <Dialog visible onRequestClose={props.onCancel} onShow={onShow}>
      <Texts {...props} />
      <Input
        {...{ placeholder, keyboardType, secureTextEntry, returnKeyType, autoCapitalize }}
        aria-label={placeholder || title}
        ref={input}
        autoFocus
        autoCorrect={false}
        placeholderTextColor={Colors.royalLight}
        value={text}
        onChangeText={setText}
        onSubmitEditing={submit}
        style={[field.box, props.inputStyle]}
      />
      <View style={styles.buttons}>
        <Cancel title={props.cancelText} onPress={props.onCancel} />
        <SingleLineButton
          title={props.submitText ?? t('shared.ok')}
          loading={loading}
          disabled={loading}
          onPress={submit}
          style={styles.button}
        />
      </View>
    </Dialog>
  );
}

/** Asks for one line of text. Each opening starts from `defaultValue`; the owner closes it. */
export const Prompt = (props: PromptProps) => (props.visible ? <OpenPrompt {...props} /> : null);

/**
 * `flex: 1` makes the buttons share the row: with a gap of 10, a row of 300 gives two buttons 145
 * each, and a lone one all 300.
 */
const styles = StyleSheet.create({
  icon: { alignSelf: 'center' },
  title: { fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
  message: { fontSize: Fonts.m, color: Colors.royal, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 4 },
  button: { flex: 1 },
  cancel: { backgroundColor: Colors.stable },
});
