/*
 * Asks for a coupon code and has the user store activate it, with the prompt marked as loading
 * while `useBusy` reports work.
 */
import { Prompt, useBusy } from '@/components';
import { t } from '@/i18n';
import { UserStore } from '@/stores';

type Props = { visible: boolean; close: () => void; onActivated?: () => void };

/** Stays open after a refusal, for another try. */
export function CouponPrompt({ visible, close, onActivated }: Props) {
  const [busy, run] = useBusy();

  const check = (code: string) =>
    run(async () => {
      // A refused code returns here, before `close`. After success the prompt is closed first, so
      // `onActivated` can open something else.
      if (!(await UserStore.activateCoupon(code))) return;
      close();
      onActivated?.();
    });

  return (
    <Prompt
      visible={visible}
      title={t('promo.your')}
      placeholder={t('profile.coupon_code')}
      submitText={t('shared.save')}
      loading={busy}
      onCancel={close}
      onSubmit={check}
    />
  );
}
