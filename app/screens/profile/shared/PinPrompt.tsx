import { Prompt } from '@/components';
import { t } from '@/i18n';
import { DataStore } from '@/stores';
import type { Ticket } from '@/types/reservation';

type Props = { ticket?: Ticket; submitText: string; cancelText?: string; onClose: () => void };

/** Asks for the venue's PIN while it has a ticket. It closes on submit; the outcome is an alert. */
export function PinPrompt({ ticket, submitText, cancelText, onClose }: Props) {
  function submitPincode(pin: string) {
    onClose();
    if (ticket) void DataStore.redeemTicket(pin, ticket);
  }

  return (
    <Prompt
      visible={!!ticket}
      title={t('bookings.prompt_title')}
      placeholder={t('bookings.prompt_placeholder')}
      submitText={submitText}
      cancelText={cancelText}
      keyboardType="decimal-pad"
      returnKeyType="done"
      secureTextEntry
      inputStyle={{ textAlign: 'center' }}
      onCancel={onClose}
      onSubmit={submitPincode}
    />
  );
}
