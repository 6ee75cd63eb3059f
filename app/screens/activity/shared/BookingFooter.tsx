/*
 * Puts the booking button under an activity and sends its press one of three ways: a message form,
 * a ticket link or the booking flow. footerActionOf makes that choice, and the button looks the
 * same for all three.
 */
import { useState } from 'react';

import { BuyRow, Footer, openBooking, SingleLineButton } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { bookingFactsOf, footerActionOf } from '@/rules/activity/details';
import type { CityGroup } from '@/rules/cityGroups';
import { Segment } from '@/services/analytics';
import type { Activity } from '@/types/activity';

import { gatewayOf, openTicketLink } from './booking';
import { MessageForm } from './MessageForm';

type Props = { activity: Activity; event: 'activityBuyClicked' | 'buyNowClickedInActivity'; chatIn?: CityGroup };

export function BookingFooter({ activity, event, chatIn }: Props) {
  const nav = useNav();
  const [isWriting, setWriting] = useState(false);
  const action = footerActionOf(activity);
  // No action means no footer. The hooks stand above this return because they must run on every
  // render.
  if (!action) return null;

  function act() {
    if (action === 'message') return setWriting(true);
    if (action === 'link') return openTicketLink(activity);
    openBooking(nav, activity, {
      gateway: gatewayOf(activity),
      // The caller's event belongs to the booking flow alone; the message and link ways return
      // before it.
      onBook: () => void Segment.track(event, bookingFactsOf(activity)),
    });
  }

  const button = <SingleLineButton title={activity.book_now_button || t('activity.book')} onPress={act} />;
  return (
    <Footer>
      {chatIn ? <BuyRow chatIn={chatIn}>{button}</BuyRow> : button}
      <MessageForm activityId={activity.id} visible={isWriting} close={() => setWriting(false)} />
    </Footer>
  );
}
